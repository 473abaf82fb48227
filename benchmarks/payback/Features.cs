/*
 * Maps a machine's row id to the features a player can meet there, each with a test of one Step.
 * PayBack.Measure refuses a machine whose id has no entry. The tests read the step's game, the
 * machine's own state as it stands after the step, and the reply. Jackpot tests also take 0 or 1,
 * an index into Names, and the helpers below the table look for that jackpot where the machine
 * shows it. One step may meet several features.
 */
using Kavora.Cluster;
using Kavora.Cluster.G002;
using Kavora.Cluster.G003;
using Kavora.Cluster.G004;
using Kavora.Cluster.G006;
using Kavora.Cluster.G008;
using Kavora.Cluster.G009;
using Kavora.Cluster.G010;
using Kavora.Cluster.G011;
using Kavora.Cluster.G013;
using Kavora.Cluster.G016;
using Kavora.Cluster.G017;
using Kavora.Cluster.G018;
using Kavora.Cluster.G023;
using Kavora.Cluster.G030;
using Kavora.Cluster.G031;
using Kavora.Cluster.G035;
using static Kavora.Benchmarks.Feature;
using static Pb.GsProtocol.EnumGameType;
using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>What there is to meet at each machine.</summary>
internal static class Features
{
    /// <summary>
    /// The index is the jackpot number that Feature.Jackpots hands to its test, so the order has to
    /// stay: 0 is MINI, 1 is MINOR. The texts are also compared with those in replies and states.
    /// </summary>
    private static readonly string[] Names = ["MINI", "MINOR"];

