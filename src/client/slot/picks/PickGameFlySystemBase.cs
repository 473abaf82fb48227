/*
 * Hands PickGame the pool, the on-screen list and the wave interval with which it runs rising
 * tokens.
 */
namespace Kavora.Client;

/// <summary>The bonus with rising tokens.</summary>
public abstract class PickGameFlySystemBase(Node node) : PickGame<PickGameFlyObjectBase>(node)
{
    [Scene] public PickGameFlyObjectPool flyObjectPool = null!;

    /// <summary>
    /// Read again as each wave is scheduled, so a change counts from the next one.
    /// </summary>
    public float flyRate = 3;
    public List<PickGameFlyObjectBase> outputFlyObjects = [];

    protected override PickTokenPool<PickGameFlyObjectBase> Pool => flyObjectPool;

    protected override List<PickGameFlyObjectBase> Output => outputFlyObjects;

    protected override float Rate => flyRate;
}
