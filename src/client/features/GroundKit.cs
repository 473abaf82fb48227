namespace Kavora.Client;

/// <summary>The stage behind games of the lobby; an upright screen sees its middle.</summary>
internal static class GroundKit
{
    public static Image Stage(Node on)
    {
        var ground = on.Picture("stage/wide", 0, 0);
        ground.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 1280, 720, 1280 / 720f));
        ground.Node.Window = WindowFit.Covers;
        ground.Hit = true;
        return ground;
    }

    public static List<Picture> Pictures(World world) => [world.Art["stage/wide"], world.Art["stage/premium"]];

    /// <summary>A panel in the middle of the screen, over a ground that its game darkens itself.</summary>
    public static Node Panel(Node on, string title, float width, float height)
    {
        float scale = Math.Min(1, 690 / width);
        var panel = new Node(on, "panel").Stands(
            new Place((1280 - width) / 2, (720 - height) / 2 + 30, width, height),
            new Place((720 - width * scale) / 2, (1280 - height * scale) / 2, width, height, scale));
        var frame = panel.Bar("kit/panel-nineslice", 0, 0, width, height);
        frame.Node.Fill();
        frame.Hit = true;
        PanelKit.Ribbon(panel, "", width / 2 - 300, -70, 600).Says(title);
        return panel;
    }

    /// <summary>A small board of 740 by 350 over the darkened game, with the owl beside it.</summary>
    /// <param name="title">The key of the title.</param>
    /// <param name="picture">The picture of the game.</param>
    public static Node Notice(Node on, string title, string picture)
    {
        PanelKit.Dim(on, .84f);
        var panel = on.Box("panel", 0, 0, 0, 0).Stands(new Place(270, 264, 740, 350), new Place(26, 490, 740, 350, .9f));
        var board = new Node(panel, "board").Fill();
        new NoticeBoard(board, null, on.World.Art[picture], title).Stand(-62).Owl(4, 0, 252);
        return board;
    }

    /// <summary>The last word on an offer that is being turned down: what it could win, the button that buys it and the one that closes.</summary>
    public static (Label Coins, Button Buy, Button Close) LastChance(Node on, string picture, Action buy, Action close)
    {
        var board = Notice(on, "balls_miss_title", picture);
        board.Text("", 370, 106, Looks.Name with { Size = 32 }, fit: 620).Says("balls_miss");
        var coins = board.Text("", 370, 192, Looks.BigReward with { Size = 64, Edge = 11 }, fit: 620);
        return (coins, ButtonKit.Long(board, Tone.Green, "", 210, 284, 320, 92, buy, 38), PanelKit.Close(board, close));
    }
}
