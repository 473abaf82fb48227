namespace Kavora.Games.G011;

/// <summary>A coin that is locked on its cell.</summary>
public sealed class G011_VoltarisCoin : RespinCoin
{
    private readonly G011_GameManager _hub;

    internal G011_VoltarisCoin(Node cell, SymbolSet symbols, G011_GameManager hub)
        : base(cell, symbols) => _hub = hub;

    public override void Cover(int symbol, bool isRecovered)
    {
        if (SymbolInfo.Read(extraInfo).Fault is { } fault)
        {
            World.Log.Error($"[G011_VoltarisCoin] extraInfo 解析錯誤，extraInfo = {extraInfo}, exception = {fault.Message}", this);
        }

        iCoinId = symbol;
        string? name = _hub.Labels.NameOn(symbol);
        decCoinNum = name is null && symbol != G011_GameManager.PawCoin
            ? TakeWorth("符號id為非JP金幣，但是金幣內容字串為空，請檢查")
            : SymbolInfo.Read(extraInfo).Coins("Coins");
        Face.Show(symbol, name ?? (decCoinNum > 0 ? _hub.Labels.Shorten(decCoinNum) : ""));
        goCoin.Active = true;
        Live(!isRecovered);
    }

    public void EndCoinEft() => EndCoin();
}
