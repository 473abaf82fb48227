/*
 * Draws a won jackpot on one respin cell in two steps, its name on a coloured tablet and then its
 * odds. Init hides all three pieces; ShowJackpot lights the tablet and pops in the name, and
 * ShowOdds adds the odds without touching either.
 */
namespace Kavora.Games.G006;

/// <summary>What the wheels gave, on the cell that turned them: the jackpot's name on its colour, then the odds.</summary>
internal sealed class G006_RespinWinSymFace_Jp
{
    private readonly Image _sprJpBg;
    private readonly Label _jackpotName;
    private readonly Label _jackpotOdds;

    public G006_RespinWinSymFace_Jp(Node cell, Picture tablet)
    {
        _sprJpBg = new Image(new Node(cell, "jackpot") { SizeDelta = new(tablet.Width, tablet.Height) }, tablet);
        _jackpotName = cell.Text("", 0, -15, new TextLook(29, Edge: 7), fit: 112);
        _jackpotOdds = cell.Text("", 0, 14, new TextLook(32, Face.Gold, 7));
    }

    public void Init() => _sprJpBg.Node.Active = _jackpotName.Node.Active = _jackpotOdds.Node.Active = false;

    /// <summary>
    /// The tier indexes both the colours and the names of JackpotTiers, so it must be in range for
    /// both.
    /// </summary>
    public void ShowJackpot(int tier)
    {
        (_sprJpBg.Node.Active, _sprJpBg.Color) = (true, JackpotTiers.Colours[tier].Rim);
        _jackpotName.Text = JackpotTiers.Names[tier];
        _jackpotName.Node.PopIn();
    }

    public void ShowOdds(uint odds)
    {
        _jackpotOdds.Text = G006_WheelGame.OddsText(odds);
        _jackpotOdds.Node.PopIn();
    }
}
