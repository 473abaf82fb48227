using System.Numerics;

namespace Kavora.Client;

/// <summary>Lets a sprite's picture run round inside its frame. A new speed counts when the component is enabled again.</summary>
public class ScrollingTexture(Node node) : Component(node)
{
    /// <summary>Whole pictures a second.</summary>
    public Vector2 ScrollSpeed = new(0.5f, 0);
    public Sprite? m_SpriteRenderer;

    private Vector2 _speed;

    protected override void OnEnabled()
    {
        m_SpriteRenderer ??= Node.OwnSprite();
        _speed = ScrollSpeed;
    }

    protected override void OnAnimate()
    {
        if (m_SpriteRenderer.Exists())
        {
            m_SpriteRenderer.Scroll += _speed * World.Delta;
        }
    }
}
