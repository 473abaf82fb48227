/*
 * Plays a spin by the method that StepOf picks for the game: base, free, super free or classic.
 * The first three share PlayReels, which stops a window, lets the imp change it and pays its ways;
 * free and super free spins then book their games in Count. FillMeter is the way onto the map: it
 * moves Step, fixes MapBet and leads to a classic machine or a house, and LeaveMap leads back.
 * G023State carries this progress between requests, and Collect clears what is finished. StopReels
 * starts a new G023ExtraInfo, so anything a spin adds to it has to come later.
 */
using static Kavora.Cluster.G023.ImpTricks;

namespace Kavora.Cluster.G023;

/// <summary>
/// An imp makes wilds, wilds fill a meter that leads along a map of classic machines and super free games, gates win free games, and a
/// sixth reel drops jackpots.
/// </summary>
internal sealed class G023Rules : GameRules<G023State>
{
    private const int Reels = 5;
    private const int Rows = 3;
    private const int MiddleReel = 2;
    private const int ScattersToWin = 3;

    /// <summary>
    /// None stands at 0, so own.Jackpot is an index here, while the prizes start at the first
    /// jackpot and need one less.
    /// </summary>
    private static readonly string[] Jackpots = [JackpotNames.None, .. JackpotNames.All];
    /// <summary>
    /// The points with super free games, in the same order as the table's Houses. The last is also
    /// the length of the map, by which Step is wrapped.
    /// </summary>
    private static readonly int[] Houses = [2, 7, 13, 20];

    /// <summary>Bars, cherries, bell, sevens, and at last the flame that clients show in three colours.</summary>
    private static readonly int[] ClassicSymbols = [6, 5, 4, 7, 8, 2, 1, 3, 20];

    private readonly G023Table _table;
    private readonly WayPays _pays;
    private readonly Strips _strips;
    private readonly Strips _superStrips;
    private readonly ClassicReels _classic;
    private readonly ImpTricks _tricks;

    public G023Rules(G023Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _strips = new Strips([.. table.Symbols.Select(row => (row.Id, row.Weight))], Reels, Rows);
        // Each reel has its own weights, and the sets repeat when there are fewer than reels. A
        // symbol that a set leaves out keeps its weight from the base game.
        _superStrips = new Strips(
            [.. Enumerable.Range(0, Reels).Select(reel => table.Symbols
                .Select(row => (row.Id, table.Map.SuperWeights[reel % table.Map.SuperWeights.Count].GetValueOrDefault(row.Id, row.Weight)))
                .ToArray())],
            Rows);
        _classic = new ClassicReels(ClassicSymbols, table.Map.Classic);
        _tricks = new ImpTricks(table.Tricks);
    }

    public override MachineFacts Facts => _table.Facts;

