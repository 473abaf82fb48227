using Music = Kavora.Games.G014.G014_SoundSystem.Music;
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>Trains stay on the board and show their prizes. Whenever new ones arrive, all prizes are paid again and the spins come back.</summary>
public abstract class TrainRespin(Node node, G014_GameManager hub, G014_SlotMainGame game) : SpinCycle(node)
{
    private const int Grand = 3;
    private const float FlightTime = .3f;

    /// <summary>The trains that show their prize.</summary>
    private readonly HashSet<GridCoin> _revealed = [];
    private readonly HashSet<int> _jackpotsWon = [];

    /// <summary>The player was cut off between a pay-out and the request that brings the spins back.</summary>
    private bool _owesRequest;

    protected override G014_GameManager Hub => hub;

    protected override G014_SlotMainGame Game => game;

    protected Gs.G014ExtraInfo Info => hub.gameData.extraInfo;

    protected abstract AskingBoard CollectDialog { get; }

    /// <summary>How often each prize is paid at a time.</summary>
    protected virtual int Odds => 1;

    private G014_SoundSystem Sounds => hub.soundSystem;

    private G014_VoltarisUI Board => hub.voltarisUI;

    private List<GridCoin> Arrived => [.. Board.Grid.Coins.Where(train => train.IsLocked && !_revealed.Contains(train))];

    /// <summary>Ends when the start board has gone.</summary>
    protected abstract IEnumerator<Wait> Announce();

    /// <summary>The board has gone: shows what was there before.</summary>
    protected abstract void PutAway();

    /// <summary>The first request only brings the board.</summary>
    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Announce());
        yield return Send();
        yield return Wait.For(Cover(PutUp));
        yield return Wait.For(ShowTrainToCoin(1.5f));
    }

    protected override void Restore()
    {
        PutUp();
        Arrived.ForEach(Reveal);
        Bar.SetWinImmediately(Data.decTotalWinNum + ServerNumber.Decimal(Info.RerivevCollectCoins));
        _owesRequest = GoesOn && Data.reConnectInfo?.ScreenHitList is { List: [{ HitType: Gs.EnumHitType.HitSlot }, ..] };
    }

    protected override IEnumerator<Wait> Play()
    {
        if (_owesRequest)
        {
            _owesRequest = false;
            yield return Wait.For(BringSpinsBack());
        }

        yield return Wait.For(base.Play());
    }

    protected override IStopTiming MakeLanding() => LandingOf(Board.Grid.Manager);

    protected override void SpinOffered() => Sounds.Keep(Music.G014_BGM_Bullionex);

    protected override void SpinTaken()
    {
        Board.ShowRemainingTimes(Board.iCurrentRemainingTimes - 1);
        Sounds.Play(Sound.G014_SE_BullionexSpin);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Info.VoltarisAddCoins is not { Points.Count: > 0 })
        {
            yield break;
        }

        Arrived.ForEach(train => train.Cheer());
        yield return Wait.For(Info.IsJpGrand ? WinGrand() : Greet());
        foreach (var train in Info.VoltarisAllCoins.Points.Select(point => Board.Grid.At(point.X, point.Y)).Where(_revealed.Contains))
        {
            yield return Wait.For(Pay(train));
        }

        if (!Info.IsJpGrand)
        {
            yield return Wait.For(ShowTrainToCoin(2.5f));
            yield return Wait.For(BringSpinsBack());
        }
    }

    protected override IEnumerator<Wait> PayOut()
    {
        Board.ShowCompleted();
        yield return Seconds(.8f);
        Sounds.Stop(Music.G014_BGM_Bullionex);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(CollectDialog.Collect(ServerNumber.Decimal(Info.RerivevCollectCoins)));
        yield return Wait.For(Cover(() =>
        {
            hub.bInBullionexGame = false;
            hub.RestartJackpots(_jackpotsWon);
            PutAway();
        }));
    }

    protected virtual void PutUp()
    {
        hub.bInBullionexGame = true;
        _revealed.Clear();
        _jackpotsWon.Clear();
        hub.winSymbolAniSystem.WinSymbolInit();
        hub.uiManager.SetGameUI(Kind);
        hub.FreezeJackpots();
        Board.Grid.SetTape(Data.nextReelTapeTable);
        Board.Grid.Show(CoinGrid.Of(Data.currentScreenTable));
        Board.ShowRemainingTimes(Info.VoltarisRemainRound);
        Board.WinFrameSetMoney(ServerNumber.Decimal(Info.RerivevCollectCoins));
    }

    private IEnumerator<Wait> Cover(Action change) => hub.panelManager.bullionexTransition.Play(change);

    private IEnumerator<Wait> Greet()
    {
        Sounds.Play(Sound.G014_SE_C2);
        yield return Seconds(1.7f);
    }

    private IEnumerator<Wait> WinGrand()
    {
        decimal grand = ServerNumber.Decimal(Info.JpRandEachPrize[Grand]);
        _jackpotsWon.Add(Grand);
        Sounds.Play(Sound.G014_LSE_GrandJackpot);
        yield return Wait.For(hub.Boards.TellGrand(grand));
        AddWin(grand, 1);
        yield return Seconds(1);
    }

    private IEnumerator<Wait> Pay(GridCoin train)
    {
        for (int time = 0; time < Odds; time++)
        {
            train.Land();
            hub.flights.Send(train.Picture, train.Node, Board.WinFrame, FlightTime);
            yield return Seconds(FlightTime);
            Sounds.Play(Sound.G014_SE_GainCoin);
            AddWin(train.Worth, FlightTime);
            yield return Seconds(Odds > 1 ? .2f : .1f);
        }

        if (hub.Labels.JackpotOf(train.Symbol) is >= 0 and var jackpot)
        {
            _jackpotsWon.Add(jackpot);
        }
    }

    private void AddWin(decimal win, float seconds)
    {
        Board.WinFrameAddMoney(win, seconds);
        hub.AddToBar(win, seconds);
    }

    /// <summary>The new trains dance and then show their prizes, all within so many seconds.</summary>
    private IEnumerator<Wait> ShowTrainToCoin(float seconds)
    {
        var trains = Arrived;
        trains.ForEach(train => train.Cheer());
        yield return Seconds(1);
        trains.ForEach(Reveal);
        trains.ForEach(train => train.Land());
        Sounds.Play(Sound.G014_SE_CoinAppear);
        yield return Seconds(seconds - 1);
    }

    private void Reveal(GridCoin train)
    {
        _revealed.Add(train);
        train.Lock(train.Symbol, train.Worth, train.Symbol == G014_GameManager.GoldTrain ? CoinLabels.Short(train.Worth) : train.Text);
    }

    private IEnumerator<Wait> BringSpinsBack()
    {
        yield return Send();
        Board.ShowRemainEffect();
        yield return Seconds(.4f);
        Sounds.Play(Sound.G014_SE_RespinAddGames);
        Board.ShowRemainingTimes(Info.VoltarisRemainRound);
    }
}
