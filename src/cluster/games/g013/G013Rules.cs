/*
 * Plays reels with bubbles above them: a spin lets a sea of bubbles rise, stops a window, and pays
 * for ways and for bubble symbols under bubbles. StepOf leads to SpinBase, SpinFree or Pick, and
 * three coins make SpinBase lead on to free games or to the pick bonus. G013State keeps a sea for
 * each bet played in the base game, another for free games, and the meter with its bets.
 * PayBubbles leaves its result in the extra info of the reply, where Tell takes it over, and
 * Collect clears the feature.
 */
using System.Collections.Concurrent;

namespace Kavora.Cluster.G013;

/// <summary>Bubbles rise over the reels and pay for each bubble symbol below them. Coins win free games, every tenth time super ones, or picks.</summary>
internal sealed class G013Rules : GameRules<G013State>
{
    private const int FreeCoin = 0;
    private const int PickCoin = 1;
    /// <summary>
    /// Images from this one on are jackpot bubbles, and the distance from it is the place of the
    /// jackpot: image 4 is jackpot 0, image 7 is jackpot 3.
    /// </summary>
    private const int FirstJackpotBubble = 4;
    private const int BubbleSymbol = 8;
    private const int CoinsToWin = 3;

    private readonly G013Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;

    /// <summary>What a player finds at the bets that he has never played.</summary>
    private readonly ConcurrentDictionary<decimal, Gs.BubbleScreen> _untouched = new();

