/*
 * Sends the wisps of a spin to their panels and reports the end through isAllCollectFinish, on
 * which the spin waits before it shows wins. ShowCollectWild starts the sequence: the machine is
 * darkened, Send turns the cells into wilds and launches a wisp for each, and the panels count
 * once all have arrived. Wisps are kept in one pool per colour and used again.
 */
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Wisps that have landed leave wilds behind and fly to the panels of their colours, which count them.</summary>
public sealed class G041_WildCollectManager(Node node, G041_GameManager g041_gameManager) : Component(node)
{
    /// <summary>How far a wisp grows on its way, by colour.</summary>
    private static readonly float[] ARR_WILD_END_SCALE_VALUE = [1.1f, 2.8f, 2.2f, 2.2f];

    private readonly Dictionary<int, List<G041_WildCollect>> _dicListWildCollectPool = [];

    public bool isAllCollectFinish { get; private set; } = true;

    public void ShowCollectWild()
    {
        // Copied, because the sequence runs over many frames and the list in the game data may
        // change meanwhile.
        List<Gs.SymbolPoint> collected = [.. g041_gameManager.gameData.CollectedWilds];
        // Set before the sequence starts, so a caller that waits right after this call sees it;
        // with nothing to collect it is true at once.
        isAllCollectFinish = collected.Count == 0;
        if (!isAllCollectFinish)
        {
            Run(WaitShowCollectWild(collected));
        }
    }

    private IEnumerator<Wait> WaitShowCollectWild(List<Gs.SymbolPoint> collected)
    {
        var (panels, masks) = (g041_gameManager.wildPanelManager, g041_gameManager.maskManager);
        panels.SetAllWildCanvasPanel();
        yield return Wait.For(masks.ShowOrHideMachine(true));
        g041_gameManager.soundSystem.Play(Sound.G041_G022_SE_C2Receive);
        // Sends all in the same step; two wisps of one colour therefore need two members of the
        // pool.
        var flying = collected.ConvertAll(Send);
        yield return Wait.Until(() => flying.TrueForAll(static wisp => wisp.isMoveFinish));
        panels.SetAllWildPanelResult();
        // Wisps and panels end at their own times, and the darkening may lift only after both.
        yield return Wait.Until(() => flying.TrueForAll(static wisp => wisp.isCollectFinish) && panels.isSetResultFinish);
        yield return Wait.For(masks.ShowOrHideMachine(false));
        panels.Init();
        isAllCollectFinish = true;
    }

    private G041_WildCollect Send(Gs.SymbolPoint wild)
    {
        int colour = g041_gameManager.GetScatterIdCorrespondingToChangedWildId(wild.Symbol.Id);
        var (cell, wins) = ((wild.X, wild.Y), g041_gameManager.winSymbolSystem);
        // The reel gets the changed wild before its animation is shown and the wisp leaves, so the
        // cell is not left empty.
        wins.GiveToReel(cell, wild.Symbol.Id, 1);
        wins.ShowChangeSymbol(cell);
        var wisp = WispAtRest(colour);
        wisp.Collect(wins.MiddleOf(cell), g041_gameManager.wildPanelManager.PlaceOf(colour));
        return wisp;
    }

    /// <summary>A free wisp of a colour; another one is made only when all are in flight.</summary>
    private G041_WildCollect WispAtRest(int colour)
    {
        if (!_dicListWildCollectPool.TryGetValue(colour, out var pool))
        {
            _dicListWildCollectPool[colour] = pool = [];
        }

        if (pool.Find(wisp => wisp.isCollectFinish) is { } idle)
        {
            return idle;
        }

        // The pool grows to the largest number of one colour ever in flight together and is not
        // reduced.
        var made = new G041_WildCollect(Node, g041_gameManager, colour, ARR_WILD_END_SCALE_VALUE[colour - 1]);
        pool.Add(made);
        return made;
    }
}
