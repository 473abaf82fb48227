/*
 * Shows wins on the main reels and lifts the wilds of the free games. After a free spin the main
 * game asks CheckHaveWildSymbol, clears the wins and calls ShowWildLevelUp, which changes the
 * signs and starts Rise. Rise goes on by itself until WinSymbolInit stops it.
 */
using static Kavora.Games.G032.G032_GameManager;

namespace Kavora.Games.G032;

/// <summary>Wins on the main reels, and the wilds of the free games that rise a level.</summary>
public sealed class G032_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 2;

    private static readonly int[] Wilds = [.. Enumerable.Range(WILD_MIN_ID, WILD_MAX_ID - WILD_MIN_ID + 1)];

    private const float RiseTime = .3f;

    private readonly Dictionary<(int Reel, int Row), OneShot> _flashes;
    private StepTask? _rise;

    public G032_WinSymbolSystem(Node node, ReelsView view, G032_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        Hub = hub;
        var layer = view.NewLayer("level-ups");
        _flashes = Cells.ToDictionary(cell => cell, cell => OneShotKit.Flash(view.OnCell(layer, cell.Reel, cell.Row), 0, 0, 280));
    }

    private G032_GameManager Hub { get; }

    public bool CheckHaveWildSymbol() => CellsOf(Wilds).Any();

    public override void WinSymbolInit()
    {
        // Stopped first, so that no wild changes its face after the wins are cleared.
        _rise?.Stop();
        base.WinSymbolInit();
    }

    /// <summary>The signs over the reels take their new multipliers, and all wilds rise a level. Nobody has to wait for it.</summary>
    public void ShowWildLevelUp()
    {
        // The highest wild is left out: Rise adds 1 to the id, which would lead past WILD_MAX_ID.
        var rising = CellsOf(Wilds[..^1]);
        var flashing = rising.FindAll(cell => BuffWilds.IsOver(cell.Reel));
        flashing.ForEach(cell => _flashes[cell].Play());
        // ShowWildEffect has to stand first, as it changes the signs; behind a true flashing.Count
        // > 0 it would be skipped.
        if (Hub.slotFreeGame.ShowWildEffect(CellsOf(Wilds).Select(cell => cell.Reel)) || flashing.Count > 0)
        {
            Hub.soundSystem.Play(G032_SoundSystem.Sound.G032_SE_FreeGames_Wild_Transform);
        }

        _rise = Run(Rise(rising));
    }

    private IEnumerator<Wait> Rise(List<(int Reel, int Row)> cells)
    {
        yield return RiseTime;
        foreach (var (reel, row) in cells)
        {
            var risen = new Gs.ReelSymbol { Id = SymbolAt(reel, row) + 1 };
            // Faces are counted with the hidden rows above, so visible row 0 is face 2.
            Hub.reelMgr.m_vecReel[reel].SetSingleFace(G032_SlotMainGame.RowsAbove + row, risen);
            Figures.PlayOnce(reel, row, SymbolMotions.Land);
        }
    }
}
