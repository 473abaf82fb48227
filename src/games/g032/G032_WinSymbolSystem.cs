using static Kavora.Games.G032.G032_GameManager;

namespace Kavora.Games.G032;

/// <summary>Wins on the main reels, and the wilds of the free games that rise a level.</summary>
public sealed class G032_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 2;

    private static readonly int[] Wilds = [.. Enumerable.Range(WILD_MIN_ID, WILD_MAX_ID - WILD_MIN_ID + 1)];

    private readonly Dictionary<(int Reel, int Row), OneShot> _flashes;

    public G032_WinSymbolSystem(Node node, ReelsView view, G032_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        Hub = hub;
        var layer = view.NewLayer("level-ups");
        _flashes = Cells.ToDictionary(cell => cell, cell => OneShotKit.Flash(view.OnCell(layer, cell.Reel, cell.Row), 0, 0, 280));
    }

    private G032_GameManager Hub { get; }

    public bool CheckHaveWildSymbol() => CellsOf(Wilds).Any();

    public IEnumerator<Wait> ShowWildLevelUp()
    {
        var rising = CellsOf(Wilds[..^1]).ToList();
        rising.ForEach(cell => _flashes[cell].Play());
        if (rising.Count > 0)
        {
            Hub.soundSystem.Play(G032_SoundSystem.Sound.G032_SE_FreeGames_Wild_Transform);
        }

        yield return Wait.For(Hub.slotFreeGame.ShowWildEffect());
        foreach (var (reel, row) in rising)
        {
            var risen = new Gs.ReelSymbol { Id = SymbolAt(reel, row) + 1 };
            Hub.reelMgr.m_vecReel[reel].SetSingleFace(Hub.slotMainGame.GetWinFacePosByNum(row), risen);
            Figures.PlayOnce(reel, row, SymbolMotions.Land);
        }
    }
}
