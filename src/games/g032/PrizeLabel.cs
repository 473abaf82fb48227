using static Kavora.Games.G032.G032_GameManager;

namespace Kavora.Games.G032;

/// <summary>What a cell of the respin's board holds for the coin that lands on it.</summary>
public sealed class PrizeLabel
{
    private readonly SymbolSet _symbols;
    private readonly Label _text;
    private readonly Image _jackpot;

    public PrizeLabel(Node cell, SymbolSet symbols)
    {
        _symbols = symbols;
        Mark = OneShotKit.Sweep(cell, -70, 30, 140, .5f);
        Node = BarKit.Field(cell, -62, 13, 124, 36);
        _text = Node.TextInside("", new TextLook(28, Face.Gold, 5), 16);
        _jackpot = new FittedImage(Node.Box("jackpot", -24, -10, 48, 48), symbols.Pictures[FirstJackpotPicture]);
    }

    public Node Node { get; }

    /// <summary>Tells that a new prize comes.</summary>
    public OneShot Mark { get; }

    public void Show(Gs.ReelSymbol cell)
    {
        int jackpot = JackpotOf(cell);
        _jackpot.Node.Active = jackpot >= 0;
        _jackpot.Picture = _symbols.Pictures[FirstJackpotPicture + Math.Max(0, jackpot)];
        _text.Look = _text.Look with { Face = jackpot >= 0 ? Face.Gold : Face.White };
        _text.Text = jackpot >= 0 ? CoinLabels.NameOf(jackpot) : CoinLabels.Short(CoinLabels.WorthOf(cell.ExtraInfo));
    }
}
