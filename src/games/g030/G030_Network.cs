/*
 * Hands each reply to the game that plays it: free games fill their own sets of reels, other games
 * the hub's reels. A classic reply also goes to classicGame before the base class records it.
 * FocusReel works out from the symbols on the screen where suspense begins.
 */
namespace Kavora.Games.G030;

/// <summary>Knows the machine's own record, which reels each game is played on, and which reel is held in suspense.</summary>
public sealed partial class G030_Network(Node node) : FeatureNetwork(node)
{
    private const int ForSuspense = 2;

    protected override G030_GameManager Hub => (G030_GameManager)base.Hub;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (Hub.FreeGameOf(response.CurrGame) is { } games)
        {
            games.SetResponseResult(response);
        }
        else
        {
            Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameClassic)
        {
            Hub.classicGame.SetResponseResult(response);
        }

        base.TakeRecord(response);
    }

    protected override int FocusReel(Gs.ReelScreenTable screen)
    {
        var wins = Hub.winSymbolAniSystem;
        // Both fields hold a number of reels, not of symbols: one pot on each of the first two
        // reels gives 2, two pots on the first give 1, fewer than two in all give -1.
        wins.iFreeScatterCount = FocusAfter(screen, symbol => G030_GoldenPotCtrl.LiesOn(symbol.ExtraInfo));
        wins.iClassicScatterCount = FocusAfter(screen, symbol => PondSymbols.IsClassic(symbol.Id));
        // The smaller count wins; -1 is left when neither kind has reached two.
        return new[] { wins.iFreeScatterCount, wins.iClassicScatterCount }.Where(reel => reel > 0).DefaultIfEmpty(-1).Min();
    }

    /// <summary>Only the first two reels can raise the hope.</summary>
    private static int FocusAfter(Gs.ReelScreenTable table, Func<Gs.ReelSymbol, bool> counts) => Enumerable.Range(1, 2).FirstOrDefault(
        reels => table.Screens.Take(reels).Sum(reel => reel.Symbols.Skip(PondSymbols.Above).Take(PondSymbols.Rows).Count(counts)) >= ForSuspense,
        -1);
}
