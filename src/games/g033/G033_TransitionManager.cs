using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The way between the base game and its picks: mushrooms fill the screen while the scene changes behind them.</summary>
public sealed class G033_TransitionManager : Component
{
    private readonly SceneCover _special;

    internal G033_TransitionManager(Node screen, SlotTheme theme, G033_SoundSystem sounds)
        : base(new Node(screen, "transitions").Fill())
    {
        _special = Add("animation", "sky-bonus", .66f, Sound.G033_SE_SpriggletBonusCutSence, curtain => Mushrooms(curtain, theme));

        SceneCover Add(string name, string sky, float covers, Sound sound, Func<Node, IEnumerable<Track>> guests) =>
            new(CurtainKit.Curtain(Node, theme, name, sky, covers, guests), sounds.Entry(sound), covers);
    }

    public bool bTransitionFinish => !_special.IsUp;

    /// <summary>Into the pick bonus and out of it.</summary>
    public IEnumerator<Wait> ShowSpecialGameTransition(Action change) => _special.Play(change);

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
