/*
 * Keeps the latest server replies about the one-time offer and works out which daily chest is
 * current. The constructor, run by the first GetInstance call, listens for two replies; one that
 * can't be parsed is logged and leaves the stored state as it was. An offer reply goes on to
 * Accept, which sets Info and the chest properties together. The popup reads its state from here,
 * not from the reply.
 */
namespace Kavora.Client;

/// <summary>The offer that comes once: what the server says about its package, its sale and its thirty daily chests.</summary>
public partial class OneTimeOfferManager
{
    public const int ChestCount = 30;

    /// <summary>
    /// Accept looks for these two statuses; a chest with another one is passed over.
    /// </summary>
    private const uint Waiting = 1;
    private const uint Ready = 2;

    private static OneTimeOfferManager? _instance;

    private readonly NetworkManager? _link = GameManager.Instance?.GetNetworkManager();

    private OneTimeOfferManager()
    {
        _link?.AddEventListener(Ts.EnumRequestCmd.CommandSendShopOneTimeOfferList, OnRecvShopOneTimeOffer);
        _link?.AddEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnRecvOneTimeOfferInfo);
    }

    public Ts.ShopOneTimeOfferList? ShopInfo { get; private set; }

    /// <summary>
    /// The popup shares this object and clears CanBuy in it when the sale's time runs out.
    /// </summary>
    public Ts.OneTimeOfferResponse? Info { get; private set; }

    /// <summary>The offer was bought and its chests open day by day.</summary>
    public bool IsEnable { get; private set; }

    public bool IsChestAvailable { get; private set; }

    /// <summary>On the server's clock.</summary>
    public long ChestAvailableTime { get; private set; }

    /// <summary>Day of the current chest, 0 without one.</summary>
    public uint Progress { get; private set; }

    public static OneTimeOfferManager GetInstance() => _instance ??= new OneTimeOfferManager();

    public void OnRecvShopOneTimeOffer(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.OneTimeOfferManagerError, "OnRecvShopOneTimeOffer: ", () =>
        {
            if (Parse(result, Ts.ShopOneTimeOfferList.Parser) is { } list)
            {
                App.World.Log.Info($"[OneTimeOffer] RecvShopInfo: {list}");
                ShopInfo = list;
            }
        });

    public void OnRecvOneTimeOfferInfo(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.OneTimeOfferManagerError, "OnRecvOneTimeOfferInfo: ", () =>
        {
            if (Parse(result, Ts.OneTimeOfferResponse.Parser) is { } info)
            {
                App.World.Log.Info($"[OneTimeOffer] RecvInfo: {info}");
                Accept(info);
            }
        });

    private static T? Parse<T>(RequestResultInfo result, Google.Protobuf.MessageParser<T> parser)
        where T : class, Google.Protobuf.IMessage<T>
    {
        try
        {
            return result.Read(parser);
        }
        catch (Exception error)
        {
            App.World.Log.Error($"[OneTimeOffer] ParseFrom\n{error}");
            return null;
        }
    }

    private void Accept(Ts.OneTimeOfferResponse info)
    {
        // A short list is refused before anything is assigned, so the earlier state stays whole.
        // The list isn't read while the offer is not enabled, so its length doesn't matter then.
        if (info.IsEnable && info.List.Count < ChestCount)
        {
            App.World.Log.Error("[OneTimeOffer] Pb Chest isEmpty or < 30");
            return;
        }

        Info = info;
        IsEnable = info.IsEnable;
        // Reset first, because the return below leaves these values standing when no chest is
        // current.
        IsChestAvailable = false;
        ChestAvailableTime = 0;
        Progress = 0;
        // MinBy gives null when the filter leaves nothing. If days 1 to 4 have other statuses and
        // the rest are Waiting, day 5 is current.
        if (!IsEnable || info.List.Where(static chest => chest.Status is Waiting or Ready).MinBy(static chest => chest.Days) is not { } current)
        {
            return;
        }

        // With CountdownTime 1000 the chest turns Ready once the clock reads 1000. The change is
        // made inside Info, so the popup's tile receives Ready too.
        if (current.Status == Waiting && ServerClock.Now >= current.CountdownTime)
        {
            current.Status = Ready;
        }

        IsChestAvailable = current.Status == Ready;
        ChestAvailableTime = current.CountdownTime;
        Progress = current.Days;
    }
}
