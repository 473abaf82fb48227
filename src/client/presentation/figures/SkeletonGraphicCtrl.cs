namespace Kavora.Client;

/// <summary>Plays clips of a figure on a canvas, and tells when they are over.</summary>
public class SkeletonGraphicCtrl(Node node) : FigureCtrl(node)
{
    /// <summary>The figure that plays; where none is set, that of the same object.</summary>
    public Figure? skeletonGraphic;

    private Action? _onPlayCompletedEvent;

    public ClipSet? DataAsset
    {
        get => Figure.Exists() ? Figure.Clips : null;
        set
        {
            if (Figure.Exists() && value is not null)
            {
                Figure.Clips = value;
            }
        }
    }

    public Material? Material
    {
        get => Figure.Exists() ? Figure.Material : null;
        set
        {
            if (Figure.Exists())
            {
                Figure.Material = value ?? Material.Plain;
            }
        }
    }

    public bool Freeze
    {
        get => Figure is { Destroyed: false, Frozen: true };
        set
        {
            if (Figure.Exists())
            {
                Figure.Frozen = value;
            }
        }
    }

    protected override Figure? Figure => skeletonGraphic ??= Node.Get<Figure>();

    public void SetAlpha(float alpha)
    {
        if (Figure.Exists())
        {
            Figure.Node.Alpha = alpha;
        }
    }

    /// <summary>Plays a clip. Those who listen hear of its end even when another one has taken over.</summary>
    public override FigureEntry Play(string sAnimationName, bool bLoop)
    {
        Freeze = false;
        var entry = base.Play(sAnimationName, bLoop);
        Delay(entry.EndTime, () => _onPlayCompletedEvent?.Invoke());
        return entry;
    }

    public void AddListenerPlayCompleted(Action action) => _onPlayCompletedEvent += action;

    public void RemoveListenerPlayCompleted(Action action) => _onPlayCompletedEvent -= action;

    public void RemoveAllListenerPlayCompleted() => _onPlayCompletedEvent = null;

    public bool GetEnabled() => Figure is { Destroyed: false, Enabled: true };
}
