/*
 * Builds the reward window that shows the fixed text "77" rather than a sum, and sets
 * pauseBGInGame; closing is left to the inherited OnClickClose.
 */
namespace Kavora.Client;

/// <summary>The feast after the lucky sevens.</summary>
public class Lucky77WinUI : BaseUI
{
    public Lucky77WinUI(Node node)
        : base(node)
    {
        pauseBGInGame = true;
        var reward = RewardKit.Reward(node, "", "", OnClickClose);
        reward.Title.Says("lucky77_title");
        reward.Amount.Text = "77";
        reward.Collect.Says("lucky77_close");
        reward.Collect.Node.Name = "Button_Close";
        antZoom = PanelKit.Zoom(node);
    }
}
