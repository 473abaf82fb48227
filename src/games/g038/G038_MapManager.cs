namespace Kavora.Games.G038;

/// <summary>Fifteen piles of coins; the fifth and the tenth win mega free games, the last ultra free games.</summary>
public sealed class G038_MapManager : LightMeter
{
    private const int CoinSets = 15;
    private const int PrizeEvery = 5;

    private readonly G038_SlotMainGame _game;

    public G038_MapManager(SlotStage stage, G038_SlotMainGame game)
        : base(stage, game, CoinSets, "coin-set", null, "g038_meter", 30)
    {
        _game = game;
        for (int set = PrizeEvery - 1; set < CoinSets; set += PrizeEvery)
        {
            Emphasise(set);
        }
    }

    /// <summary>The lowest third of the player's bets does not count.</summary>
    protected override decimal LeastBet
    {
        get
        {
            var bets = _game.g038gm.barBottomGame.m_vecBetRange;
            return bets[(int)Math.Round(bets.Count / 3m)];
        }
    }
}
