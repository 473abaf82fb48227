namespace Kavora.Client;

/// <summary>Base of the records that hold what the servers told.</summary>
public abstract class IBaseData
{
    public abstract void Reset();
}
