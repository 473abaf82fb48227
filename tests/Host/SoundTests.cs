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
        Assert.Equal(1, world.Sounds.Started);

        world.Run(2);
        coins[0].Play();
        coins[2].Play();
        Assert.Equal(2, world.Sounds.Started);
        Assert.All(coins, coin => Assert.True(coin.IsPlaying));
    }
}
