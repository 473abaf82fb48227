namespace Kavora.Client;

/// <summary>Makes a machine known: as a screen that can be shown alone, and as the scene that the lobby leads to.</summary>
public static class MachineScenes
{
    /// <param name="world">The world that is to know it.</param>
    /// <param name="game">Its code, for example "G001".</param>
    /// <param name="build">Puts the machine on a node of the screen's size.</param>
    public static void Register(World world, string game, Func<Node, Component> build) =>
        world.Scenes.Register(KeyOf(game), node => build(node.Up<Canvas>().Exists() ? node : Screen(node)));

    public static string KeyOf(string game) => "MainGame_" + game;

    /// <summary>Adds the machine's canvas and its screen. Popups look for the canvas by its tag.</summary>
    private static Node Screen(Node scene)
    {
        var canvas = scene.World.NewCanvas("MainCanvas", scene);
        canvas.Tag = "MainCanvas";
        canvas.Attach();
        return new Node(canvas, "screen").Fill();
    }
}
