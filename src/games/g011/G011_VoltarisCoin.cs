using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>A coin that is locked on its cell.</summary>
public sealed class G011_VoltarisCoin : RespinCoin
{
    private readonly SymbolFigure _figure;

    internal G011_VoltarisCoin(Node cell, SymbolSet symbols)
        : base(cell)
    {
        goCoin = new Node(cell, "shown") { Scale = new Vector2(World.PixelsPerUnit), Active = false };
        face = new FaceView(goCoin, symbols);
        txtCoin = face.Value;
        _figure = new SymbolFigure(new Node(cell, "figure"), goCoin);
    }

    public override void Cover(int symbol, bool isRecovered)
    {
        if (SymbolInfo.Read(extraInfo).Fault is { } fault)
        {
            World.Log.Error($"[G011_VoltarisCoin] extraInfo 解析錯誤，extraInfo = {extraInfo}, exception = {fault.Message}", this);
        }

        iCoinId = symbol;
        string? name = CoinFaces.Kinds.NameOn(symbol);
        decCoinNum = name is null && symbol != CoinFaces.PawCoin
            ? TakeWorth("符號id為非JP金幣，但是金幣內容字串為空，請檢查")
            : SymbolInfo.Read(extraInfo).Coins("Coins");
        face.Show(symbol, name ?? (decCoinNum > 0 ? GameTool.ShortCoins(decCoinNum) : ""));
        goCoin.Active = true;
        Live(_figure, !isRecovered);
    }

    public override void HideCoin()
    {
        _figure.Hide();
        base.HideCoin();
    }

    public override void EndCoin() => EndCoinEft();

    internal void EndCoinEft()
    {
        base.HideCoin();
        _figure.PlayOnce(SymbolMotions.End);
    }
}
