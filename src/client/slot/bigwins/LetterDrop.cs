using System.Numerics;

namespace Kavora.Client;

/// <summary>Lets the letters of a banner fall in one after another whenever it is shown.</summary>
/// <param name="spell">Asked each time, as the language may have changed.</param>
public sealed class LetterDrop(Node node, Func<Node[]> spell) : Component(node)
{
    private const float Step = .06f;
    private const float Fall = .45f;
    private static readonly Vector2 Above = new(0, 260);

    protected override void OnEnabled()
    {
        var letters = spell();
        for (int i = 0; i < letters.Length; i++)
        {
            var letter = letters[i];
            World.Tweens.Kill(letter);
            letter.Shift = Above;
            letter.Fade = 0;
            World.Tweens.Shift(letter, Vector2.Zero, Fall).Eased(Ease.OutBounce).After(i * Step);
            World.Tweens.To(() => letter.Fade, value => letter.Fade = value, 1, Step, letter).After(i * Step);
        }
    }
}
