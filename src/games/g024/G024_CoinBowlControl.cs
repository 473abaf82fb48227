namespace Kavora.Games.G024;

/// <summary>The bowl that the coins fly into.</summary>
public sealed class G024_CoinBowlControl(Node place, SlotTheme theme, MatchCues cues) : CollectPot(place, theme.Own("bowl"), CoinsByLevel.Length - 1, cues)
{
    private static readonly int[] CoinsByLevel = [2, 5, 8, 11];

    /// <summary>The coins of the next level are counted from 0.</summary>
    protected override void Show(int level)
    {
        iCoinCount = 0;
        foreach (var (at, coin) in Parts("coin").Index())
        {
            coin.Active = at < CoinsByLevel[level];
        }
    }
}
