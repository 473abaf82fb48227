/*
 * Plays the blast that turns one reel into a vein of gold, with one stick for each row.
 * OpenBoomReel clears what is left of an earlier blast and starts Blow, which lights the sticks in
 * turn and uncovers MineReel when the first goes off. Clips move rock, sticks and booms, while
 * Blow times the debris and the mine; both count from the same start through FuseTime. The mine
 * hangs under its own parent, apart from the blasts, and stays after they end.
 */
using System.Numerics;

namespace Kavora.Games.G025;

/// <summary>Rock closes over a reel, sticks are set into it and blow up; the dust settles on a vein of gold.</summary>
public sealed class G025_BoomReelAni : Component
{
    /// <summary>
    /// Seconds from lighting a stick to its bang. The mule's Blast clip in G025_Miner is timed by
    /// it too, so a change here moves both.
    /// </summary>
    public const float FuseTime = 1.5f;
    /// <summary>
    /// Seconds between one stick and the next, so that the bangs run down the reel in the same
    /// rhythm.
    /// </summary>
    public const float Between = .05f;

    private const float BlastTime = .7f;
    private const float Lasts = 3.1f;

    /// <summary>
    /// The stick swells to 1.3 at 1.5 seconds and is gone at 1.52, when the boom already shows at
    /// .4 or more, so no empty frame lies between them. The boom fades from 1.85 to 2.2, where the
    /// clip ends.
    /// </summary>
    private static readonly Clip Burns = new(
        "burn",
        FuseTime + BlastTime,
        false,
        new Track("stick", Moves.Scale, (0, 0), (.25f, 1, Ease.OutBack), (1.1f, 1), (FuseTime, 1.3f), (FuseTime + .02f, 0)),
        new Track("stick", Moves.Angle, (0, -40), (.3f, 0), (.6f, 10), (.8f, -10), (1, 12), (1.15f, -12), (1.3f, 14), (FuseTime, -14)),
        new Track("boom", Moves.Scale, (0, 0), (FuseTime - .02f, 0), (FuseTime, .4f), (FuseTime + BlastTime, 1.2f, Ease.Out)),
        new Track("boom", Moves.Alpha, (0, 1), (FuseTime + BlastTime / 2, 1), (FuseTime + BlastTime, 0)));

    /// <summary>
    /// The rock is opaque from .2 to 1.6 seconds and gone at 1.75. It must still cover the reel at
    /// FuseTime, when the mine appears beneath it.
    /// </summary>
    private static readonly Clip Bursts = new(
        "burst", Lasts, false, new Track("rock", Moves.Alpha, (0, 0), (.2f, 1), (FuseTime + .1f, 1), (FuseTime + .25f, 0)));

    private readonly OneShot _tntEffect;
    private readonly OneShot[] _boomObj;
    private readonly Particles[] _debris;
    private StepTask? _blast;

    public G025_BoomReelAni(Node mines, Node blasts, ReelsView view, G025_GameManager hub, int reel)
        : base(new Node(blasts, "blast"))
    {
        Hub = hub;
        var theme = hub.Stage.Theme;
        var (wide, upright) = (Column(view.Wide, reel), Column(view.Upright, reel));
        MineReel = mines.Picture(theme.Own("mine-reel"), 0, 0).Node.Stands(wide, upright);
        // The nugget takes the smaller of the two column widths, so it fits the reel in both
        // forms.
        _ = new Image(new Node(MineReel, "wild") { SizeDelta = new Vector2(Math.Min(wide.Width, upright.Width)) }, World.Art[theme.Own("gold-nugget")]);
        MineReel.Active = false;

        var effect = new Node(blasts, "rockfall").Stands(wide, upright);
        _ = new Image(new Node(effect, "rock").Fill(), World.Art[theme.Own("rock-wall")]);
        // Dust born at FuseTime lives 3.1 - 1.5 - .2 = 1.4 seconds and is gone at 2.9, before the
        // clip of its node ends. The rubble copies this look and so shares its life and area.
        var dust = new ParticleLook
        {
            Picture = theme.Own("dust"),
            Burst = 9,
            PerSecond = 0,
            Life = Lasts - FuseTime - .2f,
            Size = new Vector2(90, 170),
            Speed = new Vector2(20, 70),
            Area = new Vector2(wide.Width / 2, wide.Height * .8f),
            Color = Color.White.Fade(.6f),
        };
        var rubble = dust with
        {
            Picture = theme.Own("rubble"),
            Burst = 18,
            Size = new Vector2(24, 60),
            Speed = new Vector2(200, 520),
            Gravity = new Vector2(0, -1200),
            Spin = 5,
            Color = Color.White,
        };
        _debris = [new Particles(new Node(effect, "dust"), dust, false), new Particles(new Node(effect, "rubble"), rubble, false)];
        _tntEffect = new OneShot(effect, Bursts);
        _boomObj = [.. view.WinFrames[reel].Select((_, row) => AddPiece(view.OnCell(blasts, reel, row), theme, view.Wide.CellHeight))];
    }

    private G025_GameManager Hub { get; }

    public Node MineReel { get; }

    public void OpenBoomReel()
    {
        CloseBoomReel();
        _blast = Run(Blow());
    }

    /// <summary>
    /// Stops Blow first, or it would go on lighting sticks. MineReel is left as it is: after the
    /// constructor nothing here hides it, so that falls to whoever holds it, and a blast stopped
    /// before FuseTime does not bring it up.
    /// </summary>
    public void CloseBoomReel()
    {
        _blast?.Stop();
        _tntEffect.Stop();
        Array.ForEach(_boomObj, piece => piece.Stop());
    }

    /// <summary>
    /// The top cell stretched to the height of all rows.
    /// </summary>
    private static Place Column(ReelForm form, int reel) => form.Cell(reel, 0) with { Height = form.Reels.H };

    private static OneShot AddPiece(Node cell, SlotTheme theme, float size)
    {
        const float Blast = 280;
        var piece = new Node(cell, "piece");
        // Burns finds its targets by node name, so the picture must be called "stick".
        piece.Picture(theme.Own("tnt-3"), -size / 2, -size / 2, size).Node.Name = "stick";
        piece.Picture(theme.Own("boom"), -Blast / 2, -Blast / 2, Blast);
        return new OneShot(piece, Burns);
    }

    private IEnumerator<Wait> Blow()
    {
        Hub.soundSystem.Play(G025_SoundSystem.Sound.G025_SE_TNTPopOut);
        _tntEffect.Play();
        foreach (var piece in _boomObj)
        {
            piece.Play();
            yield return Between;
        }

        // The loop has already used Between for each stick. Three rows wait .15 + 1.35 and six
        // rows .3 + 1.2, so the mine comes 1.5 seconds after the first stick either way. That
        // holds for up to 30 sticks.
        yield return FuseTime - Between * _boomObj.Length;
        Array.ForEach(_debris, debris => debris.Play());
        MineReel.Active = true;
    }
}
