using static Kavora.Games.G032.G032_GameManager;

namespace Kavora.Games.G032;

/// <summary>Knows the machine's own record, which reels each game is played on, and where a spin is held in suspense.</summary>
public sealed class G032_Network(Node node, G032_GameManager hub) : FeatureNetwork(node)
{
    private const int Hidden = 2;
    private const int Rows = 3;
    private const int BootReels = 2;
    private const int ScattersForSuspense = 2;

    protected override FeatureHub Hub => hub;

    /// <summary>The reels land on a table of their own, so they are asked what they will show.</summary>
    protected override int FocusReel(Gs.ReelScreenTable screen)
    {
        var table = LandsOn(null);
        var game = hub.slotMainGame;
        game.bFeatureFocusResult = [.. table.Screens.Select(reel => reel.Symbols.Skip(Hidden).Take(Rows).Any(symbol => symbol.Id is FEATURE_C2_ID or FEATURE_C3_ID))];
        game.bScatterFocus = game.bFeatureFocusResult is not [true, true, ..];
        return game.bScatterFocus ? table.FocusAfter(SCATTER_ID, ScattersForSuspense, Rows) : BootReels;
    }

    /// <summary>A reply without a screen leaves the last one standing.</summary>
    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        if (response.CurrReelScreenTable is { Screens.Count: > 0 })
        {
            base.TakeRecord(response);
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameTitanex)
        {
            hub.winSymbolSystemCR.SetResults(response.CurrReelScreenScoreTable);
        }
        else
        {
            hub.reelMgr.SetResults(response.CurrReelScreenInitTable is { Screens.Count: > 0 } landed ? landed : response.CurrReelScreenTable);
        }
    }
}