    /// <summary>
    /// Entries turn the jackpot index i into the machine's own numbers. On machine 3, five drums
    /// give 5 - 5 = 0, MINI, and six give MINOR. On 16 and 23 the state counts from one, so 1 is
    /// MINI. On 21 the symbols are 12 and 13. On 31 the finished board needs cells 0 and 1 filled
    /// for MINI, cells 2 to 4 for MINOR. Features may overlap: on machine 3 a start of
    /// GameSuperfree meets both "free games" and "super free games".
    /// </summary>
    public static readonly IReadOnlyDictionary<int, Feature[]> Of = new Dictionary<int, Feature[]>
    {
        [1] = [Won("free games", GameFree), Point("wheel", GameWheel), Great("super free games", GameSuperfree, 4), .. Jackpots((step, i) => step.Reply.PelloranExtraInfo?.FastjpWinSymbol == Names[i])],
        [2] = [Won("free games", GameFree), Won("jackpot match", GameJp), .. Jackpots(IsPicked)],
        [3] =
        [
            new("drums", Aim.Other, step => step is { Game: GameBase, Reply.DrummalExtraInfo.FastRapid: not null }),
            Won("classic machines", GameClassic),
            Won("free games", GameFree, GameSuperfree),
            Great("super free games", GameSuperfree),
            .. Jackpots((step, i) => step.Reply.DrummalExtraInfo?.FastRapid is { IsJp: true, Count: var drums } && drums - 5 == i, " of the drums"),
            .. Jackpots((step, i) => step.Own is G003State { Retrogem: { IsLastJackpot: true, Machine: var machine } } && machine == i, " of the classic machines"),
        ],
        [4] =
        [
            Won("wheel", GameWheel),
            Won("picks", GamePick),
            Point("bank", GameSuperfree),
            new("key", Aim.Great, step => step is { Begins: true, Game: GamePick, Own: G004State { IsVisiting: true } }, 4),
            .. Jackpots(IsOnBigWheel),
        ],
        [5] = [.. CoinMap("respin", GameVoltaris, "classic machine", GameClassic), .. Jackpots(IsOnBoard(22))],
        [6] =
        [
            Won("free games", GameFree),
            Won("respin", GameRespin),
            Won("jackpot wheel", GameWheel),
            .. Jackpots((step, i) => step.Own is G006State { Board: { } board } && board.Prizes.Values.Any(prize => prize.Contains($"\"{Names[i]}\"", StringComparison.Ordinal))),
        ],
        [7] = [.. CoinMap("respin", GameVoltaris, "wheel", GameWheel), .. Jackpots(IsOnBoard(15))],
        [8] = [Won("free games", GameFree), Won("respin", GameVoltaris), .. Jackpots(IsOnBoard(12))],
        [9] = [Won("lions' dance", GameWheel), Won("free games", GameFree), Won("respin", GameVoltaris), .. Jackpots(IsOnBoard(13))],
        [10] = [.. CoinMap("respin", GameVoltaris, "wheel", GameWheel), Won("further spins", GameSelect), .. Jackpots(IsOnBoard(15))],
        [11] = [Won("respin", GameVoltaris), Won("dice map", GameFennwick), Point("house", GameWheel), Great("full page", GameSuperfree, 4), .. Jackpots(IsOnBoard(15))],
        [12] = [Won("free games", GameFree), Won("respin", GameTitanex), .. Jackpots(IsInChilli)],
        [13] = [Won("free games", GameFree, GameSuperfree), Won("picks", GameWrap), Great("super free games", GameSuperfree), .. Jackpots(IsBubble)],
        [14] = [Won("free games", GameFree), Won("respin", GameVoltaris), Point("classic machine", GameClassic), Great("super game", GameSuper, 4), .. Jackpots(IsOnTrain)],
        [15] = [Won("free games", GameFree, GameSuperfree), Won("jackpot match", GameJp), Great("super free games", GameSuperfree), .. Jackpots(IsPicked)],
        [16] = [Won("free games", GameFree), Point("treasury", GameWheel), Great("picks", GamePick, 4), .. Jackpots((step, i) => step.Own is G016State own && own.Fast == i + 1)],
        [17] =
        [
            Won("free games", GameFree),
            Won("tower", GameStep),
            Point("ingot", GameWheel),
            Great("forge house", GameSuper, 5),
            .. Jackpots((step, i) => step.Own is G017State { Climb.IsOver: true } && step.Reply.G017ExtraInfo.StepGameInfo?.Prize.PrizeType.EndsWith(Names[i], StringComparison.OrdinalIgnoreCase) == true),
        ],
        [18] =
        [
            Won("free games", GameFree),
            new("wheel", Aim.Point, step => step.Own is G018State { Wheel: WheelType.Bonus }),
            Great("super free games", GameSuperfree, 4),
            .. Jackpots(IsOnWheel),
        ],
        [20] = [Won("free games", GameFree, GameMega, GameSuperfree), Won("wheels", GameWheel), Great("mega games", GameMega), .. Jackpots(IsOnWheel)],
        [21] = [.. CoinMap("respin", GameUltimate, "wheel", GameWheel), .. Jackpots((step, i) => IsRespinOver(step) && step.Reply.SumSymbolCountMap.ContainsKey(12 + i))],
        [22] = [Won("choice", GameChoose), Won("jackpot match", GameMatch), Point("box", GameWheel), Great("super free games", GameSuperfree, 4), .. Jackpots(IsPicked)],
        [23] = [Won("free games", GameFree), Point("classic machine", GameClassic), Great("super free games", GameSuperfree, 4), .. Jackpots((step, i) => step.Own is G023State own && own.Jackpot == i + 1)],
        [24] = [Won("choice", GameChoose, GameFree), Won("jackpot match", GameMatch), Great("super free games", GameSuperfree), .. Jackpots(IsPicked)],
        [25] = [Won("wheel", GameWheel, GameSuper), Won("free games", GameFree, GameSuperfree), Great("super wheel", GameSuper), .. Jackpots(IsOnWheel)],
        [26] = [Won("wheel", GameWheel, GameSuper), Won("free games", GameFree, GameSuperfree), Great("super wheel", GameSuper), .. Jackpots(IsInPot)],
        [27] = [Won("respin", GameLockup), Point("coin cell", GameWheel), Great("super free games", GameSuperfree, 5), .. Jackpots(IsInFrame)],
        [30] =
        [
            Won("free games", GameFree, GameMega, GameSuperfree),
            Won("classic machines", GameClassic),
            Great("mega games", GameMega),
            new("MINOR", Aim.Minor, step => step.Own is G030State own && own.Machines.Exists(machine => machine is { IsJackpot: true, Kind: 0 })),
        ],
        [31] = [Won("respin", GameVoltaris), .. Jackpots((step, i) => step.Own is G031State { Board: { IsOver: true, Cells: var cells } } && !cells[i == 0 ? 0..2 : 2..5].Contains(null))],
        [32] = [Won("free games", GameFree), Won("respin", GameTitanex), .. Jackpots(IsUnderCoin)],
        [33] = [Won("wheel", GameWheel), Won("free games", GameFree), Great("full word map", GameWheelExtrawords), .. Jackpots(IsOnWheel)],
        [35] = [Won("free games", GameFree), Won("respin", GameTitanex), Great("wheel of a full board", GameWheel), .. Jackpots(IsOnBoard(4))],

        // Every good player wins a tournament now and then; it need only outdo the free games.
        [36] = [Won("free games", GameFree), Great("tournament won", GameSuperfree) with { LeastMiddle = 0 }, new("MINOR", Aim.Minor, step => step.Reply.G036ExtraInfo?.FastGameList?.List[0].FastGameJp.Jp == "MINOR")],
        [38] = [Won("choice", GameChoose, GameFree), Won("jackpot match", GameMatch), Great("super free games", GameSuperfree), .. Jackpots(IsPicked)],
        [39] = [Won("bingo wheel", GameWheel), Won("free games", GameFree, GameMega, GameSuperfree), Great("mega games", GameMega), .. Jackpots(IsInBingo)],
        [41] = [Won("wheel", GameWheel, GameSuper), Great("super wheel", GameSuper), .. Jackpots(IsOnWheel)],
        [42] =
        [
            Won("free games", GameFree),
            Won("respin", GameVoltaris),
            Point("wheel", GameWheel),
            Great("super free games", GameSuperfree, 4),
            .. Jackpots((step, i) => step.Reply.G042ExtraInfo?.RepeatGameList?.GameList[^1].RepeatG042.PrizeList.Any(prize => prize.Jp?.JP == $"JACKPOT{i + 1}") == true),
        ],
    };

