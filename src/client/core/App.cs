namespace Kavora.Client;

/// <summary>The one static entry for plain classes: the world that this run lives in, and what it was built for.</summary>
public static class App
{
    /// <summary>The scene that every start begins with.</summary>
    public const string FirstScene = "GodScene";

    private static World? _world;

    public static World World => _world ?? throw new InvalidOperationException("App.Begin has not been called");

    public static BuildProfile Profile { get; private set; } = BuildProfile.Desktop;

    /// <summary>Comes before anything else of the client.</summary>
    public static void Begin(World world, BuildProfile? profile = null)
    {
        _world = world;
        Profile = profile ?? BuildProfile.Desktop;
        world.Fonts.KeepWhole(ChineseWords.All);
    }
}
