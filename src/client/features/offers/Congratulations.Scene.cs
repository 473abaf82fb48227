/*
 * Lays out the reward panel and its two animators: antZoom opens and closes it, ant02 makes the
 * coins pulse.
 */
namespace Kavora.Client;

public partial class Congratulations
{
    /// <summary>
    /// Ends at the scale it starts from, 1, so the loop has no jump.
    /// </summary>
    private static readonly ClipSet Idle = new(
        "offer-panel", new Clip(IdleClip, 1.8f, true, new Track("", Moves.Scale, (0, 1), (.9f, 1.05f), (1.8f, 1))));

    private readonly Button _collect;

    public Congratulations(Node node)
        : base(node)
    {
        var reward = RewardKit.Reward(node, "", "", OnCollectClick);
        PanelKit.Deepen(node);
        reward.Title.Says("offer_reward");
        _collect = reward.Collect.Says("offer_collect");
        _collect.Node.Name = "Button_Collect";
        priceText = reward.Amount;
        coinFlyStart = reward.CoinsStart;
        // Stays off while the panel zooms in; OnShowFinish switches it on.
        ant02 = new Animator(reward.CoinsStart, Idle, IdleClip) { Enabled = false };
        mAllRewardText = reward.Node.Text("", 0, 0, Looks.Name with { Size = 32 }, fit: 430).Says("offer_all_reward");
        mAllRewardText.Node.OnForm(upright => mAllRewardText.MoveTo(upright ? 360 : 250, upright ? 222 : 240));
        antZoom = PanelKit.Zoom(node);
    }
}
