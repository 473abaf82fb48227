/*
 * Plays base and free games on the same path and hands the respin and its wheels to TotemRespin.
 * SpinReels stops a window and either fills the first reel with a totem and starts a board, or
 * passes the window to Pay, which counts towers, nudges them, pays the ways and starts or extends
 * free games. Free and Board in G006State can be set together, because a respin may interrupt free
 * games; Collect drops the board and then checks whether those games are over. Until Rank is
 * called, totems carry the symbol of level 0, which Put relies on.
 */
namespace Kavora.Cluster.G006;

/// <summary>
/// Six rows with stacked symbols. Towers that are partly seen are nudged into view and win free games; a totem that fills the first reel
/// starts the respin.
/// </summary>
internal sealed class G006Rules : GameRules<G006State>
{
    private const int Scatter = 0;
    private const int Wild = 7;
    private const int Filler = 17;
    private const int Reels = 5;
    private const int Rows = 6;
    /// <summary>
    /// The hidden rows let a tower that shows a single row be recognised whole, and they bound how
    /// far a reel can be nudged.
    /// </summary>
    private const int Hidden = 3;
    private const int TowerRows = 3;

    /// <summary>With the feature bet so many rows of the totem may lie outside the window.</summary>
    private const int MostMissing = 2;

    private static readonly int Totem = TotemBoard.Totems[0];

    /// <summary>The top rows of forced towers, from the second reel on: two of them are nudged.</summary>
    private static readonly int[] ForcedTowers = [-1, 1, 4];

    private readonly G006Table _table;
    private readonly WayPays _pays;
    private readonly TotemRespin _respin;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _respinStrips = new([(10, 9), (Totem, 3), (18, 1)], 1, 1);

    public G006Rules(G006Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _respin = new TotemRespin(table);
        _baseStrips = Lay(1);
        _freeStrips = Lay(table.Free.WildStack);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three towers on the reels; in the base game and in free games"),
        new("games", "the free games of a tower, 0 the fewest"),
        new("respin", "1 fills the first reel with totems"),
        new("missing", "where the totem lands with the feature bet: 0 two rows too high, 2 whole, 4 two rows too low"),
        new("land", "how many totems land in a spin of the respin"),
        new("balls", "how many magic balls land in it"),
        new("special", "what a ball is: 0 bomb, 1 jackpot, 2 higher level, 3 extra row"),
        new("jackpot", "the segment of the jackpot wheel, 0 to 9; 0 is GRAND"),
        new("odds", "the segment of the odds wheel, 0 to 9; 0 is times ten"),
    ];

    protected override Window FirstScreen(Round round)
    {
        var window = _baseStrips.Stop(round.Draws);
        Rank(window, LevelOf(round, round.Bets[0]));
        return window;
    }

