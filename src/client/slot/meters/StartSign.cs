namespace Kavora.Client;

/// <summary>A sign over the reels that tells how many of a symbol start the respin, as the machine's table has it.</summary>
public static class StartSign
{
    private const float Width = 390;
    private const float Height = 40;
    private const string Coins = "respin.coins";

    public static void Add(SlotStage stage, Picture symbol)
    {
        float top = StageKit.UprightTop(stage.Rows);
        var sign = BarKit.Field(stage.Screen, 0, 0, Width, Height).Stands(new Place(445, 118, Width, Height), new Place(165, top - 45, Width, Height));
        sign.Name = House.StartSign;
        sign.Text(RuleFacts.Text(stage.Screen.World.Art.Facts(stage.Theme.Game).Numbers(Coins)[0]), 40, 20, new TextLook(34, Face.Gold, 6));
        _ = new FittedImage(sign.Box("symbol", 62, -5, 50, 50), symbol);
        sign.Text("", 245, 20, new TextLook(24, Edge: 4), fit: 255).Says("slot_starts_respin");
    }
}
