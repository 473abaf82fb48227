/*
 * Runs the rating question from view to view. Show picks one view and zooms it in, and presses
 * count once it has arrived. An answer to the first question leads on to the rating or the
 * suggestion over the dark that is already there. The panel closes from the rating's button, the
 * close button or the back key, and is handed back to the UI system when the zoom out is done.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Asks whether the player likes the game: who does is sent to the store, who does not to support.</summary>
public partial class SuggestionAndRate : BaseUI
{
    private const int Congratulation = 0;
    private const int Rate = 1;
    private const int Suggestion = 2;

    [Scene] public EasingColorAlpha ecaDark = null!;
    [Scene] public Node rtAniRoot = null!;
    [Scene] public EasingScale esAniRoot = null!;
    [Scene] public Node goCongratulationGroup = null!;
    [Scene] public Node goSuggestionGroup = null!;
    [Scene] public Node goRateGroup = null!;
    [Scene] public Node goDark4WebView = null!;

    /// <summary>
    /// -1 until the first Show, so Record sends nothing for a panel that was never shown.
    /// </summary>
    private int _panelType = -1;
    /// <summary>
    /// True from the end of a zoom in until the first press that claims it.
    /// </summary>
    private bool _canClickBtn;

    public void ShowCongratulation() => Show(Congratulation, true);

    public void ShowSuggestion() => Show(Suggestion, true);

    public void ShowRate() => Show(Rate, true);

    public void ShowSuggestionWithoutChangeDark() => Show(Suggestion, false);

    public void ShowRateWithoutChangeDark() => Show(Rate, false);

    public void Btn_Congratulation_Yes() => GoOn(ShowRateWithoutChangeDark);

    public void Btn_Congratulation_No() => GoOn(ShowSuggestionWithoutChangeDark);

    /// <summary>
    /// Claims nothing and leaves the panel open, so the player can still close it afterwards.
    /// Repeated presses are held back by TawkTo, which ignores them while help is open.
    /// </summary>
    public void Btn_Sure()
    {
        mSoundCommon?.PlayCommonButtonPress();
        Node.Get<TawkTo>()!.ShowTawkTo(goDark4WebView);
    }

    public void Btn_OfCourse()
    {
        Record("2");
        if (Claim())
        {
            ClosePanel();
            mSoundCommon?.PlayCommonButtonPress();
            SuggestionAndRateSystem.Instance.SetRateUsEnd();
            StorePage.Open();
        }
    }

    /// <summary>Closes the panel, as the back key does.</summary>
    public void Btn_Close()
    {
        Record("3");
        if (Claim())
        {
            mSoundCommon?.PlayCommonButtonBack();
            ClosePanel();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AndroidReturnKeyManager.Instance?.AddEvent(Btn_Close);
    }

    protected override void OnDestroyed()
    {
        Record("99");
        AndroidReturnKeyManager.Instance?.RemoveEvent(Btn_Close);
        base.OnDestroyed();
    }

    private void Show(int type, bool darkens)
    {
        _panelType = type;
        goCongratulationGroup.Active = type == Congratulation;
        goRateGroup.Active = type == Rate;
        goSuggestionGroup.Active = type == Suggestion;
        Record("1");
        // Takes no touches while the view grows; Shown gives them back together with the claim.
        rtAniRoot.Touchable = false;
        if (darkens)
        {
            // The first view also fades in the dark. One that follows another leaves it alone, or
            // it would fade in a second time.
            GameTool.SetPanelZoomIn(esAniRoot, ecaDark, Shown);
        }
        else
        {
            GameTool.SetPanelZoomIn(esAniRoot, Shown);
        }

        void Shown() => rtAniRoot.Touchable = _canClickBtn = true;
    }

    private void GoOn(Action next)
    {
        if (Claim())
        {
            // The root shrinks to nothing before the views are swapped, so the next one is not
            // seen at full size before its zoom.
            rtAniRoot.Scale = Vector2.Zero;
            next();
            mSoundCommon?.PlayCommonButtonPress();
        }
    }

    /// <summary>Only the first press counts.</summary>
    private bool Claim()
    {
        // Taken and cleared in one step: the first caller gets true, later ones false until Shown
        // sets it again. This keeps a double press from closing or moving on twice.
        bool claimed = _canClickBtn;
        _canClickBtn = false;
        return claimed;
    }

    private void ClosePanel()
    {
        // The back key is let go at once, not when the zoom out ends, so it no longer reaches a
        // panel that is leaving.
        AndroidReturnKeyManager.Instance?.RemoveEvent(Btn_Close);
        GameTool.SetPanelZoomOut(esAniRoot, ecaDark, () => mUiSystem?.CloseUI(UIControl.SUGGESTION_AND_RATE));
    }

    private void Record(string step)
    {
        // Steps are recorded for the rating view alone; the same presses in the other two send
        // nothing.
        if (_panelType == Rate)
        {
            ActionRecordCenter.SendRecord(12, 18, step);
        }
    }
}
