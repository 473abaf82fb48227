namespace Kavora.Client;

/// <summary>What a feature wants to sell, and whom to tell of the outcome.</summary>
public struct IapInfo
{
    /// <summary>An <see cref="Ts.EnumIAPShopType"/>.</summary>
    public int IapShopType;

    /// <summary>The store's name of the package.</summary>
    public string PackageName;
    public uint PackageID;
    public decimal RewardCoin;
    public ulong VipPoint;
    public string[] PackageList;
    public Action? OnSuccess;
    public Action? OnFail;
}
