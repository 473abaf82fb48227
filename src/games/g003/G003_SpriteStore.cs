/*
 * Keeps two lists of pictures for the main reels, both indexed by symbol id, and switches between
 * them. The constructor fills them and registers the motions of the free pictures; ChangeGameType
 * puts one list on the reels when G003_SlotFreeGame enters or leaves its stage.
 */
namespace Kavora.Games.G003;

/// <summary>The pictures on the main reels: in free games the gems shine, the letters are set in gold, and the mole wins with a drum roll.</summary>
public sealed class G003_SpriteStore
{
    public const int BASE = 0;
    public const int FREE = 1;

    /// <summary>
    /// Each track ends at .6 with the value it began with, so the symbol comes to rest where it
    /// started.
    /// </summary>
    private static readonly Clip FreeWildSpineAnime = new(
        SymbolMotions.Win,
        .6f,
        true,
        new Track("back", Moves.Scale, (0, 1), (.08f, 1.16f), (.15f, 1), (.23f, 1.16f), (.3f, 1), (.42f, 1.24f), (.6f, 1)),
        new Track("mole", Moves.Angle, (0, 0), (.08f, 9), (.23f, -9), (.42f, 5), (.6f, 0)),
        new Track("", Moves.Y, (0, 0), (.08f, -4), (.15f, 0), (.23f, -4), (.3f, 0), (.42f, 14, Ease.Out), (.6f, 0, Ease.In)));

    public readonly List<Picture> list_baseSprite;
    public readonly List<Picture> list_freeSprite;

    private readonly G003_GameManager _hub;

    public G003_SpriteStore(SlotStage stage, G003_GameManager hub)
    {
        _hub = hub;
        list_baseSprite = [.. stage.View.Symbols.Pictures];
        // Starts as a copy, so a symbol without a -free picture keeps its base one at the same
        // index.
        list_freeSprite = [.. list_baseSprite];
        var (theme, art) = (stage.Theme, stage.Theme.World.Art);
        foreach (var symbol in art.Facts(theme.Game).Symbols.Where(symbol => art.Has(symbol.Picture + "-free")))
        {
            var picture = art[symbol.Picture + "-free"];
            list_freeSprite[symbol.Id] = theme.Symbol(Path.GetFileName(picture.Name), stage.View.Wide.CellHeight, symbol.Role);
            theme.Motions()[picture.Name] = SymbolMotions.Of(picture, symbol.Role, symbol.Id == G003_WinSymbolSystem.Mole ? [FreeWildSpineAnime] : []);
        }
    }

    public void ChangeGameType(int type)
    {
        if (type is not (BASE or FREE))
        {
            return;
        }

        // The list in reelData and the faces already on the reels are changed separately; without
        // the loop the visible symbols would keep their old pictures.
        var pictures = _hub.reelData.m_vecReelSprite = type == FREE ? list_freeSprite : list_baseSprite;
        // A negative symbol has no place in the list and would fail as an index, so such faces are
        // passed over.
        foreach (var face in _hub.reelMgr.m_vecReel.SelectMany(reel => reel.m_vecReelFace).Where(face => face.m_iReelFaceSymbol >= 0))
        {
            face.m_spSymbol.Picture = pictures[face.m_iReelFaceSymbol];
        }
    }
}
