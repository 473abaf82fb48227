/*
 * Shows the win of the jackpot reel and takes the press that collects it. ShowFastJackpotCollect
 * lights the fire, waits a second, pops in the win while the amount rolls up, and then brings the
 * button. The press sends the collect request and raises bFastJpCollectClicked; hiding the board
 * again is left to the caller.
 */
namespace Kavora.Games.G001;

/// <summary>The jackpot of the sixth reel.</summary>
public sealed partial class G001_PanelManager
{
    [Scene] public OneShot spaniFlashTrans = null!;
    [Scene] public EasingColorAlpha ecaFlashJpSym = null!;
    [Scene] public Node objFlashJpFire = null!;
    [Scene] public Node rtFlashJpWinSymGroup = null!;
    [Scene] public EasingScale esFlashJpWinSymGroup = null!;
    [Scene] public Image imgFlashJpWinSym = null!;
    [Scene] public Label txtFlashJpWinSym = null!;
    [Scene] public NumberAnimation_UGUI numAniFlashJpWin = null!;
    [Scene] public Node rtFlashJpCollectBtn = null!;
    [Scene] public EasingScale esFlashJpCollectBtn = null!;
    [Scene] public Button btnFlashJpCollect = null!;

    public bool bFastJpCollectClicked { get; private set; }

    /// <summary>
    /// Belongs to the super free total: ShowSuperFreeCollect clears it and Btn_SuperFreeCollect
    /// sets it.
    /// </summary>
    public bool bSuperFreeJpCollectClicked { get; private set; }

    public void ShowFastJackpotCollect(decimal decWin, string sWinSym)
    {
        bFastJpCollectClicked = false;
        btnFlashJpCollect.Interactable = false;
        // A name that is not known leaves the number from the spin's reply, and the picture is
        // then chosen by that.
        g001gm.SetFastJpResult(sWinSym);
        if (g001gm.iFastJpResult > 0)
        {
            // Jackpots count from 1 and the pictures from 0: MINI is 1 and takes picture 0, GRAND
            // is 4 and takes picture 3.
            imgFlashJpWinSym.Picture = g001gm.spriteStore.vecSpFlashJpWinSymName[g001gm.iFastJpResult - 1];
            txtFlashJpWinSym.Text = sWinSym;
        }

        objFlashJpFire.Active = true;
        // Alpha goes from 1 to 1, so nothing fades; the call serves as a pause of one second
        // before the win pops in.
        ecaFlashJpSym.SetInformationWithCallback(0, 1, 1, 1, true, false, () =>
        {
            esFlashJpWinSymGroup.PopIn();
            numAniFlashJpWin.SetNumber(0, decWin, fWinRollingTime, true, OfferJackpotCollect, false);
        });
    }

    public void Btn_FastJackpotCollect()
    {
        PressSound();
        // Off before the request goes out, so that a second press cannot send another.
        btnFlashJpCollect.Interactable = false;
        g001gm.gameNetworkBase.SendCollectRequest();
        bFastJpCollectClicked = true;
    }

    /// <summary>
    /// The button takes presses only when it has fully popped in, which itself starts only when the
    /// amount has finished rolling.
    /// </summary>
    private void OfferJackpotCollect() => esFlashJpCollectBtn.PopIn(done: () => btnFlashJpCollect.Interactable = true);
}
