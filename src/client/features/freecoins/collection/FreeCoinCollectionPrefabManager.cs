namespace Kavora.Client;

/// <summary>The list of free coins. It is complete once it is placed and the scripts have reported that their data are up to date.</summary>
public partial class FreeCoinCollectionPrefabManager(UIControlSystem system) : KeyedUIManager(system, "FreeCoinCollection", "FreeCoinCollection")
{
    private bool mDataDone;
    private bool mAssetDone;
    private bool mInstantiate;

    public override void CallPrefab(UIControl type, Action? onComplete)
    {
        mAssetDone = false;
        base.CallPrefab(type, onComplete);
        mDataDone = false;
        HotfixManager.Find<Action<Action>>("VIPData", "VIPData.Instance.InvokeWhenUpdatedCs")?.Invoke(OnRecvFreeCoinMap);
    }

    protected override void OnInstantiate(Node screen)
    {
        mAssetDone = true;
        TryAllDone();
    }

    private void OnRecvFreeCoinMap()
    {
        if (!mIsDestroy && !mInstantiate)
        {
            mDataDone = true;
            TryAllDone();
        }
    }

    private void TryAllDone()
    {
        if (mDataDone && mAssetDone && !mInstantiate && !mIsDestroy && PopupInfo?.SceneObject?.Get<FreeCoinCollectionUI>() is { } view)
        {
            mInstantiate = true;
            view.UpdateUI();
        }
    }
}
