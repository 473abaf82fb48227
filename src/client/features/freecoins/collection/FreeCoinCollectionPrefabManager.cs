namespace Kavora.Client;

/// <summary>The list of free coins. It is complete once it is placed and the scripts have reported that their data are up to date.</summary>
public partial class FreeCoinCollectionPrefabManager(UIControlSystem system) : KeyedUIManager(system, "FreeCoinCollection", "FreeCoinCollection")
{
    private bool _dataDone;
    private bool _assetDone;
    private bool _instantiate;

    public override void CallPrefab(UIControl type, Action? onComplete)
    {
        _assetDone = false;
        base.CallPrefab(type, onComplete);
        _dataDone = false;
        HotfixManager.Find<Action<Action>>("VIPData", "VIPData.Instance.InvokeWhenUpdatedCs")?.Invoke(OnRecvFreeCoinMap);
    }

    protected override void OnInstantiate(Node screen)
    {
        _assetDone = true;
        TryAllDone();
    }

    private void OnRecvFreeCoinMap()
    {
        if (!mIsDestroy && !_instantiate)
        {
            _dataDone = true;
            TryAllDone();
        }
    }

    private void TryAllDone()
    {
        if (_dataDone && _assetDone && !_instantiate && !mIsDestroy && PopupInfo?.SceneObject?.Get<FreeCoinCollectionUI>() is { } view)
        {
            _instantiate = true;
            view.UpdateUI();
        }
    }
}
