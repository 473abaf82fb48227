/*
 * Plays the spins of one machine: StepOf picks the step for the current game, the step changes the
 * Round and the player's G001State, and Tell reports that state in the reply. A base spin can
 * start a free game with enough pigs, or, once the meter is full, the wheel or a super free game,
 * depending on the map. The starting spin sets Rounds and EachPig, the free spins use them, and
 * Collect ends the feature. Only strips and tables are kept here; whatever belongs to a player is
 * in the state.
 */
using System.Collections.Concurrent;
using System.Globalization;
using Booster = Pb.GsProtocol.PelloranExtraInfo.Types.EnumMapItemType;

namespace Kavora.Cluster.G001;

/// <summary>Pigs fill a meter that leads along a map, start free games and pay in them; a sixth reel drops jackpots.</summary>
internal sealed class G001Rules : GameRules<G001State>
{
    /// <summary>
    /// Used both as a symbol's id and as an index into the table's symbols, so the symbol with id 0
    /// must come first there.
    /// </summary>
    private const int Pig = 0;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int BoosterGames = 5;
    private const int BoosterPigs = 100;

    /// <summary>
    /// Begins with the blank, so that a drawn number is directly the index of its name.
    /// </summary>
    private static readonly string[] Jackpots = [JackpotNames.None, .. JackpotNames.All];

    private readonly G001Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;

    /// <summary>The strips of super free games, by the building and the boosters that change them.</summary>
    private readonly ConcurrentDictionary<(int Building, int Boosters), Strips> _superFreeStrips = new();

