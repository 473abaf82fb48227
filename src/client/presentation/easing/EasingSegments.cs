namespace Kavora.Client;

/// <summary>An easing component that plays a list of segments.</summary>
public abstract class EasingSegments<T>(Node node) : EasingRun(node)
    where T : EasingBase, new()
{
    protected abstract List<T> Segments { get; }

    protected override void Create()
    {
        bIsFinish = false;
        if (Segments.Count == 0)
        {
            Segments.Add(new T());
            Enabled = false;
        }
    }

    protected override void Rewind() => Segments.Rewind();

    protected override bool Advance()
    {
        Play(Segments.Current());
        return Segments.IsOver();
    }

    protected abstract void Play(T segment);

    /// <summary>The segment to arm; the list is never made longer here.</summary>
    protected T Segment(int count)
    {
        EnsureCreated();
        World.Stir(Node);
        if (Segments.Count == 0)
        {
            Create();
        }

        return Segments[count];
    }
}
