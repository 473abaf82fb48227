using System.Numerics;

namespace Kavora.Games.G012;

public sealed partial class G012_ChilliReelCtrl
{
    private const float Inset = 5;
    private const int ReelFaces = 3;
    private const float ReelFacePart = .54f;
    private const float ReelWidth = 1.25f;
    private const float ReelMargin = 16;

    private static readonly SpeedCurve ReelSpeed = new((0, 1), (1.2f, 1), (2.2f, .45f));

    public G012_ChilliReelCtrl(Node layer, SlotStage stage, Gs.WinScreenTable block)
        : base(new Node(layer, "chilli") { Active = false })
    {
        var (left, top, right, bottom) = RangesOf(block);
        (xRange, yRange) = ([left, right], [top, bottom]);
        var view = stage.View;
        var (wide, upright) = (Around(view.Wide), Around(view.Upright));
        Node.Stands(wide, upright);
        float size = Math.Min(wide.Width * .95f, wide.Height * 1.1f);
        bool isSingle = left == right && top == bottom;

        if (!isSingle)
        {
            new Image(new Node(Node, "ground").Fill(), World.Art[stage.Theme.Own("block-ground")]);
        }

        var picture = stage.Theme.Symbol(isSingle ? "chilli" : "chilli-block", isSingle ? view.FaceHeight * World.PixelsPerUnit : size * .85f);
        chilliSpine = new SymbolFigure(Scaled(Node, "figure", view));
        chilliSpine.Take(picture, Motions(picture));
        chilliSpine.Animator.Ended += state =>
        {
            if (state is "hint" or "start")
            {
                chilliSpine.Play("normal");
            }
        };
        if (right > left)
        {
            reelMgr = BuildReel(stage, wide.Height);
        }

        var prize = Scaled(Node, "prize", view);
        singleReelFace = new FaceView(new Node(prize, "face") { Scale = new Vector2(World.PixelsPerUnit), Active = false }, ChilliPrizes.Pictures(stage.Theme, size));
        var middle = Scaled(Node, "opening", view);
        transition = OneShotKit.Flash(middle, 0, 0, 2 * size, 1);
        pressObj = BuildPress(Scaled(Node, "press", view), size);

        Place Around(ReelForm form)
        {
            var (first, last) = (form.Cell(left, top), form.Cell(right, bottom));
            return new Place(first.X + Inset, first.Y + Inset, last.X + last.Width - first.X - 2 * Inset, last.Y + last.Height - first.Y - 2 * Inset);
        }
    }

    private static Button BuildPress(Node on, float size)
    {
        var button = ButtonKit.Long(on, Tone.Green, "", -size * .4f, size * .24f, size * .8f, size * .24f, carriesOn: true).Says("g012_open");
        button.Node.Name = "open-chilli";
        button.Node.Active = false;
        return button;
    }

    /// <summary>In the middle of the chilli, as large as symbols are in the screen's form.</summary>
    private static Node Scaled(Node on, string name, ReelsView view)
    {
        var node = new Node(on, name);
        return node.OnForm(isUpright => node.Scale = new Vector2(isUpright ? view.SymbolScale : 1));
    }

    private static ClipSet Motions(Picture picture) => new(
        picture.Name,
        new Clip("hint", .6f, false, new Track("", Moves.Scale, (0, 1), (.15f, 1.25f, Ease.Out), (.35f, .95f), (.6f, 1))),
        new Clip("start", .6f, false, new Track("", Moves.Scale, (0, .3f), (.35f, 1.15f, Ease.OutBack), (.6f, 1))),
        new Clip("normal", 1, true, new Track("", Moves.Angle, (0, 0), (.25f, 3), (.75f, -3), (1, 0))),
        new Clip("end", .5f, false, new Track("", Moves.Scale, (0, 1), (.5f, .2f, Ease.In)), new Track("", Moves.Alpha, (0, 1), (.5f, 0))),
        new Clip("explosion", .9f, false, new Track("", Moves.Scale, (0, 1), (.5f, 1.2f), (.9f, 1.6f, Ease.In)), new Track("", Moves.Angle, (0, 0), (.1f, 8), (.2f, -8), (.3f, 8), (.4f, -8), (.5f, 0)), new Track("", Moves.Alpha, (0, 1), (.6f, 1), (.9f, 0))));

    /// <summary>It turns in the middle of the ground, its neighbours half in sight.</summary>
    private Curve_Spr_Text_ReelMgr BuildReel(SlotStage stage, float height)
    {
        float faceHeight = height * ReelFacePart;
        float width = faceHeight * ReelWidth;
        height -= 2 * ReelMargin;
        var window = Scaled(Node, "reel", stage.View).Box("window", -width / 2, -height / 2, width, height);
        window.Active = false;
        new Image(new Node(window, "strip-ground").Fill(), World.Art[stage.Theme.Piece("slot-kit/reel-strip")]);
        _ = new RectMask(window);
        _ = new SortGroup(window);
        var units = new Node(window, "units") { Scale = new Vector2(World.PixelsPerUnit) };
        var prizes = ChilliPrizes.Pictures(stage.Theme, faceHeight * 1.1f);
        float step = faceHeight / World.PixelsPerUnit;
        FaceView[] faces = [.. Enumerable.Range(0, ReelFaces).Select(face => new FaceView(new Node(units, "face") { Position = new Vector2(0, (1 - face) * step) }, prizes))];
        var data = ReelBuilder.Fill(new Curve_ReelData(new Node(window, "data")) { reelMovingCurve = ReelSpeed }, prizes.Pictures, step, -step, ReelPace.Normal);
        return new Curve_Spr_Text_ReelMgr(window)
        {
            m_iFirstStopTimes = 36,
            m_vecReel = [new Curve_Spr_Text_Reel(units) { m_reelData = data, m_vecReelFace = [.. faces.Select(PrizeFace)], actExtra = G012_SlotMainGame.ChilliReelFaceExtraInfoCheck }],
        };
    }

    private static Spr_Text_ReelFace PrizeFace(FaceView face) => new(face.Node) { m_spSymbol = face.Symbol, m_txtShowString = face.Value, PlaceText = face.PlaceValue };
}
