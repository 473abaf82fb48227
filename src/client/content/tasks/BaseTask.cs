namespace Kavora.Client;

/// <summary>The first step of every asset task: how much is still to be downloaded.</summary>
public abstract class BaseTask
{
    protected OperationStatus mStatus { get; set; }

    /// <summary>Bytes that the key still needs on this machine; 0 means none, or not asked yet.</summary>
    public long FileSize { get; protected set; }

    protected IEnumerator<Wait> GetDownloadSize(string key)
    {
        if (FileSize != 0)
        {
            mStatus = OperationStatus.Succeeded;
            yield break;
        }

        yield return Wait.For(AddressableSystem.GetDownloadSizeUntilSuccessByKey(key, OnSize));
    }

    private void OnSize(AssetOperation<long> query)
    {
        mStatus = query.Status;
        FileSize = query.Result;
        query.Release();
    }
}
