/*
 * Plays a slot machine whose base spins fill a map and can win a jackpot wheel, with free games
 * behind some wheels. SpinBase pays a window and notes what it has won; BeginNext then turns one
 * due feature into own.Wheel, which decides the wheel, the bet, the row of free games and their
 * kind. SpinWheel either pays the map's wheel or sets up free games, which SpinFree plays until
 * they are over. Collect resets the feature and calls BeginNext again, so a second feature won by
 * the same spin follows the first.
 */
using static Kavora.Cluster.G018.Prairie;

namespace Kavora.Cluster.G018;

/// <summary>Buffalos fill the meter of a map. A wheel leads to free games, in which golden buffalos turn the other animals into buffalos.</summary>
internal sealed class G018Rules(G018Table table) : GameRules<G018State>
{
    private const int WagonWheels = 3;
    private const int Campfires = 2;

    private readonly Prairie _prairie = new(table);

    public override MachineFacts Facts => table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        .. TrailWalk.Draws,
        new("free", "1 puts three wagon wheels on the reels, in free games two campfires"),
        new("change", "1 turns animals into buffalos in the base game"),
        new("kinds", "which animals change: 0 to 14, one less than a bit for each"),
        new("wheel", "the segment of a wheel; before free games 0, 4 and 8 end it, 2, 6 and 10 are buffalos, 3 and 9 jackpots"),
        new("games", "how many free games are won next"),
        new("factor", "what a wild multiplies by, 0 the least"),
    ];

    /// <summary>A client takes super free games before a wheel for uncollected.</summary>
    public override void Enter(Round round)
    {
        // SpinWheel creates Free, so without it there are no super free games to go on with.
        if (round.Reply.CurrGame == Gs.EnumGameType.GameSuperfree && Own(round).Free is null)
        {
            round.Reply.CurrGame = Gs.EnumGameType.GameBase;
        }
    }

    protected override Window FirstScreen(Round round) => _prairie.BaseStrips.Stop(round.Draws);

    /// <summary>
    /// Both kinds of free games fall through to SpinFree, which tells them apart by own.Wheel.
    /// </summary>
    protected override Action<Round, G018State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameBase => SpinBase,
        Gs.EnumGameType.GameWheel => SpinWheel,
        _ => SpinFree,
    };

    protected override void Collect(Round round, G018State own, Gs.EnumCollectGameType kind)
    {
        // Tell carries over the ReelActionList it finds in the reply, so clearing it here keeps
        // old reel actions out.
        round.Reply.G018ExtraInfo = null;
        // Has to be read before Wheel is reset below, and the walk has to leave the building
        // before BeginNext looks at it.
        if (own.Wheel == WheelType.SuperFree)
        {
            own.Walk.LeaveBuilding(table.Buildings[^1].Step);
        }

        (own.Free, own.GoldBuffalos, own.Wheel) = (null, 0, WheelType.None);
        BeginNext(round, own);
    }

    /// <summary>
    /// While a wheel comes next the base strips are shown; the free strips depend on the golden
    /// buffalos gathered so far.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G018State own) =>
        (round.Next == FreeKind(own) ? _prairie.FreeStrips(own.GoldBuffalos) : _prairie.BaseStrips).Tapes;

    protected override void Tell(Round round, G018State own)
    {
        // The initializer reads the old ReelActionList before the new object replaces it, which
        // keeps the actions that Pay has stored.
        round.Reply.G018ExtraInfo = new Gs.G018ExtraInfo
        {
            ReelActionList = round.Reply.G018ExtraInfo?.ReelActionList,
            FgCommonInfo = own.Free?.ToMessage(FreeKind(own)),
            Progress = round.ProgressOf(own.Walk.Meter, table.Meter),
            MapInfo = new Gs.G018Map { MapStep = own.Walk.Step, MapAvgBetCoins = Coins.Text(own.Walk.Bets.Or(round.Bet)) },
            WheelType = (int)own.Wheel,
            SymbolCount = { [GoldBuffalo] = own.GoldBuffalos },
        };
    }

    private static Gs.EnumGameType FreeKind(G018State own) => own.Wheel == WheelType.SuperFree ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree;

    /// <summary>
    /// Only the jackpot wheel and its free games use the round's own bet; the features of the map
    /// go by the bets gathered on the walk.
    /// </summary>
    private static decimal BetOf(Round round, G018State own) => own.Wheel == WheelType.Jackpot ? round.Bet : own.Walk.Bets.Or(round.Bet);

    /// <summary>Clients stop the reels on the screen as it is now.</summary>
    private static void Land(Round round, Window window) => round.Reply.CurrReelScreenInitTable = window.ToMessage().Clone();

    /// <summary>
    /// First finds a row because BeginNext sets SuperFree only when a building has the current
    /// step; moving the step while the feature runs would break this.
    /// </summary>
    private FreeGamesRow RowOf(G018State own) => own.Wheel == WheelType.SuperFree ? table.Buildings.First(row => row.Step == own.Walk.Step) : table.Free;

    private void SpinBase(Round round, G018State own)
    {
        var actions = new Gs.CommonReelActionList();
        var window = _prairie.BaseStrips.Stop(round.Draws);
        window.PutForced(round.Draws, "free", WagonWheel, WagonWheels, inMiddle: true);
        // Called before any symbol changes, so that the client stops the reels on what was drawn
        // and then plays the actions.
        Land(round, window);
        if (round.Draws.Happens("change", table.ChangeOneIn))
        {
            // Adding 1 leaves out the empty set, so at least one animal changes. A draw of 4
            // becomes 5, binary 0101, and changes animals 0 and 2.
            int kinds = round.Draws.Number("kinds", (1 << Animals) - 1) + 1;
            foreach (int animal in Enumerable.Range(0, Animals).Where(animal => (kinds >> animal & 1) == 1))
            {
                Change(window, FirstAnimal + animal, () => Buffalo, actions);
            }
        }

        Pay(round, window, actions, round.Bet);
        // Counted after the change, so animals that have become buffalos fill the meter too.
        own.Walk.Fill(round, window.Count(Buffalo), table.Meter);
        // Must be set before BeginNext, which reads it.
        own.IsWheelDue = window.Count(WagonWheel) >= WagonWheels;
        BeginNext(round, own);
    }

    private void SpinFree(Round round, G018State own)
    {
        var actions = new Gs.CommonReelActionList();
        var free = own.Free!;
        free.Begin();
        var factors = RowOf(own).Factors;
        Window window;
        int golden;
        do
        {
            // A window that was turned down must not leave its actions behind for the client.
            actions.List.Clear();
            window = _prairie.FreeStrips(own.GoldBuffalos).Stop(round.Draws);
            window.PutForced(round.Draws, "free", Campfire, Campfires, inMiddle: true);
            Land(round, window);
            // Counted before the next line turns the golden buffalos into plain ones, after which
            // none would be found.
            golden = window.Count(GoldBuffalo);
            Change(window, GoldBuffalo, () => Buffalo, actions);
            Change(window, Wild, () => FactorBase + factors[round.Draws.Number("factor", factors.Count)], actions);
        }
        while (!free.Takes(_prairie.Find(window), leadsOn: window.Count(Campfire) >= Campfires));

        // Added only once a window has been taken, so rejected draws count for nothing and each
        // try uses the same strips. The new ones affect the strips from the next spin on.
        own.GoldBuffalos += golden;
        Pay(round, window, actions, round.AtAverage(BetOf(round, own)));
        free.Keep(round);
        // Two campfires give index 0 of MoreGames, three give 1; counts beyond the end of the list
        // use its last entry.
        if (window.Count(Campfire) - Campfires is >= 0 and var more)
        {
            free.Extra = round.Draws.Forced("games") ?? table.MoreGames[Math.Min(more, table.MoreGames.Count - 1)];
        }

        if (free.IsOver)
        {
            round.EndFeature();
            // A wheel can still be due here only after the map's free games, as BeginNext clears
            // the mark when it starts the jackpot wheel. The mark is left set, for BeginNext to
            // use on collection.
            round.Lead(own.IsWheelDue ? Gs.EnumGameType.GameWheel : Gs.EnumGameType.GameBase);
        }
    }

    private void SpinWheel(Round round, G018State own)
    {
        if (own.Wheel == WheelType.Bonus)
        {
            SpinMapWheel(round, own);
            return;
        }

        // The wheel's result is the number of golden buffalos with which the free games start, and
        // so picks their first strips.
        own.GoldBuffalos = JackpotWheel.Play(round, table.JackpotWheel, round.AtAverage(BetOf(round, own)), Facts.Jackpots);
        own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? RowOf(own).Games, LeastWin = RowOf(own).LeastWin };
        round.Lead(FreeKind(own));
    }

    /// <summary>Spins the wheel of the map. The win is part of the total at once, and is named for the board that collects it.</summary>
    private void SpinMapWheel(Round round, G018State own)
    {
        // The hit indexes both the weights and MapWheel, so the two lists must keep the same
        // order.
        int hit = round.Draws.Weighted("wheel", table.MapWheelWeights);
        round.Reply.WheelGameList.Add(JackpotWheel.Of(table.MapWheel.Select(odds => JackpotWheel.CoinPrize(BetOf(round, own), odds)), hit));
        round.Win(Coins.Times(round.AtAverage(BetOf(round, own)), table.MapWheel[hit]));
        // Offers round.Won, so the win has to be booked first.
        round.Offer(Gs.EnumCollectGameType.CollectNone, round.Won, paidApart: false);
        round.EndFeature();
    }

    /// <summary>
    /// Expects the window after its changes: the score table and the wins are taken from it, while
    /// Land has kept the screen from before.
    /// </summary>
    private void Pay(Round round, Window window, Gs.CommonReelActionList actions, decimal bet)
    {
        round.Reply.G018ExtraInfo = new Gs.G018ExtraInfo { ReelActionList = actions };
        round.Show(window);
        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
        round.Pay(_prairie.Find(window), bet);
    }

    /// <summary>The map comes before the wagon wheels of the same spin.</summary>
    private void BeginNext(Round round, G018State own)
    {
        // Starts one feature at a time. If a step and a wheel are both due, IsWheelDue stays set
        // and the wheel begins at the next call, from Collect.
        if (own.Walk.IsStepDue)
        {
            own.Walk.TakeStep(round, table.Meter);
            own.Wheel = table.Buildings.Any(row => row.Step == own.Walk.Step) ? WheelType.SuperFree : WheelType.Bonus;
        }
        else if (own.IsWheelDue)
        {
            own.IsWheelDue = false;
            own.Wheel = WheelType.Jackpot;
        }

        // With nothing due, Wheel is still None from the last Collect and the base game goes on.
        round.Lead(own.Wheel == WheelType.None ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameWheel);
    }
}
