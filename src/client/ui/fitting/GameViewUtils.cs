namespace Kavora.Client;

/// <summary>Where an editor would turn its view of the game. The program turns the screen through <see cref="GameTool"/>.</summary>
public static class GameViewUtils
{
    public static void SetLandscapeEditor()
    {
    }

    public static void SetPortraitEditor()
    {
    }
}
