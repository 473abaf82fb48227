/*
 * Plays paid spins of machine 41 and checks coins, sound and the return into an interrupted round.
 * The theory gives each row to CutRound with two altered servers, one that leaves out what the
 * client can do without and one that sends misleading extras. The facts drive the client
 * themselves: they force the draws, spin, and play on to the moment at which something can be
 * asserted.
 */
using Kavora.Games.G041;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// Tests of one collection do not run in parallel. That matters here because
/// G041_GameManager.Instance is static and would be shared by two clients at once.
/// </summary>
[Collection("client")]
public sealed class G041Tests
{
    private const int Machine = 41;

    /// <summary>
    /// Names the colour only where the games are more than plain ones, draws nothing on the super wheel, and fills the first strip with letters
    /// alone, which the free games take out.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Changes<Gs.ReelTapeTable>(strips =>
        {
            // The query reads the old tape while the new one is being filled, before that takes
            // its place at index 0. The letters keep their order, and the other tapes stay as they
            // are.
            var letters = strips.Tapes[0].Symbols.Where(symbol => symbol.Id is >= G041_GameManager.SYMBOL_ID_B1 and <= G041_GameManager.SYMBOL_ID_B4);
            strips.Tapes[0] = new Gs.ReelTape { Symbols = { letters } };
        })
        .Omits<Gs.G041ExtraInfo>("map_game_avgbet")
        .Omits<Gs.G041ExtraInfo>("fg_extra_info", when: record => record.FgExtraInfo is { MainGroupList: [0], WildReelIdxList.Count: 0 })
        .Omits<Gs.APISpinResponse>("last_sp_game_rec curr_buff_begin_list curr_buff_end_list")
        .Omits<Gs.APICollectResponse>("g041_extra_info")
        .Omits<Gs.Wheel>("GridList", when: wheel => wheel.GridList.Count == 6)
        .Omits<Gs.CommonProgressScreenLight>("light_num_list")
        .Omits<Gs.CommonProgressScreenG041>("end_symbol_save");

    /// <summary>The free games of this server name a blue wild before their own.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G041ExtraInfo>(except: "reel_action_list fg_extra_info")
        .LeavesStanding<Gs.APISpinResponse>("wheel_game_list round_tag")
        .Changes<Gs.G041ExtraInfo>(record => record.MapGameAvgbet = "not read")
        .Changes<Gs.PrizeJP>(prize => prize.Coins = "none")
        .Changes<Gs.APISpinResponse>(reply =>
        {
            // The pattern needs at least two entries: the one at index 0 is passed over and the
            // one at index 1 is taken as the model. Shorter lists are left alone.
            if (reply is { CurrGame: Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree, CurrBuffRunList.List: [_, var first, ..] thrown })
            {
                // Three entries become four, with the copy at index 1 and its model moved to index
                // 2. Without Clone both places would hold the same object, and the new symbol
                // would change the real wild too.
                thrown.Insert(1, first.Clone());
                thrown[1].Cell.Symbol.Id = G041_GameManager.SYMBOL_ID_S1;
            }
        });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("blue=3 screen=5,14/14/14/14/7", Server.Ours | Server.Others)]
    [InlineData("wheel=2 slice=2 games=2", Server.Others)]
    [InlineData("wilds=29 screen=14/15/16/17/7,20,21,22 slice=7 games=1", Server.Others)]
    [InlineData("wilds=29 screen=14/15/16/17/7,20,21,22 slice=1 games=1", Server.Others)]
    [InlineData("wheel=4 wilds=2 lights=9 slice=3 games=2", Server.Ours | Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task The_tune_is_gone_under_the_jingle_of_thrown_wilds_and_whole_afterwards()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var sounds = G041_GameManager.Instance.soundSystem;
        var (tune, jingle) = (sounds.Entry(G041_SoundSystem.Music.G041_BGM_Main), sounds.Entry(G041_SoundSystem.Sound.G041_LSE_GuaranteedWilds));
        servers.Force("blue=3");
        run.Spin();
        run.PlayUntil(() => jingle.Source.IsPlaying);
        Assert.Equal(0, tune.Source.Volume);
        // This stops in the first frame in which the tune is heard again, when it may still be
        // rising. Its full volume is therefore compared only after the round has ended.
        run.PlayUntil(() => tune.Source.Volume > 0);
        Assert.True(jingle.IsFading || !jingle.Source.IsPlaying);
        run.PlayToEnd();
        Assert.Equal(tune.fAudioVolumeOri, tune.Source.Volume);
    }

    [Fact]
    public async Task A_round_whose_bet_is_no_longer_offered_finds_wilds_in_the_panels()
    {
        await using var servers = new TestServers();
        // The block closes the first client before the second enters, while the servers live on
        // and keep the unfinished round for it.
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("wheel=2");
            run.Spin();
            run.PlayToReply(1, 200);
        }

        // Only the bet told on the return is altered, so the client gets an amount that matches
        // none of its own bets.
        var server = new OtherServer().Changes<Gs.ReConnectInfo>(round => round.PlayerBetCoins = "12345");
        using var back = CutRound.Enter(servers, Machine, server);

        // The panels are known by labels whose parent is named "body". The assertion also fails if
        // no such label is found, so a renamed node does not pass unnoticed.
        var counts = back.World.Root.FindAll<Label>().Where(label => label.Node.Parent!.Name == "body").Select(label => label.Text);
        Assert.Contains(counts, count => count != "0");
    }
}
