/*
 * Plays forced rounds of slot machine 17, with its tower, its free games and the way over the map.
 * The theory gives draw strings and two altered servers to CutRound, which compares the coins. The
 * other tests watch the client for things that are right only at a certain moment: a tune that
 * must sound before a board opens, and the gate that is seen first. The last one rewrites the
 * stored state between two visits and plays on from it.
 */
using Kavora.Games.G017;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G017Tests
{
    /// <summary>The tower has no prizes before its first spin, and the map learns of an ingot's prize only at the collect.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G017StepGameInfo>("curr_game range_list")
        .Omits<Gs.G017StepGameInfo>("max_round prize prize_list", when: tower => tower.NowRound == 0)
        .Omits<Gs.G017MapSuperGameInfo>("win_locate")
        .Changes<Gs.APISpinResponse>(reply => reply.G017ExtraInfo.MapInfo.MapDotCoins[^1] = "0");

    private static OtherServer Careless => OtherServer.Careless<Gs.G017ExtraInfo>(besides: "super_game_infos", except: "fg_common_info");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("meter=1 tower=1 spins=2 climb=1 climb=4", Server.Others)]
    [InlineData("meter=1 step=24 pick=6 pick=3 pick=4 free=2 games=1", Server.Ours | Server.Careless)]
    [InlineData("tower=1 climb=0 free=1 games=1 free=1 games=1 meter=0 meter=1", Server.Others)]
    [InlineData("free=1 games=1 tower=0 tower=1 spins=1 climb=1 meter=0 meter=1 step=0 step=4 pick=0 pick=5")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(17, draws, against, Barest, Careless);

    [Fact]
    public async Task Free_games_that_follow_the_tower_are_heard_before_their_board_comes()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 17);
        var hub = G017_GameManager.Instance;
        var tune = hub.soundSystem.Entry(G017_SoundSystem.Music.G017_BGM_FreeGames).Source;
        servers.Force("tower=1 spins=1 climb=4 free=1 games=1");
        run.Spin();
        bool isHeard = false;
        // The condition also gathers what is heard on the way. It notes the tune before it asks
        // for the board, so the moment at which the board opens still counts.
        run.PlayUntil(() =>
        {
            // Once true it stays true, even if the tune pauses later; a missing source or a volume
            // of 0 does not count as heard.
            isHeard |= tune is { IsPlaying: true, Volume: > 0 };
            return hub.panelManager.FreeStart.IsOpen;
        });
        Assert.True(isHeard);
        run.PlayToEnd();
    }

    [Fact]
    public async Task The_first_gate_already_stands_before_the_house_that_the_player_has_reached()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 17);
        servers.Force("meter=1 step=9 tower=0 free=0");
        run.Spin();
        string[] banners = [];
        // The names are kept in the outer variable, so the check below sees those of the first
        // moment at which any banner was visible, before a later picture can take its place.
        run.PlayUntil(() => (banners = SeenBanners()).Length > 0);
        // Assert.All accepts an empty list, but the wait above ends only when at least one banner
        // has been found.
        Assert.All(banners, static banner => Assert.EndsWith("banner-2", banner, StringComparison.Ordinal));

        // Pictures count only while they are seen, and an image without a picture gets an empty
        // name, which the last filter drops.
        string[] SeenBanners() => [.. run.Game.slotGameManager.Stage.Screen.FindAll<Image>(false)
            .Where(static image => image.Node.IsSeen).Select(static image => image.Picture?.Name ?? "").Where(static name => name.Contains("/banner-", StringComparison.Ordinal))];
    }

    /// <summary>His last building was followed by a point that the way no longer has.</summary>
    [Fact]
    public async Task Whoever_was_led_past_the_end_of_the_way_plays_on_from_its_beginning()
    {
        await using var servers = new TestServers();
        // The first visit needs no client on the screen. It leaves a spin on the way behind it,
        // and its block closes before the stored state is replaced.
        using (var player = await TestPlayer.SignIn(servers.Now))
        {
            await player.Enter(17);
            servers.Force("meter=1 step=4 tower=0 free=0");
            await player.Spin(17);
        }

        // This has to stand between the two visits, so that the next Enter starts from it: a meter
        // of 229 and a way without any points.
        await servers.Rewrite("slot.17.own", """{"Meter": 229, "Way": [], "IsPointDue": null}""");
        using var run = CutRound.Enter(servers, 17);
        // What the first visit left open is finished first; only then can a new spin show that the
        // way can be walked again.
        run.PlayToEnd();
        servers.Force("meter=1");
        run.Spin();
        run.PlayToEnd();
    }
}
