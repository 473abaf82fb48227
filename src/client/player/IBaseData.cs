namespace Kavora.Client;

/// <summary>Base of the records that hold what the servers told.</summary>
public abstract class IBaseData
{
    public abstract void Reset();

    /// <summary>Does nothing, but scripts may call it: nothing is worked out from the data that would have to be refreshed.</summary>
    public void Update()
    {
    }
}
