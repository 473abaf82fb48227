/*
 * Plays a machine whose scene is built in Chinese, then switches the running scene to English, and
 * gathers at three points the labels with words of the wrong language: at rest, some frames after
 * the switch, and after another round. The strays are judged only at the end, so one failure names
 * those of all three looks.
 */
using Kavora.Client;
using Kavora.Games;
using Kavora.Tests.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class MachineLanguageTests
{
    [Theory]
    [MemberData(nameof(RulePageTests.Machines), MemberType = typeof(RulePageTests))]
    public async Task A_machine_entered_in_Chinese_has_no_English_word_and_after_a_switch_no_Chinese_one(int machine)
    {
        await using var servers = new TestServers();
        using var run = new MachineRun(servers.Now, machine, world =>
        {
            // MachineRun calls this before it builds the scene, so the labels are first filled in
            // Chinese.
            LanguageManager.CurrentLanguage = Language.TW;
            new GamesModule().Register(world);
        });
        run.Spin();
        run.PlayToRest();
        var strays = Strays().ToList();

        LanguageManager.ChangeLanguage(Language.EN, false);
        // Ten frames give the labels time to change without a press.
        int switched = run.World.FrameCount + 10;
        run.WaitUntil(() => run.World.FrameCount > switched);
        strays.AddRange(Strays());
        run.Spin();
        run.PlayToEnd();
        strays.AddRange(Strays());
        Assert.True(strays.Count == 0, $"in the wrong language: {string.Join(", ", strays.Distinct())}");

        // The banner of a big win is spelt anew each time it is shown.
        IEnumerable<string> Strays() =>
            ForeignWords.In(run.World.Root, label => label.Node.IsShown || !label.Node.Path.Contains("/big-win/words/", StringComparison.Ordinal));
    }
}
