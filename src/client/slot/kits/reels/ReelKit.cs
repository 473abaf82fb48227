/*
 * Builds the node tree of a machine's reels once and fits it to both the wide and the upright form
 * of the screen. Frames and strips get one place per form, while faces are laid out in the wide
 * form's measure and then stretched by callbacks when the form changes. Each stretch is undone on
 * the face's content, so symbols are scaled evenly. Reels puts the parts together and hands them
 * out as a ReelsView, whose Faces and WinFrames are indexed by reel first and count from the top.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Frame, strips, faces and the lights over them.</summary>
public static class ReelKit
{
    /// <summary>
    /// How far win and focus frames reach beyond their cells on each side. WinNight takes 8 off a
    /// win frame, so with 12 a rim of 4 round the cell stays bright.
    /// </summary>
    private const float FrameMargin = 12;
    /// <summary>
    /// The row height from which a token keeps its full size; a row of 96 shrinks it to .96 at
    /// most.
    /// </summary>
    private const float TokenHeight = 100;
    private const float Overhang = 3;

    /// <summary>
    /// The reels of a machine on the whole screen. <paramref name="faces"/> is how many symbols a reel holds; as many as above the window
    /// are hidden below it. Reels that are scaled as a whole have <paramref name="onlyForm"/> however the screen stands.
    /// <paramref name="uprightHeight"/> is for more rows than the upright screen has room for.
    /// </summary>
    public static ReelsView Reels(
        Node screen, SlotTheme theme, int reels, int rows, int faces, bool jackpotReel = false, ReelForm? onlyForm = null, float? cellWidth = null, float? uprightHeight = null)
    {
        var wide = onlyForm ?? new ReelForm(reels, rows, jackpotReel, false, cellWidth);
        // The height is divided by the rows here and multiplied again in ReelForm; null stays null
        // and leaves the form its own height. The given cellWidth counts for the wide form only.
        var upright = onlyForm ?? new ReelForm(reels, rows, jackpotReel, true, cellHeight: uprightHeight / rows);
        var group = new Node(screen, "reels").Fill();
        AddStrips(group, theme, reels, wide, upright);
        // Made for the wide cell's height alone; the upright form reuses the same pictures and
        // plates through the scale of the faces' content.
        var symbols = new SymbolSet(theme.Symbols(wide.CellHeight), theme.Plates(wide.CellHeight)) { Motions = theme.Motions(), Golden = theme.Golden };
        var window = group.Box("window", 0, 0, 1, 1).Stands(Window(wide.Reels), Window(upright.Reels));
        _ = new RectMask(window);
        _ = new SortGroup(window);
        var strips = new Node(window, "strips");
        var views = new FaceView[reels][];
        var nodes = new Node[reels];
        for (int i = 0; i < reels; i++)
        {
            // Centres the reels round zero: five cells 172 wide with gaps of 8 stand at -360,
            // -180, 0, 180 and 360.
            float x = (i - (reels - 1) / 2f) * (wide.CellWidth + wide.Gap);
            nodes[i] = new Node(strips, "reel" + (i + 1)) { Position = new Vector2(x, 0) / World.PixelsPerUnit };
            // Face 0 is the top one, so its count from the foot is faces - 1 and the last face's
            // is 0.
            views[i] = [.. Enumerable.Range(0, faces).Select(face => AddFace(nodes[i], symbols, wide.CellHeight, faces, faces - 1 - face))];
        }

        strips.OnForm(isUpright =>
        {
            var form = isUpright ? upright : wide;
            // The smaller side of the upright cell decides, so that a symbol fits both ways. A
            // cell of 132.8 by 130 against a wide height of 138 gives .976 * 130 / 138, about .92.
            float symbol = isUpright ? .976f * Math.Min(form.CellWidth, form.CellHeight) / wide.CellHeight : 1;
            Stretch(strips, views.SelectMany(reel => reel), new Vector2(form.Reels.W / wide.Reels.W, form.CellHeight / wide.CellHeight), symbol);
        });
        var shade = new Image(group.Box("shade", 0, 0, 1, 1).Stands(Inside(wide.Reels), Inside(upright.Reels)), theme.World.Art.White) { Color = PanelKit.Dark.Fade(.6f) };
        shade.Node.Active = false;
        // Without a jackpot reel the view gets null and an empty array, so users of these two must
        // expect both.
        Node? jackpots = null;
        FaceView[] tokens = [];
        if (jackpotReel)
        {
            (jackpots, tokens) = AddJackpotReel(group, theme, faces, wide, upright);
            // This frame overlaps the right border of the main frame, by 22 where the border is
            // 16.
            AddFrame(group, theme, "jackpot-frame", wide.JackpotFrame, upright.JackpotFrame, upright.Border / wide.Border);
        }

        var lights = AddFrame(group, theme, "frame", wide.Frame, upright.Frame, upright.Border / wide.Border);
        // FaceHeight and StopPosition are in units of the world, before the stretch of the strips,
        // and so hold in both forms. StopPosition is the height of the lowest face at rest.
        return new ReelsView
        {
            Node = group,
            Wide = wide,
            Upright = upright,
            Reels = nodes,
            Faces = views,
            Symbols = symbols,
            FaceHeight = wide.CellHeight / World.PixelsPerUnit,
            StopPosition = Height(0, faces, wide.CellHeight),
            WinFrames = AddWinFrames(group, reels, rows, wide, upright),
            FocusFrames = AddFocusFrames(group, reels, wide, upright),
            Shade = shade,
            Lights = lights,
            JackpotReel = jackpots,
            JackpotFaces = tokens,
        };
    }

    private static Place Inside(Rect strips) => new(strips.X, strips.Y, strips.W, strips.H);

    /// <summary>The window in which the strips are seen. Symbols are a little higher than their cells; those that rest outside do not reach into it.</summary>
    private static Place Window(Rect strips) => new(strips.X, strips.Y + Overhang, strips.W, strips.H - 2 * Overhang);

    private static void AddStrips(Node group, SlotTheme theme, int reels, ReelForm wide, ReelForm upright)
    {
        for (int i = 0; i < reels; i++)
        {
            int reel = i;
            var strip = group.Picture(theme.Piece("slot-kit/reel-strip"), 0, 0).Node;
            strip.Stands(Column(wide, reel), Column(upright, reel));
            if (i > 0)
            {
                // A divider fills the gap to the left of its reel, so the first reel has none.
                group.Picture("slot-kit/reel-divider", 0, 0).Node.Stands(Divider(wide, reel), Divider(upright, reel));
            }
        }
    }

    private static Place Column(ReelForm form, int reel) =>
        new(form.Reels.X + reel * (form.CellWidth + form.Gap), form.Reels.Y, form.CellWidth, form.Reels.H);

    private static Place Divider(ReelForm form, int reel) =>
        new(form.Reels.X + reel * (form.CellWidth + form.Gap) - form.Gap, form.Reels.Y, form.Gap, form.Reels.H);

    private static (Node Reel, FaceView[] Faces) AddJackpotReel(Node group, SlotTheme theme, int faces, ReelForm wide, ReelForm upright)
    {
        var strip = group.Picture(theme.Piece("slot-kit/reel-strip-jackpot"), 0, 0).Node.Stands(Inside(wide.JackpotReel), Inside(upright.JackpotReel));
        strip.Name = "jackpot-reel";
        _ = new RectMask(strip);
        _ = new SortGroup(strip);
        var reel = new Node(strip, "reel");
        var tokens = TokenKit.Tokens(theme.World);
        FaceView[] views = [.. Enumerable.Range(0, faces).Select(face => AddFace(reel, tokens, wide.CellHeight, faces, faces - 1 - face))];
        reel.OnForm(isUpright =>
        {
            var form = isUpright ? upright : wide;
            // A token shrinks to the reel's width or the row's height, whichever is tighter, but
            // never grows beyond its own size.
            float token = Math.Min(1, Math.Min(form.JackpotReel.W / TokenKit.Width, form.CellHeight / TokenHeight));
            // A single column centred on zero needs no stretch across; its rows take the same
            // stretch as the main reels and stay level with them.
            Stretch(reel, views, new Vector2(1, form.CellHeight / wide.CellHeight), token);
        });
        return (reel, views);
    }

    private static FaceView AddFace(Node reel, SymbolSet symbols, float rowHeight, int faces, int fromFoot) =>
        new(new Node(reel, "face") { Position = new Vector2(0, Height(fromFoot, faces, rowHeight)) }, symbols);

    /// <summary>
    /// Centres the faces round zero: with five faces and rows of 138, the lowest stands at -276 and
    /// the top one at 276, each divided by PixelsPerUnit.
    /// </summary>
    private static float Height(int fromFoot, int faces, float rowHeight) =>
        (fromFoot - (faces - 1) / 2f) * rowHeight / World.PixelsPerUnit;

    /// <summary>Stretches rows and columns to the form's measure; symbols keep their proportions.</summary>
    private static void Stretch(Node strips, IEnumerable<FaceView> faces, Vector2 stretch, float symbol)
    {
        // The faces' positions were divided by PixelsPerUnit, and this scale brings them back to
        // the screen's measure.
        strips.Scale = stretch * World.PixelsPerUnit;
        foreach (var face in faces)
        {
            // Dividing by the stretch cancels it, which leaves the plain scale of the symbol on
            // both axes.
            face.Content.Scale = new Vector2(symbol) / stretch;
        }
    }

    public static FrameLights AddFrame(Node group, SlotTheme theme, string name, Place wide, Place upright, float uprightScale)
    {
        var frame = group.Picture(theme.Piece("slot-kit/reel-frame"), 0, 0);
        frame.Node.Name = name;
        frame.Node.Stands(wide, upright);
        var lights = new FrameLights(new Node(frame.Node, "lights").Fill(), theme.Colour("accentLight", 0xFF9BCB));
        // One factor sets the frame's CutScale and the bulbs' Border together, so that the bulbs
        // stay on the drawn border: 16 wide, and 12 upright with a factor of .75.
        frame.Node.OnForm(isUpright => lights.Border = 16 * (frame.CutScale = isUpright ? uprightScale : 1));
        return lights;
    }

    private static Node[][] AddWinFrames(Node group, int reels, int rows, ReelForm wide, ReelForm upright)
    {
        // ReelForm.Cell counts from the strips' top left, so the frames need this box as their
        // parent. Focus frames use Column, which counts from the screen, and stand in the group
        // itself.
        var cells = group.Box("wins", 0, 0, 1, 1).Stands(Inside(wide.Reels), Inside(upright.Reels));
        return [.. Enumerable.Range(0, reels).Select(reel => Enumerable.Range(0, rows).Select(row =>
            Off(cells.Picture("slot-kit/win-frame", 0, 0).Node.Stands(wide.Cell(reel, row, FrameMargin), upright.Cell(reel, row, FrameMargin)))).ToArray())];
    }

    private static Node[] AddFocusFrames(Node group, int reels, ReelForm wide, ReelForm upright) =>
        [.. Enumerable.Range(0, reels).Select(reel => Off(group.Picture("slot-kit/focus-frame", 0, 0).Node.Stands(Around(Column(wide, reel)), Around(Column(upright, reel)))))];

    private static Place Around(Place column) =>
        new(column.X - FrameMargin, column.Y - FrameMargin, column.Width + 2 * FrameMargin, column.Height + 2 * FrameMargin);

    private static Node Off(Node node)
    {
        node.Active = false;
        return node;
    }
}
