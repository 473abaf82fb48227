/*
 * Shows what a chest held and collects it. SetData and then Show open the panel, and
 * OnCollectClick sends the request. CollectOneTimeOfferDaysCallBack takes the answer, settles the
 * amount and sends it round again as offer news, which OnCollectResponse hears as one of the
 * listeners. That starts the flight of coins, with Hide as its callback, and OnHideFinish switches
 * the panel off and tells the popup window. The flags keep a press or a message from counting at
 * the wrong moment.
 */
namespace Kavora.Client;

/// <summary>Shows the coins of an opened chest and collects them from the server.</summary>
public partial class Congratulations : Component
{
    private const string IdleClip = "OneTimeOffer_PanelAnim";
    private const float ShowSeconds = .66f;
    private const float HideSeconds = .53f;
    private const int MostDigits = 10;
    private const int LastDay = OneTimeOfferManager.ChestCount;

    [Scene] public Label priceText = null!;
    [Scene] public Node coinFlyStart = null!;
    [Scene] public Animator antZoom = null!;
    [Scene] public Animator ant02 = null!;

    /// <summary>Shown with the last chest.</summary>
    [Scene] public Label mAllRewardText = null!;
    public OneTimeOfferPopupWindow? mOneTimeOfferPopupWindow;

    private string _shopEventID = "";
    private uint _days;
    private string _coins = "0";
    private NetworkManager? _networkManager;
    private bool _isDestroy;
    private bool _isDisable;
    /// <summary>
    /// True from the sending of the request until its answer; _isCollectSuccess takes over from
    /// then until the panel is switched off. Either one blocks a second request.
    /// </summary>
    private bool _isCollectResponse;
    private bool _isCollectSuccess;
    /// <summary>
    /// True while the panel zooms in or out; presses are ignored during that time.
    /// </summary>
    private bool _isScaling;

    public void SetData(string shopEventID, uint days, string coins) => (_shopEventID, _days, _coins) = (shopEventID, days, coins);

    public void Show()
    {
        _isScaling = true;
        // Switching the node on runs OnEnabled, which writes _coins into the label, so SetData has
        // to be called first.
        Node.Active = true;
        mAllRewardText.Node.Active = _days == LastDay;
        antZoom.Play(antZoom.State, 0);
        this.CallLater(ShowSeconds, OnShowFinish);
    }

    public void OnCollectClick()
    {
        if (_isScaling)
        {
            World.Input.IgnoreClick();
            return;
        }

        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        // The click sound has played by now, but a request that is under way or answered is not
        // sent again.
        if (_isCollectResponse || _isCollectSuccess)
        {
            return;
        }

        _isCollectResponse = true;
        _collect.Interactable = false;
        _networkManager?.SendInterface(
            HttpInterfaceInfo.COLLECT_ONE_TIME_OFFER_DAYS, new Ts.CollectOneTimeOfferRequest { ShopEventID = _shopEventID, Days = _days },
            CollectOneTimeOfferDaysCallBack);
    }

    protected override void OnCreated() => _networkManager = GameManager.Instance?.GetNetworkManager();

    protected override void OnEnabled()
    {
        _isDisable = false;
        _collect.Interactable = true;
        // Listens only while the panel is on; OnDisabled takes the listener off again.
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnCollectResponse);
        priceText.Text = Method.GetLimitMoneyFormat(ServerNumber.Decimal(_coins), MostDigits);
    }

    protected override void OnDisabled()
    {
        _isDisable = true;
        StopListening();
        // Cleared for the next chest, as the same panel serves it, too.
        _isCollectResponse = _isCollectSuccess = false;
    }

    protected override void OnDestroyed() => _isDestroy = true;

    /// <summary>The answer is a new state of the offer and goes to everybody who follows it.</summary>
    private void CollectOneTimeOfferDaysCallBack(RequestResultInfo reply)
    {
        if (ReplyGuard.ReadCredit(reply, Ts.OneTimeOfferResponse.Parser) is not { } offer)
        {
            // The new sign-in tells of the offer, too, and brings the coins with the balance.
            StopListening();
            return;
        }

        // He may have been told of the chest before his last bets.
        _coins = offer.List.FirstOrDefault(chest => chest.Days == _days && ServerNumber.DecimalIn(chest.Coins) > 0)?.Coins ?? _coins;

        // The back key may have closed the panel.
        if (Destroyed || !IsOn)
        {
            // A closed panel has stopped listening, so no coins will fly for this answer and the
            // amount goes to the balance here.
            Balance.Add(ServerNumber.Decimal(_coins), 0);
        }

        // Relabelled as offer news, the reply reaches this panel's own listener and others such as
        // the lobby banner. This must come after _coins is settled, because OnCollectResponse
        // reads it.
        reply.OldResponseCmdInt = (int)Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo;
        reply.HttpStatusCode = System.Net.HttpStatusCode.OK;
        _networkManager!.OnMessage(reply);
    }

    private void OnCollectResponse(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.CongratulationsError, "", () =>
    {
        // Offer news also comes without a request from this panel; then there is nothing to
        // collect.
        if (!_isCollectResponse)
        {
            return;
        }

        _isCollectResponse = false;
        if (_isDisable || _isDestroy)
        {
            World.Log.Error("[OneTimeOffer] Recv OneTimeOfferInfo When Congratulations is Disable or Destroy", this);
            StopListening();
            return;
        }

        // Set before the coins fly, so that a press during the flight sends nothing.
        _isCollectSuccess = true;
        GameManager.Instance?.GetCoinCollectSystem()?.ShowCoin(coinFlyStart.WorldPosition, ServerNumber.Decimal(_coins), Hide);
    });

    private void StopListening()
    {
        if (_networkManager.Exists())
        {
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnCollectResponse);
        }
    }

    private void OnShowFinish()
    {
        _isScaling = false;
        ant02.Enabled = true;
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.Common_SE_Hooray);
    }

    private void Hide()
    {
        // Called back by the coin flight, by which time the panel may be gone.
        if (_isDestroy || !Node.Exists())
        {
            return;
        }

        _isScaling = true;
        antZoom.SetTrigger("Close");
        this.CallLater(HideSeconds, OnHideFinish);
    }

    private void OnHideFinish()
    {
        _isScaling = false;
        // Goes back to the start of the pulse before it is switched off, so the coins do not rest
        // half enlarged.
        ant02.Play(IdleClip, 0);
        ant02.Enabled = false;
        Node.Active = false;
        mOneTimeOfferPopupWindow?.OnCongratulationsClose();
    }
}
