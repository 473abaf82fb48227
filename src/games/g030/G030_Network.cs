namespace Kavora.Games.G030;

/// <summary>Knows the machine's own record, which reels each game is played on, and which reel is held in suspense.</summary>
public sealed class G030_Network(Node node) : FeatureNetwork(node)
{
    private const int ForSuspense = 2;

    public G030_GameManager g030gm => G030_GameManager.Instance;

    protected override GameHub Hub => g030gm;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        if (response.PlayerUpdate is { MachineFeatureBet.Count: > 0 } player)
        {
            g030gm.gameData.FeatureBets = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }

        base.SetSpinResponse(response);
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            var (screens, wins) = (response.CurrReelScreenTable, g030gm.winSymbolAniSystem);
            wins.iFreeScatterCount = FocusAfter(screens, symbol => GoldenPots.LiesOn(symbol.ExtraInfo));
            wins.iClassicScatterCount = FocusAfter(screens, symbol => PondSymbols.IsClassic(symbol.Id));
            g030gm.reelMgr.m_iFocusReel = new[] { wins.iFreeScatterCount, wins.iClassicScatterCount }.Where(reel => reel > 0).DefaultIfEmpty(-1).Min();
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => g030gm.gameData.extraInfo = response.G030ExtraInfo ?? new();

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            g030gm.reelMgr.SetResults(response.CurrReelScreenTable);
        }
        else
        {
            g030gm.freeGame.SetResponseResult(response);
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameClassic)
        {
            g030gm.classicGame.SetResponseResult(response);
        }

        g030gm.gameData.extraInfo = response.G030ExtraInfo ?? new();
    }

    /// <summary>Only the first two reels can raise the hope.</summary>
    private static int FocusAfter(Gs.ReelScreenTable table, Func<Gs.ReelSymbol, bool> counts) => Enumerable.Range(1, 2).FirstOrDefault(
        reels => table.Screens.Take(reels).Sum(reel => reel.Symbols.Skip(PondSymbols.Above).Take(PondSymbols.Rows).Count(counts)) >= ForSuspense,
        -1);
}
