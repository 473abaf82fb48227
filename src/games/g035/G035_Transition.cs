/*
 * Builds two curtains, one for the free games and one for the respin, and shows them on request. A
 * Show method returns a wait that ends when the scene beneath may be changed, and the matching
 * Finish property turns true when the curtain is no longer up. Smoke and Purses supply the moving
 * pictures as tracks, timed round Covers: they arrive before it and leave after it.
 */
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>What hides the screen on the ways into free games and respin and out of them: the smoke of the lamp, and a shower of purses.</summary>
public sealed class G035_Transition
{
    /// <summary>
    /// Seconds until the screen is hidden. Tracks that settle later than this would let the change
    /// of scene be seen.
    /// </summary>
    private const float Covers = .9f;
    private const float Away = 1500;

    private readonly SceneCover _free;
    private readonly SceneCover _special;

    public G035_Transition(Node screen, SlotTheme theme, G035_SoundSystem sounds)
    {
        _free = Add("Transitions_FG", "sky-free", Sound.G035_SE_FreeGamesCutSence, curtain => Smoke(curtain, theme));
        _special = Add("animation", "sky-respin", Sound.G035_SE_TitanexCutSence, curtain => Purses(curtain, theme));

        // The same Covers goes to the curtain and to its cover, so that picture and wait agree.
        SceneCover Add(string name, string sky, Sound sound, Func<Node, IEnumerable<Track>> guests) =>
            new(CurtainKit.Curtain(screen, theme, name, sky, Covers, guests), sounds.Entry(sound), Covers);
    }

    public bool bFreeGameTransitionFinish => !_free.IsUp;

    public bool bSpecialGameTransitionFinish => !_special.IsUp;

    /// <summary>The wait ends when the scene may change.</summary>
    public Wait ShowFreeGameTransition() => _free.Show();

    public Wait ShowSpecialGameTransition() => _special.Show();

    /// <summary>
    /// As an iterator it plants its nodes while Curtain walks through the tracks, and the names in
    /// the tracks must be those of the planted nodes.
    /// </summary>
    private static IEnumerable<Track> Smoke(Node curtain, SlotTheme theme)
    {
        foreach (var (name, column, row) in CurtainKit.Plant(curtain, theme.Own("smoke")))
        {
            // Higher row numbers start sooner. In row 0 and column 2 the delay is .27 + .06 = .33,
            // so that puff has settled at .83, still before Covers.
            float late = .09f * (3 - row) + .03f * (column % 3);
            // On the way out the delay is halved, so the smoke clears closer together than it
            // came: the same puff starts to leave at 1.165 seconds.
            yield return new(name, Moves.Y, (late, -700), (late + .5f, 0, Ease.Out), (Covers + .1f + late / 2, 30), (Covers + .6f + late / 2, 420, Ease.In));
            yield return new(name, Moves.Scale, (late, .2f), (late + .5f, 2.1f, Ease.OutBack), (Covers + .1f, 2.2f), (Covers + .6f + late / 2, .6f, Ease.In));
            yield return new(name, Moves.Alpha, (late, 0), (late + .15f, 1), (Covers + .2f + late / 2, 1), (Covers + .6f + late / 2, 0));
        }

        var lamp = new Node(curtain, "lamp").Stands(new Place(640, 420, 0, 0), new Place(360, 720, 0, 0));
        EffectKit.Rays(lamp, 0, 0, 900, .8f);
        lamp.Picture(theme.Own("lamp"), -170, -170, 340);
        // The sparks hang on the lamp's node, so they grow, swing and vanish with it.
        EffectKit.Sparks(new Node(lamp, "stars"), 50, new(24, 70), new(240, 700));
        yield return new("lamp", Moves.Scale, (0, 0), (.3f, 1, Ease.OutBack), (Covers + .1f, 1.15f), (Covers + .6f, 0, Ease.In));
        yield return new("lamp", Moves.Angle, (.2f, 0), (.32f, -16), (.44f, 16), (.56f, -16), (.68f, 16), (.8f, 0));
    }

    private static IEnumerable<Track> Purses(Node curtain, SlotTheme theme)
    {
        string[] purses = [theme.Own("pouch"), theme.Own("clasp-purse"), theme.Own("satchel"), theme.Own("heart-purse")];
        foreach (var (name, column, row) in CurtainKit.Plant(curtain, purses))
        {
            // The slowest purse in row 0, at column 2, starts at .24 + .06 = .30. Its bounce ends
            // .58 later, at .88, just before Covers.
            float late = .08f * (3 - row) + .03f * (column % 3);
            // Even columns tilt one way and odd ones the other, so that neighbours do not turn in
            // step.
            int side = column % 2 == 0 ? 1 : -1;
            // A purse drops from 1500, springs up by 26 and comes to rest.
            KeyPoint[] falls = [(late, Away), (late + .42f, 0, Ease.In), (late + .5f, 26, Ease.Out), (late + .58f, 0, Ease.In)];
            yield return new(name, Moves.Y, [.. falls, (Covers + .1f + late, 0), (Covers + .55f + late, -Away, Ease.In)]);
            // One key holds the size throughout, large enough that neighbouring purses close the
            // gaps.
            yield return new(name, Moves.Scale, (0, 1.62f));
            yield return new(name, Moves.Angle, (late, 40 * side), (late + .42f, 0), (Covers + .1f + late, 0), (Covers + .6f + late, -30 * side));
        }
    }
}
