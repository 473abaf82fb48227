/*
 * Plays rounds of machine 23 with tricks, fast jackpots and free games against servers that send
 * too little or too much. The theory of cut rounds goes through CutRound.EndsWithTheSameCoins with
 * Barest and Careless. The other two tests enter by themselves and look at what a changed reply
 * makes the client do: one takes the screens away, the other relies on Careless to repeat an
 * earlier trick. In both, the draws are forced before the first spin.
 */
using Kavora.Games.G023;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G023Tests
{
    /// <summary>
    /// Most omissions depend on the reply. A fast game list goes when its first entry names
    /// "NullJP", so a list that is present needs at least one entry; a trick list goes when it is
    /// empty. A collect keeps its record just where it leads to free games of which none has been
    /// played, with CurrRound at 0.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.CommonFreeGameInfo>("curr_game")
        .Omits<Gs.G023ExtraInfo>("map_game_avgbet")
        .Keeps<Gs.CommonReelActionReelChange>("act_symbol_list")
        .Keeps<Gs.CommonReelActionChange>("act_symbol_list finish_before_id")
        .Omits<Gs.G023ExtraInfo>("fast_game_list", when: record => record.FastGameList.List[0].FastGameJp.Jp == "NullJP")
        .Omits<Gs.G023ExtraInfo>("reel_action_list", when: record => record.ReelActionList is { List.Count: 0 })
        .Omits<Gs.APISpinResponse>("progress_screen_list", when: reply => reply.CurrGame != Gs.EnumGameType.GameBase)
        .Omits<Gs.APICollectResponse>("g023_extra_info", when: reply => reply is not { NextGame: Gs.EnumGameType.GameFree, G023ExtraInfo.FgCommonInfo.CurrRound: 0 });

    /// <summary>This server also sends the last trick with each spin that has none, and greets a player with the total of a round that was paid long ago.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G023ExtraInfo>(besides: "sfg_wild_odds map_game_avgbet")
        .Changes<Gs.CommonFreeGameInfo>(games => games.CurrGame = Gs.EnumGameType.GameSuperfree)
        .Changes<Gs.APISpinResponse>((reply, last) =>
        {
            // A missing list and an empty one are treated alike. On the first reply there may be
            // no last one, and the list then becomes null.
            if (reply.G023ExtraInfo.ReelActionList is not { List.Count: > 0 })
            {
                reply.G023ExtraInfo.ReelActionList = last?.G023ExtraInfo.ReelActionList;
            }
        })
        .Changes<Gs.APIEntryResponse>(entry =>
        {
            // The old total is put only on an entry with nothing under way: the base game is next,
            // nothing waits to be collected and no free game has been counted.
            if (entry is { NextGame: Gs.EnumGameType.GameBase, ReconnectInfo: { CollectGame: 0, G023ExtraInfo.FgCommonInfo.CurrRound: 0 } saved })
            {
                saved.TotalWin = "135000";
            }
        });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("trick=1 jackpot=1 meter=1 classic=0 classic=9", Server.Others)]
    [InlineData("trick=2 free=1 games=1 trick=3 free=1 games=1 jackpot=0 jackpot=0 jackpot=2", Server.Others)]
    [InlineData("meter=1 step=19 games=1 free=0 free=1 games=1 trick=0 trick=1 trick=3", Server.Others)]
    [InlineData("meter=1 step=1 free=1 games=1 games=1 trick=0 trick=2", Server.Others)]
    [InlineData("meter=1 free=1 games=1 classic=10")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(23, draws, against, Barest, Careless);

    /// <summary>
    /// Both screen tables are null, and the reply still names a jackpot to collect, of "0" coins.
    /// The client must get past the two without stopping.
    /// </summary>
    [Fact]
    public async Task A_spin_without_a_screen_and_with_a_jackpot_of_no_coins_is_played_to_its_end()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 23, new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            (reply.CurrReelScreenTable, reply.CurrReelScreenInitTable) = (null, null);
            (reply.CollectGame, reply.CollectWin) = (Gs.EnumCollectGameType.CollectG023Fastjp, "0");
        }));
        servers.Force("trick=0 jackpot=0");
        run.Spin();
        run.PlayToRest();
        // One reply, that of the spin, must be enough, and the coins on show must agree with the
        // stored ones.
        Assert.Equal((1, run.Coins.Stored), (run.Replies, run.Coins.Shown));
    }

    [Theory]
    [InlineData("trick=1 reels=2")]
    [InlineData("trick=2")]
    public async Task A_trick_that_is_left_standing_is_not_played_again(string trick)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 23, Careless);
        // The draws of both spins are given at once: the row's trick for the first and trick=0 for
        // the second, to which Careless then adds the list of the first.
        servers.Force(trick + " trick=0 jackpot=0 jackpot=0");
        // This check gives the next one its meaning: if the first spin had played no trick, a
        // second spin without one would prove nothing.
        Assert.True(IsPlayed(1));
        Assert.False(IsPlayed(2));

        // Plays one spin to rest and tells whether its reply started a trick. The number of the
        // spin serves as the count of replies, so it fits while a spin brings one reply, and the
        // calls must come in order.
        bool IsPlayed(int spin)
        {
            run.Spin();
            run.PlayToReply(spin, 2);
            // Read soon after the reply and before the play to rest, while a trick that has
            // started is still running.
            bool isPlayed = G023_GameManager.Instance.reelAction.bReelAction;
            run.PlayToRest();
            return isPlayed;
        }
    }
}
