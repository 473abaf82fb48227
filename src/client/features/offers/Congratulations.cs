namespace Kavora.Client;

/// <summary>Shows the coins of an opened chest and collects them from the server.</summary>
public partial class Congratulations : Component
{
    private const string IdleClip = "OneTimeOffer_PanelAnim";
    private const float ShowSeconds = .66f;
    private const float HideSeconds = .53f;
    private const int LastDay = OneTimeOfferManager.ChestCount;

    [Scene] public Label priceText = null!;
    [Scene] public Node coinFlyStart = null!;
    [Scene] public Animator antZoom = null!;
    [Scene] public Animator ant02 = null!;

    /// <summary>Shown with the last chest.</summary>
    [Scene] public Label mAllRewardText = null!;
    public OneTimeOfferPopupWindow? mOneTimeOfferPopupWindow;

    private string mShopEventID = "";
    private uint mDays;
    private string mCoins = "0";
    private NetworkManager? mNetworkManager;
    private bool mIsDestroy;
    private bool mIsDisable;
    private bool mIsCollectResponse;
    private bool mIsCollectSuccess;
    private bool mIsScaling;

    public void SetData(string shopEventID, uint days, string coins) => (mShopEventID, mDays, mCoins) = (shopEventID, days, coins);

    public void Show()
    {
        mIsScaling = true;
        Node.Active = true;
        mAllRewardText.Node.Active = mDays == LastDay;
        antZoom.Play(antZoom.State, 0);
        this.CallLater(ShowSeconds, OnShowFinish);
    }

    public void OnCollectClick()
    {
        if (mIsScaling)
        {
            return;
        }

        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        if (mIsCollectResponse || mIsCollectSuccess)
        {
            return;
        }

        mIsCollectResponse = true;
        var before = GameData.Instance.pb_player;
        mNetworkManager?.SendInterface(
            HttpInterfaceInfo.COLLECT_ONE_TIME_OFFER_DAYS, new Ts.CollectOneTimeOfferRequest { ShopEventID = mShopEventID, Days = mDays },
            reply => CollectOneTimeOfferDaysCallBack(reply, before));
    }

    protected override void OnCreated() => mNetworkManager = GameManager.Instance?.GetNetworkManager();

    protected override void OnEnabled()
    {
        mIsDisable = false;
        mNetworkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnCollectResponse);
        priceText.Text = Method.GetLimitMoneyFormat(ServerNumber.Decimal(mCoins), 3);
    }

    protected override void OnDisabled()
    {
        mIsDisable = true;
        StopListening();
        mIsCollectResponse = mIsCollectSuccess = false;
    }

    protected override void OnDestroyed() => mIsDestroy = true;

    /// <summary>The answer is a new state of the offer and goes to everybody who follows it.</summary>
    private void CollectOneTimeOfferDaysCallBack(RequestResultInfo reply, Ts.Player? before)
    {
        if (ReplyGuard.ReadCredit(reply, Ts.OneTimeOfferResponse.Parser) is null)
        {
            return;
        }

        // The back key has closed the panel, so no coins fly. A player's record that came meanwhile holds them already.
        if ((Destroyed || !IsOn) && ReferenceEquals(before, GameData.Instance.pb_player))
        {
            Balance.Add(ServerNumber.Decimal(mCoins), 0);
        }

        reply.OldResponseCmdInt = (int)Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo;
        reply.HttpStatusCode = System.Net.HttpStatusCode.OK;
        mNetworkManager!.OnMessage(reply);
    }

    private void OnCollectResponse(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.CongratulationsError, "", () =>
    {
        if (!mIsCollectResponse)
        {
            return;
        }

        mIsCollectResponse = false;
        if (mIsDisable || mIsDestroy)
        {
            World.Log.Error("[OneTimeOffer] Recv OneTimeOfferInfo When Congratulations is Disable or Destroy", this);
            StopListening();
            return;
        }

        mIsCollectSuccess = true;
        GameManager.Instance?.GetCoinCollectSystem()?.ShowCoin(coinFlyStart.WorldPosition, ServerNumber.Decimal(mCoins), Hide);
    });

    private void StopListening()
    {
        if (mNetworkManager.Exists())
        {
            mNetworkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnCollectResponse);
        }
    }

    private void OnShowFinish()
    {
        mIsScaling = false;
        ant02.Enabled = true;
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.Common_SE_Hooray);
    }

    private void Hide()
    {
        if (mIsDestroy || !Node.Exists())
        {
            return;
        }

        mIsScaling = true;
        antZoom.SetTrigger("Close");
        this.CallLater(HideSeconds, OnHideFinish);
    }

    private void OnHideFinish()
    {
        mIsScaling = false;
        ant02.Play(IdleClip, 0);
        ant02.Enabled = false;
        Node.Active = false;
        mOneTimeOfferPopupWindow?.OnCongratulationsClose();
    }
}
