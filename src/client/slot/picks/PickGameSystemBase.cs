/*
 * Hands PickGame the pool, the on-screen list and the wave interval with which it runs falling
 * tokens.
 */
namespace Kavora.Client;

/// <summary>The bonus with falling tokens.</summary>
public abstract class PickGameSystemBase(Node node) : PickGame<PickGameDropObjectBase>(node)
{
    [Scene] public PickGameDropObjectPool dropObjectPool = null!;

    /// <summary>
    /// A running wait keeps its old length; a new value counts from the next wave.
    /// </summary>
    public float dropRate = 3;
    public List<PickGameDropObjectBase> outputDropObjects = [];

    protected override PickTokenPool<PickGameDropObjectBase> Pool => dropObjectPool;

    protected override List<PickGameDropObjectBase> Output => outputDropObjects;

    protected override float Rate => dropRate;
}
