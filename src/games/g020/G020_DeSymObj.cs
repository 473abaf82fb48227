/*
 * Shows one gift and what comes out of it. Init readies it for a round, closed and deaf to
 * presses; G020_DeSymGame then moves its node into place and switches btnObj on. ShowResult opens
 * it, either with the burst or, for a gift that was opened before, straight in its final state.
 */
using System.Numerics;

namespace Kavora.Games.G020;

/// <summary>A gift that bursts, and the symbol that comes out of it with a cross on it. Its bow flies up into the boughs and stays there.</summary>
public sealed class G020_DeSymObj : Component
{
    private const float Size = 168;
    private const float OpenTime = .4f;
    private const float Bow = 134;

    /// <summary>How far the bow flies, and how much of its size is left in the boughs.</summary>
    private static readonly (Vector2 Way, Vector2 Size) InBoughs = (new(0, 104), new(.6f));

    private static readonly ClipSet Motions = new(
        "gift",
        new Clip("01", .7f, false, new Track("", Moves.Angle, (0, 0), (.12f, 9), (.28f, -9), (.44f, 6), (.7f, 0))),
        new Clip("02", OpenTime, false,
            new Track("", Moves.Scale, (0, 1), (.12f, .85f), (OpenTime, 1.5f)), new Track("", Moves.Alpha, (0, 1), (.2f, 1), (OpenTime, 0))));

    public Button btnObj;

    private readonly Animator _sacGift;
    private readonly Image _sprObj;
    private readonly OneShot _flash;
    private readonly Node _bow;

    public G020_DeSymObj(Node node, SlotTheme theme, Action pressed)
        : base(node)
    {
        var gift = new Node(node, "box");
        var face = gift.Picture(theme.Own("gift-box"), -Size / 2, -Size / 2, Size);
        face.Hit = true;
        btnObj = new Button(face.Node) { CarriesOn = true };
        btnObj.AddClick(pressed);
        _sacGift = new Animator(gift, Motions);
        _flash = OneShotKit.Flash(node, 0, 0, 340);
        _bow = node.Picture(theme.Own("bow"), -Bow / 2, -Size / 2, Bow).Node;
        _sprObj = new FittedImage(node.Box("symbol", -75, -75, 150, 150), World.Art.White);
        _sprObj.Node.Picture("kit/cross", 88, 88, 64);
    }

    public void Init(bool isUsed)
    {
        Node.Active = isUsed;
        // Back to the middle, from where Spread sends each gift to its place.
        Node.Shift = Vector2.Zero;
        _sacGift.Node.Active = true;
        // Clip 02 ends with the box at 1.5 times its size and alpha 0, so a gift that was opened
        // before needs its rest pose again.
        _sacGift.Play("01", 1);
        _sacGift.ToRest();
        _sprObj.Node.Active = _bow.Active = btnObj.Interactable = false;
    }

    public void Shake() => _sacGift.Play("01", 0);

    public void ShowResult(Picture symbol, bool isAtOnce)
    {
        // Comes first, so that an opened gift takes no second press and is left out of the
        // shaking.
        btnObj.Interactable = false;
        _sprObj.Picture = symbol;
        _sprObj.Node.Active = _bow.Active = true;
        (_bow.Shift, _bow.Stretch) = InBoughs;
        _sacGift.Node.Active = !isAtOnce;
        if (!isAtOnce)
        {
            _sacGift.Play("02", 0);
            _flash.Play();
            (_bow.Shift, _bow.Stretch) = (Vector2.Zero, Vector2.One);
            // Runs for .8 s, and so lands together with the symbol, which starts at .4 s and grows
            // for .4 s.
            World.Tweens.Shift(_bow, InBoughs.Way, 2 * OpenTime).Eased(Ease.OutBack);
            World.Tweens.Stretch(_bow, InBoughs.Size, 2 * OpenTime);
            // Set to nothing at once, since the tween below waits until the box has burst and the
            // symbol would show until then.
            _sprObj.Node.Stretch = Vector2.Zero;
            World.Tweens.Stretch(_sprObj.Node, Vector2.One, OpenTime).Eased(Ease.OutBack).After(OpenTime);
        }
    }
}
