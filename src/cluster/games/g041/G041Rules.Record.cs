namespace Kavora.Cluster.G041;

internal sealed partial class G041Rules
{
    private static Gs.CommonProgressScreenG041.Types.SymbolCount CountsOf(int[] panels) =>
        new() { SymbolIdMap = { panels.Index().ToDictionary(panel => panel.Index + Blue + ToWisp, panel => panel.Item) } };

    private void Tell(Round round, G041State own, int[] before)
    {
        var bet = BetOf(round, own);
        round.Give(StripsOf(own));
        round.Reply.ProgressScreenList = new Gs.CommonProgressScreenList { List = { new Gs.CommonProgressScreen { ProgressScreenG041 = Progress(own, before) } } };
        round.Reply.G041ExtraInfo = new Gs.G041ExtraInfo
        {
            ReelActionList = round.Reply.G041ExtraInfo?.ReelActionList,
            FgCommonInfo = own.Free?.ToMessage(own.FreeKind),
            MapGameAvgbet = Coins.Text(bet),
            FgExtraInfo = own.Colour == 0 ? null : new Gs.G041FreeGameInfo
            {
                UseSymbolId = own.Colour + ToWisp,
                MainGroupList = { own.Boost == NoLetters ? 1 : 0 },
                WildReelIdxList = { own.Boost == WithWildReel ? [WildReel] : Array.Empty<int>() },
            },
            JpBaseEachPrize = { Facts.Jackpots.Select(odds => Coins.Text(Coins.Times(bet, odds))) },
            JpRandEachPrize = { round.Jackpots.Select(odds => Coins.Text(Coins.Times(bet, odds))) },
        };
    }

    /// <summary>The last free game tells already how panels and lamps stand after its collect.</summary>
    private Gs.CommonProgressScreenG041 Progress(G041State own, int[] before)
    {
        var isOver = own.Free is { IsOver: true };
        var progress = new Gs.CommonProgressScreenG041
        {
            ProgressScreenLight = new() { RunNowNum = own.Lights, EndNowNum = isOver ? own.Lights % LightWheelState.AllLights : own.Lights },
            SaveCollectSymbolMap = new() { BetLvMap = { own.Wilds.ToDictionary(level => level.Key, level => CountsOf(level.Value)) } },
            BeginSymbolSave = CountsOf(before),
            RunSymbolSave = CountsOf(own.Panels),
        };
        if (isOver)
        {
            progress.SaveCollectSymbolMap.BetLvMap[own.BetLevel].SymbolIdMap[own.Colour + ToWisp] = _table.FirstWilds;
        }

        return progress;
    }
}
