namespace Kavora.Client;

/// <summary>The running slot game, as the game itself registers it.</summary>
public sealed class MainGameSystem
{
    public IMainGameManagerBase? mainGameManager;
    public ISlotMainGameBase? currentSlotMainGame;
    public ISlotGameManager? currentSlotGameManager;
}
