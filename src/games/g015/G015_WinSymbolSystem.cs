namespace Kavora.Games.G015;

/// <summary>The wins on the reels. Their cycle stands still during a match.</summary>
public sealed class G015_WinSymbolSystem(Node node, ReelsView view, G015_SlotMainGame game) : MatchWinSymbols(node, view, game)
{
    private G015_GameManager Hub { get; } = game.g015gm;

    public override void ShowWinLoop()
    {
        if (!Hub.m_bInJPGame)
        {
            base.ShowWinLoop();
        }
    }
}
