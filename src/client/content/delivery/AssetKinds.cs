namespace Kavora.Client;

/// <summary>
/// What stands behind a key: a screen by its own name, a picture as "group/name" or "atlas[name]", an atlas as all its pictures, a
/// sound by its name, a text as "group/name.txt", clip sets and materials as <see cref="CodeAssets"/> lists them. Screens are built by
/// code, so that one which needs no content of its own stands in no catalog.
/// </summary>
internal static class AssetKinds
{
    public static bool IsKnown(ContentCatalog catalog, string key) => IsScreen(key) || Locates(catalog, key);

    /// <summary>Whether a key leads to an asset of any type.</summary>
    public static bool Locates(ContentCatalog catalog, string key) =>
        Needs(catalog, key).Count > 0 || catalog.Has(key) || App.World.Scenes.Has(key) || App.World.Art.Has(key) || App.World.Sounds.Has(key)
        || CodeAssets.Find(key) is not null;

    public static IReadOnlyList<CatalogBundle> Needs(ContentCatalog catalog, string key)
    {
        if (catalog.Has(key))
        {
            return catalog.Needs(key);
        }

        if (InAtlas(key, out string atlas, out _))
        {
            return catalog.Needs(atlas);
        }

        return catalog.Bundle(key.Split('/')[0]) is { } group ? [group] : [];
    }

    public static bool Locates<T>(ContentCatalog catalog, string key)
    {
        if (typeof(T) == typeof(Template<Component>))
        {
            return App.World.Scenes.Has(key);
        }

        if (typeof(T) == typeof(Picture))
        {
            return App.World.Art.Has(key) || key.Contains('/') && Needs(catalog, key).Count > 0 || InAtlas(key, out string atlas, out _) && catalog.Has(atlas);
        }

        if (typeof(T) == typeof(Picture[]))
        {
            return catalog.Has(key) && !App.World.Scenes.Has(key);
        }

        if (typeof(T) == typeof(string))
        {
            return TextBundle(catalog, key) is not null;
        }

        return typeof(T) == typeof(Sound) ? App.World.Sounds.Has(key) : CodeAssets.Find(key) is T;
    }

    /// <summary>None when the key's content holds nothing of this type.</summary>
    public static T? Make<T>(ContentCatalog catalog, BundleStore store, string key)
        where T : class
    {
        object? asset = typeof(T) == typeof(Template<Component>) ? Screen(key)
            : typeof(T) == typeof(Picture) ? FindPicture(catalog, key)
            : typeof(T) == typeof(Picture[]) ? catalog.Needs(key).SelectMany(bundle => App.World.Art.Of(bundle.Name)).ToArray()
            : typeof(T) == typeof(Sound) && App.World.Sounds.Has(key) ? App.World.Sounds[key]
            : typeof(T) == typeof(string) ? ReadText(catalog, store, key)
            : CodeAssets.Find(key);
        return asset as T;
    }

    private static CatalogBundle? TextBundle(ContentCatalog catalog, string key) =>
        key.EndsWith(".txt", StringComparison.Ordinal) && key.Split('/', 2) is [var group, _] ? catalog.Bundle(group) : null;

    private static string? ReadText(ContentCatalog catalog, BundleStore store, string key)
    {
        if (TextBundle(catalog, key) is not { } bundle)
        {
            return null;
        }

        try
        {
            using var reader = new StreamReader(new Bundle(bundle.Name, store.Find(bundle)!).Open(key[(bundle.Name.Length + 1)..]));
            return reader.ReadToEnd();
        }
        catch (FileNotFoundException)
        {
            return null;
        }
    }

    /// <summary>Loads of a screen that nobody has made bring the panel that stands in for it.</summary>
    private static bool IsScreen(string key) => App.World.Scenes.Has(key) || App.World.Scenes.Fallback is not null;

    private static Template<Component>? Screen(string key) => IsScreen(key) ? App.World.Scenes.Template(key) : null;

    private static Picture? FindPicture(ContentCatalog catalog, string key)
    {
        var art = App.World.Art;
        if (!InAtlas(key, out string atlas, out string name))
        {
            return art.Has(key) ? art[key] : null;
        }

        string? full = catalog.Needs(atlas).Select(bundle => $"{bundle.Name}/{name}").Prepend(name).FirstOrDefault(art.Has);
        return full is null ? null : art[full];
    }

    private static bool InAtlas(string key, out string atlas, out string name)
    {
        int open = key.IndexOf('[', StringComparison.Ordinal);
        bool inside = open > 0 && key[^1] == ']';
        atlas = inside ? key[..open] : "";
        name = inside ? key[(open + 1)..^1] : "";
        return inside;
    }
}
