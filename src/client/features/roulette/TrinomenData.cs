namespace Kavora.Client;

/// <summary>What the free-coin games sell: packages that the server fixes for the player's level.</summary>
public sealed class TrinomenData
{
    private static readonly uint[] ShopItems = [50299, 50499, 50599, 50799, 50999, 51199];

    private static TrinomenData? _instance;

    private bool _alreadyListen;

    public static TrinomenData Instance => _instance ??= new TrinomenData();

    /// <summary>The list last received.</summary>
    public Ts.ShopLevelRangeList? ShopLevelRangeList { get; set; }

    /// <summary>Listens for the list of packages. The scripts call this at each sign-in, before the list comes.</summary>
    public void ListenToLoginData()
    {
        FreeCoinRequest.Listen(FreeCoinRequest.AddWhatNobodyPlays);
        if (!_alreadyListen && NetworkManager.Ins is { Destroyed: false } link)
        {
            _alreadyListen = true;
            link.AddEventListener(Ts.EnumRequestCmd.CommandSendShopLevelRangeList, OnReceiveLoginData);
        }
    }

    public void OnReceiveLoginData(RequestResultInfo reply)
    {
        _alreadyListen = false;
        NetworkManager.Ins!.RemoveEventListener(Ts.EnumRequestCmd.CommandSendShopLevelRangeList, OnReceiveLoginData);
        ReplyGuard.Take(ClientErrorModuleEnum.TrinomenDataError, "", () =>
        {
            ShopLevelRangeList = reply.Read(Ts.ShopLevelRangeList.Parser);
            foreach (var package in ShopLevelRangeList.List)
            {
                Purchases.Learn(package.PackageName, package.Price);
            }

            App.World.Log.Info($"[DEBUG] ShopLevelRangeList: {ShopLevelRangeList}");
            ActionRecordCenter.SendRecord(
                Ts.EnumClientActionRecordClassType.ClassLogin, (uint)Ts.EnumClientActionRecordActionLogin.ActionLoginLoginScene, "7", "4");
        });
    }

    /// <summary>The VIP points of a package follow the player's VIP level, so the offer that comes with a result holds over the one of the sign-in.</summary>
    public void Renew(Ts.ShopLevelRange? offer)
    {
        if (ShopLevelRangeList?.List.FirstOrDefault(package => package.ID == offer?.ID) is { } kept)
        {
            kept.IncreaseVipPoints = offer!.IncreaseVipPoints;
        }
    }

    /// <summary>The package of the wheels.</summary>
    public Ts.ShopLevelRange? GetShopLevelRange() => ShopLevelRangeList?.List.FirstOrDefault(static package => ShopItems.Contains(package.ID));
}
