using System.Diagnostics;
using System.Runtime;
using Kavora.Desktop;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Owns the world, the window and the client, and drives the clock.</summary>
public sealed class Runner : IDisposable
{
    /// <summary>A loading screen and a closed curtain hold up what they wait for, by this part of the time at most.</summary>
    private const double PartForLoadingPictures = .1;

    /// <summary>As many as an answer takes to set going what follows from it.</summary>
    private const int FramesAfterAnswer = 6;

    /// <summary>A tour and a run without a window begin at the same moment, so that a seed repeats it exactly.</summary>
    private static readonly DateTimeOffset FixedStart = new(2026, 1, 5, 9, 0, 0, TimeSpan.Zero);

    private readonly Options _options;
    private readonly Device _device;
    private readonly StopSignals _signals;
    private readonly SoundNotes? _soundNotes;

    /// <summary>None where the command line says how large the window is, or nobody plays in it.</summary>
    private readonly PlaceFile? _place;
    private DesktopPlatform? _platform;
    private Statics? _statics;
    private long _lastShown;
    private TimeSpan _timeToShow;
    private int _earlyFrames;
    private bool _isWhole;

    public Runner(Options options)
    {
        LargeBlocks.GoBackAsSoonAsFree();
        _options = options;
        Folders = Folders.Find();
        Data = DataFolder.Open(options);
        Data.CheckRoom();
        CompileAhead();
        _device = DeviceInfo.Read(Folders, Data, options);
        if (options.Tour is not null && options.Shots is { } shots)
        {
            _soundNotes = new SoundNotes(shots, () => Seconds);
        }

        _signals = new StopSignals();
        _place = options is { IsPlayed: true, IsSized: false } ? new PlaceFile(Data, Log) : null;
    }

    public Folders Folders { get; }

    public DataFolder Data { get; }

    public Log Log { get; } = new();

    /// <summary>The running world, there from <see cref="Open"/> on.</summary>
    public World World { get; private set; } = null!;

    /// <summary>The running client, there from <see cref="Open"/> on.</summary>
    public ClientModules Client { get; private set; } = null!;

    /// <summary>The day and time that the player sees.</summary>
    public DateTimeOffset Now => World?.Now ?? Start;

    public bool HasWindow => _platform is not null;

    /// <summary>Without a display, a window is drawn for pictures alone.</summary>
    public bool IsSeen => _platform is { Window.IsOffscreen: false };

    /// <summary>After every frame.</summary>
    public event Action? Stepped;

    /// <summary>After each frame of a tour.</summary>
    public event Action? Advanced;

    /// <summary>Frames over all clients of this run.</summary>
    public int FramesRun { get; private set; }

    /// <summary>Seconds of the host's time, over all clients of this run.</summary>
    public double Seconds => FramesRun * (double)World.Step;

    /// <summary>Opens the window while the client is loaded beside it.</summary>
    public void Open()
    {
        var client = Task.Run(LoadClient);
        _platform = _options.Headless ? null : NewPlatform();
        World = NewWorld(Start);
        Client = client.GetAwaiter().GetResult();
        Client.Register(World);
    }

    /// <summary>Runs in real time until the player or the program ends it, or something holds.</summary>
    public void Run(Func<bool>? until = null)
    {
        var pacer = new FramePacer();
        _platform?.FrameAsked += StepHeld;
        while (!World.Quitting && until?.Invoke() != true)
        {
            if (_platform is null)
            {
                Step();
                continue;
            }

            _platform.Update(World);
            int due = pacer.Due();
            if (due > 0)
            {
                _place?.Follow(_platform.Window);
                StepAndShow(due, _platform.Window);
            }
            else if (!StepEarly())
            {
                Thread.Sleep(1);
            }
        }

        if (_platform is not null)
        {
            _platform.FrameAsked -= StepHeld;
            _place?.End(_platform.Window);
        }

        void StepHeld()
        {
            _platform.UpdateHeld(World);
            StepAndShow(pacer.Due(), _platform.Window);
        }
    }

    /// <summary>One frame of the host, as fast as it goes.</summary>
    public void Step(bool draws = false)
    {
        if (_signals.Asked)
        {
            World.RequestQuit();
        }

        World.Draws = draws;
        World.RunFrame();
        FramesRun++;
        Stepped?.Invoke();
    }

    /// <summary>One frame as fast as it goes; a window shows as many of them as a display would.</summary>
    public void Advance()
    {
        WaitForPictures();
        if (_platform is null || Stopwatch.GetElapsedTime(_lastShown).TotalSeconds < SecondsBetweenPictures)
        {
            Step();
        }
        else
        {
            _platform.Update(World);
            Step(draws: true);
            Show();
        }

        Advanced?.Invoke();
    }

    public void RunSeconds(float seconds)
    {
        for (int frame = (int)(seconds / World.Step); frame > 0 && !World.Quitting; frame--)
        {
            _platform?.Update(World);
            Step();
        }
    }

    /// <summary>Without a window only the layout follows.</summary>
    public void Resize(int width, int height)
    {
        if (_platform is null)
        {
            World.Screen.Look(width, height);
        }
        else
        {
            _platform.Window.Resize(width, height);
        }
    }

