/*
 * Turns the symbol ids on the visible cells into motion, sparkles and sound. The main game calls
 * the two Check methods as a reel stops and the Show methods when a feature is won; WinSymbolInit
 * clears up afterwards. Ids up to 4 count as diamonds, and 0 is the scatter as well, so one cell
 * can take part in both. AddFlights has to run before ShowDiamondSymbolFlyAnime, which finds no
 * flights until then.
 */
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>What happens on the visible cells: wins, symbols that land, what has won a feature, and diamonds that fly to their boards.</summary>
public sealed class G003_WinSymbolSystem : SlotWinSymbols
{
    internal const int Mole = 7;

    private const int Scatter = 0;
    private const int LastDiamond = 4;
    private const int Snare = 5;
    private const int Thunder = 6;
    /// <summary>
    /// Has to match the row count of the main game, because the index of a sparkle is reckoned from
    /// it.
    /// </summary>
    private const int Rows = 3;
    private const float StepTime = 2;
    private const float BetweenReels = 1.5f;
    private const float DiamondsPlay = 4;

    public readonly ReelSuspense prewinCtrl;

    private readonly G003_GameManager _hub;
    private readonly Node[] _vecDiamondParticle;
    private G003_DiamondFly[] _vecDiamondFly = [];

    public G003_WinSymbolSystem(Node node, ReelsView view, G003_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        _hub = hub;
        prewinCtrl = new ReelSuspense(view, hub.soundSys.Entry(Sound.G003_SE_ReadyHand).Source);
        Figures.Awaits = picture => ReferenceEquals(picture, view.Symbols.Pictures[Scatter]);
        var sparkles = view.NewLayer("sparkles");
        // One sparkle for each cell, reel by reel: cell 7 is reel 2, row 1, found again as 2 * 3 +
        // 1.
        _vecDiamondParticle = [.. Enumerable.Range(0, view.Reels.Length * Rows).Select(cell =>
            EffectKit.Sparkle(view.OnCell(sparkles, cell / Rows, cell % Rows), cell % 2 * 41 - 24, -30 + cell % 4, 64).Node)];
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        // CheckDiamondSymbols only switches sparkles on, so they stay lit until this call.
        Array.ForEach(_vecDiamondParticle, sparkle => sparkle.Active = false);
    }

    /// <summary>Drums and wilds choose the sound of their reel; those that belong to the game that is played hop, too.</summary>
    public void CheckHintSymbols(int reelNum)
    {
        // Thunder hops in both games, the mole only in free games and the snare only outside them.
        Land(reelNum, symbol => symbol is Thunder || symbol == (_hub.bInFreeGame ? Mole : Snare));
        // The sound looks for all three symbols in either game, so a snare in free games does not
        // hop but is still heard.
        var landed = Find(symbol => symbol is Snare or Thunder or Mole, reelNum).ConvertAll(cell => SymbolAt(cell.Reel, cell.Row));
        if (landed.Count == 0)
        {
            _hub.LandingSound.Plain();
            return;
        }

        // One sound serves the whole reel, and a single Thunder decides it, whatever else has
        // landed.
        _hub.soundSys.Play(landed.Contains(Thunder) ? Sound.G003_SE_ScatterStop : Sound.G003_SE_RapidPayStop);
    }

    public void CheckDiamondSymbols(int reelNum)
    {
        foreach (int row in RowsWith(reelNum, IsDiamond))
        {
            _hub.soundSys.Play(Sound.G003_SE_DiamodSymbolStop);
            _vecDiamondParticle[reelNum * Rows + row].Active = true;
            // The scatter is a diamond too, but it dances where the other four only land.
            if (FaceAt(reelNum, row).m_iReelFaceSymbol == Scatter)
            {
                Dance(reelNum, row);
            }
            else
            {
                Land(reelNum, row);
            }
        }
    }

    public void ShowScatterAni(Gs.WinScreenTable? cells)
    {
        _hub.soundSys.Play(Sound.G003_SE_FreeGamesIntro);
        Cheer(cells ?? new(), static symbol => symbol == Scatter);
    }

    public void ShowRapidSymbolsAni(Gs.WinScreenTable? cells) => Cheer(cells ?? new(), static symbol => symbol is Thunder or Mole);

    /// <summary>Reel after reel the diamonds fly to their board and bring its spins; then they dance together.</summary>
    public IEnumerator<Wait> ShowDiamondSymbolFlyAnime()
    {
        var data = _hub.gameData;
        var spins = data.retrogem.SpinNums;
        // Reels without spins are passed over: with spins of 0, 2, 0, 0, 1 only reels 1 and 4 take
        // a turn.
        foreach (int reel in Enumerable.Range(0, spins.Count).Where(reel => spins[reel] > 0))
        {
            foreach (int row in RowsWith(reel, IsDiamond))
            {
                Figures.PlayOnce(reel, row, SymbolMotions.Fire);
                // There is one flight for each row, not for each cell, so the next reel uses the
                // same ones again.
                _vecDiamondFly[row].PlayFly(FaceAt(reel, row).m_spSymbol.Picture, Figures.CellAt(reel, row), _hub.topJpMgr.BoardOf(reel));
            }

            _hub.soundSys.Play(Sound.ClassicSlot_SE_Collect);
            yield return G003_DiamondFly.Arrives;
            _hub.topJpMgr.ShowEffectGetDiamond(reel);
            _hub.retrogemGame.classicTopMgr.ShowSpinPanel(reel, spins[reel]);
            // Fills the turn up to BetweenReels, 1.5 in all. Arrives has to stay below that, or
            // the rest would be negative.
            yield return BetweenReels - G003_DiamondFly.Arrives;
        }

        Cheer(data.TriggerCellsOf(data.currentGameType, Gs.EnumGameType.GameClassic));
        _hub.soundSys.Play(Sound.ClassicSlot_SE_Intro);
        // The fade starts together with the dance, so the music sinks while the diamonds play.
        _hub.soundSys.FadeOut(_hub.soundSys.Entry(_hub.Music));
        yield return DiamondsPlay;
    }

    /// <summary>Diamonds fly over the boards, so they come later than the rest.</summary>
    internal void AddFlights(Node screen) => _vecDiamondFly = [.. Enumerable.Range(0, Rows).Select(_ => new G003_DiamondFly(screen))];

    protected override bool IsFramed(Gs.SymbolPoint cell) => SymbolAt(cell.X, cell.Y) != Thunder;

    /// <summary>
    /// Relies on the diamonds having the lowest ids, 0 to 4 without a gap; a new symbol has to be
    /// numbered above them.
    /// </summary>
    private static bool IsDiamond(int symbol) => symbol <= LastDiamond;

    /// <summary>
    /// The rows are gathered into an array first, so the loops walk a fixed list while they animate
    /// those cells.
    /// </summary>
    private int[] RowsWith(int reel, Func<int, bool> symbol) => [.. Find(symbol, reel).Select(cell => cell.Row)];
}
