// Writes the names of an id tree: names FILE.h ROOT ARRAY OUT.h
// The structs in FILE.h are the only list of fields; this reads the same lines as the compiler and puts the dotted
// path of every id into ARRAY, in numbering order.
#include <cctype>
#include <fstream>
#include <iostream>
#include <map>
#include <memory>
#include <set>
#include <sstream>
#include <string>
#include <vector>

// One struct of the parsed header. The order of its fields decides the order of the names written,
// while types serves only to look up nested structs. The pointer to the outer struct doesn't own
// it.
struct Type {
    struct Field {
        std::shared_ptr<Type> type;
        std::string name;
        int length;
    };  // no type: an int; length 0: not an array
    std::vector<Field> fields;
    std::map<std::string, std::shared_ptr<Type>> types;
    Type* outer = nullptr;
};

static std::vector<std::string> tokens;
// Index of the next unread token, shared by all the parsing functions; each one leaves it behind
// what it has read.
static std::size_t at;

[[noreturn]] static void fail(const std::string& what) {
    std::cerr << "names: " << what << (at < tokens.size() ? " at '" + tokens[at] + "'" : "") << "\n";
    std::exit(1);
}
// The call to fail never returns; tokens[0] is there only to give both branches the same type.
static const std::string& next() {
    return at < tokens.size() ? tokens[at++] : (fail("the file ends too early"), tokens[0]);
}
static void expect(const char* token) {
    if (next() != token) {
        // Steps back so that the message quotes the wrong token and not the one after it.
        --at;
        fail(std::string("expected ") + token);
    }
}

// Words and numbers become one token each, any other character a token of its own: "bin[3];" gives
// bin, [, 3, ] and ;. Line comments and # lines are dropped up to their line end, and min covers a
// last line without one.
static void split(const std::string& text) {
    for (std::size_t i = 0; i < text.size();) {
        if (std::isspace(static_cast<unsigned char>(text[i]))) ++i;
        else if (text.compare(i, 2, "//") == 0 || text[i] == '#') i = std::min(text.find('\n', i), text.size());
        else if (std::isalnum(static_cast<unsigned char>(text[i])) || text[i] == '_') {
            std::size_t end = i;
            while (end < text.size() && (std::isalnum(static_cast<unsigned char>(text[end])) || text[end] == '_'))
                ++end;
            tokens.push_back(text.substr(i, end - i));
            i = end;
        } else tokens.push_back(std::string(1, text[i++]));
    }
}

// Searches from the inside out, so a nested struct hides an outer one of the same name, as in C++.
static std::shared_ptr<Type> find(Type* scope, const std::string& name) {
    for (; scope; scope = scope->outer)
        if (auto found = scope->types.find(name); found != scope->types.end()) return found->second;
    fail("no struct " + name);
}

static void body(Type& type);

// Reads the names up to the semicolon, all of the same type: "bench, bin[3];" adds two fields. A
// semicolon right after a struct's body adds none, so that struct is only a type to be used later.
static void fields(Type& type, const std::shared_ptr<Type>& of) {
    while (tokens[at] != ";") {
        std::string name = next();
        int length = 0;
        if (tokens[at] == "[") {
            ++at;
            length = std::stoi(next());
            expect("]");
        }
        type.fields.push_back({of, name, length});
        if (tokens[at] == ",") ++at;
    }
    expect(";");
}

static void member(Type& type) {
    if (tokens[at] == "struct") {
        ++at;
        auto made = std::make_shared<Type>();
        // Has to be set before the body is read, because lookups in there climb through it.
        made->outer = &type;
        if (tokens[at] != "{") type.types[next()] = made;
        body(*made);
        fields(type, made);
    } else if (tokens[at] == "int") {
        ++at;
        fields(type, nullptr);
    } else {
        auto of = find(&type, next());
        fields(type, of);
    }
}

static void body(Type& type) {
    expect("{");
    while (tokens[at] != "}") member(type);
    expect("}");
}

static const std::set<std::string> keywords{
    "auto",   "bool",   "break", "case",     "catch",   "char",   "class",    "const",  "default", "delete",
    "do",     "double", "else",  "enum",     "export",  "float",  "for",      "friend", "goto",    "if",
    "int",    "long",   "new",   "operator", "private", "public", "register", "return", "short",   "static",
    "struct", "switch", "this",  "throw",    "true",    "try",    "union",    "using",  "virtual", "void",
    "while",  "false",  "and",   "or",       "not",     "xor"};

// Walks the tree depth first and writes a line only at an int. A field park whose struct holds
// "int a, b[2];" gives park.a, park.b.0 and park.b.1.
static void write(const Type* type, const std::string& path, std::ostream& out) {
    if (!type) {
        out << '"' << path << "\",\n";
        return;
    }
    for (auto& field : type->fields) {
        std::string name = field.name;
        // A field can't be named like a keyword, so default_ stands for "default" in the path.
        // Other names keep their underscore.
        if (name.back() == '_' && keywords.count(name.substr(0, name.size() - 1))) name.pop_back();
        if (!path.empty()) name = path + "." + name;
        if (!field.length) write(field.type.get(), name, out);
        for (int i = 0; i < field.length; ++i) write(field.type.get(), name + "." + std::to_string(i), out);
    }
}

int main(int count, char** words) {
    if (count != 5) {
        std::cerr << "usage: names FILE.h ROOT ARRAY OUT.h\n";
        return 1;
    }
    std::ifstream file(words[1]);
    std::stringstream text;
    text << file.rdbuf();
    if (!file) {
        std::cerr << "names: cannot read " << words[1] << "\n";
        return 1;
    }
    split(text.str());
    Type top;
    while (at < tokens.size() && tokens[at] != "namespace") {  // a namespace after the structs holds their constants
        // Here member reads through the semicolon that ends the struct, so the loop goes on at a
        // fresh declaration.
        if (tokens[at] == "struct") member(top);
        else
            while (next() != ";") {}  // constants and checks between the structs
    }
    // Opened only after parsing, so a syntax error leaves an earlier output file untouched.
    std::ofstream out(words[4]);
    out << "#pragma once\ninline constexpr const char* " << words[3] << "[] = {\n";
    write(find(&top, words[2]).get(), "", out);
    out << "};\n";
    // Flushing first brings out write errors that would otherwise show up only after the check.
    if (!out.flush()) {
        std::cerr << "names: cannot write " << words[4] << "\n";
        return 1;
    }
}
