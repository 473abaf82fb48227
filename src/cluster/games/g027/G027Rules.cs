/*
 * Runs a base game, a lock-up game and super free games that hang together through the map in
 * G027State. StepOf picks the step for the game being played; SpinBase and SpinLockUp share Stop,
 * which pays, fills the meter and marks a map cell as due. BeginNext decides what follows: a due
 * cell first, then a waiting lock-up game, then the base game. Collect clears what has ended
 * before it asks BeginNext, and Tell writes the state into the reply.
 */
using Google.Protobuf;
using static Kavora.Cluster.G027.LockUp;

namespace Kavora.Cluster.G027;

/// <summary>Eggs start the lock-up game and fill the meter of a map, whose houses hold super free games with a wild reel that multiplies.</summary>
internal sealed class G027Rules : GameRules<G027State>
{
    private const int Wild = 4;
    /// <summary>
    /// Counted from 0: the third reel.
    /// </summary>
    private const int WildReel = 2;

    private readonly G027Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _lockUpStrips;
    private readonly Strips[] _superStrips;

    public G027Rules(G027Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _baseStrips = Lay((symbol, _) => symbol.Weight);
        // Differs from the base strips only in the weight of the egg.
        _lockUpStrips = Lay((symbol, _) => symbol.Id == Egg ? table.LockUp.EggWeight : symbol.Weight);
        // One set of strips for each entry of SuperWeights. The weights repeat over the reels:
        // with two tables, reels 0, 2 and 4 take the first, 1 and 3 the second. A symbol that is
        // missing from its table weighs 0.
        _superStrips = [.. table.SuperWeights.Select(weights => Lay((symbol, reel) => weights[reel % weights.Count].GetValueOrDefault(symbol.Id)))];
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        .. TrailWalk.Draws,
        new("free", "1 puts four eggs on the reels: they start the lock-up game, and add rounds in it"),
        new("games", "how many rounds are won next"),
        new("value", "what a frame pays, 0 the least"),
        new("jackpot", "what a golden frame holds in the end: 0 coins, 1 MINI to 4 GRAND"),
        new("factor", "what the wild reel multiplies by, 0 the least"),
    ];

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G027State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameLockup => SpinLockUp,
        Gs.EnumGameType.GameSuperfree => SpinSuperFree,
        Gs.EnumGameType.GameWheel => OpenCell,
        _ => SpinBase,
    };

    protected override void Collect(Round round, G027State own, Gs.EnumCollectGameType kind)
    {
        // Tell merges the lock-up part of this message into the new one, so the details of an
        // earlier round are dropped first.
        round.Reply.G027ExtraInfo = null;
        if (kind == Gs.EnumCollectGameType.CollectG027LockupGame)
        {
            // The board tells all that the round has won, and so does what is celebrated after it.
            round.Celebrated = round.Total;
            // Must be gone before BeginNext runs, which would otherwise lead back into the lock-up
            // game.
            own.LockUp = null;
        }
        else if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            own.SuperFree = null;
            // The walk moves on before Step is read: only a player who is back at 0 starts with an
            // empty list of paid cells.
            own.Walk.LeaveBuilding(_table.Houses[^1].Step);
            own.Paid = own.Walk.Step == 0 ? [] : own.Paid;
        }

        BeginNext(round, own);
    }

    /// <summary>
    /// Super free games come first, as a lock-up game may be waiting behind them; one whose rounds
    /// are over no longer counts.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G027State own) =>
        (round.Next == Gs.EnumGameType.GameSuperfree ? SuperStrips(own) : own.LockUp is { Rounds.IsOver: false } ? _lockUpStrips : _baseStrips).Tapes;

    protected override void Tell(Round round, G027State own)
    {
        // Read before the message is replaced. SpinLockUp leaves the screens of the round here,
        // and they are merged into the state of the game below.
        var ofThisRound = round.Reply.G027ExtraInfo?.LockUpGameInfo;
        round.Reply.G027ExtraInfo = new Gs.G027ExtraInfo
        {
            FgCommonInfo = own.SuperFree?.ToMessage(Gs.EnumGameType.GameSuperfree),
            SfgWildOdds = own.WildFactor,
            MapGameAvgbet = round.Reply.CurrGame == Gs.EnumGameType.GameSuperfree ? round.Reply.CurrentBetCoins : Coins.Text(own.Walk.Bets.Or(round.Bet)),
            JpRandEachPrize = { Coins.Texts(round.Bet, round.Jackpots) },
            LockUpGameInfo = own.LockUp?.ToMessage(),
        };
        round.Reply.G027ExtraInfo.LockUpGameInfo?.MergeFrom(ofThisRound);
        round.Reply.CurrBuffEndList = own.LockUp?.Frames;
        round.Reply.LastHitGameRec.Clear();
        // The hit that won the lock-up game is told only until its first round is played.
        if (own.LockUp is { Rounds.Played: 0 } won)
        {
            var hit = new Gs.CommonHit { HitType = Gs.EnumHitType.HitSlot, HitSlot = new() { WinTable = won.FramedCells } };
            round.Reply.LastHitGameRec[(int)Gs.EnumGameType.GameBase] = new() { ScreenHit = new() { List = { hit } } };
        }

        var meter = round.ProgressOf(own.Walk.Meter, _table.Meter);
        var place = new Gs.CommonProgressScreenMap.Types.MapScreenData
        {
            NowCellIdx = own.Walk.Step,
            CollectNowCount = meter.Current,
            CollectMaxCount = meter.Max,
            CellPayMap = { own.Paid.ToDictionary(cell => cell.Key, cell => new Gs.Pay { Coin = Coins.Text(cell.Value) }) },
        };
        round.Reply.ProgressScreenList = new() { List = { new Gs.CommonProgressScreen { ProgressScreenMap = new() { RunData = place, EndData = place } } } };
    }

    private static void Show(Round round, Window window)
    {
        round.Show(window);
        round.Reply.CurrReelScreenInitTable = round.Reply.CurrReelScreenTable;
    }

    /// <summary>Wilds stand on the three middle reels only.</summary>
    private Strips Lay(Func<SymbolRow, int, int> weigh) => new(
        [
            .. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
                .Select(row => (row.Id, row.Id == Wild && reel is 0 or Reels - 1 ? 0 : weigh(row, reel)))
                .ToArray()),
        ],
        Rows);

    /// <summary>
    /// One stop of the base or lock-up game. Forced eggs are placed before anything is shown, paid
    /// or counted, so that all of these see the same window.
    /// </summary>
    private Window Stop(Round round, G027State own, Strips strips)
    {
        var window = strips.Stop(round.Draws);
        window.PutForced(round.Draws, "free", Egg, _table.LockUp.Eggs, inMiddle: true);
        Show(round, window);
        round.Pay(_pays.Find(window));
        own.Walk.Fill(round, window.Count(Egg), _table.Meter);
        if (own.Walk.IsStepDue)
        {
            own.Walk.TakeStep(round, _table.Meter);
            // Only noted here; BeginNext opens the cell when the running game allows it.
            own.IsCellDue = true;
        }

        return window;
    }

    private void SpinBase(Round round, G027State own)
    {
        var window = Stop(round, own, _baseStrips);
        if (window.Count(Egg) >= _table.LockUp.Eggs)
        {
            own.LockUp = new LockUp { Rounds = new FreeRounds { Total = round.Draws.Forced("games") ?? _table.LockUp.Rounds } };
            // The winning window lands in the new game at once, and Trigger needs the framed cells
            // that come from it.
            own.LockUp.Land(round, window, _table.LockUp);
            round.Trigger(Gs.EnumGameType.GameLockup, own.LockUp.FramedCells);
        }

        BeginNext(round, own);
    }

    /// <summary>A cell of the map that the last round reaches waits until the frames are collected.</summary>
    private void SpinLockUp(Round round, G027State own)
    {
        // The step runs only while a lock-up game is stored, hence no null check.
        var game = own.LockUp!;
        game.Rounds.Begin();
        var window = Stop(round, own, _lockUpStrips);
        game.Rounds.Screen = window.ToMessage(withHidden: false).ToByteArray();
        var gold = game.Land(round, window, _table.LockUp);
        if (window.Count(Egg) >= _table.LockUp.Eggs)
        {
            // Entered before IsOver is asked below, which decides between another round and the
            // reveal.
            game.Rounds.Extra = round.Draws.Forced("games") ?? _table.LockUp.MoreRounds;
        }

        var prizes = game.Rounds.IsOver ? game.Reveal(round, _table.LockUp) : [];
        if (game.Rounds.IsOver)
        {
            // The base game is only named as next here; Collect asks BeginNext again, and a due
            // cell then goes first.
            round.Lead(Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectG027LockupGame, game.Win, paidApart: false);
        }
        else
        {
            BeginNext(round, own);
        }

        round.Reply.G027ExtraInfo = new() { LockUpGameInfo = new() { LockUpBonusScreen = gold, LockUpFinalScreen = { prizes } } };
    }

    /// <summary>Together the games win at least the average bet.</summary>
    private void SpinSuperFree(Round round, G027State own)
    {
        var rounds = own.SuperFree!;
        rounds.Begin();
        var house = _table.Houses[HouseOf(own)];
        // Drawn once per game and kept when windows are refused, so redrawing does not favour any
        // factor by a new draw.
        own.WildFactor = house.Factors[round.Draws.Weighted("factor", house.Weights)];
        Window window;
        List<Hit> hits;
        // Stops until Takes accepts the wins. They are multiplied beforehand, so it judges what
        // will be paid: odds of 5 with a factor of 3 count as 15.
        do
        {
            window = StopSuperFree(round, own);
            hits = [.. _pays.Find(window).Select(hit => hit with { Odds = hit.Odds * own.WildFactor })];
        }
        while (!rounds.Takes(hits));

        Show(round, window);
        rounds.Keep(round);
        // Paid at the average bet of the map, not at the bet of the round.
        round.Pay(hits, round.AtAverage(own.Walk.Bets.Or(round.Bet)));
        if (rounds.IsOver)
        {
            round.EndFeature();
        }
    }

    /// <summary>
    /// Houses beyond the last set of strips share it: with two sets, the fourth house has index
    /// Math.Min(3, 1) = 1.
    /// </summary>
    private Strips SuperStrips(G027State own) => _superStrips[Math.Min(HouseOf(own), _superStrips.Length - 1)];

    /// <summary>The house where the player stands, from 0 on.</summary>
    private int HouseOf(G027State own) => _table.Houses.TakeWhile(house => house.Step != own.Walk.Step).Count();

    /// <summary>
    /// Takes the strips directly and not through the other Stop, so these games neither fill the
    /// meter nor make a cell due.
    /// </summary>
    private Window StopSuperFree(Round round, G027State own)
    {
        var window = SuperStrips(own).Stop(round.Draws);
        for (int row = 0; row < Rows; row++)
        {
            window[WildReel, row] = Wild;
        }

        return window;
    }

    private void OpenCell(Round round, G027State own)
    {
        // The cell is no longer due at this point, so this leads to a waiting lock-up game or to
        // the base game.
        BeginNext(round, own);
        // The prize is the average bet; the assignment also records it under the step, from which
        // Tell shows it on the map.
        round.Offer(Gs.EnumCollectGameType.CollectG027Wheel, own.Paid[own.Walk.Step] = round.AtAverage(own.Walk.Bets.Or(round.Bet)), paidApart: false);
    }

    private void BeginNext(Round round, G027State own)
    {
        if (!own.IsCellDue)
        {
            round.Lead(own.LockUp is null ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameLockup);
            return;
        }

        // Cleared before the cell is played, so that it opens only once.
        own.IsCellDue = false;
        if (_table.Houses.Any(house => house.Step == own.Walk.Step))
        {
            own.SuperFree = new FreeRounds { Total = round.Draws.Forced("games") ?? _table.SuperGames };
        }

        // SuperFree has just been set if the cell is a house; any other cell pays its prize
        // through OpenCell.
        round.Lead(own.SuperFree is null ? Gs.EnumGameType.GameWheel : Gs.EnumGameType.GameSuperfree);
    }
}
