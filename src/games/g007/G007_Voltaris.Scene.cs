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
        voltarisWinBar = screen.Box("respin-win", 0, 0, 1, 1).Stands(new Place(390, 111, 500, 42), new Place(110, 516, 500, 42, .85f));
        BarKit.Field(voltarisWinBar, 0, 0, 500, 42);
        goVoltarisWinBarNumFX = voltarisWinBar.Box("added", 250, 21, 0, 0);
        EffectKit.Rays(goVoltarisWinBarNumFX, 0, 0, 260, .7f);
        goVoltarisWinBarNumFX.Active = false;
        txtVoltarisWinBarNum = voltarisWinBar.Text("", 250, 21, new TextLook(36, Face.Gold, 7), fit: 440);
        naniVoltarisWinBarNum = new NumberAnimation_UGUI(txtVoltarisWinBarNum.Node);
        var sum = voltarisWinBar.Text("", 0, 0, 1);
        sum.Node.Active = false;
        naniVoltarisCollectWinNum = new NumberAnimation_UGUI(sum.Node);
    }
}
