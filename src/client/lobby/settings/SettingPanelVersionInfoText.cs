/*
 * Fills the version text with the hotfix version, or the app's own when that is null or empty, on
 * a new line when upright.
 */
namespace Kavora.Client;

public partial class SettingPanelVersionInfoText(Node node) : Component(node)
{
    [Scene] public LocalizedText versionInfoText = null!;

    protected override void OnCreated()
    {
        string version = HotfixManager.VersionInfoText is { Length: > 0 } known ? known : World.Device.AppVersion;
        versionInfoText.SetFormatText([GameTool.IsPortrait ? "\n" + version : version]);
    }
}
