/*
 * Sets up the classic machine for ClassicFeature: its symbols and lines, its record from the last
 * reply, and the walk on the map that leads to it.
 */
namespace Kavora.Games.G014;

/// <summary>The classic machine that a signal of the map opens.</summary>
public sealed class G014_ClassicSlotsManager(Node screen, SlotTheme theme, G014_GameManager hub)
    : ClassicFeature(new Node(screen, "classic-manager"), hub, Build(screen, theme))
{
    private const float RowHeight = 138;
    private const int Paying = 8;

    /// <summary>
    /// The place in this list is the symbol's id and part of its picture name, such as
    /// "classic-00-seven-red". Paying covers the first eight, so reordering changes both pictures
    /// and pay.
    /// </summary>
    private static readonly string[] Symbols =
    [
        "seven-red", "seven-blue", "seven-gold", "three-bars", "two-bars", "one-bar", "cherries", "bell",
        "diamond", "horseshoe", "clover", "star", "lemon", "plum", "orange",
    ];

    private readonly G014_GameManager _hub = hub;

    /// <summary>
    /// G014_GameData.Take puts in a new record when a reply brings none.
    /// </summary>
    protected override Gs.CommonClassicGameInfo Record => _hub.gameData.extraInfo.ClassicGame;

    protected override Range Fillers => ..Paying;

    protected override IEnumerator<Wait> LeadTo(Action putUp) => _hub.mapManager.ShowMapPoint(putUp);

    private static ClassicSlots Build(Node screen, SlotTheme theme) => ClassicBuilder.Classic(
        screen,
        theme,
        LinesFrom(0, Paying),
        [.. Symbols.Select((name, id) => theme.Symbol(FormattableString.Invariant($"classic-{id:00}-{name}"), RowHeight, "classic"))]);
}
