using System.Numerics;

namespace Kavora.Host;

/// <summary>The clock, the living tree and the order of one frame. See the README for the rules that everything leans on.</summary>
public sealed class World
{
    /// <summary>Host time advances in these steps and in nothing else.</summary>
    public const float Step = 1 / 60f;

    /// <summary>Design pixels to one unit of the world.</summary>
    public const float PixelsPerUnit = 100;

    private readonly Pen _pen;
    private int _lastId;
    private TimeSpan _skipped;

    public World(Platform platform)
    {
        Platform = platform;
        Log = platform.Log;
        Art = new Art(Log, platform.Pages);
        Sounds = new SoundBank(Log);
        Random = new RandomSource(platform.Seed);
        Order = new DrawOrder(this);
        Lifecycle = new Lifecycle(this);
        Tasks = new Tasks(this);
        Tweens = new Tweens(this);
        Outside = new Outside(this, platform.Repeatable);
        Screen = new ScreenForm(this);
        Input = new PointerInput(this);
        Http = new Http(this);
        _pen = new Pen(Picture);
        Root = new Node(this, "") { Attached = true };
        Scenes = new Scenes(this);
        SynchronizationContext.SetSynchronizationContext(new MainThread(Outside));
    }

    public Platform Platform { get; }

    public Device Device => Platform.Device;

    public Log Log { get; }

    public Art Art { get; }

    public Fonts Fonts { get; } = new();

    public SoundBank Sounds { get; }

    public RandomSource Random { get; }

    public Tasks Tasks { get; }

    public Tweens Tweens { get; }

    public Outside Outside { get; }

    public Http Http { get; }

    public ScreenForm Screen { get; }

    public PointerInput Input { get; }

    public Scenes Scenes { get; }

    public Lifecycle Lifecycle { get; }

    public DrawOrder Order { get; }

    /// <summary>A clock that never stands, for what must move while the machine around it is held.</summary>
    public Clock Clock { get; } = new();

    /// <summary>Counts in units of the world; interface trees below it count in design pixels.</summary>
    public Node Root { get; }

    /// <summary>The last frame, ready to be drawn.</summary>
    public DrawList Picture { get; } = new();

    /// <summary>Seconds of the game, which <see cref="TimeScale"/> stretches.</summary>
    public double Time { get; private set; }

    /// <summary>Unscaled seconds since the start.</summary>
    public double RealTime => FrameCount * (double)Step;

    public float TimeScale { get; set; } = 1;

    /// <summary>Scaled seconds of this frame.</summary>
    public float Delta => Step * TimeScale;

    public int FrameCount { get; private set; }

    /// <summary>The day and time that the world's clock shows.</summary>
    public DateTimeOffset Now => Platform.Start.AddSeconds(RealTime) + _skipped;

    public bool Quitting { get; private set; }

    /// <summary>Whether the way to the servers is open, as far as the machine can tell. The program below keeps it up to date.</summary>
    public bool Online { get; set; } = true;

    /// <summary>Nothing moves but a loading screen, or the curtain is closed: in real time, an answer need not wait for its frame.</summary>
    public bool IsLoading { get; set; }

    /// <summary>The program was hidden or shown again.</summary>
    public event Action<bool>? Paused;

    public event Action? Quit;

    /// <summary>The game has shown this object or set it in motion. Tests listen, to find out what nobody sees.</summary>
    public event Action<Node>? Stirred;

    /// <summary>Off while nobody looks, so that a headless run spends nothing on pictures.</summary>
    public bool Draws { get; set; } = true;

    /// <summary>How many keep what is drawn, to show it later. A repeatable run draws each frame for them, or they would keep one that chance has chosen.</summary>
    internal int Onlookers { get; set; }

    public void RunFrame()
    {
        Outside.Await();
        FrameCount++;
        Time += Delta;
        Outside.Deliver();
        Log.Pump();
        Lifecycle.Settle();
        Input.Frame();
        Lifecycle.Step(FrameHooks.Fixed);
        Lifecycle.Step(FrameHooks.Frame);
        Tasks.Frame();
        Tweens.Frame(Delta);
        Lifecycle.Step(FrameHooks.Animate);
        Lifecycle.Step(FrameHooks.Late);
        Lifecycle.Settle();
        if (Draws || Outside.ClockWaits && Onlookers > 0)
        {
            Draw();
        }

        Tasks.EndOfFrame();
        Lifecycle.BuryDoomed();
        Outside.RunPosted();
    }

    /// <summary>Lists the picture anew without moving anything, for example after the window changed.</summary>
    public void Draw()
    {
        Picture.Clear();
        Order.Draw(_pen);
        Picture.Close(Screen.Seen);
    }

    /// <summary>Runs on the main thread at the end of a frame; may be called from any thread.</summary>
    public void Post(Action later) => Outside.Post(later);

    /// <summary>Moves the day and time on while no frame passes, as for a machine that has slept.</summary>
    public void Skip(TimeSpan time) => _skipped += time;

    /// <summary>Told of each object that is switched on, and of each tween, clip and shower; not of what goes on and on, as figures at rest do.</summary>
    public void Stir(Node? node)
    {
        if (node is not null)
        {
            Stirred?.Invoke(node);
        }
    }

    public void SetPaused(bool paused) => Paused?.Invoke(paused);

    public void RequestQuit()
    {
        if (!Quitting)
        {
            Quitting = true;
            Quit?.Invoke();
        }
    }

    /// <summary>An interface tree: as large as the screen's design form, in design pixels.</summary>
    public Node NewCanvas(string name, Node? parent = null)
    {
        var canvas = Node.Dormant(parent ?? Root, name);
        canvas.Scale = new Vector2(1 / PixelsPerUnit);
        _ = new Canvas(canvas);
        return canvas;
    }

    /// <summary>Logs an error, and tells the nearest guard above the object in which it arose.</summary>
    internal void Fail(Exception error, Node? where)
    {
        Log.Exception(error, where);
        where?.Up<IFailureGuard>()?.Failed(error);
    }

    internal int NextId() => ++_lastId;
}
