/*
 * Plays rounds on machine 5, which joins respins, free games, classic machines and a map, and
 * checks that its coins and displays hold through changes from one to another. Payout tests send
 * draws through CutRound.EndsWithTheSameCoins with servers that leave out or misname parts of the
 * record. The two hand-driven tests force a free game that wins a feature, then follow the
 * client's state to the moment of the change. DropClassic serves Barest alone and decides when a
 * reply may still carry the classic machine's record.
 */
using Kavora.Client;
using Kavora.Games.G005;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G005Tests
{
    private const int Machine = 5;

    /// <summary>
    /// A collect reply is judged by its next game alone, a spin reply by the played and the next
    /// one. So the classic record comes with the spin that wins the machine and with its own spins,
    /// but not with others.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G005ExtraInfo>("voltaris_add_coins voltaris_all_coins")
        .Changes<Gs.APICollectResponse>(reply => DropClassic(reply.G005ExtraInfo, reply.NextGame))
        .Changes<Gs.APISpinResponse>(reply =>
        {
            DropClassic(reply.G005ExtraInfo, reply.CurrGame, reply.NextGame);
            // A missing free game record is left missing: the assignment is skipped when
            // FgCommonInfo is null.
            reply.G005ExtraInfo.FgCommonInfo?.CurrGame = default;
        });

    /// <summary>
    /// The free game record is spared from the emptying, and where it is missing an empty one is
    /// put in, so the client meets a count of 0 instead of none.
    /// </summary>
    private static OtherServer Careless => OtherServer
        .Careless<Gs.G005ExtraInfo>(besides: "sfg_wild_odds jp_base_each_prize jp_rand_each_prize", except: "fg_common_info")
        .Changes<Gs.G005ExtraInfo>(info => info.FgCommonInfo ??= new());

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=0")]
    [InlineData("free=1 free=1")]
    [InlineData("respin=1 land=2 land=0 land=0 land=0 coin=2 coin=2 coin=1")]
    [InlineData("respin=1 land=10", Server.Others)]
    [InlineData("meter=1 step=0 classic=0 classic=9", Server.Others)]
    [InlineData("meter=1 step=1 odds=2")]
    [InlineData("meter=1 step=19")]
    [InlineData("meter=1 step=12 free=1 respin=1 land=0 land=0 land=0", Server.Others)]
    [InlineData("free=1 respin=0 respin=1 land=0 land=0 land=0", Server.Others)]
    [InlineData("free=1 meter=0 meter=1 step=1", Server.Others)]
    [InlineData("free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=0 classic=3")]
    [InlineData("screen=3,3,3/3,3,3/3,3,3/3,3,3/3,3,3")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>
    /// MapInfo has to be present in the changed records, since the average bet is emptied through
    /// it; the classic record may be missing already.
    /// </summary>
    [Fact]
    public Task A_classic_machine_without_its_pays_is_collected_all_the_same() => CutRound.EndsWithTheSameCoins(
        Machine,
        "meter=1 step=0 classic=3",
        server: new OtherServer().Changes<Gs.G005ExtraInfo>(record => (record.ClassicGame, record.MapInfo.MapAvgBetCoins) = (null, "")));

    /// <summary>
    /// Entries name the collect while the feature still has spins to play, so NextGame has to
    /// decide what the client does. Other next games keep the collect they had. Without a
    /// ReconnectInfo the whole assignment is skipped, its right side included, so the last case
    /// cannot meet null.
    /// </summary>
    [Theory]
    [InlineData("respin=1 land=2 land=0 land=0 land=0")]
    [InlineData("meter=1 step=0 classic=0 classic=9")]
    public Task A_feature_goes_on_though_its_collect_is_named_already(string draws) => CutRound.EndsWithTheSameCoins(
        Machine,
        draws,
        server: new OtherServer().Changes<Gs.APIEntryResponse>(entry => entry.ReconnectInfo?.CollectGame = entry.NextGame switch
        {
            Gs.EnumGameType.GameVoltaris => Gs.EnumCollectGameType.CollectG005Voltaris,
            Gs.EnumGameType.GameClassic => Gs.EnumCollectGameType.CollectG005Classic,
            _ => entry.ReconnectInfo.CollectGame,
        }));

    [Fact]
    public async Task The_bar_goes_on_counting_free_games_in_which_a_classic_machine_was_won()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("free=1 meter=0 meter=1 step=0 classic=9");
        run.Spin();
        // Both waits are needed in this order. Free games are already running before the classic
        // machine is won, so waiting for WaitFreePlaying alone could stop too early and prove
        // nothing about the return.
        run.PlayUntil(() => run.State == SlotStateBase.SlotGameState.WaitSpecialPlaying);
        run.PlayUntil(() => run.State == SlotStateBase.SlotGameState.WaitFreePlaying);
        Assert.True(run.Bar.m_goFreeGamePanel.Active);
        run.PlayToEnd();
    }

    [Fact]
    public async Task A_free_game_that_leads_to_super_free_games_tells_nothing_of_them_before_the_map_has_come()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("free=1 meter=0 meter=1 step=1");
        run.Spin();
        // The manager is taken from this run's own game, so it cannot belong to an earlier client.
        var hub = (G005_GameManager)run.Game.slotGameManager;
        // From here the client knows that super free games come next, though the map is not up
        // yet. That is the span in which it must not give the average away.
        run.PlayUntil(() => hub.gameData.nextGameType == Gs.EnumGameType.GameSuperfree);
        // Both checks are made before each frame until the map shows, so an average that appeared
        // for a single frame would be caught.
        while (!hub.mapManager.bMapShowing)
        {
            Assert.Null(hub.AverageInPlay);
            Assert.True(run.Bar.m_goFreeGameTotalBetPanel.Active);
            run.Frame();
        }

        run.PlayUntil(() => hub.bInSuperFreeGame);
        // The other half of the rule: once super free games run, the average must be there.
        // Without this, a client that never set it would pass.
        Assert.NotNull(hub.AverageInPlay);
        run.PlayToEnd();
    }

    /// <summary>
    /// Keeps the classic record if GameClassic is among the given games and clears it otherwise.
    /// For example, a base spin followed by GameClassic keeps it, a base spin followed by the base
    /// game loses it. The info itself must not be null.
    /// </summary>
    private static void DropClassic(Gs.G005ExtraInfo info, params Gs.EnumGameType[] games) =>
        info.ClassicGame = games.Contains(Gs.EnumGameType.GameClassic) ? info.ClassicGame : null;
}
