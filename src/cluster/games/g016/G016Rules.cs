/*
 * Plays G016: base spins with coins, free games with cats, and a map of treasuries and buildings.
 * StepOf sends each request to SpinBase, SpinFree, OpenTreasury or Pick. SpinBase can win free
 * games and fill the meter in one spin; the map feature then ends in LeaveMap, which leads on to
 * the free games still waiting. Both kinds of spin turn the sixth reel before Pay, because the
 * multiplier is read from own.Fast. Way, Meter, Bets and Picks keep the map between requests.
 */
namespace Kavora.Cluster.G016;

/// <summary>
/// Coins fill a meter that leads along a map, and start free games in which every cat pays their sum. A sixth reel adds a jackpot, a
/// multiplier, or one more coin or cat.
/// </summary>
internal sealed class G016Rules : GameRules<G016State>
{
    private const int Coin = 0;
    private const int Cat = 1;
    private const int Reels = 5;
    private const int Rows = 3;
    /// <summary>
    /// Splits the values of own.Fast: below it nothing or a jackpot, at it one more coin or cat,
    /// above it a multiplier.
    /// </summary>
    private const int FastSymbol = 5;

    /// <summary>
    /// The entry for no jackpot comes first, so own.Fast from 0 to 4 can be used as the index.
    /// </summary>
    private static readonly string[] Jackpots = [JackpotNames.None, .. JackpotNames.All];
    private static readonly int[] Multipliers = [2, 3, 5];
    /// <summary>
    /// Points of the map counted from 1; the others are treasuries.
    /// </summary>
    private static readonly int[] Buildings = [2, 7, 13, 20];

    private readonly G016Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;

