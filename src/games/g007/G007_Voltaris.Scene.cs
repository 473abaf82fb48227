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
        AddWinBar(node);
    }

    /// <summary>Stands where the count of rounds was.</summary>
    private void AddWinBar(Node screen)
    {
        voltarisWinBar = screen.Box("respin-win", 0, 0, 1, 1).Stands(new Place(420, 106, 440, 64), new Place(74, 474, 440, 64, 1.3f));
        goVoltarisWinBarNumFX = voltarisWinBar.Box("added", 220, 32, 0, 0);
        EffectKit.Sparks(goVoltarisWinBarNumFX, 70, new(20, 44), new(120, 260), new(420, 50));
        goVoltarisWinBarNumFX.Active = false;
        BarKit.Field(voltarisWinBar, 0, 0, 440, 64);
        voltarisWinBar.Picture(G007_CoinCollectAni.Pearl, -22, -4, 72);
        txtVoltarisWinBarNum = voltarisWinBar.Text("", 236, 32, new TextLook(50, Face.Gold, 8), fit: 350);
        naniVoltarisWinBarNum = new NumberAnimation_UGUI(txtVoltarisWinBarNum.Node);
        var sum = voltarisWinBar.Text("", 0, 0, 1);
        sum.Node.Active = false;
        naniVoltarisCollectWinNum = new NumberAnimation_UGUI(sum.Node);
    }
}
