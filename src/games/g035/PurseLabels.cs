namespace Kavora.Games.G035;

/// <summary>A purse bears the jackpot that the server names on it, whichever purse it is.</summary>
internal sealed class PurseLabels(ISlotGameManager hub) : CoinLabels(hub)
{
    public override string TextOf(int symbol, string extraInfo) =>
        SymbolInfo.Read(extraInfo).Text("JPPrize") is var prize && !JackpotNames.IsNone(prize) ? prize : base.TextOf(symbol, extraInfo);
}
