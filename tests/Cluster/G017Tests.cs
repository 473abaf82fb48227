/*
 * Plays machine 17 on test servers whose random draws are forced beforehand, and checks the pay of
 * a climb and of a map's last building. Each test signs in, enters the machine and only then
 * forces its draws, so that they wait for the spins that follow. The climb goes on by plain spins
 * until the reply names another game; the building goes on by requests that carry a picked
 * position.
 */
namespace Kavora.Tests.Cluster;

public class G017Tests
{
    private const int Machine = 17;
    /// <summary>
    /// Neighbouring columns share no symbol here, so the first spin brings no line of its own into
    /// the sums.
    /// </summary>
    private const string NoWin = "screen=8,8,8/9,9,9/10,10,10/11,11,11/8,8,8";

    [Theory]
    [InlineData("spins=1 climb=1", "JPPrizeType.Coins", "10000")]
    [InlineData("spins=2 climb=1 climb=4", "JPPrizeType.Mini", null)]
    [InlineData("climb=4 climb=4 climb=1", "JPPrizeType.Grand", null)]
    [InlineData("climb=0", "JPPrizeType.Grand", null)]
    public async Task The_climb_pays_the_bar_that_it_has_reached(string draws, string bar, string? coins)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"{NoWin} tower=1 {draws}");

        var spin = await player.Spin(Machine);
        while (spin.NextGame == Gs.EnumGameType.GameStep)
        {
            spin = await player.Spin(Machine);
        }

        var record = spin.G017ExtraInfo;
        // A row without coins takes its sum from the same reply, at index 0 for Mini and 3 for
        // Grand, because only the Coins row has a fixed amount.
        Assert.Equal((bar, coins ?? record.JpEachPrize[bar.EndsWith("Mini", StringComparison.Ordinal) ? 0 : 3]), (record.StepGameInfo.Prize.PrizeType, spin.CollectWin));
    }

    [Fact]
    public async Task The_last_building_pays_its_floors_times_their_multipliers_and_leads_back_to_the_start()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"{NoWin} meter=1 step=24 pick=0 pick=0 pick=3 pick=0 pick=1 pick=1");
        await player.Spin(Machine);
        await player.Spin(Machine);

        // The refused position must leave the building untouched: the six picks accepted after it
        // match the six pick draws of the script.
        await Assert.ThrowsAnyAsync<Exception>(() => Pick(8));
        await Pick(7);
        for (int floor = 2; floor <= 5; floor++)
        {
            await Pick(1);
        }

        // The terms listed below make (5 + 5 + 15 + 5) * 2 * 2.4 = 144 bets, so the expected
        // string rests on a bet of 10000.
        var last = await Pick(2);
        await player.Collect(Machine);

        // 5 bets twice, 15 with the whole third floor, 5, then a multiplier of two; this building pays 2.4 times as much.
        Assert.Equal("1440000", last.CollectWin);
        Assert.Equal(0, (await player.Enter(Machine)).ReconnectInfo.G017ExtraInfo.MapInfo.MapStep);

        Task<Gs.APISpinResponse> Pick(int coin)
        {
            var request = TestPlayer.SpinRequest(Machine);
            request.PyrelleSgInput = new Gs.PyrelleSGInput { Pos = coin };
            return player.Ask<Gs.APISpinResponse>("/game/spin", request);
        }
    }
}
