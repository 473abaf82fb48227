namespace Kavora.Client;

/// <summary>A face with a small picture over its symbol, for example a coin.</summary>
public class Obj_ReelFace(Node node) : ReelFace(node)
{
    [Scene] public Sprite m_spSubSymbol = null!;
}
