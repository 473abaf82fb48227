using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>The fire over one cell of a board: the moon that brings a copy of a coin there, and the ring that bursts when something arrives.</summary>
internal sealed class G010_MoonFlyFXCtrl(GridCoin coin, SlotTheme theme)
{
    public const float ExplosionTime = .563f;

    private const float FlightTime = 1;

    private readonly OneShot _explosion = Explosion(coin.Node, theme, 0, 0, 250);

    /// <summary>A ring of flames that swells, turns and burns out.</summary>
    public static OneShot Explosion(Node on, SlotTheme theme, float x, float y, float size)
    {
        var node = on.Box("explosion", x, y, 0, 0);
        _ = new FittedImage(new Node(node, "ring") { SizeDelta = new Vector2(size) }, on.World.Art[theme.Own("fire-ring")]);
        return new OneShot(node, new Clip(
            "explosion",
            ExplosionTime,
            false,
            new Track("ring", Moves.Scale, (0, .3f), (.25f, 1, Ease.Out), (ExplosionTime, 1.2f)),
            new Track("ring", Moves.Angle, (0, 0), (ExplosionTime, -50, Ease.Out)),
            new Track("", Moves.Alpha, (.25f, 1), (ExplosionTime, 0))));
    }

    public void StartMoonFly(Flights flights, GridCoin original)
    {
        original.Fire();
        flights.Send(theme.World.Art[theme.Own("moon-red")], original.Node, coin.Node, FlightTime, arrived: PlayExplosionFx);
    }

    public void PlayExplosionFx()
    {
        coin.Node.Visible = true;
        coin.Land();
        _explosion.Play();
    }
}
