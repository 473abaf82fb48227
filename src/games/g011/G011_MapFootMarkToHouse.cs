/*
 * Flies a paw with the thrown points from the die to the house on the map, as a coroutine. The
 * panel takes the next total from its queue only after the landing.
 */
using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The points of a throw fly from the die to the house in a bow.</summary>
public sealed class G011_MapFootMarkToHouse(Node screen, G011_GameManager hub, SlotTheme theme) : MapFlight(screen, hub.soundSystem)
{
    public IEnumerator<Wait> ShowFootMarkInMap(int points)
    {
        var mark = Lift(hub.mapGame.imgDice.Node).Picture(theme.Own("paw"), -32, -32, 64).Node;
        mark.Text(points.ToString(CultureInfo.InvariantCulture), 32, 46, Looks.Name);
        yield return .3f;
        Sounds.Play(Sound.G011_SE_DenmoorBonusLightPoint);
        // Rises for half the flight and sinks for the other half, so the bow ends as the paw
        // arrives.
        World.Tweens.Shift(Node, new Vector2(0, 50), fFlyTime / 2).Eased(Ease.Out).Loops(2, true);
        yield return Wait.For(Fly(hub.mapGame.House.Count.Node));
        hub.housePanel.PlayMapHouseMarkIn();
    }
}
