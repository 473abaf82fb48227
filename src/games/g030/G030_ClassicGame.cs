using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G030.G030_SoundSystem.Music;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>Plays the little machines of the board one after another. They stay there with their wins until the reels turn again.</summary>
public sealed class G030_ClassicGame : SlotFeature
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
    private ReelStopTiming? _landing;

    /// <summary>The machine whose jackpot is shown again after a break.</summary>
    private int? _repeated;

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
    }

    protected override G030_GameData Data => g030gm.gameData;

    private G030_SoundSystem Sounds => g030gm.soundSystem;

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

    protected override IEnumerator<Wait> Intro()
    {
        _repeated = null;
        g030gm.gameJpManager!.StandAt(Data.extraInfo.JpRandEachPrize);
        var wins = g030gm.winSymbolAniSystem;
        wins.Dance(wins.Find(PondSymbols.IsClassic));
        yield return Seconds(StartShow / 2);
        wins.WinSymbolInit();
        _dark.Active = true;
        SetClassicReelRecover();
        yield return Seconds(StartShow / 2);
    }

    /// <summary>A jackpot that was the last thing to happen is shown again.</summary>
    protected override void Restore()
    {
        g030gm.gameJpManager!.StandAt(Data.extraInfo.JpRandEachPrize);
        _dark.Active = true;
        SetClassicReelRecover();
        int last = CheckCurrScreenTable() - 1;
        bool repeats = last >= 0 && Data.Records[last].IsJp;
        if (TotalBefore(repeats ? last : last + 1) is > 0 and var total)
        {
            Bar.SetWinImmediately(total);
        }

        _repeated = repeats ? last : null;
    }

    protected override IEnumerator<Wait> Play()
    {
        bClassicFinished = false;
        Sounds.Keep(Music.G030_BGM_ClassicJP);
        if (_repeated is { } machine)
        {
            yield return Wait.For(AddWin(machine));
        }

        while (Data.nextGameType == Gs.EnumGameType.GameClassic)
        {
            int next = CheckCurrScreenTable();
            yield return Wait.For(Spin(listCurrClassicCtrl[next]));
            yield return Wait.For(AddWin(next));
        }

        bClassicFinished = true;
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return SendCollect();
        yield return Seconds(1);
        _table.TableClose();
        _side.Visible = g030gm.gameJpManager!.Enabled = true;
        foreach (var (machine, _) in listCurrClassicCtrl.Zip(Data.Records).Where(played => played.Second.IsJp))
        {
            g030gm.gameJpManager.SetJpNumByType(machine.SlotType);
        }

        _dark.Active = false;
        Sounds.Stop(Music.G030_BGM_ClassicJP);
    }

    private IEnumerator<Wait> Spin(G030_ClassicSlotCtrl machine)
    {
        machine.ComeForward(_machines);
        _side.Visible = false;
        _table.TableShow(Data.extraInfo.ClassicGameInfo.RewardTable[machine.SlotType].PayTable, g030gm.jackpotLockManager.IsUnlocked(machine.SlotType));
        yield return Seconds(.5f);
        var landing = _landing = new ReelStopTiming(machine.Reels) { HasResult = () => g030gm.gameNetwork.bReceiveSpinResponse };
        landing.Spin();
        Link.SendStep();
        yield return Wait.Until(() => landing.IsOver);
        _landing = null;
        yield return Seconds(.5f);
        if (Data.decWinNum > 0)
        {
            machine.ClassicShowWinGrid(Data);
            Data.vecWinFacePos.ToList().ForEach(win => _table.SetWinGrid(machine.RowOf(win)));
            Sounds.Play(Sound.G030_033_SE_ClassicWin);
        }

        machine.ClassicReelShowWin(Data.decWinNum);
        yield return Seconds(1.5f);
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

    /// <summary>The paid spin's win with that of so many machines; the server counts theirs in when they are collected.</summary>
    private decimal TotalBefore(int machines) => Data.decTotalWinNum + Data.Records.Take(machines).Sum(record => ServerNumber.Decimal(record.WinCoins));

    private void ReelWaitStopCB() => g030gm.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
}
