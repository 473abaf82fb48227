/*
 * Shows the wins of the main reels: a pulsing symbol and name for the jackpot reel, dancing pigs
 * for a free game win, and frames around reels in suspense. WinSymbolInit is the common reset,
 * which also runs on the first frame; it hides the jackpot symbol, ends its pulses and clears the
 * pig cells. The focus frame of the jackpot reel is not part of that reset and needs
 * CloseJackpotFocusFrame.
 */
namespace Kavora.Games.G001;

/// <summary>Shows what the main reels won and what landed on them.</summary>
public sealed partial class G001_WinSymbolSystem : CoinWinSymbols<G001_CoinCollectAni>
{
    public const string Trigger = "03";
    private const float PulseTime = .4f;

    /// <summary>The winning symbol of the jackpot reel and its name.</summary>
    [Scene] public Image sprFlashWinMoneySym = null!;
    [Scene] public EasingScale esFlashWinMoneySym = null!;
    [Scene] public Label sprFlashWinSymName = null!;
    [Scene] public EasingScale esFlashWinSymName = null!;
    [Scene] public Node objFlashWinFire = null!;
    [Scene] public Node objFlashWinSymNameEft = null!;
    [Scene] public Node objAniFocusFrame_FastJp = null!;

    private readonly G001_GameManager _hub;

    public PigCells Pigs { get; }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Pigs.Init();
        // Hiding the images does not end the looping scales, so both are cancelled as well.
        ShowJackpotSymbol(false);
        esFlashWinMoneySym.Cancel();
        esFlashWinSymName.Cancel();
    }

    public void ShowFocusFrame(int rFocusReelID) => Suspense.Begin(rFocusReelID);

    public void CloseFocusFrame(int rFocusReelID) => Suspense.End(rFocusReelID);

    public void ShowJackpotFocusFrame() => objAniFocusFrame_FastJp.Active = true;

    public void CloseJackpotFocusFrame() => objAniFocusFrame_FastJp.Active = false;

    /// <summary>The jackpot symbol and its name pulse until the next reset.</summary>
    public void ShowFlashJpWinSymFaceAni()
    {
        ShowJackpotSymbol(true);
        // One pulse takes twice PulseTime, .8 seconds; the name below uses the same times, so the
        // two stay in step.
        esFlashWinMoneySym.From(1).To(1.2f, PulseTime).To(1, PulseTime).Loops();
        esFlashWinSymName.From(1).To(1.2f, PulseTime, EaseType.EaseOutSine).To(1, PulseTime, EaseType.EaseOutSine).Loops();
    }

    /// <summary>The pigs that won the free game dance.</summary>
    public void ShowFreeCoinAni()
    {
        // Needs showWinFace to be set, since its points choose the cells that dance.
        Darken();
        Figures.Stop();
        foreach (var point in showWinFace!.Points)
        {
            // Points count rows from the first win row, the faces of a reel from its own start,
            // hence the offset.
            var face = _hub.reelMgr.m_vecReel[point.X].m_vecReelFace[G001_SlotMainGame.I_REEL_WIN_FACE_POS_0 + point.Y];
            // The figures lie in one list, reel by reel: with three rows, reel 2 and row 1 give
            // place 7.
            var figure = Pigs.objStopSymbol[Pigs.PlaceOf(point.X, point.Y)];
            figure.Take(_hub.spriteStore.pigCoinSkeletonData, _hub.spriteStore.pigCoinAnimatorController, face.m_txtShowString!.Text);
            figure.Play(Trigger);
        }
    }

    /// <summary>Each visible pig sends a coin to the meter.</summary>
    public bool ShowFreeCoinCollectAni() => SendCoins(FacesOf(symbol => symbol == G001_SlotMainGame.Pig));

    protected override void OnFirstFrame()
    {
        objAniFocusFrame_FastJp.Active = false;
        WinSymbolInit();
    }

    private void ShowJackpotSymbol(bool isOn) =>
        sprFlashWinMoneySym.Enabled = sprFlashWinSymName.Enabled = objFlashWinFire.Active = objFlashWinSymNameEft.Active = isOn;
}
