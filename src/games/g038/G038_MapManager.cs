using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>Fifteen piles of coins; the fifth and the tenth win mega free games, the last ultra free games. The lowest third of the bets lights none.</summary>
public sealed class G038_MapManager : LightMeter
{
    /// <summary>Seconds from the alarm until a new pile is lit.</summary>
    public const float LightsAfter = .25f;

    private const int CoinSets = 15;
    private const int PrizeEvery = 5;
    private const float NameWidth = 56;

    /// <summary>Piles that stand closer leave no room for names.</summary>
    private const float LeastPitch = 28;

    /// <summary>What the piles win, from the fifth on.</summary>
    private readonly Label?[] _prizes = new Label?[CoinSets / PrizeEvery];

    public G038_MapManager(SlotStage stage, G038_GameManager hub)
        : base(stage.Screen, stage, hub, Piles, null, StyleOf(hub))
    {
        for (int prize = 0; prize < _prizes.Length; prize++)
        {
            _prizes[prize] = LampAt((prize + 1) * PrizeEvery - 1).Text("", 0, 0, new TextLook(20, Face.Gold, 5), fit: NameWidth - 4)
                .Says(prize + 1 == _prizes.Length ? "g038_pile_ultra" : "g038_pile_mega");
        }

        Arrange();
    }

    private static IEnumerable<LampLook> Piles =>
        Enumerable.Range(1, CoinSets).Select(set => new LampLook("coin-set", set % PrizeEvery > 0 ? 38 : 44));

    private static LockStyle StyleOf(G038_GameManager hub) =>
        new(hub.soundSystem.Entry(Sound.G038_G024_SE_MapLock), hub.soundSystem.Entry(Sound.G038_G024_SE_MapUnlock))
        {
            LeastBet = hub.BetAboveLowestThird,
            HeardAtEntry = LockEntry.Closed,
        };

    /// <summary>The name of a prize stands beside its pile, if there is room.</summary>
    protected override void Spread(float left, float width)
    {
        float pitch = (width - NameWidth * _prizes.Length) / CoinSets;
        bool hasNames = pitch >= LeastPitch;
        if (!hasNames)
        {
            pitch = width / CoinSets;
        }

        for (int pile = 0; pile < CoinSets; pile++)
        {
            Put(pile, left, pitch);
            left += pitch;
            if ((pile + 1) % PrizeEvery == 0 && _prizes[pile / PrizeEvery] is { } name)
            {
                name.Node.Visible = hasNames;
                name.MoveTo((pitch + NameWidth) / 2, 0);
                left += hasNames ? NameWidth : 0;
            }
        }
    }
}
