namespace Kavora.Client;

/// <summary>One place of a reel, which shows one symbol.</summary>
public class ReelFace(Node node) : Component(node)
{
    /// <summary>The height at which the face was built.</summary>
    public float m_fFaceOriginHeigh;

    /// <summary>The picture of the symbol; the face's own one unless the scene sets it.</summary>
    public Sprite m_spSymbol = null!;

    /// <summary>What the reel moves; the face itself unless the scene sets it.</summary>
    public Node m_tfReelFace = null!;

    public int m_iReelFaceSymbol;

    /// <summary>Place of the symbol among the reel's special ones, or -1.</summary>
    public int m_iReelFaceSpecial = -1;

    public string sExtraInfo = "";

    public int m_iDefultOrder;

    /// <summary>Drawing order of the symbol.</summary>
    public int SortingOrder => m_spSymbol.Node.Order ?? 0;

    /// <summary>Another picture that passes with the symbol.</summary>
    public Sprite? Beside { get; set; }

    /// <summary>The symbol passes so fast that it is seen smeared.</summary>
    public bool IsFast
    {
        get => m_spSymbol.IsFast;
        set
        {
            m_spSymbol.IsFast = value;
            Beside?.IsFast = value;
        }
    }

    public virtual void SetSortingOrder(int order) => m_spSymbol.Node.Order = order;

    /// <summary>The face shows another symbol.</summary>
    public virtual void SymbolChanged()
    {
    }

    /// <summary>Takes from the face itself what the scene left open.</summary>
    public virtual void Awake()
    {
        m_tfReelFace ??= Node;
        m_spSymbol ??= Node.Find<Sprite>() ?? throw new InvalidOperationException($"the reel face {Node.Path} has no sprite");
        if (m_fFaceOriginHeigh == 0)
        {
            m_fFaceOriginHeigh = Node.LocalPosition.Y;
        }
    }

    protected override void OnCreated() => Awake();
}
