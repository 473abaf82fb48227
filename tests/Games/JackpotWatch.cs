using System.Globalization;
using Kavora.Client;

namespace Kavora.Tests.Games;

/// <summary>
/// Looks at the jackpot bars of a machine frame by frame. None may be empty, and none may fall, unless it has been won and begins anew, and
/// then not below its beginning. A locked one stays there.
/// </summary>
internal sealed class JackpotWatch(ISlotGameManager hub)
{
    /// <summary>What a bar climbs within half a minute of its beginning. It may have begun unseen, while it stood on a prize.</summary>
    private const decimal JustBegun = 1.0001m;

    /// <summary>No bar is further than this below what is paid.</summary>
    private const decimal MostGrowth = 1.031m;

    private readonly Dictionary<NumberAnimation_GameJp_UGUI, (decimal Bet, string Text, decimal Amount, bool IsDrawn)> _last = [];

    public HashSet<string> Faults { get; } = [];

    public void Look()
    {
        Look(hub.gameJpManager?.list_JpNumAni, hub.gameJpManager?.list_jp_base);
        Look(hub.featureJpManager?.list_JpNumAni, hub.featureJpManager?.list_jp_base);
    }

    private void Look(List<NumberAnimation_GameJp_UGUI>? bars, List<GameData.GAME_JP_RUN_DATA>? runs)
    {
        for (int i = 0; i < Math.Min(bars?.Count ?? 0, runs?.Count ?? 0); i++)
        {
            var (bar, run) = (bars![i], runs![i]);
            string text = bar.m_txtNum.Text;
            bool isKnown = _last.TryGetValue(bar, out var last);
            decimal amount = last.Amount;
            if (!ReferenceEquals(text, last.Text)
                && !decimal.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out amount)
                && text.Length > 0)
            {
                // A word stands in its place.
                continue;
            }

            if (amount == 0)
            {
                Faults.Add($"the jackpot bar {bar.Node.Parent?.Name} is empty");
            }

            bool isSameBet = isKnown && last.Bet == bar.decCurrentBet;
            decimal start = run.startNum * bar.decCurrentBet;
            if (isSameBet && last.IsDrawn && amount < last.Amount && (amount > start * JustBegun || amount < start))
            {
                Faults.Add($"the jackpot bar {bar.Node.Parent?.Name} falls from {last.Amount} to {amount}");
            }

            if (isSameBet && last.IsDrawn && bar.KeptAt is not null && amount != start)
            {
                Faults.Add($"the locked jackpot bar {bar.Node.Parent?.Name} shows {amount}, not {start}");
            }

            if (isSameBet && last.IsDrawn && amount > last.Amount * MostGrowth)
            {
                Faults.Add($"the jackpot bar {bar.Node.Parent?.Name} leaps from {last.Amount} to {amount}");
            }

            _last[bar] = (bar.decCurrentBet, text, amount, isSameBet && Math.Max(amount, bar.Amount) < Math.Min(amount, bar.Amount) * MostGrowth);
        }
    }
}
