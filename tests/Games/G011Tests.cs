/*
 * Checks machine 11: coin respins, the board with its die, and houses that are bought with paws.
 * Whole rounds go to CutRound.EndsWithTheSameCoins. The house tests first play a spin without a
 * win that brings the paws, then buy through BuyFirst and follow the house to its payout or its
 * feature. Buy repeats that path for one server variant and, where a row asks for it, drops the
 * client after a given reply and enters again.
 */
using Kavora.Games.G011;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G011Tests
{
    private const int Machine = 11;
    /// <summary>
    /// Five reels of four symbols, with symbol 1 at the bottom of each, followed by one coin draw
    /// for each of the five.
    /// </summary>
    private const string FiveCoins = "screen=3,4,5,1/6,7,8,1/9,10,11,1/3,4,5,1/6,7,8,1 coin=0 coin=1 coin=2 coin=0 coin=0";
    /// <summary>
    /// Each reel holds a single symbol that no other reel has, so nothing can line up from one reel
    /// to the next.
    /// </summary>
    private const string NoWin = "screen=3,3,3,3/4,4,4,4/5,5,5,5/6,6,6,6/7,7,7,7";

    /// <summary>What waits to be collected in the base game is the respin, by whatever name.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Changes<Gs.ReConnectInfo>(round =>
            round.CollectGame = round.CollectGame == Gs.EnumCollectGameType.CollectNone ? round.CollectGame : (Gs.EnumCollectGameType)999)
        .Omits<Gs.CommonFreeGameInfo>("curr_game extra_round")
        .Omits<Gs.G011ExtraInfo>("voltaris_add_coins voltaris_all_coins jp_base_each_prize")
        .Omits<Gs.G011HousePageInfo>("player_input_info", when: houses => houses.PlayerInputInfo is { OpenHouse: 0 })
        .Omits<Gs.G011ChessMapInfo>("add_reward", when: map => map.MoveGrid == 0 && map.AddReward.Coins == "0" && !HoldsItem(map.AddReward))
        .Changes<Gs.APICollectResponse>(reply => reply.G011ExtraInfo.HousePageInfo = null)
        .Changes<Gs.APISpinResponse>(reply =>
        {
            // Has to run before the next line, which may set the map to null. A throw's reply thus
            // keeps its map info with an empty list, and replies of other games lose the map
            // altogether.
            reply.G011ExtraInfo.ChessMapInfo?.MapList.Clear();
            reply.G011ExtraInfo.ChessMapInfo = reply.CurrGame == Gs.EnumGameType.GameFennwick ? reply.G011ExtraInfo.ChessMapInfo : null;
        });

    /// <summary>The purchase of a house comes with a screen full of coins.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G011ExtraInfo>(besides: "jp_rand_each_prize", except: "fg_common_info screen_child_list")
        .Changes<Gs.G011ExtraInfo>(info => info.FgCommonInfo ??= new() { MaxRound = 5 })
        .Changes<Gs.APISpinResponse>(reply => reply.CurrReelScreenTable ??= reply.CurrGame == Gs.EnumGameType.GameWheel ? FullBoard : null);

    /// <summary>
    /// Five reels of eight symbols with id 15. Repeat hands out the same object again and again, so
    /// a change to one symbol would show in all forty places; a new board is built at each read.
    /// </summary>
    private static Gs.ReelScreenTable FullBoard =>
        new() { Screens = { Enumerable.Repeat(new Gs.ReelScreen { Symbols = { Enumerable.Repeat(new Gs.ReelSymbol { Id = 15 }, 8) } }, 5) } };

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData(FiveCoins + " land=15 coin=5 land=0 land=0 land=0", Server.Others)]
    [InlineData("map=1 die=6 die=0 die=2 die=6 die=6 die=6 die=6 die=6 die=2 games=2", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The house is bought with the second reply; the player is cut off after the reply that the row names.</summary>
    [Theory]
    [InlineData("house=0", 0)]
    [InlineData("house=2 land=1 coin=0 land=0 land=0 land=0", 2)]
    [InlineData("house=1 die=6 die=6 die=6 die=6 die=6 die=6 games=1", 8)]
    [InlineData("village=1", 0)]
    [InlineData("village=2", 2)]
    [InlineData("village=3", 0)]
    [InlineData("village=4", 2)]
    public async Task What_a_house_holds_is_paid_once(string draws, int cutAfter)
    {
        // null stands for the server as it is. The cast gives the collection expression the type
        // it needs in a foreach.
        foreach (var server in (OtherServer?[])[null, Barest, Careless])
        {
            await Buy(draws, cutAfter, server);
        }
    }

    [Fact]
    public async Task The_chosen_bet_is_back_when_a_house_has_paid_its_coins()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // Chooses a bet one step below the highest, so that it can be told apart from the maximum
        // selected before the purchase.
        run.Bar.Btn_MaxBet();
        run.Bar.Btn_Negative();
        servers.Force($"{NoWin} paws=20000 house=0");
        run.Spin();
        run.PlayToRest();
        run.Bar.Btn_MaxBet();
        BuyFirst(run);
        // A null average means that the client no longer plays on the bet the house was paid with.
        Assert.Null(run.Game.slotGameManager.AverageInPlay);
    }

    [Fact]
    public async Task The_village_opens_again_when_no_feature_follows_its_house()
    {
        // Cuts the feature off after the purchase: the reply to it, which is of GameWheel, now
        // leads back to the base game.
        var server = new OtherServer().Changes<Gs.APISpinResponse>(reply =>
            reply.NextGame = reply.CurrGame == Gs.EnumGameType.GameWheel ? Gs.EnumGameType.GameBase : reply.NextGame);
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, server);
        servers.Force($"{NoWin} paws=20000 house=2");
        run.Spin();
        run.PlayToRest();
        var houses = BuyFirst(run);
        // The panel has to be seen closed first. Waiting for the button alone could succeed at
        // once on the panel that is still open.
        run.WaitUntil(() => !houses.IsOpen);
        run.WaitUntil(() => houses.btn_Close.Interactable);
    }

    [Fact]
    public async Task A_throw_whose_reply_lacks_the_map_gives_the_round_up_and_the_next_entry_plays_it_on()
    {
        await using var servers = new TestServers();
        // Only this first run gets the altered server. The later entry uses the plain one, so the
        // round can be picked up from what the servers hold.
        using (var run = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.APISpinResponse>(reply => reply.G011ExtraInfo.ChessMapInfo = null)))
        {
            servers.Force("map=1 die=6 die=6 die=6 die=6 die=6 die=6 games=1");
            run.Spin();
            run.PlayToReply(2, 1);
            // The game has to stop and name the missing map in its errors, not play on without it.
            run.WaitUntil(() => run.Game.Node.StandsStill);
            Assert.Contains(run.Errors, error => error.Contains("ChessMapInfo = null", StringComparison.Ordinal));
        }

        using var back = CutRound.Enter(servers, Machine);
        back.PlayToEnd();
    }

    [Fact]
    public async Task A_die_in_the_lowest_row_counts_for_the_suspense()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("screen=3,4,5,0/6,7,8,9/0,9,10,11/3,4,5,6/7,8,9,10");
        run.Spin();
        run.PlayToReply(1, framesAfter: 1);
        // Symbol 0 stands at the bottom of reel 0 and at the top of reel 2, counted from zero.
        // With both counted the suspense starts at reel 3; if the lowest row were ignored, only
        // one would be found.
        Assert.Equal(3, G011_GameManager.Instance.MainReels.m_iFocusReel);
    }

    /// <summary>
    /// Covers what a field gives besides coins. Barest tests the coins separately and drops a
    /// reward only when both are empty.
    /// </summary>
    private static bool HoldsItem(Gs.G011ChessMapReward reward) => reward.AddFgExtra + reward.AddScreen + reward.AddScreenRow + reward.ReelToWild.Count > 0;

    /// <summary>Ends when the house has paid, or leads on.</summary>
    private static G011_CollectBonusPanelMgr BuyFirst(MachineRun run)
    {
        // Expects a run at rest after its paid spin, with enough paws for the first house on the
        // current page.
        var houses = G011_GameManager.Instance.housePanel;
        houses.btnHouse_Base.Invoke();
        houses.listBonusPageCtrl[houses.iCurrentPage].listItemCtrl[0].btnBuyHouse.Invoke();
        // Waits for the second reply, which is the purchase, and then for one of two ends: the run
        // leaves rest because a feature starts, or the cover goes because the house has paid.
        while (run.Replies < 2 || run.IsAtRest && houses.goCover.Active)
        {
            run.Frame();
        }

        return houses;
    }

    /// <summary>
    /// cutAfter counts replies from the paid spin, so 2 cuts right after the purchase and 8 lets
    /// six more replies come. With 0 there is no cut.
    /// </summary>
    private static async Task Buy(string draws, int cutAfter, OtherServer? server)
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine, server))
        {
            servers.Force($"{NoWin} paws=20000 {draws}");
            run.Spin();
            run.PlayToRest();
            var houses = BuyFirst(run);
            // If the round ends before the named reply, it is checked as an uncut one, and the
            // village must be open again at its end.
            if (cutAfter == 0 || !run.PlayToReply(cutAfter, 1))
            {
                run.PlayToEnd();
                Assert.True(houses.IsOpen);
                return;
            }
        }

        // Reached only after a cut, when the first run has been disposed. The same server variant
        // answers the second visit too.
        using var back = CutRound.Enter(servers, Machine, server);
        back.PlayToEnd();
        Assert.True(G011_GameManager.Instance.housePanel.IsOpen);
    }
}
