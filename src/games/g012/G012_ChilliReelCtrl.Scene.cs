/*
 * Builds the nodes of a chilli for a block of cells: ground, figure, prize face, burst, button
 * and, from two columns up, a reel of prizes. The constructor measures the block in both screen
 * forms, and Fitted rescales the pieces in its middle when the form changes. The whole starts
 * hidden, as do the prize, the button and the reel; the other methods of the class then play the
 * clips defined here and uncover these pieces.
 */
using System.Numerics;

namespace Kavora.Games.G012;

public sealed partial class G012_ChilliReelCtrl
{
    private const float Inset = 3;
    private const float Rim = 18;
    private const int ReelFaces = 3;
    private const float ReelFacePart = .64f;
    private const float ReelWidth = 1.3f;
    private const float Pointer = 48;

    private static readonly SpeedCurve ReelSpeed = new((0, 1), (1.2f, 1), (2.2f, .45f));

    /// <summary>
    /// Both clips last MergeTime, like "end" below. Leave plays "fade" on the body and "end" on the
    /// figure at once, and as "fade" stays opaque until .3 s, the figure's swelling at .2 s is
    /// still seen.
    /// </summary>
    private static readonly ClipSet Merging = new(
        "block",
        new Clip("enter", MergeTime, false, new Track("", Moves.Alpha, (0, 0), (.5f, 1)), new Track("", Moves.Scale, (0, .6f), (MergeTime, 1, Ease.OutBack))),
        new Clip("fade", MergeTime, false, new Track("", Moves.Alpha, (0, 1), (.3f, 1), (MergeTime, 0))));

    private static readonly ClipSet Flickering = new(
        "flames", new Clip("flicker", .6f, true, new Track("", Moves.ScaleY, (0, .85f), (.2f, 1.1f), (.35f, .95f), (.45f, 1.05f), (.6f, .85f))));

    private static readonly ClipSet Dancing = new(
        "companion",
        new Clip(
            "dance",
            1,
            true,
            new Track("", Moves.Y, (0, 0), (.25f, 22, Ease.Out), (.5f, 0, Ease.In), (.75f, 22, Ease.Out), (1, 0, Ease.In)),
            new Track("", Moves.Angle, (0, 0), (.25f, 10), (.75f, -10), (1, 0))));

