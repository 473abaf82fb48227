using System.Text.Json;

namespace Kavora.Client;

/// <summary>What a symbol carries, from the text that the server gives it. What is not there counts as nothing.</summary>
public readonly struct SymbolInfo(string text)
{
    private readonly string _text = text;

    public decimal BonusCoins => Coins("BonusCoins");

    public int FGExtra => (int)Coins("FGExtra");

    /// <summary>Why the text cannot be read, if it cannot.</summary>
    public JsonException? Fault
    {
        get
        {
            try
            {
                using var record = string.IsNullOrEmpty(_text) ? null : JsonDocument.Parse(_text);
                return null;
            }
            catch (JsonException fault)
            {
                return fault;
            }
        }
    }

    public static SymbolInfo Read(string text) => new(text);

    /// <summary>An amount, written as a number or as a text.</summary>
    public decimal Coins(string key) => ServerNumber.DecimalIn(Text(key)) ?? 0;

    public string Text(string key)
    {
        if (string.IsNullOrEmpty(_text))
        {
            return "";
        }

        try
        {
            using var record = JsonDocument.Parse(_text);
            return record.RootElement.ValueKind == JsonValueKind.Object && record.RootElement.TryGetProperty(key, out var value) ? value.ToString() : "";
        }
        catch (JsonException)
        {
            return "";
        }
    }
}