    /// <summary>
    /// A forced "step" is the point before the move: with a full meter, 6 leads to the house at 7.
    /// "odds" is a place in the house's list, not the multiplier itself.
    /// </summary>
    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("trick", "what the imp does: 0 nothing, 1 burns reels, 2 transforms a symbol, 3 throws fireballs"),
        new("reels", "how many reels he burns, 1 to 3"),
        new("fireballs", "how many he throws, 2 to 5"),
        new("jackpot", "0 none, 1 MINI, 2 MINOR, 3 MAJOR, 4 GRAND; in base and free spins"),
        new("free", "1 puts three gates on the reels; also in free and super free games"),
        new("games", "how many games gates or a house win"),
        new("meter", "1 fills the meter"),
        new("step", "the point of the map where the player stands, 0 to 19"),
        new("odds", "the multiplier of a super free spin, 0 the least to 3 the most"),
        new("classic", "a spin of the classic machine: 0 nothing, 1 to 9 three of a symbol, 10 mixed bars"),
    ];

    protected override Window FirstScreen(Round round) => _strips.Stop(round.Draws);

    protected override Action<Round, G023State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameClassic => SpinClassic,
        Gs.EnumGameType.GameSuperfree => SpinSuperFree,
        Gs.EnumGameType.GameFree => SpinFree,
        _ => SpinBase,
    };

    protected override void Collect(Round round, G023State own, Gs.EnumCollectGameType kind)
    {
        // Super free games end first and leave own.Free alone, since free games won by the same
        // base spin may still wait behind them. Step is wrapped only now, because SpinSuperFree
        // needs 20 to find the last house; 20 becomes 0 and 7 stays 7.
        if (kind == Gs.EnumCollectGameType.CollectNone && own.SuperFree is not null)
        {
            own.SuperFree = null;
            own.Step %= Houses[^1];
        }
        else if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            (own.Free, own.Jackpot) = (null, 0);
        }
    }

    /// <summary>
    /// The tapes are those of the game that comes next, not of the one just played.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G023State own) => StripsOf(round.Next).Tapes;

    protected override void Tell(Round round, G023State own)
    {
        // Keeps the imp's actions that StopReels has stored, and makes an empty message for
        // replies without them.
        var info = round.Reply.G023ExtraInfo ??= new Gs.G023ExtraInfo();
        info.FgCommonInfo = own.SuperFree?.ToMessage(Gs.EnumGameType.GameSuperfree) ?? own.Free?.ToMessage(Gs.EnumGameType.GameFree);
        info.FastGameList = new Gs.CommonFastGameList { List = { new Gs.CommonFastGame { FastGameJp = new Gs.CommonFastJP { Jp = Jackpots[own.Jackpot] } } } };
        info.ClassicGame = new Gs.CommonClassicGameInfo { PayTable = { _classic.PaysFor(own.MapBet).Select(Coins.Text) } };
        info.MapGameAvgbet = Coins.Text(own.MapBet);

        var meter = round.ProgressOf(own.Meter, _table.Map.Meter);
        // RunData shows the point reached, EndData where the player stands afterwards: on the last
        // house they are 20 and 0.
        var map = new Gs.CommonProgressScreenMap
        {
            RunData = new() { NowCellIdx = own.Step },
            EndData = new() { NowCellIdx = own.Step % Houses[^1], CollectNowCount = meter.Current, CollectMaxCount = meter.Max },
        };
        round.Reply.ProgressScreenList = new Gs.CommonProgressScreenList { List = { new Gs.CommonProgressScreen { ProgressScreenMap = map } } };
    }

    /// <summary>
    /// Free games still in own.Free were won by the spin that filled the meter, and are played once
    /// the map is left.
    /// </summary>
    private static void LeaveMap(Round round, G023State own) => round.Lead(own.Free is null ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree);

    private Strips StripsOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameClassic => _classic.Strips,
        Gs.EnumGameType.GameSuperfree => _superStrips,
        _ => _strips,
    };

    private void SpinBase(Round round, G023State own)
    {
        var window = PlayReels(round, round.Bet);
        TurnJackpotReel(round, own);
        if (GamesWon(round, window) is > 0 and var games)
        {
            own.Free = new FreeRounds { Total = games };
            round.Lead(Gs.EnumGameType.GameFree);
        }

        // Comes last, so that a full meter leads to the map even when gates have just led to free
        // games; those stay in own.Free. The wilds are counted after the imp's tricks, and smaller
        // bets don't move the meter.
        if (round.Bet >= round.FeatureBet)
        {
            FillMeter(round, own, window.Count(Wild));
        }
    }

    private void SpinFree(Round round, G023State own)
    {
        // Begin comes before the reels stop, as PlayReels asks these same rounds whether the
        // window may stand.
        own.Free!.Begin();
        Count(round, own.Free, PlayReels(round, round.Bet, own.Free));
        TurnJackpotReel(round, own);
    }

    /// <summary>Every win crosses the middle reel, so its multiplier counts for all of them.</summary>
    private void SpinSuperFree(Round round, G023State own)
    {
        // Step must be a house, or IndexOf gives -1 and the lookup throws. FillMeter sees to it by
        // creating SuperFree only on a house, and Step stays there until Collect clears the games.
        var house = _table.Map.Houses[Array.IndexOf(Houses, own.Step)];
        int odds = house.Odds[round.Draws.Weighted("odds", house.Weights)];
        own.SuperFree!.Begin();
        Count(round, own.SuperFree, PlayReels(round, round.AtAverage(own.MapBet), own.SuperFree, odds));
        // Set after PlayReels, which replaces G023ExtraInfo with each stop.
        round.Reply.G023ExtraInfo.SfgWildOdds = odds;
        // Asked after Count, so games won by this very spin are already booked.
        if (own.SuperFree.IsOver)
        {
            LeaveMap(round, own);
        }
    }

    private void SpinClassic(Round round, G023State own)
    {
        var (window, pay) = _classic.Spin(round.Draws);
        decimal bet = round.AtAverage(own.MapBet);
        round.Show(window);
        // The machine is left only with a win: a spin without a line offers nothing and leads
        // nowhere. The line is a place in the pays for the average bet.
        if (pay is { } line)
        {
            round.Offer(Gs.EnumCollectGameType.CollectG023Classic, _classic.PaysFor(bet)[line], paidApart: false);
            LeaveMap(round, own);
        }
    }

    /// <param name="games">The free games that the spin belongs to; the last one is stopped anew until they have won the bet back.</param>
    private Window PlayReels(Round round, decimal bet, FreeRounds? games = null, int odds = 1)
    {
        Window window;
        do
        {
            window = StopReels(round);
        }
        while (games?.Takes(WinOf(window), leadsOn: window.Count(Scatter) >= ScattersToWin) == false);

        round.Show(window);
        round.Pay(_pays.Find(window), bet * odds);
        return window;

        // The win in bets, multiplier included, to match what Pay gets: hits of 0.4 and 0.6 with
        // odds of 3 make 3.
        decimal WinOf(Window shown) => odds * _pays.Find(shown).Sum(hit => hit.Odds);
    }

    /// <summary>Clients turn the reels to the first screen, and make the imp's wilds on it.</summary>
    private Window StopReels(Round round)
    {
        var window = StripsOf(round.Playing).Stop(round.Draws);
        if (round.Draws.Happens("free", oneIn: 0))
        {
            // The gates leave out the middle reel, which the loop below covers with wilds in super
            // free games; a gate there would be lost.
            window[0, 1] = window[1, 1] = window[3, 1] = Scatter;
        }

        for (int row = 0; row < Rows && round.Playing == Gs.EnumGameType.GameSuperfree; row++)
        {
            window[MiddleReel, row] = Wild;
        }

        // The message shares its symbols with the window.
        round.Reply.CurrReelScreenInitTable = window.ToMessage().Clone();
        // PlayReels can stop the reels several times for one reply, so what an earlier stop left
        // is removed before the imp plays again.
        round.Reply.CurrBuffRunList = null;
        round.Reply.G023ExtraInfo = new Gs.G023ExtraInfo { ReelActionList = _tricks.Play(round, window) };
        return window;
    }

    private int GamesWon(Round round, Window window)
    {
        int gates = window.Count(Scatter);
        if (gates < ScattersToWin)
        {
            return 0;
        }

        bool isSuper = round.Playing == Gs.EnumGameType.GameSuperfree;
        round.Trigger(isSuper ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree, window.All(Scatter));
        // Three gates take the first entry of FreeGames and five the third; more than five count
        // as five. Super free games add the same number however many gates there are.
        return round.Draws.Forced("games") ?? (isSuper ? _table.Map.MoreSuperGames : _table.FreeGames[Math.Min(gates, Reels) - ScattersToWin]);
    }

    private void Count(Round round, FreeRounds rounds, Window window)
    {
        // Set with every spin, also to 0, and before IsOver is asked, so that games won in the
        // last spin can carry the feature on.
        rounds.Extra = GamesWon(round, window);
        rounds.Keep(round);
        if (rounds.IsOver)
        {
            round.EndFeature();
        }
    }

    /// <summary>A jackpot is collected before anything else and paid apart.</summary>
    private void TurnJackpotReel(Round round, G023State own)
    {
        // Overwritten by each base and free spin; 0 means none, and 4 takes the prize at index 3.
        own.Jackpot = round.Draws.Weighted("jackpot", _table.JackpotWeights);
        if (own.Jackpot > 0)
        {
            round.Offer(Gs.EnumCollectGameType.CollectG023Fastjp, round.Jackpot(own.Jackpot - 1), paidApart: true);
            round.HitJackpot(round.Jackpot(own.Jackpot - 1));
        }
    }

    /// <summary>What a full meter has left over begins the next one.</summary>
    private void FillMeter(Round round, G023State own, int wilds)
    {
        var map = _table.Map;
        own.Step = round.Draws.Forced("step") ?? own.Step;
        // Added before the meter is tested, so the average of a step includes the bet of the spin
        // that fills it.
        own.Bets.Add(round.Bet);
        int full = round.NextStep(map.Meter);
        // A forced meter is set to exactly full, whatever it held, and the wilds of the spin are
        // not added.
        own.Meter = round.Draws.Happens("meter", oneIn: 0) ? full : own.Meter + wilds;
        if (own.Meter < full)
        {
            return;
        }

        // The right side below is worked out before anything is assigned, so MapBet still averages
        // the old bets while a new average begins. If 50 fill the meter, 55 leave 5.
        own.Step++;
        (own.Meter, own.MapBet, own.Bets) = (round.TakeStep(own.Meter, map.Meter), own.Bets.Or(round.Bet), new BetAverage());
        // Points 2, 7, 13 and 20 give super free games; any other gives null, and so the classic
        // machine.
        own.SuperFree = Houses.Contains(own.Step) ? new FreeRounds { Total = round.Draws.Forced("games") ?? map.SuperGames } : null;
        round.Lead(own.SuperFree is null ? Gs.EnumGameType.GameClassic : Gs.EnumGameType.GameSuperfree);
    }
}
