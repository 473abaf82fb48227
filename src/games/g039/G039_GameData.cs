namespace Kavora.Games.G039;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G039_GameData(Node node) : RoundData<Gs.G039ExtraInfo>(node)
{
    /// <summary>The machine's own record, replaced whole by every reply.</summary>
    public Gs.G039ExtraInfo extraInfo = new();

    public override decimal? AverageBet => BetIn(extraInfo.CustomGameAvgbet);

    /// <summary>The cards, what the last spin did to one of them, and the meter.</summary>
    public Gs.CommonProgressScreenBingo Bingo =>
        progressScreenList?.List.FirstOrDefault(screen => screen.ProgressScreenType == Gs.EnumProgressScreenType.ProgressScreenBingo)?.ProgressScreenBingo ?? new();

    /// <summary>A reply without the record means an empty one.</summary>
    public override void Take(Gs.G039ExtraInfo? info) => extraInfo = info ?? new();
}