    public G001Rules(G001Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols);
        _baseStrips = new Strips(Weights(table.Symbols[Pig].Weight), Reels, Rows);
        // Free games differ from the base game only in the pig's weight.
        _freeStrips = new Strips(Weights(table.Free.PigWeight), Reels, Rows);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts enough pigs on the reels to start the free game"),
        new("extra", "more free games won by a free spin, 0 to 3"),
        new("jackpot", "0 none, 1 MINI, 2 MINOR, 3 MAJOR, 4 GRAND; in base and free spins"),
        new("pig", "what a pig of the base game carries, 0 the least to 8 the most"),
        new("meter", "1 fills the coin meter"),
        new("step", "the point of the map where the player stands, 0 to 17"),
        new("boosters", "the sum of the boosters won: 1 games, 2 coins, 4 reel, 8 row, 16 pigs"),
        new("wheel", "the map wheel's slot, 0 (the booster) to 11"),
    ];

    /// <summary>After a fast jackpot the client goes on showing the same spin, so its record stays as it is.</summary>
    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        if (kind != Gs.EnumCollectGameType.CollectPelloranFastjp)
        {
            base.Collect(round, kind);
        }
    }

    protected override Window FirstScreen(Round round)
    {
        var window = _baseStrips.Stop(round.Draws);
        // Called for the coins shown on the pigs; the sum is dropped, as this screen starts no
        // feature.
        LoadPigs(round, window, round.FeatureBet);
        return window;
    }

    protected override Action<Round, G001State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => SpinFree,
        Gs.EnumGameType.GameSuperfree => SpinSuperFree,
        Gs.EnumGameType.GameWheel => TurnWheel,
        _ => SpinBase,
    };

    protected override void Collect(Round round, G001State own, Gs.EnumCollectGameType kind)
    {
        // The wheel and the super free game are what a full meter leads to, so both move the map
        // on and take a step off the meter. A plain free game leaves map and meter alone.
        if (kind == Gs.EnumCollectGameType.CollectPelloranWheelBonus)
        {
            own.Map.OpenTreasury(withBooster: own.WheelSlot == 0);
            own.Meter = round.TakeStep(own.Meter, _table.Meter);
        }
        else if (round.Reply.CurrGame == Gs.EnumGameType.GameSuperfree)
        {
            own.Map.LeaveBuilding();
            own.Meter = round.TakeStep(own.Meter, _table.Meter);
        }

        // Without rounds, Tell leaves the free game's messages out of the next reply.
        own.Rounds = null;
        round.Reply.PelloranExtraInfo = null;
    }

    /// <summary>
    /// Goes by the game that comes next, not by the one just played: the spin that starts a free
    /// game already sends the free strips.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G001State own) => round.Next switch
    {
        Gs.EnumGameType.GameFree => _freeStrips.Tapes,
        Gs.EnumGameType.GameSuperfree => SuperFreeStrips(own.Map).Tapes,
        _ => _baseStrips.Tapes,
    };

    protected override void Tell(Round round, G001State own)
    {
        // The wheel and the jackpot have left their results on the reply. The message is built
        // anew here, so both must be carried over, with an empty text where no jackpot symbol was
        // set.
        var told = round.Reply.PelloranExtraInfo;
        var info = round.Reply.PelloranExtraInfo = new Gs.PelloranExtraInfo
        {
            ProgressCoins = round.ProgressOf(own.Meter, _table.Meter),
            MapInfo = new Gs.PelloranMap
            {
                MapStep = own.Map.Step,
                MapItem = own.Map.Boosters,
                MapAvgBetCoins = Coins.Text(own.Map.Bets.Or(round.FeatureBet)),
            },
            MapWheelInfo = told?.MapWheelInfo,
            FastjpWinSymbol = told?.FastjpWinSymbol ?? "",
        };
        if (own.Rounds is { } rounds)
        {
            // The base spin that starts a feature names the game to come; later spins name the one
            // being played. The screen is added only once a free spin has been played, since
            // before that it is still the base game's.
            var game = round.Playing == Gs.EnumGameType.GameBase ? round.Next : round.Playing;
            var screen = rounds.Played > 0 ? round.Reply.CurrReelScreenTable : null;
            info.FgCommonInfo = rounds.ToMessage(game, screen);
            info.FgExtraInfo = new Gs.PelloranFreeGameInfo { EachPigCoins = Coins.Text(own.EachPig) };
        }
    }

    private void SpinBase(Round round, G001State own)
    {
        // Comes first, so that forced values already count in this spin: a forced full meter can
        // start the map feature below.
        TakeForcedPlace(round, own);
        var window = _baseStrips.Stop(round.Draws);
        // Pigs are added before LoadPigs runs, so the added ones carry coins too and count in the
        // sum.
        if (round.Draws.Happens("free", oneIn: 0))
        {
            AddPigs(window);
        }

        decimal pigCoins = LoadPigs(round, window, round.Bet);
        round.Show(window);
        round.Pay(_pays.Find(window));
        bool countsForMap = round.Bet >= round.FeatureBet;
        if (countsForMap)
        {
            // Stops at the next step but never lowers the meter. With a step at 50, 48 and 5 pigs
            // give 50, while a meter already at 60 stays at 60. Bets below the feature bet add
            // neither pigs nor an entry to the map's bets.
            own.Meter = Math.Max(own.Meter, Math.Min(own.Meter + window.Count(Pig), round.NextStep(_table.Meter)));
            own.Map.Bets.Add(round.Bet);
        }

        // The free game goes first. A meter filled by the same spin is kept, so a later spin that
        // counts for the map can still start its feature.
        if (window.Count(Pig) >= _table.Free.Pigs)
        {
            StartFree(round, own, window, pigCoins);
        }
        else if (countsForMap && own.Meter >= round.NextStep(_table.Meter))
        {
            StartMapFeature(round, own);
        }

        DrawJackpot(round);
    }

    private void SpinFree(Round round, G001State own)
    {
        own.Rounds!.Begin();
        var window = StopFree(round, own, _freeStrips, round.Bet);
        // More games are written on a pig, so without a pig on the screen none are drawn.
        int extra = window.Count(Pig) > 0 ? round.Draws.Weighted("extra", _table.Free.ExtraWeights) : 0;
        own.Rounds.Extra = extra;
        PayPigs(round, window, own.EachPig, extra);
        DrawJackpot(round);
        GoOnOrEnd(round, own.Rounds);
    }

    private void SpinSuperFree(Round round, G001State own)
    {
        own.Rounds!.Begin();
        // The bets recorded on the map set the pay, not the current bet, which stands in only when
        // none are recorded.
        decimal bet = round.AtAverage(own.Map.Bets.Or(round.Bet));
        PayPigs(round, StopFree(round, own, SuperFreeStrips(own.Map), bet), own.EachPig, extra: 0, bet);
        GoOnOrEnd(round, own.Rounds);
    }

    private void TurnWheel(Round round, G001State own)
    {
        // Kept in the state because Collect needs it later to tell whether the booster was won.
        own.WheelSlot = round.Draws.Weighted("wheel", _table.Wheel.Weights);
        decimal bet = round.AtAverage(own.Map.Bets.Or(round.FeatureBet));
        // All slots are worked out, not just the winning one, because the reply lists what each
        // slot holds.
        decimal[] coins = [.. _table.Wheel.Odds.Select(odds => Coins.Times(bet, odds))];
        round.Reply.PelloranExtraInfo = new() { MapWheelInfo = new() { WinLocate = own.WheelSlot, BonusCoins = { coins.Select(Coins.Text) } } };
        round.Lead(Gs.EnumGameType.GameBase);
        round.Offer(Gs.EnumCollectGameType.CollectPelloranWheelBonus, coins[own.WheelSlot], paidApart: false);
    }

    private void StartFree(Round round, G001State own, Window window, decimal pigCoins)
    {
        own.Rounds = new FreeRounds { Total = _table.Free.Games };
        // Each pig pays the sum of all pigs that started the game: pigs with 100, 200 and 500
        // coins make it 800, so a free spin with two pigs pays 1600 for them.
        own.EachPig = pigCoins;
        round.Trigger(Gs.EnumGameType.GameFree, window.All(Pig));
        round.Lead(Gs.EnumGameType.GameFree);
    }

    private void StartMapFeature(Round round, G001State own)
    {
        if (!own.Map.IsBuildingAhead)
        {
            round.Lead(Gs.EnumGameType.GameWheel);
            return;
        }

        own.Rounds = new FreeRounds
        {
            Total = _table.SuperFree.Games + (own.Map.Has(Booster.Item5ExtraFg) ? BoosterGames : 0),
        };
        // Fixed here for the whole feature, and 0 when the map has no bets recorded.
        own.EachPig = own.Map.Bets.Or(0) * own.Map.PigTimes;
        round.Lead(Gs.EnumGameType.GameSuperfree);
    }

    /// <summary>Games in which no pig has come get one with their last spin.</summary>
    private static Window StopFree(Round round, G001State own, Strips strips, decimal bet)
    {
        Window window;
        do
        {
            // Draws whole windows until the rounds accept the pigs' win as a multiple of the bet:
            // two pigs at 800 on a bet of 400 make 4. The bet must not be 0, and the strips must
            // be able to give an accepted window, or the loop does not end.
            window = strips.Stop(round.Draws);
        }
        while (!own.Rounds!.Takes(window.Count(Pig) * own.EachPig / bet));
        return window;
    }

    private static void GoOnOrEnd(Round round, FreeRounds rounds)
    {
        if (rounds.IsOver)
        {
            round.EndFeature();
        }
    }

    /// <summary>The sixth reel. Its win is collected before anything else and paid apart.</summary>
    private void DrawJackpot(Round round)
    {
        // 0 is no win. Round.Jackpot counts from 0, hence the 1 taken off below: a drawn 4, GRAND,
        // is jackpot 3.
        int jackpot = round.Draws.Weighted("jackpot", _table.JackpotWeights);
        if (jackpot > 0)
        {
            round.Offer(Gs.EnumCollectGameType.CollectPelloranFastjp, round.Jackpot(jackpot - 1), paidApart: true);
            round.HitJackpot(round.Jackpot(jackpot - 1));
        }

        // Set without a win too, and replaces the whole message; Tell picks the symbol up from it.
        round.Reply.PelloranExtraInfo = new() { FastjpWinSymbol = Jackpots[jackpot] };
    }

    private void PayPigs(Round round, Window window, decimal each, int extra, decimal? bet = null)
    {
        foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Pig))
        {
            string more = extra > 0 ? $",\"FGExtra\":{extra.ToString(CultureInfo.InvariantCulture)}" : "";
            window.Load(reel, row, $"{{\"BonusCoins\":\"{Coins.Text(each)}\"{more}}}");
            round.WinUnsaid(each);
            // Only the first pig carries the extra games, so they are not announced once per pig.
            extra = 0;
        }

        round.Show(window);
        round.Pay(_pays.Find(window), bet);
    }

    /// <summary>Gives the pigs of the base game their coins; together they are what each pig of a free game pays.</summary>
    private decimal LoadPigs(Round round, Window window, decimal bet)
    {
        decimal sum = 0m;
        foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Pig))
        {
            // The number drawn from the weights is the index into the odds, so both lists must run
            // in parallel. Each pig is cut off to whole coins by itself: 25 at odds of 0.5 gives
            // 12.
            decimal coins = Coins.Times(bet, _table.PigOdds[round.Draws.Weighted("pig", _table.PigWeights)]);
            window.Load(reel, row, $"{{\"BonusCoins\":\"{Coins.Text(coins)}\"}}");
            sum += coins;
        }

        return sum;
    }

    private void AddPigs(Window window)
    {
        // Fills the middle row from the left. A reel with a pig there already adds none, and pigs
        // in other rows count as well. The five middle cells are sure to reach the goal only if it
        // is at most 5.
        for (int reel = 0; window.Count(Pig) < _table.Free.Pigs; reel++)
        {
            window[reel, Rows / 2] = Pig;
        }
    }

    private void TakeForcedPlace(Round round, G001State own)
    {
        // Only a missing value keeps the player's own, so a forced 0 is taken.
        own.Map.Step = round.Draws.Forced("step") ?? own.Map.Step;
        own.Map.Boosters = round.Draws.Forced("boosters") ?? own.Map.Boosters;
        if (round.Draws.Happens("meter", oneIn: 0))
        {
            own.Meter = round.NextStep(_table.Meter);
        }
    }

    /// <summary>Long strips, among which the booster's pigs are shared out.</summary>
    private Strips SuperFreeStrips(MapWalk map) => _superFreeStrips.GetOrAdd((map.Building, map.Boosters), _ => LaySuperFree(map));

    /// <summary>
    /// May depend on nothing of the map but its building and boosters, since the strips are cached
    /// under these two.
    /// </summary>
    private Strips LaySuperFree(MapWalk map)
    {
        int reels = Reels + (map.Has(Booster.ItemAdd1Reel) ? 1 : 0);
        int added = map.Has(Booster.ItemAdd100PigOnReels) ? BoosterPigs : 0;
        var (_, pigs, times) = _table.SuperFree;
        // Adding the reel's number before the division spreads the remainder over the last reels:
        // 100 pigs on 6 reels become 16, 16, 17, 17, 17 and 17, which is 100 again. On 5 reels
        // each gets 20, and without the booster 0.
        return new Strips(
            [.. Enumerable.Range(0, reels).Select(reel => Weights(pigs[map.Building] + ((added + reel) / reels), times))],
            Rows + (map.Has(Booster.ItemAdd1Row) ? 1 : 0));
    }

    /// <summary>
    /// The factor stretches every symbol except the pig, whose number is taken as given and so must
    /// already suit the longer strip.
    /// </summary>
    private (int Symbol, int Weight)[] Weights(int pigs, int times = 1) =>
        [.. _table.Symbols.Select(symbol => (symbol.Id, symbol.Id == Pig ? pigs : symbol.Weight * times))];
}
