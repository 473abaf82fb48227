namespace Kavora.Games.G015;

/// <summary>The wins on the reels. Their cycle stands still during a match.</summary>
public sealed class G015_WinSymbolSystem(Node node, ReelsView view, G015_SlotMainGame game) : MatchWinSymbols(node, view, game)
{
    private readonly G015_GameManager g015gm = game.g015gm;

    public override void ShowWinLoop()
    {
        if (!g015gm.m_bInJPGame)
        {
            base.ShowWinLoop();
        }
    }
}
