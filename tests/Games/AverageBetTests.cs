using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class AverageBetTests
{
    /// <summary>The watches of the run hold what bar and jackpots say against what is paid.</summary>
    [Theory]
    [InlineData(3, "free=1 games=1", "free=1 games=1 super=1 retrogem=0,0,0,0,0 retrogem=1,0,1,0,0")]
    [InlineData(16, "fast=0 meter=0", "fast=0 meter=1")]
    [InlineData(22, "screen=9,9,9/10,10,10/9,9,9/10,10,10/9,9,9 meter=68", "screen=9,9,9/10,10,10/9,9,9/10,10,10/9,9,1 step=0")]
    [InlineData(24, "free=1 meter=8 games=1", "free=1 games=1 jackpot=0 jackpot=1")]
    [InlineData(38, "free=1 meter=13 games=1", "free=1 games=1 jackpot=0 jackpot=1")]
    [MemberData(nameof(Cluster.AverageBetTests.Rounds), MemberType = typeof(Cluster.AverageBetTests))]
    public async Task A_feature_names_the_bet_by_which_it_pays(int machine, string before, string then)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        run.Bar.Btn_MaxBet();
        run.Bar.Btn_Negative();
        servers.Force(before);
        run.Spin();
        run.PlayToEnd();
        run.Bar.Btn_MaxBet();
        servers.Force(then);
        run.Spin();
        run.PlayToEnd();
    }
}
