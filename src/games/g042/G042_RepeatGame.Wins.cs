using Music = Kavora.Games.G042.G042_SoundSystem.Music;

namespace Kavora.Games.G042;

/// <summary>The end of the pick game: its cells and its jackpot are counted and collected.</summary>
public sealed partial class G042_RepeatGame
{
    private const float ROLL_WIN = .35f;

    /// <summary>Cells that were not picked could have held up to so many bets.</summary>
    private const int MostBets = 5;

    /// <summary>The player came back to a game in which all was picked; its cells are not counted again.</summary>
    private bool _isRestoredAtEnd;

    private Gs.PrizeJP Jackpot => Told.LastOrDefault()?.RepeatG042?.PrizeList.LastOrDefault()?.Jp ?? new();

    private decimal decJackPotWin => ServerNumber.DecimalIn(Jackpot.Coins) ?? 0;

    /// <summary>The level of a jackpot that has a board of its own, as the server names it.</summary>
    private int? GreatLevel => Jackpot.JP switch { "JACKPOT9" => 8, "JACKPOT10" => 9, "JACKPOT11" => 10, _ => null };

    private bool AwaitsJackpotBoard => GreatLevel is not null && !StoredPicks.GetLocalJackPotCollect();

    protected override IEnumerator<Wait> Collect()
    {
        StandOnPrize();
        Panels.SetVTXRound_Fade(false);
        foreach (var cell in Closed)
        {
            cell.ShowNotClickPickOne(Data.decCurrentBetCoins * (_isRestoredAtEnd ? 1 : World.Random.Range(1, MostBets + 1)));
        }

        if (_isRestoredAtEnd)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum + Data.decCollectGameWin - (AwaitsJackpotBoard ? decJackPotWin : 0));
        }
        else
        {
            yield return Wait.For(CountCells());
        }

        if (!_isRestoredAtEnd || AwaitsJackpotBoard)
        {
            yield return Wait.For(PayJackpot());
        }

        Sounds.Stop(Music.G042_BGM_HoneycombRespin);
        yield return Wait.For(Panels.VoltarisCollect.Collect(Data.decCollectGameWin));
        StoredPicks.ClearLocalClickedList();
        yield return Wait.For(Hub.Stage.PassageTo(SlotStage.Respin).Play(InitFx));
    }

    private IEnumerator<Wait> CountCells()
    {
        yield return 1;
        foreach (var cell in _listClickPos.Order().Select(cell => _listPickGameObj[cell]))
        {
            cell.ShowWinFx();
            yield return .4f;
            yield return Wait.For(AddToWin(cell.Node, cell.PrizeMoney, isJackpot: false));
            yield return .2f;
        }
    }

    private IEnumerator<Wait> PayJackpot()
    {
        if (AwaitsJackpotBoard)
        {
            Sounds.Stop(Music.G042_BGM_HoneycombRespin);
            yield return Wait.For(Panels.ShowJackPotCollect(decJackPotWin, GreatLevel!.Value));
        }

        yield return Wait.For(AddToWin(_ladder.Marked.Node, decJackPotWin, isJackpot: true));
        yield return .5f;
    }

    private IEnumerator<Wait> AddToWin(Node from, decimal coins, bool isJackpot)
    {
        yield return Wait.For(_winFlight.Fly(from, coins, isJackpot));
        Bar.ShowWin(coins, bBig: false, bAdd: true, ROLL_WIN, actFinishCb: null, bOpenRollImmediatelyBtn: false);
    }

    private void InitFx()
    {
        Array.ForEach(_listPickGameObj, cell => cell.InitObject());
        Filled = [];
        _ladder.Restart();
        _isRestoredAtEnd = Hub.bInVoltaris = false;
        Panels.ChangeView(G042_PanelManager.View.Base);
        Hub.mainGame.TakeReelsBack();
    }
}
