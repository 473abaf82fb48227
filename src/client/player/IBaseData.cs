namespace Kavora.Client;

/// <summary>Base of the records that hold what the servers told.</summary>
public abstract class IBaseData
{
    public abstract void Reset();

    /// <summary>Refreshes what is worked out from the data; most have nothing of the kind.</summary>
    public void Update()
    {
    }
}
