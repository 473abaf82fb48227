namespace Kavora.Games.G009;

/// <summary>A value ingot on which the server names a jackpot is shown as that jackpot's ingot; some of those that only pass are, too.</summary>
internal sealed class IngotLabels(ISlotGameManager hub) : CoinLabels(hub)
{
    /// <summary>Draws the jackpot that a passing ingot is shown as, or -1.</summary>
    public required Func<int> PassesAs { get; init; }

    public override void Write(Text_ReelFace face, Gs.ReelSymbol symbol)
    {
        if (PassingWorths.ContainsKey(symbol.Id) && JackpotFor(symbol.ExtraInfo) is >= 0 and var jackpot && jackpot < JackpotCoins)
        {
            symbol = new Gs.ReelSymbol { Id = FirstJackpot + jackpot, ExtraInfo = symbol.ExtraInfo };
            (face.m_iReelFaceSymbol, face.m_spSymbol.Picture) = (symbol.Id, Hub.Stage.View.Symbols.Pictures[symbol.Id]);
            face.SymbolChanged();
        }

        base.Write(face, symbol);
    }

    private int JackpotFor(string extraInfo) => extraInfo.Length == 0 ? PassesAs()
        : extraInfo.Contains("JPPrize", StringComparison.Ordinal) ? JackpotNames.IndexOf(SymbolInfo.Read(extraInfo).Text("JPPrize")) : -1;
}
