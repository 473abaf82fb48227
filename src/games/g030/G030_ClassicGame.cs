using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G030.G030_SoundSystem.Music;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>Plays the little machines of the board one after another. They stay there with their wins until the reels turn again.</summary>
public sealed class G030_ClassicGame : Component
{
    private const float StartShow = 2.2f;

    /// <summary>In the order of the board.</summary>
    public readonly List<G030_ClassicSlotCtrl> listCurrClassicCtrl = [];
    public G030_GameManager g030gm;
    public bool bClassicFinished;

    private readonly SlotStage _stage;
    private readonly Node _side;
    private readonly Node _dark;
    private readonly Node _machines;
    private readonly G030_ClassicRewardTable _table;
    private readonly SpecialSteps _steps;
    private ReelStopTiming? _landing;

    /// <param name="side">Makes room for the reward table.</param>
    internal G030_ClassicGame(SlotStage stage, G030_GameManager hub, Node side)
        : base(new Node(stage.Screen, "classic"))
    {
        (_stage, g030gm, _side) = (stage, hub, side);
        _dark = new Image(stage.View.NewLayer("dark"), World.Art.White) { Color = Color.Hex(0x12062E, .7f) }.Node;
        _dark.Active = false;
        _table = new G030_ClassicRewardTable(stage.Screen, stage.Theme);
        _machines = stage.View.NewLayer("machines");
        _machines.MoveTo(stage.Screen);
        _steps = new SpecialSteps(this) { Opening = WaitStartAniPlay, IsOver = () => bClassicFinished, Leaving = () => Run(WaitClassicFinish()) };
    }

    private G030_GameData Data => g030gm.gameData;

    private BarBottomGame Bar => g030gm.barBottomGame;

    private G030_SoundSystem Sounds => g030gm.soundSystem;

    public void ClassicBaseSet()
    {
        bClassicFinished = false;
        g030gm.mainGame.slotStateBase.SetSpecialCB(_steps);
        g030gm.gameJpManager!.StandAt(Data.extraInfo.JpRandEachPrize);
    }

    /// <summary>A jackpot that was the last thing to happen is shown again.</summary>
    public void ClassicRecover()
    {
        ClassicBaseSet();
        _dark.Active = true;
        SetClassicReelRecover();
        int last = CheckCurrScreenTable() - 1;
        bool repeats = last >= 0 && Data.Records[last].IsJp;
        if (TotalBefore(repeats ? last : last + 1) is > 0 and var total)
        {
            Bar.SetWinImmediately(total);
        }

        Run(Play(repeats ? AddWin(last) : null));
    }

    /// <summary>Puts a machine on every classic symbol that the server has a record of.</summary>
    public void SetClassicReelRecover()
    {
        foreach (var ((face, place), record) in g030gm.winSymbolAniSystem.FacesOf(PondSymbols.IsClassic).Zip(Data.Records))
        {
            var cell = _stage.View.OnCell(_machines, place / PondSymbols.Rows, place % PondSymbols.Rows);
            var machine = new G030_ClassicSlotCtrl(cell, _stage.Theme, face.m_iReelFaceSymbol, ReelWaitStopCB);
            listCurrClassicCtrl.Add(machine);
            face.Hide();
            if (record.IsPlayed)
            {
                machine.SetClassicReelRecoverWin(record);
            }
        }
    }

    public void CloseClassic()
    {
        if (listCurrClassicCtrl.Count > 0)
        {
            listCurrClassicCtrl.Clear();
            _machines.DestroyChildren();
            g030gm.reelMgr.ShowAllReel();
        }
    }

    /// <summary>Comes before the reply's record is taken over, so the next machine is still the one that turns.</summary>
    public void SetResponseResult(Gs.APISpinResponse reply) => listCurrClassicCtrl[CheckCurrScreenTable()].Reels.SetResults(reply.CurrReelScreenInitTable);

    /// <summary>The place of the next machine to be played.</summary>
    public int CheckCurrScreenTable() => Data.Records.TakeWhile(record => record.IsPlayed).Count();

