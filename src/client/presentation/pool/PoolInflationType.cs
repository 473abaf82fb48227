namespace Kavora.Client.SG;

/// <summary>How a pool grows: by one, or by as many as there are.</summary>
public enum PoolInflationType
{
    INCREMENT = 0,
    DOUBLE = 1,
}
