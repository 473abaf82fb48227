/*
 * Runs the steps of a slot machine: it spins, pays, and chooses what the player does next. StepOf
 * maps the kind of game to a step. SpinReels draws and pays a window and may fill the meter, start
 * a climb or win free games; SpinSteps, OpenIngot and VisitBuilding play the other features. The
 * steps leave their results in G017State, from which LeadOn picks the next game, NextTapes its
 * strips and Tell the reply. Collect then drops a feature from the state once its prize is
 * collected.
 */
using System.Collections.Concurrent;

namespace Kavora.Cluster.G017;

/// <summary>
/// Cogs and shields fill a meter that leads along a map, and win free games when they link three reels from the left. A tower on both
/// outer reels lets a coin climb to the jackpots.
/// </summary>
internal sealed partial class G017Rules : GameRules<G017State>
{
    private const int Cog = 0;
    private const int Shield = 1;
    private const int Tower = 2;
    private const int Wild = 3;
    /// <summary>
    /// Reel r has its own rune, 16 + r, so the runes take 16 to 20. The symbols for one to four
    /// steps follow as 21 to 24, and SpinSteps reads both by subtraction or addition, so neither
    /// block can be reordered alone.
    /// </summary>
    private const int FirstRune = 16;
    private const int OneStep = 21;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int LinkedReels = 3;
    /// <summary>
    /// StripsOf spreads these over the four reels that have wilds, rounding so that none is lost:
    /// one shield adds 2, 1, 1 and 1 from the second reel on, two shields add 3, 3, 2 and 2.
    /// </summary>
    private const int WildsOfShield = 5;
    private const int BuildingEvery = 5;

    /// <summary>The one face of a step reel that is seen.</summary>
    private const int StepRow = 2;

    private readonly G017Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _stepStrips;
    /// <summary>
    /// Keyed by the number of shields, the one thing that varies between these strips; the other
    /// weights come from the table, so each set can be used again.
    /// </summary>
    private readonly ConcurrentDictionary<int, Strips> _freeStrips = [];

    public G017Rules(G017Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _baseStrips = Lay((row, _) => row.Weight);
        var runes = Enumerable.Range(FirstRune, Reels).Select(rune => (rune, table.Tower.RuneWeight));
        (int, int)[] weights = [.. runes, .. table.Tower.StepWeights.Select((weight, i) => (OneStep + i, weight))];
        // All five reels get the same weights, so a reel can also stop on another reel's rune,
        // which is worth no steps. StepRow is the last of the three rows laid.
        _stepStrips = new Strips([.. Enumerable.Repeat(weights, Reels)], StepRow + 1, hidden: 0);
    }

    public override MachineFacts Facts => _table.Facts;

