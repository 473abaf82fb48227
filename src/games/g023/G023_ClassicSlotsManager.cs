namespace Kavora.Games.G023;

/// <summary>The classic machine that an ember of the map opens.</summary>
public sealed class G023_ClassicSlotsManager(Node screen, SlotTheme theme, G023_GameManager hub)
    : ClassicFeature(new Node(screen, "classic-manager"), hub, ClassicBuilder.Classic(screen, theme, Lines, Pictures(theme)))
{
    private const float RowHeight = 138;

    /// <summary>What the pay table shows, in the order of the pays.</summary>
    private static readonly int[][] Lines = [.. ((int[])[6, 5, 4, 7, 8, 2, 1, 3]).Select(symbol => new[] { symbol, symbol, symbol }), [12, 13, 14], [6, 5, 4]];

    private static readonly Dictionary<int, string> Names = new()
    {
        [1] = "01-seven-red",
        [2] = "02-seven-blue",
        [3] = "03-seven-gold",
        [4] = "04-bar-3",
        [5] = "05-bar-2",
        [6] = "06-bar-1",
        [7] = "07-cherry",
        [8] = "08-bell",
        [12] = "12-flame-red",
        [13] = "13-flame-blue",
        [14] = "14-flame-green",
    };

    private readonly G023_GameManager _hub = hub;

    /// <summary>The record of the classic machine; without its pays that is played all the same.</summary>
    protected override Gs.CommonClassicGameInfo Record => _hub.gameData.extraInfo.ClassicGame ?? new();

    protected override Range Fillers => 1..9;

    protected override IEnumerator<Wait> LeadTo(Action putUp) => _hub.mapManager.ShowMapPoint(putUp);

    private static Picture[] Pictures(SlotTheme theme) =>
        [.. Enumerable.Range(0, Names.Keys.Max() + 1).Select(id => theme.Symbol("classic-" + Names.GetValueOrDefault(id, Names[1]), RowHeight, "classic"))];
}
