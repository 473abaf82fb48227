/*
 * Covers the middle reel of the super free games with a blind and puts a rabbit, an egg holding
 * the factor and the wild word over it. Two animators share the work: one moves the blind, the
 * other everything else, and each public method sets both, except the win dance, which moves only
 * the rabbit's side. InitWild gives the resting state, ShowWildWordAppear closes the blind and
 * opens the egg, and ShowWildWordDisappear undoes that. G027_WinSymbolSystemSFG asks for the dance
 * whenever a shown win touches this reel.
 */
using System.Globalization;

namespace Kavora.Games.G027;

/// <summary>A blind that makes the whole middle reel wild, and the rabbit who leaps up on it with the factor out of an egg.</summary>
public sealed class G027_SuperFreeGameWildControl
{
    /// <summary>
    /// Heights in the tracks count upwards from each node's resting place. The blind fills the
    /// column, so Above has to be at least the column's height, or a strip of the blind would still
    /// show when open.
    /// </summary>
    private const float Below = -250;
    private const float Above = 440;

    /// <summary>
    /// The tracks find nodes by name, so a node renamed in the constructor loses its motion. The
    /// clips are made to join: Start ends with the rabbit at 0 and prize, factor and word at scale
    /// 1, which is where win and End begin. In Start the egg shakes from .5 to .7, and only then do
    /// the lid, the light and the factor move.
    /// </summary>
    private static readonly ClipSet Rabbit = new(
        "wild-rabbit",
        new Clip("StandBy", 2, true,
            new Track("rabbit", Moves.Y, (0, -150), (.5f, -138), (1, -150), (1.5f, -138), (2, -150)),
            new Track("ears", Moves.Angle, (1.2f, 0), (1.35f, 9), (1.5f, -9), (1.65f, 0)),
            new Track("prize", Moves.Scale, (0, 0)),
            new Track("word", Moves.Scale, (0, 0))),
        new Clip("End", .35f, false,
            new Track("rabbit", Moves.Y, (0, 0), (.1f, 16), (.35f, Below, Ease.In)),
            new Track("prize", Moves.Scale, (0, 1), (.25f, 0, Ease.InBack)),
            new Track("word", Moves.Scale, (0, 1), (.2f, 0))),
        new Clip("Start", 1.2f, false,
            new Track("rabbit", Moves.Y, (.15f, Below), (.45f, 40, Ease.Out), (.6f, 0, Ease.In), (.7f, 10), (.8f, 0)),
            new Track("rabbit", Moves.ScaleY, (.4f, 1.1f), (.62f, .86f), (.78f, 1)),
            new Track("prize", Moves.Scale, (.3f, 0), (.5f, 1, Ease.OutBack)),
            new Track("egg", Moves.Angle, (.5f, 0), (.57f, 10), (.64f, -10), (.7f, 0)),
            new Track("lid", Moves.Y, (.7f, 0), (.95f, 90, Ease.Out)),
            new Track("lid", Moves.Angle, (.7f, 0), (.95f, -90)),
            new Track("lid", Moves.Alpha, (.8f, 1), (.95f, 0)),
            new Track("factor", Moves.Scale, (.7f, 0), (.9f, 1.35f, Ease.Out), (1.1f, 1)),
            new Track("light", Moves.Scale, (.7f, 0), (.95f, 1)),
            new Track("word", Moves.Scale, (.6f, 0), (.8f, 1, Ease.OutBack))),
        new Clip("win", 1, true,
            new Track("rabbit", Moves.Y, (0, 0), (.22f, 34, Ease.Out), (.44f, 0, Ease.In), (.62f, 16, Ease.Out), (.8f, 0, Ease.In)),
            new Track("ears", Moves.Angle, (0, 0), (.25f, 12), (.5f, -12), (.75f, 8), (1, 0)),
            new Track("lid", Moves.Alpha, (0, 0)),
            new Track("factor", Moves.Scale, (0, 1), (.25f, 1.18f), (.5f, 1), (.75f, 1.18f), (1, 1))));

