namespace Kavora.Games.G023;

/// <summary>The reels of the super free games, whose middle one is always wild and multiplies.</summary>
public sealed class G023_WinSymbolSystemSFG : G023_WinSymbolSystem
{
    private const int MID_WILD_REEL_ID = 2;

    public G023_WinSymbolSystemSFG(Node node, ReelsView view, SlotTheme theme, G023_GameManager hub)
        : base(node, view, ReelBuilder.TextReels(view), theme, hub, "wild-reel-super")
    {
        Reels.m_vecReel.ForEach(reel => reel.actExtra = ReelFaceExtraInfoCheck);

        // The multiplier stands over the frames of wins.
        WildControl = new G023_SuperFreeGameWildControl(view.OnCell(view.NewLayer("multiplier"), MID_WILD_REEL_ID, Rows - 1), theme);
    }

    public G023_SuperFreeGameWildControl WildControl { get; }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        vecReelWild[MID_WILD_REEL_ID].Wild.Active = true;
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        if (showWinFace?.Points.Any(point => point.X == MID_WILD_REEL_ID) == true)
        {
            WildControl.ShowWildWin();
        }
        else
        {
            WildControl.InitShowWildWin();
        }
    }
}
