/*
 * Runs a slot machine of five reels and three rows with free games and a jackpot of hidden coins.
 * StepOf sends a request to TurnCoins for the jackpot game and to SpinReels for any other. Both
 * keep what must outlast the request in G002State, and Tell turns that state into the reply. Coins
 * go before free games: Continue and AfterPicks choose the next game from Picks and Free. A
 * finished Picks or Free stays in the state until Collect clears it.
 */
namespace Kavora.Cluster.G002;

/// <summary>Lanterns win free games, and sun coins stand for them. A sun coin can spill the bowl, whose coins hide a jackpot.</summary>
internal sealed class G002Rules : GameRules<G002State>
{
    private const int Scatter = 0;
    private const int Wild = 1;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int ScattersToWin = 3;

    private readonly G002Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;

    public G002Rules(G002Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _baseStrips = Lay(table.Symbols.First(symbol => symbol.Id == Wild).Weight);
        _freeStrips = Lay(table.Free.WildWeight);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three lanterns on the reels; in the base game and in free games"),
        new("jackpot", "1 spills the bowl: coins to pick from"),
        new("prize", "the jackpot that the coins hide, 0 MINI to 3 GRAND"),
        new("order", "which of the coins left comes next; one value for each of twelve"),
    ];

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G002State> StepOf(Gs.EnumGameType game) => game == Gs.EnumGameType.GameJp ? TurnCoins : SpinReels;

    protected override void Collect(Round round, G002State own, Gs.EnumCollectGameType kind)
    {
        if (kind == Gs.EnumCollectGameType.CollectQuivanneJp)
        {
            // Picks must be null before Continue runs, or it would lead back to the coins.
            // Continue also ends the feature when the free games are over by now.
            own.Picks = null;
            Continue(round, own);
        }
        else
        {
            own.Free = null;
            round.Reply.CurrGame = Gs.EnumGameType.GameFree;
        }
    }

    /// <summary>
    /// Free games that are over but not yet collected already give the base tapes.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G002State own) => (own.Free is { IsOver: false } ? _freeStrips : _baseStrips).Tapes;

    protected override void Tell(Round round, G002State own)
    {
        var info = round.Reply.QuivanneExtraInfo = new Gs.QuivanneExtraInfo { FgCommonInfo = own.Free?.ToMessage(round, Gs.EnumGameType.GameFree) };
        if (own.Picks is { } picks)
        {
            // Pos is filled up with zeros to the length of Symbol: with 6 coins needed and 2
            // turned, four zeros follow.
            info.JpGames = new Gs.QuivanneJPGameInputInfo
            {
                Symbol = { picks.ShownNames.Take(picks.Needed) },
                Pos = { picks.Turned, Enumerable.Repeat(0, picks.Needed - picks.Turned.Count) },
            };
            info.JpEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
            if (picks.IsOver)
            {
                info.RemainingJpGames = new Gs.QuivanneJPGameInputInfo { Symbol = { picks.ShownNames.Skip(picks.Needed) }, Pos = { picks.Closed } };
                info.JpWin = Coins.Text(round.Jackpot(picks.Won));
            }
        }
    }

    /// <summary>The first reel holds no wild.</summary>
    private Strips Lay(int wilds)
    {
        // The argument replaces the weight of the wild alone, so base and free strips differ in
        // nothing else.
        return new Strips(
            [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
                .Select(row => (row.Id, row.Id != Wild ? row.Weight : reel == 0 ? 0 : wilds))
                .ToArray())],
            Rows);
    }

    private void SpinReels(Round round, G002State own)
    {
        own.Free?.Begin();
        Window window;
        do
        {
            // Without free games the condition compares null with false and the first window
            // stands. In free games windows are drawn until Takes accepts the hits.
            window = (own.Free is null ? _baseStrips : _freeStrips).Stop(round.Draws);
        }
        while (own.Free?.Takes(_pays.Find(window)) == false);
        if (round.Draws.Happens("free", oneIn: 0))
        {
            // Comes after the loop, so Takes cannot turn these lanterns down, and before Show and
            // the second Find, so they are shown and paid.
            for (int reel = 0; reel < ScattersToWin; reel++)
            {
                window[reel, 1] = Scatter;
            }
        }

        round.Show(window);
        own.Free?.Keep(round);
        var hits = _pays.Find(window);
        round.Pay(hits);
        if (hits.FirstOrDefault(hit => hit.Symbol == Scatter) is { } lanterns)
        {
            WinFreeGames(round, own, lanterns);
        }

        if (round.Draws.Happens("jackpot", window.Count(Wild) > 0 ? _table.Jackpot.OneIn : 0))
        {
            // The prize is drawn before the coins are dealt, as it is an argument of Deal.
            own.Picks = JackpotPicks.Deal(round.Draws, round.Draws.Weighted("prize", _table.Jackpot.Weights));
        }

        Continue(round, own);
    }

    private void WinFreeGames(Round round, G002State own, Hit lanterns)
    {
        var cells = new Gs.WinScreenTable();
        cells.Points.Add(lanterns.Cells);
        round.Trigger(Gs.EnumGameType.GameFree, cells);
        // Kept in the state because TurnCoins repeats these cells in later requests.
        own.Trigger = round.Triggers;
        if (own.Free is null)
        {
            own.Free = new FreeRounds { Total = _table.Free.Games };
        }
        else
        {
            own.Free.Extra = _table.Free.MoreGames;
        }
    }

    private void TurnCoins(Round round, G002State own)
    {
        own.Picks!.Turn(round.Input.QuivanneJpInputInfo?.Pos ?? []);
        if (own.Picks.IsOver)
        {
            // Continue would not do here: Picks stays set until it is collected, so it would lead
            // to the coins again.
            round.Lead(AfterPicks(own));
            round.Offer(Gs.EnumCollectGameType.CollectQuivanneJp, round.Jackpot(own.Picks.Won), paidApart: false);
            round.HitJackpot(round.Jackpot(own.Picks.Won));
        }

        if (own.Free is { Played: 0 } or { Extra: > 0 })
        {
            // Free games with none played were won in the base game; extra ones were won in a free
            // game.
            round.RepeatTriggers(own.Free.Played == 0 ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree, own.Trigger);
        }
    }

    private static void Continue(Round round, G002State own)
    {
        round.Lead(own.Picks is null ? AfterPicks(own) : Gs.EnumGameType.GameJp);
        if (own is { Picks: null, Free.IsOver: true })
        {
            round.EndFeature();
        }
    }

    private static Gs.EnumGameType AfterPicks(G002State own) => own.Free is { IsOver: false } ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase;
}
