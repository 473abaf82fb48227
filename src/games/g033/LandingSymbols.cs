using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Books and flowers of one set of reels: they sound and move when they land, and again when they have won something.</summary>
internal sealed class LandingSymbols(ReelsView view, Text_ReelMgr reels, G033_GameManager hub)
{
    public CellFigures Figures { get; } = new(view);

    /// <summary>Reel by reel from the top.</summary>
    public IEnumerable<(int Reel, int Row)> CellsOf(int symbol) =>
        from reel in Enumerable.Range(0, WoodSymbols.Reels)
        from row in Enumerable.Range(0, WoodSymbols.Rows)
        where reels.m_vecReel[reel].m_vecReelFace[WoodSymbols.Above + row].m_iReelFaceSymbol == symbol
        select (reel, row);

    public void Land(int reel)
    {
        var (hasBook, hasFlower) = (Move(reel, WoodSymbols.Book), Move(reel, WoodSymbols.Flower));
        if (hasBook || hasFlower)
        {
            hub.soundSystem.Play(hasBook ? Sound.G033_G026_SE_ScatterStop : Sound.G033_SE_FlowerStop);
        }
        else
        {
            hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    private bool Move(int reel, int symbol)
    {
        var cells = CellsOf(symbol).Where(cell => cell.Reel == reel).ToList();
        cells.ForEach(cell => Figures.PlayOnce(reel, cell.Row, SymbolMotions.Land));
        return cells.Count > 0;
    }
}