    protected override void OnFixed()
    {
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            _landing?.Step();
        }
    }

    private IEnumerator<Wait> WaitStartAniPlay()
    {
        var wins = g030gm.winSymbolAniSystem;
        wins.Dance(wins.Find(PondSymbols.IsClassic));
        yield return GameWait.Seconds(StartShow / 2);
        wins.WinSymbolInit();
        _dark.Active = true;
        SetClassicReelRecover();
        yield return GameWait.Seconds(StartShow / 2);
        Run(Play(null));
    }

    private IEnumerator<Wait> Play(IEnumerator<Wait>? first)
    {
        Sounds.Keep(Music.G030_BGM_ClassicJP);
        if (first is not null)
        {
            yield return Wait.For(first);
        }

        while (Data.nextGameType == Gs.EnumGameType.GameClassic)
        {
            int next = CheckCurrScreenTable();
            yield return Wait.For(Spin(listCurrClassicCtrl[next]));
            yield return Wait.For(AddWin(next));
        }

        bClassicFinished = true;
    }

    private IEnumerator<Wait> Spin(G030_ClassicSlotCtrl machine)
    {
        machine.ComeForward(_machines);
        _side.Visible = false;
        _table.TableShow(Data.extraInfo.ClassicGameInfo.RewardTable[machine.SlotType].PayTable, g030gm.jackpotLockManager.IsUnlocked(machine.SlotType));
        yield return GameWait.Seconds(.5f);
        var landing = _landing = new ReelStopTiming(machine.Reels) { HasResult = () => g030gm.gameNetwork.bReceiveSpinResponse };
        landing.Spin();
        g030gm.gameNetwork.SendSpinRequest(Bar.m_iBetRangeUse);
        yield return Wait.Until(() => landing.IsOver);
        _landing = null;
        yield return GameWait.Seconds(.5f);
        if (Data.decWinNum > 0)
        {
            machine.ClassicShowWinGrid(Data);
            Data.vecWinFacePos.ToList().ForEach(win => _table.SetWinGrid(machine.RowOf(win)));
            Sounds.Play(Sound.G030_033_SE_ClassicWin);
        }

        machine.ClassicReelShowWin(Data.decWinNum);
        yield return GameWait.Seconds(1.5f);
        machine.GoBack();
    }

    private IEnumerator<Wait> AddWin(int place)
    {
        var record = Data.Records[place];
        int kind = listCurrClassicCtrl[place].SlotType;
        if (record.IsJp)
        {
            yield return Wait.For(g030gm.panelManager.ShowJpCollect(kind, ServerNumber.Decimal(record.WinCoins)));
        }

        Bar.RollBotBarMoney(TotalBefore(place), TotalBefore(place + 1), false, record.IsJp ? 1 : .1f, null, false);
        yield return Wait.While(() => Bar.m_unaTotalWin.Enabled);
    }

    private IEnumerator<Wait> WaitClassicFinish()
    {
        g030gm.gameNetwork.SendCollectRequest();
        yield return Wait.Until(() => g030gm.gameNetwork.bReceiveCollectResponse);
        yield return GameWait.Seconds(1);
        _table.TableClose();
        _side.Visible = g030gm.gameJpManager!.Enabled = true;
        foreach (var (machine, _) in listCurrClassicCtrl.Zip(Data.Records).Where(played => played.Second.IsJp))
        {
            g030gm.gameJpManager.SetJpNumByType(machine.SlotType);
        }

        _dark.Active = false;
        Sounds.Stop(Music.G030_BGM_ClassicJP);
        g030gm.mainGame.ShowTotalWin();
    }

    /// <summary>The paid spin's win with that of so many machines; the server counts theirs in when they are collected.</summary>
    private decimal TotalBefore(int machines) => Data.decTotalWinNum + Data.Records.Take(machines).Sum(record => ServerNumber.Decimal(record.WinCoins));

    private void ReelWaitStopCB() => g030gm.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
}
