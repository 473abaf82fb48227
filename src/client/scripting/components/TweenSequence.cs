namespace Kavora.Client;

/// <summary>Tweens that run one after the other, from the moment at which each is appended.</summary>
public sealed class TweenSequence
{
    private readonly List<Tween> _tweens = [];
    private double _endsAt;

    public void Append(Tween tween)
    {
        double now = App.World.Time;
        _endsAt = Math.Max(_endsAt, now);
        float ownDelay = tween.FullSeconds - tween.Seconds;
        double length = tween.FullSeconds;
        tween.After((float)(_endsAt - now) + ownDelay);
        _endsAt += length;
        _tweens.Add(tween);
    }

    public void Pause() => _tweens.ForEach(tween => tween.Pause());

    public void Play() => _tweens.ForEach(tween => tween.Play());

    public void Kill() => _tweens.ForEach(tween => tween.Kill());
}
