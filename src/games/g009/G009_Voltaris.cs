/*
 * Runs the respin from its start board to the collected award, as steps that SpinCycle drives.
 * Intro and Restore both lead to PutUp, which fills the board and sets the count of spins and the
 * scenery. While it runs, ReelsTurn lowers the count and ShowResult corrects it from the server's
 * data. PayOut then walks the ingots and adds them up in _award, and Collect takes the board down.
 * The jackpots gathered in _won during PayOut are handed on in Collect, so the set must survive
 * between the two.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G009.G009_SoundSystem.Music;
using Sound = Kavora.Games.G009.G009_SoundSystem.Sound;

namespace Kavora.Games.G009;

/// <summary>The respin: ingots stay on their cells, all other cells turn again, and in the end each ingot adds its worth to the award.</summary>
public sealed class G009_Voltaris : SpinCycle
{
    private const int FirstRounds = 3;
    private const int Grand = 3;
    private const int HiddenRows = 2;
    private const float IngotTime = 1.3f;

    /// <summary>Seconds until spins that have come back are counted.</summary>
    private const float BeforeAdded = .5f;

    /// <summary>How many ingots bring the faster music.</summary>
    private const int READY_NUMBER = 13;

    private readonly CoinGrid _board;
    private readonly G009_VoltarisUICtrl _vtxUICtrl;

    /// <summary>Jackpots that were paid, 0 the smallest.</summary>
    private readonly HashSet<int> _won = [];
    private decimal _award;

    public G009_Voltaris(Node node, G009_GameManager hub, CoinGrid board, G009_VoltarisUICtrl signs)
        : base(node)
    {
        (Hub, _board, _vtxUICtrl) = (hub, board, signs);
        // Each landing may bring the count of ingots to READY_NUMBER, so the music is chosen anew
        // here and not only at the start.
        board.Landed = _ => ReelStopOverCB();
        Loop.Refused = () => Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }

    protected override G009_GameManager Hub { get; }

    protected override bool IsStopPressHeard => false;

    internal string Progress => _board.Node.Active ? FormattableString.Invariant($", {GetIngotNumber()} ingots, award {_award}") : "";

    private AskingBoard StartBoard => Hub.panelManager.m_VoltarisStartUI;

    private AskingBoard CollectBoard => Hub.panelManager.m_VoltarisCollectUI;

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameVoltaris;

    protected override G009_GameData Data => Hub.gameData;

    private G009_SoundSystem Sounds => Hub.soundSystem;

    public int GetIngotNumber() => _board.Coins.Count(coin => coin.IsLocked);

    public void SetResponseResult(Gs.APISpinResponse response) => _board.SetResults(CoinGrid.Of(response.CurrReelScreenTable));

    protected override void OnCreated() => _board.Node.Active = false;

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(_board.Manager);

    protected override IEnumerator<Wait> Intro()
    {
        Hub.winSymbolSystem.WinSymbolInit();
        Hub.FreezeJackpots();
        Sounds.Heard?.FadeAway(MachineSounds.FadeTime);
        yield return Wait.For(StartBoard.ShowsBest(Hub.Ingots, Data.currentScreenTable).Ask());
        yield return Hub.mainUICtrl.VTXTrans.Show();
        PutUp();
        yield return 1;
        // Must follow PutUp: the choice of music counts the locked ingots on the board, which
        // PutUp has just shown.
        InitializeBGM();
    }

    protected override void Restore()
    {
        Hub.FreezeJackpots();
        PutUp();
        InitializeBGM();
    }

    /// <summary>
    /// Takes one off as the reels start, with a floor of zero: 3 becomes 2, and 0 stays 0.
    /// ShowRemainingTimes later overwrites this with the server's count.
    /// </summary>
    protected override void ReelsTurn() => _vtxUICtrl.SetRemainTimes(Data.voltarisRemainingTimes = Math.Max(0, Data.voltarisRemainingTimes - 1));

    protected override IEnumerator<Wait> ShowResult()
    {
        if (GoesOn)
        {
            ShowRemainingTimes();
        }
        else
        {
            _vtxUICtrl.SetRemainTimes(0);
        }

        yield return 1;
    }

    protected override IEnumerator<Wait> PayOut()
    {
        Sounds.Heard?.FadeAway(MachineSounds.FadeTime);
        Sounds.Play(Sound.G009_LSE_EndGame);
        _vtxUICtrl.ShowCompleted();
        yield return Sounds.GetSoundDuration((int)Sound.G009_LSE_EndGame);
        // Emptied before the first jackpot is won, as WinJackpot is given this set for the Grand
        // and for each jackpot ingot, and Collect passes it to RestartJackpots.
        _won.Clear();
        _vtxUICtrl.SetAward(_award = 0);
        if (Data.extraInfo.IsJpGrand)
        {
            _award = Hub.WinJackpot(Grand, _won);
            _vtxUICtrl.Send(World.Art["slot-kit/gem-grand"], _vtxUICtrl.PlayJPRerivev(Grand), _award);
            yield return G009_VoltarisUICtrl.FlightTime;
            Sounds.Play(Sound.G009_SE_StatisticJackpot);
            // The flight has already used .3 of the 1.3 seconds, so one second is left and the
            // Grand takes as long as an ingot.
            yield return IngotTime - G009_VoltarisUICtrl.FlightTime;
        }

        // Pairs coins and symbols by position alone, so both must run in the same order, column by
        // column. Zip stops at the shorter side, and without a screen table there are no pairs and
        // nothing is walked.
        var cells = _board.Coins.Zip(Data.currentScreenTable?.Screens.SelectMany(column => column.Symbols) ?? []);
        foreach (var (ingot, symbol) in cells.Where(cell => Hub.Ingots.IsCoin(cell.Second.Id)).ToList())
        {
            ingot.Fire();
            // Win runs first and returns the worth, so the sum sent along already includes this
            // ingot: worths of 5 and 10 send 5, then 15. The sign shows each sum only when its
            // picture arrives, FlightTime later.
            _vtxUICtrl.PlayReelFaceRerivev(ingot.Node, _award += Win(symbol));
            yield return IngotTime;
            ingot.Spend();
        }

        // The last word is the server's total, which replaces the sum added up here and is also
        // what Collect shows.
        _vtxUICtrl.SetAward(Data.decCollectGameWin);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(CollectBoard.Collect(Data.decCollectGameWin));
        yield return Hub.mainUICtrl.VTXTrans.Show();
        Hub.RestartJackpots(_won);
        _vtxUICtrl.Hide();
        _board.Node.Active = false;
        Hub.mainUICtrl.SwitchBG(G009_UICtrl.GameType.BASE_GAME);
        yield return 1;
    }

    /// <summary>The board begins with the ingots that have won it; after the lions' dance it begins empty.</summary>
    private void PutUp()
    {
        _board.Node.Active = true;
        _board.SetTape(Data.nextReelTapeTable);
        // True when the data already belongs to the respin, either still running or waiting to be
        // collected. Its own screen and remaining rounds are then restored; otherwise the board
        // starts with FirstRounds, empty after the wheel game or filled from bgScreenTable.
        bool hasSpun = Data.currentGameType == GameType || Data.collectGameType != Gs.EnumCollectGameType.CollectNone;
        _board.Show(hasSpun ? CoinGrid.Of(Data.currentScreenTable)
            : Data.currentGameType == Gs.EnumGameType.GameWheel ? (_, _) => CellScreens.Nothing
            : Data.bgScreenTable.Cells(HiddenRows));
        Data.voltarisRemainingTimes = hasSpun ? Data.extraInfo.VoltarisRemainRound : FirstRounds;
        _vtxUICtrl.SetRemainTimes(Data.voltarisRemainingTimes);
        Hub.mainUICtrl.SwitchBG(G009_UICtrl.GameType.VOLTARIS);
    }

    private void ShowRemainingTimes()
    {
        Data.voltarisRemainingTimes = Data.extraInfo.VoltarisRemainRound;
        // ReelsTurn has just lowered the count, so a full 3 means that the spins have come back.
        // The sign keeps the lower number, say 2, for BeforeAdded seconds and then returns to 3
        // with sound and sparks.
        if (Data.voltarisRemainingTimes == FirstRounds)
        {
            Delay(BeforeAdded, PlayRespinAddGames);
        }
        else
        {
            _vtxUICtrl.SetRemainTimes(Data.voltarisRemainingTimes);
        }
    }

    private void PlayRespinAddGames()
    {
        Sounds.Play(Sound.G009_SE_RespinAddGames);
        _vtxUICtrl.PlayRespinParticle();
        _vtxUICtrl.SetRemainTimes(Data.voltarisRemainingTimes);
    }

    private void InitializeBGM()
    {
        // The faster music starts at exactly 13 ingots, not above it.
        bool isClimax = GetIngotNumber() >= READY_NUMBER;
        Sounds.KeepPlaying(isClimax ? Music.G009_BGM_Voltaris_Climax : Music.G009_BGM_Voltaris);
    }

    private void ReelStopOverCB()
    {
        Hub.LandingSound.Special(Sounds.Entry(Sound.G009_SE_FeatureC2));
        InitializeBGM();
    }

    private decimal Win(Gs.ReelSymbol ingot)
    {
        // A negative answer means that the ingot carries no jackpot, and its worth is then read
        // from its ExtraInfo. Place 0 is a real jackpot, so the test must include zero.
        if (Hub.Ingots.JackpotOf(ingot.Id) is >= 0 and var jackpot)
        {
            _vtxUICtrl.PlayJPRerivev(jackpot);
            Sounds.Play(Sound.G009_SE_StatisticJackpot);
            return Hub.WinJackpot(jackpot, _won);
        }

        Sounds.Play(World.Random.Range(0, 2) == 0 ? Sound.G009_SE_StatisticA : Sound.G009_SE_StatisticB);
        return CoinLabels.WorthOf(ingot.ExtraInfo);
    }
}
