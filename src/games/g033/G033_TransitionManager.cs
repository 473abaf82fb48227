using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The ways between the base game and its wheel and picks: books or mushrooms fill the screen while the scene changes behind them.</summary>
public sealed class G033_TransitionManager : Component
{
    private const float Width = 200;
    private const float Clears = .9f;

    private readonly SceneCover _wheelIn;
    private readonly SceneCover _wheelOut;
    private readonly SceneCover _special;

    internal G033_TransitionManager(Node screen, SlotTheme theme, G033_SoundSystem sounds)
        : base(new Node(screen, "transitions").Fill())
    {
        _wheelIn = Add("FT1_Transitions_In", "sky-wheel", .66f, Sound.G033_SE_WheelGameCutScene, curtain => Books(curtain, theme, .66f, 1));
        _wheelOut = Add("FT1_Transitions_Out", "sky-wheel", 1, Sound.G033_SE_WheelGameTOBase, curtain => Books(curtain, theme, 1, -1));
        _special = Add("animation", "sky-bonus", .66f, Sound.G033_SE_SpriggletBonusCutSence, curtain => Mushrooms(curtain, theme));

        SceneCover Add(string name, string sky, float covers, Sound sound, Func<Node, IEnumerable<Track>> guests) =>
            new(CurtainKit.Curtain(Node, theme, name, sky, covers, guests), sounds.Entry(sound), covers);
    }

    public bool bTransitionFinish => !(_wheelIn.IsUp || _wheelOut.IsUp || _special.IsUp);

    public IEnumerator<Wait> ShowWheelGameTransitionIn(Action change) => _wheelIn.Play(change);

    public IEnumerator<Wait> ShowWheelGameTransitionOut(Action change) => _wheelOut.Play(change);

    /// <summary>Into the pick bonus and out of it.</summary>
    public IEnumerator<Wait> ShowSpecialGameTransition(Action change) => _special.Play(change);

    /// <summary>Books circle like the wheel, out over the eye on the way in, and away from it on the way back.</summary>
    private static IEnumerable<Track> Books(Node curtain, SlotTheme theme, float covers, int way)
    {
        const int Ring = 10;
        const float Radius = 330;
        float seconds = covers + Clears;
        var ring = new Node(curtain, "ring").Stands(new Place(640, 360, 0, 0), new Place(360, 640, 0, 0));
        EffectKit.Rays(ring, 0, 0, 1300, .8f);
        for (int i = 0; i < Ring; i++)
        {
            var arm = new Node(ring, "arm") { Angle = 360f / Ring * i };
            arm.Picture(theme.Own("spell-book"), -Width / 2, -Radius - Width / 2, Width);
        }

        EffectKit.Sparks(new Node(ring, "stars"), 60, new(24, 70), new(300, 800));
        ring.Picture(theme.Own("spell-book"), -Width, -Width, 2 * Width);
        yield return new("ring", Moves.Angle, (0, 0), (seconds, -260 * way, Ease.Linear));
        yield return way > 0
            ? new("ring", Moves.Scale, (0, 0), (covers * .7f, 1, Ease.OutBack), (covers + .2f, 1.2f), (seconds, 3.6f, Ease.In))
            : new("ring", Moves.Scale, (0, 3.6f), (covers * .7f, 1.1f, Ease.Out), (covers + .2f, 1), (seconds, 0, Ease.In));
        yield return new("ring", Moves.Alpha, (0, 0), (.15f, 1), (seconds - .2f, 1), (seconds, 0));
    }

    /// <summary>Mushrooms shoot up from the ground, the hindmost first, and sink back.</summary>
    private static IEnumerable<Track> Mushrooms(Node curtain, SlotTheme theme)
    {
        const float Covers = .66f;
        const float Below = -1500;
        foreach (var (name, column, row) in CurtainKit.Plant(curtain, theme.Own("mushroom")))
        {
            float late = .03f * row + .02f * (column % 2);
            int side = column % 2 == 0 ? 1 : -1;
            yield return new(name, Moves.Y, (late, Below), (late + .42f, 0, Ease.OutBack), (Covers + .1f + late, 0), (Covers + .6f + late, Below, Ease.In));
            yield return new(name, Moves.Scale, (0, 1.75f));
            yield return new(name, Moves.Angle, (late, 14 * side), (late + .5f, 0), (Covers + .1f, 0), (Covers + .6f, -10 * side));
        }
    }
}
