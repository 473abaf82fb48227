/*
 * Reads and writes one alpha for a list of figures, and tweens it through that same property.
 */
namespace Kavora.Client;

/// <summary>Fades several figures together.</summary>
public abstract class FigureFader(Node node) : Component(node)
{
    public Figure[] skeletonGraphicList = [];

    private Tween? _tween;

    public float Alpha
    {
        // The first figure stands for them all, so a fade starts from its alpha; an empty list
        // reads 0.
        get => skeletonGraphicList.Length > 0 ? skeletonGraphicList[0].Node.Alpha : 0;
        set
        {
            foreach (var figure in skeletonGraphicList)
            {
                figure.Node.Alpha = value;
            }
        }
    }

    public Tween DOFade(float alpha, float time)
    {
        // Ends the running fade, so that two tweens don't write the alpha at once.
        _tween?.Kill();
        return _tween = World.Tweens.To(() => Alpha, value => Alpha = value, alpha, time, this);
    }

    protected override void OnDestroyed() => _tween?.Kill();
}
