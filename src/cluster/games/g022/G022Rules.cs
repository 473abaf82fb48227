/*
 * Runs a request of the game through Play, which branches on the game being played. A base spin
 * can leave a board for the choice, walk a step of the map or draw the match, and Choose turns
 * that board into free games or a respin. What lasts between requests lives in G022State:
 * StripsOf, AfterMatch and Tell read the phase from Board, Free, Waiting and Step, so a change of
 * phase has to keep these in agreement. Wins either go straight into the round or are offered for
 * a later collect.
 */
namespace Kavora.Cluster.G022;

/// <summary>
/// Blue balls fill the meter of the map, and enough of them open the choice of free games or the respin. Doves can open the hats. A spin leads
/// to one of these at most; a full meter waits for the next.
/// </summary>
internal sealed class G022Rules(G022Table table) : MatchRules<G022State>(table.Facts, table.Jackpot)
{
    private const int Wild = 0;
    private const int Blue = BrimlockBoard.Blue;
    private const int Violet = BrimlockBoard.Violet;
    private const int Dove = 8;
    private const int Rows = 3;
    /// <summary>
    /// The index by which PrizeOf finds the GRAND.
    /// </summary>
    private const int Grand = 3;

    private readonly WayPays _pays = new(table.Symbols, Wild);
    private readonly Strips _baseStrips = Lay(table.Symbols, Rows, [Wild]);

    /// <summary>The strips of the free games, then those of the super free games of each building.</summary>
    private readonly Strips[] _freeStrips =
    [
        Lay(table.Symbols, Rows, [Wild], (Blue, 0), (Dove, 0), (Violet, table.Free.BallWeight)),
        .. table.Map.Buildings.Select((_, i) => Lay(table.Symbols, Rows + 1 + i, hidden: 2, [Wild], reel => WeightsIn(table.Map, i, reel))),
    ];

    /// <summary>
    /// Respin doesn't stop these strips: BrimlockBoard.Spin draws what lands by the weights of the
    /// table. Here each paying symbol has weight 2 and each symbol of the respin weight 1.
    /// </summary>
    private readonly Strips _respinStrips = new(
        [.. table.Symbols.Where(symbol => symbol.Pays is not null).Select(symbol => (symbol.Id, 2)), .. table.Respin.Symbols.Select(symbol => (symbol, 1))], 1, 1);

