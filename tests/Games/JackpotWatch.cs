using System.Globalization;
using Kavora.Client;

namespace Kavora.Tests.Games;

/// <summary>
/// Looks at the jackpot bars of a machine frame by frame. None may be empty, and none may fall, unless it has been won and begins anew, and
/// then not below its beginning.
/// </summary>
internal sealed class JackpotWatch(ISlotGameManager hub)
{
    /// <summary>What a bar climbs within half a minute of its beginning. It may have begun unseen, while it stood on a prize.</summary>
    private const decimal JustBegun = 1.0001m;

    /// <summary>No bar is further than this below what is paid.</summary>
    private const decimal MostGrowth = 1.031m;

    private readonly Dictionary<NumberAnimation_GameJp_UGUI, (decimal Bet, decimal Amount, bool IsDrawn)> _last = [];

    public HashSet<string> Faults { get; } = [];

    public void Look()
    {
        Look(hub.gameJpManager?.list_JpNumAni, hub.gameJpManager?.list_jp_base);
        Look(hub.featureJpManager?.list_JpNumAni, hub.featureJpManager?.list_jp_base);
    }

    private void Look(List<NumberAnimation_GameJp_UGUI>? bars, List<GameData.GAME_JP_RUN_DATA>? runs)
    {
        foreach (var (bar, run) in (bars ?? []).Zip(runs ?? []))
        {
            if (!decimal.TryParse(bar.m_txtNum.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal amount))
            {
                continue;
            }

            if (amount == 0)
            {
                Faults.Add($"the jackpot bar {bar.Node.Parent?.Name} is empty");
            }

            bool isSameBet = _last.TryGetValue(bar, out var last) && last.Bet == bar.decCurrentBet;
            decimal start = run.startNum * bar.decCurrentBet;
            if (isSameBet && last.IsDrawn && amount < last.Amount && (amount > start * JustBegun || amount < start))
            {
                Faults.Add($"the jackpot bar {bar.Node.Parent?.Name} falls from {last.Amount} to {amount}");
            }

            if (isSameBet && last.IsDrawn && amount > last.Amount * MostGrowth)
            {
                Faults.Add($"the jackpot bar {bar.Node.Parent?.Name} leaps from {last.Amount} to {amount}");
            }

            _last[bar] = (bar.decCurrentBet, amount, isSameBet && Math.Max(amount, bar.Amount) < Math.Min(amount, bar.Amount) * MostGrowth);
        }
    }
}
