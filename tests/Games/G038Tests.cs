using Kavora.Client;
using Kavora.Games.G038;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G038Tests
{
    private const int Machine = 38;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 games=2 jackpot=1", "option-0")]
    [InlineData("free=1 power=1 games=1", "option-4")]
    [InlineData("free=1 power=2 games=1 jackpot=0 jackpot=1 prize=3", "option-2")]
    [InlineData("screen=3,4,5,6/14,7,8,9/3,9,14,14/14,14,14,14/8,9,10,11 reveal=0", null)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, string? option) => CutRound.EndsWithTheSameCoins(Machine, draws, option);

    /// <summary>Only the first pick has reached the server.</summary>
    [Fact]
    public async Task Picks_that_were_kept_on_the_device_are_shown_and_sent_after_a_break()
    {
        await using var servers = new TestServers();
        string key, kept;
        using (var run = CutRound.Enter(servers, Machine))
        {
            CutRound.Force(servers, "jackpot=1");
            run.Spin();
            var board = ((G038_SlotMainGame)run.Game).matchGame.Board;
            run.WaitUntil(() => board.Pieces[0].m_btnObj.CanClick);
            board.Pieces[3].m_btnObj.Invoke();
            run.WaitUntil(() => !G038_GameManager.Instance.gameNetwork.bReceiveSpinResponse);
            board.Pieces[0].m_btnObj.Invoke();
            key = FormattableString.Invariant($"G038_MatchInfo_LocalClickedPosList_sn{PlayerData.Instance.SerialNumber}");
            kept = LocalStorage.GetString(key);
        }

        Assert.Equal("[ 3, 0 ]", kept);
        using var back = new MachineRun(servers.Now, Machine, world =>
        {
            new Kavora.Games.GamesModule().Register(world);
            LocalStorage.SetString(key, kept);
        });
        back.WaitUntil(() => back.Replies == 1);
        Assert.Equal([3, 0], G038_GameManager.Instance.gameData.extraInfo.MatchInfo.ClientClickedPosList);
        back.PlayToEnd();
    }
}
