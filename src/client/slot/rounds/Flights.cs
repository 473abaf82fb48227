using System.Numerics;

namespace Kavora.Client;

/// <summary>Pictures that fly in a bow from one place of the screen to another and are gone there. Those that have arrived are used again.</summary>
public sealed class Flights(Node screen)
{
    private const float Bow = .9f;

    private readonly Node _layer = new Node(screen, "flights").Fill();
    private readonly Stack<Image> _idle = [];

    /// <param name="from">In the world, as is the goal.</param>
    public void Send(string picture, float size, Vector2 from, Vector2 to, float seconds, Action? arrived = null, float after = 0)
    {
        var image = _idle.Count > 0 ? _idle.Pop() : new FittedImage(new Node(_layer, "flying"), _layer.World.Art.White);
        var node = image.Node;
        image.Picture = _layer.World.Art[picture];
        node.SizeDelta = new Vector2(size);
        node.Active = true;
        float part = 0;
        Put(0);
        _layer.World.Tweens.To(() => part, Put, 1, seconds, node).Eased(Ease.In).After(after).OnComplete(() =>
        {
            node.Active = false;
            _idle.Push(image);
            arrived?.Invoke();
        });

        void Put(float value)
        {
            part = value;
            float swing = MathF.Sin(part * MathF.PI);
            node.WorldPosition = Vector2.Lerp(from, to, part) + new Vector2(from.X < to.X ? -Bow : Bow, 0) * swing;
            node.Scale = new Vector2(1 + .4f * swing - .3f * part);
        }
    }

    /// <summary>A stream of coins; the call comes with the last of them.</summary>
    public void SendCoins(Vector2 from, Vector2 to, float seconds, Action? arrived = null)
    {
        const int Coins = 8;
        for (int i = 0; i < Coins; i++)
        {
            Send("kit/coin", 56, from, to, seconds * .6f, i == Coins - 1 ? arrived : null, i * seconds * .4f / Coins);
        }
    }
}
