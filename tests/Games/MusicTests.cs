/*
 * Follows the loudness of a machine's music through rounds and features: when it rests, steps
 * back, returns, or gives way to another tune. The tests force draws, spin, and step the run until
 * a level or state is reached, and then compare levels. Level gives the base music as a share of
 * its full volume, while IsMusicHeard looks across the other tunes of the hub. Timing is counted
 * in frames, so an added or dropped Frame call can move a check out of its range.
 */
using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class MusicTests
{
    private const int PastTheFade = 7 * 60;
    /// <summary>
    /// An upper bound of 18000 frames, which makes a feature that does not end fail instead of
    /// looping on.
    /// </summary>
    private const int LongestFeature = 5 * 60 * 60;

    [Theory]
    [InlineData(24, true)]
    [InlineData(33, true)]
    [InlineData(39, true)]
    [InlineData(41, true)]
    [InlineData(9, false)]
    public async Task Music_that_rests_after_a_round_comes_back_with_the_next_spin(int machine, bool rests)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        run.Spin();
        run.PlayToRest();
        Play(run, PastTheFade);
        Assert.Equal(rests ? 0 : 1, Level(run), 2);

        run.Spin();
        Play(run, 15);
        // Fifteen frames in, music that rested must be on its way up, neither silent nor full.
        // Music that did not rest must have stayed at full level. After 55 more frames, 70 in all,
        // both must be full.
        Assert.InRange(Level(run), rests ? .2f : .99f, rests ? .7f : 1);
        Play(run, 55);
        Assert.Equal(1, Level(run), 2);
        Assert.True(run.Game.Cues.Music!.Source.Loop);
    }

    [Theory]
    [InlineData(12, "respin=1 land=10 prize=7")]
    [InlineData(30, "screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10 pots=3 games=1 pots=0")]
    [InlineData(41, "wheel=2 slice=2 games=2")]
    public async Task A_feature_has_a_tune_and_never_two_at_once(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        Assert.False(run.Game.Cues.Music!.Source.IsPlaying);
        servers.Force(draws);
        run.Spin();
        var heard = new HashSet<AudioSourceCtrl>();
        for (; !run.IsAtRest; run.Frame())
        {
            Assert.InRange(run.World.FrameCount, 0, LongestFeature);
            // A tune that plays at volume 0 is left out, so one may run on silently beneath
            // another without counting as a second.
            var tunes = ((FeatureHub)run.Game.slotGameManager).Sounds.listAudioSourceCtrl_Music.FindAll(tune => tune.Source is { IsPlaying: true, Volume: > 0 });
            Assert.InRange(tunes.Count, 0, 1);
            heard.UnionWith(tunes);
        }

        run.PlayToEnd();
        // Two different tunes over the whole round, though no single frame had more than one.
        Assert.Equal(2, heard.Count);
        Assert.Equal(1, Level(run), 2);
    }

    [Fact]
    public async Task Some_machines_are_still_after_a_feature_until_the_next_spin()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 4);
        servers.Force("meter=1 key=0");
        run.Spin();
        run.PlayToEnd();
        Assert.False(run.Game.Cues.Music!.Source.IsPlaying);
        run.Spin();
        Play(run, 1);
        Assert.Equal(1, Level(run), 2);
    }

    [Theory]
    [InlineData(14, .2f)]
    [InlineData(24, .5f)]
    [InlineData(35, .2f)]
    public async Task Music_steps_back_while_a_reel_is_held_and_no_longer(int machine, float level)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        servers.Force("free=1");
        run.Spin();
        // Compared within a small margin, since the volume is a quotient of floats. The later wait
        // asks for a clear rise: from .2 it must pass .3.
        run.WaitUntil(() => Math.Abs(Level(run) - level) < .001f);
        Assert.Equal(SlotStateBase.SlotGameState.WaitStop, run.State);
        run.WaitUntil(() => Level(run) > level + .1f);
        run.PlayToEnd();
        Assert.Equal(1, Level(run), 2);
    }

    /// <summary>The next game, which is offered at once, would bring it back at once.</summary>
    [Theory]
    [InlineData(13)]
    [InlineData(23)]
    public async Task The_tune_of_free_games_rises_slowly_after_more_have_been_told(int machine)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var hub = (FeatureHub)run.Game.slotGameManager;
        servers.Force("free=1 free=1");
        run.Spin();
        run.PlayUntil(() => hub.bInFreeGame && hub.FreeCount.ExtraRound > 0);
        // The extra rounds must first appear and then be used up in the count; only from there do
        // the 24 frames run.
        run.PlayUntil(() => hub.FreeCount.ExtraRound == 0);
        Play(run, 24);
        var tune = ((FeatureMainGame)run.Game).FreeGamesOnStage!.Music;
        // The last argument is a tolerance, so anything from about .4 to .6 passes: the tune must
        // be about half risen, neither still low nor back at once.
        Assert.Equal(.5f, tune.Source.Volume / tune.fAudioVolumeOri, .1f);
        run.PlayToEnd();
    }

    [Theory]
    [InlineData(15, "screen=0,9,10/0,9,5/9,10,12/5,13,14/5,9,10")]
    [InlineData(32, "screen=9,1,10/9,1,5/9,10,12/5,13,14/5,15,16")]
    public async Task A_press_on_stop_does_not_bring_music_back_that_waits_for_the_end_of_the_round(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        servers.Force(draws);
        run.Spin();
        run.WaitUntil(() => Level(run) < 1);
        float low = Level(run);
        run.Bar.Btn_SpinStop();
        run.WaitUntil(() => run.State != SlotStateBase.SlotGameState.WaitStop);
        // Compared without a margin: the press must not move the level at all until the reels have
        // left WaitStop.
        Assert.Equal(low, Level(run));
        run.PlayToEnd();
        Assert.Equal(1, Level(run), 2);
    }

    [Theory]
    [InlineData(32, "free=1")]
    [InlineData(38, "jackpot=1")]
    public async Task A_tune_that_has_made_room_for_the_call_is_not_heard_before_the_feature_begins(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        servers.Force(draws);
        run.Spin();
        run.WaitUntil(() => Level(run) == 0);
        // Waits for some other music to be heard, and only then checks that the base tune is still
        // at 0.
        run.WaitUntil(() => IsMusicHeard((FeatureHub)run.Game.slotGameManager));
        Assert.Equal(0, Level(run));
    }

    /// <summary>
    /// Divides by the source's own full volume, so machines with different settings compare alike:
    /// .3 of a full .6 gives .5.
    /// </summary>
    private static float Level(MachineRun run) => run.Game.Cues.Music!.Source.Volume / run.Game.Cues.Music.fAudioVolumeOri;

    /// <summary>
    /// The big win loop counts as soon as it plays, whatever its volume. Other entries need a
    /// volume above 0 and a clip under "music/", since music may also stand in the list of sounds.
    /// </summary>
    private static bool IsMusicHeard(FeatureHub hub) =>
        hub.soundSystemCommon_Slot.Entry(SoundSystemCommon_Slot.SlotCommonAudioSource.LSE_Slot_BigWin).Source.IsPlaying
        || hub.Sounds.listAudioSourceCtrl_Music.Concat(hub.Sounds.listAudioSourceCtrl_Sound)
            .Any(entry => entry.Source is { IsPlaying: true, Volume: > 0, Clip: { } clip } && clip.Name.StartsWith("music/", StringComparison.Ordinal));

    private static void Play(MachineRun run, int frames)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            run.Frame();
        }
    }
}
