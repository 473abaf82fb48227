namespace Kavora.Client;

/// <summary>Where keys are kept between runs: a file of its own that nobody but the user can read, apart from all settings.</summary>
internal static class ProtectedStore
{
    private static KeyStore? _store;

    private static KeyStore Store => _store ??= new KeyStore(Path.Combine(App.World.Device.DataFolder, "keys.json"), App.World.Log);

    /// <summary>The text of an entry; empty where there is none.</summary>
    public static string Get(string entry) => Store.GetString(entry);

    public static void Set(string entry, string value) => Store.Set(entry, value);

    public static void Remove(string entry) => Store.Remove(entry);
}
