/*
 * Runs one step of the machine per request and keeps what lasts between requests in G020State.
 * StepOf picks the step: SpinReels, OpenGifts or TurnWheel. A spin can create own.Free or
 * own.Wheel, later steps advance them, and Collect clears them when the matching collect comes.
 * Continue names the next game from that state, so the state has to be up to date before it is
 * called. Tell and NextTapes read the same state to fill the reply.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace Kavora.Cluster.G020;

/// <summary>
/// Bells win free games, from whose reels gifts take symbols; the meter makes some of them mega or ultra, with wilds put on the reels.
/// Candy wheels open four wheels in a row and the super wheel.
/// </summary>
internal sealed class G020Rules(G020Table table) : GameRules<G020State>
{
    private const int Bell = 0;
    private const int CandyWheel = 1;
    private const int Wild = 3;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int BellsToWin = 3;
    private const int Steps = 16;

    private static readonly int[] WheelReels = [1, 2, 3];
    /// <summary>
    /// Compared with the lamps including the one that the new free games will light, so 3 and 7 lit
    /// lamps lead to steps 4 and 8.
    /// </summary>
    private static readonly int[] MegaSteps = [4, 8];

    private readonly LinePays _pays = new(table.Symbols, table.Lines, Wild);

    /// <summary>The strips of free games, by the symbols that are missing from them, one bit each.</summary>
    private readonly ConcurrentDictionary<int, Strips> _strips = new();

    public override MachineFacts Facts => table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three bells on the reels; in the base game and in free games"),
        new("games", "how many free games there are, in place of what was won"),
        new("gifts", "how many gifts there are, 0 for one to 4 for five"),
        new("meter", "how many lamps are lit, 0 to 15; 3 and 7 make the next free games mega, 15 ultra"),
        new("wilds", "how many wilds a mega or ultra spin brings"),
        new("wheel", "1 puts three candy wheels on the reels; in the base game and in free games"),
        new("slice", "where a wheel stops: 1 leads on, 3 is a jackpot from the second wheel on; on the super wheel 0 is GRAND"),
    ];

    protected override Window FirstScreen(Round round)
    {
        Own(round).Meter = Facts.FirstLights;
        return StripsWithout([]).Stop(round.Draws);
    }

    protected override Action<Round, G020State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameWheel => TurnWheel,
        Gs.EnumGameType.GameNextDeSymbol => OpenGifts,
        _ => SpinReels,
    };

    protected override void Collect(Round round, G020State own, Gs.EnumCollectGameType kind)
    {
        switch (kind)
        {
            case Gs.EnumCollectGameType.CollectG020WheelJp:
                // TurnWheel leaves a jackpot out of Coins and returns before it offers the total.
                // Both are made up for here, which matters when the jackpot came on the last
                // wheel.
                own.Wheel!.Coins += round.PutOff();
                OfferWheels(round, own.Wheel);
                break;
            case Gs.EnumCollectGameType.CollectG020WheelGame:
                // The wheels have to be gone before Continue, which would lead back to them
                // otherwise.
                own.Wheel = null;
                Continue(round, own);
                break;
            case Gs.EnumCollectGameType.CollectNone:
                EndFreeGames(own);
                break;
        }
    }

    /// <summary>
    /// Removed symbols count only while free games are left; after the last one the full strips are
    /// shown again.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G020State own) =>
        StripsWithout(own.Free is { Rounds.IsOver: false } ? own.Free.Removed : []).Tapes;

    protected override void Tell(Round round, G020State own)
    {
        decimal bet = BetOf(round, own);
        round.Reply.CurrBuffRunList = Buffs(own.Free?.Wilds ?? []);
        round.Reply.G020ExtraInfo = new Gs.G020ExtraInfo
        {
            FgCommonInfo = own.Free?.Rounds.ToMessage(own.Free.Grade),
            ProgressSfg = new Gs.Progress { Current = own.Meter, Max = Steps },
            CustomGameAvgbet = Coins.Text(bet),
            NextDesymbolInfo = own.Free is { } free ? new() { TotalDesymbolIdList = { free.Removed }, ClientClickedPosList = { free.Opened } } : null,
            JpRandEachPrize = { Coins.Texts(bet, round.Jackpots) },
            WheelCollectCoins = Coins.Text(own.Wheel?.Coins ?? 0),
        };

        round.Reply.WheelGameList.Clear();
        if (own.Wheel is { Hit: not null } run)
        {
            // The super wheel has no number of its own.
            round.Reply.RoundTag = Math.Min(run.Last + 1, table.Wheels.Count - 1).ToString(CultureInfo.InvariantCulture);
            round.Reply.WheelGameList.Add(table.Wheels[run.Last].ToMessage(round, run.Hit, bet));
        }
    }

    private static void OpenGifts(Round round, G020State own)
    {
        round.AtAverage(BetOf(round, own));
        // Open throws on a bad choice, so the game does not move on and the opened gifts stay as
        // they were.
        own.Free!.Open(round.Input.G020Input);
        Continue(round, own);
    }

    private static void Continue(Round round, G020State own)
    {
        round.Lead(own.Wheel is null ? own.Next : Gs.EnumGameType.GameWheel);
        // Wheels won in the last free game hold the end of the feature back until they are
        // collected, when Collect comes through here again.
        if (own is { Wheel: null, Free.Rounds.IsOver: true })
        {
            round.EndFeature();
        }
    }

    private static void EndFreeGames(G020State own)
    {
        // The lamp of these free games is lit only now. After ultra games 15 + 1 wraps round to 0,
        // and the meter starts over.
        own.Meter = (own.Meter + (own.Free!.Counts ? 1 : 0)) % Steps;
        if (own.Free.Grade != Gs.EnumGameType.GameFree)
        {
            // Only mega and ultra games use up the average. After plain ones the bets go on being
            // gathered for the next higher grade.
            own.Bets = new BetAverage();
        }

        own.Free = null;
    }

    /// <summary>Mega and ultra games are played with the average of the bets that led to them.</summary>
    private static decimal BetOf(Round round, G020State own) => own.Free is null or { Grade: Gs.EnumGameType.GameFree } ? round.Bet : own.Bets.Or(round.Bet);

    /// <summary>
    /// Turns cell numbers back into points: with three rows, cell 7 is reel 2, row 1.
    /// </summary>
    private static Gs.CommonBuffList Buffs(IEnumerable<int> cells) => new()
    {
        List =
        {
            cells.Select(cell => new Gs.CommonBuff
            {
                BuffType = Gs.EnumBuffType.BuffCell,
                Cell = new Gs.CommonBuffCell { Point = new Gs.SymbolPoint { X = cell / Rows, Y = cell % Rows }, Symbol = new Gs.ReelSymbol { Id = Wild } },
            }),
        },
    };

    /// <summary>
    /// The key has one bit per removed id, so the order of the gifts doesn't matter, but ids must
    /// be distinct and below 32. Bells and candy wheels lose weight as symbols go: nothing for up
    /// to one removed, 1 for two to four, 2 for five.
    /// </summary>
    private Strips StripsWithout(List<int> removed) => _strips.GetOrAdd(removed.Sum(id => 1 << id), _ => new Strips(
        [.. Enumerable.Range(0, Reels).Select(reel => table.Symbols
            .Where(row => !removed.Contains(row.Id) && (row.Id != CandyWheel || WheelReels.Contains(reel)))
            .Select(row => (row.Id, row.Id is Bell or CandyWheel ? row.Weight - (removed.Count + 1) / 3 : row.Weight))
            .ToArray())],
        Rows));

    private static bool OpensWheels(Window window) => WheelReels.All(reel => Enumerable.Range(0, Rows).Any(row => window[reel, row] == CandyWheel));

    /// <summary>The last of free games is stopped anew until they have won the bet back together, or it brings more games.</summary>
    private Window StopReels(Round round, FreeRun? free)
    {
        Window window;
        do
        {
            window = StripsWithout(free?.Removed ?? []).Stop(round.Draws);
            foreach (int cell in free?.Wilds ?? [])
            {
                // Each stop gives a new window, so the wilds are laid on inside the loop, before
                // the wins are looked up.
                window[cell / Rows, cell % Rows] = Wild;
            }
        }
        while (free?.Rounds.Takes(_pays.Find(window), leadsOn: window.Count(Bell) >= BellsToWin) == false);

        // Forced symbols come after the loop and are not put to Takes. Without free games the
        // loop's condition is null, not false, so the reels stop once.
        window.PutForced(round.Draws, "free", Bell, BellsToWin, inMiddle: true);
        if (round.Draws.Happens("wheel", oneIn: 0))
        {
            Array.ForEach(WheelReels, reel => window[reel, 0] = CandyWheel);
        }

        return window;
    }

    /// <summary>A spin wins one feature at the most: where both would come, a candy wheel gives way.</summary>
    private void SpinReels(Round round, G020State own)
    {
        // The rounds begin before wilds are drawn and reels are stopped, as StopReels asks them
        // whether a window will do.
        own.Free?.Rounds.Begin();
        if (own.Free is { Grade: not Gs.EnumGameType.GameFree } free)
        {
            DrawWilds(round, free);
        }

        var window = StopReels(round, own.Free);
        var candies = window.All(CandyWheel);
        if (window.Count(Bell) >= BellsToWin)
        {
            // Clearing the last of the wheel reels is enough to break the row of candy wheels. It
            // has to happen before the window is shown and paid, so that screen, win and feature
            // agree.
            candies.Points.Where(cell => cell.X == WheelReels[^1]).ToList().ForEach(cell => window[cell.X, cell.Y] = table.Symbols[2].Id);
        }

        round.Show(window);
        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
        round.Pay(_pays.Find(window), round.AtAverage(BetOf(round, own)));
        // Comes before WinFreeGames, so a spin that wins new free games in the base game is not
        // kept as one of theirs.
        own.Free?.Rounds.Keep(round);
        if (window.Count(Bell) >= BellsToWin)
        {
            WinFreeGames(round, own, window.All(Bell));
        }
        else if (OpensWheels(window))
        {
            round.Trigger(Gs.EnumGameType.GameWheel, candies);
            own.Wheel = new WheelRun();
        }

        Continue(round, own);
    }

    /// <summary>Draws the wilds of a mega or ultra game; the first reel takes none.</summary>
    private void DrawWilds(Round round, FreeRun free)
    {
        bool isUltra = free.Grade == Gs.EnumGameType.GameSuperfree;
        // Mega wilds last for one spin, as the list starts empty each time; ultra wilds are
        // carried over.
        var stay = isUltra ? free.Wilds : [];
        int count = round.Draws.Weighted("wilds", isUltra ? table.Free.UltraWeights : table.Free.MegaWeights);
        // Ultra wilds stop at their limit: with a limit of 8 and 7 in place, a draw of 3 brings 1.
        count = isUltra ? Math.Min(count, table.Free.MostUltraWilds - stay.Count) : count;
        // Cells 3 to 14 are open, which leaves out the first reel, and cells that already hold a
        // wild are not drawn twice.
        var fresh = round.Draws.Take("wild cell", [.. Enumerable.Range(Rows, (Reels - 1) * Rows).Except(stay)], count);
        free.Wilds = [.. stay, .. fresh];
        round.Reply.CurrBuffBeginList = Buffs(fresh);
    }

    private void WinFreeGames(Round round, G020State own, Gs.WinScreenTable bells)
    {
        if (own.Free is not null)
        {
            // More games won during free games leave grade, gifts and the meter alone.
            own.Free.Rounds.Extra = table.Free.MoreGames;
        }
        else
        {
            own.Meter = round.Draws.Forced("meter") ?? own.Meter;
            bool counts = round.Bet >= round.FeatureBet;
            // A bet below FeatureBet gives step 0, which is neither mega nor ultra, so such free
            // games are plain however many lamps are lit.
            int step = counts ? own.Meter + 1 : 0;
            own.Free = new FreeRun
            {
                Counts = counts,
                Grade = step == Steps ? Gs.EnumGameType.GameSuperfree : MegaSteps.Contains(step) ? Gs.EnumGameType.GameMega : Gs.EnumGameType.GameFree,
                Rounds = { Total = round.Draws.Forced("games") ?? table.Free.Games[Math.Min(bells.Points.Count - BellsToWin, table.Free.Games.Count - 1)] },
                Removed = round.Draws.Take("removed", [.. table.Free.Removable], round.Draws.Weighted("gifts", table.Free.GiftWeights) + 1),
            };
            if (counts)
            {
                // The winning bet is part of the average that these games are played with if they
                // are mega or ultra.
                own.Bets.Add(round.Bet);
            }
        }

        round.Trigger(own.Free.Grade, bells);
    }

    private void TurnWheel(Round round, G020State own)
    {
        var run = own.Wheel!;
        // Last is set to the wheel being turned before Next moves, so Tell can still show the
        // wheel and its slice.
        var slices = table.Wheels[run.Last = run.Next];
        var slice = slices[(run.Hit = round.Draws.Hit("slice", slices)).Value];
        decimal win = slice.WinOf(round, round.AtAverage(BetOf(round, own)));
        bool isLast = run.Last == table.Wheels.Count - 1;
        // A slice without a tag leaves Next alone, and the same wheel turns again. The super wheel
        // moves on in any case, which makes Next equal to the number of wheels.
        run.Next += slice.Tag is not null || isLast ? 1 : 0;
        if (isLast)
        {
            round.Lead(own.Next);
        }

        if (slice.Jackpot is not null)
        {
            round.Offer(Gs.EnumCollectGameType.CollectG020WheelJp, win, paidApart: false);
            round.HitJackpot(win);
            // Coins must not grow yet: Collect adds the jackpot when it is taken, and adding it
            // here too would count it twice.
            return;
        }

        run.Coins += win;
        OfferWheels(round, run);
    }

    /// <summary>Offers what the wheels have won, once all of them have turned.</summary>
    private void OfferWheels(Round round, WheelRun run)
    {
        if (run.Next == table.Wheels.Count)
        {
            round.Offer(Gs.EnumCollectGameType.CollectG020WheelGame, run.Coins, paidApart: false);
        }
    }
}
