namespace Kavora.Client;

/// <summary>A visible cell: the face that shows the plain symbol, and what plays over it when it wins.</summary>
public abstract class WinFace<TFace>(Node node) : Component(node)
    where TFace : ReelFace
{
    /// <summary>The face that shows the plain symbol: that on the same object, unless the scene sets another.</summary>
    public TFace? reelFace;

    public SpriteAnimation_SpriteRenderer? spAniWinFace;

    public AnimatorCtrl? aniWinFace;

    /// <summary>Shows the figure of the symbol that won.</summary>
    public Figure? spineMecanim;

    protected override void OnCreated() => reelFace ??= Node.Get<TFace>();
}
