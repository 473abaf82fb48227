namespace Kavora.Client;

/// <summary>What a VIP level adds to free coins, in percent.</summary>
internal static class VipShare
{
    public static uint OfPlayer => Of(PlayerData.Instance.VipLevelInForce);

    public static uint Of(uint level) => GameData.Instance.pb_vipLevelList?.List.FirstOrDefault(row => row.VipLv == level)?.VipGetFreeCoinMulti ?? 0;
}
