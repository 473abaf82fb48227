using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>What happens on the main reels: wins, landing books, and the suspense for the third of them.</summary>
public sealed class G033_WinSymbolSystem : SlotWinSymbols
{
    internal const float ShowTime = 3;

    private readonly LandingSymbols _symbols;
    private readonly ReelSuspense _suspense;

    internal G033_WinSymbolSystem(Node node, ReelsView view, G033_GameManager hub)
        : base(node, view, hub, ShowTime)
    {
        _symbols = new LandingSymbols(this, hub);
        _suspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G033_SE_ReadyHand).Source);
    }

    /// <summary>The books that have won the wheel.</summary>
    public void ShowWheelGameAllSymbol(Gs.WinScreenTable books) => Dance(books);

    internal void Focus(int reel) => _suspense.Begin(reel);

    internal void Land(int reel)
    {
        _suspense.End(reel);
        _symbols.Land(reel);
    }
}
