namespace Kavora.Games.G036;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G036_GameData(Node node) : RoundData<Gs.G036ExtraInfo>(node)
{
    private static readonly Gs.G036Battle NoBattle = new();

    /// <summary>The tournament; where there is none its rank is 0.</summary>
    public Gs.G036Battle Battle => extraInfo.Battle ?? NoBattle;

    /// <summary>A player who comes back has not collected his jackpot.</summary>
    public bool IsJackpotDue => collectGameType == Gs.EnumCollectGameType.CollectG036Fastjp;

    /// <summary>The spin has won a jackpot. The list of jackpots tells it, whatever the reply names to be collected.</summary>
    public bool HasWonJackpot => extraInfo.FastGameList is { List.Count: > 0 };

    /// <summary>The jackpot that the spin has won; empty when there is none.</summary>
    public string JackpotName => extraInfo.FastGameList?.List.FirstOrDefault()?.FastGameJp?.Jp ?? "";
}
