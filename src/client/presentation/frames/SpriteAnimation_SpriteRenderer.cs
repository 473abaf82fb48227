/*
 * Puts the current picture on the object's own sprite after each step, and can give the object a
 * sorting order when it is created.
 */
namespace Kavora.Client;

public sealed class SpriteAnimation_SpriteRenderer(Node node) : SpriteAnimation_Base(node)
{
    private const int KeepOrder = -1;

    private Sprite? _sprite;
    private int _sortingOrder = KeepOrder;

    /// <summary>The sprite on the same object.</summary>
    public Sprite m_SpRenderer => _sprite ??= Node.OwnSprite();

    /// <summary>Takes effect when the object is created.</summary>
    public void SetSortingOrder(int sorting) => _sortingOrder = sorting;

    public override void ChangeSp()
    {
        base.ChangeSp();
        m_SpRenderer.Picture = Current;
    }

    protected override void OnCreated()
    {
        // Where -1 is stored, the object's order is left as it is.
        if (_sortingOrder != KeepOrder)
        {
            Node.Order = _sortingOrder;
        }

        base.OnCreated();
    }
}
