/*
 * Plays a slot machine whose paid spins can lead to a jackpot wheel or to a bonus for a full word
 * map. SpinBase looks for three books first and scatters letters only without them. TurnWheel then
 * pays a jackpot or starts the free games of SpinFree, where collected flowers open more sets of
 * reels. A full map goes to PayLetters, which pays the letters and draws a MushroomField that Pick
 * plays to its end. G033State carries the map, the average bet and the running feature from one
 * request to the next.
 */
namespace Kavora.Cluster.G033;

/// <summary>Spell books win a wheel of jackpots and free games, in which flowers open further sets of reels. A full word map wins a pick bonus.</summary>
internal sealed class G033Rules : GameRules<G033State>
{
    private const int Book = 1;
    private const int Flower = 2;
    private const int Wild = 3;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int Hidden = 3;
    private const int BooksForWheel = 3;
    private const int LeastSets = 2;
    private const int MostSets = 4;

    /// <summary>Two machines open a set of reels each; the last one gives games alone.</summary>
    private const int Machines = 3;
    private const int FlowersAMachine = 10;

    private readonly G033Table _table;
    private readonly LinePays _pays;
    private readonly WordMap _map;
    private readonly Strips _baseStrips;
    private readonly Strips _lowBetStrips;
    private readonly Strips _freeStrips;

    public G033Rules(G033Table table)
    {
        _table = table;
        _pays = new LinePays(table.Symbols, table.Lines, Wild);
        _map = new WordMap(table.Letters);
        _baseStrips = Lay(symbol => symbol.Weight);
        // Differs from the base strips in the weight of the wild alone; SpinBase uses it for bets
        // that do not count for the word map.
        _lowBetStrips = Lay(symbol => symbol.Id == Wild ? table.LowBetWildWeight : symbol.Weight);
        // Books get weight 0, so no free spin can win the wheel again.
        _freeStrips = Lay(symbol => symbol.Id switch
        {
            Book => 0,
            Flower => table.Free.FlowerWeight,
            Wild => table.Free.WildWeight,
            _ => symbol.Weight,
        });
        // Only these strips are decorated, as letters are scattered only on spins that use them.
        _map.Decorate(_baseStrips);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("books", "1 puts three spell books on the reels"),
        new("wheel", "the slice that the wheel stops on: 0 GRAND, 2 MINI, 4 MINOR, 6 MAJOR; the odd ones win free games"),
        new("games", "how many free games are won"),
        new("flowers", "how many flowers a free spin shows"),
        new("letters", "how many letters a paid spin shows, from the map's first on; 13 fill it"),
        new("find", "what the next pick finds: 0 a skull, 1 a level-up, 2 a butterfly"),
        new("rung", "the rung that a butterfly wins"),
    ];

