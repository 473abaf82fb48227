using System.Numerics;
using static Kavora.Games.G039.G039_GameManager;

namespace Kavora.Games.G039;

/// <summary>Coins that fly from the reels to the card, and from marked cells of it to those around.</summary>
public sealed class G039_GoldManager(Node node, G039_GameManager hub) : Component(node)
{
    private readonly List<G039_Gold> _goldList = [];

    private IEnumerable<Gs.Point> Hits => hub.gameData.Bingo.HitAddList.Select(cell => cell.Locate);

    /// <summary>The cells beside one, or all around it; never the wheel.</summary>
    public static IEnumerable<Gs.Point> GetBuffReelFaceList(Gs.Point cell, bool bBonus) =>
        from x in Enumerable.Range(0, Side)
        from y in Enumerable.Range(0, Side)
        let across = Math.Abs(x - cell.X)
        let down = Math.Abs(y - cell.Y)
        where (bBonus ? Math.Max(across, down) : across + down) == 1 && (x, y) is not (MID_GROUP_INDEX, MID_REEL_INDEX)
        select new Gs.Point { X = x, Y = y };

    /// <summary>Ends when the card has taken all marks of the reels.</summary>
    public IEnumerator<Wait> ShowCollectGold()
    {
        if (!Hits.Any())
        {
            yield break;
        }

        foreach (var cell in Hits)
        {
            IdleCoin().CollectGold(hub.winSymbolSystem.MiddleOf(cell.X, cell.Y), PlaceOnCard(cell));
        }

        yield return AllArrive();
        yield return Wait.For(hub.bingoManager.ShowReelFace());
    }

    /// <param name="bBonus">They reach the corners too.</param>
    public IEnumerator<Wait> ShowBuffGold(bool bBonus)
    {
        foreach (var cell in Hits)
        {
            foreach (var other in GetBuffReelFaceList(cell, bBonus))
            {
                IdleCoin().CollectBuffGold(PlaceOnCard(cell), PlaceOnCard(other));
            }
        }

        yield return AllArrive();
        yield return Wait.For(hub.bingoManager.ShowBuffReelFace());
    }

    private Vector2 PlaceOnCard(Gs.Point cell) => hub.bingoManager.GetReelFacePosition(cell).WorldPosition;

    private G039_Gold IdleCoin()
    {
        if (_goldList.Find(coin => coin.bCollectFinish) is not { } idle)
        {
            _goldList.Add(idle = new G039_Gold(Node));
        }

        return idle;
    }

    private Wait AllArrive()
    {
        hub.soundSystem.Play(G039_SoundSystem.Sound.G039_019_SE_C2MoveUp);
        return Wait.Until(() => _goldList.TrueForAll(coin => coin.bCollectFinish));
    }
}
