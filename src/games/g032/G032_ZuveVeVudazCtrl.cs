using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The cat: one figure beside the reels, another beside the respin's board. Each move answers with a wait for its end.</summary>
public sealed class G032_ZuveVeVudazCtrl
{
    private const float Left = -460;
    private const float Right = 1400;
    private const float HopTime = .33f;

    private static readonly Clip RunOut = Run("tRunOut", 2.333f, 0, Right);
    private static readonly Clip RunOutCoin = Run("tRunOutCoin", 3.067f, Left, Right);
    private static readonly Clip RunIn = Run("tRunIn", 3, Left, 0);
    private static readonly Clip RunInCoin = Run("tRunInCoin", 1, Left, 0);
    private static readonly Clip RunOutCoinPre = Run("tRunOutCoinPre", .433f, 0, Left);

    private static readonly Clip Drop = new(
        "tDrop",
        2.667f,
        false,
        new Track("", Moves.X, (0, 0), (.5f, -30), (.7f, 36, Ease.In), (.85f, -10), (1, 36, Ease.In), (1.4f, 0)),
        new Track("", Moves.Y, (0, 0), (1.8f, 0), (2.25f, 170, Ease.Out), (2.667f, 0, Ease.In)));

    private static readonly Clip Up = new(
        "tUp",
        5.667f,
        false,
        new Track("", Moves.X, (0, Left), (1.6f, 220), (2.35f, 220), (3, 300), (3.75f, 300), (4.3f, 220), (5.25f, 220), (5.667f, Left - 220, Ease.In)),
        new Track("", Moves.Y, (0, 0), (.4f, 50, Ease.Out), (.8f, 0, Ease.In), (1.2f, 50, Ease.Out), (1.6f, 0, Ease.In), (2.35f, 0), (3.2f, 110, Ease.Out), (4.3f, 0, Ease.In)));

    private readonly G032_SoundSystem _sounds;
    private readonly Animator animBaseZuveVeVudaz;
    private readonly Animator animCoinZuveVeVudaz;

    public G032_ZuveVeVudazCtrl(Node screen, SlotTheme theme, G032_GameManager hub)
    {
        _sounds = hub.soundSystem;
        animBaseZuveVeVudaz = new Animator(new Node(screen, "cat").Fill(), new ClipSet("cat", RunOut, RunOutCoin, RunIn, Drop, Up));
        StageKit.Mascot(animBaseZuveVeVudaz.Node, theme, "cat", rows: 3, () => hub.winSymbolSystem.Enabled);
        animCoinZuveVeVudaz = new Animator(new Node(screen, "coin-cat").Fill(), new ClipSet("coin-cat", RunInCoin, RunOutCoinPre));
        var place = animCoinZuveVeVudaz.Node.Box("place", 0, 0, 1, 1).Stands(new Place(14, 334, 220, 260), new Place(274, 290, 220, 260, .78f));
        var figure = place.Figure(theme.Own("cat"), 0, 0, 220);
        figure.TurnAbout(110, 260);
        _ = new Mascot(figure, screen.World.Art[theme.Own("cat")], () => hub.barBottomGame.m_unaTotalWin.Enabled);
        animCoinZuveVeVudaz.Node.Active = false;
    }

    public Wait SetZuveVeVudazAnim_RunIn() => Play(animBaseZuveVeVudaz, RunIn, isFinishHide: false);

    public Wait SetZuveVeVudazAnim_RunOut(bool bFreeGame) =>
        Play(animBaseZuveVeVudaz, RunOut, isFinishHide: true, (bFreeGame ? Sound.G032_LSE_FreeGames_CutScene : Sound.G032_LSE_CoinsRespin_CutScene, 0));

    public Wait SetZuveVeVudazAnim_Drop() =>
        Play(animBaseZuveVeVudaz, Drop, isFinishHide: false, (Sound.G032_SE_FreeGames_CatElbow, .7f), (Sound.G032_SE_FreeGames_CatElbow2, 1));

    public Wait SetZuveVeVudazAnim_Up() =>
        Play(animBaseZuveVeVudaz, Up, isFinishHide: true, (Sound.G032_SE_CoinsRespin_SwingSword, 2.35f), (Sound.G032_G020_SE_SantaRun, 5.25f));

    public Wait SetZuveVeVudazAnim_RunOutCoin() =>
        Play(animBaseZuveVeVudaz, RunOutCoin, isFinishHide: true, (Sound.G032_G020_SE_SantaRun, 0), (Sound.G032_LSE_CoinsRespin_CutScene, .65f));

    public Wait SetCoinZuveVeVudazAnim_RunInCoin() => Play(animCoinZuveVeVudaz, RunInCoin, isFinishHide: false);

    public Wait SetCoinZuveVeVudazAnim_RunOutCoinPre() => Play(animCoinZuveVeVudaz, RunOutCoinPre, isFinishHide: true);

    public void SetCoinZuveVeVudazAnim_WaitCoin() => (animBaseZuveVeVudaz.Node.Active, animCoinZuveVeVudaz.Node.Active) = (false, true);

    private static Clip Run(string name, float seconds, float from, float to)
    {
        int halves = 2 * Math.Max(1, (int)(seconds / HopTime));
        return new Clip(
            name,
            seconds,
            false,
            new Track("", Moves.X, (0, from), (seconds, to)),
            new Track("", Moves.Y, [.. Enumerable.Range(0, halves + 1).Select(i => i % 2 == 0 ? (seconds * i / halves, 0f, Ease.In) : (seconds * i / halves, 36f, Ease.Out))]));
    }

    private Wait Play(Animator figure, Clip clip, bool isFinishHide, params (Sound Sound, float Delay)[] sounds)
    {
        figure.Node.Active = true;
        figure.Play(clip.Name, 0);
        Array.ForEach(sounds, cue => _sounds.PlayAudio(cue.Sound, cue.Delay));
        return Wait.For(End());

        IEnumerator<Wait> End()
        {
            yield return GameWait.Seconds(clip.Seconds);
            figure.Node.Active = !isFinishHide;
        }
    }
}