    /// <summary>
    /// Close drops the blind from 440 to 0 in .22 seconds and lets it bounce by 12 before it rests
    /// at .35.
    /// </summary>
    private static readonly ClipSet Blind = new(
        "blind",
        new Clip("Open", .3f, false, new Track("", Moves.Y, (0, 0), (.3f, Above, Ease.In))),
        new Clip("Close", .35f, false, new Track("", Moves.Y, (0, Above), (.22f, 0, Ease.In), (.28f, 12), (.35f, 0))));

    private readonly AnimatorCtrl _aniWildRabbit;
    private readonly AnimatorCtrl _aniWildForeground;
    private readonly Label _txtWildMulti;

    public G027_SuperFreeGameWildControl(ReelsView view)
    {
        const int Reel = G027_SuperFreeGame.MID_WILD_REEL_ID;
        var layer = view.NewLayer("wild-reel");
        // Taking the index of the win frames' parent puts the wild reel beneath the frames, so
        // that they are still seen on it.
        layer.SiblingIndex = view.WinFrames[0][0].Parent!.SiblingIndex;
        var column = new Node(layer, "column").Stands(Column(view.Wide), Column(view.Upright));
        // Blind and rabbit are children of the column and are cut off at its edges, which is what
        // hides them at Above and Below. Prize and word hang on cells outside it and may swell
        // past the reel.
        _ = new RectMask(column);
        var blind = new Node(column, "blind").Fill();
        _ = new Image(blind, layer.World.Art["g027/wild-blind"]);
        _aniWildForeground = new AnimatorCtrl(blind) { animator = new Animator(blind, Blind) };

        // Anchored to the middle of the column's lower edge, so the rabbit's heights hold for both
        // window forms, whatever the column's height.
        var foot = new Node(column, "foot") { AnchorMin = new(.5f, 0), AnchorMax = new(.5f, 0) };
        foot.OnForm(upright => foot.Scale = new(upright ? .8f : 1));
        foot.Figure("g027/rabbit", -94, -208, 188).Name = "rabbit";
        var prize = new Node(view.OnCell(layer, Reel, 0), "prize");
        EffectKit.WinBeams(new Node(prize, "light"), 0, 0, 300);
        prize.Figure("g027/hatch-gold", -68, -62, 136).Name = "egg";
        _txtWildMulti = new Node(prize, "factor").Text("", 0, -8, new TextLook(84, Face.Gold, 14), fit: 168);
        new Node(view.OnCell(layer, Reel, 2), "word").Text(SymbolWords.Wild, 0, 36, new TextLook(54, Edge: 10), fit: 150);
        _aniWildRabbit = new AnimatorCtrl(layer) { animator = new Animator(layer, Rabbit) };
    }

    /// <summary>The reel is seen, and the rabbit peeps over its edge.</summary>
    public void InitWild()
    {
        _aniWildRabbit.Play("StandBy");
        // Starting at the clip's end puts the blind up at once, without the motion.
        _aniWildForeground.Play("Open", 0, 1);
    }

    public void ShowWildWordDisappear()
    {
        // In StandBy there is no prize or word to take away, and End begins with both at full
        // size, so playing it would make them flash up.
        if (!_aniWildRabbit.IsPlaying("StandBy"))
        {
            _aniWildRabbit.Play("End", 0, 0);
            _aniWildForeground.Play("Open", 0, 0);
        }
    }

    public void ShowWildWordAppear(int factor)
    {
        _txtWildMulti.Text = factor.ToString(CultureInfo.InvariantCulture) + "X";
        _aniWildRabbit.Play("Start", 0, 0);
        _aniWildForeground.Play("Close", 0, 0);
    }

    public void ShowWildWin() => _aniWildRabbit.Play("win");

    /// <summary>
    /// The top cell gives the place and width, and only the height is stretched to that of all the
    /// reels.
    /// </summary>
    private static Place Column(ReelForm form) => form.Cell(G027_SuperFreeGame.MID_WILD_REEL_ID, 0) with { Height = form.Reels.H };
}
