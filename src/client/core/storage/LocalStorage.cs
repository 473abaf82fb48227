/*
 * Reads and writes typed settings through one KeyStore, kept in settings.json in the device's data
 * folder. The store is built on first use, so App.World must be ready before any call. Integers
 * and strings go to it directly, while booleans travel as 0 or 1 and longs as invariant text, so
 * each has to be read back by its matching getter.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;

namespace Kavora.Client;

/// <summary>Small settings that outlive the run. Every write is on disk before it returns, so write on changes, not on frames.</summary>
public static class LocalStorage
{
    private static KeyStore? _store;

    private static KeyStore Store => _store ??= new KeyStore(Path.Combine(App.World.Device.DataFolder, "settings.json"), App.World.Log);

    public static bool HasKey(string keyName) => Store.Has(keyName);

    public static void SetInt(string key, int value) => Store.Set(key, value);

    public static int GetInt(string key, int defaultValue = 0) => Store.GetInt(key, defaultValue);

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    /// <summary>
    /// Just 1 counts as true; a stored 2 reads as false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetLong(string key, long data) => Store.Set(key, data.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Takes digits with an optional leading sign, so "-5" gives -5 but "1,000" gives 0. A result
    /// of 0 can therefore also mean missing or unreadable.
    /// </summary>
    public static long GetLong(string key) =>
        long.TryParse(Store.GetString(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long data) ? data : 0;

    public static void SetString(string key, string? value, bool isBase64 = false)
    {
        // Null is stored as empty text, since GetBytes would throw on it.
        value ??= "";
        Store.Set(key, isBase64 ? Convert.ToBase64String(Encoding.UTF8.GetBytes(value)) : value);
    }

    /// <summary>Never fails, whatever a script hands over: what cannot be read is the default.</summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static string? GetString(string? key, string? defaultValue = "", bool isBase64 = false)
    {
        if (key is null)
        {
            return defaultValue;
        }

        string? text = Store.GetString(key, defaultValue!);
        if (!isBase64 || text is null)
        {
            return text;
        }

        try
        {
            // The flag must match the one used for writing: "hi" is stored as "aGk=" and decoded
            // here. Text that is not Base64 ends in the catch below.
            return Encoding.UTF8.GetString(Convert.FromBase64String(text));
        }
        catch (FormatException)
        {
            return defaultValue;
        }
    }

    public static string GetLocalFlag(string key) => Store.GetString(key);

    public static void AllClear()
    {
        App.World.Log.Error("清除所有本地端的儲存資料 版號");
        Store.Clear();
    }
}
