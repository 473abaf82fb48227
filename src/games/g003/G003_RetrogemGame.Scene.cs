namespace Kavora.Games.G003;

/// <summary>The hall of the classic machines covers the main reels; the boards over them stay.</summary>
public sealed partial class G003_RetrogemGame
{
    /// <summary>What the pay table shows, in the order of the pays.</summary>
    private static readonly int[][] Lines = [.. Enumerable.Range(12, 8).Select(symbol => new[] { symbol, symbol, symbol }), [12, 13, 14]];

    private readonly Node _hall;
    private readonly Label[] textRewards;

    public G003_RetrogemGame(Node screen, SlotTheme theme, G003_GameManager hub)
        : base(new Node(screen, "retrogem-logic"))
    {
        _hub = hub;
        _hall = new Node(screen, "retrogem").Fill();
        SceneryKit.Scenery(_hall, theme, 3).Picture = theme.World.Art[theme.Own("sky-classic")];
        var corner = _hall.Box("title", 0, 0, 1, 1).Stands(new Place(1106, 380, 170, 170), new Place(285, 112, 170, 170, .88f));
        EffectKit.Rays(corner, 85, 85, 380, .6f);
        corner.Picture(theme.Own("mole-drummer"), 0, 0, 170);
        slotClassicGames = [.. G003_TopJpManager.Gems.Select((_, machine) => new G003_ClassicSlots(new Node(Node, "machine"), _hall, theme, hub, machine))];
        textRewards = [.. ClassicBuilder.PayTable(_hall, slotClassicGames[0].Symbols, Lines, uprightTop: 274)];
    }
}