    /// <summary>
    /// Numbers for "worth" and "ball" are places in the table's lists, not symbol ids: 0 is violet
    /// for "ball", though its id is 2.
    /// </summary>
    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. MatchDraws,
        new("step", "the point of the map on which the player stands before his next step, 0 to 19"),
        new("worth", "what a blue crystal is worth, by its place in the table"),
        new("grand", "1 wins the GRAND in a free game"),
        new("land", "how many symbols land in a spin of the respin"),
        new("ball", "what lands there: 0 violet, 1 golden, 2 and 3 the same with a spin, 4 a spin alone"),
    ];

    protected override Gs.EnumCollectGameType MatchCollect => Gs.EnumCollectGameType.CollectG022MatchJp;

    protected override void Collect(Round round, G022State own, Gs.EnumCollectGameType kind)
    {
        // The finished board is kept until its win is collected, so that Tell can go on reporting
        // its worth and its balls.
        if (kind == Gs.EnumCollectGameType.CollectG022TopupGame)
        {
            own.Board = null;
        }

        base.Collect(round, own, kind);
    }

    protected override Strips StripsOf(G022State own)
    {
        // A board that waits for the choice has no spins left, so it still gets the base strips.
        // Entry 0 is for the free games of the choice; super free games take the count of
        // buildings reached, so with buildings at 5 and 10, step 10 gives entry 2.
        return own.Board is { IsPlaying: true } ? _respinStrips
            : own.Free is not { IsOver: false } ? _baseStrips
            : _freeStrips[own.FreeGame == Gs.EnumGameType.GameFree ? 0 : table.Map.Buildings.Count(building => building <= own.Step)];
    }

    /// <summary>
    /// Waiting goes before a playing board, and only without either does the base class decide.
    /// </summary>
    protected override Gs.EnumGameType AfterMatch(G022State own) =>
        own.Waiting ?? (own.Board is { IsPlaying: true } ? Gs.EnumGameType.GameTopup : base.AfterMatch(own));

    protected override void EndFree(G022State own)
    {
        base.EndFree(own);
        own.BallWins = 0;
        // The last building ends the map, but only after its games, since StripsOf needs the step
        // until then.
        if (own.Step == table.Map.Buildings[^1])
        {
            own.Step = 0;
            own.Boxes.Clear();
        }
    }

    protected override void Play(Round round, G022State own)
    {
        // The request being played answers whatever was waiting; the branches below set it anew if
        // they must.
        own.Waiting = null;
        switch (round.Playing)
        {
            case Gs.EnumGameType.GameBase:
                SpinBase(round, own);
                break;
            case Gs.EnumGameType.GameChoose:
                Choose(round, own);
                break;
            case Gs.EnumGameType.GameTopup:
                Respin(round, own.Board!);
                break;
            case Gs.EnumGameType.GameWheel:
                // Nothing is spun for a box: it pays the average bet that Walk has set and noted
                // in Boxes.
                round.Offer(Gs.EnumCollectGameType.CollectG022WheelGame, round.AtAverage(own.MapBet), paidApart: true);
                break;
            default:
                SpinFree(round, own);
                break;
        }
    }

    /// <summary>The request that opens the board counts as the first pick, whose place is never told.</summary>
    protected override void Turn(Round round, JackpotPicks picks)
    {
        if (picks.IsOpen)
        {
            // Where a hat stands decides nothing, and a player who has come back may name one that was open before.
            IReadOnlyList<int> named = round.Input.G022Input?.ClientClickedPosList ?? [];
            // Places that are still closed come first as named, then other closed ones make up the
            // number. With 1, 3 and 4 closed, the names 3, 3, 5 turn 3, 1 and 4: Intersect drops
            // the second 3 and the open 5.
            picks.Turn([.. named.Intersect(picks.Closed).Concat(picks.Closed.Except(named)).Take(named.Count)]);
            return;
        }

        picks.IsOpen = true;
        picks.Turned.Add(0);
    }

    protected override void Tell(Round round, G022State own)
    {
        // Choose clears the board when free games begin, so TotalCoins then falls back to what the
        // violet balls have won.
        var info = round.Reply.G022ExtraInfo = new Gs.G022ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(round, own.FreeGame),
            MapGameAvgbet = Coins.Text(own.MapBet),
            JpEachPrize = { PrizesOf(round) },
            TopupInfo = new Gs.G022TopUpInfo
            {
                TopupRemainRound = own.Board?.SpinsLeft ?? 0,
                IsJpGrand = own.Board?.IsFull ?? false,
                TotalCoins = Coins.Text(own.Board?.Worth ?? own.BallWins),
                TotalSymbolCount = own.Board?.Balls ?? 0,
            },
        };
        if (round.Collects == Gs.EnumCollectGameType.CollectG022FastJp)
        {
            info.FastGameList = new Gs.CommonFastGameList { List = { new Gs.CommonFastGame { FastGameJp = new Gs.CommonFastJP { Jp = "GRAND" } } } };
        }

        if (own.Picks is { IsOpen: true } picks)
        {
            info.MatchInfo = new Gs.G022MatchInfo
            {
                CardScreen = picks.ToCards(),
                ClientClickedPosList = { picks.Turned },
                JpWin = WinOf(round, picks),
                NowRound = (uint)picks.Turned.Count,
                MaxRound = (uint)picks.Needed,
            };
        }

        round.Reply.ProgressScreenList = MapOf(round, own);
    }

    /// <summary>
    /// The weights are copied before the violet ball is added, so the table stays as it is. With
    /// two sets, reels 0, 2 and 4 take the first and reels 1 and 3 the second.
    /// </summary>
    private static Dictionary<int, int> WeightsIn(MapRow map, int building, int reel) => new(map.Weights[reel % map.Weights.Count]) { [Violet] = map.Balls[building] };

    private Gs.CommonProgressScreenList MapOf(Round round, G022State own)
    {
        var meter = round.ProgressOf(own.Meter.Count, table.Map.Meter);
        var data = new Gs.CommonProgressScreenMap.Types.MapScreenData
        {
            NowCellIdx = own.Step,
            CollectNowCount = meter.Current,
            CollectMaxCount = meter.Max,
            CellPayMap = { own.Boxes.ToDictionary(box => box.Key, box => new Gs.Pay { Coin = Coins.Text(box.Value) }) },
        };
        var map = new Gs.CommonProgressScreenMap { RunData = data, EndData = data };
        return new Gs.CommonProgressScreenList { List = { new Gs.CommonProgressScreen { ProgressScreenType = Gs.EnumProgressScreenType.ProgressScreenMap, ProgressScreenMap = map } } };
    }

    private void SpinBase(Round round, G022State own)
    {
        // A forced screen gets no extra blue balls; the test comes first below, so none are even
        // drawn for it.
        bool isForced = round.Draws.Waiting.Contains("screen");
        var window = _baseStrips.Stop(round.Draws);
        foreach (var (reel, row) in window.Cells.Where(_ => !isForced && round.Draws.Happens("ball here", table.Balls.OneIn)))
        {
            window[reel, row] = Blue;
        }

        window.PutForced(round.Draws, "free", Blue, table.Balls.ToWin, inMiddle: true);
        // Built before the window is shown, because Load also writes the worth of each ball into
        // the window. Balls put there by force are already in place and get a worth too.
        var board = new BrimlockBoard { Cells = [.. window.Cells.Select(cell => Load(round, window, cell.Reel, cell.Row))] };
        ShowAndPay(round, window, _pays.Find(window));
        // Worked out ahead of the branches, so Light is called even when the balls open the
        // choice. Below FeatureBet it is not called, and the meter can't lead to a step.
        bool fills = round.Bet >= round.FeatureBet && Light(round, board.Balls).Count >= round.NextStep(table.Map.Meter);
        if (board.Balls >= table.Balls.ToWin)
        {
            own.Board = board;
            own.Waiting = Gs.EnumGameType.GameChoose;
        }
        else if (fills)
        {
            Walk(round, own);
        }
        else
        {
            DrawMatch(round, window.Count(Dove) > 0);
        }
    }

    private LockedCoin? Load(Round round, Window window, int reel, int row)
    {
        if (window[reel, row] != Blue)
        {
            return null;
        }

        // The draw picks a place in Odds, which are in bets: odds of 2 at a bet of 0.50 make a
        // ball worth 1.00.
        decimal coins = Coins.Times(round.Bet, table.Balls.Odds[round.Draws.Weighted("worth", table.Balls.Weights)]);
        window.Load(reel, row, BrimlockBoard.Extra(coins));
        return new LockedCoin(Blue, coins);
    }

    private void Walk(Round round, G022State own)
    {
        // The order matters: the leftover and the average are both read from the old meter before
        // a new one, holding the leftover at the present bet, replaces it.
        int left = round.TakeStep(own.Meter.Count, table.Map.Meter);
        own.MapBet = own.Meter.Or(round.Bet);
        own.Meter = BetAverage.Of(round.Bet, left);
        // A forced step is the point before the move, so 4 leads to point 5.
        own.Step = (round.Draws.Forced("step") ?? own.Step) + 1;
        if (!table.Map.Buildings.Contains(own.Step))
        {
            own.Boxes[own.Step] = own.MapBet;
            own.Waiting = Gs.EnumGameType.GameWheel;
            return;
        }

        // In super free games a violet ball wins one average bet, where the choice would give it
        // the worth of the whole board.
        own.EachBall = own.MapBet;
        BeginFree(round, Gs.EnumGameType.GameSuperfree, table.Map.Games, own.MapBet);
    }

    private void Choose(Round round, G022State own)
    {
        // A request without an input counts as choice 0, the free games.
        switch (round.Input.G022Input?.ChooseIdx ?? 0)
        {
            case 0:
                // Read before the board is dropped. Blue balls worth 1, 2 and 3 make each violet
                // ball of the free games win 6.
                own.EachBall = own.Board!.Worth;
                own.Board = null;
                BeginFree(round, Gs.EnumGameType.GameFree, table.Free.Games, round.Bet);
                break;
            case 1:
                // Spins make IsPlaying true, which is what turns AfterMatch and StripsOf to the
                // respin. The blue balls stay on the board, and no cell is drawn in this request.
                own.Board!.SpinsLeft = round.Draws.Forced("games") ?? table.Respin.Spins;
                round.Reply.CurrReelScreenTable = own.Board.ToMessage();
                break;
            case var other:
                throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"There is no choice {other}.");
        }
    }

    private void Respin(Round round, BrimlockBoard board)
    {
        board.Spin(round.Draws, table.Respin);
        ShowBoard(round, board);
        if (!board.IsPlaying)
        {
            // Play ends with a full board or with no spins left, and only the full one adds the
            // GRAND. Balls worth 30 and a GRAND of 1000 are offered as one win of 1030.
            decimal grand = board.IsFull ? PrizeOf(round, Grand) : 0;
            round.Offer(Gs.EnumCollectGameType.CollectG022TopupGame, board.Worth + grand, paidApart: false);
            round.HitJackpot(grand);
        }
    }

    /// <summary>
    /// Taller windows need more violet balls: 3 rows need 3 and 4 rows need 4, but never more than
    /// there are reels.
    /// </summary>
    private static int BallsForMore(Window window) => Math.Min(window.Rows, Reels);

    private static void ShowBoard(Round round, BrimlockBoard board) =>
        round.Reply.CurrReelScreenScoreTable = round.Reply.CurrReelScreenTable = board.ToMessage();

    private void SpinFree(Round round, G022State own)
    {
        // StripsOf looks at own.Free.IsOver, so the strips are chosen before Begin changes the
        // rounds.
        var strips = StripsOf(own);
        own.Free!.Begin();
        Window window;
        // A window that Takes turns down is dropped before anything is shown or paid. Its win is
        // measured in bets: two balls that win 6 each at a free bet of 2 add 2 * 6 / 2 = 6 to the
        // odds of the ways.
        do
        {
            window = strips.Stop(round.Draws);
            window.PutForced(round.Draws, "free", Violet, BallsForMore(window), inMiddle: true);
        }
        while (!own.Free.Takes(_pays.Find(window).Sum(hit => hit.Odds) + (window.Count(Violet) * own.EachBall / own.FreeBet)));

        ShowAndPay(round, window, _pays.Find(window));
        int balls = window.Count(Violet);
        own.BallWins += balls * own.EachBall;
        // Taken before WinUnsaid, so that what is celebrated is the win of the ways without that
        // of the balls.
        round.Celebrated = round.Won;
        round.WinUnsaid(balls * own.EachBall);
        if (balls >= BallsForMore(window))
        {
            own.Free.Extra = round.Draws.Forced("games") ?? table.Free.MoreGames;
        }

        // Drawn once for each game, after the window is settled, so windows that were turned down
        // give no further chance.
        if (round.Draws.Happens("grand", table.Free.GrandOneIn))
        {
            round.Offer(Gs.EnumCollectGameType.CollectG022FastJp, PrizeOf(round, Grand), paidApart: false);
            round.HitJackpot(PrizeOf(round, Grand));
        }
    }
}
