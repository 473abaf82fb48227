/*
 * Counts the coins of the respin and shows each sum as fire that flies between boards and bar.
 * CheckRedMoonScore adds up the first screen to find what a moon is worth, ShowDouble brings in
 * the second board, ScoreRedMoons writes the worth on moons that have landed, and PayOut adds up
 * everything at the end. The sums are for show and are only compared with the server's amounts.
 * Both counts share _jackpotsWon, which each clears before it begins.
 */
using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>Fire carries worth between the boards and the bar: into the red moon at the start, to each one that lands, and into the win.</summary>
public sealed partial class G010_Voltaris
{
    private const float FireTime = .5f;
    private const float BurstTime = G010_MoonFlyFXCtrl.ExplosionTime;
    private const float SecondFireAfter = .3f;
    private const float RiseTime = 1.5f;
    private const float RedMoodResultWaitTime = .6f;

    /// <summary>Jackpots that were met while coins are counted.</summary>
    private readonly HashSet<int> _jackpotsWon = [];

    /// <summary>What a red moon is worth. Where a reply leaves it out, the bar tells it.</summary>
    private decimal MoonWorth => ServerNumber.DecimalIn(Info.SpecialCoin) ?? _redMoonBar.Amount;

    protected override IEnumerator<Wait> PayOut()
    {
        // A full board pays each coin twice, so its signs for the doubled win are taken down
        // before the count begins.
        var full = Array.FindAll(Boards, one => one.IsFull);
        if (full.Length > 0)
        {
            Array.ForEach(full, one => one.Board.HideAllWin2x());
            yield return .6f;
        }

        _redMoonBar.BeginWin();
        Sounds.Play(SE.G010_SE_TitanexResultUIMelt);
        yield return 2.5f;
        // Cleared here and not after the loop, because SetTNXFinishUI still hands the set to the
        // jackpots when the respin is left.
        _jackpotsWon.Clear();
        decimal win = 0;
        foreach (var (board, isFull) in Boards)
        {
            foreach (var coin in board.Grid.LockedByRows)
            {
                decimal worth = Count(coin);
                // A coin that pays nothing names no jackpot, even if its symbol belongs to one.
                int jackpot = worth > 0 ? _hub.Labels.JackpotOf(coin.Symbol) : -1;
                if (jackpot >= 0)
                {
                    _hub.gameJpManager!.ComeDownTo(jackpot, worth);
                }

                // A red moon leaves the title as it stands; for other coins -1 puts the plain win
                // title back.
                if (coin.Symbol != RedMoon)
                {
                    _redMoonBar.ChangeVTXWinBarTitle(jackpot);
                }

                coin.Spend();
                Sounds.Play(SE.G010_SE_TitanexBlast);
                // The sum is raised before the fire leaves, so each flight carries its own total.
                // On a full board a coin worth 5 brings the bar to 5 and, with the second fire, to
                // 10.
                Pay(coin, win += worth);
                yield return SecondFireAfter;
                if (isFull)
                {
                    board.BumpSeal();
                    Sounds.Play(SE.G010_SE_TitanexBlast_2);
                    Pay(coin, win += worth);
                }

                // With the .3 seconds already waited, each coin takes FireTime + BurstTime,
                // whether it is paid once or twice.
                yield return FireTime + BurstTime - SecondFireAfter;
            }
        }

        CompareWithReply(win);
        yield return 2;
    }

    /// <summary>
    /// Only warns: the collect board shows the server's amount, whatever the coins add up to.
    /// </summary>
    private void CompareWithReply(decimal win)
    {
        if (win != Data.decCollectGameWin)
        {
            World.Log.Warning("<color=red>記分板與decCollectGameWin金額不同，請檢查</color>", this);
            World.Log.Warning($"the coins add up to {win}, and {Data.decCollectGameWin} is collected", this);
        }
    }

    /// <summary>The first coin of a jackpot wins what its bar shows, each further one the least that it pays.</summary>
    private decimal Count(GridCoin coin)
    {
        if (coin.Symbol != RedMoon && !_hub.Labels.IsCoin(coin.Symbol))
        {
            World.Log.Error($"symbol {coin.Symbol} is no coin and pays nothing", this);
            return 0;
        }

        int jackpot = _hub.Labels.JackpotOf(coin.Symbol);
        // Add returns true only when the jackpot was not in the set yet, which is what marks the
        // first coin. The set spans both boards, so a jackpot has one first coin in the whole
        // count.
        return jackpot < 0 ? coin.Worth : Data.PrizeOf(jackpot, isFirst: _jackpotsWon.Add(jackpot));
    }

