namespace Kavora.Client;

/// <summary>Settings that reels of one kind share. All distances are for one fixed step.</summary>
public class ReelData(Node node) : Component(node)
{
    public enum ReelStep
    {
        None = 0,
        Start = 1,
        Loop = 2,
        SetResult = 3,
        WaitStop = 4,
        Stop = 5,
    }

    /// <summary>Pictures by symbol id.</summary>
    public List<Picture> m_vecReelSprite = [];

    public float m_fReelFaceHeight;

    public List<float> m_vecStartDistance = [];

    public float m_fLoopDistanceNormal;

    public float m_fLoopDistanceFocus;

    /// <summary>Where the lowest face rests, and the line at which a face wraps to the top.</summary>
    public float m_fStopPosOri;

    /// <summary>Steps of a reel after it has landed; they add up to nothing, so that the faces end where the landing put them.</summary>
    public List<float> m_vecStopDistance = [];

    public float m_fReelMoveTime;

    public int iFaceOrderBase = 1;

    /// <summary>Symbols that are drawn above the others, each with what its order gains.</summary>
    public List<int> m_vecSpecialSymbol = [];

    public List<int> m_vecSpecialSymbolAddOrder = [];
}
