/*
 * Runs the offer's popup in two states, chosen by IsEnable: a sale with a clock and a buy button,
 * or the track of chests. SetData draws either one from the manager's Info, first in OnCreated and
 * again when a reply arrives. While a purchase runs, redrawing and closing are held back, and the
 * purchase callbacks catch up on them. When the chest clock ends the popup asks the server for new
 * data; when the sale clock ends it tries to close.
 */
namespace Kavora.Client;

/// <summary>Sells the one-time offer; afterwards it is the track of thirty daily chests.</summary>
public partial class OneTimeOfferPopupWindow : AdPopupWindow
{
    /// <summary>
    /// PLay uses the value as an index into the sound entries, so the numbers must follow the order
    /// in which OneTimeOfferSounds makes them.
    /// </summary>
    public enum Sound
    {
        Open = 0,
    }

    private const float CloseSeconds = .53f;
    private const int BenefitOrder = 1500;

    /// <summary>How much of the track is still covered, by day.</summary>
    private static readonly float[] CutOff =
    [
        1, .96f, .925f, .89f, .854f, .82f, .79f, .77f, .73f, .68f,
        .639f, .615f, .58f, .5585f, .51f, .4665f, .4255f, .402f, .3705f, .353f,
        .3115f, .2645f, .22f, .1945f, .1625f, .1235f, .0885f, .0525f, .0175f, 0,
    ];

    [Scene] public ProgressView mProgress = null!;
    public Chest[] mChests = [];
    [Scene] public CountDown mCountDown = null!;
    [Scene] public Node mBuyGroup = null!;
    [Scene] public CountDown mBuyCountDown = null!;
    [Scene] public Congratulations mCongratulations = null!;
    [Scene] public OneTimeOfferSounds mSoundSystem = null!;
    [Scene] public Chest mChestAOnPayTable = null!;
    [Scene] public Node mOnlyOneChance = null!;
    [Scene] public Label priceText = null!;

    private NetworkManager? _networkManager;
    private OneTimeOfferManager _oneTimeOfferManager = null!;
    private Ts.ShopOneTimeOffer? _offer;
    /// <summary>
    /// True from the call to BuyProduct until one of its callbacks. Meanwhile the popup refuses to
    /// close, to buy again or to redraw.
    /// </summary>
    private bool _iapProcessing;
    /// <summary>
    /// A reply came during the purchase, so OnBuySuccess has to draw it.
    /// </summary>
    private bool _isPendingSetData;
    /// <summary>
    /// The tile SetChest opened last. It stays set after the opening ends, so readers check
    /// IsOpening as well.
    /// </summary>
    private Chest? _openingChest;

    private bool IsCongratulating => mCongratulations is { Destroyed: false, IsOn: true };

    /// <summary>The close button takes no press before the popup has opened.</summary>
    public override void OpenWithoutSound()
    {
        base.OpenWithoutSound();

        // A chest that began to open while the popup waited hidden has been stopped.
        if (OneTimeOfferManager.GetInstance() is { IsChestAvailable: true, Info: { } info } && _openingChest is { IsOpening: false })
        {
            // This leads back to SetChest, which calls Open on the available chest again.
            SetData(info);
        }

        this.CallLater(_zoomInTime + World.Step, () => _close.CarriesOn = true);
    }

    /// <summary>
    /// Pass the manager's current Info: the day, the chest's availability and its time are read
    /// from the manager, not from the argument.
    /// </summary>
    public void SetData(Ts.OneTimeOfferResponse data)
    {
        mBuyGroup.Active = mOnlyOneChance.Active = mBuyCountDown.Node.Active = !data.IsEnable;
        mCountDown.Node.Active = data.IsEnable;
        mChestAOnPayTable.SetStatus(0, data.IsEnable);

        // While the offer is for sale, its list means nothing.
        ShowAmounts(data.IsEnable ? [.. data.List.Where(static chest => chest.Days is >= 1 and <= OneTimeOfferManager.ChestCount)] : []);
        if (data.IsEnable)
        {
            SetChest(data.List, true);
            SetProgress(_oneTimeOfferManager.Progress);
            // The clock was switched on above and is hidden again when a chest can be opened now.
            // Otherwise it counts down to the chest's time.
            if (_oneTimeOfferManager.IsChestAvailable)
            {
                mCountDown.Node.Active = false;
            }
            else
            {
                mCountDown.SetEndTime(_oneTimeOfferManager.ChestAvailableTime);
                mCountDown.OnTimesUp = OnTimesUp;
            }
        }
        else
        {
            SetChest(chests: null, isEnable: false);
            // Day 1 gives 1 - 1 = 0, an empty bar.
            SetProgress(1);
            ShowSale(data);
        }

        mCongratulations.mOneTimeOfferPopupWindow = this;
        // Only the first offer of the list is used. Without one, the earlier offer and price text
        // stay as they are.
        if (_oneTimeOfferManager.ShopInfo is not { List: [var offer, ..] })
        {
            World.Log.Error("[OneTimeOffer] ShopOneTimeOfferList is empty", this);
            return;
        }

        _offer = offer;
        Purchases.Learn(offer.PackageName, offer.Price);
        priceText.Text = IAPManager.GetLocalizedPriceString(offer.PackageName);
    }