    /// <summary>
    /// "hint" and "start" finish at scale 1, from where "normal" can take over without a jump.
    /// "end" and "explosion" finish at .2 and 0, so nothing should follow them.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "chilli",
        new Clip(
            "hint",
            .6f,
            false,
            new Track("", Moves.Scale, (0, 1), (.15f, 1.25f, Ease.Out), (.35f, .95f), (.6f, 1)),
            new Track("fire", Moves.Scale, (0, 1), (.2f, 1.25f), (.6f, 1))),
        new Clip(
            "start",
            .6f,
            false,
            new Track("", Moves.Scale, (0, .3f), (.35f, 1.15f, Ease.OutBack), (.6f, 1)),
            new Track("fire", Moves.Scale, (0, .4f), (.4f, 1.2f), (.6f, 1))),
        new Clip(
            "normal",
            1,
            true,
            new Track("", Moves.Angle, (0, 0), (.25f, 2), (.75f, -2), (1, 0)),
            new Track("fire", Moves.ScaleX, (0, 1), (.17f, 1.06f), (.33f, .98f), (.5f, 1.05f), (.75f, .97f), (1, 1))),
        new Clip("end", MergeTime, false, new Track("", Moves.Scale, (0, 1), (.2f, 1.15f), (MergeTime, .2f, Ease.In))),
        new Clip(
            "explosion",
            .9f,
            false,
            new Track("", Moves.Scale, (0, 1), (.5f, 1.2f), (.7f, 1.25f), (.9f, 0, Ease.In)),
            new Track("", Moves.Angle, (0, 0), (.1f, 8), (.2f, -8), (.3f, 8), (.4f, -8), (.5f, 0))));

    /// <summary>
    /// Opaque until 1 s and grown to full size by .2 s, so a change below it is best covered
    /// between these times. It has faded out at 1.4 s.
    /// </summary>
    private static readonly Clip Bursting = new(
        "burst",
        1.5f,
        false,
        new Track("", Moves.Scale, (0, .2f), (.2f, 1, Ease.OutBack), (1, 1.08f), (1.5f, 1.3f)),
        new Track("", Moves.Alpha, (0, 1), (1, 1), (1.4f, 0)),
        new Track("seeds", Moves.Scale, (0, .6f), (1.5f, 1.5f, Ease.Out)),
        new Track("smoke", Moves.Angle, (0, 0), (1.5f, 40, Ease.Linear)),
        new Track("blaze", Moves.Angle, (0, 0), (1.5f, -110, Ease.Linear)),
        new Track("core", Moves.Scale, (0, 1), (.25f, 1.4f), (.5f, .9f), (.75f, 1.4f), (1, 1), (1.3f, 2)));

    private readonly SlotTheme _theme;
    private readonly Place _wide;
    private readonly Place _upright;

    /// <param name="layer">Lies on the reels.</param>
    /// <param name="stage">The machine's pictures and cells.</param>
    /// <param name="store">The pictures of its prizes.</param>
    /// <param name="ranges">The cells that it covers.</param>
    internal G012_ChilliReelCtrl(Node layer, SlotStage stage, G012_SpriteStore store, (int Left, int Top, int Right, int Bottom) ranges)
        : base(new Node(layer, "chilli") { Active = false })
    {
        // The bounds include both ends: columns 2 to 4 make 4 - 2 + 1 = 3 columns.
        var (left, top, right, bottom) = ranges;
        (xRange, yRange, _theme) = ([left, right], [top, bottom], stage.Theme);
        (_wide, _upright) = (Around(stage.View.Wide), Around(stage.View.Upright));
        // Both places must be set by now, since the pieces made through Fitted read them.
        Node.Stands(_wide, _upright);
        var (columns, rows) = (right - left + 1, bottom - top + 1);
        var body = new Node(Node, "body").Fill();
        fadeAnima = new Animator(body, Merging);
        if (columns * rows > 1)
        {
            // Added before the figure, so that it lies behind it.
            AddGround(body, columns);
        }

        // A single one stands as large as on the reels, a grown one fills its ground.
        float margin = columns * rows == 1 ? -Rim : columns == 1 ? 0 : Rim;
        // One column picks its picture by height, with three rows or more taking the longest.
        // Wider blocks share one picture, whatever their rows.
        string figure = (columns, rows) switch { (1, 1) => "chilli", (1, 2) => "chilli-long", (1, _) => "chilli-longest", _ => "chilli-block" };
        var picture = World.Art[_theme.Own(figure)];
        // The outer node holds the fitting scale and the inner one is animated; on a single node
        // the Scale tracks would overwrite the fit.
        chilliSpine = new SymbolFigure(new Node(Fitted(body, "figure", picture.Width, picture.Height, margin), "chilli"));
        chilliSpine.Take(picture, Motions);
        chilliSpine.Animator.Ended += state =>
        {
            // Only these two pass into the sway. After "end" or "explosion" it would set a chilli
            // moving that is meant to be gone.
            if (state is "hint" or "start")
            {
                chilliSpine.Play("normal");
            }
        };
        // Otherwise reelMgr stays null, even for a tall single column, so TakeWheel and Uncover
        // may be called only on chillis at least two columns wide.
        if (columns > 1)
        {
            reelMgr = BuildReel(store);
        }

        float size = Math.Min(_wide.Width, _wide.Height);
        // Hangs on Node and not on the body, so the fades of fadeAnima do not touch it. The margin
        // is at most 0: a single chilli's prize may pass its cell by Rim, a larger one's fits
        // exactly.
        var prize = new Node(Fitted(Node, "prize", size, size, Math.Min(margin, 0)), "face") { Scale = new Vector2(World.PixelsPerUnit), Active = false };
        singleReelFace = new FaceView(prize, store.Prizes(size));
        // Lies between the shorter side and the height, so a tall block gets a blast wider than
        // itself: 100 by 300 gives 1.3 * 173, about 225.
        float blast = 1.3f * MathF.Sqrt(size * _wide.Height);
        var burst = Fitted(Node, "opening", size, size, 0).Figure(_theme.Own("chilli-burst"), -blast / 2, -blast / 2, blast);
        transition = new OneShot(burst, Bursting);

        // Below the face, and above the sign on the foot of the frame.
        float pressTop = _wide.Height / 2 - (bottom == G012_SlotMainGame.VisibleRows - 1 ? 88 : 66);
        // The button is 68 high: 66 lets it pass the block's foot by 2, while 88, used in the last
        // row, keeps it 20 above.
        pressObj = ButtonKit.Long(new Node(Node, "press"), Tone.Green, "", -110, pressTop, 220, 68, OnBtnClick, 34, carriesOn: true)
            .Says("g012_open");
        (pressObj.Node.Name, pressObj.Node.Active) = ("open-chilli", false);

        Place Around(ReelForm form)
        {
            var (first, last) = (form.Cell(left, top), form.Cell(right, bottom));
            // Runs from the first cell's corner to the last cell's far corner, so gaps between
            // cells are covered too. Cells 100 wide at 100 and 300 give x 103 and a width of 294.
            return new Place(first.X + Inset, first.Y + Inset, last.X + last.Width - first.X - 2 * Inset, last.Y + last.Height - first.Y - 2 * Inset);
        }
    }

    /// <summary>The reel gets its prizes while it is still hidden, so a face has to know the place of its text from the start.</summary>
    private static Spr_Text_ReelFace PrizeFace(FaceView face) =>
        new(face.Node) { m_spSymbol = face.Symbol, m_txtShowString = face.Value, canvas = face.Value.Node, PlaceText = face.PlaceValue };

    /// <summary>Adds a piece in the middle of the chilli, scaled so that a box of this size fills it in either form.</summary>
    private Node Fitted(Node on, string name, float width, float height, float margin)
    {
        var node = new Node(on, name);
        return node.OnForm(isUpright =>
        {
            var place = isUpright ? _upright : _wide;
            // The smaller ratio wins, so neither side overflows: a box of 100 by 100 in a place of
            // 200 by 320 with margin 18 gets 1.82, not 3.02. A negative margin lets it grow past
            // the place.
            node.Scale = new Vector2(Math.Min((place.Width - margin) / width, (place.Height - margin) / height));
        });
    }

    /// <summary>Embers under paper flags, flames along the foot, and on a broad block small chillis that dance on both sides.</summary>
    private void AddGround(Node on, int columns)
    {
        _ = new Image(new Node(on, "ground").Fill(), World.Art[_theme.Own("block-ground")]);
        EffectKit.WinBeams(Fitted(on, "glow", 100, 100, Rim), 0, 0, 100);
        for (int column = 0; column < columns; column++)
        {
            on.Picture(_theme.Own("block-bunting"), 0, 0).Node.Stands(Strip(_wide, column, Rim, 50), Strip(_upright, column, Rim, 42));
            var foot = new Node(on, "foot").Stands(Strip(_wide, column, _wide.Height - Rim - 80, 80), Strip(_upright, column, _upright.Height - Rim - 66, 66));
            // The pivot at the foot makes the flicker stretch the flames upwards, with their base
            // at rest.
            var flames = new Node(foot, "flames") { Pivot = new Vector2(.5f, 0) }.Fill();
            _ = new Image(flames, World.Art[_theme.Own("block-flames")]);
            // Speeds of 1, 1.13 and 1.26 in turn keep neighbouring columns out of step.
            _ = new Animator(flames, Flickering, "flicker") { Speed = 1 + .13f * (column % 3) };
        }

        // Blocks of up to three columns get no companions.
        foreach (float side in columns > 3 ? (float[])[.16f, .84f] : [])
        {
            // The size below comes from the wide form, so the upright spot carries the ratio of
            // the two widths.
            var spot = new Node(on, "companion").Stands(Spot(_wide, side, 1), Spot(_upright, side, _upright.Width / _wide.Width));
            float size = _wide.Width * .24f;
            _ = new Animator(spot.Figure(_theme.Own("chilli"), -size / 2, -size / 2, size), Dancing, "dance");
        }

        // Shares out the width inside the rims: a block of 336 with three columns gives strips of
        // 100 at 18, 118 and 218.
        Place Strip(Place block, int column, float y, float height) =>
            new(Rim + column * (block.Width - 2 * Rim) / columns, y, (block.Width - 2 * Rim) / columns, height);

        static Place Spot(Place block, float side, float scale) => new(block.Width * side, block.Height * .54f, 0, 0, scale);
    }

    /// <summary>Builds the reel of prizes. It turns in a frame between two pointers, its neighbours half in sight.</summary>
    private Curve_Spr_Text_ReelMgr BuildReel(G012_SpriteStore store)
    {
        float height = _wide.Height - 2 * Rim;
        // The height sets the size unless the face would then leave no room for the pointers. A
        // block of 400 by 300 gives min(169, 234) = 169, and .18 of the window stays free above
        // and below for the neighbours.
        float faceHeight = Math.Min(height * ReelFacePart, (_wide.Width - 2 * Pointer) / ReelWidth);
        float width = faceHeight * ReelWidth;
        var root = Fitted(Node, "reel", width + Pointer, height, 2 * Rim);
        var window = root.Box("window", -width / 2, -height / 2, width, height);
        _ = new Image(new Node(window, "strip-ground").Fill(), World.Art[_theme.Piece("slot-kit/reel-strip")]);
        _ = new RectMask(window);
        _ = new SortGroup(window);
        // Below this node lengths count in world units, which is why step is divided by the same
        // factor.
        var units = new Node(window, "units") { Scale = new Vector2(World.PixelsPerUnit) };
        var prizes = store.Prizes(faceHeight * 1.05f);
        float step = faceHeight / World.PixelsPerUnit;
        // The faces stand at step, 0 and -step. The middle one is level with the pointers, and
        // TakeWheel puts the drawn prize in the middle of its three results.
        FaceView[] faces =
            [.. Enumerable.Range(0, ReelFaces).Select(face => new FaceView(new Node(units, "face") { Position = new Vector2(0, (1 - face) * step) }, prizes))];
        // Frame and pointers hang on root, outside the window, so its mask does not cut them off.
        root.Bar(_theme.Piece("slot-kit/reel-frame"), -width / 2 - 12, -height / 2 - 12, width + 24, height + 24).CutScale = .75f;
        foreach (int side in (int[])[-1, 1])
        {
            root.Picture(_theme.Own("reel-pointer"), side * (width / 2 + 4) - Pointer / 2, -Pointer / 2, Pointer).Node.Scale = new Vector2(-side, 1);
        }

        var curve = new Curve_ReelData(new Node(window, "data")) { reelMovingCurve = ReelSpeed };
        var data = ReelBuilder.Fill(curve, prizes.Pictures, step, -step, ReelPace.Normal);
        var reel = new Curve_Spr_Text_Reel(units)
        {
            m_reelData = data,
            m_vecReelFace = [.. faces.Select(PrizeFace)],
            actExtra = G012_SlotMainGame.ChilliReelFaceExtraInfoCheck,
        };
        // Stays hidden until Uncover, though TakeWheel may fill the faces before that.
        root.Active = false;
        return new Curve_Spr_Text_ReelMgr(root) { m_iFirstStopTimes = 20, m_vecReel = [reel] };
    }
}
