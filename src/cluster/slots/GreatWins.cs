using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>
/// Decides what clients celebrate in a round. Reels are ranked spin by spin, by the bet for which that spin is played; what is collected, by the
/// greatest bet of the round. So is the total, which is celebrated if it reaches a higher tier than all that the player has seen, or when
/// a feature that is great by itself ends on a board that tells it.
/// </summary>
internal sealed class GreatWins
{
    /// <summary>The greatest bet that the round has been played for: its own, or the average of a meter or map.</summary>
    public decimal Bet { get; set; }

    /// <summary>The highest tier before the last reply.</summary>
    public int Seen { get; set; }

    /// <summary>The tier of the last reply. Whoever enters anew after it may not have seen it.</summary>
    public int Last { get; set; }

    /// <summary>The highest tier in this round.</summary>
    [JsonIgnore]
    public int Best => Math.Max(Seen, Last);

    /// <summary>Names in the reply to a step of the round what is great in it, if anything is.</summary>
    /// <param name="collected">What the player has collected; null after a spin.</param>
    public void Celebrate(MachineFacts facts, SlotState state, Round round, Gs.EnumCollectGameType? collected)
    {
        bool isSpin = collected is null;
        decimal played = state.AverageBet ?? state.Bet;
        Bet = Math.Max(Bet, Math.Max(played, state.Bet));
        Seen = Best;

        // Clients show the win of reels when these rest, and that of any other feature once it is collected.
        decimal win = round.Celebrated ?? (IsOnReels(round.Reply.CurrGame) == isSpin ? round.Won : 0);
        bool isTotal = !isSpin && (collected == Gs.EnumCollectGameType.CollectNone || win == state.Total);
        int whole = state.IsClosed || isTotal ? facts.TierOf(state.Total, Bet) : 0;
        if (whole > Seen || (isTotal && facts.TierOf(round.Won, Bet) > 0))
        {
            Name(round.Reply, whole, state.Total);
        }
        else if (!isTotal)
        {
            Name(round.Reply, facts.TierOf(win, isSpin ? played : Bet), win);
        }

        Last = (int)round.Reply.BigWinType;
    }

    private static bool IsOnReels(Gs.EnumGameType game) =>
        game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree or Gs.EnumGameType.GameMega;

    private static void Name(Gs.APISpinResponse reply, int tier, decimal win)
    {
        if (tier > 0)
        {
            (reply.BigWinType, reply.BigWinCoins) = ((Gs.EnumBigWinType)tier, Coins.Text(win));
        }
    }
}
