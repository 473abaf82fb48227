using static Kavora.Games.G021.G021_GameManager;
using Music = Kavora.Games.G021.G021_SoundSystem.Music;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The respin: pumpkins stay on two boards, and the more there are, the more rows of the upper one count.</summary>
public sealed class G021_Voltaris : SpinCycle
{
    private const int Columns = 5;
    private const float RiseTime = 2;
    private const float FlightTime = .3f;

    private readonly G021_GameManager _hub;
    private readonly G021_SlotMainGame _game;
    private readonly (ReelsView Lower, ReelsView Upper) _frames;
    private readonly CoinGrid _lower;
    private readonly CoinGrid _upper;
    private readonly G021_VoltarisUI _signs;
    private readonly HashSet<int> _jackpotsWon = [];

    internal G021_Voltaris(Node node, ReelsView lower, ReelsView upper, SlotTheme theme, G021_GameManager hub, G021_SlotMainGame game)
        : base(node)
    {
        (_hub, _game, _frames) = (hub, game, (lower, upper));
        _lower = new CoinGrid(lower, theme, hub.Labels, Heroine..FirstJackpotPumpkin, hub.Labels.IsCoin) { Landed = PumpkinLanded };
        _upper = new CoinGrid(upper, theme, hub.Labels, Heroine..FirstJackpotPumpkin, hub.Labels.IsCoin) { Landed = PumpkinLanded };
        _signs = new G021_VoltarisUI(new Node(node, "signs").Fill(), _upper, upper, theme, hub.soundSystem);
    }

    protected override G021_GameManager Hub => _hub;

    protected override G021_SlotMainGame Game => _game;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameUltimate;

    protected override Exit Exit => Exit.CheckState;

    private AskingBoard StartDialog => _hub.panelManager.VoltarisStart;

    private AskingBoard CollectDialog => _hub.panelManager.VoltarisCollect;

    private G021_SoundSystem Sounds => _hub.soundSystem;

    private int SpinsLeft => _hub.gameData.extraInfo.UltimateRemainRound;

    /// <summary>The pumpkins that count.</summary>
    private int Total => Data.sumSymbolCountMap?.Where(count => _hub.Labels.IsCoin(count.Key)).Sum(count => count.Value) ?? 0;

    public void Show(bool isSeen) => _lower.Node.Active = _upper.Node.Active = _signs.Node.Active = isSeen;

    public void SetResponseResult(Gs.APISpinResponse reply)
    {
        _lower.SetResults(CoinGrid.Of(reply.CurrReelScreenTable));
        _upper.SetResults(UpperOf(reply.ScreenChildList));
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(StartDialog.Ask());

        // The first spin only brings the board.
        yield return Send();
        yield return CoverScreen();
        _hub.winSymbolAniSystem.WinSymbolInit();
        PutUp();
        _frames.Upper.Node.Visible = false;
        yield return Wait.While(() => _hub.pumpkinTransition.Node.Active);
        _frames.Upper.Node.Visible = true;
        Sounds.Play(Sound.G021_LSE_VoltarisLine);
        TwinKit.BringOut(_frames.Upper, _frames.Lower, RiseTime);
        yield return Seconds(RiseTime + .2f);
        yield return Wait.For(_signs.LockRows());
        yield return Seconds(.2f);
        _signs.ShowRemainFrame(SpinsLeft);
        yield return Wait.For(_signs.UpdataReelLockNum(Total));
        yield return Seconds(.5f);
    }

