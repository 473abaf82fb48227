/*
 * Builds the respin's own field of cells and its win bar. The constructor keeps the main reels
 * beside the new cells, so that the feature has both groups at hand, and AddWinBar fills the
 * fields that PayOut and Count use.
 */
namespace Kavora.Games.G007;

public sealed partial class G007_Voltaris
{
    public G007_Voltaris(Node node, G007_GameManager hub, SpinsLeftSign sign, SlotStage stage, Node mainReels)
        : base(node)
    {
        g007_gameManager = hub;
        _sign = sign;
        mainReelGroup = mainReels;
        var cells = CellKit.Cells(stage.View, stage.Theme);
        voltarisReelGroup = cells.Node;
        voltarisReelMgr = ReelBuilder.TextCells(cells);
        // The range leaves out its end, so the fillers are symbols 4 to 13: no scatter, coin,
        // bubble, wild or high coin passes by as one.
        voltarisReelMgr.Fillers = (G007_SlotMainGame.Wild + 1)..G007_SlotMainGame.HighCoin;
        AddWinBar(node);
    }

    /// <summary>Adds the bar of the win, which stands where the count of rounds was.</summary>
    private void AddWinBar(Node screen)
    {
        (voltarisWinBar, naniVoltarisWinBarNum) = WinSign.Build(screen, G007_CoinCollectAni.Pearl);
        txtVoltarisWinBarNum = naniVoltarisWinBarNum.m_txtNum;
        goVoltarisWinBarNumFX = new Node(voltarisWinBar, "added") { SiblingIndex = 0, Active = false };
        EffectKit.Sparks(goVoltarisWinBarNumFX, 70, new(20, 44), new(120, 260), new(500, 50));
        // This label is never seen. It only gives the second number display a node to live on,
        // where the running sum is kept apart from the rolling figure.
        var sum = voltarisWinBar.Text("", 0, 0, 1);
        sum.Node.Active = false;
        naniVoltarisCollectWinNum = new NumberAnimation_UGUI(sum.Node);
    }
}
