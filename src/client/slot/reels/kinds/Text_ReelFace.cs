namespace Kavora.Client;

/// <summary>A face that carries a text, for example the coins of a coin symbol. The game writes it.</summary>
public class Text_ReelFace(Node node) : ReelFace(node)
{
    public Label? m_txtShowString;

    /// <summary>Puts the text where the symbol has room for it.</summary>
    public Action<int>? PlaceText { get; init; }

    /// <summary>The text's own place in the drawing order.</summary>
    public Node? canvas;

    public int iCanvasAddOrder = 1;

    public override void Awake()
    {
        base.Awake();
        m_txtShowString ??= Node.Find<Label>();
        canvas ??= m_txtShowString.Exists() ? m_txtShowString.Node : null;
    }

    /// <summary>Keeps a text that is on above its own symbol.</summary>
    public override void SetSortingOrder(int order)
    {
        base.SetSortingOrder(order);
        if (m_txtShowString is { Enabled: true, Destroyed: false } text)
        {
            // A new face can be filled before it wakes up.
            (canvas ??= text.Node).Order = order + iCanvasAddOrder;
        }
    }

    public override void SymbolChanged() => PlaceText?.Invoke(m_iReelFaceSymbol);

    public void Show() => Node.Active = true;

    public void Hide() => Node.Active = false;
}
