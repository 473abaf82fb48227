/*
 * Puts the boards around the free games: one at the start, one for extra rounds and one for the
 * total. The constructor makes all three once, and the Show methods ask them and wait for the
 * answer, so the game goes on only when a board is done.
 */
using static Kavora.Games.G002.G002_SoundSystem;

namespace Kavora.Games.G002;

public sealed class G002_SlotFreeGame : FreeGame
{
    private const string Figure = "peacock";

    private readonly G002_GameManager _hub;
    private readonly AskingBoard _start;
    private readonly AskingBoard _more;
    private readonly AskingBoard _total;

    public G002_SlotFreeGame(Node node, FeatureBoards boards, SlotTheme theme, G002_GameManager hub)
        : base(node)
    {
        _hub = hub;
        var start = BoardStyle.FreeGames(Figure) with { LockedFor = .3f, ClosesFor = .6f };
        _start = boards.Add("free", start, SoundG002.SE_Quivanne_BasinFull).UnderRoof(theme);
        _more = boards.Add("more-free", BoardStyle.MoreGames(Figure) with { GoesAfter = 2.3f }, SoundG002.SE_Quivanne_BasinFull).UnderRoof(theme);
        // The board's own press sound is off because the Closing handler below plays it from the
        // shared sounds; with both, it would be heard twice.
        var total = BoardStyle.FreeTotal(Figure) with { PressSound = null, LockedFor = 1.4f, RollTime = 0, ClosesFor = .6f };
        _total = boards.Add("free-result", total, SoundG002.LSE_Quivanne_FeatureFinish).UnderRoof(theme);
        _total.Closing += () => hub.soundSystemCommon_Slot.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_PressButton);
    }

    public override AudioSourceCtrl Music => _hub.soundSys.Entry(MusicG002.BGM_Quivanne_Feature);

    /// <summary>The music of the base game plays on unheard.</summary>
    public override bool StopsMusic => false;

    protected override float PauseAfterReturn => 0;

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        // Waits for the board to finish, then holds the game for one more second.
        yield return Wait.For(_more.Ask(FreeCount.ExtraRound));
        yield return 1;
    }

    /// <summary>After more games were told, the music is back at once.</summary>
    protected override void BringMusicBack() => Game.PlayMusic();

    /// <summary>
    /// Hands on the board's own routine, so the start has no extra pause, unlike the other two.
    /// </summary>
    protected override IEnumerator<Wait> ShowFreeStart() => _start.Ask(FreeCount.MaxRound);

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        // The total has to be collected before the last half second runs.
        yield return Wait.For(_total.Collect(win));
        yield return .5f;
    }
}
