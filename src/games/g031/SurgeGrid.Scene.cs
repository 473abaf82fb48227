/*
 * Builds a grid's nodes from back to front: strip, cells, marks of empty cells, frame, power
 * reels, glows and the stand for the jackpot's bar. Frame gives the outer rectangle for the wide
 * and the upright form, and CellAt divides it. One cell index, counted row by row, is shared by
 * reels, power reels and empty cells, so their orders must agree. AddReels ties the turning cells
 * to Dress and ReelWaitStopCB, which hand a landed special symbol to its power reel.
 */
using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>What a grid looks like: its jackpot's bar hangs on its upper edge as long as the respin lasts.</summary>
public sealed partial class SurgeGrid
{
    private const float Border = 8;
    private const float GlowMargin = 14;
    private const float BarRoom = 42;
    private const float UprightBarRoom = 45;
    private const float BarOverlap = 4;
    private const float UprightBarOverlap = 6;

    private static readonly Vector2 WideCell = new(119, 105);
    private static readonly Vector2 UprightCell = new(130, 77);
    /// <summary>
    /// 77 / 105 = 0.73: faces are made for the wide cell's height and shrunk by this in the upright
    /// form.
    /// </summary>
    private static readonly float UprightSize = UprightCell.Y / WideCell.Y;
    private static readonly ReelPace Pace = new() { Loop = .4f };

    /// <param name="on">The whole screen.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="tier">The jackpot that it wins.</param>
    /// <param name="bar">Shows that jackpot.</param>
    /// <param name="barPlace">Where the bar stands beside the reels.</param>
    public SurgeGrid(Node on, SlotTheme theme, G031_GameManager hub, Tier tier, Node bar, (Place Wide, Place Upright) barPlace)
    {
        (_hub, Tier, _bar, _barHome) = (hub, tier, bar, bar.Parent!);
        _lightning = theme.Symbol("power-face", WideCell.Y);
        // Only pictures that are white now are tinted later, so coloured ones keep their colour.
        // This runs before the bar gets its glow, which therefore stays out of the tinting.
        _barPictures = [.. bar.FindAll<Image>().Where(static picture => picture.Color == Color.White)];
        // The outer box holds the place and the inner node rests at zero in it, so Lower can shift
        // the inner one and Rise can bring it back to the default position in either form.
        Node = new Node(on.Box(JackpotKit.NameOf(tier.Look), 0, 0, 1, 1).Stands(Frame(false), Frame(true)), "grid").Fill();
        Node.Picture(theme.Piece("slot-kit/reel-strip"), 0, 0).Node.Fill().SizeDelta = new Vector2(-Border);
        var symbols = StormSymbols.WithLightning(theme, WideCell.Y);
        Node[] cells = [.. Enumerable.Range(0, tier.Columns * tier.Rows).Select(cell => OnCell(Node.Picture(theme.Piece("slot-kit/reel-strip"), 0, 0).Node, cell))];
        Manager = AddReels(cells, symbols);
        // PowerReels is filled only further down, so the second callback must not run before the
        // constructor has got there.
        _ = new EmptyCells(
            new Node(Node, "empty").Fill(),
            theme,
            tier.Columns,
            tier.Rows,
            (column, row) => CellAt(row * tier.Columns + column, Node.World.Screen.Upright ? UprightCell : WideCell),
            (column, row) => PowerReels![row * tier.Columns + column].IsTaken);
        Node.Picture(theme.Piece("slot-kit/reel-frame"), 0, 0).CutScale = Border / 16;
        // This means the frame added just before, so no other child may be added between the two
        // statements.
        Node.Children[^1].Fill();

        // From the lowest row on, so that none lies over the amount at the foot of the one above it.
        PowerReels =
        [
            .. Enumerable.Range(0, cells.Length).Reverse()
                .Select(cell => new G031_LightningSymbolReel(OnCell(new Node(Node, "power-reel"), cell), hub, theme, symbols, WideCell.Y, UprightSize))
                .Reverse(),
        ];
        _readyFrame = Glow(Node, "slot-kit/focus-frame");
        _winFrame = Glow(Node, "slot-kit/win-frame");
        // It hangs on the bar and so travels with it when HoldBar moves the bar.
        _barFrame = Glow(bar, "slot-kit/win-frame");
        _missing = new G031_VoltarisDrawCardGridFx(Node);
        _barStand = new Node(Node, "bar")
            .Stands(
                BarStand(barPlace.Wide, Frame(false).Width, BarRoom, BarOverlap),
                BarStand(barPlace.Upright, Frame(true).Width, UprightBarRoom, UprightBarOverlap));
    }

