/*
 * Runs a slot machine whose paid spin can lead to little machines played one by one, or to free
 * games on growing sets of reels. StepOf sends each round to SpinBase, LittleMachines.Play or
 * SpinFree, and what must outlast a round lies in G030State. SpinBase fills the machines or calls
 * StartFree, which picks the kind of free games from the meter of lights. SpinFree then gathers
 * pots until the rounds are over, and Collect drops the finished free games.
 */
namespace Kavora.Cluster.G030;

/// <summary>Golden pots win free games and, gathered in them, further sets of reels. Classic symbols are little machines that spin once.</summary>
internal sealed class G030Rules : GameRules<G030State>
{
    private const int Wild = 0;
    private const int FirstClassic = 1;
    private const int PotSymbol = 11;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int Hidden = 3;
    private const int MostSteps = 2;
    private const string Pot = """{"GoldenPot":"1"}""";

    private readonly G030Table _table;
    private readonly LinePays _pays;
    private readonly LittleMachines _classic;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;

    public G030Rules(G030Table table)
    {
        _table = table;
        _pays = new LinePays(table.Symbols, table.Lines, Wild);
        _classic = new LittleMachines(table.Classic);

        // The two greater little machines take turns from reel to reel.
        _baseStrips = Lay((symbol, reel) => symbol.Id == FirstClassic + 2 - (reel % 2) ? 0 : symbol.Weight, table.Pots.OneCellIn);
        _freeStrips = Lay((symbol, _) => IsClassic(symbol.Id) ? 0 : symbol.Id == Wild ? table.Pots.WildWeight : symbol.Weight, table.Pots.InFreeGames);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("pots", "how many golden pots a spin shows; three in a paid spin win free games"),
        new("lights", "the lights of the meter before free games are won: 3 makes them mega, 7 super"),
        new("games", "how many free games are won"),
        new("classic", "1 puts one little machine of each kind on the reels"),
        new("prize", "what a line of a little machine wins: 0 the jackpot to 9 the least, 10 nothing"),
    ];

    protected override Window FirstScreen(Round round)
    {
        Own(round).Lights = Facts.FirstLights;
        return _baseStrips.Stop(round.Draws);
    }

