namespace Kavora.Games.G006;

/// <summary>What the wheels gave, on the cell that turned them: the jackpot's name on its colour, then the odds.</summary>
internal sealed class G006_RespinWinSymFace_Jp
{
    private readonly Image sprJpBg;
    private readonly Label sprJpSym;
    private readonly Label sprJpOdds;

    public G006_RespinWinSymFace_Jp(Node cell, Picture tablet)
    {
        sprJpBg = new Image(new Node(cell, "jackpot") { SizeDelta = new(tablet.Width, tablet.Height) }, tablet);
        sprJpSym = cell.Text("", 0, -15, new TextLook(29, Edge: 7), fit: 112);
        sprJpOdds = cell.Text("", 0, 14, new TextLook(32, Face.Gold, 7));
    }

    public void Init() => sprJpBg.Node.Active = sprJpSym.Node.Active = sprJpOdds.Node.Active = false;

    public void ShowJackpot(int tier)
    {
        (sprJpBg.Node.Active, sprJpBg.Color) = (true, JackpotTiers.Colours[tier].Rim);
        sprJpSym.Text = JackpotTiers.Names[tier];
        sprJpSym.Node.PopIn();
    }

    public void ShowOdds(uint odds)
    {
        sprJpOdds.Text = G006_WheelGame.OddsText(odds);
        sprJpOdds.Node.PopIn();
    }
}
