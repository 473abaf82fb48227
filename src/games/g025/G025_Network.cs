namespace Kavora.Games.G025;

/// <summary>Gives each set of reels its results, and takes the machine's own record from the replies.</summary>
public sealed class G025_Network(Node node, G025_SlotMainGame game) : FeatureNetwork(node)
{
    protected override G025_GameManager Hub => game.g025gm;

    /// <summary>The screen that comes with a wheel is the first one of its free games.</summary>
    protected override void GiveResults(Gs.APISpinResponse response) =>
        (response.CurrGame == Gs.EnumGameType.GameBase ? Hub.BGreelMgr : Hub.SFGreelMgr).SetResults(response.CurrReelScreenTable);

    protected override int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(G025_WinSymbolSystem.Scatter, 2, Hub.BaseSet.WindowRows);
}
