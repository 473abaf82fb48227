namespace Kavora.Games.G006;

/// <summary>What the wheels gave, on the cell that turned them: the jackpot's name on its colour, then the odds.</summary>
internal sealed class G006_RespinWinSymFace_Jp
{
    private readonly Image _sprJpBg;
    private readonly Label _sprJpSym;
    private readonly Label _sprJpOdds;

    public G006_RespinWinSymFace_Jp(Node cell, Picture tablet)
    {
        _sprJpBg = new Image(new Node(cell, "jackpot") { SizeDelta = new(tablet.Width, tablet.Height) }, tablet);
        _sprJpSym = cell.Text("", 0, -15, new TextLook(29, Edge: 7), fit: 112);
        _sprJpOdds = cell.Text("", 0, 14, new TextLook(32, Face.Gold, 7));
    }

    public void Init() => _sprJpBg.Node.Active = _sprJpSym.Node.Active = _sprJpOdds.Node.Active = false;

    public void ShowJackpot(int tier)
    {
        (_sprJpBg.Node.Active, _sprJpBg.Color) = (true, JackpotTiers.Colours[tier].Rim);
        _sprJpSym.Text = JackpotTiers.Names[tier];
        _sprJpSym.Node.PopIn();
    }

    public void ShowOdds(uint odds)
    {
        _sprJpOdds.Text = G006_WheelGame.OddsText(odds);
        _sprJpOdds.Node.PopIn();
    }
}
