namespace Kavora.Client;

/// <summary>Base of the records that hold what the servers told.</summary>
public abstract class IBaseData
{
    public abstract void Reset();

    /// <summary>Scripts may call it. Nothing is worked out from the data that would have to be refreshed.</summary>
    public void Update()
    {
    }
}
