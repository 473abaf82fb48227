/*
 * Lists the paths of the buttons in reach while the screen is wide, turns it upright, and fails if
 * a path is gone.
 */
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class FormTests
{
    [Theory]
    [MemberData(nameof(RulePageTests.Machines), MemberType = typeof(RulePageTests))]
    public async Task Whatever_can_be_pressed_wide_can_be_pressed_upright(int machine)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        run.WaitUntil(() => run.World.FrameCount > 300);
        var wide = InReach(run.World);
        run.World.Screen.Turn(Orientation.Portrait);
        // Counted from the start of the world, so the turn gets about 100 frames to settle.
        run.WaitUntil(() => run.World.FrameCount > 400);
        // Compared one way: buttons found only upright do no harm.
        Assert.Empty(wide.Except(InReach(run.World)));
    }

    private static List<string> InReach(World world) =>
        [.. world.Root.FindAll<Button>(false).Where(button => button.IsInReach).Select(button => button.Node.Path).Order(StringComparer.Ordinal)];
}
