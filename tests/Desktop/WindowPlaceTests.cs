/*
 * Checks where a remembered window opens again, given the screens that are there now.
 */
using System.Drawing;
using Kavora.Desktop;

namespace Kavora.Tests.Desktop;

public class WindowPlaceTests
{
    private const string Both = "0,0,1920,1080 1920,0,1280,1024";

    /// <summary>A panel of the system takes 40 pixels from the first screen.</summary>
    [Theory]
    [InlineData("100,80,1280,720", Both, "100,80,1280,720")]
    [InlineData("2100,200,1000,600", Both, "2100,200,1000,600")]
    [InlineData("-300,500,1280,720", Both, "-300,500,1280,720")]
    [InlineData("-900,500,1280,720", Both, "0,320,1280,720")]
    [InlineData("2100,200,1000,600", "0,0,1920,1080", "920,200,1000,600")]
    [InlineData("100,80,3840,2080", "0,0,1920,1080", "0,0,1920,1040")]
    public void A_window_comes_back_where_it_was_and_where_it_is_seen(string left, string screens, string expected)
    {
        var window = Read(left);
        // Each screen is paired with its usable area. The one at X = 0 loses 40 of its height, so
        // a window 720 high that is moved back inside ends at 1040 and starts at 320.
        var there = screens.Split(' ').Select(Read).Select(screen => (screen, screen.X == 0 ? screen with { Height = screen.Height - 40 } : screen)).ToList();
        // Built with Both in every case; where fewer screens are passed to On, one has gone since.
        var place = new WindowPlace(window.X, window.Y, window.Width, window.Height, false, false, Both);
        Assert.Equal(Read(expected), place.On(there));
    }

    /// <summary>
    /// Exactly four numbers are accepted; any other count throws.
    /// </summary>
    private static Rectangle Read(string text) => text.Split(',').Select(number => int.Parse(number, null)).ToArray() is [var x, var y, var width, var height]
        ? new Rectangle(x, y, width, height)
        : throw new FormatException(text);
}
