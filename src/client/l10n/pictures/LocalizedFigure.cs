namespace Kavora.Client;

/// <summary>A figure with motions of its own for each language. What it played starts again.</summary>
public abstract class LocalizedFigure(Node node) : LocalizedAssets<ClipSet>(node)
{
    public AssetReference? skeletonDataReferenceEn;
    public AssetReference? skeletonDataReferenceTw;

    protected abstract Figure? Figure { get; }

    protected override bool Put(ClipSet[] assets)
    {
        if (!Figure.Exists())
        {
            return false;
        }

        var playing = Figure.Current;
        Figure.ToRest();
        Figure.Clips = assets[0];
        if (playing is not null)
        {
            Figure.Play(playing.Name, playing.Loops);
        }

        return true;
    }
}
