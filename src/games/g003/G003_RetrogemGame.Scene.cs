namespace Kavora.Games.G003;

/// <summary>The hall of the classic machines covers the main reels; the boards over them stay.</summary>
public sealed partial class G003_RetrogemGame
{
    /// <summary>What the pay table shows, in the order of the pays.</summary>
    private static readonly int[][] Lines = [.. Enumerable.Range(12, 8).Select(symbol => new[] { symbol, symbol, symbol }), [12, 13, 14]];

    private readonly Node _hall;

    public G003_RetrogemGame(Node screen, SlotTheme theme, G003_GameManager hub)
        : base(new Node(screen, "retrogem-logic"))
    {
        _hub = hub;
        _hall = new Node(screen, "retrogem").Fill();
        SceneryKit.Scenery(_hall, theme, 3).Picture = theme.World.Art[theme.Own("sky-classic")];
        slotClassicGames = [.. G003_TopJpManager.Gems.Select((_, machine) => new G003_SlotClassicGame(new Node(Node, "machine"), _hall, theme, hub, machine))];
        PayTable = new ClassicPayTable(_hall, slotClassicGames[0].classicSlots.Symbols, Lines, uprightTop: 160);
    }

    internal ClassicPayTable PayTable { get; }
}
