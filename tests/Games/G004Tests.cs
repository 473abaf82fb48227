/*
 * Plays rounds on machine 4, whose spins lead to wheels, banks and picks, and checks that coins
 * and screen stay in step. Payout tests pass draws to CutRound.EndsWithTheSameCoins with servers
 * that omit, garble or rename parts of their replies. Two tests drive a client by hand through
 * G004_GameManager.Instance: one touches several tokens at once, the other opens the banks during
 * automatic spins. Both force their draws before the spin that is to use them.
 */
using Kavora.Client;
using Kavora.Games.G004;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G004Tests
{
    private const int Machine = 4;

    /// <summary>
    /// Some omissions depend on how far the picks are: at 1 of 2 the win_coins are missing, at 2 of
    /// 2 they are there. The wheel's record goes as soon as one pick has been made, and only
    /// replies of the base game keep their screen.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest(besides: "progress_win_table")
        .Omits<Gs.TessivarBankMap>("all_pick_game_times")
        .Omits<Gs.TessivarWheelMap>("small_wheel_grid_name_info small_wheel_grid_coin_info")
        .Omits<Gs.TessivarPickGameMap>("win_coins", when: picks => picks.NowPickgameTimes < picks.TotalPickgameTimes)
        .Omits<Gs.TessivarExtraInfo>("wheelmap_info", when: record => record.PickgameInfo is { NowPickgameTimes: > 0 })
        .Omits<Gs.APISpinResponse>("curr_reel_screen_table", when: reply => reply.CurrGame != Gs.EnumGameType.GameBase);

    /// <summary>This server also opens another bank than the one that was pressed.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.TessivarExtraInfo>()
        .Changes<Gs.TessivarBankGame>(bank => bank.BankgameStep = 8 - bank.BankgameStep)
        .Changes<Gs.TessivarBankMap>(map => map.AllPickGameTimes.Insert(0, "many"));

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("wheel=1 big=1 small=3 big=4", Server.Others)]
    [InlineData("wheel=1 big=3 small=1")]
    [InlineData("wheel=1 big=2 picks=2", Server.Others)]
    [InlineData("meter=1 key=0", Server.Others)]
    [InlineData("meter=1 step=3 key=1 picks=2", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task Quick_touches_go_out_one_by_one_and_the_bar_ends_on_their_sum()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("wheel=1 big=2 picks=4");
        run.Spin();
        var hub = G004_GameManager.Instance;
        // Tokens can be touched only once they have dropped, and until then the list is empty.
        while (hub.pickGame.outputDropObjects.Count == 0)
        {
            run.Frame();
        }

        int before = run.Replies;
        // The four tokens are copied to a list of their own first. Touched ones leave
        // outputDropObjects, and going through that collection while it shrinks would throw. No
        // frame runs in between, so all four are touched before a reply can be handled.
        hub.pickGame.outputDropObjects.Take(4).ToList().ForEach(token => token.OnClickEvent());
        for (int frame = 0; frame < 120; frame++)
        {
            run.World.RunFrame();
        }

        // One reply for each touch: four touches must add exactly 4, so none is dropped and none
        // are sent together.
        Assert.Equal(4, run.Replies - before);
        Assert.Empty(hub.pickGame.outputDropObjects);
        Assert.Equal(hub.gameData.decTotalWinNum, run.Bar.GetBotBarCurrentMoney());
        Assert.Empty(run.Errors);
    }

    [Fact]
    public async Task Banks_can_be_looked_at_while_spins_are_automatic_and_make_way_for_a_feature()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var (hub, banks) = (G004_GameManager.Instance, G004_GameManager.Instance.collectionGameUICtrl);
        // Single throws unless exactly one button has a parent named map, so a change of the scene
        // shows up here and not as a puzzling failure later.
        var map = run.Game.Node.FindAll<Button>().Single(button => button.Node.Parent is { Name: "map" });
        run.Bar.Btn_AutoSpinTimes(10);
        // Below 9 of 10, automatic spins are surely under way, which the test needs before it
        // opens the banks.
        run.WaitUntil(() => run.Bar.m_iAutoSpinTimes < 9 && map.Interactable);
        map.Invoke();
        Assert.True(banks.moneyBankOpen);

        // No Spin follows here, since one of the automatic spins takes these draws.
        servers.Force("wheel=1 big=0");
        run.WaitUntil(() => hub.Stage.Feature == SlotStage.Wheel);

        Assert.False(banks.moneyBankOpen);
        run.AssertNoErrors();
        // The count must go on falling after the wheel, which shows that opening the banks did not
        // end the automatic spins.
        run.PlayUntil(() => run.Bar.m_iAutoSpinTimes < 5);
    }

    [Theory]
    [InlineData("wheel=1 big=2 picks=3")]
    [InlineData("meter=1 key=0")]
    [InlineData("meter=1 key=1 picks=2")]
    public Task A_feature_ends_though_it_stays_the_next_game_until_its_collect(string draws)
    {
        // Spin replies and entries are renamed alike, so a player who comes back is told the same
        // next game as one who stayed.
        return CutRound.EndsWithTheSameCoins(
            Machine,
            draws,
            new OtherServer()
                .Changes<Gs.APISpinResponse>(reply => reply.NextGame = Named(reply.CurrGame, reply.NextGame))
                .Changes<Gs.APIEntryResponse>(entry => entry.NextGame = Named(entry.CurrGame, entry.NextGame)));

        // The played game is named again if it was a pick or if the base game would come next. A
        // wheel followed by the base game thus names the wheel, while a wheel followed by picks
        // still names the picks. A base spin without a feature is unchanged, as both names are
        // GameBase.
        static Gs.EnumGameType Named(Gs.EnumGameType played, Gs.EnumGameType next) =>
            played == Gs.EnumGameType.GamePick || next == Gs.EnumGameType.GameBase ? played : next;
    }
}
