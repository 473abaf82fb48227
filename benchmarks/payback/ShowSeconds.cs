using static Pb.GsProtocol.EnumGameType;
using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>How many seconds the client shows a spin of each game, with the way in and out: measured in tours, whose player presses what waits for him and hurries nothing.</summary>
internal static class ShowSeconds
{
    private static readonly Dictionary<int, Dictionary<Gs.EnumGameType, double>> Measured = new()
    {
        [1] = new() { [GameFree] = 12.1, [GameWheel] = 30.0, [GameSuperfree] = 14.0 },
        [2] = new() { [GameJp] = 4.3, [GameFree] = 5.9 },
        [3] = new() { [GameClassic] = 10.9, [GameFree] = 9.2, [GameSuperfree] = 7.8 },
        [4] = new() { [GameWheel] = 9.4, [GamePick] = 1.6, [GameSuperfree] = 10.2, [GameMoneybag] = 5.5 },
        [5] = new() { [GameVoltaris] = 11.9, [GameFree] = 7.1, [GameClassic] = 9.4, [GameSuperfree] = 7.7 },
        [6] = new() { [GameFree] = 7.7, [GameRespin] = 7.5, [GameWheel] = 34.2 },
        [7] = new() { [GameVoltaris] = 9.5, [GameFree] = 8.6, [GameWheel] = 28.3, [GameSuperfree] = 11.9 },
        [8] = new() { [GameFree] = 8.3, [GameVoltaris] = 8.6 },
        [9] = new() { [GameWheel] = 21.5, [GameFree] = 6.1, [GameVoltaris] = 9.0 },
        [10] = new() { [GameVoltaris] = 15.7, [GameSelect] = 4.9, [GameFree] = 8.4, [GameWheel] = 25.9, [GameSuperfree] = 9.2 },
        [11] = new() { [GameVoltaris] = 10.1, [GameFennwick] = 7.3, [GameFree] = 7.4 },
        [12] = new() { [GameTitanex] = 5.9, [GameWheel] = 3.9, [GameChoose] = 14.3, [GameFree] = 4.6 },
        [13] = new() { [GameFree] = 6.5, [GameSuperfree] = 8.5, [GameWrap] = 6.1 },
        [14] = new() { [GameVoltaris] = 5.7, [GameFree] = 7.4, [GameClassic] = 9.6, [GameSuper] = 6.5 },
        [15] = new() { [GameJp] = 4.3, [GameFree] = 10.0, [GameSuperfree] = 9.8 },
        [16] = new() { [GameFree] = 13.8, [GameWheel] = 11.7, [GamePick] = 4.5 },
        [17] = new() { [GameStep] = 14.9, [GameFree] = 12.2, [GameWheel] = 8.4, [GameSuper] = 6.1 },
        [18] = new() { [GameWheel] = 36.1, [GameFree] = 7.6, [GameSuperfree] = 7.0 },
        [20] = new() { [GameWheel] = 8.5, [GameNextDeSymbol] = 5.5, [GameMega] = 7.9, [GameFree] = 4.8, [GameSuperfree] = 12.0 },
        [21] = new() { [GameUltimate] = 8.4, [GameFree] = 12.2, [GameWheel] = 25.1, [GameSuperfree] = 10.4 },
        [22] = new() { [GameChoose] = 20.9, [GameTopup] = 9.1, [GameMatch] = 3.7, [GameWheel] = 11.4, [GameSuperfree] = 9.8 },
        [23] = new() { [GameFree] = 7.4, [GameClassic] = 10.1, [GameSuperfree] = 7.6 },
        [24] = new() { [GameWheel] = 11.1, [GameFree] = 7.6, [GameSuper] = 16.7, [GameSuperfree] = 7.3, [GameMatch] = 4.9 },
        [25] = new() { [GameWheel] = 25.9, [GameSuper] = 26.8, [GameSuperfree] = 7.5, [GameFree] = 4.9 },
        [26] = new() { [GameWheel] = 28.6, [GameSuper] = 26.9, [GameSuperfree] = 12.5, [GameFree] = 9.9 },
        [27] = new() { [GameLockup] = 13.2, [GameWheel] = 9.9, [GameSuperfree] = 9.1 },
        [30] = new() { [GameMega] = 10.1, [GameFree] = 9.4, [GameClassic] = 9.7, [GameSuperfree] = 10.2 },
        [31] = new() { [GameVoltaris] = 10.7 },
        [32] = new() { [GameFree] = 8.4, [GameTitanex] = 10.5 },
        [33] = new() { [GameWheel] = 24.9, [GameFree] = 9.2, [GameWheelExtrawords] = 9.8, [GameWheelStep] = 5.3 },
        [35] = new() { [GameFree] = 9.2, [GameTitanex] = 7.9, [GameWheel] = 23.8 },
        [36] = new() { [GameFree] = 9.1, [GameSuperfree] = 5.2 },
        [38] = new() { [GameWheel] = 23.2, [GameFree] = 5.8, [GameMatch] = 5.3 },
        [39] = new() { [GameWheel] = 27.6, [GameFree] = 7.2, [GameMega] = 9.5, [GameSuperfree] = 9.0 },
        [41] = new() { [GameWheel] = 30.5, [GameFree] = 7.1, [GameSuper] = 22.7, [GameSuperfree] = 8.2 },
        [42] = new() { [GameFree] = 16.8, [GameVoltaris] = 5.2, [GameRepeat] = 18.6, [GameWheel] = 29.3, [GameSuperfree] = 11.5 },
    };

    /// <summary>What no tour has met takes as long as a paid spin.</summary>
    public static double Of(int machine, Gs.EnumGameType game) =>
        Measured.TryGetValue(machine, out var games) && games.TryGetValue(game, out double seconds) ? seconds : Guest.SecondsOfRound;
}
