/*
 * Checks the rule pages of the machines against the running client, and the rule texts in their
 * source file. The page test enters a machine once and opens its rules in each pairing of form and
 * language, looking at labels, layout and pictures. The pay table test instead wins three forced
 * rounds and compares the sums with the labels of the first page. The last test needs no client,
 * since it only reads the language table.
 */
using System.Text.RegularExpressions;
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class RulePageTests
{
    private static readonly Orientation[] Forms = [Orientation.LandscapeLeft, Orientation.Portrait];
    private static readonly Language[] Languages = [Language.EN, Language.TW];

    /// <summary>Our servers never let it land, and so no page tells of it.</summary>
    private const string Foreign = "g022/ball-blue-plus";

    /// <summary>
    /// The machines come from the directories under art/games: the last three characters of each
    /// name are parsed, so g007 gives 7. A directory that does not end in a number makes the parse
    /// throw. StandstillTests takes its machines from here too.
    /// </summary>
    public static TheoryData<int> Machines =>
        [.. Directory.GetDirectories(Path.Combine(SourceTree.Root, "art", "games")).Select(game => int.Parse(game[^3..]))];

    [Theory]
    [MemberData(nameof(Machines))]
    public async Task Rule_pages_are_whole_and_fit_in_the_form_and_the_language_of_the_moment(int machine)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var (rules, art) = (run.Game.slotGameManager.gameRule!, run.World.Art);
        foreach (var (form, language) in Forms.SelectMany(form => Languages.Select(language => (form, language))))
        {
            // The turn takes frames to arrive, so the pages are shown only once the screen reports
            // the new form; the language is set before Show for the same reason.
            run.World.Screen.Turn(form);
            run.WaitUntil(() => run.World.Screen.Orientation == form);
            LanguageManager.CurrentLanguage = language;
            rules.Show();
            var labels = rules.list_Page.SelectMany(page => page.FindAll<Label>(true)).ToList();
            // Comparing two truths checks both ways: English must open with this title, and the
            // other language must not.
            Assert.Equal(language == Language.EN, labels[0].Text == "PAY TABLE");
            // A brace left over is a placeholder that was never filled, and >0< is a bare zero
            // between two tags.
            Assert.All(labels, label => Assert.DoesNotMatch(@"[{}]|>0<", label.Text));
            Assert.DoesNotContain(labels.SelectMany(label => label.Text), letter => !run.World.Fonts.Has(letter));
            Assert.All(rules.list_Page, page =>
            {
                Assert.Equal(form == Orientation.Portrait, page.Size.Y > page.Size.X);
                var lines = page.FindAll<Label>(true).FindAll(label => label.Node.Name == "rule");
                // The bottom of a line is its position less the part of its height below the top
                // given by the pivot. With a pivot of 1, a position of -500 and a height of 80 it
                // lies at -580, which a page 579 high still allows, with one unit of tolerance.
                Assert.DoesNotContain(lines, line => line.IsEmpty || line.Node.Position.Y - line.PreferredHeight * line.Node.Pivot.Y < -page.Size.Y - 1);
            });

            var pictures = rules.list_Page.SelectMany(page => page.FindAll<Image>(true)).ToList();
            Assert.Empty(pictures.Where(image => image.Picture.Plate.W > 0 && image.Picture.Word is null && image.Node.Find<Label>() is null).Select(NameOf));
            var special = art.Facts($"g{machine:000}").Symbols.Where(symbol => symbol.Role is not ("low" or "mid" or "high" or "classic") && symbol.Picture != Foreign);
            // Except leaves the special symbols that no page pictures, so the list names what is
            // missing.
            Assert.Empty(special.Select(symbol => Kind(symbol.Picture)).Except(pictures.Select(image => Kind(NameOf(image)))));
            run.WaitUntil(() => !rules.Enabled);
            rules.Hide();
            run.WaitUntil(() => !rules.Enabled);
        }

        Assert.Empty(run.Errors);
    }

    [Fact]
    public async Task The_pay_table_tells_what_so_many_of_a_symbol_pay()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 7);

        // The best symbol, on as many reels.
        var paid = new List<string>();
        // Symbol 4 stands on five reels, then on the first four, then on the first three. In the
        // last screen it is on the fifth reel as well, but the gap on the fourth ends the row, so
        // three are paid.
        foreach (string screen in (string[])["4,9,10/4,11,12/4,11,12/4,11,12/4,11,12", "4,9,10/4,11,12/4,11,12/4,11,12/9,11,12", "4,9,10/4,11,12/4,11,12/9,11,12/4,11,12"])
        {
            servers.Force($"screen={screen}");
            run.Spin();
            run.PlayToEnd();
            paid.Add(FormattableString.Invariant($"{run.Game.slotGameManager.slotGameData.decTotalWinNum:N0}"));
        }

        var rules = run.Game.slotGameManager.gameRule!;
        rules.Show();
        // Labels that begin with a digit alternate between count and pay, so six of them cover the
        // first symbol's three rows. The first character is read unchecked, so no label on this
        // page may be empty.
        var best = rules.list_Page[0].FindAll<Label>(true).Select(label => label.Text).Where(text => char.IsAsciiDigit(text[0])).Take(6);
        Assert.Equal(["5", paid[0], "4", paid[1], "3", paid[2]], best);
    }

    /// <summary>A number that is typed into a text stays behind when the machine's table changes.</summary>
    [Fact]
    public void No_rule_has_a_number_of_its_own() => Assert.Empty(
        from row in File.ReadLines(Path.Combine(SourceTree.Root, "texts", "Language.txt"))
        where Regex.IsMatch(row, @"^(g\d+_)?rule_") && Regex.Replace(row[row.IndexOf('\t')..], "{.*?}", "").Any(char.IsAsciiDigit)
        select row);

    private static string NameOf(Image image) => image.Picture.Name;

    /// <summary>
    /// Variants of one picture count as the same, so a symbol is found on the pages even if they
    /// show its bare or tall form.
    /// </summary>
    private static string Kind(string picture) => picture.Replace("#bare", "").Replace("-tall", "");
}
