/*
 * Measures whole screens in a real desktop machine and world, without a Runner or a game. The
 * constructor loads the content and makes one canvas; each call of Measure builds a screen on it,
 * warms it up, times its frames, prints one line and destroys it again. The three tick arrays are
 * shared by all calls and overwritten in full each time, so calls must follow one another and not
 * overlap.
 */
using System.Diagnostics;
using Kavora.Client;
using Kavora.Desktop;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Benchmarks;

/// <summary>A window off screen on which one screen after another is measured.</summary>
internal sealed class Stage : IDisposable
{
    private const int WarmFrames = 600;
    private const int Frames = 3000;

    private readonly DesktopMachine _machine;
    private readonly World _world;
    private readonly Node _canvas;
    private readonly long[] _host = new long[Frames];
    private readonly long[] _renderer = new long[Frames];
    private readonly long[] _whole = new long[Frames];

    public Stage()
    {
        var options = Options.Parse(["--data", Directory.CreateTempSubdirectory("kavora-").FullName]);
        var folders = Folders.Find(options);
        var log = new Log();
        var bundles = Bundle.All(folders.Content);
        _machine = new DesktopMachine(new DesktopSettings { Silent = true, OpenFont = bundles.First(bundle => bundle.Group == "fonts").Open }, log);
        _world = new World(new Platform
        {
            Device = new Device { DataFolder = folders.Data, CacheFolder = folders.Cache, BuiltinFolder = folders.Builtin },
            Log = log,
            Pages = _machine.Pages,
            Glyphs = _machine.Glyphs,
            Screen = _machine.Window,
        });
        // Only what the measured screens draw on is loaded: the fonts, one machine and the groups
        // whose names end in "kit".
        foreach (var bundle in bundles.Where(bundle => bundle.Group is "fonts" or "g001" || bundle.Group.EndsWith("kit", StringComparison.Ordinal)))
        {
            bundle.Load(_world);
        }

        App.Begin(_world);
        _canvas = _world.NewCanvas("canvas").Attach();
    }

    public void Measure(string name, Func<Node, Component> build)
    {
        // The node stays dormant while the screen is built and is attached once it is complete.
        var screen = build(Node.Dormant(_canvas, name)).Node;
        screen.Attach();
        // Runs at least 600 frames, and longer while pages are still busy, so that loading does
        // not fall into the measured frames.
        for (int i = 0; i < WarmFrames || _machine.Pages.IsBusy; i++)
        {
            _machine.Update(_world);
            _world.RunFrame();
            _machine.Show(_world);
        }

        // Garbage from building and warming up is cleared first, lest its collection be charged to
        // the screen.
        GC.Collect();
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            _machine.Update(_world);
            _world.RunFrame();
            long between = Stopwatch.GetTimestamp();
            _machine.Show(_world);
            long end = Stopwatch.GetTimestamp();
            _host[i] = between - start;
            _renderer[i] = end - between;
            _whole[i] = end - start;
        }

        // Whole division: fewer than 3,000 bytes over all the frames are printed as 0 a frame.
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames;
        // Times are in microseconds. Each median is taken on its own, so host and renderer need
        // not add up to the whole. The picture's counts are those of the last frame.
        Console.WriteLine($"{name,-16}{Median(_whole),8:0}{Median(_host),8:0}{Median(_renderer),10:0}{bytes,8}{_world.Picture.CommandCount,10}{_world.Picture.VertexCount / 4,8}");
        screen.DestroyNow();
    }

    public void Dispose() => _machine.Dispose();

    /// <summary>
    /// Sorts the caller's array in place, which loses the order of the frames; of 3,000 values it
    /// takes the one at index 1500.
    /// </summary>
    private static double Median(long[] ticks)
    {
        Array.Sort(ticks);
        return Stopwatch.GetElapsedTime(0, ticks[ticks.Length / 2]).TotalMicroseconds;
    }
}
