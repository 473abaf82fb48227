using System.Globalization;

namespace Kavora.Cluster.G007;

/// <summary>Coins fill a meter that leads along a map, or are locked on a board; in free games bubbles burst into other symbols.</summary>
internal sealed class G007Rules : GameRules
{
    private const int Scatter = 0;
    private const int Coin = 1;
    private const int Bubble = 2;
    private const int Wild = 3;
    private const int FirstHighCoin = 14;
    private const int FirstJackpotCoin = 15;
    private const int Grand = 3;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int WildReel = 2;
    private const int LastPoint = 20;

    private static readonly int[] Buildings = [2, 7, 13, LastPoint];

    private readonly G007Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _superFreeStrips;

    public G007Rules(G007Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _baseStrips = Lay(new() { [Bubble] = 0 });
        _freeStrips = Lay(new() { [Coin] = 0, [Scatter] = table.Free.ScatterWeight, [Bubble] = table.Free.BurstWeight });
        _superFreeStrips = Lay(new() { [Coin] = 0, [Scatter] = 0, [Bubble] = table.SuperFree.BurstWeight });
    }

    public override int Id => 7;

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three scatters on the reels; in the base game and in free games"),
        new("respin", "1 puts enough coins on the reels to start the respin"),
        new("coin", "the kind of a coin: 0 low, 1 high, 2 MINI, 3 MINOR, 4 MAJOR"),
        new("value", "what a coin is worth, 0 the least"),
        new("land", "how many coins land in a round of the respin, 0 to 9; all cells full win GRAND"),
        new("burst", "what the bubbles of a free game become, 0 octopus to 9 ten"),
        new("odds", "the wild's odds in a super free game, 0 the least to 4"),
        new("meter", "1 fills the coin meter"),
        new("step", "the point of the map where the player stands, 0 to 19; buildings are 2, 7, 13 and 20"),
        new("wheel", "the map wheel's segment, 0 to 9; the last one wins them all"),
    ];

    public override void Open(Round round)
    {
        var window = _baseStrips.Stop(round.Draws);
        LoadCoins(round, window, round.FeatureBet);
        round.Show(window);
        round.Give(_baseStrips);
        Tell(round);
    }

    public override void Spin(Round round)
    {
        switch (round.Playing)
        {
            case Gs.EnumGameType.GameFree:
                SpinFree(round);
                break;
            case Gs.EnumGameType.GameSuperfree:
                SpinSuperFree(round);
                break;
            case Gs.EnumGameType.GameWheel:
                TurnWheel(round);
                break;
            case Gs.EnumGameType.GameVoltaris:
                Respin(round);
                break;
            default:
                SpinBase(round);
                break;
        }

        round.Give(round.Next switch
        {
            Gs.EnumGameType.GameFree => _freeStrips,
            Gs.EnumGameType.GameSuperfree => _superFreeStrips,
            _ => _baseStrips,
        });
    }

    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        var own = round.Own<G007State>();
        own.Rounds = null;
        own.Board = null;
        if (own.MapStep == LastPoint && round.Reply.CurrGame == Gs.EnumGameType.GameSuperfree)
        {
            own.MapStep = 0;
        }

        BeginNext(round, own);
        Tell(round);
    }

    private void SpinBase(Round round)
    {
        var own = round.Own<G007State>();
        TakeForcedPlace(round.Draws, own);
        var window = _baseStrips.Stop(round.Draws);
        PutForced(round.Draws, window, "free", Scatter, _table.Free.Scatters);
        PutForced(round.Draws, window, "respin", Coin, _table.Respin.Coins);
        var coins = LoadCoins(round, window, round.Bet);
        round.Show(window);
        round.Pay(_pays.Find(window));

        own.Ahead.Clear();
        if (coins.Count >= _table.Respin.Coins)
        {
            own.Ahead.Add(Gs.EnumGameType.GameVoltaris);
            own.Board = new CoinBoard { Cells = [.. window.Cells.Select(coins.GetValueOrDefault)], RoundsLeft = _table.Respin.Rounds };
        }

        if (round.Bet >= round.FeatureBet)
        {
            own.Meter += coins.Count;
            if (own.Meter >= _table.Meter)
            {
                own.Meter -= _table.Meter;
                own.Ahead.Add(Buildings.Contains(own.MapStep + 1) ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameWheel);
            }
        }

        if (window.Count(Scatter) >= _table.Free.Scatters)
        {
            own.Ahead.Add(Gs.EnumGameType.GameFree);
            PayScatters(round, window, isTold: own.Ahead.Count > 1);
        }

        BeginNext(round, own);
        Tell(round);
    }

    private void SpinFree(Round round)
    {
        var own = round.Own<G007State>();
        own.Rounds!.Begin();
        var window = _freeStrips.Stop(round.Draws);
        PutForced(round.Draws, window, "free", Scatter, _table.Free.Scatters);
        Burst(round, window);
        round.Pay(_pays.Find(window));
        if (window.Count(Scatter) >= _table.Free.Scatters)
        {
            own.Rounds.Extra = _table.Free.MoreGames;
            PayScatters(round, window, isTold: false);
        }

        EndWhenOver(round, own);
        Tell(round);
    }

    private void SpinSuperFree(Round round)
    {
        var own = round.Own<G007State>();
        own.Rounds!.Begin();
        var window = _superFreeStrips.Stop(round.Draws);
        for (var row = 0; row < Rows; row++)
        {
            window[WildReel, row] = Wild;
        }

        Burst(round, window);
        var building = Array.IndexOf(Buildings, own.MapStep);
        var odds = _table.SuperFree.WildOdds[round.Draws.Weighted("odds", _table.SuperFree.Weights[building])];
        round.Pay([.. _pays.Find(window).Select(hit => hit with { Odds = hit.Odds * odds })]);
        EndWhenOver(round, own);
        Tell(round);
        round.Reply.G007ExtraInfo.SfgWildOdds = odds;
    }

    private void TurnWheel(Round round)
    {
        var own = round.Own<G007State>();
        var coins = _table.Wheel.Odds.Select(odds => Coins.Times(round.Bet, odds)).ToArray();
        var segment = round.Draws.Weighted("wheel", _table.Wheel.Weights);
        var isAll = segment == coins.Length;
        round.Lead(Next(own));
        round.Offer(Gs.EnumCollectGameType.CollectG007WheelMini, isAll ? coins.Sum() : coins[segment], paidApart: false);
        Tell(round);
        var wheel = new Gs.G007MapWheelInfo { WinLocate = segment, IsWinAll = isAll };
        wheel.BonusCoins.Add(coins.Select(Coins.Text));
        round.Reply.G007ExtraInfo.MapWheelInfo = wheel;
    }

    private void Respin(Round round)
    {
        var own = round.Own<G007State>();
        var board = own.Board!;
        board.Land(DrawLanding(round, board), _table.Respin.Rounds);
        round.Reply.CurrReelScreenTable = Picture(board);
        if (board.IsOver)
        {
            var win = WinOf(round, board);
            round.Lead(Next(own));
            round.Offer(Gs.EnumCollectGameType.CollectG007Voltaris, win, paidApart: false);
            round.Announce(win);
        }

        Tell(round);
    }

    /// <summary>Bubbles become one symbol. The reels stop on the picture before, and wins count on the one after.</summary>
    private void Burst(Round round, Window window)
    {
        round.Reply.CurrReelScreenInitTable = window.ToMessage().Clone();
        var paying = _table.Symbols.Where(symbol => symbol.Pays is not null).ToArray();
        var symbol = paying[round.Draws.Weighted("burst", [.. paying.Select(row => row.Weight)])].Id;
        foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Bubble))
        {
            window[reel, row] = symbol;
        }

        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
        round.Show(window);
    }

    private void EndWhenOver(Round round, G007State own)
    {
        if (own.Rounds!.IsOver)
        {
            round.EndFeature();
            round.Lead(Next(own));
        }
    }

    /// <summary>Clients add the scatters' pay themselves when the free game follows at once.</summary>
    private void PayScatters(Round round, Window window, bool isTold)
    {
        var cells = window.Cells.Where(cell => window[cell.Reel, cell.Row] == Scatter).ToArray();
        var trigger = new Gs.WinScreenTable();
        trigger.Points.Add(cells.Select(cell => window.Point(cell.Reel, cell.Row)));
        var pays = _table.Free.ScatterPays;
        var coins = Coins.Times(round.Bet, pays[Math.Min(cells.Length - _table.Free.Scatters, pays.Count - 1)]);
        round.Trigger(Gs.EnumGameType.GameFree, trigger, coins);
        if (isTold)
        {
            round.Win(coins);
        }
        else
        {
            round.WinUnsaid(coins);
        }
    }

    /// <summary>Gives every coin on the reels its kind's worth. The draw "coin" may turn a coin into another kind.</summary>
    private Dictionary<(int Reel, int Row), LockedCoin> LoadCoins(Round round, Window window, decimal bet)
    {
        var coins = new Dictionary<(int Reel, int Row), LockedCoin>();
        foreach (var cell in window.Cells.Where(cell => IsCoin(window[cell.Reel, cell.Row])).ToArray())
        {
            var coin = DrawCoin(round, bet);
            window[cell.Reel, cell.Row] = coin.Symbol;
            window.Load(cell.Reel, cell.Row, Extra(coin));
            coins[cell] = coin;
        }

        return coins;
    }

    private LockedCoin DrawCoin(Round round, decimal bet)
    {
        var kind = _table.Coins[round.Draws.Weighted("coin", [.. _table.Coins.Select(row => row.Weight)])];
        var coins = kind.Odds is { } odds
            ? Coins.Times(bet, odds[round.Draws.Weighted("value", kind.OddsWeights!)])
            : round.Jackpot(kind.Id - FirstJackpotCoin);
        return new LockedCoin(kind.Id, coins);
    }

    private Dictionary<int, LockedCoin> DrawLanding(Round round, CoinBoard board)
    {
        var empty = board.Empty;
        var count = Forced(round.Draws, "land") ?? empty.Count(_ => round.Draws.Happens("lands here", _table.Respin.LandsOneIn));
        var landed = new Dictionary<int, LockedCoin>();
        for (var i = 0; i < count && empty.Count > 0; i++)
        {
            var place = round.Draws.Number("cell", empty.Count);
            landed[empty[place]] = DrawCoin(round, round.Bet);
            empty.RemoveAt(place);
        }

        return landed;
    }

    /// <summary>The first jackpot coin of a kind wins the grown jackpot, each further one its base.</summary>
    private decimal WinOf(Round round, CoinBoard board)
    {
        var win = board.IsFull ? round.Jackpot(Grand) : 0;
        foreach (var kind in board.Cells.OfType<LockedCoin>().GroupBy(coin => coin.Symbol))
        {
            var jackpot = kind.Key - FirstJackpotCoin;
            win += jackpot < 0
                ? kind.Sum(coin => coin.Coins)
                : round.Jackpot(jackpot) + ((kind.Count() - 1) * JackpotBase(round, jackpot));
        }

        return win;
    }

    private decimal JackpotBase(Round round, int jackpot) => Coins.Times(round.Bet, Facts.Jackpots[jackpot]);

    private static Gs.ReelScreenTable Picture(CoinBoard board)
    {
        var picture = new Gs.ReelScreenTable();
        foreach (var column in board.Cells.Chunk(Rows))
        {
            var screen = new Gs.ReelScreen();
            screen.Symbols.Add(column.Select(coin => coin is null
                ? new Gs.ReelSymbol { Id = -1 }
                : new Gs.ReelSymbol { Id = coin.Symbol, ExtraInfo = Extra(coin) }));
            picture.Screens.Add(screen);
        }

        return picture;
    }

    private static string Extra(LockedCoin coin) => $"{{\"Coins\":\"{Coins.Text(coin.Coins)}\"}}";

    private static bool IsCoin(int symbol) => symbol is Coin or >= FirstHighCoin;

    private static Gs.EnumGameType Next(G007State own) => own.Ahead.Count > 0 ? own.Ahead[0] : Gs.EnumGameType.GameBase;

    private void BeginNext(Round round, G007State own)
    {
        var next = Next(own);
        round.Lead(next);
        if (next == Gs.EnumGameType.GameBase)
        {
            return;
        }

        own.Ahead.RemoveAt(0);
        if (next is Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuperfree)
        {
            own.MapStep++;
        }

        own.Rounds = next switch
        {
            Gs.EnumGameType.GameFree => new FreeRounds { Total = _table.Free.Games },
            Gs.EnumGameType.GameSuperfree => new FreeRounds { Total = _table.SuperFree.Games },
            _ => null,
        };
    }

    private void TakeForcedPlace(Draws draws, G007State own)
    {
        own.MapStep = Forced(draws, "step") ?? own.MapStep;
        if (draws.Happens("meter", oneIn: 0))
        {
            own.Meter = _table.Meter;
        }
    }

    private static void PutForced(Draws draws, Window window, string draw, int symbol, int count)
    {
        if (!draws.Happens(draw, oneIn: 0))
        {
            return;
        }

        // Scatters go from the left in the middle row, coins fill the outer rows, so that both can be forced at once.
        var cells = window.Cells.Where(cell => cell.Row == 1 == (symbol == Scatter)).Take(count);
        foreach (var (reel, row) in cells)
        {
            window[reel, row] = symbol;
        }
    }

    private static int? Forced(Draws draws, string name)
    {
        return draws.Text(name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : null;
    }

    private Strips Lay(Dictionary<int, int> ownWeights)
    {
        return new Strips(
            [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
                .Select(row => (row.Id, reel == 0 && row.Id == Wild ? 0 : ownWeights.GetValueOrDefault(row.Id, row.Weight)))
                .ToArray())],
            Rows);
    }

    /// <summary>The machine's own record, whole in every reply.</summary>
    private void Tell(Round round)
    {
        var own = round.Own<G007State>();
        var info = new Gs.G007ExtraInfo
        {
            Progress = new Gs.Progress { Current = own.Meter, Max = _table.Meter },
            MapInfo = new Gs.G007Map { MapStep = own.MapStep },
        };
        if (own.Rounds is { } rounds)
        {
            var isRunning = rounds.Played > 0;
            info.FgCommonInfo = rounds.ToMessage(
                isRunning ? round.Playing : round.Next,
                isRunning ? round.Reply.CurrReelScreenTable : round.BaseScreen);
        }

        if (own.Board is { } board)
        {
            info.VoltarisRemainRound = board.HasSpun ? board.RoundsLeft : 0;
            info.IsJpGrand = board.IsFull;
            info.JpBaseEachPrize.Add(Enumerable.Range(0, Facts.Jackpots.Count).Select(i => Coins.Text(JackpotBase(round, i))));
            info.JpRandEachPrize.Add(Enumerable.Range(0, Facts.Jackpots.Count).Select(i => Coins.Text(round.Jackpot(i))));
        }

        round.Reply.G007ExtraInfo = info;
    }
}
