/*
 * Forces the draws of machine 42 and adds up what a reply shows, so that the win told to the
 * player can be checked against its parts. Rounds with interruptions go through ForcedRound.
 */
namespace Kavora.Tests.Cluster;

public class G042Tests
{
    private const int Machine = 42;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("point=1 wheel=0 free=1", "collect GameWheel", "collect GameFree")]
    [InlineData("point=18 boosters=5 respin=1 land=10", "collect GameSuperfree", "collect GameRepeat", "BigwinApocalyptic")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met) =>
        ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);

    [Fact]
    public async Task The_pick_game_pays_what_its_records_show()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        // The order of the picks matters: the first has to add rounds and the last has to end on
        // the jackpot, because the checks below read prizes[0] and prizes[^1].
        servers.Force("screen=2,2,2/2,2,2/9,9,9/9,9,9/9,9,9 land=0 land=0 land=0 pick=2 pick=3 pick=1 pick=0 pick=0");
        Gs.APISpinResponse reply;
        do
        {
            reply = await player.Spin(Machine);
        }
        while (reply.CurrGame != Gs.EnumGameType.GameRepeat);

        Gs.Prize[] prizes = [.. reply.G042ExtraInfo.RepeatGameList.GameList.SelectMany(record => record.RepeatG042.PrizeList)];
        // Prizes without coins are left out of the count: with two added rounds, five prizes with
        // coins would be due.
        Assert.Equal(3 + prizes[0].AddRound.Value, prizes.Count(prize => prize.Coins is not null));
        Assert.Equal("JACKPOT3", prizes[^1].Jp.JP);
        // A prize with neither coins nor a jackpot adds 0.
        decimal shown = prizes.Sum(prize => TestPlayer.Coins(prize.Coins?.Coin ?? prize.Jp?.Coins ?? "0"));
        Assert.Equal(shown + (2 * TestPlayer.Coins(reply.CurrentBetCoins)), TestPlayer.Coins(reply.CollectWin));
    }
}
