/*
 * Ties the shared classic feature to this machine: it supplies the record, the symbols and the way
 * in through the map, and the base class runs the game.
 */
namespace Kavora.Games.G005;

/// <summary>The classic machine that an ingot of the map opens.</summary>
public sealed class G005_ClassicSlotsManager(Node node, G005_GameManager hub, ClassicSlots classic) : ClassicFeature(node, hub, classic)
{
    private const int FirstSymbol = 12;
    private const int Symbols = 8;

    internal static readonly int[][] Lines = LinesFrom(FirstSymbol, Symbols);

    private readonly G005_GameManager _hub = hub;

    protected override Gs.CommonClassicGameInfo Record => _hub.gameData.extraInfo.ClassicGame;

    /// <summary>
    /// The end of a range is exclusive, so 12..20 covers symbols 12 to 19.
    /// </summary>
    protected override Range Fillers => FirstSymbol..(FirstSymbol + Symbols);

    protected override IEnumerator<Wait> LeadTo(Action putUp) => _hub.mapManager.ShowMapPoint(putUp);

    protected override void ClassicInit()
    {
        // Sprites are handed over before the base set-up runs, so that it finds them in place.
        classicSlots.reelData.m_vecReelSprite = _hub.spriteStore.listSymbol;
        classicSlots.listWinSymbol = _hub.spriteStore.listClassicWin;
        base.ClassicInit();
    }
}
