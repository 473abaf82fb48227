namespace Kavora.Games.G035;

/// <summary>What a purse carries: coins, or the name of a jackpot.</summary>
internal sealed record G035_ExtraInfoClass(decimal Coins, string JPPrize)
{
    public static G035_ExtraInfoClass Read(string extraInfo)
    {
        var info = SymbolInfo.Read(extraInfo);
        return new(info.Coins(nameof(Coins)), info.Text(nameof(JPPrize)) is { Length: > 0 } prize ? prize : FeatureHub.JPTYPE_NULLJP);
    }
}
