using System.Numerics;

namespace Kavora.Client;

/// <summary>Lets the letters of a banner drop in one by one whenever it is shown.</summary>
public sealed class LetterRain(Node node, Node[] letters) : Component(node)
{
    private const float Height = 420;
    private const float Seconds = .45f;
    private const float Step = .07f;

    protected override void OnEnabled()
    {
        for (int i = 0; i < letters.Length; i++)
        {
            var letter = letters[i];
            World.Tweens.Kill(letter);
            letter.Shift = new Vector2(0, Height);
            World.Tweens.Shift(letter, Vector2.Zero, Seconds).After(i * Step).Eased(Ease.OutBounce);
        }
    }
}