    /// <summary>
    /// Day 8 gives 1 - .77 = .23 and day 30 gives 1 - 0 = 1. Day 0, which means no current chest,
    /// is clamped to the entry of day 1.
    /// </summary>
    public void SetProgress(uint day) => mProgress.Part = 1 - CutOff[Math.Clamp((int)day - 1, 0, CutOff.Length - 1)];

    /// <summary>
    /// Also called by code when the offer is over, and the same conditions hold then: a running
    /// purchase, an opening chest or the congratulations keep the popup open.
    /// </summary>
    public void OnCloseClick()
    {
        ActionRecordCenter.CloseCheck(Node, Node.Name, CloseSeconds);
        if (!IgnoresClick() && !_iapProcessing && !(_openingChest is { Destroyed: false, IsOpening: true }) && !IsCongratulating)
        {
            SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
            CloseWithoutSound();
        }
    }

    public void OnBuyClick()
    {
        if (IgnoresClick())
        {
            return;
        }

        // The order matters: the offer and Info must exist before CanBuy and the sale's end can be
        // checked. At the very second of CountdownTime the sale is already over.
        if (_offer is not { } offer)
        {
            World.Log.Error("[OneTimeOffer] ShopOneTimeOfferList is empty", this);
        }
        else if (_oneTimeOfferManager.Info is not { } info)
        {
            World.Log.Error("[OneTimeOffer] OneTimeOfferResponse is empty", this);
        }
        else if (!info.CanBuy)
        {
            World.Log.Warning("[OneTimeOffer] 此商品已不可購買", this);
        }
        else if (ServerClock.Now >= info.CountdownTime)
        {
            World.Log.Warning($"[OneTimeOffer] 可購買的時間已截止. {ServerClock.Now} >= {info.CountdownTime}", this);
        }
        else if (!_iapProcessing)
        {
            // Set before the call, so that a callback arriving during BuyProduct can clear it. Set
            // afterwards, it would stay true and block the popup.
            _iapProcessing = true;
            IAPManager.Instance.BuyProduct(
                Ts.EnumIAPShopType.IapShopOnetimeoffer, offer.PackageName, offer.ID, 0, offer.GetVipPointBaseValue, [.. offer.GetPackageID], OnBuySuccess,
                OnBuyFail);
        }
    }

    public void OnBenefitsClick()
    {
        if (!IgnoresClick() && _offer is { } offer)
        {
            UIControlSystem.Current?.CallTsBenefit(offer.GetVipPointBaseValue, [.. offer.GetPackageID], "Advertisement", BenefitOrder);
        }
    }

    /// <summary>The last chest closes the popup with it.</summary>
    public void OnCongratulationsClose()
    {
        // Neither enabled nor for sale means there is nothing left to show.
        if (_oneTimeOfferManager.Info is { IsEnable: false, CanBuy: false })
        {
            OnCloseClick();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Both fields must be set before SetData, which reads the manager.
        _networkManager = GameManager.Instance?.GetNetworkManager();
        _oneTimeOfferManager = OneTimeOfferManager.GetInstance();
        if (_oneTimeOfferManager.Info is { } info)
        {
            SetData(info);
        }
        else
        {
            World.Log.Error("[OneTimeOffer] OneTimeOfferResponse is empty", this);
        }
    }

    /// <summary>
    /// Paired with OnDisabled, so the popup hears replies only while it is enabled.
    /// </summary>
    protected override void OnEnabled() => _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnRecvOneTimeOfferInfo);

    protected override void OnDisabled()
    {
        if (_networkManager.Exists())
        {
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnRecvOneTimeOfferInfo);
        }
    }

    protected override void OnDestroyed()
    {
        UIControlSystem.Current?.DestroyTsBenefit();
        base.OnDestroyed();
    }

    private void OnRecvOneTimeOfferInfo(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.OneTimeOfferPopupWindowError, "", () =>
    {
        // The data comes from the manager, so its own listener must have taken the reply before
        // this one. During a purchase the reply is only noted here.
        _isPendingSetData = _iapProcessing;
        if (!_iapProcessing && _oneTimeOfferManager.Info is { } info)
        {
            SetData(info);
        }
    });

    private void ShowSale(Ts.OneTimeOfferResponse data)
    {
        mBuyCountDown.Enabled = data.CanBuy;
        if (data.CanBuy)
        {
            mBuyCountDown.SetEndTime(data.CountdownTime);
            mBuyCountDown.OnTimesUp = OnBuyTimesUp;
        }
        else
        {
            mBuyCountDown.text.Text = CountDown.Zero;
        }
    }

    private void SetChest(IReadOnlyList<Ts.OneTimeOffer>? chests, bool isEnable)
    {
        if (chests is null)
        {
            // Without a list each tile is cleared, as the sale has no chests to show.
            Array.ForEach(mChests, tile => tile.SetData(null, isEnable));
            return;
        }

        if (chests.Count < OneTimeOfferManager.ChestCount)
        {
            World.Log.Error("[OneTimeOffer] Pb ChestCount < 30", this);
            return;
        }

        foreach (var chest in chests)
        {
            // A bad day is skipped rather than ending the loop, so the other tiles still get their
            // data.
            if (chest.Days is < 1 or > OneTimeOfferManager.ChestCount)
            {
                World.Log.Error("[OneTimeOffer] Pb ChestDays < 1 OR ChestDays > 30", this);
                continue;
            }

            var tile = mChests[chest.Days - 1];
            tile.mCongratulations = mCongratulations;
            tile.mSoundSystem = mSoundSystem;
            tile.SetData(chest, isEnable);
        }

        // Comes after the loop, so the tile has its data, sounds and congratulations before it
        // opens. Progress 5 opens mChests[4].
        if (_oneTimeOfferManager.IsChestAvailable)
        {
            _openingChest = mChests[_oneTimeOfferManager.Progress - 1];
            _openingChest.Open();
        }
    }

    private void OnTimesUp()
    {
        if (IsCongratulating)
        {
            World.Log.Info("[OneTimeOffer] 防呆，照理不該執行到");
            return;
        }

        World.Log.Info("[OneTimeOffer] Chest Now Available");
        mCountDown.Node.Active = false;
        // The reply passes through the manager's Accept, which can mark the chest Ready, and then
        // reaches OnRecvOneTimeOfferInfo, which redraws the popup.
        _networkManager?.SendInterface(
            HttpInterfaceInfo.GET_ONE_TIME_OFFER_INFO, new Ts.GetOneTimeOfferRequest { ShopEventID = _offer?.ShopEventID ?? "" }, null,
            Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo);
    }

    private void OnBuyTimesUp()
    {
        World.Log.Info("[OneTimeOffer] OneTimeOffer event expire");
        mBuyCountDown.Enabled = false;
        // Written into the shared Info so that it outlasts this call. If a purchase is running,
        // the close below is refused, and OnBuyFail finds the flag and closes then.
        _oneTimeOfferManager.Info!.CanBuy = false;
        OnCloseClick();
    }

    private void OnBuySuccess()
    {
        World.Log.Info("[OneTimeOffer] BuySuccess");
        _iapProcessing = false;
        // If no reply has come yet there is nothing to draw; with the purchase flag down, the next
        // one is drawn on arrival.
        if (_isPendingSetData)
        {
            _isPendingSetData = false;
            SetData(_oneTimeOfferManager.Info!);
        }
    }

    /// <summary>The sale may have ended behind the store's question.</summary>
    private void OnBuyFail()
    {
        // Cleared first, because OnCloseClick refuses while it is set.
        _iapProcessing = false;
        if (_oneTimeOfferManager.Info is { IsEnable: false, CanBuy: false })
        {
            OnCloseClick();
        }
    }
}
