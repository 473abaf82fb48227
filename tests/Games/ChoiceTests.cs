/*
 * Forces free games to be won, reads the number on a choice card before pressing it, and checks
 * that the feature then counts up to that number. Offered waits for the card.
 */
using System.Globalization;
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>What is played is what stood on the pressed button. A round that is compared with itself would not tell.</summary>
[Collection("client")]
public sealed class ChoiceTests
{
    [Theory]
    [InlineData(24, 0)]
    [InlineData(24, 4)]
    [InlineData(38, 1)]
    [InlineData(38, 3)]
    public async Task As_many_free_games_come_as_the_chosen_card_promises(int machine, int card)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        servers.Force("free=1 power=0");
        run.Spin();
        var button = Offered(run, FormattableString.Invariant($"option-{card}"));
        uint promised = uint.Parse(button.Node.FindAll<NumberReel>()[0].Node.FindAll<Label>()[0].Text, CultureInfo.InvariantCulture);
        button.Invoke();
        run.PlayUntil(() => run.State == SlotStateBase.SlotGameState.WaitFreePlaying);
        Assert.Equal(promised, ((FeatureHub)run.Game.slotGameManager).FreeCount.MaxRound);
    }

    internal static Button Offered(MachineRun run, string name)
    {
        // Set anew at each look, because FindAll runs again whenever the wait asks. A button of
        // the right name that cannot be clicked yet counts as not found, so the result is never
        // null once the wait has ended.
        Button? button = null;
        run.WaitUntil(() => (button = run.World.Root.FindAll<Button>(false).Find(one => one.Node.Name == name && one.CanClick)) is not null);
        return button!;
    }
}
