using Kavora.Desktop;
using Kavora.Play;

namespace Kavora.Tests;

public class ProgramTests
{
    /// <summary>Times between two pictures, counted in frames of the host, and the frames that run for each.</summary>
    [Theory]
    [InlineData("1.02 .97 1.04 .99 1", "1 1 1 1 1")]
    [InlineData("2 2.05 1.96", "2 2 2")]
    [InlineData(".5 .5 .5 .5", "0 1 0 1")]
    [InlineData("3.5 3.5", "3 4")]
    [InlineData("600 1", "15 1")]
    public void ASlowDisplaySkipsPicturesAndNeverFrames(string passed, string due)
    {
        var pacer = new FramePacer();
        var frames = passed.Split(' ').Select(time => pacer.Due(double.Parse(time, System.Globalization.CultureInfo.InvariantCulture)));
        Assert.Equal(due, string.Join(' ', frames));
    }

    [Theory]
    [InlineData("--sise 3", "--sise is not known")]
    [InlineData("--seed", "--seed needs a value")]
    [InlineData("--seed x", "x is no whole number")]
    [InlineData("--size 1280", "write it as 1280x720")]
    [InlineData("--server file:///etc", "http or https")]
    [InlineData("--shot a.png", "--shot needs --open")]
    public void AWrongCommandLineSaysWhatToWriteInstead(string line, string told) =>
        Assert.Contains(told, Assert.Throws<FormatException>(() => Options.Parse(line.Split(' '))).Message, StringComparison.Ordinal);

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("http://127.0.0.1:8080/", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("mailto:a@example.org", false)]
    public void OnlyWebPagesAreOpenedOutside(string address, bool opens) => Assert.Equal(opens, AddressOpener.CanOpen(new Uri(address)));
}