    /// <summary>The letters' win leads straight on to the picks, so the record stays as it is, and it is celebrated with theirs.</summary>
    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        // The field drawn with the letters must outlast this collection, since Pick plays on it
        // next; the other Collect would clear it.
        if (kind == Gs.EnumCollectGameType.CollectG033WheelExtrawords)
        {
            round.Celebrated = 0;
        }
        else
        {
            base.Collect(round, kind);
        }
    }

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G033State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameBase => SpinBase,
        Gs.EnumGameType.GameWheel => TurnWheel,
        Gs.EnumGameType.GameWheelExtrawords => PayLetters,
        Gs.EnumGameType.GameWheelStep => Pick,
        _ => SpinFree,
    };

    /// <summary>The board of the picks tells all that the round has won, and so does what is celebrated after it.</summary>
    protected override void Collect(Round round, G033State own, Gs.EnumCollectGameType kind)
    {
        // Has to be read before the next line clears the field. Without a field it is null.
        round.Celebrated = own.Field is null ? null : round.Total;
        (own.Free, own.Field) = (null, null);
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G033State own) => (round.Next == Gs.EnumGameType.GameFree ? _freeStrips : _baseStrips).Tapes;

    protected override void Tell(Round round, G033State own)
    {
        // During the bonus, jackpots are told for the average bet it is played at, not for the bet
        // of the round.
        decimal bet = own.Field is null ? round.Bet : own.FieldBet;
        round.Reply.ProgressScreenList = _map.ToMessage(own);
        round.Reply.G033ExtraInfo = new Gs.G033ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree, null),
            MapGameAvgbet = Coins.Text(own.Field is null ? 0 : own.FieldBet),
            JpBaseEachPrize = { Coins.Texts(bet, Facts.Jackpots) },
            JpRandEachPrize = { Coins.Texts(bet, round.Jackpots) },
            WheelStepInfo = own.Field?.ToMessage(),
            WheelCollectCoins = Coins.Text(own.Field?.Win ?? 0),
        };
        if (own.Free is not null)
        {
            TellMachines(round.Reply, own.Flowers);
        }
    }

    /// <summary>
    /// Capped at three, so flowers beyond 30 fill nothing more: 29 give 2, and 30 or 45 give 3.
    /// </summary>
    private static int FullMachines(int flowers) => Math.Min(Machines, flowers / FlowersAMachine);

    /// <summary>
    /// Up to 9 flowers play 2 sets, 10 to 19 play 3, and from 20 on it is 4; the third machine
    /// opens none.
    /// </summary>
    private static int SetsFor(int flowers) => Math.Min(MostSets, LeastSets + FullMachines(flowers));

    /// <summary>The word map begins anew once its bonus has begun.</summary>
    private static void Pick(Round round, G033State own)
    {
        var field = own.Field!;
        // Uses the bet kept in FieldBet, because the line below wipes the average it came from.
        // The wipe is repeated at each pick and changes nothing after the first.
        round.AtAverage(own.FieldBet);
        (own.Letters, own.Bets) = ([], new BetAverage());
        // Missing input counts as an empty list: the first request just opens the field, and a
        // later one takes the first mushroom left.
        field.Pick(round.Input.G033Input?.ClientClickedPosList ?? []);
        // Win includes the marker's rung only once the field is over, so it is offered here and
        // not earlier.
        if (field.IsOver)
        {
            round.Lead(Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectG033WheelStep, field.Win, paidApart: false);
        }
    }

    private static void TellMachines(Gs.APISpinResponse reply, int flowers)
    {
        reply.SumSymbolCountMap[Flower] = flowers;
        // Section 0 is never locked, 1 opens at 10 flowers and 2 at 20: with 12 flowers there are
        // 3 sets, and only 2 + 2 > 3 is locked.
        reply.SectionTbl = new() { End = { Enumerable.Range(0, Machines).Select(i => new Gs.Section { Idx = i, Lock = LeastSets + i > SetsFor(flowers) }) } };
        // One range more than there are machines: 0 to 9, 10 to 19, 20 to 29 and 30 to 39.
        reply.SymbolCollectList = new()
        {
            List = { Enumerable.Range(0, Machines + 1).Select(i => new Gs.SymbolCollect { MinCount = i * FlowersAMachine, MaxCount = ((i + 1) * FlowersAMachine) - 1 }) },
        };
    }

    private static void ForceFlowers(Draws draws, Window[] sets)
    {
        if (draws.Forced("flowers") is not { } count)
        {
            return;
        }

        // Goes through all sets for one cell before the next cell, which spreads the flowers: 3
        // over two sets take the first cell of both and the second cell of the first.
        foreach (var (i, (set, (reel, row))) in sets[0].Cells.SelectMany(cell => sets.Select(set => (set, cell))).Index())
        {
            // Flowers drawn beyond the forced count turn into wilds, so that they are not counted.
            set[reel, row] = i < count ? Flower : set[reel, row] == Flower ? Wild : set[reel, row];
        }
    }

    /// <summary>
    /// Whatever the weight rule says, wilds get weight 0 on the first reel.
    /// </summary>
    private Strips Lay(Func<SymbolRow, int> weight) => new(
        [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols.Select(row => (row.Id, reel == 0 && row.Id == Wild ? 0 : weight(row))).ToArray())],
        Rows,
        hidden: Hidden);

    /// <summary>A spin wins one feature at most, so one that wins the wheel has no letters.</summary>
    private void SpinBase(Round round, G033State own)
    {
        var window = (WordMap.CountsFor(round) ? _baseStrips : _lowBetStrips).Stop(round.Draws);
        window.PutForced(round.Draws, "books", Book, BooksForWheel, inMiddle: true);
        // Kept in the state because the wheel turns in a later request, where TurnWheel compares
        // the level it hits with this count.
        own.OpenJackpots = JackpotsOpenedBy(round);
        // The order matters: Scatter is not called on a spin that wins the wheel, so such a spin
        // leaves the map as it was.
        if (window.Count(Book) >= BooksForWheel)
        {
            round.TellHit(round.Playing, Gs.EnumGameType.GameWheel, window.All(Book).Points);
            round.Lead(Gs.EnumGameType.GameWheel);
        }
        else if (WordMap.CountsFor(round) && _map.Scatter(round, window, own))
        {
            round.Lead(Gs.EnumGameType.GameWheelExtrawords);
        }

        round.Show(window);
        round.Pay(_pays.Find(window));
    }

    /// <summary>A locked jackpot pays what it starts from, without its growth.</summary>
    private void TurnWheel(Round round, G033State own)
    {
        int hit = round.Draws.Hit("wheel", _table.Wheel);
        var wheel = _table.Wheel.ToMessage(round, hit);
        round.Reply.WheelGameList.Add(wheel);
        // A slice without a jackpot wins free games, and the flowers start again from 0.
        if (_table.Wheel[hit].Jackpot is not { } level)
        {
            (own.Free, own.Flowers) = (new FreeRounds { Total = round.Draws.Forced("games") ?? _table.Free.Games }, 0);
            round.Lead(Gs.EnumGameType.GameFree);
            return;
        }

        // Levels count from 0, so with 2 open jackpots levels 0 and 1 pay the grown amount and the
        // rest the bet times their starting odds.
        decimal coins = level < own.OpenJackpots ? round.Jackpot(level) : Coins.Times(round.Bet, Facts.Jackpots[level]);
        // The message was built before the amount was known, so it gets the coins that are offered
        // below.
        wheel.SumPrize[0].Jp.Coins = Coins.Text(coins);
        round.Lead(Gs.EnumGameType.GameBase);
        round.Offer(Gs.EnumCollectGameType.CollectG033WheelJp, coins, paidApart: false);
        round.HitJackpot(coins);
    }

    /// <summary>These letters and the bonus are paid by the average of the bets that brought them.</summary>
    private void PayLetters(Round round, G033State own)
    {
        decimal bet = round.AtAverage(own.Bets.Or(round.Bet));
        // Adds up hits, not places: 13 places of which two were hit twice make 15 letters, and
        // each is paid.
        int letters = own.Letters.Values.Sum();
        decimal coins = Coins.Times(bet, letters * _table.Letters.Odds);
        (own.Field, own.FieldBet) = (MushroomField.Draw(round.Draws, _table.Ladder, bet), bet);
        var wheel = own.Field.ToWheel();
        wheel.SumPrize.Add([new() { Coins = new() { Coin = Coins.Text(coins) } }, new() { XOdds = new() { XOdds = (uint)letters } }]);
        round.Reply.WheelGameList.Add(wheel);
        round.Lead(Gs.EnumGameType.GameWheelStep);
        round.Offer(Gs.EnumCollectGameType.CollectG033WheelExtrawords, coins, paidApart: false);
    }

    private void SpinFree(Round round, G033State own)
    {
        var free = own.Free!;
        // The count before the spin decides how many sets it plays; flowers that land now open
        // sets from the next spin on.
        int before = own.Flowers;
        free.Begin();
        Window[] sets;
        do
        {
            // The wins of all sets are judged together, and a refusal draws every set anew.
            sets = [.. Enumerable.Range(0, SetsFor(before)).Select(_ => _freeStrips.Stop(round.Draws))];
        }
        while (!free.Takes(sets.SelectMany(_pays.Find)));

        // Comes after the loop, which would replace forced flowers, and before they are counted
        // and the sets are paid.
        ForceFlowers(round.Draws, sets);
        own.Flowers += sets.Sum(set => set.Count(Flower));
        round.Reply.ScreenChildList = ChildScreens.Pay(round, sets, _pays.Find);
        // Only machines filled by this spin count: going from 18 to 31 flowers fills 3 - 1 = 2 and
        // gives MoreGames twice.
        free.Extra = (FullMachines(own.Flowers) - FullMachines(before)) * _table.Free.MoreGames;
        if (free.Extra > 0)
        {
            var hit = new Gs.CommonHit { HitType = Gs.EnumHitType.HitBase, HitBase = new() { AddRound = free.Extra } };
            round.Reply.LastHitGameRec[(int)round.Playing] = new() { MaxRound = (uint)free.Total, RoundHit = new() { List = { hit } } };
        }

        if (free.IsOver)
        {
            round.EndFeature();
        }
    }
}
