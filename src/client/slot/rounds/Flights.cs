using System.Numerics;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>Copies of one picture that fly from one thing on the screen to another. Those that have arrived are used again.</summary>
public sealed class Flights(Node layer, string picture, float size)
{
    private readonly Stack<Node> _idle = new();

    public void Fly(Vector2 from, Vector2 to, float seconds, Action? arrives = null)
    {
        var flyer = _idle.TryPop(out var idle) ? idle : Make();
        flyer.Active = true;
        flyer.WorldPosition = from;
        layer.World.Tweens.MoveWorld(flyer, to, seconds).Eased(Ease.InOut).OnComplete(() =>
        {
            flyer.Active = false;
            _idle.Push(flyer);
            arrives?.Invoke();
        });
    }

    private Node Make()
    {
        var flyer = new Node(layer, "flyer");
        EffectKit.Sparks(new Node(flyer, "trail"), 30, new Vector2(16, 34), new Vector2(40, 130));
        flyer.Picture(picture, -size / 2, -size / 2, size);
        return flyer;
    }
}
