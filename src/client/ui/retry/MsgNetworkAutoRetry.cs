/*
 * Shows a large panel or a small sign while the client retries, and keeps the panel's texts in the
 * current language. ShowViewZoomIn brings the panel; the button calls ShowViewZoomOut, which goes
 * through HideFirstView and InvokeHideFirstView, each after a delay, until the sign stands in the
 * panel's place. HideView hides both. From creation to destruction the view is registered for
 * language changes.
 */
namespace Kavora.Client;

/// <summary>The view that says that the client is trying again.</summary>
public partial class MsgNetworkAutoRetry(Node node) : Component(node), IInstantLocalizedObject
{
    [Scene] public Node firstView = null!;
    [Scene] public Node nextView = null!;
    public Animator? animator;
    [Scene] public Label MessageText = null!;
    [Scene] public Label ButtonText = null!;
    public string MessageStringKey = "";
    public string ButtonStringKey = "";
    public string ZOOM_IN_ANIMATION_RESOURCE_NAME = "Fx_Share_Menu_Zoom-in";
    public string ZOOM_OUT_ANIMATION_RESOURCE_NAME = "Fx_Share_Menu_Zoom-out";

    private const float SecondsOfZoomOut = .5f;
    /// <summary>
    /// Counted from the end of the zoom-out, so the sign appears .5 + .31 = .81 seconds after the
    /// press.
    /// </summary>
    private const float SecondsToNextView = .31f;

    public void LocalShowView() => ShowViewZoomIn();

    public void ShowViewZoomIn()
    {
        firstView.Active = true;
        nextView.Active = false;
        Play(ZOOM_IN_ANIMATION_RESOURCE_NAME);
    }

    public void ShowViewZoomOut()
    {
        Play(ZOOM_OUT_ANIMATION_RESOURCE_NAME);
        Delay(SecondsOfZoomOut, HideFirstView);
    }

    public void HideFirstView()
    {
        if (animator.Exists())
        {
            animator.Enabled = false;
        }

        Delay(SecondsToNextView, InvokeHideFirstView);
    }

    public void InvokeHideFirstView()
    {
        Node.Scale = new(1);
        firstView.Active = false;
        nextView.Active = true;
    }

    public void HideView()
    {
        firstView.Active = false;
        nextView.Active = false;
        // Without this, a zoom-out still under way would bring the sign up after the view was
        // hidden.
        StopTasks();
    }

    public void ChangeLanguage(Language language)
    {
        MessageText.Text = LanguageManager.GetLanguageText(language, MessageStringKey, LanguageManager.IsSetupComplete, null);
        ButtonText.Text = LanguageManager.GetLanguageText(language, ButtonStringKey, LanguageManager.IsSetupComplete, null);
        // TW and EN have sizes of their own, 48 and 58 against 40 and 50; any other language keeps
        // the sizes that were set last.
        if (language is Language.TW or Language.EN)
        {
            bool wide = language == Language.TW;
            MessageText.Look = MessageText.Look with { Size = wide ? 48 : 40 };
            ButtonText.Look = ButtonText.Look with { Size = wide ? 58 : 50 };
        }
    }

    protected override void OnCreated()
    {
        if (GameTool.IsPortrait)
        {
            firstView.Scale = new(.76f);
        }

        firstView.Active = true;
        nextView.Active = false;
        if (animator.Exists())
        {
            animator.Enabled = true;
            animator.Play(ZOOM_IN_ANIMATION_RESOURCE_NAME, 0);
            // Puts the clip's first pose on the panel now, so that it isn't seen at full size
            // before the zoom begins.
            animator.Evaluate();
        }

        LanguageManager.AddInstantLocalizedObject(this);
    }

    /// <summary>
    /// The manager would otherwise go on calling ChangeLanguage on a destroyed view.
    /// </summary>
    protected override void OnDestroyed() => LanguageManager.RemoveInstantLocalizedObject(this);

    private void Play(string state)
    {
        // The animator is optional: without one the views still change places by the delays.
        if (animator.Exists())
        {
            animator.Play(state, 0);
        }
    }
}
