/*
 * Shows the state of the one-time offer in the banner strip and keeps it up to date. InitUI reads
 * the offer from OneTimeOfferManager, picks one of four looks and sets it through SetUI, then
 * ShowNextChest chooses between the collect tag and the clock. Its first successful run also
 * subscribes to offer news, and each message runs it again. TimesUp does the same when the sale
 * runs out, so InitUI has to bear being repeated.
 */
namespace Kavora.Client;

/// <summary>The one-time offer in the lobby's banner strip: for sale, running, expired or all collected.</summary>
public partial class OneTimeOfferBanner : BannerUI
{
    private const string Sale = "01";
    private const string Chests = "02";

    [Scene] public Figure spine1 = null!;
    [Scene] public Animator animator1 = null!;
    [Scene] public Node uiGroup1 = null!;
    [Scene] public Node uiGroup2 = null!;
    [Scene] public Node buy = null!;
    [Scene] public CountDown countDown = null!;
    [Scene] public Node collect = null!;
    [Scene] public Node allGot = null!;
    [Scene] public Node expired = null!;

    private NetworkManager? _networkManager;
    private bool _listen;
    private StepTask? _waitAnimatorActive;

    private static Ts.OneTimeOfferResponse? Info => OneTimeOfferManager.GetInstance().Info;

    public override void InitUI()
    {
        if (Info is not { } info)
        {
            World.Log.Error("[OneTimeOffer] OneTimeOfferResponse is empty", this);
            return;
        }

        // The first match wins: an offer that is enabled shows its chests even if CanBuy is true
        // as well. What is neither enabled, for sale nor all collected counts as expired.
        switch (info)
        {
            case { IsEnable: true }:
                SetUI(Chests, coA: true, bA: false, cnE: false, expA: false, gotA: false, 0);
                break;
            case { CanBuy: true }:
                SetUI(Sale, coA: false, bA: true, cnE: true, expA: false, gotA: false, info.CountdownTime);
                break;
            case { AllGot: true }:
                SetUI(Chests, coA: true, bA: false, cnE: false, expA: false, gotA: true, 0);
                break;
            default:
                SetUI(Sale, coA: false, bA: true, cnE: false, expA: true, gotA: false, 0);
                break;
        }

        ShowNextChest();
        // InitUI runs many times but must subscribe once, or one message would redraw the banner
        // several times.
        if (!_listen)
        {
            _listen = true;
            _networkManager = GameManager.Instance?.GetNetworkManager();
            _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnRecvOneTimeOfferInfo);
        }
    }

    protected override void OnDestroyed()
    {
        CoroutineRunner.Stop(_waitAnimatorActive);
        if (_listen && _networkManager.Exists())
        {
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, OnRecvOneTimeOfferInfo);
        }

        _listen = false;
    }

    private void SetUI(string aniName, bool coA, bool bA, bool cnE, bool expA, bool gotA, long time)
    {
        bool isSale = aniName == Sale;
        spine1.ToRest();
        spine1.Play(aniName, true);
        PlayWhenShown(isSale ? "OneTimeOffer_Banner_01" : "OneTimeOffer_Banner_02");
        uiGroup1.Active = isSale;
        uiGroup2.Active = !isSale;
        collect.Active = coA;
        buy.Active = countDown.Node.Active = bA;
        if (bA)
        {
            // A clock that is not enabled no longer counts or calls its handler; the expired look
            // shows a fixed 00:00:00 instead.
            countDown.Enabled = _left.Active = cnE;
            if (cnE)
            {
                countDown.SetEndTime(time);
                countDown.OnTimesUp = TimesUp;
            }
            else
            {
                countDown.text.Text = CountDown.Zero;
            }
        }

        expired.Active = expA;
        allGot.Active = gotA;
        // An expired or fully collected offer has nothing left to open.
        CanPopup = !(expA || gotA);
    }

    /// <summary>The collect label counts down until there is something to collect.</summary>
    private void ShowNextChest()
    {
        var offer = OneTimeOfferManager.GetInstance();
        _ready.Active = offer.IsChestAvailable;
        // Off when a chest is ready, and also when the offer is not enabled.
        _next.Node.Active = offer is { IsEnable: true, IsChestAvailable: false };
        _next.SetEndTime(offer.ChestAvailableTime);
        // Hiding the clock's node also ends the calls that CountDown would otherwise make on every
        // frame.
        _next.OnTimesUp = () => (_ready.Active, _next.Node.Active) = (true, false);
    }

    private void PlayWhenShown(string state)
    {
        // Drops an earlier wait, which could otherwise play its old state over the new one.
        CoroutineRunner.Stop(_waitAnimatorActive);
        _waitAnimatorActive = null;
        if (animator1.Node.IsShown)
        {
            animator1.Play(state);
        }
        else
        {
            // Run by CoroutineRunner and not by the banner itself, hence the explicit stop in
            // OnDestroyed.
            _waitAnimatorActive = CoroutineRunner.Run(WaitShown(state));
        }
    }

    private IEnumerator<Wait> WaitShown(string state)
    {
        // Also ends when the animator is gone, so the wait cannot go on for ever; the check below
        // then skips the clip.
        yield return Wait.Until(() => !animator1.Exists() || animator1.Node.IsShown);
        if (animator1.Exists())
        {
            animator1.Play(state);
        }
    }

    private void OnRecvOneTimeOfferInfo(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.OneTimeOfferBannerError, "", InitUI);

    private void TimesUp()
    {
        World.Log.Info("[OneTimeOffer] OneTimeOffer event expire");
        countDown.Enabled = false;
        countDown.text.Text = CountDown.Zero;
        expired.Active = true;
        // Must come before InitUI: with CanBuy still true the sale look would start the finished
        // clock again, and TimesUp would be called once more.
        Info!.CanBuy = false;
        InitUI();
    }
}
