/*
 * Dresses the screen for whichever game is being played. The constructor builds one guest for the
 * base game and one for each of three kinds of free games, then calls SetGameUI so that the base
 * game's guest alone is showing. From then on a caller passes the game type to SetGameUI, which
 * changes sky, stage and guest together.
 */
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G039;

/// <summary>The look of the base game and of each kind of free games: their sky, and what stands beside the reels.</summary>
public sealed class G039_UiManager
{
    private readonly SlotStage _stage;
    private readonly Dictionary<Gs.EnumGameType, Node> _guests;

    /// <param name="cheers">Whether there is something to cheer at.</param>
    internal G039_UiManager(Node screen, SlotStage stage, Func<bool> cheers)
    {
        _stage = stage;
        _guests = new()
        {
            [GameBase] = StageKit.Chest(screen, stage.Theme, stage.Rows).Node.Stands(new Place(1116, 418, 160, 142), new Place(610, 866, 108, 96)),
            [GameFree] = Guest("gumball-machine"),
            [GameMega] = Guest("mega-cup"),
            [GameSuperfree] = Guest("super-cake"),
        };
        SetGameUI(GameBase);

        Node Guest(string picture)
        {
            var place = StageKit.Mascot(screen, stage.Theme, picture, stage.Rows, cheers).Place;
            // The rays go first among the children, so they lie behind the mascot that shares the
            // place.
            EffectKit.Rays(place, 80, 80, 300, .6f).Node.SiblingIndex = 0;
            return place.Stands(new Place(1112, 400, 164, 164), new Place(596, 838, 164, 164, .74f));
        }
    }

    public void SetGameUI(Gs.EnumGameType eGameType)
    {
        // The lookup comes before any change, so an unknown type throws and leaves the old look
        // whole.
        if (!_guests.TryGetValue(eGameType, out var guest))
        {
            throw new ArgumentOutOfRangeException(nameof(eGameType), eGameType, "Invalid game type.");
        }

        _stage.ShowSky(eGameType == Gs.EnumGameType.GameFree ? "sky-free" : "sky");
        _stage.GoTo(eGameType);
        foreach (var other in _guests.Values)
        {
            other.Active = ReferenceEquals(other, guest);
        }
    }
}
