/*
 * Covers machine 24: the choice of free games, the match for a jackpot, the wins on the reels and
 * the coin bowl. Most tests enter through CutRound, force draws or a whole screen, spin, and stop
 * at a state of the client to inspect it. Two leave the server's draws aside and work directly on
 * the match board or the bowl. Screens are written reel by reel, with slashes between the reels.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Games.G024;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G024Tests
{
    private const int Machine = 24;

    /// <summary>
    /// What is dropped here must not be needed by the client. A wheel cell loses its rounds and
    /// wilds when it has rounds to add, and the spin replies of the base game and the match come
    /// without wheel options.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G024ExtraInfo>("jp_each_prize")
        .Omits<Gs.G024MatchInfo>("jp_win now_round")
        .Omits<Gs.G024WheelGameInfo>("choose_idx")
        .Omits<Gs.G024WheelGameCellInfo>("max_round wild_num", when: cell => cell.AddRound > 0)
        .Omits<Gs.CommonFreeGameInfo>("extra_round")
        .Changes<Gs.APISpinResponse>(reply =>
        {
            if (reply.CurrGame is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameMatch)
            {
                reply.G024ExtraInfo.WheelGameInfo.Clear();
            }
        });

    /// <summary>
    /// A record that is there but empty must not pass for running free games, and the added prize
    /// "none" cannot be read as a number.
    /// </summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G024ExtraInfo>(besides: "wheel_game_info", except: "fg_common_info")
        .Changes<Gs.G024ExtraInfo>(record => record.FgCommonInfo ??= new())
        .Changes<Gs.G024ExtraInfo>(record => record.JpEachPrize.Add("none"));

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 power=0 games=2 jackpot=1 jackpot=1", "option-0", Server.Others)]
    [InlineData("free=1 power=1 games=1", "option-2")]
    [InlineData("free=1 meter=9 games=1 jackpot=0 jackpot=1 prize=3", "option-4", Server.Others)]
    [InlineData("free=1 meter=9 games=2 jackpot=0 jackpot=1 jackpot=0", "option-0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, string option, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless, option);

    [Fact]
    public async Task Drums_that_win_alone_show_their_pay()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // Symbol 1 stands on the first three reels, while 4, 5, 6, 7 and 8 keep to one reel each,
        // so a pay can come from symbol 1 alone.
        servers.Force("jackpot=0 screen=1,4,4,4/1,5,5,5/1,6,6,6/7,7,7,7/8,8,8,8");
        run.Spin();
        run.WaitUntil(() => ((G024_SlotMainGame)run.Game).chooseGame.ChooseUI.Active);
        // By the time the choice is on show, the bar must hold the pay of exactly one round bet.
        Assert.Equal(G024_GameManager.Instance.RoundBet, run.Bar.GetBotBarCurrentMoney());
    }

    [Theory]
    [InlineData("meter=0", SlotStage.FreeGames)]
    [InlineData("meter=9", SlotStage.SuperFreeGames)]
    public async Task The_gate_opens_on_turning_reels(string meter, string place)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force($"free=1 power=0 jackpot=0 {meter}");
        run.Spin();
        // Stops as soon as the feature named by the row begins; the row with meter=9 leads to the
        // super free games.
        run.PlayUntil(() => run.Game.slotGameManager.Stage.Feature == place);
        run.World.Run(6);
        // After a short further run no reel may have stopped, so the reels are turning when the
        // feature comes into view.
        Assert.All(G024_GameManager.Instance.reelMgr.m_vecReel, reel => Assert.False(reel.m_bReelStop));
    }

    [Fact]
    public Task The_match_needs_no_prizes_and_no_list_of_cards_in_its_opening_reply() => CutRound.EndsWithTheSameCoins(
        Machine,
        "jackpot=1",
        server: new OtherServer()
            .Changes<Gs.G024ExtraInfo>(record => record.JpEachPrize.Clear())
            .Changes<Gs.APISpinResponse>(reply =>
            {
                // A list of exactly one card marks the opening reply. Replies with longer lists
                // keep theirs, while the prizes above are cleared from each record.
                if (reply.G024ExtraInfo.MatchInfo?.CardScreen is { CardList.Count: 1 } opening)
                {
                    opening.CardList.Clear();
                }
            }));

    [Fact]
    public async Task An_open_match_is_not_opened_again_whatever_the_entry_calls_the_last_game()
    {
        await using var servers = new TestServers();
        // The block ends this client while the match is open, so that the next Enter on the same
        // servers is a player coming back to it.
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("jackpot=1");
            run.Spin();
            Assert.True(run.PlayToReply(3, 1));
        }

        // Only CurrGame is changed. The client has to recognise the open match from the rest of
        // the entry.
        using var back = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.APIEntryResponse>(entry => entry.CurrGame = Gs.EnumGameType.GameBase));
        back.World.Run(120);
        // A reply by now would mean that the client had asked for the match again. It must wait,
        // and still be able to finish the round afterwards.
        Assert.Equal(0, back.Replies);
        back.PlayToEnd();
    }

    [Fact]
    public async Task A_fourth_find_of_a_jackpot_changes_nothing()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // The board is driven directly: four places in turn show jackpot 2, one more than the
        // three that win it, and Won must still be 2.
        var board = ((G024_SlotMainGame)run.Game).matchGame.Board;
        board.PutUp(_ => 1);
        for (int place = 0; place < 4; place++)
        {
            board.Show(place, 2);
        }

        Assert.Equal(2, board.Won);
    }

    [Fact]
    public async Task Stacks_and_clouds_end_as_the_screen_that_the_server_has_scored()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // The second screen names symbol 2 seven times and symbol 15 four times. That makes
        // eleven, yet the score table must hold twelve of symbol 2 and none of 15, so turning the
        // 15s into 2s would not be enough.
        servers.Force("free=1 power=0 games=2 jackpot=0 jackpot=0 screen=9,9,9,9 screen=15,4,5,6/2,7,15,8/9,15,2,2/15,10,11,3/2,2,2,2");
        run.Spin();
        run.PlayToReply(3, 1);
        var game = (G024_SlotMainGame)run.Game;
        // Before this flag the reels may still be changing into the screen that was scored.
        run.WaitUntil(() => game.bPassShowWin);

        var scored = game.g024gm.gameData.currentScreenScoreTable!.Screens.SelectMany(reel => reel.Symbols).Select(symbol => symbol.Id).ToList();
        Assert.Equal((12, 0), (scored.Count(symbol => symbol == 2), scored.Count(symbol => symbol == 15)));
        // Compares cell by cell and not just by count, so Find must give the cells reel by reel
        // and from the same end as the score table.
        Assert.Equal(scored, game.wins.Find(_ => true).Select(cell => game.wins.SymbolAt(cell.Reel, cell.Row)));
    }

    [Fact]
    public async Task The_bowl_shows_the_level_that_it_has_reached_before_it_climbs()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var bowl = G024_GameManager.Instance.coinBowlControl;
        // Lets a single coin change the bowl, so the two coins sent below are enough to bring it
        // to level 2.
        bowl.iCoinChangeCount = 1;
        bowl.Collect([Vector2.Zero, Vector2.One], waits: 0, flies: .1f);
        run.WaitUntil(() => bowl.Level == 2 && !bowl.flights.IsFlying);

        // The fill runs alongside the world. After 30 steps the bowl must still show level 2, and
        // after 90 in all level 3, which fails both a jump at once and a climb that does not come.
        run.Game.Run(bowl.Fill(step: 1, whenFull: 1));
        run.World.Run(30);
        Assert.Equal(2, bowl.Level);
        run.World.Run(60);
        Assert.Equal(3, bowl.Level);
    }
}
