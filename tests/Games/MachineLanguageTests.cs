using System.Text.RegularExpressions;
using Kavora.Client;
using Kavora.Games;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed partial class MachineLanguageTests
{
    /// <summary>Hidden labels count too: boards, signs and wheels are built long before they are shown.</summary>
    [Theory]
    [MemberData(nameof(RulePageTests.Machines), MemberType = typeof(RulePageTests))]
    public async Task A_machine_entered_in_Chinese_has_no_English_word_and_after_a_switch_no_Chinese_one(int machine)
    {
        await using var servers = new TestServers();
        using var run = new MachineRun(servers.Now, machine, world =>
        {
            LanguageManager.CurrentLanguage = Language.TW;
            new GamesModule().Register(world);
        });
        var alsoChinese = LanguageManager.GetTwDictionary()!.Values.SelectMany(text => English().Matches(text)).Select(word => word.Value).ToHashSet();
        run.Spin();
        run.PlayToRest();
        var strays = Found(English()).Where(word => !alsoChinese.Contains(word)).ToList();

        LanguageManager.ChangeLanguage(Language.EN, false);
        int switched = run.World.FrameCount + 10;
        run.WaitUntil(() => run.World.FrameCount > switched);
        strays.AddRange(Found(Chinese()));
        run.Spin();
        run.PlayToEnd();
        strays.AddRange(Found(Chinese()));
        Assert.True(strays.Count == 0, $"in the wrong language: {string.Join(", ", strays.Distinct())}");

        // The banner of a big win is spelt anew each time it is shown.
        IEnumerable<string> Found(Regex words) => run.World.Root.FindAll<Label>()
            .Where(label => label.Node.IsShown || !label.Node.Path.Contains("/big-win/words/", StringComparison.Ordinal))
            .SelectMany(label => words.Matches(label.Text)).Select(word => word.Value);
    }

    /// <summary>Jackpots have the same names in all languages.</summary>
    [GeneratedRegex(@"\b(?!MINI|MINOR|MAJOR|MAXI|MEGA|GRAND)[A-Z]{3,}")]
    private static partial Regex English();

    [GeneratedRegex(@"\p{IsCJKUnifiedIdeographs}+")]
    private static partial Regex Chinese();
}
