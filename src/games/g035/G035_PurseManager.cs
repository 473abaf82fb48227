using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>The effects that pay the purses out, as many at a time as are asked for.</summary>
public sealed class G035_PurseManager
{
    public const float FlyTime = .5f;

    private const float HitTime = .5f;
    private const float HitMargin = 16;

    private readonly Node _layer;
    private readonly Flights _purses;
    private readonly OneShot _hit;
    private readonly List<OneShot> _pscChangeBetList = [];
    private readonly List<OneShot> _acPurseLightList = [];

    public G035_PurseManager(Node screen, SlotTheme theme)
    {
        _layer = new Node(screen, "purses").Fill();
        _purses = new Flights(_layer, theme.Own("purse-fly"), 104) { Rests = .25f };
        var frame = new Image(new Node(_layer, "hit"), screen.World.Art["slot-kit/win-frame"]).Node;
        EffectKit.Sparks(frame, 16, new Vector2(20, 56), new Vector2(100, 320), new Vector2(400, 40));
        _hit = new OneShot(frame, new Clip("hit", HitTime, false, new Track("", Moves.Alpha, (0, 0), (.05f, 1), (.3f, 1), (HitTime, 0))));
    }

    /// <summary>A burst where a purse is multiplied.</summary>
    public void ShowChangeBet(Vector2 position) => Play(_pscChangeBetList, position, () => OneShotKit.Payout(_layer, 0, 0, 280, .6f));

    /// <summary>Light behind a purse that is paid next.</summary>
    public void ShowPurseLight(Vector2 position) => Play(_acPurseLightList, position, () => OneShotKit.Flash(_layer, 0, 0, 300, 1));

    /// <summary>The field that a purse has reached lights up; its number stays free.</summary>
    public void ShowHit(Node field)
    {
        (_hit.Node.WorldPosition, _hit.Node.SizeDelta) = (field.WorldPosition, field.Size + new Vector2(HitMargin));
        _hit.Play();
    }

    public void CollectPurse(Vector2 start, Vector2 end, Action callback) => _purses.Fly(start, end, FlyTime, callback);

    private static void Play(List<OneShot> pool, Vector2 position, Func<OneShot> make)
    {
        var effect = pool.Find(one => !one.Node.Active);
        if (effect is null)
        {
            pool.Add(effect = make());
        }

        effect.Node.WorldPosition = position;
        effect.Play();
    }
}
