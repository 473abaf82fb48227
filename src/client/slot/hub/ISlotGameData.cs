using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>
/// The round as the last spin, collect or reconnect record told it. Each writes the fields that it carries and leaves the others.
/// Messages are held, not copied.
/// </summary>
public abstract class ISlotGameData(Node node) : Component(node)
{
    /// <summary>The game that the next spin plays. Where a server names none, it is the base game.</summary>
    public Gs.EnumGameType nextGameType
    {
        get;
        set => field = value == Gs.EnumGameType.GameNone ? Gs.EnumGameType.GameBase : value;
    }

    /// <summary>The game that was played last.</summary>
    public Gs.EnumGameType currentGameType;

    /// <summary>What a collect request will settle.</summary>
    public Gs.EnumCollectGameType collectGameType;

    /// <summary>Screens at the start and at the end of the last spin.</summary>
    public Gs.ReelScreenTable? currentScreenInitTable;
    public Gs.ReelScreenTable? currentScreenTable;
    public Gs.ReelScreenTable? currentScreenScoreTable;

    public Gs.ReelTapeTable? nextReelTapeTable;

    public Gs.CommonBuffList? commonBuffList_Begin;
    public Gs.CommonBuffList? commonBuffList_Run;
    public Gs.CommonBuffList? commonBuffList_End;
    public Gs.CommonBuffList? commonBuffList_Remove;

    public Gs.CommonHitList? screenHitList;

    /// <summary>One table for each win, with its cells.</summary>
    public RepeatedField<Gs.WinScreenTable> vecWinFacePos = [];

    /// <summary>The cells of all wins together.</summary>
    public Gs.WinScreenTable? winAllFacePos;

    public Gs.WinScreenTable? progressWinTable;

    public MapField<int, Gs.WinSPGameList>? mapWinSpGame;
    public MapField<int, Gs.GlobalHitList>? lastHitGameRec;
    public Gs.CommonScreenChildList? screenChildList;
    public RepeatedField<Gs.Wheel>? wheelGameList;
    public MapField<int, int>? sumSymbolCountMap;
    public Gs.CommonProgressScreenList? progressScreenList;

    public Gs.EnumBigWinType bigWinType;

    /// <summary>What the big-win overlay counts up to.</summary>
    public decimal decBigWinTypeWin;

    public decimal decWinNumForCheckRate;

    public Gs.ReConnectInfo? reConnectInfo;

    /// <summary>The last screen of the base game, kept while features run.</summary>
    public Gs.ReelScreenTable? bgScreenTable;

    public decimal decCollectGameWin { get; set; }

    public string roundTag { get; set; } = "";

    public decimal decCurrentBetCoins { get; set; }

    /// <summary>What the last spin has won.</summary>
    public decimal decWinNum { get; set; }

    /// <summary>What the whole round has won, from its paid spin on.</summary>
    public decimal decTotalWinNum { get; set; }

    public bool bCurrentScreenLock { get; set; }
}