    /// <summary>
    /// Plain, mega and super free games share SpinFree, where own.FreeKind tells them apart.
    /// </summary>
    protected override Action<Round, G030State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameBase => SpinBase,
        Gs.EnumGameType.GameClassic => _classic.Play,
        _ => SpinFree,
    };

    protected override void Collect(Round round, G030State own, Gs.EnumCollectGameType kind)
    {
        own.Free = null;
        (round.Reply.ScreenChildList, round.Reply.ProgressScreenList) = (null, null);
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G030State own) => (round.Next == own.FreeKind ? _freeStrips : _baseStrips).Tapes;

    protected override void Tell(Round round, G030State own)
    {
        // StartFree may have set the list already, with the light just reached. That must survive,
        // as own.Lights can be back at 0 by now.
        round.Reply.ProgressScreenList ??= LightsOf(own, own.Lights);
        round.Reply.G030ExtraInfo = new Gs.G030ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(own.FreeKind, null),
            MapGameAvgbet = Coins.Text(own.FreeBet),
            JpRandEachPrize = { Coins.Texts(round.Bet, round.Jackpots) },
            ClassicGameInfo = own.Machines.Count == 0 ? null : _classic.ToMessage(round, own.Machines),
        };
    }

    /// <param name="reached">The light that these free games have lit; the last one puts out all.</param>
    private static Gs.CommonProgressScreenList LightsOf(G030State own, int reached)
    {
        var light = new Gs.CommonProgressScreenLight { RunNowNum = reached, EndNowNum = own.Lights };
        var screen = new Gs.CommonProgressScreen { ProgressScreenType = Gs.EnumProgressScreenType.ProgressScreenLight, ProgressScreenLight = light };
        return new Gs.CommonProgressScreenList { List = { screen } };
    }

    private static bool IsClassic(int symbol) => symbol is >= FirstClassic and < FirstClassic + 3;

    /// <summary>Puts golden pots on cells that hold no little machine, and tells how many.</summary>
    private static int Scatter(Draws draws, IEnumerable<Window> sets, int oneCellIn)
    {
        var cells = sets
            .SelectMany(set => set.Cells.Where(cell => !IsClassic(set[cell.Reel, cell.Row])).Select(cell => (Set: set, cell.Reel, cell.Row)))
            .ToList();
        // The draws per cell settle only the number; which cells take the pots is drawn
        // afterwards. A forced number replaces those draws and is cut to the cells at hand.
        int count = Math.Min(cells.Count, draws.Forced("pots") ?? cells.Count(_ => draws.Happens("pot here", oneCellIn)));
        draws.Take("pot cell", cells, count).ForEach(cell => cell.Set.Load(cell.Reel, cell.Row, Pot));
        return count;
    }

    /// <summary>Pots pass on the tapes as often as they land.</summary>
    private Strips Lay(Func<SymbolRow, int, int> weight, int potEvery)
    {
        var strips = new Strips(
            [
                .. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
                    .Select(row => (row.Id, reel == 0 && row.Id == Wild ? 0 : weight(row, reel)))
                    .ToArray()),
            ],
            Rows,
            hidden: Hidden);
        // The index runs on across all tapes: with potEvery at 20, symbols 0, 20 and 40 are
        // marked, and a little machine there is skipped. The pots that count come from Scatter,
        // not from these marks.
        foreach (var symbol in strips.Tapes.Tapes.SelectMany(tape => tape.Symbols).Where((symbol, i) => i % potEvery == 0 && !IsClassic(symbol.Id)))
        {
            symbol.ExtraInfo = Pot;
        }

        return strips;
    }

    /// <summary>A spin wins one feature at most.</summary>
    private void SpinBase(Round round, G030State own)
    {
        var window = _baseStrips.Stop(round.Draws);
        if (round.Draws.Happens("classic", oneIn: 0))
        {
            (window[0, 2], window[1, 0], window[3, 1]) = (FirstClassic, FirstClassic + 1, FirstClassic + 2);
        }

        var machines = window.Cells.Where(cell => IsClassic(window[cell.Reel, cell.Row])).ToList();
        bool winsClassic = machines.Count >= _table.Classic.Least;
        // Enough little machines shut out the pots before any is drawn, so both features cannot
        // start together as long as Pots.Least is above 0.
        int pots = winsClassic ? 0 : Scatter(round.Draws, [window], _table.Pots.OneCellIn);
        round.Show(window);
        round.Pay(_pays.Find(window));
        // Each paid spin replaces the board, with an empty list if too few machines landed. Kinds
        // count from 0, so symbol 3 becomes kind 2.
        own.Machines = winsClassic ? machines.ConvertAll(cell => new LittleMachine(cell.Reel, cell.Row, window[cell.Reel, cell.Row] - FirstClassic)) : [];
        // Kept in the state because Play reads it in later rounds, to decide whether a kind may
        // draw its jackpot.
        own.OpenJackpots = JackpotsOpenedBy(round);
        if (winsClassic)
        {
            round.Lead(Gs.EnumGameType.GameClassic);
        }

        if (pots >= _table.Pots.Least)
        {
            StartFree(round, own, pots);
        }
    }

    private void StartFree(Round round, G030State own, int pots)
    {
        var games = _table.Pots.Games;
        // The list begins at Pots.Least: if that is 3, three pots read entry 0 and five read entry
        // 2. Pots beyond the list get its last entry.
        own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? games[Math.Min(pots - _table.Pots.Least, games.Count - 1)] };
        (own.FreeKind, own.FreeBet, own.Pots, own.Steps) = (Gs.EnumGameType.GameFree, round.Bet, 0, 0);
        int reached = own.Lights;
        // A smaller bet leaves the meter and the gathered bets as they are, and plays plain free
        // games at its own bet.
        if (round.Bet >= round.FeatureBet)
        {
            reached = (round.Draws.Forced("lights") ?? own.Lights) + 1;
            // The last light wraps the meter to 0: with Super at 8, a meter at 7 reaches 8 and is
            // stored as 0. The tests below therefore use reached.
            own.Lights = reached % _table.Lights.Super;
            own.Bets.Add(round.Bet);
            if (reached == _table.Lights.Mega || reached == _table.Lights.Super)
            {
                // The bet of these games comes from the gathered ones, this one included.
                // Gathering then starts anew, so the next greater games count only later bets.
                own.FreeKind = reached == _table.Lights.Mega ? Gs.EnumGameType.GameMega : Gs.EnumGameType.GameSuperfree;
                (own.FreeBet, own.Bets) = (own.Bets.Or(round.Bet), new BetAverage());
            }
        }

        round.Lead(own.FreeKind);
        round.Reply.ProgressScreenList = LightsOf(own, reached);
    }

    /// <summary>Each step that the pots have earned is one more game; it is taken with the next spin.</summary>
    private void SpinFree(Round round, G030State own)
    {
        var free = own.Free!;
        var growth = own.FreeKind switch
        {
            Gs.EnumGameType.GameMega => _table.Mega,
            Gs.EnumGameType.GameSuperfree => _table.Super,
            _ => _table.Free,
        };
        // Extra was set by the spin before. Steps must grow before the reels are drawn, as it
        // picks the number of sets; growth.Sets therefore needs one entry more than growth.Pots.
        own.Steps += free.Extra;
        free.Begin();
        Window[] sets;
        // All sets are drawn anew until free accepts their wins. Pots are scattered only
        // afterwards, so a rejected draw adds none to own.Pots.
        do
        {
            sets = [.. Enumerable.Range(0, growth.Sets[own.Steps]).Select(_ => _freeStrips.Stop(round.Draws))];
        }
        while (!free.Takes(sets.SelectMany(_pays.Find)));

        own.Pots += Scatter(round.Draws, sets, _table.Pots.InFreeGames);
        round.Reply.ScreenChildList = ChildScreens.Pay(round, sets, _pays.Find, round.AtAverage(own.FreeBet));
        round.Reply.SumSymbolCountMap[PotSymbol] = own.Pots;
        // The thresholds are running totals. With 4, 8 and 12, Steps at 0 and 13 pots, three are
        // passed but only 2 steps given; the third stays due and follows after the next spin.
        free.Extra = Math.Min(MostSteps, growth.Pots.Count(pots => own.Pots >= pots) - own.Steps);
        if (free.IsOver)
        {
            round.EndFeature();
        }
    }
}