    public G013Rules(G013Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols);
        _baseStrips = new Strips([.. table.Symbols.Select(row => (row.Id, row.Weight))], Sea.Columns, Sea.Rows);
        // The strips of free games have no pick coins, and give bubble symbols a weight of their
        // own.
        _freeStrips = new Strips(
            [.. table.Symbols.Where(row => row.Id != PickCoin).Select(row => (row.Id, row.Id == BubbleSymbol ? table.FreeBubbleWeight : row.Weight))],
            Sea.Columns,
            Sea.Rows);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three free-game coins on the reels; in the base game and in free games"),
        new("games", "how many free games the next coins win"),
        new("meter", "the coins in the meter, 0 to 9; with 9 the next free games are super ones"),
        new("bubble", "the kind of a new bubble, by its place in the table; two are drawn with each spin"),
        new("value", "what a new bubble is worth, 0 the least"),
        new("column", "where a new bubble comes, 0 the first free place"),
        new("catch", "1 puts the bubble symbol below every bubble"),
        new("pick", "1 puts three pick coins on the reels"),
        new("picks", "how many picks the bonus has"),
        new("prize", "what a picked bubble is worth, 0 the least"),
        new("shell", "the last pick: 0 plain, 1 a shell with coins, 2 to 5 a shell with MINI to GRAND"),
    ];

    /// <summary>Picks that have begun wait as a collect; the pick bonus as next game would mean its start.</summary>
    public override void Enter(Round round)
    {
        if (Own(round).Picks is not null)
        {
            (round.Reply.NextGame, round.Reply.CollectGame) = (Gs.EnumGameType.GameBase, Gs.EnumCollectGameType.CollectG013WrapGame);
        }
    }

    protected override Window FirstScreen(Round round)
    {
        Own(round).Meter = Facts.FirstLights;
        return _baseStrips.Stop(round.Draws);
    }

    protected override Action<Round, G013State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameBase => SpinBase,
        Gs.EnumGameType.GameWrap => Pick,
        _ => SpinFree,
    };

    protected override void Collect(Round round, G013State own, Gs.EnumCollectGameType kind)
    {
        // Drops the bubble wins of the last spin, which Tell would otherwise carry over into this
        // reply.
        round.Reply.G013ExtraInfo = null;
        // Super games use up the meter and its bets. Ordinary free games leave both as they are,
        // and the seas of the base game stay in either case.
        if (own.IsSuper)
        {
            (own.Meter, own.MeterBets, own.IsSuper) = (0, new BetAverage(), false);
        }

        own.Free = null;
        own.Picks = null;
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G013State own) => (round.Next == FreeKind(own) ? _freeStrips : _baseStrips).Tapes;

    protected override void Tell(Round round, G013State own)
    {
        // Built anew from the state. BlastFeature alone is taken from the message before, as the
        // state does not hold it.
        round.Reply.G013ExtraInfo = new Gs.G013ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(FreeKind(own)),
            Progress = new Gs.Progress { Current = own.Meter, Max = _table.Meter },
            BgBubbleScreens = { round.Bets.Select((bet, level) => own.Seas.TryGetValue(level, out var sea) ? ScreenOf(round, sea, bet) : Untouched(round, bet)) },
            BubbleScreen = own.Free is null ? null : ScreenOf(round, own.FreeSea, BetOf(round, own)),
            WrapGame = own.Picks?.ToMessage(round),
            SfgAvgBet = Coins.Text(own.MeterBets.Or(round.Bet)),
            BlastFeature = round.Reply.G013ExtraInfo?.BlastFeature,
        };
    }

    /// <summary>
    /// Builds the screen once for a bet and then gives out the same message object, so nothing may
    /// change it afterwards. Two threads that miss at the same time both build it, and the later
    /// one stays.
    /// </summary>
    private Gs.BubbleScreen Untouched(Round round, decimal bet) =>
        _untouched.TryGetValue(bet, out var told) ? told : _untouched[bet] = ScreenOf(round, Sea.Untouched(), bet);

    private static Gs.EnumGameType FreeKind(G013State own) => own.IsSuper ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree;

    /// <summary>
    /// Super games are played for the average of the bets that filled the meter, so raising the bet
    /// for the last coins does not set their worth alone.
    /// </summary>
    private static decimal BetOf(Round round, G013State own) => own.IsSuper ? own.MeterBets.Or(round.Bet) : round.Bet;

    private static bool IsJackpot(Bubble bubble) => bubble.Image >= FirstJackpotBubble;

    /// <summary>
    /// A jackpot bubble takes its odds from the jackpots of the round, so its worth can change
    /// while it rises; a coin bubble carries its own odds.
    /// </summary>
    private static decimal OddsOf(Round round, Bubble bubble) =>
        IsJackpot(bubble) ? round.Jackpots[bubble.Image - FirstJackpotBubble] : bubble.Odds;

    private static decimal WorthOf(Round round, Bubble bubble, decimal bet) => Coins.Times(bet, OddsOf(round, bubble));

    private static Gs.BubbleScreen ScreenOf(Round round, Sea sea, decimal bet) => new()
    {
        Bubbles =
        {
            sea.Bubbles.Select(bubble => new Gs.Bubble
            {
                Num = bubble.Number,
                X = bubble.X,
                Y = bubble.Y,
                Width = bubble.Size,
                Height = bubble.Size,
                ImgId = bubble.Image,
                Coins = Coins.Text(WorthOf(round, bubble, bet)),
                Jp = IsJackpot(bubble) ? JackpotNames.All[bubble.Image - FirstJackpotBubble] : "",
            }),
        },
    };

    /// <summary>
    /// Needs three coins or more, as fewer would make the index negative. Three give the first
    /// entry, four the second, and more than the list provides for give its last. A forced value
    /// replaces the list.
    /// </summary>
    private static int GamesFor(Round round, Window window, IReadOnlyList<int> games) =>
        round.Draws.Forced("games") ?? games[Math.Min(window.Count(FreeCoin) - CoinsToWin, games.Count - 1)];

    /// <summary>
    /// Rows of the window start at 0 and rows of bubbles far above the reels. Adding Sea.TopRow
    /// brings both to one scale.
    /// </summary>
    private static (int Reel, int Row)[] Caught(Window window, Bubble bubble) =>
        [.. window.Cells.Where(cell => window[cell.Reel, cell.Row] == BubbleSymbol && bubble.Covers(cell.Reel, Sea.TopRow + cell.Row))];

    /// <summary>A coin bubble pays for each bubble symbol that it covers, a jackpot once.</summary>
    private static int TimesPaid(Window window, Bubble bubble) => Math.Min(Caught(window, bubble).Length, IsJackpot(bubble) ? 1 : int.MaxValue);

    private static void PayBubbles(Round round, Window window, Sea sea, decimal bet)
    {
        var paid = new Gs.WinSPGameList();
        foreach (var bubble in sea.Bubbles)
        {
            var cells = Caught(window, bubble);
            if (cells.Length > 0)
            {
                // With three bubble symbols under it, a coin bubble pays its worth three times and
                // a jackpot bubble once.
                decimal coins = WorthOf(round, bubble, bet) * TimesPaid(window, bubble);
                var table = new Gs.WinScreenTable { Points = { cells.Select(cell => window.Point(cell.Reel, cell.Row)) } };
                paid.WinSpGames.Add(new Gs.WinSPGame { BubbleNum = bubble.Number, HitWinTable = table, HitWinCoins = Coins.Text(coins) });
                round.Win(coins);
                round.HitJackpot(IsJackpot(bubble) ? coins : 0);
            }
        }

        round.Reply.G013ExtraInfo = new Gs.G013ExtraInfo { BlastFeature = paid };
    }

    /// <summary>A spin wins one feature at most.</summary>
    private static Window Stop(Draws draws, Strips strips, Sea sea)
    {
        Window window;
        do
        {
            window = strips.Stop(draws);
            window.PutForced(draws, "free", FreeCoin, CoinsToWin, inMiddle: true);
            window.PutForced(draws, "pick", PickCoin, CoinsToWin, inMiddle: false);
        }
        while (window.Count(FreeCoin) >= CoinsToWin && window.Count(PickCoin) >= CoinsToWin);

        // This comes after the features are checked and can replace coins, so callers count the
        // coins in the window that is returned.
        if (draws.Happens("catch", oneIn: 0))
        {
            foreach (var (reel, row) in window.Cells.Where(cell => sea.Bubbles.Exists(bubble => bubble.Covers(cell.Reel, Sea.TopRow + cell.Row))))
            {
                window[reel, row] = BubbleSymbol;
            }
        }

        return window;
    }

    private void SpinBase(Round round, G013State own)
    {
        own.Meter = round.Draws.Forced("meter") ?? own.Meter;
        int level = round.Bets.ToList().IndexOf(round.Bet);
        // Seas are kept by the place of the bet in round.Bets. A player who changes the bet and
        // comes back finds the bubbles where that bet left them.
        var sea = own.Seas[level] = own.Seas.GetValueOrDefault(level) ?? Sea.Untouched();
        // The sea rises before the reels stop, because both the catch and the payment go by the
        // new places of the bubbles. The 0 stands for the base game; SpinFree passes 1, or 2 for
        // super games.
        sea.Rise(round.Draws, _table.Bubbles, 0);
        var window = Stop(round.Draws, _baseStrips, sea);
        round.Show(window);
        round.Pay(_pays.Find(window));
        if (window.Count(FreeCoin) >= CoinsToWin)
        {
            WinFreeGames(round, own, window);
        }
        else if (window.Count(PickCoin) >= CoinsToWin)
        {
            round.Lead(Gs.EnumGameType.GameWrap);
        }

        PayBubbles(round, window, sea, round.Bet);
    }

    private void WinFreeGames(Round round, G013State own, Window window)
    {
        // Lower bets win free games too, but they neither fill the meter nor count in its average.
        if (round.Bet >= round.FeatureBet)
        {
            own.MeterBets.Add(round.Bet);
            // With a meter of 10, coins that find 9 in it bring it to 10 and make the games super.
            // This must come before Lead, which reads the flag through FreeKind.
            own.IsSuper = ++own.Meter >= _table.Meter;
        }

        own.Free = new FreeRounds { Total = GamesFor(round, window, _table.Games) };
        // Free games have a sea of their own, so the bubbles of the base game wait unchanged until
        // they end.
        own.FreeSea = new Sea();
        round.Lead(FreeKind(own));
    }

    private void SpinFree(Round round, G013State own)
    {
        var free = own.Free!;
        // Begin must come before the loop below, which asks Played whether this is the first game.
        free.Begin();

        // The first game finds the reels full of bubbles.
        for (int rows = free.Played == 1 ? Sea.Rows : 1; rows > 0; rows--)
        {
            own.FreeSea.Rise(round.Draws, _table.Bubbles, own.IsSuper ? 2 : 1);
        }

        decimal bet = round.AtAverage(BetOf(round, own));
        Window window;
        // Draws windows until Takes accepts what ways and bubbles pay together. The sea has risen
        // already and stays the same through all tries; just the reels are drawn again.
        do
        {
            window = Stop(round.Draws, _freeStrips, own.FreeSea);
        }
        while (!free.Takes(OddsOf(round, window, own.FreeSea), leadsOn: window.Count(FreeCoin) >= CoinsToWin));

        round.Show(window);
        free.Keep(round);
        round.Pay(_pays.Find(window), bet);
        if (window.Count(FreeCoin) >= CoinsToWin)
        {
            // Coins won within free games use a list of their own. Extra is set before IsOver is
            // asked, so that the games just won are noted when the end is judged.
            free.Extra = GamesFor(round, window, _table.MoreGames);
        }

        if (free.IsOver)
        {
            round.EndFeature();
        }

        PayBubbles(round, window, own.FreeSea, bet);
    }

    /// <summary>What ways and bubbles pay together, in bets.</summary>
    private decimal OddsOf(Round round, Window window, Sea sea) =>
        _pays.Find(window).Sum(hit => hit.Odds) + sea.Bubbles.Sum(bubble => OddsOf(round, bubble) * TimesPaid(window, bubble));

    /// <summary>The first request draws the prizes; each further one tells how far the player has picked.</summary>
    private void Pick(Round round, G013State own)
    {
        if (own.Picks is not { } picks)
        {
            own.Picks = BubblePicks.Draw(round, _table.Pick);
            return;
        }

        // The client's count is held between the picks already made and the number of prizes, so
        // it can neither go back nor run past the end. With 2 of 6 made, a count of 9 becomes 6, a
        // count of 1 stays at 2, and no count gives 3.
        picks.Made = Math.Clamp(round.Input.G013Input?.Round ?? picks.Made + 1, picks.Made, picks.Prizes.Count);
        if (picks.Made == picks.Prizes.Count)
        {
            round.Lead(Gs.EnumGameType.GameBase);
            // The sum was fixed by the draw, so the choice of bubbles does not change it. Picks
            // stays set until Collect, and by it Enter leads a returning client to this collect.
            round.Offer(Gs.EnumCollectGameType.CollectG013WrapGame, picks.Win, paidApart: false);
        }
    }
}
