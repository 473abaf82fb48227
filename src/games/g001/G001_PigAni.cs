namespace Kavora.Games.G001;

/// <summary>What a broken pig gives: its coins, and further free games.</summary>
public sealed class G001_PigAni(Node node, G001_SpriteStore store) : BreakingSymbol(node)
{
    public void ShowPigAni(decimal coins, int extraGames) => Break(store.pigSymbolSkeletonData, store.pigSymbolAnimatorController, coins, extraGames);
}
