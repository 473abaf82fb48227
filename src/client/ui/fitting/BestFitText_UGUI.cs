namespace Kavora.Client;

/// <summary>Finds the largest size at which a text stays inside its box.</summary>
public class BestFitText_UGUI(Node node) : Component(node)
{
    private const int Largest = 300;

    public bool m_bBestFit;
    public int m_iMaxSize;
    public int m_iMinSize;

    /// <summary>One line that must fit by its width; else only the height counts.</summary>
    public bool m_bHorizontalOverflow;

    private Label? _label;
    private float _preHeight;
    private float _preWidth;

    /// <summary>The text to fit; where none is set, that of the same object.</summary>
    public Label m_Text
    {
        get => _label ??= Node.OwnLabel();
        set => _label = value;
    }

    private int Size
    {
        get => (int)m_Text.Look.Size;
        set => m_Text.Look = m_Text.Look with { Size = value };
    }

    public void Init()
    {
        _preHeight = 0;
        BestFitFont(true);
    }

    /// <summary>Finds the size. Without force it does so only when the text or its box has changed.</summary>
    public void BestFitFont(bool force)
    {
        if (!m_bBestFit || !force && (m_bHorizontalOverflow ? m_Text.PreferredWidth == _preWidth : m_Text.Node.Size.Y == _preHeight))
        {
            return;
        }

        m_iMinSize = Math.Max(0, m_iMinSize);
        m_iMaxSize = Math.Max(m_iMinSize, Math.Min(m_iMaxSize, Largest));
        Size = Math.Clamp(Size, m_iMinSize, m_iMaxSize);
        while (Size > m_iMinSize && !Fits())
        {
            Size--;
        }

        while (Size < m_iMaxSize && Fits())
        {
            Size++;
        }

        if (Size > m_iMinSize && !Fits())
        {
            Size--;
        }

        _preHeight = m_Text.Node.Size.Y;
        _preWidth = m_Text.PreferredWidth;
    }

    protected override void OnFirstFrame() => Init();

    protected override void OnFixed() => BestFitFont(false);

    private bool Fits()
    {
        var box = m_Text.Node.Size;
        return m_Text.PreferredHeight <= box.Y && (!m_bHorizontalOverflow || m_Text.PreferredWidth <= box.X);
    }
}
