using System.Numerics;

namespace Kavora.Client;

/// <summary>Turns a kept canvas between upright and landscape measures.</summary>
public class DontDestroyCanvas(Node node) : Component(node)
{
    /// <summary>The size that the canvas is laid out for.</summary>
    public Vector2 m_CanvasScaler { get; set; } = node.SizeDelta;

    public void SetPortrait()
    {
        if (m_CanvasScaler.X > m_CanvasScaler.Y)
        {
            Swap();
        }
    }

    public void SetLandscape()
    {
        if (m_CanvasScaler.Y > m_CanvasScaler.X)
        {
            Swap();
        }
    }

    private void Swap()
    {
        m_CanvasScaler = new Vector2(m_CanvasScaler.Y, m_CanvasScaler.X);
        Node.SizeDelta = m_CanvasScaler;
    }
}
