using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G007;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G007_GameData(Node node)
    : RoundData<Gs.G007ExtraInfo>(node, new() { Progress = new(), MapInfo = new(), MapWheelInfo = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g007_map", "treasury-closed", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    /// <summary>The free games in which super free games were won. As long as these are played, the record counts only them.</summary>
    private Gs.CommonFreeGameInfo? _interrupted;

    /// <summary>The last reply has not brought the machine's record.</summary>
    public bool IsRecordMissing { get; private set; }

    /// <summary>The visible symbols after the bubbles have burst.</summary>
    public Gs.ReelScreenTable? currReelScreenScoreTable => currentScreenScoreTable;

    /// <summary>Meter and map stay as they were where a reply leaves them out. The reply to a collect may leave out everything.</summary>
    public override void Take(Gs.G007ExtraInfo? info)
    {
        var last = FreeCount;
        if (nextGameType == GameSuperfree && currentGameType != GameSuperfree)
        {
            _interrupted = currentGameType switch
            {
                GameBase => null,
                GameFree => new(last)
                {
                    CurrRound = last.CurrRound + 1,
                    ExtraRound = TriggerOf(GameFree) is null ? 0 : NumberOf("free.moreGames"),
                    ReelScreenTable = currentScreenTable,
                },
                _ => last.CurrRound > 0 ? last : null,
            };
        }

        IsRecordMissing = info is null;
        info ??= new(extraInfo)
        {
            FgCommonInfo = currentGameType switch
            {
                GameSuperfree => _interrupted,
                GameFree => null,
                _ => last,
            },
            MapWheelInfo = null,
        };
        info.FgCommonInfo ??= new();
        if (info.FgCommonInfo.MaxRound == 0)
        {
            info.FgCommonInfo.MaxRound = NumberOf("free.games");
        }

        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        info.MapWheelInfo ??= new();
        base.Take(info);
        TakePrizes(info.JpBaseEachPrize, info.JpRandEachPrize);
    }

    private uint NumberOf(string games) => (uint)World.Art.Facts("g007").Numbers(games)[0];
}
