namespace Kavora.Client;

/// <summary>The cash-back item's icon in a machine. When its time is up it asks whether another item follows.</summary>
public partial class CashBackItemInGame : Component
{
    private const float CheckDelay = 3;
    private const uint Hundredths = 100;

    [Scene] public UICountDown cashBackUICountDown = null!;
    [Scene] public CashBackInGameHint cashBackHint = null!;
    public Label? txt_CountDown;
    public Label? txt_Reward;
    public Label? txt_Rate;

    private NetworkManager? mNetworkManager;
    private CashBackItemManager mCashBackItemManager = null!;
    private bool haveSetToTimeUp;
    private bool haveCheckIfHaveNext;
    private long endTime;

    public void OnClick()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        cashBackHint.ToggleHint();
    }

    protected override void OnCreated()
    {
        mNetworkManager = GameManager.Instance?.GetNetworkManager();
        mCashBackItemManager = CashBackItemManager.Instance();
    }

    protected override void OnFirstFrame()
    {
        SetDataToAllUI(mCashBackItemManager.GetNowCashBackInfo());
        mNetworkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvCashBackItemInfo);
        haveSetToTimeUp = haveCheckIfHaveNext = false;
    }

    protected override void OnFrame()
    {
        if (mCashBackItemManager.GetPlayerItemStatus() is null)
        {
            return;
        }

        if (mCashBackItemManager.GetCashBackItemRemainingTime() < 1)
        {
            EndCount();
            return;
        }

        cashBackUICountDown.Enabled = true;
        long expires = mCashBackItemManager.GetCashBackBackExpireTime();
        if (expires != endTime)
        {
            endTime = expires;
            cashBackUICountDown.SetEndTime(expires);
        }
    }

    protected override void OnDestroyed()
    {
        if (mNetworkManager.Exists())
        {
            mNetworkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvCashBackItemInfo);
            mNetworkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvSendCheckPlayerItemStatus);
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
        if (!haveSetToTimeUp)
        {
            haveSetToTimeUp = true;
            cashBackUICountDown.SetTimesUpText();
        }

        if (!haveCheckIfHaveNext)
        {
            haveCheckIfHaveNext = true;
            Run(CheckNext());
        }
    }

    private void SetDataToAllUI(Ts.PlayerItemCashBackInfo? info)
    {
        Write(txt_Reward, CashBackText.Reward(info?.BackCoins));
        CashBackIconKit.ShowLimit(_limit, info?.BackLimit);
        Write(txt_Rate, CashBackText.Rate((info?.BackRate ?? 0) / Hundredths));
    }

    private IEnumerator<Wait> CheckNext()
    {
        yield return CheckDelay;
        mNetworkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvSendCheckPlayerItemStatus);
        mNetworkManager?.SendInterface(HttpInterfaceInfo.CHECK_PLAYER_ITEM_STATUS, null, null, Ts.EnumRequestCmd.CommandSendPlayerItemStatus);
    }

    private void OnRecvCashBackItemInfo(RequestResultInfo result) => ReplyGuard.Take(
        ClientErrorModuleEnum.CashBackItemInGameError, "OnRecvCashBackItemInfo error:", () => SetDataToAllUI(mCashBackItemManager.GetNowCashBackInfo()));

    private void OnRecvSendCheckPlayerItemStatus(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.CashBackItemInGameError, "OnRecvSendCheckPlayerItemStatus error:", () =>
        {
            mNetworkManager!.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvSendCheckPlayerItemStatus);
            if (mCashBackItemManager.GetCashBackItemRemainingTime() < 1)
            {
                Node.Destroy();
                return;
            }

            SetDataToAllUI(mCashBackItemManager.GetNowCashBackInfo());
            haveSetToTimeUp = haveCheckIfHaveNext = false;
        });
}
