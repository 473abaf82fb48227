/*
 * Checks how a design area is fitted into a window and how points are converted between the two,
 * in both directions.
 */
using System.Numerics;
using Kavora.Desktop;
using Kavora.Host;

namespace Kavora.Tests.Desktop;

public class LetterboxTests
{
    /// <summary>
    /// Both areas have their middle at 640, 360, the middle of a 1280 by 720 form.
    /// </summary>
    private static readonly Rect Longest = new(-200, 0, 1680, 720);
    private static readonly Rect Squarest = new(0, -120, 1280, 960);

    /// <summary>The corner and the middle of the picture in a window that shows less than it could.</summary>
    [Theory]
    [InlineData(3000, 600, 800, 0, -200, 0)]
    [InlineData(3000, 600, 1500, 300, 640, 360)]
    [InlineData(640, 2000, 0, 760, 0, -120)]
    [InlineData(640, 2000, 320, 1000, 640, 360)]
    public void A_press_between_dark_sides_lands_on_what_is_seen_there(int width, int height, float x, float y, float designX, float designY)
    {
        // At 3000 by 600 the scale is 600 / 720, so the picture is 1400 wide with 800 dark on each
        // side, and x = 800 is design x = -200.
        var box = Letterbox.Fit(width, height, width > height ? Longest : Squarest);
        Assert.Equal(new Vector2(designX, designY), Vector2.Round(box.ToDesign(x, y)));
        Assert.Equal(new Vector2(x, y), Vector2.Round(box.ToWindow(designX, designY)));
    }

    [Theory]
    [InlineData(705, 1255, 0)]
    [InlineData(705, 1257, 2)]
    public void A_window_that_misses_the_form_by_a_pixel_has_no_margins(int width, int height, int margin) =>
        Assert.Equal(margin, Letterbox.Fit(width, height, new Rect(0, 0, 720, 1280)).Y);
}
