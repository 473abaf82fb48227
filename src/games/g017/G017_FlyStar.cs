namespace Kavora.Games.G017;

/// <summary>The stars that carry prizes from the coins of a floor to the sum and to the multiplier.</summary>
public sealed class G017_FlyStar(Node layer, Node CoinPos, Node MultiplePos, G017_SoundSystem sounds)
{
    private const float FlightTime = .6f;

    /// <param name="coins">They set out together and sound as one.</param>
    public void MoveFlyStar(IEnumerable<G017_PickBonusGameButton> coins)
    {
        var paying = coins.Where(coin => coin.WonKind is G017_PickBonusGameButton.Coins or G017_PickBonusGameButton.XOdds).ToList();
        foreach (var coin in paying)
        {
            ThrowKit.Throw(layer, "kit/sparkle", 90, coin.Node, coin.WonKind == G017_PickBonusGameButton.Coins ? CoinPos : MultiplePos, FlightTime);
        }

        if (paying.Count > 0)
        {
            sounds.Play(G017_SoundSystem.Sound.G017_SE_PickBonus_EffectLine);
        }
    }
}
