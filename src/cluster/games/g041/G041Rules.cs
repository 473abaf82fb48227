/*
 * Plays the steps of a round on a state that keeps four panels of wilds for each bet level. Spin
 * notes the panels, hands the step to SpinBase, TurnWheel or SpinFree, and then tells the result.
 * A paid spin throws blue wilds, collects wisps and may open the wheel; the free games use up the
 * panel of the wheel's colour. Colour, Boost, Free and Lanterns carry the round from step to step
 * until Collect clears them.
 */
namespace Kavora.Cluster.G041;

/// <summary>
/// Wisps are collected on the panels of their colours. The blue panel throws its wilds in the base game; lanterns or a full panel open a
/// wheel, and the free games after it get all wilds of one colour.
/// </summary>
internal sealed partial class G041Rules : GameRules
{
    private const int Reels = 5;
    private const int Rows = 4;
    private const int Hidden = 3;
    private const int Blue = 1;
    private const int Green = 4;
    /// <summary>
    /// Gold has a wild but no panel: the wild reel and the throws of super games use it.
    /// </summary>
    private const int Gold = 5;

    /// <summary>A lantern's id is its colour; these are added for the wisp and the wild of that colour.</summary>
    private const int ToWisp = 4;
    /// <summary>
    /// Blue has lantern 1, wisp 5 and wild 9; the gold wild is 13, the highest of the wilds.
    /// </summary>
    private const int ToWild = 8;
    private const int FirstLetter = 20;
    /// <summary>
    /// Counted from 0, so this is the third reel.
    /// </summary>
    private const int WildReel = 2;
    private const int FewestThrown = 3;
    /// <summary>
    /// These three tags have to match those on the slices of the table, as the code compares them
    /// as text.
    /// </summary>
    private const string MoreWilds = "wilds";
    private const string NoLetters = "no-letters";
    private const string WithWildReel = "wild-reel";

    private readonly G041Table _table;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _richStrips;
    private readonly LinePays _pays;

    public G041Rules(G041Table table)
    {
        _table = table;
        (int Id, int Weight)[] plain = [.. table.Symbols.Select(row => (row.Id, row.Weight))];
        // Lanterns and wisps are added to the plain symbols here only, with weights of their own
        // for the last reel.
        _baseStrips = Lay(reel => plain.Concat((reel == Reels - 1 ? table.LastReel : table.FirstReels).Select(row => (row.Key, row.Value))));
        _freeStrips = Lay(_ => plain);
        // Symbols with ids from FirstLetter on are left out, for the boost without letters.
        _richStrips = Lay(_ => plain.Where(row => row.Id < FirstLetter));
        // The wilds are the ids 9 to 13, blue to gold.
        _pays = new LinePays(table.Symbols, table.Lines, [.. Enumerable.Range(ToWild + Blue, Gold)]);

        static Strips Lay(Func<int, IEnumerable<(int, int)>> weights) =>
            new([.. Enumerable.Range(0, Reels).Select(reel => weights(reel).ToArray())], Rows, hidden: Hidden);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("wheel", "2, 3 or 4 puts two blue lanterns on the reels, and the red, purple or green one"),
        new("lights", "how many lamps were lit before the next wheel, 0 to 9; 9 makes it the super wheel"),
        new("blue", "so many blue wilds are thrown in the next paid spin"),
        new("wilds", "how many wilds the red, purple and green panels hold before the next paid spin"),
        new("slice", "where the wheel stops: even ones are jackpots; 3 is wilds, on the super wheel the wild reel"),
        new("games", "how many free games there are"),
    ];

    public override void Open(Round round)
    {
        // These strips hold no lanterns or wisps beyond what the symbol table itself lists, so the
        // opening screen collects nothing.
        round.Show(_freeStrips.Stop(round.Draws));
        var own = Own(round);
        own.Lights = Facts.FirstLights;
        Tell(round, own, (own.Lights, own.Panels));
    }

