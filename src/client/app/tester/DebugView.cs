/*
 * Shows diagnostic text in the testers' window and connects its buttons. Popup information,
 * localization information and upload results all go through SetDebugText, which replaces the text
 * and starts FitContent to resize the scrolled content. Closing only deactivates the node, so the
 * window can be shown again with its last text.
 */
namespace Kavora.Client;

/// <summary>The testers' window: what is open, what is localized, and the upload of the log.</summary>
public partial class DebugView : Component
{
    private const float MarginUpright = 92;
    private const float MarginWide = 24;

    [Scene] public Button checkMaskDebugLogButton = null!;
    [Scene] public Button checkLocalizedObjectPrefabButton = null!;
    [Scene] public Button uploadLogButton = null!;
    [Scene] public Button closeButton = null!;
    [Scene] public Label debugLogText = null!;
    [Scene] public Node contentRectTransform = null!;

    private Func<string>? _getPopupDebugInfo;

    public void SetDebugText(string? text)
    {
        debugLogText.Text = text ?? "";
        Run(FitContent());
    }

    protected override void OnCreated()
    {
        checkMaskDebugLogButton.AddClick(OnCheckMaskDebugLogButtonClicked);
        checkLocalizedObjectPrefabButton.AddClick(() => SetDebugText(LanguageManager.GetDebugLog()));
        uploadLogButton.AddClick(() => _ = UploadLog());
        closeButton.AddClick(() => Node.Active = false);
    }

    private void OnCheckMaskDebugLogButtonClicked()
    {
        // Looked up on the first click and then kept; while the lookup yields null, each click
        // tries again and the text is cleared.
        _getPopupDebugInfo ??= HotfixManager.Get<Func<string>?>("GameToolTS", "GetPopupDebugInfo");
        SetDebugText(_getPopupDebugInfo?.Invoke());
    }

    private async Task UploadLog()
    {
        SetDebugText("上傳日誌中...");
        string result = await DebugS3Client.Instance.UploadDebugLogAsync("Manual");
        // The window may have been destroyed during the upload, and its label must not be touched
        // then.
        if (this.Exists())
        {
            SetDebugText(result);
        }
    }

    private IEnumerator<Wait> FitContent()
    {
        // The height is measured only at the end of the frame, after the new text has been set.
        yield return Wait.EndOfFrame;
        contentRectTransform.SizeDelta = contentRectTransform.SizeDelta with { Y = debugLogText.PreferredHeight + (GameTool.IsPortrait ? MarginUpright : MarginWide) };
    }
}
