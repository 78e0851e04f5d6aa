#pragma once

// A picture of the world without the controls: a flash, then a page that shows it. Its file lasts as long as the page.
struct UI__Gameplay__Photo {
    static void Take_Photo();
    static void Keep();  // the one that still waits for his word
};
