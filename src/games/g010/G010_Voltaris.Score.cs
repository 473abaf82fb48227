using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>Fire carries worth between the boards and the bar: into the red moon at the start, to each one that lands, and into the win.</summary>
public sealed partial class G010_Voltaris
{
    private const int Grand = 3;
    private const float FireTime = .5f;
    private const float BurstTime = .563f;
    private const float SecondFireAfter = .3f;
    private const float RiseTime = 1.5f;

    /// <summary>Jackpots that were met while coins are counted.</summary>
    private readonly HashSet<int> _jackpotsWon = [];

    private decimal MoonWorth => ServerNumber.Decimal(Info.SpecialCoin);

    protected override IEnumerator<Wait> PayOut()
    {
        Array.ForEach(Boards, one => one.Board.ShowAllWin2x(false));
        _bar.ChangeVTXWinBarTitle(-1);
        _bar.Burst(0);
        Sounds.Play(SE.G010_SE_TitanexResultUIMelt);
        yield return Seconds(2.5f);
        _jackpotsWon.Clear();
        decimal win = 0;
        foreach (var (board, isFull) in Boards)
        {
            foreach (var coin in board.Grid.LockedByRows)
            {
                decimal worth = Count(coin);
                if (_hub.Labels.JackpotOf(coin.Symbol) == Grand)
                {
                    yield return Wait.For(_hub.Boards.Tell(JackpotLevel.Grand, worth, "g010_respin_win"));
                }

                _bar.ChangeVTXWinBarTitle(_hub.Labels.JackpotOf(coin.Symbol));
                coin.Spend();
                Pay(coin, win += worth, SE.G010_SE_TitanexBlast);
                yield return Seconds(SecondFireAfter);
                if (isFull)
                {
                    Pay(coin, win += worth, SE.G010_SE_TitanexBlast_2);
                }

                yield return Seconds(FireTime + BurstTime - SecondFireAfter);
            }
        }

        _bar.ChangeVTXWinBarTitle(-1);
        yield return Seconds(2);
        Sounds.Stop(BG.G010_BGM_Titanex);
    }

    /// <summary>The first coin of a jackpot wins what its bar shows, each further one the least that it pays.</summary>
    private decimal Count(GridCoin coin)
    {
        int jackpot = _hub.Labels.JackpotOf(coin.Symbol);
        return jackpot < 0 ? coin.Worth : ServerNumber.Decimal((_jackpotsWon.Add(jackpot) ? _hub.Data.vecVoltarisRandJp : _hub.Data.vecVoltarisBaseJp)[jackpot]);
    }

    private void Pay(GridCoin coin, decimal total, SE sound)
    {
        Sounds.Play(sound);
        _hub.flights.Send(_fire, coin.Node, _bar.Moon, FireTime, arrived: () =>
        {
            _bar.Burst(total);
            Sounds.Play(SE.G010_SE_TitanexResultWinnings);
        });
    }

    private IEnumerator<Wait> CheckRedMoonScore()
    {
        _jackpotsWon.Clear();
        decimal sum = 0;
        foreach (var coin in First.Grid.LockedByRows)
        {
            coin.Land();
            _hub.flights.Send(_fire, coin.Node, _bar.Moon, FireTime);
            yield return Seconds(FireTime);
            _bar.Burst(sum += Count(coin));
            Sounds.Play(SE.G010_SE_TitanexBlast);
            yield return Seconds(BurstTime);
        }

        _bar.Show(MoonWorth);
    }

    /// <summary>The second board comes out, and the coins are copied to it one by one.</summary>
    private IEnumerator<Wait> ShowDouble()
    {
        ShowSecond();
        var copies = _first.Grid.Coins.Zip(_second.Grid.Coins).Where(pair => pair.First.IsLocked).ToList();
        copies.ForEach(pair => pair.Second.Node.Visible = false);
        Sounds.Play(SE.G010_SE_TitanexRiseup);
        TwinKit.BringOut(_second.Frame, _first.Frame, RiseTime);
        yield return Seconds(RiseTime);
        foreach (var (coin, copy) in copies)
        {
            Sounds.Play(SE.G010_SE_C2Burst);
            _hub.flights.Send(coin.Picture, coin.Node, copy.Node, 1, arrived: () =>
            {
                copy.Node.Visible = true;
                copy.Land();
            });
            yield return Seconds(.2f);
        }

        yield return Seconds(1.5f);
    }

    private IEnumerator<Wait> ScoreRedMoons()
    {
        foreach (var moon in Unscored())
        {
            Sounds.Play(SE.G010_SE_TitanexBlast);
            _hub.flights.Send(_fire, _bar.Moon, moon.Node, FireTime);
            yield return Seconds(FireTime);
            ShowWorth(moon);
            moon.Land();
            yield return Seconds(.1f);
        }
    }

    private IEnumerable<GridCoin> Unscored() => Boards.SelectMany(one => one.Board.Grid.LockedByRows).Where(coin => coin.Symbol == RedMoon && coin.Text.Length == 0);

    private void ShowWorth(GridCoin moon) => moon.Lock(RedMoon, MoonWorth, CoinLabels.Short(MoonWorth));
}
