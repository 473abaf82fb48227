/*
 * Opens the wheel after a paid spin and turns it in a later step. OpenWheel puts the colour, the
 * lamps and the opening cells into the state. TurnWheel works with that colour, draws a slice and
 * leaves its tag, any added wilds and the free games in the state for SpinFree.
 */
using Google.Protobuf;

namespace Kavora.Cluster.G041;

internal sealed partial class G041Rules
{
    private const int LanternsToWin = 2;

    private IReadOnlyList<WheelSlice> WheelOf(G041State own) => own.IsSuper ? _table.SuperWheel : _table.Wheel;

    /// <summary>A full panel opens the wheel without any lanterns. The lowest third of the bets lights no lamp.</summary>
    private void OpenWheel(Round round, G041State own, Window window)
    {
        var lanterns = window.All(Blue);
        var coloured = Enumerable.Range(Blue + 1, Green - Blue).SelectMany(colour => window.All(colour).Points).FirstOrDefault();
        // Reels are counted, not cells: two blue lanterns on one reel are not enough.
        bool byLanterns = coloured is not null && lanterns.Points.DistinctBy(cell => cell.X).Count() >= LanternsToWin;
        // The search starts behind blue, and a miss gives -1 + 1 = 0, which means no wheel. A full
        // panel at index 2 gives colour 3.
        own.Colour = byLanterns ? coloured!.Symbol.Id : Array.FindIndex(own.Panels, Blue, count => count >= _table.MostWilds) + 1;
        if (own.Colour == 0)
        {
            return;
        }

        int? forced = round.Draws.Forced("lights");
        // With 10 open bets the bound is 3, so levels 1 to 3 light nothing and level 4 does. The
        // bet joins the average only together with a lamp.
        if (forced is not null || own.BetLevel - 1 >= Math.Round(round.OpenBets / 3m))
        {
            own.Lights = (forced ?? own.Lights) + 1;
            own.Bets.Add(round.Bet);
        }

        own.Lanterns = (byLanterns ? new Gs.WinScreenTable { Points = { lanterns.Points, coloured! } } : new Gs.WinScreenTable()).ToByteArray();
        round.Lead(own.WheelKind);
    }

    private void TurnWheel(Round round, G041State own)
    {
        var slices = WheelOf(own);
        int hit = round.Draws.Hit("slice", slices);
        var wheel = slices.ToMessage(round, hit, BetOf(round, own));
        foreach (var (slice, prize) in slices.Zip(wheel.GridList.Select(grid => grid.PrizeList[0])))
        {
            // Only a prize with a jackpot gets this text, which takes into account whether the
            // jackpot is locked.
            prize.Jp?.Coins = Coins.Text(CoinsOf(round, own, slice));
            if (slice.Tag == MoreWilds)
            {
                prize.CollectSymbol = new Gs.PrizeCollectSymbol { SymbolID = own.Colour + ToWisp, Count = (int)slice.Odds };
            }
        }

        round.Reply.WheelGameList.Add(wheel);
        own.Boost = slices[hit].Tag;
        // Added before the first free game, because SpinFree spreads what the panel holds. Other
        // slices add 0.
        own.Panels[own.Colour - 1] += wheel.SumPrize[0].CollectSymbol?.Count ?? 0;
        own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? _table.Games, Screen = round.BaseScreen.ToByteArray() };
        round.AtAverage(BetOf(round, own));
        round.Lead(own.FreeKind);
        round.Offer(Gs.EnumCollectGameType.CollectG041WheelGame, CoinsOf(round, own, slices[hit]), paidApart: false);
        round.HitJackpot(slices[hit].Jackpot is null ? 0 : CoinsOf(round, own, slices[hit]));
    }

    /// <summary>A jackpot that is locked at this bet pays what it begins with.</summary>
    private decimal CoinsOf(Round round, G041State own, WheelSlice slice) => Coins.Times(BetOf(round, own), slice switch
    {
        { Jackpot: { } level } => own.BetLevel >= Facts.JackpotBets[level] ? round.Jackpots[level] : Facts.Jackpots[level],
        { Tag: null } => slice.Odds,
        _ => 0,
    });
}
