#pragma once

// What older games have left, put in order: folders of accounts that name no service, times without a zone, and the
// 45th of no month.
struct Account_Take_Over {
    static void Begin();   // once in a run, before anything else of the account
    static void Folder();  // of the account that is stored now
};