    /// <summary>Draws the last frame.</summary>
    public void Show()
    {
        long start = Stopwatch.GetTimestamp();
        _isWhole = _isWhole || HasFirstPictures;
        _platform?.Show(World);
        _lastShown = Stopwatch.GetTimestamp();
        _timeToShow = Stopwatch.GetElapsedTime(start, _lastShown);
    }

    /// <summary>Saves what the window shows, once all its pictures are there.</summary>
    public void Shoot(string file)
    {
        if (_platform is not { } platform)
        {
            throw new InvalidOperationException("there is no window to take a picture of");
        }

        platform.Update(World);
        WaitForPictures();
        World.Draw();
        platform.Save(World, file);
    }

    /// <summary>Ends the client without a word and begins a new one.</summary>
    public void Restart()
    {
        _platform?.Reset();

        // The former client may have left it upright; a new one begins with the wide form.
        _platform?.Window.Turn(upright: false);
        Log.ForgetHooks();
        World.Http.Close();
        _statics!.Return();
        World = NewWorld(World.Now);
        Client = new ClientModules();
        Client.Register(World);
    }

    public void Dispose()
    {
        _platform?.Dispose();
        _soundNotes?.Dispose();
        _signals.Dispose();
        Data.Dispose();
    }

    /// <summary>Whether the next frame is drawn. The opening curtain gets all. The first screen begins empty, so it is drawn again with its pictures.</summary>
    private bool IsPictureDue =>
        !World.IsLoading || (!_isWhole && HasFirstPictures) || _timeToShow < Stopwatch.GetElapsedTime(_lastShown) * PartForLoadingPictures;

    private bool HasFirstPictures => World.Art.IsReady("kit");

    private DateTimeOffset Start => IsRepeatable ? FixedStart : DateTimeOffset.UtcNow;

    private bool IsRepeatable => _options.Headless || _options.Tour is not null;

    /// <summary>Nobody watches a tour that saves its pictures.</summary>
    private float SecondsBetweenPictures => _options.Shots is null ? World.Step : 1;

    /// <summary>Only the last of the frames is drawn.</summary>
    private void StepAndShow(int frames, Window window)
    {
        for (; frames > 0; frames--)
        {
            StepInSight(draws: frames == 1 && !window.IsMinimised && IsPictureDue);
        }

        if (World.Draws)
        {
            Show();
        }
    }

    /// <summary>While the game loads, an answer and what it sets going need not wait for their time. False where nothing is to be hurried.</summary>
    private bool StepEarly()
    {
        _earlyFrames = !World.IsLoading ? 0 : World.Outside.HasAnswer ? FramesAfterAnswer : Math.Max(0, _earlyFrames - 1);
        if (_earlyFrames == 0)
        {
            return false;
        }

        // The day and its time do not run ahead.
        World.Skip(TimeSpan.FromSeconds(-World.Step));
        StepInSight(draws: false);
        return true;
    }

    /// <summary>When the window turns, its last picture does not fit any more, and what is loaded now may hold up the next one: this one is shown at once.</summary>
    private void StepInSight(bool draws)
    {
        bool wasUpright = World.Screen.Upright;
        Step(draws);
        if (!draws && World.Screen.Upright != wasUpright && _platform is { Window.IsMinimised: false })
        {
            World.Draw();
            Show();
        }
    }

    private void WaitForPictures()
    {
        while (_platform is { Pages.IsBusy: true } platform)
        {
            Thread.Sleep(1);
            platform.Update(World);
        }
    }

    private World NewWorld(DateTimeOffset start)
    {
        var world = new World(Platform(start));
        foreach (var bundle in Bundle.All(Folders.Builtin))
        {
            bundle.Load(world);
        }

        return world;
    }

    /// <summary>What the last start had to compile is compiled on a worker, before it is needed.</summary>
    private void CompileAhead()
    {
        if (!IsRepeatable)
        {
            ProfileOptimization.SetProfileRoot(Data.Root);
            ProfileOptimization.StartProfile("compile-ahead");
        }
    }

    private ClientModules LoadClient()
    {
        if (_options.Steps.Any(step => step.EndsClients))
        {
            _statics = new Statics(ClientModules.Projects);
        }

        return new ClientModules();
    }

    private DesktopPlatform NewPlatform()
    {
        var builtin = Bundle.All(Folders.Builtin).ToDictionary(bundle => bundle.Group);
        return new DesktopPlatform(new DesktopSettings
        {
            Width = _options.Width,
            Height = _options.Height,
            Place = _place?.Last,
            GrowsByScale = !_options.IsSized && !IsRepeatable && _options.Shot is null,
            Silent = _options.Shot is not null || _options.Tour is not null,
            OpenFont = builtin["fonts"].Open,
            OpenIcon = () => builtin["icon"].Open("icon.png"),
        }, Log);
    }

    private Platform Platform(DateTimeOffset start) => new()
    {
        Device = _device,
        Log = Log,
        Pages = _platform?.Pages,
        Glyphs = _platform?.Glyphs,
        Voices = _soundNotes ?? (IVoices?)_platform?.Voices,
        Screen = _platform?.Window,
        Seed = _options.Seed ?? (IsRepeatable ? 1 : Environment.TickCount),
        Start = start,
        Repeatable = IsRepeatable,
    };
}