    /// <summary>
    /// The names must match the strings with which the steps ask for their draws, such as "cog" in
    /// CountFreeGames or "pick" in Floor.Draw.
    /// </summary>
    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 links three reels with cogs, 2 with two cogs and a shield"),
        new("cog", "the reel in a cog, 0 the fewest games to 5 the most"),
        new("games", "how many free games are won, whatever the cogs show"),
        new("tower", "1 puts a tower on both outer reels"),
        new("spins", "how many spins the climb has"),
        new("climb", "1 to 4 steps on every step reel, 0 their own runes"),
        new("meter", "1 fills the meter"),
        new("step", "the point of the map where the player stands, 0 to 24"),
        new("ingot", "what an ingot pays, 0 the least to 4 the most"),
        new("pick", "the prize of a floor, by its place in the table"),
    ];

    /// <summary>
    /// The length of Way at the last building; five buildings would give 25.
    /// </summary>
    private int LastPoint => _table.Map.Buildings.Count * BuildingEvery;

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G017State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameStep => SpinSteps,
        Gs.EnumGameType.GameWheel => OpenIngot,
        Gs.EnumGameType.GameSuper => VisitBuilding,
        _ => SpinReels,
    };

    /// <summary>
    /// Decides by precedence: a due point or an unfinished building, then a running climb, then
    /// free games, then the base game. A climb that is over is passed by here, even while it is
    /// still in the state.
    /// </summary>
    protected override void LeadOn(Round round, G017State own)
    {
        if (own.IsPointDue || own.Floors.Exists(floor => floor.Picked == 0))
        {
            // FillMeter has already added the due point to Way, so the count is that point's own
            // number: 5 or 10 is a building, 7 an ingot.
            round.Lead(own.Way.Count % BuildingEvery == 0 ? Gs.EnumGameType.GameSuper : Gs.EnumGameType.GameWheel);
        }
        else if (own.Climb is { IsOver: false })
        {
            round.Lead(Gs.EnumGameType.GameStep);
        }
        else if (own.Free is { IsOver: true })
        {
            round.EndFeature();
        }
        else
        {
            round.Lead(own.Free is null ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree);
        }
    }

    protected override void Collect(Round round, G017State own, Gs.EnumCollectGameType kind)
    {
        switch (kind)
        {
            case Gs.EnumCollectGameType.CollectNone:
                own.Free = null;
                break;
            case Gs.EnumCollectGameType.CollectG017Step:
                own.Climb = null;
                break;
            case Gs.EnumCollectGameType.CollectG017SuperGame:
                own.Floors = [];
                // Emptying the way after the last building starts the map again; otherwise the
                // next point would be numbered past the buildings.
                own.Way = own.Way.Count == LastPoint ? [] : own.Way;
                break;
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G017State own) => round.Next switch
    {
        Gs.EnumGameType.GameStep => _stepStrips.Tapes,
        Gs.EnumGameType.GameFree => StripsOf(own).Tapes,
        _ => _baseStrips.Tapes,
    };

    protected override void Tell(Round round, G017State own)
    {
        // The leading 0 in MapDotCoins stands for the start of the map, so that list is one longer
        // than MapStep.
        round.Reply.G017ExtraInfo = new Gs.G017ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree),
            Progress = round.ProgressOf(own.Meter, _table.Map.Meter),
            MapInfo = new Gs.G017Map { MapStep = own.Way.Count, PlayerBetCoins = Coins.Text(own.MapBet), MapDotCoins = { own.Way.Prepend(0).Select(Coins.Text) } },
            StepGameInfo = own.Climb?.ToMessage(round),
            SuperGameInfos = { own.Floors.Select(floor => floor.ToMessage()) },
            JpEachPrize = { Coins.Texts(round.Bet, round.Jackpots) },
        };
        // Has to follow the assignment above, because it writes into the new G017ExtraInfo.
        TellLinks(round, own);
    }

    private static bool IsCoin(int symbol) => symbol is Cog or Shield;

    /// <summary>Clients show the links when the free games' turn has come, which may be some replies later.</summary>
    private static void TellLinks(Round round, G017State own)
    {
        if (own.Links.Count == 0)
        {
            return;
        }

        var cells = new Gs.WinScreenTable { Points = { own.Links.Select(link => new Gs.SymbolPoint { X = link.Reel, Y = link.Row }) } };
        var hit = new Gs.WinSPGame { HitGame = Gs.EnumGameType.GameFree, HitWinTable = cells, HitWinCoins = Coins.Text(0) };
        // The links stay in the state until the reels spin again. If no free game has been played
        // yet, they came from the base game; otherwise they won more games during the free ones.
        var wonIn = own.Free!.Played == 0 ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree;
        round.Reply.LastSpGameRec[(int)wonIn] = new Gs.WinSPGameList { WinSpGames = { hit } };
        round.Reply.G017ExtraInfo.FgExtraInfo = new Gs.G017FreeGameInfo { SymbolExtra = { own.Links.Select(link => (uint)link.Games) } };
    }

    /// <summary>The first reel has neither shields nor wilds, and only the outer ones have towers.</summary>
    private Strips Lay(Func<SymbolRow, int, int> weight) => new(
        [
            .. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
                .Where(row => reel == 0 ? row.Id is not (Shield or Wild) : row.Id != Tower || reel == Reels - 1)
                .Select(row => (row.Id, weight(row, reel)))
                .ToArray()),
        ],
        Rows);

    /// <summary>The shields' wilds are dealt out over the reels that have wilds; no further shield comes.</summary>
    private Strips StripsOf(G017State own) => own.Free is null ? _baseStrips : _freeStrips.GetOrAdd(own.Shields, shields => Lay((row, reel) => row.Id switch
    {
        Wild => _table.Free.WildWeight + ((shields * WildsOfShield) + Reels - 1 - reel) / (Reels - 1),
        Shield => 0,
        _ => row.Weight,
    }));

    private void SpinReels(Round round, G017State own)
    {
        var draws = round.Draws;
        own.Free?.Begin();
        Window window;
        // Outside free games the comparison is null == false, which is not true, so the first
        // window stands. In free games a window that Takes turns down is drawn again.
        do
        {
            window = StripsOf(own).Stop(draws);
        }
        while (own.Free?.Takes(_pays.Find(window)) == false);

        // Forced symbols are set after the loop, so Takes does not judge them. They lie in the
        // middle row and the towers below in the top row, so the two can be combined.
        if (draws.Forced("free") is > 0 and var links)
        {
            (window[0, 1], window[1, 1], window[2, 1]) = (Cog, Cog, links == 1 ? Cog : Shield);
        }

        if (draws.Happens("tower", oneIn: 0))
        {
            window[0, 0] = window[Reels - 1, 0] = Tower;
        }

        round.Show(window);
        round.Pay(_pays.Find(window));
        CountFreeGames(round, own, window);
        // Towers are laid on the outer reels only, so two different reels with one mean both; two
        // towers on the same reel count once.
        if (window.Cells.Where(cell => window[cell.Reel, cell.Row] == Tower).DistinctBy(cell => cell.Reel).Count() > 1)
        {
            own.Climb = new Climb { Spins = draws.Forced("spins") ?? _table.Tower.Spins };
        }

        // Bets below FeatureBet still pay and can win the other features, but do not move the
        // meter.
        if (round.Bet >= round.FeatureBet)
        {
            FillMeter(round, own, window.Count(Cog) + window.Count(Shield));
        }
    }

    private void CountFreeGames(Round round, G017State own, Window window)
    {
        var coins = window.Cells.Where(cell => IsCoin(window[cell.Reel, cell.Row])).ToList();
        // Counts reels from the left until one has no coin. With coins on reels 0, 1, 2 and 4 this
        // gives 3, and the coin on reel 4 is left out of the links.
        int linked = Enumerable.Range(0, Reels).TakeWhile(reel => coins.Exists(cell => cell.Reel == reel)).Count();
        own.Links = linked < LinkedReels ? [] : [.. coins.Where(cell => cell.Reel < linked).Select(Link)];
        // The links have drawn their games already, one draw for each cog, so a forced number
        // replaces the sum but not what the single cogs show.
        int games = own.Links.Count == 0 ? 0 : round.Draws.Forced("games") ?? own.Links.Sum(link => link.Games);
        if (own.Free is { } free)
        {
            // Set on each free spin, also to 0, so that the games won by an earlier spin are not
            // counted again.
            free.Extra = games;
            free.Keep(round);
        }
        else if (games > 0)
        {
            own.Free = new FreeRounds { Total = games };
            // Fixed when the free games start, since StripsOf picks their strips by it; links won
            // later leave it alone.
            own.Shields = own.Links.Count(link => link.Games == 0);
        }

        G017State.Link Link((int Reel, int Row) cell) =>
            new(cell.Reel, cell.Row, window[cell.Reel, cell.Row] == Cog ? _table.Free.Games[round.Draws.Weighted("cog", _table.Free.Weights)] : 0);
    }

    private void SpinSteps(Round round, G017State own)
    {
        var climb = own.Climb!;
        var reels = Enumerable.Range(0, Reels).ToList();
        // The loop may draw several times and overwrites Steps, so each try has to add to the
        // height from before this spin.
        int below = climb.Steps;
        // Counted once and before the loop, because IsOver compares it with Spins to tell whether
        // this is the last spin.
        climb.Played++;
        Window window;
        do
        {
            window = _stepStrips.Stop(round.Draws);
            if (round.Draws.Forced("climb") is { } steps)
            {
                reels.ForEach(reel => window[reel, StepRow] = steps == 0 ? FirstRune + reel : OneStep - 1 + steps);
            }

            // Symbol 23 gives 3 steps; a rune such as 18 would give -2 and is raised to 0.
            climb.Added = reels.Sum(reel => Math.Max(0, window[reel, StepRow] - OneStep + 1));
            climb.Steps = below + climb.Added;
            // True only if reel 0 shows 16, reel 1 shows 17 and so on up to 20. It lifts the climb
            // to the top bar, which ends it whatever Steps says.
            climb.HasRunes = reels.TrueForAll(reel => window[reel, StepRow] == FirstRune + reel);
        }
        while (climb is { IsOver: true, IsAtStart: true });

        round.Show(window);
        if (climb.IsOver)
        {
            // The finished climb stays in the state, where Tell still shows it, until Collect
            // removes it.
            round.Offer(Gs.EnumCollectGameType.CollectG017Step, climb.Prize(round), paidApart: false);
            round.HitJackpot(climb.IsAtJackpot ? climb.Prize(round) : 0);
        }
    }
}
