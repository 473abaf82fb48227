namespace Kavora.Games.G015;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G015_GameData(Node node) : RoundData<Gs.G015ExtraInfo>(node)
{
    public Gs.G015ExtraInfo G015ExtraInfo { get; private set; } = new();

    public override decimal? AverageBet => ServerNumber.DecimalIn(G015ExtraInfo.AvgBet);

    public override void Take(Gs.G015ExtraInfo? info) => G015ExtraInfo = info ?? new Gs.G015ExtraInfo();
}
