using Kavora.Client;

namespace Kavora.Tests.Games;

/// <summary>
/// Holds the great wins that the player sees in a round against what it wins. One whose total reaches a rank has shown that, and no coins are
/// celebrated twice for the same.
/// </summary>
internal sealed class GreatWinWatch(ISlotGameManager hub)
{
    /// <summary>With the stretch of the round's total that each has celebrated.</summary>
    private readonly List<(Gs.EnumBigWinType Rank, decimal From, decimal To)> _shown = [];

    /// <summary>Of the paid spin; none while a round goes on in whose middle the player has come back.</summary>
    private decimal? _bet;
    private bool _isShowing;

    public HashSet<string> Faults { get; } = [];

    /// <summary>A round begins.</summary>
    public void Begin()
    {
        _bet = 0;
        _shown.Clear();
    }

    public void Look(bool isAtRest)
    {
        var (data, show) = (hub.slotGameData, hub.winEffectManager);
        if (isAtRest)
        {
            Judge(data);
            _bet = null;
        }

        if (_bet is not null && data.currentGameType == Gs.EnumGameType.GameBase)
        {
            _bet = data.decCurrentBetCoins;
        }

        if (show.m_rimgDarkBg.Enabled && !_isShowing)
        {
            Note(show.m_NowWinType, data.decTotalWinNum - show.m_decWinNum, data.decTotalWinNum);
        }

        _isShowing = show.m_rimgDarkBg.Enabled;
    }

    private void Note(Gs.EnumBigWinType rank, decimal from, decimal to)
    {
        if (_shown.Exists(other => other.Rank == rank && other.From < to && from < other.To))
        {
            Faults.Add($"{rank} is shown once more for what the round has won from {from} to {to}");
        }

        _shown.Add((rank, from, to));
    }

    private void Judge(ISlotGameData round)
    {
        var rank = hub.winEffectManager.TierOf(round.decTotalWinNum, Math.Max(_bet ?? 0, round.decCurrentBetCoins));
        if (_bet > 0 && rank > 0 && !_shown.Exists(one => one.Rank >= rank))
        {
            Faults.Add($"the round has won {round.decTotalWinNum}, which is {rank}, and has shown {string.Join(", ", _shown)}");
        }
    }
}
