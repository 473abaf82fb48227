using Kavora.Client;

namespace Kavora.Tests.Games;

/// <summary>
/// Follows the win on the bar. A count may begin at 0, but where it ends, the round has won no less than before, and at rest all of it. Its
/// sound ends with it.
/// </summary>
internal sealed class SumWatch(SlotMainGame game)
{
    /// <summary>Unknown until a round begins.</summary>
    private decimal? _stood;

    public HashSet<string> Faults { get; } = [];

    /// <summary>A round begins.</summary>
    public void Begin() => _stood = 0;

    public void Look(bool isAtRest)
    {
        var bar = game.slotGameManager.barBottomGame;
        if (game.Cues.Count is { Source.IsPlaying: true } && !bar.m_unaTotalWin.Enabled)
        {
            Faults.Add("the bar has counted, and its count is heard on");
        }

        if (_stood is not { } before || bar.m_unaTotalWin.Enabled || bar.m_iEasingFade != 0 || bar.m_unaTotalWin.m_txtNum.Color.A == 0)
        {
            return;
        }

        decimal shown = bar.GetBotBarCurrentMoney();
        if (shown < before)
        {
            Faults.Add($"the bar has stood at {before} and says {shown}");
        }

        decimal won = game.slotGameManager.slotGameData.decTotalWinNum;
        if (isAtRest && won > 0 && shown != won)
        {
            Faults.Add($"the round has won {won}, and the bar says {shown}");
        }

        _stood = isAtRest ? null : shown;
    }
}
