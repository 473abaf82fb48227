/*
 * Applies the fades of AlphaFade to a sprite; DoFade runs by itself, while GetFadeTask returns a
 * paused one.
 */
namespace Kavora.Client;

public class SpriteAlphaController(Node node) : AlphaFade(node)
{
    [Scene] public Sprite spriteRenderer = null!;

    protected override Visual Target => spriteRenderer;

    public void SetAlphaImmediately(float alpha) => Put(alpha);

    public void DoFade(float startAlpha, float endAlpha, float duration, Ease ease = Ease.Out) => Fade(startAlpha, endAlpha, duration, ease);
}
