/*
 * Checks machine 12 in rounds that are cut off after every step, and follows one chosen respin
 * from the choice to its payment. That test queues all its draws at once, so its requests must
 * keep their order: the paid spin, the choice, nine respins, and two more spins for the prizes.
 */
namespace Kavora.Tests.Cluster;

public class G012Tests
{
    private const int Machine = 12;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("respin=1 land=2 land=0 land=0 land=0", "GameTitanex", "collect GameWheel")]
    [InlineData("respin=1 land=9 prize=7", "collect GameWheel", "BigwinApocalyptic")]
    [InlineData("choice=1 choice=1 respin=0 respin=0 respin=1 land=9", "GameChoose", "collect GameFree", "collect GameWheel")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    [Fact]
    public async Task A_chosen_respin_joins_its_chillis_and_pays_each_block()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("screen=0,3,4/0,5,6/3,4,0/7,8,9/7,8,9 land=2 cell=0 cell=1 land=0 land=0 land=0 land=0 land=0 land=0 land=0 land=0 prize=0 prize=2");
        Assert.Equal(1, (await player.Spin(Machine)).G012ExtraInfo.ChooseGame.Lv);
        var choice = TestPlayer.SpinRequest(Machine);
        choice.CapsavelInput = new Gs.CapsavelInput { Idx = 1 };
        var reply = await player.Ask<Gs.APISpinResponse>("/game/spin", choice);
        // The choice is itself a spin request with an index, and its reply already announces the
        // respin with eight rounds left.
        Assert.Equal((Gs.EnumGameType.GameTitanex, 8), (reply.NextGame, reply.G012ExtraInfo.TitanexRemainRound));
        for (int spin = 0; spin < 9; spin++)
        {
            reply = await player.Spin(Machine);
        }

        // A block is written by its first and last point: "2,2-2,2" is a single cell, and
        // "0,0-1,1" a square of four.
        Assert.Equal(["2,2-2,2", "0,0-1,1"], reply.WinTables.Select(block => $"{block.Points[0].X},{block.Points[0].Y}-{block.Points[^1].X},{block.Points[^1].Y}"));
        await player.Spin(Machine);
        reply = await player.Spin(Machine);
        // The single cell pays half a bet and the square 4 * 2 bets, 8.5 together, which is 85000
        // at a bet of 10000.
        Assert.Equal((0.5m + (4 * 2)) * TestPlayer.Coins(reply.CurrentBetCoins), TestPlayer.Coins(reply.CollectWin));
    }
}
