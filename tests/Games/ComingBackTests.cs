using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class ComingBackTests
{
    private const int RepliesBefore = 3;

    [Theory]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(14)]
    [InlineData(21)]
    public async Task A_player_who_comes_back_finds_the_coins_that_he_had_left(int machine)
    {
        string left = await Play(isCut: false);
        Assert.NotEmpty(left);
        Assert.Equal(left, await Play(isCut: true));

        async Task<string> Play(bool isCut)
        {
            await using var servers = new TestServers();
            using (var run = CutRound.Enter(servers, machine))
            {
                servers.Force("respin=1 land=2 land=1 land=1");
                run.Spin();
                run.PlayUntil(() => run.Replies == RepliesBefore);
                if (!isCut)
                {
                    return CoinsAtNextSpin(run);
                }
            }

            using var back = CutRound.Enter(servers, machine);
            return CoinsAtNextSpin(back);
        }
    }

    /// <summary>Another server's screen at rest may be shorter than the reels.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(11)]
    public async Task A_machine_opens_with_symbols_missing_on_its_screen(int machine)
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, machine))
        {
            run.Spin();
            run.PlayToEnd();
        }

        using var back = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.ReConnectInfo>(round =>
        {
            foreach (var column in round.BgReelScreenTable.Screens)
            {
                column.Symbols.Clear();
            }
        }));
        back.Spin();
        back.PlayUntil(() => back.IsAtRest);
        Assert.Equal(1, back.Replies);
    }

    /// <summary>What stands on the coins that stay, just before the others turn again.</summary>
    private static string CoinsAtNextSpin(MachineRun run)
    {
        string? coins = null;
        run.Asking += () => coins ??= string.Join(' ', run.Game.slotGameManager.Stage.Screen.FindAll<Label>(false)
            .Where(label => label.Node.IsShown && label.Node.Path.Contains("/figure/", StringComparison.Ordinal))
            .Select(label => label.Text).Order(StringComparer.Ordinal));
        run.PlayUntil(() => coins is not null);
        return coins!;
    }
}
