namespace Kavora.Client.SG;

/// <summary>Names the pool that an object belongs to.</summary>
public sealed class PoolObject(Node node) : Component(node)
{
    public string poolName { get; set; } = "";

    /// <summary>The object waits in the pool.</summary>
    public bool isPooled { get; set; }
}
