using System.Numerics;

namespace Kavora.Client;

/// <summary>How something that waits to be fetched calls for the player: its icon rocks, its button swells and shines, a star opens. Then it is quiet again.</summary>
public sealed class ReadyCall : Component
{
    private const float StarSize = 44;

    private static readonly ClipSet Rocking = new(
        "ready-call",
        new Clip("quiet", 1, true),
        new Clip("call", .6f, false, new Track("", Moves.Angle, (0, 0), (.1f, 4), (.25f, -4), (.4f, 3), (.6f, 0))));

    private static readonly Clip Opening = new(
        "open", .7f, false, new Track("", Moves.Scale, (0, 0), (.3f, 1), (.7f, 0)), new Track("", Moves.Angle, (0, 0), (.7f, 45)));

    private readonly Func<bool> _isReady;
    private readonly Animator _icon;
    private readonly Node _button;
    private readonly ShineBand _shine;
    private readonly OneShot _star;

    /// <param name="icon">Rocks about its turning point.</param>
    /// <param name="star">The icon's corner at which the star opens, from the top left of the parent that both share.</param>
    public ReadyCall(Node icon, Button button, Vector2 star, Func<bool> isReady)
        : base(icon)
    {
        _isReady = isReady;
        _icon = new Animator(icon, Rocking, "quiet");
        _button = button.Node;
        _shine = new ShineBand(button.Face!) { Offset = new Vector2(1, 0) };
        _star = new OneShot(icon.Parent!.Picture("kit/sparkle", star.X - StarSize / 2, star.Y - StarSize / 2, StarSize).Node, Opening);
    }

    /// <summary>Plays the call; false where nothing waits.</summary>
    public bool Play()
    {
        if (!_isReady())
        {
            return false;
        }

        _icon.Play("call", 0);
        _shine.Pass();
        _star.Play();
        World.Tweens.Kill(_button);
        World.Tweens.Stretch(_button, new Vector2(1.1f), .16f).Eased(Ease.Out).OnComplete(() =>
            World.Tweens.Stretch(_button, Vector2.One, .4f).Eased(Ease.OutBack));
        return true;
    }
}
