using System.Numerics;
using static Kavora.Games.G026.G026_ReelFrame;

namespace Kavora.Games.G026;

public sealed partial class G026_ReelFaceTransfrom
{
    private const string Starting = "start";
    private const string Breathing = "breath";
    private const string Blowing = "blow";
    private const float StartTime = .6f;
    private const float HouseSize = 176;
    private const int Gusts = 4;

    private static readonly ClipSet WolfMotions = new(
        "wolf",
        new Clip(Starting, StartTime, false, new Track("", Moves.Scale, (0, 1), (.25f, 1.22f), (StartTime, 1))),
        new Clip(Breathing, 2, true, new Track("", Moves.ScaleX, (0, 1), (1, 1.05f), (2, 1))),
        new Clip(
            Blowing,
            2,
            false,
            new Track("", Moves.ScaleX, (0, 1), (.7f, 1.5f), (.9f, .92f), (1.7f, .92f), (2, 1)),
            new Track("", Moves.Angle, (0, 0), (.7f, 7), (.9f, -9), (1.7f, -7), (2, 0))));

    /// <summary>Covers the three faces that show the wolf.</summary>
    private readonly Node objExtraReelSymbolBgSprite;
    private readonly Animator animExtraReelSymbol;
    private readonly Image animHouse;
    private readonly OneShot _smoke;
    private readonly OneShot _gusts;

    public G026_ReelFaceTransfrom(Node node, G026_GameManager hub)
        : base(node)
    {
        const float Tall = LONG_SYMBOL_LENGTH * RowHeight;
        _hub = hub;
        var (theme, front, width) = (hub.Stage.Theme, hub.frame.Front, hub.Stage.View.Wide.CellWidth);
        objExtraReelSymbolBgSprite = new Node(front, "long-symbol") { SizeDelta = new Vector2(width, Tall), Active = false };
        _ = new GradientBox(objExtraReelSymbolBgSprite, Color.Hex(0xFFD75E), Color.Hex(0xD9420A));
        var wolf = new Image(new Node(objExtraReelSymbolBgSprite, "wolf") { SizeDelta = new Vector2(RowHeight, Tall) }, World.Art[theme.Own("wolf-tall")]);
        animExtraReelSymbol = new Animator(wolf.Node, WolfMotions);
        _smoke = AddBuilding(front, theme);
        animHouse = new FittedImage(new Node(front, "house") { SizeDelta = new Vector2(HouseSize), Active = false }, World.Art[theme.Own("house-1")]);
        _gusts = AddGusts(front, theme);
    }

    /// <summary>A trowel beats in a shower of sparks.</summary>
    private static OneShot AddBuilding(Node front, SlotTheme theme)
    {
        var site = new Node(front, "building") { Position = new Vector2(0, 1.5f * RowHeight) };
        EffectKit.Rays(site, 0, 0, 700, .7f);
        EffectKit.Sparks(new Node(site, "dust"), 90, new Vector2(30, 70), new Vector2(300, 700));
        site.Picture(theme.Own("trowel"), -130, -130, 260);
        return new OneShot(site, new Clip(
            "build",
            1.7f,
            false,
            new Track("", Moves.Alpha, (0, 0), (.15f, 1), (1.3f, 1), (1.7f, 0)),
            new Track("trowel", Moves.Angle, (0, 0), (.15f, 25), (.25f, -12), (.4f, 25), (.5f, -12), (.65f, 25), (.75f, 0)),
            new Track("trowel", Moves.Scale, (0, 1), (.7f, 1), (.9f, 0))));
    }

    private static OneShot AddGusts(Node front, SlotTheme theme)
    {
        const float Time = 1.4f;
        var wind = new Node(front, "gusts");
        var tracks = new List<Track>();
        for (int i = 0; i < Gusts; i++)
        {
            float late = i * 3 % Gusts * .14f;
            string name = FormattableString.Invariant($"gust{i}");
            wind.Picture(theme.Own("gust"), -460, -230 - i * 100, 260).Node.Name = name;
            tracks.Add(new Track(name, Moves.X, (0, 0), (late, 0), (late + .95f, 820, Ease.Linear)));
            tracks.Add(new Track(name, Moves.Alpha, (0, 0), (late, 0), (late + .15f, 1), (late + .7f, 1), (late + .95f, 0)));
        }

        return new OneShot(wind, new Clip("blow", Time, false, [.. tracks]));
    }

    /// <summary>The wolf comes alive in the top three rows of the first reel; no motion takes him away.</summary>
    private void ShowLongSymbol(string? motion)
    {
        objExtraReelSymbolBgSprite.Active = motion is not null;
        objExtraReelSymbolBgSprite.Position = new Vector2(Frame.FirstReelX, (Frame.ClosedRows - LONG_SYMBOL_LENGTH / 2f) * RowHeight);
        if (motion is not null)
        {
            animExtraReelSymbol.ToRest();
            animExtraReelSymbol.Play(motion, 0);
        }
    }
}