    public G016Rules(G016Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols);
        _baseStrips = new Strips([.. table.Symbols.Select(row => (row.Id, row.Weight))], Reels, Rows);
        // Free games have no coins, and their cats use a weight of their own.
        _freeStrips = new Strips(
            [.. table.Symbols.Where(row => row.Id != Coin).Select(row => (row.Id, row.Id == Cat ? table.Free.CatWeight : row.Weight))], Reels, Rows);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("fast", "the sixth reel: 0 nothing, 1 MINI to 4 GRAND, 5 a coin or cat, 6 x2, 7 x3, 8 x5"),
        new("free", "1 puts five coins on the reels"),
        new("games", "how many free games they win"),
        new("extra", "more free games won by the cats of a spin, 0 to 3"),
        new("coin", "what a coin carries, 0 the least to 6 the most"),
        new("meter", "1 fills the meter"),
        new("step", "the point of the map where the player stands, 0 to 19"),
        new("treasury", "what a treasury holds, 0 the least to 4 the most"),
        new("pick", "the same for each coin of a building"),
    ];

    protected override Window FirstScreen(Round round)
    {
        var window = _baseStrips.Stop(round.Draws);
        // Coins on the first screen show amounts at the feature bet; the returned list is not
        // needed as nothing is won.
        LoadCoins(round, window, round.FeatureBet);
        return window;
    }

    protected override Action<Round, G016State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => SpinFree,
        Gs.EnumGameType.GameWheel => OpenTreasury,
        Gs.EnumGameType.GamePick => Pick,
        _ => SpinBase,
    };

    /// <summary>
    /// Leaving a map feature starts a new average of bets but keeps Way. Collecting a jackpot of
    /// the sixth reel matches neither case and leaves the state alone.
    /// </summary>
    protected override void Collect(Round round, G016State own, Gs.EnumCollectGameType kind)
    {
        if (kind is Gs.EnumCollectGameType.CollectG016PickGame or Gs.EnumCollectGameType.CollectG016WheelGame)
        {
            (own.Picks, own.Bets) = (null, new BetAverage());
        }
        else if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            (own.Free, own.Fast) = (null, 0);
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G016State own) => (round.Next == Gs.EnumGameType.GameFree ? _freeStrips : _baseStrips).Tapes;

    protected override void Tell(Round round, G016State own)
    {
        // Adds up the coins broken so far: picks of 10, 20 and 30 with Picked at 2 give 30. It is
        // set first because WinCoins reads it below.
        round.Uncollected = own.Picks?.Take(own.Picked).Sum() ?? 0;
        // The history has one entry more than MapStep, for the start: a Way of 50 and 0 is told as
        // step 2 with 0, 50, 0.
        round.Reply.G016ExtraInfo = new Gs.G016ExtraInfo
        {
            FastGameList = new Gs.CommonFastGameList { List = { FastGame(own) } },
            FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree, Gs.ReelScreenTable.Parser.ParseFrom(own.Free.Screen)),
            FgExtraInfo = own.Free is null ? null : new Gs.G016FreeGameInfo { EachCatCoins = Coins.Text(own.EachCat) },
            ProgressCoins = round.ProgressOf(own.Meter, _table.Map.Meter),
            MapInfo = new Gs.G016Map
            {
                MapStep = own.Way.Count,
                MapAvgBetCoins = Coins.Text(AverageBet(round, own)),
                MapStepHistoryCoins = { own.Way.Prepend(0).Select(Coins.Text) },
            },
            PickInfo = own.Picks is not { } picks ? null : new Gs.G016Pick
            {
                AllCoins = { picks.Select(Coins.Text) },
                NowPickgameTimes = own.Picked,
                TotalPickgameTimes = picks.Count,
                WinCoins = Coins.Text(round.Uncollected),
            },
        };
    }

    /// <summary>
    /// Values 6, 7 and 8 give 2, 3 and 5; anything lower gives 1.
    /// </summary>
    private static int MultiplierOf(G016State own) => own.Fast > FastSymbol ? Multipliers[own.Fast - FastSymbol - 1] : 1;

    private static (int Reel, int Row)[] CellsOf(Window window, int symbol) => [.. window.Cells.Where(cell => window[cell.Reel, cell.Row] == symbol)];

    /// <summary>
    /// Builds the JSON text that a symbol carries; the doubled braces stand for single ones.
    /// </summary>
    private static string Carries(decimal coins, int extra = 0) =>
        FormattableString.Invariant($"{{\"FGExtra\":{extra},\"BonusCoins\":\"{Coins.Text(coins)}\"}}");

    /// <summary>
    /// Falls back to PickBet while picks are open, and to the feature bet if there is none.
    /// </summary>
    private static decimal AverageBet(Round round, G016State own) => own.Bets.Or((own.Picks is null ? null : own.PickBet) ?? round.FeatureBet);

    private static void LeaveMap(Round round, G016State own) => round.Lead(own.Free is null ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree);

    private void SpinBase(Round round, G016State own)
    {
        var window = _baseStrips.Stop(round.Draws);
        // Forced coins must be in place before LoadCoins, which gives each coin cell its amount.
        window.PutForced(round.Draws, "free", Coin, _table.Free.Coins, inMiddle: true);
        var coins = LoadCoins(round, window, round.Bet);
        TurnFastReel(round, own);
        // The sixth reel's coin counts like the others for the trigger, for EachCat and for the
        // meter.
        if (own.Fast == FastSymbol)
        {
            coins.Add(_table.Coin.Draw(round.Draws, "coin", round.Bet));
            own.FastExtra = Carries(coins[^1]);
        }

        Pay(round, own, window);
        if (coins.Count >= _table.Free.Coins)
        {
            own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? _table.Free.Games };
            // Coins of 10, 20, 30, 40 and 50 with x3 make every cat worth 450.
            own.EachCat = coins.Sum() * MultiplierOf(own);
            round.Trigger(Gs.EnumGameType.GameFree, window.All(Coin));
            round.Lead(Gs.EnumGameType.GameFree);
        }

        if (round.Bet >= round.FeatureBet)
        {
            FillMeter(round, own, coins.Count);
        }
    }

    /// <summary>Clients add what each cat carries to the spin's win by themselves; what a multiplier makes of it is told.</summary>
    private void SpinFree(Round round, G016State own)
    {
        var free = own.Free!;
        free.Begin();
        Window window;
        do
        {
            window = _freeStrips.Stop(round.Draws);
        }
        while (!free.Takes(_pays.Find(window).Sum(hit => hit.Odds) + (window.Count(Cat) * own.EachCat / round.Bet)));

        TurnFastReel(round, own);
        var cells = CellsOf(window, Cat);
        int cats = cells.Length + (own.Fast == FastSymbol ? 1 : 0);
        // Without a cat there is no draw and no extra game.
        free.Extra = cats > 0 ? round.Draws.Weighted("extra", _table.Free.ExtraWeights) : 0;
        for (int i = 0; i < cells.Length; i++)
        {
            // Only the first cat carries the extra games, so they are told once. If the reels show
            // none, the sixth reel's cat carries them.
            window.Load(cells[i].Reel, cells[i].Row, Carries(own.EachCat, i == 0 ? free.Extra : 0));
        }

        own.FastExtra = Carries(own.EachCat, cells.Length == 0 ? free.Extra : 0);
        Pay(round, own, window);
        round.WinUnsaid(cats * own.EachCat);
        // Adds only what the multiplier puts on top: 3 cats of 10 at x5 give 30 above and 120
        // here, 150 in all. Without a multiplier it adds 0.
        round.Win(cats * own.EachCat * (MultiplierOf(own) - 1));
        free.Keep(round);
        if (free.IsOver)
        {
            round.EndFeature();
        }
    }

    private void Pay(Round round, G016State own, Window window)
    {
        round.Show(window);
        round.Pay(_pays.Find(window), round.Bet * MultiplierOf(own));
    }

    /// <summary>
    /// Returns the amounts in the order of the cells, so callers can add them up or append the
    /// sixth reel's coin.
    /// </summary>
    private List<decimal> LoadCoins(Round round, Window window, decimal bet)
    {
        var coins = new List<decimal>();
        foreach (var (reel, row) in CellsOf(window, Coin))
        {
            coins.Add(_table.Coin.Draw(round.Draws, "coin", bet));
            window.Load(reel, row, Carries(coins[^1]));
        }

        return coins;
    }

    /// <summary>A jackpot is collected before anything else and paid apart.</summary>
    private void TurnFastReel(Round round, G016State own)
    {
        own.Fast = round.Draws.Weighted("fast", _table.FastWeights);
        if (own.Fast is > 0 and < FastSymbol)
        {
            // Jackpots count from 0 while own.Fast counts them from 1, so 4 asks for jackpot 3.
            round.Offer(Gs.EnumCollectGameType.CollectG016Fastjp, round.Jackpot(own.Fast - 1), paidApart: true);
            round.HitJackpot(round.Jackpot(own.Fast - 1));
        }
    }

    /// <summary>The meter stays full until its feature is played. A building is reached at once, a treasury with a spin of its own.</summary>
    private void FillMeter(Round round, G016State own, int coins)
    {
        var map = _table.Map;
        if (round.Draws.Forced("step") is { } step)
        {
            // A forced step rewrites the way with that many points, each holding the lowest
            // treasury prize.
            own.Way = [.. Enumerable.Repeat(round.Bet * map.Treasury.Odds[0], step)];
        }

        own.Bets.Add(round.Bet);
        int full = round.NextStep(map.Meter);
        // Coins beyond the end are lost: 95 and 8 more with a limit of 100 make 100. The outer Max
        // keeps the meter from falling if the limit is now below it.
        own.Meter = Math.Max(own.Meter, round.Draws.Happens("meter", oneIn: 0) ? full : Math.Min(own.Meter + coins, full));
        if (own.Meter < full)
        {
            return;
        }

        // The next point is one past those already on the way: after 1 point it is 2, a building;
        // after 2 it is 3, a treasury.
        int building = Array.IndexOf(Buildings, own.Way.Count + 1);
        round.Lead(building < 0 ? Gs.EnumGameType.GameWheel : Gs.EnumGameType.GamePick);
        if (building >= 0)
        {
            decimal bet = AverageBet(round, own);
            // All prizes are drawn now; Pick only uncovers them, so the order of breaking cannot
            // change the sum.
            own.Picks = [.. Enumerable.Range(0, map.Picks[building]).Select(_ => map.Pick[building].Draw(round.Draws, "pick", bet))];
            own.Picked = 0;
            // A building adds 0 to the way because it holds no treasury prize. The last one
            // empties it, and the map starts over.
            own.Way = building == Buildings.Length - 1 ? [] : [.. own.Way, 0];
        }
    }

    private void OpenTreasury(Round round, G016State own)
    {
        own.Way.Add(_table.Map.Treasury.Draw(round.Draws, "treasury", round.AtAverage(AverageBet(round, own))));
        // The step is taken only now, so until the treasury is opened the meter stays full.
        own.Meter = round.TakeStep(own.Meter, _table.Map.Meter);
        round.Offer(Gs.EnumCollectGameType.CollectG016WheelGame, own.Way[^1], paidApart: true);
        LeaveMap(round, own);
    }

    /// <summary>A request names the last coin that the player has broken; without a number it is the next one.</summary>
    private void Pick(Round round, G016State own)
    {
        int picked = round.Input.G016Input?.PickedRound ?? own.Picked + 1;
        // Several coins may be broken in one request: after pick 2 of 5, any number from 3 to 5 is
        // accepted, and 2 or 6 is refused.
        if (picked <= own.Picked || picked > own.Picks!.Count)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"Pick {picked} cannot follow pick {own.Picked}.");
        }

        // The meter is used up by the first pick alone, so this test must come before own.Picked
        // changes.
        if (own.Picked == 0)
        {
            own.Meter = round.TakeStep(own.Meter, _table.Map.Meter);
        }

        own.Picked = picked;
        round.AtAverage(AverageBet(round, own));
        // Nothing is offered before the last coin; then the sum of all of them is.
        if (picked == own.Picks.Count)
        {
            round.Offer(Gs.EnumCollectGameType.CollectG016PickGame, own.Picks.Sum(), paidApart: false);
            LeaveMap(round, own);
        }
    }

    /// <summary>
    /// FastExtra is read only for the value 5, so what it holds after other spins does not matter.
    /// </summary>
    private static Gs.CommonFastGame FastGame(G016State own) => own.Fast switch
    {
        < FastSymbol => new() { FastGameJp = new Gs.CommonFastJP { Jp = Jackpots[own.Fast] } },
        FastSymbol => new() { FastGameSymbol = new Gs.CommonFastSymbol { Symbol = new Gs.ReelSymbol { ExtraInfo = own.FastExtra } } },
        _ => new() { FastGameMultiple = new Gs.CommonFastMultiple { XOdds = (uint)MultiplierOf(own) } },
    };
}
