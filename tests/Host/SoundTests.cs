/*
 * Tests how SoundSource turns calls of Play into voices. The first test counts the voices started
 * when several sources play one sound almost together. The second gives the world a Heard, which
 * logs the calls made to it, to see that an older voice still sounding obeys its source along with
 * the new one.
 */
using Kavora.Host;

namespace Kavora.Tests.Host;

public sealed class SoundTests
{
    [Fact]
    public void Starts_that_nearly_meet_are_heard_as_one()
    {
        var world = TestWorld.New();
        world.Sounds.Load("kit", new StringReader("sound coin 1 0"), _ => Stream.Null);
        var coins = Enumerable.Range(0, 3).Select(_ => new SoundSource(new Node(world.Root), world.Sounds["coin"])).ToArray();
        world.Run(1);
        coins[0].Play();
        coins[1].Play();
        world.Run(4);
        coins[0].Play();
        // The start four frames after the first is taken into it. Six frames after, a new voice
        // begins, which coins 0 and 2 then share.
        Assert.Equal(1, world.Sounds.Started);

        world.Run(2);
        coins[0].Play();
        coins[2].Play();
        Assert.Equal(2, world.Sounds.Started);
        // Sources whose start was merged into another's still count as playing.
        Assert.All(coins, coin => Assert.True(coin.IsPlaying));
    }

    [Fact]
    public void A_sound_that_rings_out_under_its_next_start_is_muted_paused_and_stopped_with_it()
    {
        var calls = new List<string>();
        var world = TestWorld.New(voices: new Heard(calls));
        world.Sounds.Load("kit", new StringReader("sound coin 1 0"), _ => Stream.Null);
        var coin = new SoundSource(new Node(world.Root), world.Sounds["coin"]) { Volume = .5f };
        world.Run(1);
        coin.Play();
        world.Run(12);
        calls.Clear();
        coin.Play();
        Assert.Equal(["start 1"], calls);

        coin.Volume = 1;
        calls.Clear();
        coin.Mute = true;
        coin.Mute = false;
        coin.Pause();
        coin.Stop();
        // The new voice 1 is told first, then the old voice 0. After the mute, voice 0 returns to
        // the .5 it was started with, while voice 1 takes the new volume of 1.
        Assert.Equal(["1: 0", "0: 0", "1: 1", "0: 0.5", "1 pauses", "0 pauses", "1 stops", "0 stops"], calls);
    }

    private sealed class Heard(List<string> calls) : IVoices
    {
        /// <summary>
        /// Starting below zero makes the first voice 0, so the second start reads as start 1.
        /// </summary>
        private int _last = -1;

        public int Start(Sound sound, float gain, bool loop, float fromSeconds)
        {
            calls.Add($"start {++_last}");
            return _last;
        }

        /// <summary>
        /// The invariant format writes 0.5 with a point whatever the culture of the machine.
        /// </summary>
        public void SetGain(int voice, float gain) => calls.Add(FormattableString.Invariant($"{voice}: {gain}"));

        public void SetPaused(int voice, bool paused) => calls.Add($"{voice} pauses");

        public void Stop(int voice) => calls.Add($"{voice} stops");
    }
}
