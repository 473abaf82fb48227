/*
 * Pools falling tokens, which keep their world place when they are returned.
 */
namespace Kavora.Client;

public class PickGameDropObjectPool(Node node) : PickTokenPool<PickGameDropObjectBase>(node)
{
    protected override bool KeepsWorldPlace => true;
}
