using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Wisps that have landed leave wilds behind and fly to the panels of their colours.</summary>
public sealed class G041_WildCollectManager(Node layer, G041_GameManager hub)
{
    private const float CHARGRE_TIME = .2f;
    private const float MOVE_TIME = .6f;

    private static readonly string[] Pictures = ["drop-wisp", "flame-wisp", "star-wisp", "leaf-wisp"];

    private readonly Flights[] _wisps = [.. Pictures.Select(picture => new Flights(layer, hub.Stage.Theme.Own(picture), 100))];

    /// <summary>Afterwards the reels show the screen that is paid.</summary>
    public IEnumerator<Wait> ShowCollectWild()
    {
        var data = hub.gameData;
        var cells = data.Wisps.ToList();
        if (cells.Count > 0)
        {
            yield return GameWait.Seconds(CHARGRE_TIME);
        }

        hub.wildCells.Settle(data.currentScreenTable);
        if (cells.Count == 0)
        {
            yield break;
        }

        hub.soundSystem.Play(Sound.G041_G022_SE_C2Receive);
        foreach (var cell in cells)
        {
            hub.winSymbolSystem.Land(cell.X, cell.Y);
            _wisps[ColourOf(cell) - 1].Fly(hub.winSymbolSystem.PlaceOf(cell.X, cell.Y), hub.wildPanelManager.Of(ColourOf(cell)).Node.WorldPosition, MOVE_TIME);
        }

        yield return GameWait.Seconds(MOVE_TIME);
        foreach (int colour in cells.Select(ColourOf).Distinct())
        {
            yield return Wait.For(hub.wildPanelManager.Of(colour).SetResult(data.WildsOf(colour)));
        }
    }

    private static int ColourOf(Gs.SymbolPoint cell) => cell.Symbol.Id - Colours.ToWild;
}
