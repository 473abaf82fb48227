namespace Kavora.Games.G023;

/// <summary>The reels of the super free games, whose middle one is always wild and multiplies.</summary>
public sealed class G023_WinSymbolSystemSFG : G023_WinSymbolSystem
{
    public const float WordTime = .5f;

    private const int MID_WILD_REEL_ID = 2;

    private readonly Label txtWildMulti;

    public G023_WinSymbolSystemSFG(Node node, ReelsView view, SlotTheme theme, G023_GameManager hub)
        : base(node, view, ReelBuilder.TextReels(view), theme, hub, "wild-reel-super")
    {
        Reels.m_vecReel.ForEach(reel => reel.actExtra = ReelFaceExtraInfoCheck);

        // The multiplier stands over the frames of wins.
        txtWildMulti = view.OnCell(view.NewLayer("multiplier"), MID_WILD_REEL_ID, Rows - 1).Text("", 0, 22, new TextLook(74, Face.Gold, 13), fit: 160);
        txtWildMulti.Node.Alpha = 0;
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        vecReelWild[MID_WILD_REEL_ID].Wild.Active = true;
    }

    public void ShowWildWordAppear(int multiplier)
    {
        txtWildMulti.Text = FormattableString.Invariant($"{multiplier}X");
        txtWildMulti.Node.Bump(2.6f, WordTime);
        World.Tweens.Fade(txtWildMulti.Node, 1, WordTime);
    }

    public void ShowWildWordDisappear() => World.Tweens.Fade(txtWildMulti.Node, 0, WordTime);
}