    public override void Spin(Round round)
    {
        var own = Own(round);
        if (round.Playing == Gs.EnumGameType.GameBase)
        {
            // Set by paid spins alone, so that the wheel and the free games stay on the panels of
            // the bet that opened them.
            own.BetLevel = (int)round.Input.BetLevel;
            if (round.Draws.Forced("wilds") is { } wilds)
            {
                // Fills the three panels behind blue, at index 1 to 3.
                Array.Fill(own.Panels, wilds, Blue, Green - Blue);
            }
        }

        (int, int[]) before = (own.Lights, [.. own.Panels]);
        // Starts at zero, because Progress adds it to the panels. Steps change Panels in place,
        // which is why the array noted above is a copy.
        own.Thrown = new int[Green];
        Action<Round, G041State> play = round.Playing switch
        {
            Gs.EnumGameType.GameBase => SpinBase,
            Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper => TurnWheel,
            _ => SpinFree,
        };
        play(round, own);
        Tell(round, own, before);
    }

    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        // Other kinds, such as the collect of the wheel, leave the state as it is.
        if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            var own = Own(round);
            // Needs the colour, so it must run before Colour goes back to 0 below.
            own.Panels[own.Colour - 1] = _table.FirstWilds;
            // The average has served its super games and starts afresh; after other games it goes
            // on growing.
            own.Bets = own.IsSuper ? new BetAverage() : own.Bets;
            own.Lights %= LightWheelState.AllLights;
            (own.Free, own.Boost, own.Colour, own.Lanterns) = (null, null, 0, null);
            Tell(round, own, (own.Lights, own.Panels));
        }
    }

    /// <summary>
    /// Super games are played at the average of the bets that have lit lamps.
    /// </summary>
    private static decimal BetOf(Round round, G041State own) => own.IsSuper ? own.Bets.Or(round.Bet) : round.Bet;

    /// <summary>
    /// Changes the window itself and returns a message for the same symbol. A multiplier of 2 is
    /// written as {"XOdds":2}.
    /// </summary>
    private static Gs.ReelSymbol Put(Window window, (int Reel, int Row) cell, int wild, int multiplier)
    {
        var symbol = new Gs.ReelSymbol { Id = wild, ExtraInfo = FormattableString.Invariant($"{{\"XOdds\":{multiplier}}}") };
        window[cell.Reel, cell.Row] = wild;
        window.Load(cell.Reel, cell.Row, symbol.ExtraInfo);
        return symbol;
    }

    /// <summary>Wisps turn into wilds where they stand, and count on their panels.</summary>
    private static void CollectWisps(Round round, G041State own, Window window)
    {
        var actions = new Gs.CommonReelActionList();
        foreach (int colour in Enumerable.Range(Blue, Green).Where(colour => window.Count(colour + ToWisp) > 0))
        {
            var change = new Gs.CommonReelActionChange { BeforeID = { colour + ToWisp } };
            foreach (var cell in window.All(colour + ToWisp).Points)
            {
                // A blue wisp, 5, becomes the blue wild, 9, and counts once on its lines.
                cell.Symbol = Put(window, (cell.X, cell.Y), colour + ToWild, 1);
                change.ActSymbolList.Add(new Gs.CommonReelActionSymbol { SymbolLoc = cell });
                own.Panels[colour - 1]++;
            }

            actions.List.Add(new Gs.CommonReelAction { ReelActionChange = change });
        }

        round.Reply.G041ExtraInfo = new Gs.G041ExtraInfo { ReelActionList = actions };
    }

    private G041State Own(Round round)
    {
        var own = round.Own<G041State>();
        // Panels looks up the current level directly, so each level from 1 needs an entry. TryAdd
        // keeps the panels that have been played.
        foreach (int level in own.Wilds.Count < round.Bets.Count ? Enumerable.Range(1, round.Bets.Count) : [])
        {
            own.Wilds.TryAdd(level, [0, _table.FirstWilds, _table.FirstWilds, _table.FirstWilds]);
        }

        return own;
    }

    private void SpinBase(Round round, G041State own)
    {
        var window = _baseStrips.Stop(round.Draws);
        if (round.Draws.Forced("wheel") is { } colour)
        {
            (window[0, 1], window[2, 1], window[Reels - 1, 1]) = (Blue, Blue, Math.Clamp(colour, Blue + 1, Green));
        }

        // Taken before wisps turn and wilds fall, and cloned so that it keeps the reels as they
        // landed.
        round.Reply.CurrReelScreenInitTable = window.ToMessage().Clone();
        int? forced = round.Draws.Forced("blue");
        // A forced number is stored as well, or Take would push the panel below zero: 1 held and 4
        // thrown would leave -3.
        int blue = own.Panels[0] = forced ?? own.Panels[0];
        // From FewestThrown on it is a matter of luck, and from MostBlueWilds on it is certain.
        // The chance is drawn only if nothing before it has decided.
        bool throws = forced is not null || blue >= _table.MostBlueWilds || (blue >= FewestThrown && round.Draws.Happens("guaranteed", _table.GuaranteedOneIn));
        // Taken before the wisps are collected, so blue wisps of this spin stay on the panel for a
        // later throw.
        int thrown = Take(own, Blue, throws ? blue : 0);
        // Has to come before Throw, which looks for the wins and must find the wisps as wilds
        // already.
        CollectWisps(round, own, window);
        Show(round, own, window, Throw(round, window, Blue, thrown));
        // Comes last, so that a panel which this spin's wisps have filled opens the wheel at once.
        // The lanterns are still in the window, as Throw spares them.
        OpenWheel(round, own, window);
    }

    /// <summary>
    /// The wilds are spread over the games, so that the last one takes what is left. It is drawn anew until all games together have won the bet.
    /// </summary>
    private void SpinFree(Round round, G041State own)
    {
        var free = own.Free!;
        // Read before Begin, so that it counts this game too.
        int gamesLeft = free.Total - free.Played;
        free.Begin();
        // Each wild falls now if it draws 0 out of the games left. With 3 left that is one number
        // of three; with 1 left it is the only one, so the last game empties the panel.
        int wilds = Enumerable.Range(0, own.Panels[own.Colour - 1]).Count(_ => round.Draws.Number("thrown", gamesLeft) == 0);
        Window window;
        Thrown thrown;
        // The number of wilds is settled before the loop and leaves the panel after it, so drawing
        // anew changes reels and cells but not the count.
        do
        {
            window = (own.Boost == NoLetters ? _richStrips : _freeStrips).Stop(round.Draws);
            foreach (var cell in window.Cells.Where(cell => cell.Reel == WildReel && own.Boost == WithWildReel))
            {
                // Gold wilds are put in before the reels are told, so clients see them land with
                // the reels.
                Put(window, cell, Gold + ToWild, 1);
            }

            round.Reply.CurrReelScreenInitTable = window.ToMessage().Clone();
            // Super games throw gold wilds, though they are still taken from the panel of the
            // wheel's colour.
            thrown = Throw(round, window, own.IsSuper ? Gold : own.Colour, wilds);
        }
        while (!free.Takes(thrown.Hits));

        Take(own, own.Colour, wilds);
        Show(round, own, window, thrown);
        free.Keep(round);
        if (free.IsOver)
        {
            round.EndFeature();
        }
    }

    private static int Take(G041State own, int colour, int wilds)
    {
        // Thrown keeps the same number, from which Progress works out the panel before the throw.
        own.Panels[colour - 1] -= wilds;
        return own.Thrown[colour - 1] = wilds;
    }

    /// <summary>Wilds spare the lanterns and wisps. A line counts as often as its best wild says.</summary>
    private Thrown Throw(Round round, Window window, int colour, int count)
    {
        var buffs = new Gs.CommonBuffList { List = { new Gs.CommonBuff() } };
        var multipliers = new Dictionary<(int, int), int>();
        // Ids below 13 are left out, which also spares wisps that have just become wilds. Gold
        // wilds can be hit again.
        foreach (var cell in round.Draws.Take("wild cell", [.. window.Cells.Where(cell => window[cell.Reel, cell.Row] >= Gold + ToWild)], count))
        {
            bool isWildAlready = window[cell.Reel, cell.Row] == Gold + ToWild;
            // The draw gives an index from 0, so 1 is added. A wild that falls on a gold one
            // counts at least twice, even at index 0.
            multipliers[cell] = Math.Max(round.Draws.Weighted("multiplier", _table.MultiplierWeights) + 1, isWildAlready ? 2 : 1);
            var wild = new Gs.CommonBuffCell { Symbol = Put(window, cell, colour + ToWild, multipliers[cell]), Point = window.Point(cell.Reel, cell.Row) };
            buffs.List.Add(new Gs.CommonBuff { BuffType = Gs.EnumBuffType.BuffCell, Cell = wild });
        }

        // The best multiplier counts, not the product: a line of odds 5 with wilds of 2 and 3 pays
        // 15.
        return new(buffs, [.. _pays.Find(window).Select(hit => hit with { Odds = hit.Odds * hit.Cells.Max(MultiplierAt) })]);

        // Wilds that were not thrown, such as collected wisps, have no entry and count once.
        int MultiplierAt(Gs.SymbolPoint cell) => multipliers.GetValueOrDefault((cell.X, cell.Y), 1);
    }

    private static void Show(Round round, G041State own, Window window, Thrown thrown)
    {
        round.Show(window);
        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
        (round.Reply.CurrBuffRunList, round.Reply.CurrBuffRemoveList) = (thrown.Buffs, thrown.Buffs);
        round.Pay(thrown.Hits, round.AtAverage(BetOf(round, own)));
    }

    /// <param name="Buffs">The cells that were hit; the first entry is none.</param>
    private sealed record Thrown(Gs.CommonBuffList Buffs, IReadOnlyList<Hit> Hits);
}
