namespace Kavora.Client;

/// <summary>A language's number is its column in the table, less one.</summary>
public enum Language
{
    UNDEFINED = 0,
    TW = 1,
    EN = 2,
    KO = 3,
    TH = 4,
    VN = 5,
    ES = 6,
    ID = 7,
    JP = 8,
    IN = 9,
    MY = 10,
    RU = 11,
    MM = 12,
    LA = 13,
    AR = 14,
    IT = 15,
    FR = 16,
    DE = 17,
    PT = 18,
    CN = 19,
}
