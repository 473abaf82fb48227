/*
 * Holds one sequence, taken from App.World when the wrapper is created, so the world must exist by
 * then.
 */
namespace Kavora.Client;

public sealed class TweenSequenceWrap
{
    private readonly TweenSequence _sequence = App.World.Tweens.Sequence();

    public void Append(Tween tween) => _sequence.Append(tween);

    public Tween GetSequence() => _sequence.Whole;
}