    /// <summary>
    /// The four features that machines 5, 7, 10 and 21 share; each spreads them into its entry and
    /// adds its jackpots. The treasure counts as a point on the way, and four super free games
    /// stand on the map.
    /// </summary>
    private static Feature[] CoinMap(string respin, Gs.EnumGameType respinGame, string treasure, Gs.EnumGameType treasureGame) =>
        [Won("free games", GameFree), Won(respin, respinGame), Point(treasure, treasureGame), Great("super free games", GameSuperfree, 4)];

    /// <summary>
    /// True once the reply names a game to collect. Boards are looked at in each step, so without
    /// this test a coin would count again in each step that it lies there.
    /// </summary>
    private static bool IsRespinOver(Step step) => step.Reply.CollectGame != Gs.EnumCollectGameType.CollectNone;

    /// <summary>
    /// Takes the picks from a MatchState or, failing that, from a G002State; with neither, or with
    /// no picks open, the pattern meets null and the answer is false. Picks that are not over do
    /// not count, whatever Won holds by then.
    /// </summary>
    private static bool IsPicked(Step step, int jackpot) =>
        (step.Own is MatchState state ? state.Picks : (step.Own as G002State)?.Picks) is { IsOver: true, Won: var won } && won == jackpot;

    /// <summary>
    /// Looks through the prizes of all wheels in the reply. A prize without a jackpot gives null,
    /// which equals neither name.
    /// </summary>
    private static bool IsOnWheel(Step step, int jackpot) => step.Reply.WheelGameList.Any(wheel => wheel.SumPrize.Any(prize => prize.Jp?.JP == Names[jackpot]));

    /// <summary>
    /// The state is tested first, because the reply's TessivarExtraInfo is then read without a null
    /// check. The wheel's index picks the name of the field it stopped at, and only the end of that
    /// name is compared, in any case of letters, so a prefix does no harm.
    /// </summary>
    private static bool IsOnBigWheel(Step step, int jackpot) =>
        step.Own is G004State { Wheel.Now: Gs.TessivarExtraInfo.Types.EnumWheelType.WheelBig }
        && step.Reply.TessivarExtraInfo.WheelmapInfo is { } wheel
        && wheel.BigWheelGridNameInfo[wheel.BigWheelIndex].EndsWith(Names[jackpot], StringComparison.OrdinalIgnoreCase);

    /// <param name="mini">The number of the coin with the smallest jackpot; the next one follows it.</param>
    private static Func<Step, int, bool> IsOnBoard(int mini) => (step, jackpot) => IsRespinOver(step) && BoardsOf(step.Own).Any(board =>
        board?.Cells.Any(coin => coin?.Symbol == mini + jackpot) == true);

    /// <summary>
    /// Brings the states of different machines down to a list of boards for IsOnBoard. Machine 10
    /// may have two at once. A board may be null, which the caller has to allow for; a state not
    /// listed here gives no boards, so a new machine that uses IsOnBoard needs a line, or its
    /// jackpots are never met.
    /// </summary>
    private static CoinBoard?[] BoardsOf(object? own) => own switch
    {
        G010State state => [state.Board, state.Second],
        CoinMapState state => [state.Board],
        G008State state => [state.Board],
        G009State state => [state.Board],
        G011State state => [state.Board],
        G035State state => [state.Board],
        _ => [],
    };

