namespace Kavora.Client;

/// <summary>The visible cells of one reel, from the top.</summary>
public abstract class WinReel<TWinFace>(Node node) : Component(node)
{
    public List<TWinFace> vecWinFace = [];
}
