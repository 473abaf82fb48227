/*
 * Lifts a found item off its stone and flies it to where it counts: the number of free games or
 * the reel picture. G011_MapGameMgr starts ShowWinItemInfo through TakeReward; when the flight
 * lands, it calls back into the map to redraw count and reels. The caption animation runs beside
 * the flight and is not waited for.
 */
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>An item flies to the count of games or to the picture of their reels, while a caption tells what it does.</summary>
public sealed class G011_MapPointWinItemCtrl : MapFlight
{
    private const float Told = 1.7f;

    /// <summary>
    /// Read from the hub in the constructor, so the hub must have its map game by then.
    /// </summary>
    private readonly G011_MapGameMgr _map;
    private readonly SlotTheme _theme;
    private readonly Label _caption;
    private readonly OneShot _telling;

    internal G011_MapPointWinItemCtrl(Node screen, G011_GameManager hub, SlotTheme theme)
        : base(screen, hub.soundSystem)
    {
        (_map, _theme) = (hub.mapGame, theme);
        var node = new Node(screen, "found-item").Stands(new Place(640, 404, 0, 0), new Place(360, 650, 0, 0));
        _caption = BarKit.Field(new Node(node, "body"), -300, -42, 600, 84).TextInside("", new TextLook(52, Face.Gold), 24);
        _telling = new OneShot(node, new Clip(
            "tell", Told, false, new Track("body", Moves.Scale, (0, 0), (.25f, 1, Ease.OutBack)), new Track("body", Moves.Alpha, (Told - .3f, 1), (Told, 0))));
    }

    /// <summary>
    /// Order and names matter: values 0 to 2 are drawn as value + 1 games, and the name completes
    /// the caption key, as in g011_found_Add_Row.
    /// </summary>
    public enum G011_MapItem
    {
        Add_1_Round = 0,
        Add_2_Round = 1,
        Add_3_Round = 2,
        Add_Row = 3,
        Add_Reels = 4,
        WildReel = 5,
    }

    public IEnumerator<Wait> ShowWinItemInfo(Node from, G011_MapItem getItem)
    {
        bool isGames = getItem <= G011_MapItem.Add_3_Round;
        G011_MapPoint.DrawItem(Lift(from), _theme, getItem);
        _caption.Says("g011_found_" + getItem);
        _telling.Play();
        Sounds.Play(Sound.G011_SE_DenmoorBonusCollectCoins);
        yield return Wait.For(Fly(isGames ? _map.txtGetFreeRounds.Node : _map.tfReelPanelGroup));
        _map.CheckReelPanelShow();
        Sounds.Play(isGames ? Sound.G011_SE_AddFreeGames : Sound.G011_SE_Reel);
    }
}
