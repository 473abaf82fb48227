namespace Kavora.Client;

public sealed class TweenSequenceWrap
{
    private readonly TweenSequence _sequence = new();

    public void Append(Tween tween) => _sequence.Append(tween);

    public TweenSequence GetSequence() => _sequence;
}
