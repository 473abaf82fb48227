/*
 * Adds colour and alpha tweens to figures and particles, built on the tweens of the object's own
 * World.
 */
namespace Kavora.Client;

/// <summary>Colour and alpha tweens of figures and particles.</summary>
public static class DOTweenCustomExtension
{
    /// <summary>
    /// The figure is passed last as the tween's target, so a kill by target can find it.
    /// </summary>
    public static Tween DOColor(this Figure skeletonAnimation, Color endValue, float duration) =>
        skeletonAnimation.World.Tweens.To(() => skeletonAnimation.GetColor(), skeletonAnimation.SetColor, endValue, duration, skeletonAnimation);

    public static Tween DOFade(this Figure skeletonAnimation, float endValue, float duration) =>
        skeletonAnimation.World.Tweens.Fade(skeletonAnimation.Node, endValue, duration);

    /// <summary>Changes the colour in which particles are born.</summary>
    public static Tween DOColor(this Particles particleSystem, Color endValue, float duration) =>
        particleSystem.World.Tweens.Tint(particleSystem, endValue, duration);

    /// <summary>
    /// Each step rewrites the alpha and keeps the red, green and blue of that moment, so another
    /// change of colour is not overwritten by old values.
    /// </summary>
    public static Tween DOFade(this Particles particleSystem, float endValue, float duration) =>
        particleSystem.World.Tweens.To(
            () => particleSystem.Color.A, alpha => particleSystem.Color = particleSystem.Color with { A = alpha }, endValue, duration, particleSystem);

    /// <summary>
    /// Accepts null, so callers need not check whether a tween was ever made.
    /// </summary>
    public static void Kill(Tween? tween) => tween?.Kill();
}
