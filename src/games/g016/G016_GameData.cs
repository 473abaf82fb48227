namespace Kavora.Games.G016;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G016_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G016ExtraInfo extraInfo = Empty();

    public decimal EachCatCoins => ServerNumber.Decimal(extraInfo.FgExtraInfo.EachCatCoins);

    private IEnumerable<Gs.CommonFastGame> FastGames => extraInfo.FastGameList?.List ?? [];

    public static Gs.G016ExtraInfo Empty() => new() { ProgressCoins = new Gs.Progress { Max = 1 }, MapInfo = new Gs.G016Map() };

    /// <summary>The name of the jackpot that the sixth reel has won.</summary>
    public string GetFastJP() => FastGames.FirstOrDefault(game => game.FastGameJp is not null)?.FastGameJp.Jp ?? FastReel.NoJackpot;

    public uint GetFastJP_Multiple() => FastGames.FirstOrDefault(game => game.FastGameMultiple is not null)?.FastGameMultiple.XOdds ?? 1;

    /// <summary>What its coin or cat carries; empty when it shows neither.</summary>
    public string GetFastJP_Coin() => FastGames.FirstOrDefault(game => game.FastGameSymbol is not null)?.FastGameSymbol.Symbol.ExtraInfo ?? "";
}
