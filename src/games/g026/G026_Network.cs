using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G026;

/// <summary>Makes the reels as tall as the columns of a reply before they get them.</summary>
public sealed class G026_Network(Node node, G026_GameManager hub) : FeatureNetwork(node)
{
    private const int WindmillsForSuspense = 2;

    protected override G026_GameManager Hub => hub;

    private G026_ReelFaceTransfrom Growth => hub.reelFaceTransfrom;

    /// <summary>Writes the free games that single symbols add on those that have room for it.</summary>
    public Gs.ReelScreenTable? AddExtraGameToReelScreenTable(Gs.ReelScreenTable? rReelScreenTable, Gs.G026FgExtraInfo? rG026FgExtraInfo)
    {
        foreach (var add in rG026FgExtraInfo?.SymbolExtraInfoList.Where(add => add is { AddRound: > 0, Point: not null }) ?? [])
        {
            if (rReelScreenTable?.Screens.ElementAtOrDefault(add.Point.X)?.Symbols.ElementAtOrDefault(add.Point.Y + G026_ReelFaceTransfrom.Hidden) is { } symbol
                && ReadInfo(symbol.ExtraInfo) is { } info && info.ContainsKey("FGExtra"))
            {
                info["FGExtra"] = add.AddRound.ToString(CultureInfo.InvariantCulture);
                symbol.ExtraInfo = info.ToJsonString();
            }
        }

        return rReelScreenTable;
    }

    public bool ForecastProbability(int rPercentage) => World.Random.Range(1, 100) <= rPercentage;

    /// <summary>Windmills count on every visible row, however tall their reel is.</summary>
    protected override int FocusReel(Gs.ReelScreenTable screen)
    {
        int seen = 0;
        foreach (var (reel, column) in LandsOn(null).Screens.SkipLast(1).Index())
        {
            var visible = column.Symbols.Skip(G026_ReelFaceTransfrom.Hidden).SkipLast(G026_ReelFaceTransfrom.Hidden);
            seen += visible.Count(static symbol => symbol.Id == G026_SlotMainGame.Scatter);
            if (seen >= WindmillsForSuspense)
            {
                return reel + 1;
            }
        }

        return -1;
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        var screen = response.CurrReelScreenTable;
        if (response.CurrGame is not (GameBase or GameFree or GameSuperfree))
        {
            return;
        }

        Growth.SetOpenReelFaceAmount(screen.Screens.ElementAtOrDefault(1)?.Symbols.Count ?? 0, response.CurrGame);
        if (!Growth.CanReelFaceOpen)
        {
            hub.reelMgr.SetResults(screen);
            return;
        }

        Growth.SetSymbolReel(Growth.iOpenReelFaceAmount, response.CurrGame);
        hub.reelMgr.SetResults(AddExtraGameToReelScreenTable(screen, response.G026ExtraInfo?.FgExtraInfo));
        if (response.CurrReelScreenInitTable is { Screens: [var landing, ..] })
        {
            hub.reelMgr.SetReelResultSymbol(0, landing.Symbols);
        }

        // A pot pays its jackpot as it was when the spin began, however long the wolf takes.
        hub.HoldJackpots(true);

        // The server counts what the pots pay only in the total.
        hub.gameData.decWinNum = hub.gameData.decTotalWinNum;
        Growth.bShowReelFaceOpen = Growth.bShowExtraReelMove = true;
        if (ForecastProbability(G026_GameData.WIN_FORECAST_PERCENTAGE))
        {
            hub.winSymbolAniSystem.HaveWinForecast();
        }
    }

    private static JsonObject? ReadInfo(string text)
    {
        try
        {
            return text.Length > 0 ? JsonNode.Parse(text) as JsonObject : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
