using System.Text.Json;

namespace Kavora.Host;

/// <summary>
/// Small settings by case-sensitive key, each a 32-bit number or a text. Every write is on disk before it returns: a new file takes
/// the place of the old one, so that a crash leaves either.
/// </summary>
public sealed class KeyStore
{
    private readonly string _file;
    private readonly bool _private;
    private readonly Dictionary<string, JsonElement> _values;

    /// <param name="ownerOnly">Nobody but the user may read the file: for keys and tokens.</param>
    public KeyStore(string file, Log log, bool ownerOnly = false)
    {
        _file = file;
        _private = ownerOnly;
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
        if (_values.Remove(key))
        {
            Save();
        }
    }

    public void Clear()
    {
        _values.Clear();
        Save();
    }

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

    private void Put(string key, JsonElement value)
    {
        _values[key] = value;
        Save();
    }

    private void Save()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        string fresh = _file + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (_private && !OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using (var stream = new FileStream(fresh, options))
        {
            JsonSerializer.Serialize(stream, _values);
            stream.Flush(true);
        }

        File.Move(fresh, _file, true);
    }
}
