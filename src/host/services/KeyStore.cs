using System.Text.Json;

namespace Kavora.Host;

/// <summary>
/// Small settings by case-sensitive key, each a 32-bit number or a text. Every write is in the file before it returns, and that of a
/// store that must last on the disk. Where the disk takes none, they hold for this run; only a store that must last fails then.
/// </summary>
public sealed class KeyStore
{
    private readonly string _file;
    private readonly Log _log;
    private readonly bool _mustLast;
    private Dictionary<string, JsonElement> _values;

    public KeyStore(string file, Log log, bool mustLast = false)
    {
        _file = file;
        _log = log;
        _mustLast = mustLast;
        _values = Read(file, log);
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) =>
        _values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out int number) ? number : otherwise;

    public string GetString(string key, string otherwise = "") =>
        _values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : otherwise;

    public void Set(string key, int value) => Put(key, JsonSerializer.SerializeToElement(value));

    public void Set(string key, string value) => Put(key, JsonSerializer.SerializeToElement(value));

    public void Remove(string key)
    {
        var rest = new Dictionary<string, JsonElement>(_values);
        if (rest.Remove(key))
        {
            Keep(rest);
        }
    }

    public void Clear() => Keep([]);

    private static Dictionary<string, JsonElement> Read(string file, Log log)
    {
        if (!File.Exists(file))
        {
            return [];
        }

        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllBytes(file)) ?? [];
        }
        catch (JsonException error)
        {
            File.Move(file, file + ".broken", true);
            log.Warning($"the settings in {Path.GetFileName(file)} cannot be read ({error.Message}); they start anew");
            return [];
        }
    }

    private void Put(string key, JsonElement value) => Keep(new Dictionary<string, JsonElement>(_values) { [key] = value });

    /// <summary>What a store that must last cannot write, it does not hold either.</summary>
    private void Keep(Dictionary<string, JsonElement> values)
    {
        try
        {
            OwnFile.Write(_file, JsonSerializer.SerializeToUtf8Bytes(values), _mustLast);
        }
        catch (Exception error) when (!_mustLast && error is (IOException or UnauthorizedAccessException))
        {
            _log.Warning($"{Path.GetFileName(_file)} cannot be written: {error.Message}");
        }

        _values = values;
    }
}
