/*
 * Builds screens of the free coins filled with sample data, without playing a game. Each method
 * sets up the lobby stage for the node's world before it creates its screen, and returns the
 * screen's component. What has to be changed on a finished screen is handed to a FirstFrame
 * component, which does it in the first frame rather than during construction.
 */
namespace Kavora.Client;

/// <summary>Screens of the free coins with a player who has some.</summary>
internal static class FreeCoinSamples
{
    public static Component Collection(Node node)
    {
        LobbyStage.SetUp(node.World);
        return new FreeCoinCollectionUI(node);
    }

    /// <summary>The ball game as it is before the first press.</summary>
    public static Component Balls(Node node)
    {
        LobbyStage.SetUp(node.World);
        // The stage is laid on the node before the game is built on it.
        GroundKit.Stage(node.Fill());
        var game = new VivedadAzuvFreeCoin(node);
        _ = new FirstFrame(node, () => game.canvasGroupBallBar.Alpha = 1);
        return game;
    }

    public static Component Wheels(Node node)
    {
        LobbyStage.SetUp(node.World);
        var game = new TrinomenFreeCoin(node);
        // The title has a full stage of its own, so it is switched off to leave the wheels in
        // view.
        _ = new FirstFrame(node, () => game.m_TrinomenTransition.Node.Active = false);
        return game;
    }

    public static Component Result(Node node)
    {
        LobbyStage.SetUp(node.World);
        PanelKit.Dim(node);
        var panel = new CoinCollectPanel(node);
        _ = new FirstFrame(node, () =>
        {
            // The sample figures add up: 200,000 x 500 = 100,000,000, plus 20,000,000 for VIP,
            // makes the 120,000,000 shown as the result. Change them together.
            panel.SetCalculateGroup(0, "VIVEDADAZUV BONUS", "200000", false);
            panel.vecCalculateSymbolText[0].Text = "x";
            panel.SetCalculateGroup(1, "MULTIPLIER", "500", false);
            panel.vecCalculateSymbolText[1].Text = "+";
            panel.SetVipCalculate(3, "20000000");
            panel.SetUserGetFreeCoinNum(120_000_000m);
            panel.ShowPanel(null);
        });
        return panel;
    }

    /// <summary>What a game would do once its screen is there.</summary>
    private sealed class FirstFrame(Node node, Action act) : Component(node)
    {
        protected override void OnFirstFrame() => act();
    }
}
