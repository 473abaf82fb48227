namespace Kavora.Host;

/// <summary>Tweens that run one after the other and are together one tween. It lives as long as the object of the first.</summary>
public sealed class TweenSequence
{
    private readonly List<(Tween Part, float From)> _parts = [];

    internal TweenSequence(Tweens tweens)
    {
        Whole = tweens.To(static () => 0, MoveTo, 1, 0, this).Eased(Ease.Linear);

        // Without a part it would be over at once.
        Whole.Pause();
    }

    /// <summary>To play, pause, wait for or append to another sequence.</summary>
    public Tween Whole { get; }

    public void Append(Tween part)
    {
        if (_parts.Count == 0)
        {
            Whole.For(part.Target).Play();
        }

        part.IsPart = true;
        _parts.Add((part, Whole.Length));
        Whole.Length += part.FullSeconds;
    }

    private void MoveTo(float share)
    {
        float time = share * Whole.Length;
        foreach (var (part, from) in _parts)
        {
            if (part.IsActive && from <= time)
            {
                part.MoveTo(time - from);
            }
        }
    }
}
