namespace Kavora.Client;

/// <summary>What stands on a machine's coins: a jackpot's name, the worth that the server gave it, or one that a passing coin seems to have.</summary>
public class CoinLabels(ISlotGameManager hub)
{
    /// <summary>What most machines log as <see cref="WorthComplaint"/>.</summary>
    public const string UsualComplaint = "符號id為非JP金幣，但是金幣內容字串為空，請檢查";

    protected ISlotGameManager Hub => hub;

    /// <summary>The coin of the smallest jackpot; the others follow it.</summary>
    public required int FirstJackpot { get; init; }

    /// <summary>How many jackpots have a coin; in most machines the greatest has none.</summary>
    public int JackpotCoins { get; init; } = JackpotNames.All.Count - 1;

    /// <summary>The coins with a worth, and how each draws what it seems to be worth in passing, in bets that the game is played at.</summary>
    public required Dictionary<int, Func<float>> PassingWorths { get; init; }

    /// <summary>What stands on other symbols that have a plate.</summary>
    public Dictionary<int, string> Words { get; init; } = [];

    /// <summary>What is logged of a coin that has landed and that the server gave no worth.</summary>
    public string? WorthComplaint { get; init; }

    /// <summary>What is logged of a jackpot's coin without a worth, in a machine whose server tells it.</summary>
    public string? JackpotComplaint { get; init; }

    /// <summary>How amounts are written in a machine with a way of its own.</summary>
    public AmountTexts? Texts { get; init; }

    public static string NameOf(int jackpot) => JackpotNames.All[jackpot];

    /// <summary>What stands beside a sum to which this jackpot was added.</summary>
    public static string Adds(int jackpot) => "+ " + NameOf(jackpot);

    /// <summary>What a coin is worth. One that names a jackpot is worth what that pays, unless only the amount beside it is told.</summary>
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
        return PassingWorths.ContainsKey(symbol) && info.Text("Coins").Length == 0 && JackpotNames.IsNone(info.Text("JPPrize"));
    }

    /// <summary>What there is to log of a coin that has landed.</summary>
    public string? ComplaintOf(int symbol, string extraInfo) =>
        IsUntold(symbol, extraInfo) ? WorthComplaint : JackpotOf(symbol) >= 0 && WorthOf(extraInfo) == 0 ? JackpotComplaint : null;

    public bool IsCoin(int symbol) => PassingWorths.ContainsKey(symbol) || JackpotOf(symbol) >= 0;

    /// <summary>The jackpot that a coin wins, 0 for the smallest; below zero for a symbol that wins none.</summary>
    public int JackpotOf(int symbol) => symbol >= FirstJackpot && symbol < FirstJackpot + JackpotCoins ? symbol - FirstJackpot : -1;

    /// <summary>The best coin that is seen on a screen: the greatest jackpot, or what is worth most.</summary>
    public Gs.ReelSymbol? BestOn(Gs.ReelScreenTable screens) => screens.Screens
        .SelectMany(screen => screen.Symbols.Skip((screen.Symbols.Count - hub.Stage.Rows) / 2).Take(hub.Stage.Rows))
        .Where(symbol => IsCoin(symbol.Id))
        .MaxBy(symbol => (JackpotOf(symbol.Id), WorthOf(symbol.ExtraInfo)));

    /// <summary>What stands on a symbol; empty on one that bears nothing.</summary>
    public virtual string TextOf(int symbol, string extraInfo) => PassingWorths.ContainsKey(symbol)
        ? Shorten(IsUntold(symbol, extraInfo) ? PassingWorthOf(symbol) : WorthOf(extraInfo))
        : NameOn(symbol) ?? Wording.Again(Words.GetValueOrDefault(symbol, ""));

    /// <summary>The jackpot's name on its coin; null on any other symbol.</summary>
    public string? NameOn(int symbol) => JackpotOf(symbol) is >= 0 and var jackpot ? NameOf(jackpot) : null;

    /// <summary>An amount as the machine's coins bear it.</summary>
    public string Shorten(decimal amount) => Texts?.Of(amount) ?? GameTool.ShortCoins(amount);

    /// <summary>Draws what a coin seems to be worth while it passes, each time anew.</summary>
    public decimal PassingWorthOf(int coin) => hub.PlayedBet * (decimal)PassingWorths[coin]();

    /// <summary>Dresses the face of a symbol that a reel has taken.</summary>
    public virtual void Write(Text_ReelFace face, Gs.ReelSymbol symbol)
    {
        if (face.m_txtShowString is { Destroyed: false } text)
        {
            text.Text = TextOf(symbol.Id, symbol.ExtraInfo);
            text.Enabled = IsCoin(symbol.Id) || Words.ContainsKey(symbol.Id);
        }
    }
}
