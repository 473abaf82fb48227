/*
 * Tests the edges of the desktop program: frame pacing, the command line, the checking of tours
 * and the choice of addresses that may be opened. Pacing, options and addresses are called
 * directly in the test's process. Tours and the machine shown alone run the real program through
 * ProgramRun, since exit code and error text are what counts there.
 */
using Kavora.Desktop;
using Kavora.Play;

namespace Kavora.Tests.Play;

/// <summary>
/// The three ways to fail stay apart: Options.Parse throws FormatException, a tour that cannot be
/// read ends the program with 2, and a tour whose steps fail ends it with 1.
/// </summary>
public class ProgramTests
{
    /// <summary>Times between two pictures, counted in frames of the host, and the frames that run for each.</summary>
    [Theory]
    [InlineData("1.02 .97 1.04 .99 1", "1 1 1 1 1")]
    [InlineData("2 2.05 1.96", "2 2 2")]
    [InlineData(".5 .5 .5 .5", "0 1 0 1")]
    [InlineData("3.5 3.5", "3 4")]
    [InlineData("600 1", "15 1")]
    public void A_slow_display_skips_pictures_and_never_frames(string passed, string due)
    {
        var pacer = new FramePacer();
        // All times go through one pacer in order, because it carries what is left over to the
        // next picture: .5 runs no frame and the next .5 runs one. Times close to whole count as
        // whole, so 1.02 and .97 run a frame each though they add up to 1.99. A long stop is cut
        // to 15 frames, and the rest of the 600 is not made up later.
        var frames = passed.Split(' ').Select(time => pacer.Due(double.Parse(time, System.Globalization.CultureInfo.InvariantCulture)));
        // The query is lazy and is run through here once; a second pass would feed the same times
        // to a pacer that already holds a remainder.
        Assert.Equal(due, string.Join(' ', frames));
    }

    /// <summary>
    /// Each line is split at its spaces as a shell would do it. Assert.Throws accepts
    /// FormatException itself and no derived type, and the message has to hold the advice, not just
    /// the complaint.
    /// </summary>
    [Theory]
    [InlineData("--sise 3", "--sise is not known")]
    [InlineData("--seed", "--seed needs a value")]
    [InlineData("--seed x", "x is no whole number")]
    [InlineData("--seed 3167126182", "to 2147483647")]
    [InlineData("--data Kavora.Play.dll", "a folder is needed")]
    [InlineData("--open a --draws G001", "only one of")]
    [InlineData("--size 1280", "write it as 1280x720")]
    [InlineData("--server file:///etc", "http or https")]
    [InlineData("--shot a.png", "--shot needs --open")]
    public void A_wrong_command_line_says_what_to_write_instead(string line, string told) =>
        Assert.Contains(told, Assert.Throws<FormatException>(() => Options.Parse(line.Split(' '))).Message, StringComparison.Ordinal);

    [Theory]
    [InlineData("# nothing", "plays nothing")]
    [InlineData("open VIP_PANEL", "sign-in or start must come before it")]
    [InlineData("sign-in/start", "started already")]
    [InlineData("sign-in/spin 99999999999", "line 2")]
    [InlineData("sign-in/spin -3", "no whole number from 1")]
    [InlineData("sign-in/wait NaN", "no number above 0")]
    [InlineData("sign-in/skip 3", "write it as skip NUMBER UNIT")]
    [InlineData("day someday/sign-in", "no day of the week")]
    [InlineData("fault slow/sign-in", "none of late")]
    public async Task A_wrong_tour_ends_with_one_line(string lines, string told)
    {
        var run = await ProgramRun.Tour(lines.Replace('/', '\n'));
        // The output is empty even where the first line is a good sign-in: the whole tour is read
        // before any step is played and reported.
        Assert.Equal((2, ""), (run.ExitCode, run.Output));
        Assert.Contains(told, Assert.Single(run.Errors.TrimEnd().Split('\n')), StringComparison.Ordinal);
    }

    /// <summary>
    /// Uses Of and not Tour, since a machine opened with --open needs neither steps nor a sign-in.
    /// </summary>
    [Fact]
    public async Task A_machine_shown_alone_waits_for_no_server() => Assert.Equal(0, (await ProgramRun.Of("--headless", "--open", "MainGame_G001")).ExitCode);

    /// <summary>
    /// The scheme decides, not the host: a local http address with a port passes, while file,
    /// javascript and mailto do not.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("http://127.0.0.1:8080/", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("mailto:a@example.org", false)]
    public void Only_web_pages_are_opened_outside(string address, bool opens) => Assert.Equal(opens, AddressOpener.CanOpen(new Uri(address)));
}
