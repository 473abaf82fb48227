namespace Kavora.Client;

/// <summary>What screens must know of the slot game that is being played.</summary>
internal static class RunningGame
{
    private const string SceneName = "MainGame";

    public static bool IsGaming => App.World.Scenes.CurrentName.Contains(SceneName);

    /// <summary>1 for an upright game, 0 for a wide one.</summary>
    public static int Orientation => App.World.Screen.Upright ? 1 : 0;
}
