using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>A coin that is locked on its cell.</summary>
public sealed class G011_VoltarisCoin : RespinCoin
{
    private readonly SymbolSet _symbols;
    private readonly SymbolFigure _figure;

    internal G011_VoltarisCoin(Node cell, SymbolSet symbols)
        : base(cell)
    {
        _symbols = symbols;
        goCoin = new Node(cell, "shown") { Scale = new Vector2(World.PixelsPerUnit), Active = false };
        face = new FaceView(goCoin, symbols);
        txtCoin = face.Value;
        _figure = new SymbolFigure(new Node(cell, "figure"), goCoin);
    }

    public override void Cover(int symbol, bool isRecovered)
    {
        iCoinId = symbol;
        decCoinNum = SymbolInfo.Read(extraInfo).Coins("Coins");
        face.Show(symbol, CoinFaces.Kinds.NameOn(symbol) ?? CoinFaces.CheckCoinNumShow(decCoinNum));
        goCoin.Active = true;
        if (!isRecovered)
        {
            Pop();
        }
    }

    public override void HideCoin()
    {
        _figure.Hide();
        base.HideCoin();
    }

    internal void Pop()
    {
        _figure.Take(face.Symbol.Picture, _symbols.MotionsOf(face.Symbol.Picture), txtCoin.Text);
        _figure.PlayOnce(SymbolMotions.Land);
    }
}
