using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class VisitTests
{
    /// <summary>What wins a feature still tells of the last one: what was collected, which coins were picked, how many free games were played.</summary>
    private static OtherServer Forgetful => new OtherServer()
        .LeavesStanding<Gs.APISpinResponse>("collect_game")
        .Changes<Gs.G015ExtraInfo>((record, last) => record.JpGames = record.JpGames is { Pos.Count: > 0 } picks ? picks : last?.JpGames)
        .Changes<Gs.CommonFreeGameInfo>((games, last) =>
        {
            if (games.CurrRound == 0 && last is not null)
            {
                games.MergeFrom(last);
            }
        });

    [Theory]
    [InlineData(3, "free=1 games=1", "free=1 games=1")]
    [InlineData(10, "meter=1 step=19 free=1 games=2 games=2 games=1")]
    [InlineData(15, "jackpot=1 prize=0", "jackpot=1 prize=3")]
    [InlineData(21, "free=1 games=1 large=0", "respin=1 free=1 land=34 games=1 large=0")]
    [InlineData(22, "jackpot=1 prize=0", "jackpot=1 prize=3")]
    [InlineData(25, "wheel=1 slice=4", "wheel=1 slice=1 games=1")]
    public async Task A_feature_is_new_whatever_the_replies_still_hold_of_an_earlier_one(int machine, params string[] rounds)
    {
        Assert.Equal(await Play(null), await Play(Forgetful));

        async Task<decimal> Play(OtherServer? server)
        {
            await using var servers = new TestServers();
            using var run = CutRound.Enter(servers, machine, server);
            foreach (string draws in rounds)
            {
                servers.Force(draws);
                run.Spin();
                run.PlayToEnd();
            }

            return run.Coins.Stored;
        }
    }
}
