/*
 * Shows the reward, rate and remaining time of the item that CashBackItemManager holds. OnFrame
 * polls that manager: while time remains it keeps the countdown on the current end time, otherwise
 * EndCount writes the time's-up text and starts CheckNext. After a pause CheckNext asks the server
 * for the player's items, and the reply either destroys the node or clears both flags, so that the
 * cycle starts again.
 */
namespace Kavora.Client;

/// <summary>The cash-back item's icon in a machine. When its time is up it asks whether another item follows.</summary>
public partial class CashBackItemInGame : Component
{
    private const float CheckDelay = 3;
    private const uint Hundredths = 100;

    [Scene] public UICountDown cashBackUICountDown = null!;
    [Scene] public CashBackInGameHint cashBackHint = null!;
    public Label? txt_Reward;
    public Label? txt_Rate;

    private NetworkManager? _networkManager;
    private CashBackItemManager _cashBackItemManager = null!;
    /// <summary>
    /// OnFrame calls EndCount in every frame after the end; these two flags let its text and its
    /// server check happen once per item.
    /// </summary>
    private bool _haveSetToTimeUp;
    private bool _haveCheckIfHaveNext;
    /// <summary>
    /// The end time last handed to the countdown, so that SetEndTime runs only when the manager's
    /// value changes.
    /// </summary>
    private long _endTime;

    public void OnClick()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        cashBackHint.ToggleHint();
    }

    protected override void OnCreated()
    {
        _networkManager = GameManager.Instance?.GetNetworkManager();
        _cashBackItemManager = CashBackItemManager.Instance();
    }

    protected override void OnFirstFrame()
    {
        SetDataToAllUI(_cashBackItemManager.GetNowCashBackInfo());
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvCashBackItemInfo);
        _haveSetToTimeUp = _haveCheckIfHaveNext = false;
    }

    protected override void OnFrame()
    {
        // Without a record the expire time is 0, so the item would count as over and the check for
        // a next one would start too early.
        if (_cashBackItemManager.GetPlayerItemStatus() is null)
        {
            return;
        }

        if (_cashBackItemManager.GetCashBackItemRemainingTime() < 1)
        {
            EndCount();
            return;
        }

        cashBackUICountDown.Enabled = true;
        long expires = _cashBackItemManager.GetCashBackBackExpireTime();
        if (expires != _endTime)
        {
            _endTime = expires;
            cashBackUICountDown.SetEndTime(expires);
        }
    }

    protected override void OnDestroyed()
    {
        if (_networkManager.Exists())
        {
            // The second listener exists only while a check is under way; an icon destroyed before
            // the reply must drop it too.
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvCashBackItemInfo);
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvSendCheckPlayerItemStatus);
        }
    }

    private static void Write(Label? label, string text)
    {
        if (label.Exists() && label.Text != text)
        {
            label.Text = text;
        }
    }

    private void EndCount()
    {
        cashBackUICountDown.Enabled = false;
        if (!_haveSetToTimeUp)
        {
            _haveSetToTimeUp = true;
            cashBackUICountDown.SetTimesUpText();
        }

        if (!_haveCheckIfHaveNext)
        {
            _haveCheckIfHaveNext = true;
            Run(CheckNext());
        }
    }

    private void SetDataToAllUI(Ts.PlayerItemCashBackInfo? info)
    {
        Write(txt_Reward, CashBackText.Reward(info?.BackCoins));
        // BackRate is in hundredths of a percent and the integer division drops the rest: 1250
        // becomes 12%, no item becomes 0%.
        Write(txt_Rate, CashBackText.Rate((info?.BackRate ?? 0) / Hundredths));
    }

    private IEnumerator<Wait> CheckNext()
    {
        yield return CheckDelay;
        // Added only after the pause, so a status reply that comes earlier refreshes the texts but
        // does not decide whether the icon stays.
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvSendCheckPlayerItemStatus);
        _networkManager?.SendInterface(
            HttpInterfaceInfo.CHECK_PLAYER_ITEM_STATUS, rDataMessage: null, rCallBack: null, Ts.EnumRequestCmd.CommandSendPlayerItemStatus);
    }

    /// <summary>
    /// The reply is not parsed here; the manager listens to the same command and keeps the record
    /// that this reads.
    /// </summary>
    private void OnRecvCashBackItemInfo(RequestResultInfo result) => ReplyGuard.Take(
        ClientErrorModuleEnum.CashBackItemInGameError, "OnRecvCashBackItemInfo error:", () => SetDataToAllUI(_cashBackItemManager.GetNowCashBackInfo()));

    private void OnRecvSendCheckPlayerItemStatus(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.CashBackItemInGameError, "OnRecvSendCheckPlayerItemStatus error:", () =>
        {
            // Removed first, so that one check leads to one decision and later status replies
            // cannot destroy the icon.
            _networkManager!.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvSendCheckPlayerItemStatus);
            if (_cashBackItemManager.GetCashBackItemRemainingTime() < 1)
            {
                Node.Destroy();
                return;
            }

            SetDataToAllUI(_cashBackItemManager.GetNowCashBackInfo());
            _haveSetToTimeUp = _haveCheckIfHaveNext = false;
        });
}
