/*
 * Plays rounds on machine 2, whose jackpot game lets the player touch coins, and checks payouts,
 * sounds and the order of touches. Tests of the payout pass draws and an OtherServer to
 * CutRound.EndsWithTheSameCoins; the server variants remove counts, amounts or coin positions that
 * the client then has to do without. The two hand-driven tests force a jackpot, spin, and follow
 * G002_Special_JpGame until its coins can be touched. Both read static instances, which belong to
 * the client that was entered last.
 */
using Kavora.Games.G002;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G002Tests
{
    private const int Machine = 2;

    /// <summary>
    /// Only replies to the jackpot game itself lose their screen, so the spin that leads into it
    /// still tells what the reels show.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round reel_screen_table")
        .Keeps<Gs.WinSPGame>("hit_game hit_win_table")
        .Omits<Gs.ReConnectInfo>("curr_reel_screen_table win_tables all_win_table")
        .Omits<Gs.APISpinResponse>("curr_reel_screen_table", when: reply => reply.CurrGame == Gs.EnumGameType.GameJp);

    /// <summary>This server tells a player who comes back that the last coin lay beyond those that are shown.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.QuivanneExtraInfo>(besides: "jp_each_prize jp_win", except: "fg_common_info")
        .Changes<Gs.QuivanneExtraInfo>(record => record.FgCommonInfo ??= new())
        .Changes<Gs.ReConnectInfo>(round =>
        {
            // The position is changed only when the jackpot waits to be collected. By then coins
            // have been touched, which the index from the end needs: an empty list would throw.
            if (round.CollectGame == Gs.EnumCollectGameType.CollectQuivanneJp)
            {
                // Positions count from one: touching coin 7 is recorded as 8. So 13 stands for
                // index 12.
                round.QuivanneExtraInfo.JpGames.Pos[^1] = 13;
            }
        });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 free=1", Server.Others)]
    [InlineData("jackpot=1 prize=1")]
    [InlineData("jackpot=1 prize=3 free=1", Server.Others)]
    [InlineData("free=1 free=1 jackpot=0 jackpot=1", Server.Others)]
    [InlineData("free=1 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=1")]
    [InlineData("screen=2,2,2/2,1,2/2,2,2/2,2,1/2,2,2")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public Task A_jackpot_is_collected_without_its_amount_and_its_coins() => CutRound.EndsWithTheSameCoins(
        Machine,
        "jackpot=1 prize=1",
        server: new OtherServer()
            .Changes<Gs.QuivanneExtraInfo>(record => (record.JpWin, record.RemainingJpGames) = ("", null))
            .Changes<Gs.ReConnectInfo>(round =>
            {
                // The coins are taken away only once the collect is due. A player who comes back
                // in the middle of the touching still gets the record of what was revealed.
                if (round.CollectGame == Gs.EnumCollectGameType.CollectQuivanneJp)
                {
                    round.QuivanneExtraInfo.JpGames = null;
                }
            }));

    [Fact]
    public Task Free_games_without_a_count_go_on_for_a_player_who_comes_back_before_the_first() => CutRound.EndsWithTheSameCoins(
        Machine,
        "free=1",
        server: new OtherServer().Changes<Gs.ReConnectInfo>(round =>
        {
            // Only a count that stands at 0 is removed. After the first free game CurrRound is
            // higher, the pattern no longer matches and the record stays whole.
            if (round.QuivanneExtraInfo.FgCommonInfo is { CurrRound: 0 })
            {
                round.QuivanneExtraInfo.FgCommonInfo = null;
            }
        }));

    [Fact]
    public async Task Coins_spill_over_the_reels_and_the_bazaar_is_still_until_the_next_spin()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("jackpot=1 prize=0");
        run.Spin();
        var hub = G002_GameManager.Instance;
        // The transition is checked at each poll until the coins can be touched, so one that
        // showed only briefly on the way would fail too.
        run.WaitUntil(() =>
        {
            Assert.False(hub.m_goTranstion.Active);
            return G002_Special_JpGame.Instance.m_bJpCoinCanClick;
        });
        run.PlayToRest();
        // Silence is checked at rest, before the new spin. One frame after that spin the very same
        // music object must be heard, which shows that the spin itself brings the tune back.
        Assert.Null(hub.Sounds.Heard);
        run.Spin();
        run.Frame();
        Assert.Same(run.Game.Cues.Music, hub.Sounds.Heard);
        run.PlayToEnd();
    }

    /// <summary>Coins turn at once; what is touched during a request goes out together with the next one.</summary>
    [Fact]
    public async Task Quick_touches_reveal_what_was_drawn_in_their_order()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("jackpot=1 prize=0");
        run.Spin();
        var game = G002_Special_JpGame.Instance;
        while (!game.m_bJpCoinCanClick)
        {
            run.World.RunFrame();
        }

        // Replies so far are noted before the first touch, so the later difference leaves out the
        // spin and the entry.
        int before = run.Replies;
        // The names are copied before any touch, because the replies that follow may change the
        // record they come from.
        string[] names = G002_GameManager.Instance.m_G02_GameData.extraInfo.JpGames.Symbol.ToArray();
        // No frame runs between the touches, so the second and third fall while the first request
        // is still open.
        foreach (int coin in new[] { 7, 2, 10 })
        {
            game.CoinBtnMethod(coin);
        }

        // Names are handed out in the order of touching: the first goes to coin 7, the second to
        // 2, the third to 10. This is checked before another frame runs, so no reply can have
        // helped. Coin 0 serves only to turn names into numbers.
        Assert.Equal(names.Take(3).Select(game.m_vecJpCoin[0].JpNameChangeNum), new[] { 7, 2, 10 }.Select(coin => game.m_vecJpCoin[coin].m_iObjResult));
        for (int frame = 0; frame < 60; frame++)
        {
            run.World.RunFrame();
        }

        // Three touches make two replies: coin 7 goes out alone, then 2 and 10 go together.
        Assert.Equal(2, run.Replies - before);
        // The record counts from one, so 7, 2, 10 come back as 8, 3, 11, still in the order of
        // touching.
        Assert.Equal([8, 3, 11], G002_GameManager.Instance.m_G02_GameData.extraInfo.JpGames.Pos.Take(3));
        run.PlayToEnd();
    }
}
