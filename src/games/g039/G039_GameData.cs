namespace Kavora.Games.G039;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G039_GameData(Node node) : RoundData<Gs.G039ExtraInfo>(node)
{
    public override decimal? AverageBet => BetIn(extraInfo.CustomGameAvgbet);

    /// <summary>The cards, what the last spin did to one of them, and the meter.</summary>
    public Gs.CommonProgressScreenBingo Bingo =>
        progressScreenList?.List.FirstOrDefault(screen => screen.ProgressScreenType == Gs.EnumProgressScreenType.ProgressScreenBingo)?.ProgressScreenBingo ?? new();
}
