/*
 * Turns a machine's number and a game into the seconds that one spin is shown, out of a fixed
 * table. Of looks up the machine first and the game second, and falls back on Guest.SecondsOfRound
 * when either is absent, so a pair without an entry still gets a number. Worth.See asks for every
 * step that is a spin and books a collect with 0 seconds by itself. Those seconds add up over a
 * visit, and their mean is held against the 60 seconds from which Worth demands a higher middle
 * win, so a changed entry can turn a feature's line from holding to failing.
 */
using static Pb.GsProtocol.EnumGameType;
using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>How many seconds the client shows a spin of each game, with the way in and out: measured in tours, whose player presses what waits for him and hurries nothing.</summary>
internal static class ShowSeconds
{
    /// <summary>
    /// The outer key is the machine's id, the inner one the game. Of(2, GameJp) gives 3.5; Of(2,
    /// GameWheel) finds the machine but not the game, and Of(19, GameFree) finds no machine, so
    /// both give Guest.SecondsOfRound. Gaps in the numbering therefore raise no error, and neither
    /// does a mistyped id: its entry is just not found. Entries are set through the indexer, so a
    /// key written twice does not throw; the later line silently replaces the earlier one, with all
    /// its games. The table is filled once, when the type is initialized, and only read after that.
    /// </summary>
    private static readonly Dictionary<int, Dictionary<Gs.EnumGameType, double>> Measured = new()
    {
        [1] = new() { [GameFree] = 12.1, [GameWheel] = 26.5, [GameSuperfree] = 11.4 },
        [2] = new() { [GameJp] = 3.5, [GameFree] = 6.7 },
        [3] = new() { [GameClassic] = 8.1, [GameFree] = 9.2, [GameSuperfree] = 10.2 },
        [4] = new() { [GameWheel] = 11.1, [GamePick] = 1.6, [GameSuperfree] = 15.2, [GameMoneybag] = 9.0 },
        [5] = new() { [GameVoltaris] = 9.8, [GameFree] = 8.5, [GameClassic] = 10.7, [GameSuperfree] = 8.9 },
        [6] = new() { [GameFree] = 7.9, [GameRespin] = 7.9, [GameWheel] = 31.2 },
        [7] = new() { [GameVoltaris] = 9.7, [GameFree] = 11.0, [GameWheel] = 33.6, [GameSuperfree] = 11.9 },
        [8] = new() { [GameFree] = 8.8, [GameVoltaris] = 7.5 },
        [9] = new() { [GameWheel] = 27.6, [GameFree] = 6.5, [GameVoltaris] = 9.1 },
        [10] = new() { [GameVoltaris] = 13.5, [GameSelect] = 4.2, [GameFree] = 9.9, [GameWheel] = 28.5, [GameSuperfree] = 12.0 },
        [11] = new() { [GameVoltaris] = 9.2, [GameFennwick] = 6.5, [GameFree] = 7.2 },
        [12] = new() { [GameTitanex] = 6.0, [GameWheel] = 4.5, [GameChoose] = 18.8, [GameFree] = 5.7 },
        [13] = new() { [GameFree] = 7.6, [GameSuperfree] = 9.3, [GameWrap] = 4.0 },
        [14] = new() { [GameVoltaris] = 5.5, [GameFree] = 9.1, [GameClassic] = 12.9, [GameSuper] = 8.8 },
        [15] = new() { [GameJp] = 4.8, [GameFree] = 8.5, [GameSuperfree] = 10.4 },
        [16] = new() { [GameFree] = 15.9, [GameWheel] = 15.4, [GamePick] = 5.0 },
        [17] = new() { [GameStep] = 16.4, [GameFree] = 10.5, [GameWheel] = 12.1, [GameSuper] = 7.4 },
        [18] = new() { [GameWheel] = 31.6, [GameFree] = 7.9, [GameSuperfree] = 8.1 },
        [20] = new() { [GameWheel] = 9.5, [GameNextDeSymbol] = 8.3, [GameMega] = 8.2, [GameFree] = 7.0, [GameSuperfree] = 8.0 },
        [21] = new() { [GameUltimate] = 7.1, [GameFree] = 12.3, [GameWheel] = 28.7, [GameSuperfree] = 14.0 },
        [22] = new() { [GameChoose] = 25.9, [GameTopup] = 8.6, [GameMatch] = 4.2, [GameWheel] = 11.3, [GameSuperfree] = 13.1, [GameFree] = 8.5 },
        [23] = new() { [GameFree] = 7.7, [GameClassic] = 13.0, [GameSuperfree] = 10.0 },
        [24] = new() { [GameWheel] = 21.1, [GameFree] = 6.6, [GameSuper] = 18.6, [GameSuperfree] = 6.2, [GameMatch] = 3.8, [GameMega] = 23.6 },
        [25] = new() { [GameWheel] = 34.1, [GameSuper] = 32.6, [GameSuperfree] = 5.4, [GameFree] = 6.5 },
        [26] = new() { [GameWheel] = 32.5, [GameSuper] = 31.4, [GameSuperfree] = 13.9, [GameFree] = 10.9 },
        [27] = new() { [GameLockup] = 14.7, [GameWheel] = 14.8, [GameSuperfree] = 8.4 },
        [30] = new() { [GameMega] = 9.6, [GameFree] = 9.4, [GameClassic] = 10.4, [GameSuperfree] = 10.6 },
        [31] = new() { [GameVoltaris] = 12.7 },
        [32] = new() { [GameFree] = 10.8, [GameTitanex] = 12.6 },
        [33] = new() { [GameWheel] = 27.3, [GameFree] = 11.7, [GameWheelExtrawords] = 11.8, [GameWheelStep] = 6.8 },
        [35] = new() { [GameFree] = 8.8, [GameTitanex] = 8.9, [GameWheel] = 37.2 },
        [36] = new() { [GameFree] = 11.1, [GameSuperfree] = 7.2 },
        [38] = new() { [GameWheel] = 24.1, [GameFree] = 5.4, [GameMatch] = 3.5, [GameMega] = 20.0, [GameSuper] = 17.7, [GameSuperfree] = 7.2 },
        [39] = new() { [GameWheel] = 23.3, [GameFree] = 8.3, [GameMega] = 12.6, [GameSuperfree] = 13.2 },
        [41] = new() { [GameWheel] = 26.1, [GameFree] = 10.9, [GameSuper] = 27.2, [GameSuperfree] = 9.8 },
        [42] = new() { [GameFree] = 18.6, [GameVoltaris] = 7.1, [GameRepeat] = 24.1, [GameWheel] = 34.0, [GameSuperfree] = 13.7 },
    };

    /// <summary>What no tour has met takes as long as a paid spin.</summary>
    public static double Of(int machine, Gs.EnumGameType game) =>
        Measured.TryGetValue(machine, out var games) && games.TryGetValue(game, out double seconds) ? seconds : Guest.SecondsOfRound;
}
