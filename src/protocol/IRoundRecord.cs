/*
 * Lets code read a round the same way whether it comes from APISpinResponse or ReConnectInfo,
 * which both take this interface. Through IMachineReply it also offers the machine's own record.
 */
using Google.Protobuf.Collections;

namespace Pb.GsProtocol;

/// <summary>What a spin's reply and the record of an interrupted round tell alike.</summary>
public interface IRoundRecord : IMachineReply
{
    EnumCollectGameType CollectGame { get; }

    string CollectWin { get; }

    ReelScreenTable? CurrReelScreenInitTable { get; }

    ReelScreenTable? CurrReelScreenTable { get; }

    ReelScreenTable? CurrReelScreenScoreTable { get; }

    CommonBuffList? CurrBuffBeginList { get; }

    CommonBuffList? CurrBuffRunList { get; }

    CommonBuffList? CurrBuffEndList { get; }

    CommonBuffList? CurrBuffRemoveList { get; }

    /// <summary>
    /// Protobuf's repeated and map fields are empty when nothing was sent, not null, unlike the
    /// single messages here, which need a null check.
    /// </summary>
    RepeatedField<WinScreenTable> WinTables { get; }

    WinScreenTable? AllWinTable { get; }

    MapField<int, WinSPGameList> LastSpGameRec { get; }

    MapField<int, GlobalHitList> LastHitGameRec { get; }

    CommonScreenChildList? ScreenChildList { get; }

    RepeatedField<Wheel> WheelGameList { get; }

    MapField<int, int> SumSymbolCountMap { get; }

    CommonProgressScreenList? ProgressScreenList { get; }

    string RoundTag { get; }

    string CurrentBetCoins { get; }

    string CurrentWin { get; }

    bool CurrentScreenLock { get; }

    string TotalWin { get; }
}