    /// <summary>Whether a jackpot lies on a train that pays: trains pay when others arrive after them.</summary>
    private static bool IsOnTrain(Step step, int jackpot)
    {
        // Numbers cells column by column with three to a column, as the comparison with the
        // indexes of board.Cells needs: X 2, Y 1 becomes 2 * 3 + 1 = 7. Without added coins in the
        // reply this is null.
        var arrived = step.Reply.G014ExtraInfo?.VoltarisAddCoins?.Points.Select(cell => (cell.X * 3) + cell.Y).ToHashSet();
        // With nothing arrived no train pays, so an empty set ends it. Symbol 3 is MINI and 4 is
        // MINOR. If cell 7 holds symbol 3, it counts when 7 is not among the arrivals; a coin that
        // has just come does not count yet.
        return arrived is { Count: > 0 } && step.Own is CoinMapState { Board: { } board } && board.Cells.Index().Any(cell => cell.Item?.Symbol == 3 + jackpot && !arrived.Contains(cell.Index));
    }

    /// <summary>
    /// The respin has to be over before G012ExtraInfo is read, which has no null check here. Only
    /// the first prize type of each game is looked at, so each game needs at least one.
    /// </summary>
    private static bool IsInChilli(Step step, int jackpot) => IsRespinOver(step)
        && step.Reply.G012ExtraInfo.WheelsGames.WheelGame.Any(chilli => chilli.PrizeType[0].EndsWith(Names[jackpot], StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// A jackpot can come in two ways here, by the picks or by a bubble that was paid, and either
    /// is enough.
    /// </summary>
    private static bool IsBubble(Step step, int jackpot)
    {
        // May be null; the chain below then gives null, which the comparison with true turns into
        // false.
        var info = step.Reply.G013ExtraInfo;
        // A paid bubble is told by its number only, so its picture has to be looked up among the
        // bubbles in the state: image 4 is MINI, image 5 is MINOR.
        return (step.Own is G013State { Picks.Prizes: var prizes } && prizes.Contains(Names[jackpot]))
            || info?.BlastFeature?.WinSpGames.Any(paid => BubblesOf(step.Own).Any(bubble => bubble.Number == paid.BubbleNum && bubble.Image == 4 + jackpot)) == true;
    }

    /// <summary>
    /// While Free is set, the bubbles are those of the free sea alone; otherwise those of all seas
    /// are joined. A state of another machine, or none, gives an empty sequence.
    /// </summary>
    private static IEnumerable<Bubble> BubblesOf(object? own) => own is not G013State state ? [] : state.Free is null ? state.Seas.Values.SelectMany(sea => sea.Bubbles) : state.FreeSea.Bubbles;

    /// <summary>
    /// Searches the frames of all final screens of the lock-up. The name has to match exactly, and
    /// a reply without lock-up information counts as no jackpot.
    /// </summary>
    private static bool IsInFrame(Step step, int jackpot) =>
        step.Reply.G027ExtraInfo?.LockUpGameInfo?.LockUpFinalScreen.Values.Any(frames => frames.SymbolExtraInfoList.Any(frame => frame.JpType == Names[jackpot])) == true;

    /// <summary>
    /// Cells are searched only when the reply has a Titanex part, and cells with a negative id are
    /// passed over. The name is sought with its quotation marks, so that only the whole quoted word
    /// matches and not a longer one that begins with it.
    /// </summary>
    private static bool IsUnderCoin(Step step, int jackpot) => step.Reply.G032ExtraInfo?.Titanex is not null
        && step.Reply.CurrReelScreenScoreTable.Screens.Any(reel => reel.Symbols.Any(cell => cell.Id >= 0 && cell.ExtraInfo.Contains($"\"{Names[jackpot]}\"", StringComparison.Ordinal)));

    /// <summary>
    /// Here the jackpot may come from a wheel or stand in the text of a cell on the reels. Unlike
    /// in IsUnderCoin, cells count whatever their id is, and the screen table may be missing.
    /// </summary>
    private static bool IsInPot(Step step, int jackpot) => IsOnWheel(step, jackpot)
        || step.Reply.CurrReelScreenTable?.Screens.Any(reel => reel.Symbols.Any(cell => cell.ExtraInfo.Contains($"\"{Names[jackpot]}\"", StringComparison.Ordinal))) == true;

    /// <summary>
    /// Counts a jackpot of the wheel as well as one listed at a winning bingo cell; a cell may list
    /// several.
    /// </summary>
    private static bool IsInBingo(Step step, int jackpot) =>
        IsOnWheel(step, jackpot) || step.Reply.G039ExtraInfo?.WinCellList.Any(cell => cell.JPTypeList.Contains(Names[jackpot])) == true;
}
