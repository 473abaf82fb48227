using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class MusicTests
{
    private const int PastTheFade = 7 * 60;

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
        Play(run, 70);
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
        CutRound.Force(servers, "free=1");
        run.Spin();
        run.WaitUntil(() => Math.Abs(Level(run) - level) < .001f);
        Assert.Equal(SlotStateBase.SlotGameState.WaitStop, run.State);
        run.WaitUntil(() => Level(run) > level + .1f);
        run.PlayToEnd();
        Assert.Equal(1, Level(run), 2);
    }

    private static float Level(MachineRun run) => run.Game.Cues.Music!.Source.Volume / run.Game.Cues.Music.fAudioVolumeOri;

    private static void Play(MachineRun run, int frames)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            run.Frame();
        }
    }
}
