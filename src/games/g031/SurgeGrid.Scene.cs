using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>What a grid looks like. The small ones stand on one another; GRAND lies beside them, or upright below them.</summary>
public sealed partial class SurgeGrid
{
    private const float CellWidth = 100;
    private const float CellHeight = 88;
    private const float Border = 10;
    private const float StoreyHeight = CellHeight + 2 * Border;
    private const float GlowMargin = 14;

    private static readonly ReelPace Pace = new() { Loop = .4f };

    /// <param name="on">The whole screen.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="tier">The jackpot that it wins.</param>
    /// <param name="bar">Shows that jackpot.</param>
    public SurgeGrid(Node on, SlotTheme theme, G031_GameManager hub, Tier tier, Node bar)
    {
        (_hub, Tier, Bar) = (hub, tier, bar);
        var (width, height) = (tier.Columns * CellWidth + 2 * Border, tier.Rows * CellHeight + 2 * Border);
        var wide = tier.Storey < 0 ? new Place(92, 302, width, height) : new Place(964 - width / 2, 478 - tier.Storey * StoreyHeight, width, height);
        var upright = new Place(360 - width / 2, 584 - tier.Storey * StoreyHeight, width, height);
        Node = new Node(on.Box(tier.Name, 0, 0, 1, 1).Stands(wide, upright), "grid").Fill();
        AddSign(theme);
        Node.Picture(theme.Piece("slot-kit/reel-strip"), Border / 2, Border / 2, width - Border, height - Border).Color = Color.Black;
        var symbols = StormSymbols.WithLightning(theme, CellHeight);
        _lightning = symbols.Pictures[StormSymbols.Lightning];
        Node[] cells = [.. Enumerable.Range(0, tier.Columns * tier.Rows).Select(cell => Cover(theme.Piece("slot-kit/reel-strip"), cell, -1))];
        _reels = AddReels(cells, symbols);
        Node.Picture(theme.Piece("slot-kit/reel-frame"), 0, 0, width, height).CutScale = Border / 16;
        _readyFrame = Glow(Node, "slot-kit/focus-frame");
        _winFrame = Glow(Node, "slot-kit/win-frame");
        _barFrame = Glow(bar, "slot-kit/win-frame");
        _highlight = Cover("slot-kit/win-frame", 0, Border);
        _highlight.Active = false;
        var size = new Vector2(CellWidth, CellHeight);
        PowerReels = [.. cells.Select((_, cell) => new G031_LightningSymbolReel(new Node(Node, "power").Put(PlaceOf(cell, 0)), hub, symbols, size))];
    }

    private static Node Glow(Node round, string picture)
    {
        var glow = new Node(round, "glow") { Active = false }.Fill();
        glow.SizeDelta = new Vector2(2 * GlowMargin);
        return new Image(glow, round.World.Art[picture]).Node;
    }

    private Place PlaceOf(int cell, float margin) => new(
        Border + cell % Tier.Columns * CellWidth - margin, Border + cell / Tier.Columns * CellHeight - margin, CellWidth + 2 * margin, CellHeight + 2 * margin);

    private Node Cover(string picture, int cell, float margin) => Node.Picture(picture, 0, 0).Node.Put(PlaceOf(cell, margin));

    /// <summary>The end of the jackpot's bar that bears its name looks out from behind the grid.</summary>
    private void AddSign(SlotTheme theme)
    {
        var sign = Node.Box("sign", -89, StoreyHeight / 2 - 27, 93, 54);
        _ = new RectMask(sign);
        sign.Bar(theme.Piece("slot-kit/jackpot-bar-" + JackpotKit.NameOf(Tier.Look)), 0, 0, 224, 54);
        sign.Text(Tier.Name, 46, 26, new TextLook(21, Edge: 4.2f), fit: 66);
    }

    private Text_Reel[] AddReels(Node[] cells, SymbolSet symbols)
    {
        float faceHeight = CellHeight / World.PixelsPerUnit;
        var view = new CellsView(Node, [cells], [[.. cells.Select(cell => CellKit.Faces(cell, symbols, faceHeight))]], symbols, faceHeight);
        Text_Reel[] reels = [.. ReelBuilder.TextCells(view, Pace).vecReelGroup[0].vecReel];
        foreach (var reel in reels)
        {
            reel.actExtra = Dress;
            reel.m_actWaitStopOver = ReelWaitStopCB;
        }

        return reels;
    }
}
