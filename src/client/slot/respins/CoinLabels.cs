namespace Kavora.Client;

/// <summary>What stands on a machine's coins: a jackpot's name, the worth that the server gave it, or one that a passing coin seems to have.</summary>
public sealed class CoinLabels(ISlotGameManager hub)
{
    /// <summary>For <see cref="HasNoWorth"/>, where a machine has no words of its own.</summary>
    public const string CoinHasNoWorth = "符號id為非JP金幣，但是金幣內容字串為空，請檢查";

    private static readonly AmountTexts ExactAmounts = new(GameTool.UnitCoins);

    /// <summary>The coin of the smallest jackpot; the others follow it.</summary>
    public required int FirstJackpot { get; init; }

    public int JackpotCoins { get; init; } = JackpotNames.All.Count;

    /// <summary>The coins with a worth, and how each draws what it seems to be worth in passing, in bets that the game is played at.</summary>
    public required Dictionary<int, Func<float>> Passing { get; init; }

    /// <summary>What stands on other symbols that have a plate.</summary>
    public Dictionary<int, string> Words { get; init; } = [];

    /// <summary>A coin bears the jackpot that the server names on it, whichever coin it is.</summary>
    public bool ReadsPrizes { get; init; }

    /// <summary>Amounts keep their decimal however long they get: 12.5K.</summary>
    public bool KeepsDecimal { get; init; }

    /// <summary>What is logged of a coin that has landed and that the server gave no worth.</summary>
    public string? HasNoWorth { get; init; }

    /// <summary>The same of a jackpot's coin, in a machine whose server tells what that is worth.</summary>
    public string? JackpotHasNoWorth { get; init; }

    /// <summary>For a machine with a way of its own to write amounts.</summary>
    public AmountTexts? Texts { get; init; }

    /// <summary>For a machine whose value coins can name a jackpot, and then stand for its coin: the pictures of its reels.</summary>
    public Picture[]? NamedJackpots { get; set; }

    /// <summary>Draws the jackpot that a value coin is shown as while it only passes, or -1. Needs <see cref="NamedJackpots"/>.</summary>
    public Func<int>? PassesAs { get; init; }

    public static string NameOf(int jackpot) => JackpotNames.All[jackpot];

    /// <summary>Stands beside a sum to which the jackpot was added.</summary>
    public static string Adds(int jackpot) => "+ " + NameOf(jackpot);

    /// <summary>A coin that names a jackpot is worth what that pays, whatever amount stands beside it, unless only that amount is told.</summary>
    public static decimal WorthOf(string extraInfo)
    {
        var info = SymbolInfo.Read(extraInfo);
        string prize = info.Text("JPPrize");
        return prize.Length == 0 ? info.Coins("Coins") + info.Coins("JPCoins") : info.Coins(JackpotNames.IsNone(prize) || info.Text("JPCoins").Length == 0 ? "Coins" : "JPCoins");
    }

    /// <summary>Whether the server gives this coin neither an amount nor a jackpot.</summary>
    public bool IsUntold(int symbol, string extraInfo)
    {
        var info = SymbolInfo.Read(extraInfo);
        return Passing.ContainsKey(symbol) && info.Text("Coins").Length == 0 && JackpotNames.IsNone(info.Text("JPPrize"));
    }

    /// <summary>What there is to log of a coin that has landed.</summary>
    public string? ComplaintOf(int symbol, string extraInfo) =>
        IsUntold(symbol, extraInfo) ? HasNoWorth : JackpotOf(symbol) >= 0 && WorthOf(extraInfo) == 0 ? JackpotHasNoWorth : null;

    public bool IsCoin(int symbol) => Passing.ContainsKey(symbol) || JackpotOf(symbol) >= 0;

    /// <summary>Below zero for a symbol that wins none.</summary>
    public int JackpotOf(int symbol) => symbol >= FirstJackpot && symbol < FirstJackpot + JackpotCoins ? symbol - FirstJackpot : -1;

    /// <summary>The best coin that is seen on a screen: the greatest jackpot, or what is worth most.</summary>
    public Gs.ReelSymbol? BestOn(Gs.ReelScreenTable screens) => screens.Screens
        .SelectMany(screen => screen.Symbols.Skip((screen.Symbols.Count - hub.Stage.Rows) / 2).Take(hub.Stage.Rows))
        .Where(symbol => IsCoin(symbol.Id))
        .MaxBy(symbol => (JackpotOf(symbol.Id), WorthOf(symbol.ExtraInfo)));

    /// <summary>Empty on a symbol that bears nothing.</summary>
    public string TextOf(int symbol, string extraInfo)
    {
        if (ReadsPrizes && SymbolInfo.Read(extraInfo).Text("JPPrize") is var prize && !JackpotNames.IsNone(prize))
        {
            return prize;
        }

        return Passing.ContainsKey(symbol)
            ? Shorten(IsUntold(symbol, extraInfo) ? PassingWorthOf(symbol) : WorthOf(extraInfo))
            : NameOn(symbol) ?? Wording.Again(Words.GetValueOrDefault(symbol, ""));
    }

    /// <summary>The name on a jackpot's coin; none on any other symbol.</summary>
    public string? NameOn(int symbol) => JackpotOf(symbol) is >= 0 and var jackpot ? NameOf(jackpot) : null;

    /// <summary>An amount as these coins bear it.</summary>
    public string Shorten(decimal amount) => (KeepsDecimal ? ExactAmounts : Texts)?.Of(amount) ?? GameTool.ShortCoins(amount);

    /// <summary>What a coin seems to be worth that only passes, drawn anew each time.</summary>
    public decimal PassingWorthOf(int coin) => hub.PlayedBet * (decimal)Passing[coin]();

    public void Write(Text_ReelFace face, Gs.ReelSymbol symbol)
    {
        int shown = ShownAs(symbol);
        if (shown != symbol.Id)
        {
            (face.m_iReelFaceSymbol, face.m_spSymbol.Picture) = (shown, NamedJackpots![shown]);
            face.SymbolChanged();
        }

        if (face.m_txtShowString is { Destroyed: false } text)
        {
            text.Text = TextOf(shown, symbol.ExtraInfo);
            text.Enabled = IsCoin(symbol.Id) || Words.ContainsKey(symbol.Id);
        }
    }

    private int ShownAs(Gs.ReelSymbol symbol)
    {
        if (PassesAs is not null && symbol.ExtraInfo.Length == 0 && Passing.ContainsKey(symbol.Id))
        {
            return PassesAs() is >= 0 and var passing ? FirstJackpot + passing : symbol.Id;
        }

        bool mayName = NamedJackpots is not null && Passing.ContainsKey(symbol.Id) && symbol.ExtraInfo.Contains("JPPrize", StringComparison.Ordinal);
        int jackpot = mayName ? JackpotNames.IndexOf(SymbolInfo.Read(symbol.ExtraInfo).Text("JPPrize")) : -1;
        return jackpot >= 0 && jackpot < JackpotCoins ? FirstJackpot + jackpot : symbol.Id;
    }
}
