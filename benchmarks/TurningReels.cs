/*
 * Builds a complete machine screen from the client's kits, with scenery, reels, jackpots and both
 * bars, but without a server or a game behind it. If it is to turn, the first frame fills the
 * reels and starts them, and each fixed step moves them on; nothing here asks them to stop.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Benchmarks;

/// <summary>A machine's screen whose reels rest, or turn and never land.</summary>
internal sealed class TurningReels : Component
{
    private const int Reels = 5;
    private const int Rows = 3;
    private const int Hidden = 4;

    private readonly ReelMgr _reels;
    private readonly bool _turn;

    public TurningReels(Node node, bool turn)
        : base(node)
    {
        _turn = turn;
        node.Fill();
        var theme = new SlotTheme(World, "g001");
        SceneryKit.Scenery(node, theme, Rows);
        _reels = ReelBuilder.PlainReels(ReelKit.Reels(node, theme, Reels, Rows, Rows + Hidden));
        JackpotKit.Jackpots(node);
        TopBarKit.TopBar(node, theme, "PELLORAN VAULT");
        BottomBarKit.BottomBar(node, theme);
    }

    protected override void OnFirstFrame()
    {
        if (!_turn)
        {
            return;
        }

        // No server deals symbols here, so each reel gets the ids 0 to 6, one for each of its 3
        // visible and 4 hidden rows, as both its strip and its result. They are in place before
        // the spin starts.
        foreach (var reel in _reels.m_vecReel)
        {
            reel.m_vecReelResultSymbol_Id = reel.m_pbReelSymbolGridle_Id = [.. Enumerable.Range(0, Rows + Hidden)];
            reel.m_vecReelResultSymbol_ExtraInfo = reel.m_pbReelSymbolGridle_ExtraInfo = [.. Enumerable.Repeat("", Rows + Hidden)];
        }

        _reels.SpinReel();
    }

    /// <summary>
    /// Runs for resting reels too, so both variants pay for the update.
    /// </summary>
    protected override void OnFixed() => _reels.ReelUpdate();
}
