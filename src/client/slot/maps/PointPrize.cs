using System.Numerics;

namespace Kavora.Client;

/// <summary>What a point without a building pays springs out of it, with its sum where that is known.</summary>
internal sealed class PointPrize
{
    /// <summary>How near a prize comes to the side of the map.</summary>
    public const float Room = 180;

    private const float Size = 124;
    private const float Rise = 150;
    private const float Springs = .45f;
    private const float Stays = 1.8f;
    private const float Fades = .3f;

    private readonly OneShot _motion;
    private readonly Label _sum;

    public PointPrize(Node on, Picture pays)
    {
        var node = on.Box("prize", 0, 0, 0, 0);
        EffectKit.WinShine(node, 0, 0, 330);
        _ = new FittedImage(node.Box("thing", -Size / 2, -Size / 2, Size, Size), pays);
        _sum = node.Text("", 0, 92, new TextLook(52, Face.Gold, 9), fit: 2 * Room);
        _motion = new OneShot(node, new Clip(
            "prize",
            Stays + Fades,
            false,
            new Track("", Moves.Y, (0, 0), (Springs, Rise, Ease.OutBack)),
            new Track("", Moves.Scale, (0, .2f), (Springs, 1, Ease.OutBack)),
            new Track("", Moves.Alpha, (Stays, 1), (Stays + Fades, 0))));
    }

    public void Put(Vector2 place) => _motion.Node.Position = place;

    public void Spring(string sum)
    {
        _sum.Text = sum;
        _motion.Play();
    }
}
