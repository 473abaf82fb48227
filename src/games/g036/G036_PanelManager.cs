using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The boards of free games, Wyrmcrown games and jackpots, and the passages between the skies.</summary>
public sealed class G036_PanelManager : Component
{
    private const float StartLocked = 2.1f;

    private readonly G036_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly AskingBoard goFG_Start;
    private readonly AskingBoard goFG_Extra;
    private readonly AskingBoard goFG_Collect;
    private readonly AskingBoard goSFG_Start;
    private readonly AskingBoard goSFG_Collect;
    private readonly AskingBoard goFast_Collect;
    private readonly SceneCover FreeTrans;
    private readonly SceneCover WCXTrans;

    internal G036_PanelManager(Node node, G036_GameManager hub, SlotStage stage) : base(node)
    {
        (_hub, _stage) = (hub, stage);
        var boards = new FeatureBoards(node, stage.Theme, hub);
        var sounds = hub.soundSystem;
        var intro = sounds.Entry(Sound.G036_LSE_FreeGames_Intro);
        goFG_Start = boards.Add("free-start", BoardStyle.FreeGames("hatchling") with { Sound = intro, LockedFor = StartLocked });
        goFG_Extra = boards.Add("free-more", BoardStyle.MoreGames("hatchling") with { Sound = intro });
        goFG_Collect = boards.Add("free-result", Paying(BoardStyle.FreeTotal("hatchling"), Sound.G036_LSE_FreeGames_Result, 2.2f));
        goSFG_Start = boards.Add("super-start", BoardStyle.Start("wyrm-crown", "g036_super", "") with
        {
            Dress = BoardDress.Super,
            Sound = sounds.Entry(Sound.G036_LSE_WyrmcrownWinner_Intro),
            LockedFor = StartLocked,
        });
        goSFG_Collect = boards.Add("super-result", Paying(BoardStyle.SuperTotal("wyrm-crown"), Sound.G036_LSE_WyrmcrownWinners_Result, 2.2f));
        goFast_Collect = boards.Add(
            "jackpot",
            Paying(BoardStyle.Jackpot("red-dragon-wild") with { Caption = "g036_from_dragon" }, Sound.G036_LSE_Jackpot_Result, 1.2f));
        FreeTrans = new SceneCover(PassageKit.Passage(node, stage.Theme, "sky-free", "dragon-flying", 2.6f, Plot.Flight), null, 1.6f);
        WCXTrans = new SceneCover(PassageKit.Passage(node, stage.Theme, "sky-super", "wyrm-crown", 2), null, 1);

        BoardStyle Paying(BoardStyle style, Sound sound, float locked) => style with { Sound = sounds.Entry(sound), LockedFor = locked, Hold = .8f };
    }

    /// <summary>Something is on the screen that must not be covered.</summary>
    public bool bHasPanelUI => _hub.Boards.IsShown || FreeTrans.IsUp;

    private G036_SoundSystem Sounds => _hub.soundSystem;

    public IEnumerator<Wait> ShowFreeStart() => Stand(goFG_Start.Ask(_hub.Rounds.MaxRound));

    public IEnumerator<Wait> ShowFreeExtra() => Stand(goFG_Extra.Ask(_hub.Rounds.ExtraRound));

    public IEnumerator<Wait> ShowFreeCollect(decimal decWin) => Stand(goFG_Collect.Collect(decWin));

    public IEnumerator<Wait> ShowSuperFreeStart(long games) => Stand(CheckSFG_PanelInfo(goSFG_Start, "g036_super_won").Ask(games));

    public IEnumerator<Wait> ShowSuperFreeCollect(decimal decWin) => Stand(CheckSFG_PanelInfo(goSFG_Collect, "g036_super_total").Collect(decWin));

    /// <summary>Ends when the jackpot is collected.</summary>
    public IEnumerator<Wait> ShowFastCollect(decimal decWin, string JpName)
    {
        Sounds.FadeTo(_hub.PlayingMusic, .3f);
        yield return Wait.For(Stand(goFast_Collect.Dress(JpName).Collect(decWin)));
        Sounds.FadeTo(_hub.PlayingMusic, 1);
        _hub.jackpotLockManager.Restart(JpName);
    }

    /// <summary>Covers the screen, changes what is behind, and ends when it is seen again.</summary>
    public IEnumerator<Wait> ShowFreeTrans(Action change)
    {
        Run(PlayInTurn(
            (Sound.G036_G034_SE_Gorilla_SmallRoar, .2f), (Sound.G036_SE_Dragon_Fly, .7f), (Sound.G036_SE_Dragon_Fly, .3f), (Sound.G036_SE_Dragon_SprayFlame, 0)));
        return FreeTrans.Play(change);
    }

    public IEnumerator<Wait> ShowWCXTrans(Action change)
    {
        Run(PlayInTurn((Sound.G036_G023_SE_FlameSwirl, 0), (Sound.G036_G034_SE_Kaiju_BigRoar, .1f), (Sound.G036_SE_Dragon_Fly, 0)));
        return WCXTrans.Play(change);
    }

    public void SetSky(string sky) => _stage.ShowSky(sky);

    private AskingBoard CheckSFG_PanelInfo(AskingBoard board, string caption)
    {
        var layout = WinnerLayout.Of(_hub.Battle);
        board.Board.Figure.Picture = World.Art[_stage.Theme.Own(layout.Picture)];
        return board.Caption(caption, layout.Cells.Count);
    }

    /// <summary>A board comes once the call to hurry has gone.</summary>
    private IEnumerator<Wait> Stand(IEnumerator<Wait> board)
    {
        yield return Wait.While(() => _hub.tournamentPanels.IsHurrying);
        yield return Wait.For(board);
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
