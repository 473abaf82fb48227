/*
 * Builds the intro screen's node tree: stage, drifting sparkles, an unseen holder for the game,
 * the title, and a dark cover over them. The constructor fills the fields that the other half of
 * the class drives, and nothing moves until that half starts it. The closing clip is made here
 * too, and its timing is shared with the cover's fade.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class VivedadAzuvFreeCoinLoading : BaseUI
{
    /// <summary>The game leaves into the dark, and the lobby comes out of it: neither is seen through the other.</summary>
    private const float DarkensFor = .2f;
    private const float ClearsFor = .25f;

    /// <summary>
    /// The root stays opaque for .2 s while the cover darkens, drops to 0 by .21 s, and the clip
    /// runs on to .45 s so that the cover can clear.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "ball-game",
        new Clip("close", DarkensFor + ClearsFor, false, new Track("", Moves.Alpha, (0, 1), (DarkensFor, 1), (DarkensFor + .01f, 0))));

    /// <summary>Holds the game, unseen until the title has gone.</summary>
    private readonly Node _gamePlace;

    public VivedadAzuvFreeCoinLoading(Node node)
        : base(node)
    {
        node.Fill();
        pauseBGInGame = true;
        canvasGroupRoot = new Node(node, "root").Fill();
        imgBG = GroundKit.Stage(canvasGroupRoot);
        listSpBG = GroundKit.Pictures(World);
        goBgEft = new Node(canvasGroupRoot, "lights").Fill();
        _ = new Particles(goBgEft, new ParticleLook
        {
            Picture = "kit/sparkle",
            PerSecond = 6,
            Loops = true,
            Life = 3,
            Size = new Vector2(8, 24),
            Speed = new Vector2(6, 26),
            Area = new Vector2(1180, 620),
            Blend = Blend.Add,
            Color = Color.Hex(0xFFE9A8, .8f),
        });
        _gamePlace = new Node(canvasGroupRoot, "game") { Alpha = 0 }.Fill();
        PageKit.Turns(_gamePlace);
        // The animator stays disabled until Btn_Close plays its clip.
        ancJpBallGroup = new AnimatorCtrl(canvasGroupRoot)
        {
            animator = new Animator(canvasGroupRoot, Motion) { Enabled = false },
            actType = GamePauseSystem.ActType.HighestLevel,
        };
        m_EaseingScale = new EasingScale(canvasGroupRoot) { actType = GamePauseSystem.ActType.HighestLevel };
        imgTitle = Title(canvasGroupRoot);
        // The cover hangs from the screen's node, not from the root, so the root's fade and
        // scaling leave it alone.
        imgCoverDark = new NightCover(node);
        soundSys_JpBall = new SoundSys_JpBall(new Node(node, "sounds"));
        etWait = new EasingTimer(new Node(node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    private static Image Title(Node on)
    {
        var title = on.Box("title", 390, 60, 500, 600).Stands(new Place(390, 60, 500, 600), new Place(110, 260, 500, 600));
        EffectKit.Rays(title, 250, 260, 900, .8f);
        title.Picture("kit/ball-machine", 60, 40, 380);
        PanelKit.Ribbon(title, "", -50, 430, 600).Says("free_coins_ball");
        EffectKit.Sparkle(title, 90, 130, 60);
        EffectKit.Sparkle(title, 400, 90, 70);
        title.Touchable = false;
        // The image itself is transparent; it gives ShowMainGame a handle on the title's node,
        // whose fade takes the pictures with it.
        return new Image(title, on.World.Art.White) { Color = Color.Clear };
    }
}
