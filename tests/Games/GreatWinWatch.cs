using Kavora.Client;

namespace Kavora.Tests.Games;

/// <summary>
/// Holds the great wins that the player sees in a round against what it wins. One whose total reaches a rank has shown that, and no coins are
/// celebrated twice for the same, unless what came since is great by itself or the whole round is told. None begins before the gate is open.
/// </summary>
internal sealed class GreatWinWatch(ISlotGameManager hub)
{
    /// <summary>The great wins that were shown, each with the stretch of the round's total that it has celebrated.</summary>
    private readonly List<(Gs.EnumBigWinType Rank, decimal From, decimal To)> _shown = [];

    /// <summary>The greatest bet for which the round has been played so far; none where the player has come back into it.</summary>
    private decimal? _bet;
    private bool _isShowing;
    private bool _isSeen;

    public HashSet<string> Faults { get; } = [];

    /// <summary>A round begins.</summary>
    public void Begin()
    {
        _bet = 0;
        _shown.Clear();
    }

    public void Look(bool isAtRest)
    {
        var (round, show) = (hub.slotGameData, hub.winEffectManager);
        if (_bet is { } before)
        {
            _bet = round.currentGameType == Gs.EnumGameType.GameBase ? round.decCurrentBetCoins : Math.Max(before, round.decCurrentBetCoins);
        }

        if (show.m_rimgDarkBg.Enabled && !_isShowing)
        {
            Note(show.m_NowWinType, round.decTotalWinNum - show.m_decWinNum, round.decTotalWinNum);
        }

        bool isSeen = Array.Exists(show.winPrefabs, static banner => banner.Active);
        if (isSeen && !_isSeen && hub.Stage.IsOnTheWay)
        {
            Faults.Add($"{show.m_NowWinType} begins while a gate still opens");
        }

        (_isShowing, _isSeen) = (show.m_rimgDarkBg.Enabled, isSeen);
        if (isAtRest && _bet is { } bet)
        {
            Judge(round.decTotalWinNum, bet);
            _bet = null;
        }
    }

    private void Note(Gs.EnumBigWinType rank, decimal from, decimal to)
    {
        bool isNewGreat = _bet is { } bet && _shown.Count > 0 && hub.winEffectManager.TierOf(to - _shown.Max(other => other.To), bet) > 0;
        if (!isNewGreat && from > 0 && _shown.Exists(other => other.Rank == rank && other.From < to && from < other.To))
        {
            Faults.Add($"{rank} is shown once more for what the round has won from {from} to {to}");
        }

        _shown.Add((rank, from, to));
    }

    private void Judge(decimal total, decimal bet)
    {
        var rank = hub.winEffectManager.TierOf(total, bet);
        if (rank > 0 && !_shown.Exists(one => one.Rank >= rank))
        {
            Faults.Add($"the round has won {total}, which is {rank}, and has shown {(_shown.Count > 0 ? string.Join(", ", _shown) : "no great win")}");
        }
    }
}
