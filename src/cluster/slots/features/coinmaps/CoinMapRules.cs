namespace Kavora.Cluster;

/// <summary>
/// Coins fill a meter that leads along a map of twenty points, or are locked on a board that spins again; scatters win free games. A machine
/// adds what its treasures are and what its reels do besides.
/// </summary>
internal abstract partial class CoinMapRules<TState> : GameRules<TState>
    where TState : CoinMapState, new()
{
    protected const int Scatter = 0;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int WildReel = 2;
    protected const int LastPoint = 20;

    protected static readonly int[] Buildings = [2, 7, 13, LastPoint];

    private readonly CoinMapTable _table;
    private readonly WayPays _pays;
    private readonly CoinMint _coins;
    private readonly int _wild;

    protected CoinMapRules(CoinMapTable table, int wild)
    {
        _table = table;
        _wild = wild;
        _pays = new WayPays(table.Symbols, wild);
        _coins = new CoinMint(table);
    }

    public override MachineFacts Facts => _table.Facts;

    protected static DrawInfo[] CoinMapDraws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three scatters on the reels; in the base game and in free games"),
        new("respin", "1 puts enough coins on the reels to start the respin"),
        new("coin", "the kind of a coin: 0 low, 1 high, 2 MINI, 3 MINOR, 4 MAJOR"),
        new("value", "what a coin is worth, 0 the least"),
        new("land", "how many coins land in a round of the respin, 0 to 9; all cells full win GRAND"),
        new("odds", "the wild's odds in a super free game, 0 the least"),
        new("meter", "1 fills the coin meter"),
        new("step", "the point of the map where the player stands, 0 to 19; buildings are 2, 7, 13 and 20"),
    ];

    /// <summary>What the points that are no buildings lead to.</summary>
    protected abstract Gs.EnumGameType Treasure { get; }

    /// <summary>What the buildings lead to.</summary>
    protected virtual Gs.EnumGameType Building => Gs.EnumGameType.GameSuperfree;

    protected CoinMint Mint => _coins;

    /// <summary>A coin that landed in the base game and carries the least.</summary>
    private int Coin => _table.Coins[0].Id;

    public override void Spin(Round round)
    {
        base.Spin(round);
        RepeatTrigger(round, Own(round));
    }

    protected override Window FirstScreen(Round round) => StripsOf(Gs.EnumGameType.GameBase).Stop(round.Draws);

    protected override Action<Round, TState> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameBase => SpinReels,
        Gs.EnumGameType.GameFree => SpinFree,
        Gs.EnumGameType.GameSuperfree => SpinSuperFree,
        _ => IsRespin(game) ? Respin : OpenTreasure,
    };

    protected override void Collect(Round round, TState own, Gs.EnumCollectGameType kind)
    {
        if (kind == Gs.EnumCollectGameType.CollectNone ? own.SuperFree is not null : kind != RespinCollect)
        {
            own.Bets = BetAverage.Of(MapBet(round));
        }

        if (kind == Gs.EnumCollectGameType.CollectNone && own.SuperFree is null)
        {
            own.Free = null;
        }
        else if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            own.SuperFree = null;
            own.MapStep %= LastPoint;
        }

        BeginNext(round, own);
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, TState own) => StripsOf(round.Next).Tapes;

    protected abstract Strips StripsOf(Gs.EnumGameType game);

    /// <summary>A spin of what a treasure has opened.</summary>
    protected abstract void OpenTreasure(Round round, TState own);

    /// <summary>What the wins of the respin are collected as.</summary>
    protected abstract Gs.EnumCollectGameType RespinCollect { get; }

    /// <summary>Shows what the reels have stopped on, and what becomes of it before it pays.</summary>
    protected virtual void Show(Round round, Window window) => round.Show(window);

    /// <summary>Whether a spin of this game belongs to the respin.</summary>
    protected virtual bool IsRespin(Gs.EnumGameType game) => game == Gs.EnumGameType.GameVoltaris;

    /// <summary>What the features of the map are played for: the average of the bets that have led to them.</summary>
    protected static decimal MapBet(Round round) => Own(round).Bets.Or(round.FeatureBet);

    /// <summary>Whether the coins of this spin count for meter and map.</summary>
    protected virtual bool FillsMeter(Round round) => round.Bet >= round.FeatureBet;

    /// <summary>Symbols that are no coins and fill the meter as well.</summary>
    protected virtual int FurtherForMeter(Window window) => 0;

    /// <summary>The building where the player stands, or the next one on his way; from 0.</summary>
    protected static int BuildingOf(TState own) => Array.FindIndex(Buildings, step => step >= own.MapStep);

    protected Gs.Progress ProgressOf(Round round, TState own) => round.ProgressOf(own.Meter, _table.Meter);

    /// <summary>The strips of a game in which some symbols have weights of their own. The first reel holds no wild.</summary>
    protected Strips Lay(Dictionary<int, int> ownWeights, Func<int, int>? stack = null) => LayReels(_ => ownWeights, stack);

    protected Strips LaySuperFree() => LaySuperFree(_table.SuperFreeWeights);

    protected Strips LaySuperFree(IReadOnlyList<IReadOnlyDictionary<int, int>> weights) => LayReels(reel => weights[reel % weights.Count]);

    private Strips LayReels(Func<int, IReadOnlyDictionary<int, int>> weightsOn, Func<int, int>? stack = null)
    {
        return new Strips(
            [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
                .Select(row => (row.Id, reel == 0 && row.Id == _wild ? 0 : weightsOn(reel).GetValueOrDefault(row.Id, row.Weight)))
                .ToArray())],
            Rows,
            stack);
    }

    private void SpinFree(Round round, TState own)
    {
        own.Free!.Begin();
        SpinReels(round, own);
    }

    /// <summary>A spin of the base game or of a free game.</summary>
    protected virtual void SpinReels(Round round, TState own)
    {
        own.Board = null;
        TakeForcedPlace(round, own);
        var window = StopReels(round, own);
        window.PutForced(round.Draws, "free", Scatter, _table.Free.Scatters, inMiddle: true);
        window.PutForced(round.Draws, "respin", Coin, _table.Respin.Coins, inMiddle: false);
        var coins = _coins.Load(round, window, round.Bet);
        Show(round, window);
        own.Rounds?.Keep(round);
        round.Pay(_pays.Find(window));
        if (coins.Count >= _table.Respin.Coins)
        {
            own.Ahead.Add(Gs.EnumGameType.GameVoltaris);
            own.Board = new CoinBoard { Cells = [.. window.Cells.Select(coins.GetValueOrDefault)], RoundsLeft = _table.Respin.Rounds };
        }

        if (FillsMeter(round))
        {
            own.Bets.Add(round.Bet);
            FillMeter(round, own, coins.Count + FurtherForMeter(window));
        }

        if (window.Count(Scatter) >= _table.Free.Scatters)
        {
            WinFreeGames(round, own, window);
        }

        BeginNext(round, own);
    }

    protected void FillMeter(Round round, TState own, int coins)
    {
        own.Meter += coins;
        if (own.Meter >= round.NextStep(_table.Meter))
        {
            own.Meter = round.TakeStep(own.Meter, _table.Meter);
            own.Ahead.Add(Buildings.Contains(own.MapStep + 1) ? Building : Treasure);
        }
    }

    protected virtual void Respin(Round round, TState own)
    {
        var board = own.Board!;
        _coins.Land(round, board);
        round.Reply.CurrReelScreenTable = CoinMint.Picture(board.Cells, Rows);
        if (board.IsOver)
        {
            decimal win = _coins.PayOut(round, board.Cells, board.IsFull);
            round.Lead(own.Next);
            round.Offer(RespinCollect, win, paidApart: false);
            round.Announce(win);
        }
    }

    protected void BeginNext(Round round, TState own)
    {
        var next = own.Next;
        round.Lead(next);
        if (own.Ahead.Count > 0)
        {
            own.Ahead.RemoveAt(0);
            Begin(next, own);
        }
        else if (next == Gs.EnumGameType.GameBase && own.Free is not null)
        {
            round.EndFeature();
        }
    }

    private void Begin(Gs.EnumGameType game, TState own)
    {
        if (game == Gs.EnumGameType.GameFree)
        {
            own.Free = new FreeRounds { Total = _table.Free.Games };
        }
        else if (!IsRespin(game))
        {
            own.MapStep++;
        }

        if (game == Gs.EnumGameType.GameSuperfree)
        {
            own.SuperFree = new FreeRounds { Total = _table.SuperFree.Games, LeastWin = _table.SuperFree.LeastWin[BuildingOf(own)] };
            own.WildOdds = 0;
        }
    }

    protected void TakeForcedPlace(Round round, TState own)
    {
        own.MapStep = round.Draws.Forced("step") ?? own.MapStep;
        if (round.Draws.Happens("meter", oneIn: 0))
        {
            own.Meter = round.NextStep(_table.Meter);
        }
    }
}
