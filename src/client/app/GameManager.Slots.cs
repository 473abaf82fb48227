namespace Kavora.Client;

/// <summary>What slot games and their bars hand to each other.</summary>
public partial class GameManager
{
    /// <summary>While set, a collected round does not ask for the rating prompt.</summary>
    public bool bShowSuggestionAfterLevelUp;

    /// <summary>The player reached a level that changes the bets; the bottom bar reads and clears it.</summary>
    public bool bSlotGameBottomBarChangeMaxBet;

    private MainGameSystem? mainGameSystem;

    public MainGameSystem GetMainGameSystem() => mainGameSystem ??= new MainGameSystem();
}
