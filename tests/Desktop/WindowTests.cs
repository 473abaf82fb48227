/*
 * Draws small scenes through the desktop platform and compares single pixels of the saved picture.
 * The constructor builds the platform first, because the world takes its pages and glyphs from it,
 * and attaches an empty canvas. Each test fills that canvas and calls Shoot, which runs frames
 * until the pages are ready and reads the picture back. xUnit makes a new instance for each test,
 * so folder, platform and world are not shared.
 */
using Kavora.Desktop;
using Kavora.Host;
using SkiaSharp;

namespace Kavora.Tests.Desktop;

/// <summary>Draws with the machine's real driver, off screen where there is no display.</summary>
public sealed class WindowTests : IDisposable
{
    private static readonly SKColor Red = new(255, 0, 0);
    private static readonly SKColor Blue = new(0, 0, 255);
    private static readonly SKColor Yellow = new(255, 255, 0);

    private readonly string _folder = Directory.CreateTempSubdirectory("kavora").FullName;
    private readonly Log _log = new() { OutputOn = false };
    private readonly DesktopPlatform _machine;
    private readonly World _world;
    private readonly Node _canvas;

    public WindowTests()
    {
        _machine = new DesktopPlatform(new DesktopSettings { Width = 640, Height = 640, Silent = true, OpenFont = name => File.OpenRead(Path.Combine(AppContext.BaseDirectory, "fonts", name)) }, _log);
        _world = new World(new Platform
        {
            Device = new Device { DataFolder = _folder, CacheFolder = _folder, BuiltinFolder = _folder },
            Log = _log,
            Pages = _machine.Pages,
            Glyphs = _machine.Glyphs,
        });
        _canvas = _world.NewCanvas("canvas").Attach();
    }

    [Fact]
    public void Pictures_masks_and_blends_come_out_as_they_were_listed()
    {
        // Drawn in the order of creation: red below, then blue through the mask, then green light
        // on top.
        Fill(_canvas, Red);
        var stencil = new Node(_canvas, "mask").At(0, 0, 640, 720);
        _ = new ShapeMask(stencil);
        _ = new Image(stencil, _world.Art.Make("half", 64, 64, LeftHalf()));
        Fill(new Node(stencil, "content").At(0, 0, 1280, 720), Blue);
        Fill(new Node(_canvas, "light").At(960, 0, 320, 720), new SKColor(0, 255, 0)).Blend = Blend.Add;

        // A design point x, y lands at x / 2, y / 2 + 140. Blue shows only up to window x = 160,
        // where the opaque half of the mask ends; at 400 the mask's node itself has ended. At 560
        // green is added to red, which gives yellow.
        using var shot = Shoot();
        // The wide form lies in the middle of the square window at half its size.
        (int X, int Y, SKColor Colour)[] expected =
        [
            (80, 320, Blue),
            (240, 320, Red),
            (400, 320, Red),
            (560, 320, Yellow),
        ];
        Assert.All(expected, point => Assert.Equal(point.Colour, shot.GetPixel(point.X, point.Y)));

        // What covers the form covers 4:3 of the window. Above and below that the colours of its edge go on into the dark.
        int[] reds = [.. new[] { 0, 75, 85, 555, 565, 639 }.Select(y => (int)shot.GetPixel(240, y).Red)];
        Assert.True(reds is [> 30 and < 80, > 120 and < 200, 255, 255, > 120 and < 200, > 30 and < 80], string.Join(' ', reds));
        Assert.Equal(0, _log.ErrorCount);
    }

    [Theory]
    [InlineData("BIG")]
    [InlineData("餘額")]
    public void Letters_have_a_face_and_an_outline(string text)
    {
        Fill(_canvas, Red);
        _ = new Label(new Node(_canvas, "text").At(0, 0, 1280, 720), new TextLook(200, Face.Plain, Line: 0x0000FF)) { Text = text };

        using var shot = Shoot();
        // Edges are blended, so a pure white and a pure blue pixel each need a spot that the
        // letter or its outline covers fully.
        var seen = shot.Pixels.ToHashSet();
        Assert.Contains(SKColors.White, seen);
        Assert.Contains(Blue, seen);
    }

    public void Dispose()
    {
        _machine.Dispose();
        // Leaves no context on the thread to which later tests would post their continuations.
        SynchronizationContext.SetSynchronizationContext(null);
        Directory.Delete(_folder, true);
    }

    /// <summary>
    /// Tints a white picture, with each channel brought from 0..255 to 0..1; the image is returned
    /// so that callers can set its blend.
    /// </summary>
    private static Image Fill(Node node, SKColor colour) =>
        new(node, node.World.Art.White) { Color = new Color(colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f) };

    private static byte[] LeftHalf()
    {
        using var bitmap = new SKBitmap(64, 64);
        bitmap.Erase(SKColors.Transparent);
        bitmap.Erase(SKColors.White, new SKRectI(0, 0, 32, 64));
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    private SKBitmap Shoot()
    {
        // At least one frame is run, and more while pages are still being prepared, or the shot
        // could miss pictures. The caller disposes the bitmap.
        do
        {
            _machine.Update(_world);
            _world.RunFrame();
        }
        while (_machine.Pages.IsBusy);

        string file = Path.Combine(_folder, "shot.png");
        _machine.Save(_world, file);
        return SKBitmap.Decode(file);
    }
}
