using System.Globalization;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The boards of free games, Wyrmcrown games and jackpots, and the passages between the skies.</summary>
public sealed class G036_PanelManager : Component
{
    private const float StartLocked = 2.1f;

    private readonly G036_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly FeatureBoards _boards;
    private readonly AnsweredBoard goFG_Start;
    private readonly AnsweredBoard goFG_Extra;
    private readonly AnsweredBoard goFG_Collect;
    private readonly AnsweredBoard goSFG_Start;
    private readonly AnsweredBoard goSFG_Collect;
    private readonly AnsweredBoard goFast_Collect;
    private readonly OneShot FreeTrans;
    private readonly OneShot WCXTrans;

    internal G036_PanelManager(Node node, G036_GameManager hub, SlotStage stage) : base(node)
    {
        (_hub, _stage) = (hub, stage);
        var boards = _boards = new FeatureBoards(node, stage.Theme);
        goFG_Start = new(node, boards, boards.Add("free-start", "hatchling", "slot_free_games", "slot_free_won", "slot_start"), hub) { Locked = StartLocked };
        goFG_Extra = new(node, boards, boards.Add("free-more", "hatchling", "slot_more_free_games", "slot_free_more", null), hub) { Locked = 3 };
        goFG_Collect = new(node, boards, boards.Add("free-result", "hatchling", "slot_total", "slot_in_free_games", "collect", 104), hub);
        goSFG_Start = new(node, boards, boards.Add("super-start", "wyrm-crown", "g036_super", "", "slot_start"), hub) { Locked = StartLocked };
        goSFG_Collect = new(node, boards, boards.Add("super-result", "wyrm-crown", "slot_total", "", "collect", 104), hub);
        goFast_Collect = new(node, boards, boards.Add("jackpot", "red-dragon-wild", "slot_jackpot", "g036_from_dragon", "collect", 104), hub) { Locked = 1.2f };
        FreeTrans = PassageKit.Passage(node, stage.Theme, "sky-free", "dragon-flying", 2.6f);
        WCXTrans = PassageKit.Passage(node, stage.Theme, "sky-super", "wyrm-crown", 2);
    }

    /// <summary>Something is on the screen that must not be covered.</summary>
    public bool bHasPanelUI => _boards.Mask.Node.Active || FreeTrans.Node.Active;

    private G036_SoundSystem Sounds => _hub.soundSystem;

    public IEnumerator<Wait> ShowFreeStart() => Stand(Sound.G036_LSE_FreeGames_Intro, () => Count(goFG_Start, _hub.Rounds.MaxRound));

    public IEnumerator<Wait> ShowFreeExtra() => Stand(Sound.G036_LSE_FreeGames_Intro, () => Count(goFG_Extra, _hub.Rounds.ExtraRound));

    public IEnumerator<Wait> ShowFreeCollect(decimal decWin) => Stand(Sound.G036_LSE_FreeGames_Result, () => Collect(goFG_Collect, decWin));

    public IEnumerator<Wait> ShowSuperFreeStart(long games) =>
        Stand(Sound.G036_LSE_WyrmcrownWinner_Intro, () => Count(CheckSFG_PanelInfo(goSFG_Start, "g036_super_won"), games));

    public IEnumerator<Wait> ShowSuperFreeCollect(decimal decWin) =>
        Stand(Sound.G036_LSE_WyrmcrownWinners_Result, () => Collect(CheckSFG_PanelInfo(goSFG_Collect, "g036_super_total"), decWin));

    /// <summary>Ends when the jackpot is collected.</summary>
    public IEnumerator<Wait> ShowFastCollect(decimal decWin, string JpName)
    {
        Sounds.Duck(_hub.PlayingMusic, true);
        if (JackpotNames.IndexOf(JpName) is >= 0 and int jackpot)
        {
            goFast_Collect.Board.Title.Says("g036_jackpot", JpName);
            _hub.soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(jackpot));
        }

        yield return Wait.For(Stand(Sound.G036_LSE_Jackpot_Result, () => Collect(goFast_Collect, decWin)));
        Sounds.Duck(_hub.PlayingMusic, false);
        _hub.jackpotLockManager.Restart(JpName);
    }

    /// <summary>Covers the screen, changes what is behind, and ends when it is seen again.</summary>
    public IEnumerator<Wait> ShowFreeTrans(Action change)
    {
        Run(PlayInTurn(
            (Sound.G036_G034_SE_Gorilla_SmallRoar, .2f), (Sound.G036_SE_Dragon_Fly, .7f), (Sound.G036_SE_Dragon_Fly, .3f), (Sound.G036_SE_Dragon_SprayFlame, 0)));
        return FreeTrans.Cover(1.6f, change);
    }

    public IEnumerator<Wait> ShowWCXTrans(Action change)
    {
        Run(PlayInTurn((Sound.G036_G023_SE_FlameSwirl, 0), (Sound.G036_G034_SE_Kaiju_BigRoar, .1f), (Sound.G036_SE_Dragon_Fly, 0)));
        return WCXTrans.Cover(1, change);
    }

    public void SetSky(string sky) => _stage.Sky.Picture = World.Art[_stage.Theme.Own(sky)];

    private static Wait Count(AnsweredBoard board, long count)
    {
        board.Show(count);
        return board.Closed();
    }

    private static Wait Collect(AnsweredBoard board, decimal win)
    {
        board.ShowWin(win);
        return Wait.For(board.Collect());
    }

    private AnsweredBoard CheckSFG_PanelInfo(AnsweredBoard board, string caption)
    {
        var layout = WinnerLayout.Of(_hub.Battle);
        board.Board.Figure.Picture = World.Art[_stage.Theme.Own(layout.Picture)];
        board.Board.Caption.Says(caption, layout.Cells.Count.ToString(CultureInfo.InvariantCulture));
        return board;
    }

    /// <summary>A board stands with its tune, once the call to hurry has gone.</summary>
    private IEnumerator<Wait> Stand(Sound sound, Func<Wait> show)
    {
        yield return Wait.While(() => _hub.tournamentPanels.IsHurrying);
        var tune = Sounds.Entry(sound);
        tune.StopFadeTween();
        tune.ResumeOriVolume();
        tune.Play();
        yield return show();
        tune.FadeStop(1, false);
    }

    private IEnumerator<Wait> PlayInTurn(params (Sound Sound, float Then)[] sounds)
    {
        foreach (var (sound, then) in sounds)
        {
            Sounds.Play(sound);
            yield return GameWait.Seconds(then);
        }
    }
}
