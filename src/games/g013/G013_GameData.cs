namespace Kavora.Games.G013;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G013_GameData(Node node) : RoundData<Gs.G013ExtraInfo>(node)
{
    public const int WIN_FORECAST_PERCENTAGE = 80;

    /// <summary>The place in the list of bets for which the bubbles were built last.</summary>
    public int nowBetLevel;

    /// <summary>The player's level when the worths of the bubbles were written last.</summary>
    public long nowPlayerLevel;

    /// <summary>The bubbles of the base game, one screen for each bet.</summary>
    public List<Gs.BubbleScreen> BgBubbleScreen { get; } = [];

    public Gs.G013WrapGame Picks => extraInfo.WrapGame ?? new Gs.G013WrapGame();

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.SfgAvgBet);

    /// <summary>Without a record all stays as it was, but no bubble pays again.</summary>
    public override void Take(Gs.G013ExtraInfo? info)
    {
        if (info is null)
        {
            extraInfo.BlastFeature = null;
        }
        else
        {
            base.Take(info);
        }
    }
}