    private static Node Glow(Node round, string picture)
    {
        var glow = new Node(round, "glow") { Active = false }.Fill();
        // Twice the margin, as the growth is shared by both sides: 28 in all, 14 beyond each edge.
        glow.SizeDelta = new Vector2(2 * GlowMargin);
        return new Image(glow, round.World.Art[picture]).Node;
    }

    /// <summary>Puts what stands at a bar's place beside the reels on the middle of a grid's upper edge instead.</summary>
    private static Place BarStand(Place bar, float width, float room, float overlap)
    {
        // The bar is scaled to fill the room above the grid plus the overlap. One 92 high in the
        // wide form gets (42 + 4) / 92 = 0.5, so its foot reaches 4 below the grid's upper edge.
        float size = (room + overlap) / bar.Height;
        // The bar keeps its own offset inside the stand, so that offset, scaled, is taken off
        // again.
        return new Place(width / 2 - (bar.X + bar.Width / 2) * size, -room - bar.Y * size, 0, 0, size);
    }

    private Place Frame(bool upright)
    {
        var (top, cell, room) = upright ? (Tier.Upright, UprightCell, UprightBarRoom) : (Tier.Wide, WideCell, BarRoom);
        float width = Tier.Columns * cell.X + 2 * Border;
        // The tier gives the middle of the upper edge, bar included. MINI in the wide form is 2 *
        // 119 + 16 = 254 wide, so it starts at 962 - 127 = 835 across and 76 + 42 = 118 down.
        return new Place(top.X - width / 2, top.Y + room, width, Tier.Rows * cell.Y + 2 * Border);
    }

    private Node OnCell(Node node, int cell) => node.Stands(CellAt(cell, WideCell), CellAt(cell, UprightCell));

    /// <summary>
    /// Cell 7 of a grid with 5 columns is column 2, row 1: in the wide form 8 + 2 * 119 = 246
    /// across and 8 + 105 = 113 down.
    /// </summary>
    private Place CellAt(int cell, Vector2 size) => new(Border + cell % Tier.Columns * size.X, Border + cell / Tier.Columns * size.Y, size.X, size.Y);

    private Text_ReelMgr_Voltaris AddReels(Node[] cells, SymbolSet symbols)
    {
        float faceHeight = WideCell.Y / World.PixelsPerUnit;
        FaceView[][] faces = [.. cells.Select(cell => CellKit.Faces(cell, symbols, faceHeight))];
        Array.ForEach(faces, shown => CellKit.StretchUpright(shown, UprightSize, UprightSize));
        // Each cell becomes a group with a single reel, so a group's index is the cell's index and
        // ReelOf can take the first reel.
        var manager = ReelBuilder.TextCells(
            new CellsView(Node, [.. cells.Select(cell => (Node[])[cell])], [.. faces.Select(shown => (FaceView[][])[shown])], symbols, faceHeight),
            Pace);
        // The end of a range is left out, hence the one more: the fillers are 4 to 14, without
        // coins or lightning.
        manager.Fillers = StormSymbols.FirstPlain..(StormSymbols.LastPlain + 1);
        foreach (var reel in manager.vecReelGroup.Select(cell => cell.vecReel[0]))
        {
            reel.actExtra = Dress;
            reel.m_actWaitStopOver = ReelWaitStopCB;
            // Only stored here; HoldInSuspense copies it into the current distance when a grid
            // lacks one cell.
            reel.m_reelData.m_fLoopDistanceFocus = FocusLoop * faceHeight;
        }

        return manager;
    }
}
