/*
 * Builds the wild figures that cover one reel during super free games. The constructor adds one
 * for each visible row, and AddWild puts its text, node and animator into three lists, which
 * ShowWilds and ShowResult later go through to show them and write the odds.
 */
namespace Kavora.Games.G007;

public sealed partial class G007_SuperFreeGame
{
    private const float DropTime = .5f;

    private static readonly ClipSet Motions = new(
        "wild",
        new Clip(
            Wilds,
            DropTime,
            false,
            new Track("", Moves.Scale, (0, 1), (.15f, 1.22f), (.35f, .94f), (DropTime, 1)),
            new Track("light", Moves.Alpha, (0, 0), (.1f, 1), (DropTime, .55f))));

    public G007_SuperFreeGame(Node node, G007_GameManager hub, SpinsLeftSign sign, SlotStage stage)
        : base(node)
    {
        var view = stage.View;
        g007_gameManager = hub;
        _sign = sign;
        Loop.Refused = () => SetButton(SpinBtnState.Disable);
        var layer = view.NewLayer("wilds");
        for (int row = 0; row < G007_SlotMainGame.VisibleRows; row++)
        {
            AddWild(view.OnCell(layer, WildReel, row, "wild"), view.Symbols.Pictures[G007_SlotMainGame.Wild]);
        }
    }

    /// <summary>
    /// The three lists grow together, once per row, so the same index means the same wild in each.
    /// </summary>
    private void AddWild(Node cell, Picture symbol)
    {
        var wild = new Node(cell, "figure");
        EffectKit.WinBeams(wild.Box("light", 0, 0, 0, 0), 0, 0, 190, .7f);
        // The sizes follow the picture: at a width of 200 it starts at -100, and its text sits at
        // 54 and must fit into 160.
        float size = symbol.Width;
        wild.Figure(symbol.Name, -size / 2, -size / 2, size, isBare: true);
        txtReelFaceTextCookie.Add(wild.Text("", 0, size * .27f, new TextLook(50, Face.Gold, 9), fit: size * .8f));
        spineReelFaceWILD.Add(wild);
        animatorReelFace.Add(new Animator(wild, Motions).On(Wilds, Wilds));
    }
}
