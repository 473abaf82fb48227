using Kavora.Games.G015;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G015Tests
{
    private const int Machine = 15;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 games=1 free=1 games=1")]
    [InlineData("free=1 games=1 jackpot=1 prize=1")]
    [InlineData("free=1 games=1 meter=9 jackpot=0 jackpot=1 prize=3")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);

    [Fact]
    public async Task A_coin_touched_before_the_last_one_has_turned_stays_to_be_picked()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        CutRound.Force(servers, "jackpot=1");
        run.Spin();
        var coins = ((G015_SlotMainGame)run.Game).matchGame.Board.Pieces;
        run.WaitUntil(() => coins[0].m_btnObj.CanClick);
        coins[6].m_btnObj.Invoke();
        coins[2].m_btnObj.Invoke();
        run.WaitUntil(() => coins[6].IsTurned);
        Assert.Equal([7], G015_GameManager.Instance.gameData.G015ExtraInfo.JpGames.Pos);
        Assert.True(coins[2].m_btnObj.CanClick);
        run.PlayToEnd();
    }
}
