/*
 * Plays machine 36, whose spins belong to a tournament, and checks coins, bets, prizes, jackpots
 * and the ranking. Most tests call Join first, which chooses the tournament as a signed-in player
 * before the client enters; one chooses its bet with the client's own buttons. Spins then follow
 * from forced draws, and a tournament is brought to its end by moving the servers' clock forward
 * an hour or by forcing zero seconds. Results are read from the bar, the world's nodes and
 * G036_GameManager.Instance.
 */
using Kavora.Client;
using Kavora.Games.G036;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G036Tests
{
    private const int Machine = 36;

    private static OtherServer Barest
    {
        get
        {
            // Shared by the two last changes below: a spin's reply stores what is due, and the
            // next collect reply is given it. The right side of the tuple is evaluated first, so
            // the reply gets the old value while due falls back to none. Being a local of the
            // getter, it starts afresh for each server that is built.
            var due = Gs.EnumCollectGameType.CollectNone;
            return OtherServer.Barest()
                .Omits<Gs.G036ExtraInfo>("sfg_avg_bet reel_action_list jp_each_prize")
                .Omits<Gs.G036Battle>("in_feature in_winner bet_level")
                .Omits<Gs.CommonFreeGameInfo>("reel_screen_table curr_game")
                .Omits<Gs.CommonFastJP>("coins")
                .Omits<Gs.CommonBuffCell>("base", when: cell => cell.Base?.Time == 0)
                .Changes<Gs.APISpinResponse>(reply =>
                    (reply.G036ExtraInfo.BgBuffBeginList, reply.G036ExtraInfo.BgBuffRunList, reply.G036ExtraInfo.BgBuffEndList, reply.G036ExtraInfo.BgBuffRemoveList) = (null, null, null, null))

                // The tournament's record alone tells the bet of a round.
                .Changes<Gs.ReConnectInfo>(round => round.PlayerBetCoins = "0")

                // A reply to a collect names what was collected.
                .Changes<Gs.APISpinResponse>(reply => due = reply.CollectGame)
                .Changes<Gs.APICollectResponse>(reply => (reply.CollectGame, due) = (due, Gs.EnumCollectGameType.CollectNone));
        }
    }

    private static OtherServer Careless => OtherServer.Careless<Gs.G036ExtraInfo>(except: "battle fg_common_info fast_game_list").NamesBaseGame()
        .Omits<Gs.CommonFastGame>("fast_game_jp")

        // Only the list of a spin's jackpots tells that there is one to collect.
        .Changes<Gs.APISpinResponse>(reply => reply.CollectGame = reply.CollectGame == Gs.EnumCollectGameType.CollectG036Fastjp ? default : reply.CollectGame);

    /// <summary>Each row is a tournament and one spin in it with everything that follows.</summary>
    [Theory]
    [InlineData("qualify=5", "screen=2,7,7,2/7,1,7,7/2,7,7,7 dragons=1 jackpot=0 free=1 games=1 free=1 games=1", Server.Others)]
    [InlineData("qualify=1", "free=1 games=1 jackpot=-1 jackpot=1", Server.Others)]
    [InlineData("qualify=5", "time-left=0", Server.Others)]
    [InlineData("qualify=0 rivals=0 seconds=0", "jackpot=0", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string tournament, string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless, before: servers => Join(servers, tournament));

    [Fact]
    public async Task A_spin_that_reaches_the_server_after_the_final_costs_nothing_and_is_the_first_of_the_prize()
    {
        await using var servers = new TestServers();
        await Join(servers, "qualify=0 rivals=0");
        using var run = CutRound.Enter(servers, Machine);
        // The hour passes after the machine is entered and before the spin, so the client still
        // believes in a running tournament when it sends it.
        servers.Clock.Now += TimeSpan.FromHours(1);
        run.Spin();
        run.PlayToEnd();
        Assert.Equal(4, run.Replies);
    }

    [Fact]
    public async Task After_the_prize_the_next_bets_are_offered_whatever_the_collect_calls_the_last_game()
    {
        await using var servers = new TestServers();
        await Join(servers, "qualify=0 rivals=0 seconds=0");
        // The reply to a collect names the base game as the current one, so the client cannot
        // learn from it that a prize has just ended.
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.APICollectResponse>(reply => reply.CurrGame = Gs.EnumGameType.GameBase));
        // The test is over when a button on a node named bet-1 is found; never finding it is the
        // failure.
        run.PlayUntil(() => run.World.Root.FindAll<Button>(false).Exists(button => button.Node.Name == "bet-1"));
    }

    [Fact]
    public async Task After_the_prize_no_wilds_stand_that_belong_to_free_games_before_it()
    {
        await using var servers = new TestServers();
        await Join(servers, "qualify=0 rivals=0");
        using var run = CutRound.Enter(servers, Machine);
        // The three dragons fall in the free game, so wilds are left from there when the round
        // ends. The spin after the clock has moved must show none of them open.
        servers.Force("dragons=0 free=1 games=1 dragons=3");
        run.Spin();
        run.PlayToEnd();
        servers.Clock.Now += TimeSpan.FromHours(1);
        run.Spin();
        run.PlayUntil(() => G036_GameManager.Instance.mainGame.bIsWCXOver);
        Assert.DoesNotContain(run.World.Root.FindAll<G036_WildObjectCtrl>(), wild => wild.bIsOpen);
    }

    [Fact]
    public async Task A_tournament_costs_the_bet_that_was_chosen_for_it_also_when_the_player_has_risen_and_missed_one()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var hub = G036_GameManager.Instance;
        // The first pass raises the player to level 3 and lets the tournament run out; the second
        // chooses again under those conditions.
        for (int tournament = 0; tournament < 2; tournament++)
        {
            var button = ChoiceTests.Offered(run, "bet-4");
            // The amount is read from the button before it is pressed, because it is this promise
            // that the tournament and the bar must both keep.
            decimal promised = ServerNumber.Decimal(ButtonKit.TextOf(button).Text);
            button.Invoke();
            run.WaitUntil(() => hub.betManager.bBetSelectOver);
            Assert.Equal((promised, promised), (ServerNumber.Decimal(hub.Battle.CurrentBetCoins), run.Bar.GetCurrentBet()));
            servers.Force("level=3");
            run.Spin();
            run.PlayToEnd();
            servers.Clock.Now += TimeSpan.FromHours(1);
            // Returns to the choice of bets as after a missed tournament, so that the next pass
            // finds bet-4 offered again.
            hub.mainGame.BackToBet(timeEnd: true);
        }
    }

    [Fact]
    public async Task A_jackpot_counts_on_the_bar_and_its_free_game_among_the_others_whatever_the_reply_to_its_collect_says()
    {
        // Each reel repeats one symbol of its own, so no symbol stands on two reels and the screen
        // adds no win to the amounts compared.
        const string Nothing = "screen=7,7,7,7/8,8,8,8/9,9,9,9/10,10,10,10/11,11,11,11 dragons=0";
        // Both fields contradict the round: the base game while free games run, and a win of 0.
        // The client has to keep its own count and total.
        var server = new OtherServer().Changes<Gs.APICollectResponse>(static reply => (reply.CurrGame, reply.CurrentWin) = (Gs.EnumGameType.GameBase, "0"));
        await using var servers = new TestServers();
        await Join(servers, "qualify=5");
        using var run = CutRound.Enter(servers, Machine, server);
        var asked = new List<(string Game, decimal Won)>();
        // Notes what the bar shows at the moment of each request, counted from here on.
        run.Asking += () => asked.Add((run.Bar.m_txtFreeGameTimes.Text, run.Bar.GetBotBarCurrentMoney()));
        servers.Force($"{Nothing} free=1 games=2 jackpot=-1 {Nothing} jackpot=1");
        run.Spin();
        run.PlayUntil(() => run.Replies == 3);
        decimal won = G036_GameManager.Instance.gameData.decTotalWinNum;
        run.PlayToEnd();
        // Index 3 is the fourth request, the one after the three replies awaited above. By then
        // the bar must hold the total known after the third reply, and the jackpot's game must be
        // counted as the second of two.
        Assert.Equal(("2 of 2", won), asked[3]);
    }

    [Fact]
    public async Task A_level_that_is_gained_in_a_tournament_lets_its_jackpots_climb_on()
    {
        await using var servers = new TestServers();
        await Join(servers, "qualify=5");
        using var run = CutRound.Enter(servers, Machine);
        // Lets the jackpots climb for a while first; a reset to their starting numbers would
        // otherwise be hard to tell from standing still.
        run.WaitUntil(() => run.World.Time > 10);
        var bars = G036_GameManager.Instance.gameJpManager!.list_JpNumAni;
        // ConvertAll copies the numbers at once, so later climbing does not change them. Each bar
        // is then paired with its own earlier number and may not be below it.
        var before = bars.ConvertAll(bar => bar.m_decNowNum);
        servers.Force("level=2");
        run.Spin();
        run.PlayToEnd();
        Assert.All(bars.Zip(before), bar => Assert.True(bar.First.m_decNowNum >= bar.Second));
    }

    [Fact]
    public async Task In_the_final_whoever_has_scored_more_stands_higher()
    {
        await using var servers = new TestServers();
        await Join(servers, "qualify=1 rivals=2");
        using var run = CutRound.Enter(servers, Machine);
        // The same winning screen is played twice: the first spin leads to the final, the second
        // is played in it.
        foreach (string _ in new[] { "to the final", "in it" })
        {
            servers.Force("screen=7,7,7,7/7,7,7,7/7,7,7,7/8,9,10,11/8,9,10,11");
            run.Spin();
            run.PlayToEnd();
        }

        var field = G036_GameManager.Instance.RankManager.Field.ToList();
        // Guards the comparisons below: if all scores were equal, any order would pass as sorted
        // by score.
        Assert.True(field[0].Score > field.Min(row => row.Score), "the player has scored nothing");
        // The highest score must have the lowest rank number, and the next line asks that the
        // lowest rank number also has the greatest height on the screen.
        Assert.Equal(field.OrderByDescending(row => row.Score), field.OrderBy(row => row.RankNum));
        Assert.Equal(field.OrderBy(row => row.RankNum), field.OrderByDescending(row => row.Node.WorldPosition.Y));
    }

    /// <summary>
    /// The player signs in apart from the client and is disposed once the choice is made. Await it
    /// before entering the machine, so that the client finds the tournament already chosen.
    /// </summary>
    private static async Task Join(TestServers servers, string draws)
    {
        using var player = await TestPlayer.SignIn(servers.Now);
        await Cluster.G036Tests.Choose(servers, player, draws);
    }
}
