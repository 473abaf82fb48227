using Kavora.Games.G022;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G022Tests
{
    private const int Machine = 22;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 games=1 free=1 games=1 grand=0 grand=1", "choose-free")]
    [InlineData("free=1 games=1 land=3 ball=1 ball=0 ball=4 land=1 ball=1", "choose-respin")]
    [InlineData("free=1 games=1 land=15 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0", "choose-respin")]
    [InlineData("jackpot=1 prize=2", null)]
    [InlineData("meter=80", null)]
    [InlineData("meter=80 step=19 games=1 grand=1", null)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, string? choice) => CutRound.EndsWithTheSameCoins(Machine, draws, choice);

    /// <summary>The client plays the gathering out by itself, so it must come to the server's sum.</summary>
    [Fact]
    public async Task The_balls_on_the_screen_add_up_to_what_the_respin_pays()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        CutRound.Force(servers, "free=1 games=1 land=4 ball=1 ball=2 ball=1 ball=4 land=2 ball=0 ball=1 land=0");
        run.Prefers = "choose-respin";
        run.Spin();
        var data = G022_GameManager.Instance.gameData;
        run.PlayToReply(5, 1);
        decimal total = data.decTotalWinNum + data.decCollectGameWin;
        run.WaitUntil(() => data.collectGameType == Gs.EnumCollectGameType.CollectNone);
        Assert.True(total > 0);
        Assert.Equal(total, run.Bar.GetBotBarCurrentMoney());
    }
}
