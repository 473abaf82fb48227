using System.Numerics;

namespace Kavora.Client;

/// <summary>Draws an entry of a long list and is used again for another one when it has left the window.</summary>
public class ReuseItem(Node node) : Component(node)
{
    public Node rectTransform = node;

    /// <summary>The entry shown; -1 for none.</summary>
    public int dataIndex { get; set; } = -1;

    /// <summary>The kind of the entry; -1 for none.</summary>
    public int kindIndex { get; set; } = -1;

    // Edges are counted from the content's anchor. Writing one puts the other axis to 0.
    public float Left
    {
        get => rectTransform.X + rectTransform.Box.X;
        set => rectTransform.Position = new Vector2(value - rectTransform.Box.X, 0);
    }

    public float Right
    {
        get => rectTransform.X + rectTransform.Box.Right;
        set => rectTransform.Position = new Vector2(value - rectTransform.Box.Right, 0);
    }

    public float Top
    {
        get => rectTransform.Y + rectTransform.Box.Top;
        set => rectTransform.Position = new Vector2(0, value - rectTransform.Box.Top);
    }

    public float Bottom
    {
        get => rectTransform.Y + rectTransform.Box.Y;
        set => rectTransform.Position = new Vector2(0, value - rectTransform.Box.Y);
    }

    public void SetAnchors(Vector2 min, Vector2 max)
    {
        rectTransform.AnchorMin = min;
        rectTransform.AnchorMax = max;
    }

    public void SetOffsetVertical(float top, float bottom)
    {
        rectTransform.OffsetMin = rectTransform.OffsetMin with { Y = bottom };
        rectTransform.OffsetMax = rectTransform.OffsetMax with { Y = -top };
    }

    public void SetOffsetHorizontal(float left, float right)
    {
        rectTransform.OffsetMin = rectTransform.OffsetMin with { X = left };
        rectTransform.OffsetMax = rectTransform.OffsetMax with { X = -right };
    }

    public void UpdateSetDataToItem(Action<ReuseItem>? action)
    {
        if (action is null)
        {
            ShowObjectData();
        }
        else
        {
            action(this);
        }
    }

    public void ShowObjectData() => World.Log.Info($"DataIndex : {dataIndex} KindID : {kindIndex}", this);

    public void OnScrollAction(Action<ReuseItem>? action) => action?.Invoke(this);
}
