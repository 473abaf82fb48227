using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>The effects that pay the purses out, as many at a time as are asked for.</summary>
public sealed class G035_PurseManager
{
    private readonly Node _layer;
    private readonly Picture _picture;
    private readonly List<OneShot> m_pscChangeBetList = [];
    private readonly List<OneShot> m_acPurseLightList = [];
    private readonly List<G035_Purse> m_purseList = [];

    public G035_PurseManager(Node screen, SlotTheme theme) =>
        (_layer, _picture) = (new Node(screen, "purses").Fill(), screen.World.Art[theme.Own("purse-fly")]);

    /// <summary>A burst where a purse is multiplied.</summary>
    public void ShowChangeBet(Vector2 position) => Play(m_pscChangeBetList, position, () => OneShotKit.Payout(_layer, 0, 0, 280, .6f));

    /// <summary>Light behind a purse that is paid next.</summary>
    public void ShowPurseLight(Vector2 position) => Play(m_acPurseLightList, position, () => OneShotKit.Flash(_layer, 0, 0, 300, 1));

    public void CollectPurse(Vector2 start, Vector2 end, Action callback)
    {
        var purse = m_purseList.Find(one => one.bCollectFinish);
        if (purse is null)
        {
            m_purseList.Add(purse = new G035_Purse(_layer, _picture));
        }

        purse.CollectPurse(start, end, callback);
    }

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