    protected override void Restore()
    {
        PutUp();
        _signs.SetReelLock(Total);
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectNone)
        {
            _signs.ShowRemainFrame(SpinsLeft);
        }
        else
        {
            _signs.ShowWinFrame(Data.decCollectGameWin);
        }
    }

    protected override IStopTiming MakeLanding() => new JointLanding(LandingOf(_lower.Manager), LandingOf(_upper.Manager));

    protected override void SpinOffered() => Sounds.Keep(Music.G021_BGM_Voltaris);

    protected override void SpinTaken() => _signs.ShowRemainingTimes(_signs.iCurrentRemainingTimes - 1);

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Seconds(.2f);
        if (Data.nextGameType == Kind && _signs.iCurrentRemainingTimes != SpinsLeft)
        {
            _signs.ShowRemainEffect();
            _signs.ShowRemainingTimes(SpinsLeft);
            Sounds.Play(Sound.G021_SE_VoltarisAddSpin);
        }

        yield return Wait.For(_signs.UpdataReelLockNum(Total));
        yield return Seconds(.4f);
    }

    protected override IEnumerator<Wait> PayOut()
    {
        _signs.ShowWinFrame(0);
        yield return Seconds(.3f);
        Sounds.Play(Sound.G021_LSE_EndGame);
        var pumpkins = Paying().ToList();
        pumpkins.ForEach(pumpkin => pumpkin.Cheer());
        yield return Seconds(1);
        foreach (var pumpkin in pumpkins)
        {
            yield return Wait.For(Pay(pumpkin));
        }

        yield return Seconds(.5f);
        Sounds.Stop(Music.G021_BGM_Voltaris);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(CollectDialog.Collect(Data.decCollectGameWin));
        yield return CoverScreen();
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        _hub.RestartJackpots(_jackpotsWon);
        yield return Wait.While(() => _hub.pumpkinTransition.Node.Active);
        _game.ShowWin(Data.decCollectGameWin, true);
        yield return WinIsShown();
        yield return Seconds(1);
        _hub.bInVoltaris = false;
    }

    /// <summary>Each upper row is a child of the reply, the lowest first.</summary>
    private static CoinGrid.Source UpperOf(Gs.CommonScreenChildList? children) =>
        (column, row) => children!.List[Rows - 1 - row].CurrReelScreenTable.Screens[column].Symbols[0];

    private void PumpkinLanded(GridCoin pumpkin) => _hub.Landing.Special(Sounds.Entry(Sound.G021_SE_FeatureC2));

    private void PutUp()
    {
        _hub.bInVoltaris = true;
        _jackpotsWon.Clear();
        _hub.uiManager.SetGameUI(Kind);
        _hub.FreezeJackpots();
        _signs.Clear();
        _lower.SetTape(Data.nextReelTapeTable);
        _upper.SetTape(Data.nextReelTapeTable);
        _lower.Show(CoinGrid.Of(Data.currentScreenTable));
        _upper.Show(UpperOf(Data.screenChildList));
    }

    /// <summary>Column by column, the open upper rows before the lower ones.</summary>
    private IEnumerable<GridCoin> Paying() =>
        from column in Enumerable.Range(0, Columns)
        from row in Enumerable.Range(0, 2 * Rows)
        where row >= Rows || !Data.screenChildList!.List[Rows - 1 - row].CurrentScreenLock
        let pumpkin = row < Rows ? _upper.At(column, row) : _lower.At(column, row - Rows)
        where pumpkin.IsLocked
        select pumpkin;

    private IEnumerator<Wait> Pay(GridCoin pumpkin)
    {
        pumpkin.Spend();
        Sounds.Play(Sound.G021_SE_Statistic_Fly);
        _hub.flights.Send(pumpkin.Picture, pumpkin.Node, _signs.WinFrame, FlightTime, .1f);
        yield return Seconds(FlightTime + .1f);
        Sounds.Play(Sound.G021_SE_Statistic_Score);
        _signs.WinFrameAddMoneyByCoin(pumpkin.Worth);
        _hub.AddToBar(pumpkin.Worth, FlightTime);
        if (_hub.Labels.JackpotOf(pumpkin.Symbol) is >= 0 and var jackpot)
        {
            _jackpotsWon.Add(jackpot);
            yield return _hub.panelManager.ShowJackpotBoard(pumpkin.Worth, jackpot);
            yield return _hub.panelManager.JackpotBoard.Close();
        }

        yield return Seconds(.5f);
    }

    private Wait CoverScreen()
    {
        _hub.pumpkinTransition.Play();
        Sounds.Play(Sound.G021_SE_VoltarisCutSence);
        return Seconds(1);
    }
}
