using System.Numerics;

namespace Kavora.Games.G026;

/// <summary>The wolf beside the reels: he howls before they grow, and is away as long as he stands in them.</summary>
public sealed class G026_WolfControl : Component
{
    private const float WayTime = .5f;
    private const float HowlTime = 1.6f;

    private readonly Node objWolf;
    private bool _howls;

    public G026_WolfControl(Node on, SlotTheme theme, Func<bool> cheers)
        : base(new Node(on, "wolf").Fill())
    {
        objWolf = StageKit.Mascot(Node, theme, "wolf", 3, () => _howls || cheers()).Place;
        objWolf.Stands(new Place(3, 414, 176, 176), new Place(150, 330, 176, 176, 1.43f));
    }

    public void Show(bool isThere, bool isAtOnce)
    {
        World.Tweens.Kill(objWolf);
        World.Tweens.Shift(objWolf, new Vector2(isThere ? 0 : -480, 0), isAtOnce ? 0 : WayTime).Eased(isThere ? Ease.OutBack : Ease.InBack);
    }

    public void WolfHowing()
    {
        _howls = true;
        Delay(HowlTime, () => _howls = false);
    }
}
