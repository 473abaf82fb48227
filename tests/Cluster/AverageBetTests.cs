/*
 * Checks that features are paid and judged by the bets that led to them, not just by the bet of
 * the moment. The tests run a SlotVisitor against fresh TestServers, queue draws with Force and
 * change Chosen between rounds. The first plays pairs of rounds twice and compares the winnings,
 * the second looks at the win announcements after mixed bets, and the third expects a constant bet
 * to be carried into the feature unchanged. Draws must be queued before the round that is to use
 * them.
 */
namespace Kavora.Tests.Cluster;

public class AverageBetTests
{
    /// <summary>
    /// Five columns of three symbols in which no two neighbouring columns share a symbol.
    /// </summary>
    private const string Blank = "screen=4,5,6/7,8,9/10,11,12/4,5,6/7,8,9";

    /// <summary>A round that goes toward a feature, and the next one, which wins it.</summary>
    public static TheoryData<int, string, string> Rounds { get; } = new()
    {
        { 1, "jackpot=0 meter=0", "jackpot=0 meter=1 step=2 boosters=0" },
        { 3, "free=1 games=1", "free=1 games=1 super=1" },
        { 4, "wheel=0", "meter=1 key=0" },
        { 4, "wheel=0", "meter=1 key=1 picks=3" },
        { 5, Blank, "meter=1 step=1" },
        { 5, Blank, "meter=1 step=0 classic=1" },
        { 7, Blank, "meter=1 step=1" },
        { 7, Blank, "meter=1 step=0 wheel=0" },
        { 10, Blank, "meter=1 step=1" },
        { 10, Blank, "meter=1 step=0 wheel=0" },
        { 13, "free=1 games=1 meter=8", "free=1 games=10" },
        { 14, Blank, "meter=1 step=1" },
        { 14, Blank, "meter=1 step=0 classic=1" },
        { 15, "free=1 meter=8 games=1", "free=1 games=1" },
        { 16, "fast=0 meter=0", "fast=0 meter=1 step=1" },
        { 17, "meter=0", "meter=1" },
        { 17, "meter=0", "meter=1 step=4" },
        { 18, "meter=0", "meter=1" },
        { 18, "meter=0", "meter=1 step=1 wheel=0 games=1" },
        { 20, "free=1 meter=14 games=1", "free=1 games=1" },
        { 21, Blank, "meter=1 step=1" },
        { 21, Blank, "meter=1 step=0 wheel=0" },
        { 22, "screen=9,9,9/10,10,10/9,9,9/10,10,10/9,9,9 meter=68", "screen=9,9,9/10,10,10/9,9,9/10,10,10/9,9,1 step=1" },
        { 23, "jackpot=0 meter=0", "jackpot=0 meter=1 step=0 classic=1" },
        { 23, "jackpot=0 meter=0", "jackpot=0 meter=1 step=1 games=1" },
        { 25, "wheel=1 lights=8 slice=1 games=1", "wheel=1 slice=1 games=1" },
        { 26, "wheel=1 lights=8 slice=1 games=1", "wheel=1 slice=1 games=1" },
        { 27, "meter=0", "meter=1" },
        { 27, "meter=0", "meter=1 step=1 games=1" },
        { 30, "pots=3 lights=6 games=1", "pots=3 games=1" },
        { 33, Blank + " letters=6", Blank + " letters=13" },
        { 39, "free=1 games=1", "free=1 games=1" },
        { 41, "wheel=2 lights=8 slice=3 games=1", "wheel=2 slice=3 games=1" },
        { 42, "free=0", "point=1 wheel=1" },
    };

    [Theory]
    [MemberData(nameof(Rounds))]
    public async Task What_a_meter_leads_to_pays_less_where_a_lower_bet_has_helped_to_fill_it(int machine, string before, string then)
    {
        // The reference play keeps the highest bet in both rounds. The second play makes the first
        // round one bet lower and must win less, but still something: a reference of 500 allows 1
        // to 499.
        decimal won = await Play(lower: 0);
        Assert.InRange(await Play(lower: 1), 1, won - 1);

        // Both plays get servers and a player of their own, so no meter or balance passes from one
        // to the other and the first bet is the one thing that differs.
        async Task<decimal> Play(int lower)
        {
            await using var servers = new TestServers();
            using var player = await TestPlayer.SignIn(servers.Now);
            int highest = (int)(await player.Enter(machine)).PlayerUpdate.BetLength;
            // Bets are chosen by a number that goes up to BetLength. With 8 bets, lower: 1 plays
            // the first round with 7 and the second with 8.
            var visitor = new SlotVisitor(machine) { Chosen = highest - lower };
            await visitor.Enter(player);
            servers.Force(before);
            await visitor.PlayRound();
            visitor.Chosen = highest;
            servers.Force(then);
            await visitor.PlayRound();
            // A draw still waiting would mean that the rounds did not take the course their row
            // describes, and the amounts would prove nothing.
            Assert.Empty(servers.Now.Draws.Waiting);
            return visitor.Won;
        }
    }

    /// <summary>A classic machine of the map that lower bets have led to, and one that higher bets have, before free games.</summary>
    [Theory]
    [InlineData(14, 3, 6, Blank + " meter=1 step=0 classic=1")]
    [InlineData(23, 6, 4, Blank + " free=1 games=1 meter=1 classic=3")]
    public async Task No_round_is_great_that_has_not_won_its_greatest_bet_ten_times(int machine, int before, int bet, string draws)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(machine) { Chosen = before };
        await visitor.Enter(player);
        servers.Force(Blank);
        await visitor.PlayRound();
        // Forgets what the preparing round showed, so the check at the end concerns the forced
        // round alone.
        visitor.Seen.Clear();
        visitor.Chosen = bet;
        servers.Force(draws);
        var bets = new List<decimal>();
        // Played step by step instead of with PlayRound, because the bet can change between the
        // steps of one round and all the values are needed below.
        do
        {
            await visitor.Step();
            bets.Add(visitor.PlayedWith);
        }
        while (!visitor.IsRoundOver);

        // The win has to lie between ten times the smallest and ten times the greatest bet. With
        // bets of 100 and 300 that is 1000 to 2999: great by the smaller bet, not by the greater.
        // This range is what gives the next check its meaning.
        Assert.InRange(visitor.Won, 10 * bets.Min(), 10 * bets.Max() - 1);
        Assert.DoesNotContain(visitor.Seen, seen => seen is "BigwinBig" or "BigwinHuge");
    }

    /// <summary>He finds some lights lit, on which nobody has bet.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(15)]
    [InlineData(24)]
    [InlineData(38)]
    public async Task Who_always_bets_the_same_plays_his_first_great_feature_with_that_bet(int machine)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(machine) { Chosen = 6 };
        await visitor.Enter(player);
        // Two rounds of free games are played to light what is still missing for the great
        // feature.
        for (int light = 0; light < 2; light++)
        {
            servers.Force("free=1 games=1");
            do
            {
                await visitor.Step();
                // Holds in the feature's own steps too, so lights found already lit must not pull
                // the bet up or down.
                Assert.Equal(visitor.Bet, visitor.PlayedWith);
            }
            while (!visitor.IsRoundOver);
        }

        // Without one of these two features the loop would have compared ordinary rounds alone.
        Assert.NotEmpty(visitor.Seen.Intersect(["GameSuperfree", "GameMega"]));
    }
}
