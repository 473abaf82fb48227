/*
 * Initialises content delivery and then, if loadRemoteCatalog is set, asks for the remote catalog.
 * WaitLoadCatalog is a coroutine that looks once a frame whether the callbacks have set their
 * flags; without a remote catalog it calls the success callback itself, so both ways end in the
 * same loop.
 */
namespace Kavora.Client;

/// <summary>Brings content up for a scene that is started by itself.</summary>
public class QuickLoadCatalog(Node node) : Component(node)
{
    public bool loadRemoteCatalog;

    /// <summary>Read by nobody.</summary>
    public string remoteBucketURL = "";

    private bool _isLoadRemoteCatalogCompleted;
    private bool _isLoadRemoteCatalogFailed;

    public IEnumerator<Wait> WaitLoadCatalog()
    {
        var initialisation = ContentDelivery.InitializeAsync();
        while (!initialisation.IsDone)
        {
            yield return Wait.Frame;
        }

        if (loadRemoteCatalog)
        {
            AddressableSystem.Instance!.LoadRemoteCatalog(OnLoadRemoteCatalogCompleted, OnLoadRemoteCatalogFailed);
        }
        else
        {
            OnLoadRemoteCatalogCompleted();
        }

        while (!IsLoadRemoteCatalogCompleted())
        {
            yield return Wait.Frame;
        }

        // A failure is only logged. The coroutine ends normally, and whoever waits for it goes on.
        if (_isLoadRemoteCatalogFailed)
        {
            World.Log.Error("[QuickLoadCatalog] Load remote catalog failed!", this);
        }
    }

    public bool IsLoadRemoteCatalogCompleted() => _isLoadRemoteCatalogCompleted;

    public void OnLoadRemoteCatalogCompleted() => _isLoadRemoteCatalogCompleted = true;

    public void OnLoadRemoteCatalogFailed()
    {
        // Completed means answered, not succeeded: without this the loop in WaitLoadCatalog would
        // never end after a failure.
        _isLoadRemoteCatalogCompleted = true;
        _isLoadRemoteCatalogFailed = true;
    }
}
