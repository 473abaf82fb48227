namespace Kavora.Client;

/// <summary>
/// Colours and fades the living particles of several systems together. Each run begins with the colour that the first system bears
/// its particles in, and later ones are born in that colour.
/// </summary>
public class ParticleSystemController(Node node) : Component(node), IReferenceFinder
{
    public Particles[] particleSystemList = [];

    private Tween? _tween;

    public void FindAllReference() => particleSystemList = [.. Node.FindAll<Particles>()];

    public Tween DOColor(Color color, float duration)
    {
        _tween?.Kill();
        return _tween = World.Tweens.To(GetColor, SetColor, color, duration, this);
    }

    public Tween DOFade(float alpha, float duration) => DOColor(GetColor() with { A = alpha }, duration);

    public Tween DOFadeIn(float duration) => DOFade(1, duration);

    public Tween DOFadeOut(float duration) => DOFade(0, duration);

    protected override void OnDestroyed() => _tween?.Kill();

    private Color GetColor()
    {
        if (particleSystemList.Length > 0)
        {
            return particleSystemList[0].Color;
        }

        World.Log.Error("[DEBUG] particleSystemList is empty! path: " + ObjectFinder.GetSceneObjectPath(Node), this);
        return Color.Clear;
    }

    private void SetColor(Color color) => Array.ForEach(particleSystemList, system => system.Tint(color));
}
