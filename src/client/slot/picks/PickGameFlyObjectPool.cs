/*
 * Pools rising tokens, which do not keep their world place when returned.
 */
namespace Kavora.Client;

public class PickGameFlyObjectPool(Node node) : PickTokenPool<PickGameFlyObjectBase>(node)
{
    protected override bool KeepsWorldPlace => false;
}