    /// <summary>
    /// The bar changes when the fire arrives, not when it leaves.
    /// </summary>
    private void Pay(GridCoin coin, decimal total)
    {
        _hub.flights.Send(_fire, coin.Node, _redMoonBar.Moon, FireTime, arrived: () =>
        {
            _redMoonBar.Burst(total);
            Sounds.Play(SE.G010_SE_TitanexResultWinnings);
        });
    }

    /// <summary>
    /// The bar shows the running sum: coins worth 2 and 3 make it show 2, then 5. This runs while
    /// the single board is up, so First is that one.
    /// </summary>
    private IEnumerator<Wait> CheckRedMoonScore()
    {
        _jackpotsWon.Clear();
        decimal sum = 0;
        foreach (var coin in First.Grid.LockedByRows.Where(coin => coin.Symbol != RedMoon))
        {
            coin.Fire();
            _hub.flights.Send(_fire, coin.Node, _redMoonBar.Moon, FireTime);
            yield return FireTime;
            _redMoonBar.Burst(sum += Count(coin));
            Sounds.Play(SE.G010_SE_TitanexBlast);
            yield return BurstTime;
        }

        // If the reply leaves the worth out, MoonWorth is the bar's own amount, which already
        // equals the sum, and no warning comes.
        if (sum != MoonWorth)
        {
            World.Log.Warning("<color=red>紅月演出金額總和與Server金額總和不合，請確認</color>", this);
            World.Log.Warning($"the coins add up to {sum}, and the moon is worth {MoonWorth}", this);
        }

        _redMoonBar.Show(MoonWorth);
    }

    /// <summary>The board makes room, the second one comes out from behind it, and moons copy the coins to it one by one.</summary>
    private IEnumerator<Wait> ShowDouble()
    {
        // Both places must be taken before ShowVoltarisWheel swaps the boards and moves the bar,
        // since the glide starts from them.
        var (board, bar) = (Whereabouts(_single.Grid.Node), Whereabouts(_redMoonBar.Node));
        ShowVoltarisWheel(isDouble: true);
        // Pairs the coins of the same cell. ToList fixes the pairs now, as they are walked again
        // below.
        var copies = _first.Grid.Coins.Zip(_second.Grid.Coins).Where(pair => pair.First.IsLocked).ToList();
        copies.ForEach(pair => pair.Second.Node.Visible = false);
        Sounds.Play(SE.G010_SE_TitanexRiseup);
        // Both boards start from where the single one stood, so they seem to part from it.
        Array.ForEach(Boards, one => Glide(one.Board.Frame.Node.Parent!, one.Board.Grid.Node, board, RiseTime));
        Glide(_redMoonBar.Node, _redMoonBar.Node, bar, RiseTime);
        yield return RiseTime;
        Settle();
        foreach (var (coin, copy) in copies)
        {
            Sounds.Play(SE.G010_SE_C2Burst);
            _second.FireOf(copy).StartMoonFly(_hub.flights, coin);
            yield return .2f;
        }

        // The wait grows with the moons still in flight: for 4 coins the loop takes .8 seconds and
        // this 1.7.
        yield return .5f + .3f * copies.Count;
    }

    private IEnumerator<Wait> ScoreRedMoons()
    {
        _redMoonBar.Show(MoonWorth);
        // Unscored returns a finished list, so writing a worth on a moon does not disturb the
        // loop.
        foreach (var (board, moon) in Unscored())
        {
            Sounds.Play(SE.G010_SE_TitanexBlast);
            _hub.flights.Send(_fire, _redMoonBar.Moon, moon.Node, FireTime);
            yield return FireTime;
            ShowWorth(moon);
            board.FireOf(moon).PlayExplosionFx();
            yield return RedMoodResultWaitTime - FireTime;
        }
    }

    /// <summary>Red moons that bear no worth yet: the second board's row by row, then the first one's from the last that was added.</summary>
    private List<(G010_VoltarisCoinGroup Board, GridCoin Coin)> Unscored()
    {
        // Coins that are not in this list get index -1 and come last. The sort is stable, so they
        // keep their order by rows, which is why the second board stays row by row; coins added as
        // 0, 1, 2 come as 2, 1, 0.
        var added = (Info.VoltarisAddCoins?.Points ?? []).Select(point => First.Grid.At(point.X, point.Y)).ToList();
        return
        [
            .. from one in Boards
               from coin in one.Board.Grid.LockedByRows.OrderByDescending(coin => added.IndexOf(coin))
               where coin is { Symbol: RedMoon, Text: "" }
               select (one.Board, coin),
        ];
    }

    /// <summary>
    /// The text set here is what keeps a moon out of Unscored from then on.
    /// </summary>
    private void ShowWorth(GridCoin moon) => moon.Lock(RedMoon, MoonWorth, GameTool.ShortCoins(MoonWorth));
}
