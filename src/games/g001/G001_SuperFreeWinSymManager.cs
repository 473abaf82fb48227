namespace Kavora.Games.G001;

/// <summary>Shows what the grown reels won and what landed on them.</summary>
public sealed class G001_SuperFreeWinSymManager : SlotWinSymbols
{
    public G001_SuperFreeWinSymManager(Node node, ReelsView view, G001_GameManager hub, float size)
        : base(node, view, hub, 1)
    {
        Pigs = new PigCells(view, hub.spriteStore, size);
    }

    public PigCells Pigs { get; }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Pigs.Init();
    }
}