    protected override Action<Round, G006State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameRespin => _respin.Spin,
        Gs.EnumGameType.GameWheel => _respin.SpinWheels,
        _ => SpinReels,
    };

    protected override void Collect(Round round, G006State own, Gs.EnumCollectGameType kind)
    {
        // Drops the nudges of the spin before, which Tell would otherwise carry over into this
        // reply.
        round.Reply.G006ExtraInfo = null;
        switch (kind)
        {
            case Gs.EnumCollectGameType.CollectG006WheelJackpot:
                round.Celebrated = 0;
                // The board stays, because its totems are still to be collected as the respin's
                // win.
                _respin.OfferTotems(round, own.Board!);
                break;
            case Gs.EnumCollectGameType.CollectG006Respin:
                // The sum needs the board, so it is taken before the board is dropped.
                round.Celebrated = own.Board!.WheelWins + _respin.WinOf(round, own.Board);
                own.Board = null;
                own.HasLeftRespin = true;
                EndFreeGames(round, own);
                break;
            default:
                own.Free = null;
                break;
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G006State own) => round.Next switch
    {
        Gs.EnumGameType.GameBase => _baseStrips.Tapes,
        Gs.EnumGameType.GameFree => _freeStrips.Tapes,
        _ => _respinStrips.Tapes,
    };

    protected override void Tell(Round round, G006State own)
    {
        // The old info is read before the new one replaces it, so the nudges that Nudge left there
        // survive.
        var info = round.Reply.G006ExtraInfo = new Gs.G006ExtraInfo
        {
            ReelActionList = round.Reply.G006ExtraInfo?.ReelActionList,
            FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree),
            RespinLeaveFlag = own.HasLeftRespin,
        };
        if (own.Board is not null)
        {
            _respin.Tell(round, own, info);
        }
    }

    private static int LevelOf(Round round, decimal bet) => bet >= round.FeatureBet ? 1 : 0;

    /// <summary>
    /// Called after a spin and after a collected respin, as free games may run out in either;
    /// without free games it does nothing.
    /// </summary>
    private static void EndFreeGames(Round round, G006State own)
    {
        if (own.Free is { IsOver: true })
        {
            round.EndFeature();
        }
    }

    /// <summary>Puts a tall symbol on a reel, also on its hidden rows, in place of the towers and totems there.</summary>
    private static void Put(Window window, int reel, int symbol, int top, int height)
    {
        // Other tall symbols on the reel become filler, so that no second tower or totem is found
        // beside the new one. Totems are known by their symbol of level 0, so this must run before
        // Rank.
        for (int row = -Hidden; row < Rows + Hidden; row++)
        {
            bool isTall = window[reel, row] == Scatter || window[reel, row] == Totem;
            window[reel, row] = row >= top && row < top + height ? symbol : isTall ? Filler : window[reel, row];
        }
    }

    /// <summary>The top row of the tower that is seen on a reel; it may be a hidden one.</summary>
    private static int? TowerOn(Window window, int reel) => Enumerable.Range(1 - TowerRows, Rows + TowerRows - 1)
        .Cast<int?>()
        .FirstOrDefault(top => Enumerable.Range(top!.Value, TowerRows).All(row => window[reel, row] == Scatter));

    /// <summary>How far each reel with a tower is nudged.</summary>
    private static (int Reel, int Rows)[] TurnsOf(Window window) =>
        [.. from reel in Enumerable.Range(0, Reels) where TowerOn(window, reel) is not null let top = TowerOn(window, reel)!.Value select (reel, top - Math.Clamp(top, 0, Rows - TowerRows))];

    private static bool IsNudged(Window window) => Array.Exists(TurnsOf(window), turn => turn.Rows != 0);

    private static void Rank(Window window, int level)
    {
        for (int reel = 0; reel < Reels; reel++)
        {
            foreach (int row in Enumerable.Range(-Hidden, Rows + (2 * Hidden)).Where(row => window[reel, row] == Totem))
            {
                window[reel, row] = TotemBoard.Totems[level];
            }
        }
    }

    /// <summary>Shows the screen before and after the reels are moved up by so many rows each.</summary>
    private static void Nudge(Round round, G006State own, Window window, IEnumerable<(int Reel, int Rows)> turns)
    {
        // This picture has to be taken before the loop turns the reels; the one shown afterwards
        // is the final screen. Without turns both are the same and the list of nudges is empty.
        round.Reply.CurrReelScreenInitTable = window.ToMessage();
        var nudges = new Gs.CommonReelActionList();
        foreach (var (reel, rows) in turns.Where(turn => turn.Rows != 0))
        {
            window.Turn(reel, rows);
            nudges.List.Add(new Gs.CommonReelAction { ReelActionTurn = new() { ReelNo = reel, TurnGrid = rows } });
        }

        round.Show(window);
        own.Free?.Keep(round);
        round.Reply.G006ExtraInfo = new() { ReelActionList = nudges };
    }

    /// <summary>
    /// The wild never lands on the first reel. Towers and totems are stacked three high, wilds as
    /// high as the caller asks and other symbols two high.
    /// </summary>
    private Strips Lay(int wildStack) => new(
        [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols.Select(row => (row.Id, reel == 0 && row.Id == Wild ? 0 : row.Weight)).ToArray())],
        Rows,
        id => id == Wild ? wildStack : id == Scatter || id == Totem ? TowerRows : 2,
        Hidden);

    /// <summary>The last free game is stopped anew until the games have won the bet back, on reels that no nudge changes any more.</summary>
    private void SpinReels(Round round, G006State own)
    {
        own.HasLeftRespin = false;
        own.Free?.Begin();
        int level = LevelOf(round, round.Bet);
        var window = (own.Free is null ? _baseStrips : _freeStrips).Stop(round.Draws);
        // Without free games the left side is null, which is not false, so a base spin is never
        // stopped anew. A window still to be nudged is taken with no wins, since its ways are only
        // known after the turn; Pay adds them.
        while (own.Free?.Takes(IsNudged(window) ? [] : _pays.Find(window)) == false)
        {
            window = _freeStrips.Stop(round.Draws);
        }

        bool isForcedFree = round.Draws.Happens("free", oneIn: 0);
        // Forced free games pass 0 in place of the odds of the respin, which would otherwise take
        // the spin before the towers are put.
        if (!round.Draws.Happens("respin", isForcedFree ? 0 : level == 0 ? _table.Respin.OneIn : _table.Respin.OneInWithFeatureBet))
        {
            for (int i = 0; isForcedFree && i < ForcedTowers.Length; i++)
            {
                Put(window, i + 1, Scatter, ForcedTowers[i], TowerRows);
            }

            Rank(window, level);
            Pay(round, own, window);
            return;
        }

        // Only the first reel lands, so the others win nothing.
        int top = level == 0 ? 0 : round.Draws.Number("missing", (2 * MostMissing) + 1) - MostMissing;
        Put(window, 0, Totem, top, Rows);
        Rank(window, level);
        own.Board = TotemBoard.Start(level, _table.Respin.Rounds);
        round.Lead(Gs.EnumGameType.GameRespin);
        Nudge(round, own, window, [(0, top)]);
    }

    private void Pay(Round round, G006State own, Window window)
    {
        int[] towers = Enumerable.Range(0, Reels).Where(reel => TowerOn(window, reel) is not null).ToArray();
        // Each tower draws its own games and the draws are added up, but only with enough towers.
        // This comes before Nudge, so that its first picture already carries the numbers.
        int games = towers.Length < _table.Free.Scatters ? 0 : towers.Sum(reel => LoadGames(round.Draws, window, reel));
        // Asked before the nudge, because afterwards every tower is in full view and the answer
        // would be no.
        bool isNudged = IsNudged(window);
        Nudge(round, own, window, TurnsOf(window));
        round.Pay(_pays.Find(window));
        if (isNudged)
        {
            // Any other game was counted when it was taken.
            own.Free?.WonBets += round.Won / round.Bet;
        }

        if (games > 0)
        {
            // The towers are looked up again, as the nudge has moved them.
            var feet = towers.Select(reel => window.Point(reel, TowerOn(window, reel)!.Value + TowerRows - 1));
            round.Trigger(Gs.EnumGameType.GameFree, new Gs.WinScreenTable { Points = { feet } });
            // Running free games get extra ones, and only then is a missing run created with its
            // total. The other way round, a new run would get the games twice.
            own.Free?.Extra = games;
            own.Free ??= new FreeRounds { Total = games };
            round.Lead(Gs.EnumGameType.GameFree);
        }

        // Comes last, so that the run is asked whether it is over only after its extra games are
        // set.
        EndFreeGames(round, own);
    }

    /// <summary>A tower carries its free games on its lowest row.</summary>
    private int LoadGames(Draws draws, Window window, int reel)
    {
        // The draw by weight is an index into the games, so both lists must have the same order
        // and length.
        int games = _table.Free.Games[draws.Weighted("games", _table.Free.GameWeights)];
        // The lowest row is the top plus 2: a tower at -1 carries its games on row 1, which is in
        // view even before the nudge.
        window.Load(reel, TowerOn(window, reel)!.Value + TowerRows - 1, FormattableString.Invariant($"{{\"FGExtra\":{games}}}"));
        return games;
    }
}
