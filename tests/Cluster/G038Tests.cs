namespace Kavora.Tests.Cluster;

public class G038Tests
{
    private const int Machine = 38;

    /// <summary>A new player has six bets: the third lights one lamp more than the three that he begins with, the sixth unlocks the smallest jackpot.</summary>
    [Theory]
    [InlineData(2, 3, false)]
    [InlineData(3, 4, false)]
    [InlineData(6, 4, true)]
    public async Task The_bet_decides_over_the_meter_and_the_jackpots(int bet, int lights, bool isUnlocked)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Clock.Now += TimeSpan.FromMinutes(1);
        servers.Force("free=1 jackpot=1 prize=0");
        var reply = await player.Spin(Machine, bet: bet);
        Assert.Equal(lights, reply.ProgressScreenList.List[0].ProgressScreenLight.RunNowNum);

        while (reply.NextGame == Gs.EnumGameType.GameMatch)
        {
            reply = await player.Spin(Machine);
        }

        var info = reply.G038ExtraInfo;
        Assert.NotEqual(info.JpRandEachPrize[0], info.JpBaseEachPrize[0]);
        Assert.Equal((Gs.EnumGameType.GameChoose, (isUnlocked ? info.JpRandEachPrize : info.JpBaseEachPrize)[0]), (reply.NextGame, reply.CollectWin));
    }
}
