using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>The effects that pay the purses out, as many at a time as are asked for.</summary>
public sealed class G035_PurseManager
{
    public const float FlyTime = .5f;

    private readonly Node _layer;
    private readonly Flights _purses;
    private readonly List<OneShot> m_pscChangeBetList = [];
    private readonly List<OneShot> m_acPurseLightList = [];

    public G035_PurseManager(Node screen, SlotTheme theme)
    {
        _layer = new Node(screen, "purses").Fill();
        _purses = new Flights(_layer, theme.Own("purse-fly"), 104) { Rests = .25f };
    }

    /// <summary>A burst where a purse is multiplied.</summary>
    public void ShowChangeBet(Vector2 position) => Play(m_pscChangeBetList, position, () => OneShotKit.Payout(_layer, 0, 0, 280, .6f));

    /// <summary>Light behind a purse that is paid next.</summary>
    public void ShowPurseLight(Vector2 position) => Play(m_acPurseLightList, position, () => OneShotKit.Flash(_layer, 0, 0, 300, 1));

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
