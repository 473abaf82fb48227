/*
 * Shows the coins given for binding Facebook and lets the player collect them. The button is
 * locked until the opening animation is over; a press locks it again, starts the coin flight and
 * confirms the reward to the server. Timed steps then follow: WaitCoinCollect closes the panel,
 * and WaitClose calls actClose, which the owner must have set for the screen to go away.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The coins for binding the account, once.</summary>
public partial class FBBindGift : Component
{
    private const string RewardKey = "ClientBindFBRewardCoins";
    private const float CoinSeconds = 1.5f;

    [Scene] public Animator aniZoom = null!;
    [Scene] public Button btnCollect = null!;

    /// <summary>The coins start to fly here.</summary>
    [Scene] public Node rt1000000Coins = null!;

    public Action? actClose;

    public FBBindGift(Node node)
        : base(node)
    {
        PanelKit.Dim(node);
        var reward = RewardKit.Reward(node, "", "", Btn_Collect);
        reward.Title.Says("facebook_gift");
        reward.Amount.Set(Coins);
        btnCollect = reward.Collect.Says("collect");
        rt1000000Coins = reward.CoinsStart;
        aniZoom = PanelKit.Zoom(node);
    }

    /// <summary>
    /// A missing map, a missing key or a text that is no number gives 0: "1000000" gives 1000000,
    /// "Received" gives 0. The invariant culture keeps the reading the same on every machine.
    /// </summary>
    private static decimal Coins => PlayerData.Instance.playerMapInfo is { } map && map.Body.TryGetValue(RewardKey, out string? text)
        && decimal.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal coins) ? coins : 0;

    public void Btn_Collect()
    {
        if (!btnCollect.Interactable)
        {
            return;
        }

        // Locked before anything is sent, so a second press cannot confirm the reward again.
        btnCollect.Interactable = false;
        SoundSystemCommon.Current?.PlayCommonButtonPress();
        GameManager.Instance?.GetCoinCollectSystem()?.ShowCoin(rt1000000Coins.WorldPosition, Coins, fMaxHeight: .5f);
        var received = new Ts.PlayerMapInfo { Body = { [RewardKey] = "Received" } };
        GameManager.Instance?.GetNetworkManager()?.SendInterface(
            HttpInterfaceInfo.CONFIRM_PLAYER_MAP_INFO, received, null, Ts.EnumRequestCmd.CommandSendPlayerMapInfo);
        // Leaves the coins time to fly before the panel starts to close.
        Delay(CoinSeconds, WaitCoinCollect);
    }

    public void WaitBtnOpen() => btnCollect.Interactable = true;

    public void WaitCoinCollect()
    {
        aniZoom.SetTrigger("Close");
        Delay(PanelKit.CloseSeconds, WaitClose);
    }

    public void WaitClose() => actClose?.Invoke();

    protected override void OnFirstFrame()
    {
        btnCollect.Interactable = false;
        Delay(PanelKit.OpenSeconds, WaitBtnOpen);
    }
}
