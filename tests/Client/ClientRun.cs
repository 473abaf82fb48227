using System.Runtime.CompilerServices;
using Kavora.Client;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Client;

/// <summary>
/// A fresh run of the client on a world without a window: every static of the client starts anew. Test classes that use it stand in
/// the collection "client", because statics are shared.
/// </summary>
public sealed class ClientRun : IDisposable
{
    /// <summary>A Monday, far from weekend events.</summary>
    public static readonly DateTimeOffset Start = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    private static readonly Statics Statics = new(ClientModules.Projects);

    private readonly SynchronizationContext? _before = SynchronizationContext.Current;

    /// <param name="profile">What the client was built for.</param>
    /// <param name="language">The machine's language.</param>
    /// <param name="starts">Off leaves everything to the client's own start.</param>
    /// <param name="now">What time it is.</param>
    public ClientRun(BuildProfile? profile = null, string language = "English", bool starts = true, DateTimeOffset? now = null)
    {
        Statics.Return();
        Folder = Directory.CreateTempSubdirectory("client").FullName;
        File.Copy(Path.Combine(SourceTree.Root, "texts", "Language.txt"), Path.Combine(Folder, "Language.txt"));
        World = new World(new Platform
        {
            Device = new Device { DataFolder = Folder, CacheFolder = Folder, BuiltinFolder = Folder, UniqueId = "test-device", Language = language },
            Log = new Log { OutputOn = false },
            Repeatable = true,
            Start = now ?? Start,
        })
        { Draws = false };
        World.Log.Written += Log.Add;
        if (!starts)
        {
            return;
        }

        App.Begin(World, profile);
        _ = new AddressableSystem(new Node(World.Scenes.Lasting, "content"));
        World.RunFrame();
    }

    /// <summary>Called before any test has touched a static.</summary>
    [ModuleInitializer]
    internal static void Remember() => RuntimeHelpers.RunClassConstructor(typeof(ClientRun).TypeHandle);

    public World World { get; }

    public AddressableSystem Content => AddressableSystem.Instance!;

    public string Folder { get; }

    public List<LogEntry> Log { get; } = [];

    public IEnumerable<string> Errors => Log.Where(entry => entry.Kind >= LogKind.Error).Select(entry => entry.Text);

    /// <summary>A living object of the running scene.</summary>
    public Node NewNode(string name = "thing") => new(World.Scenes.Current, name);

    public void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            World.RunFrame();
        }
    }

    public void Seconds(float seconds) => Frames((int)MathF.Round(seconds * 60));

    /// <summary>Frames until something holds; a test that waits for ten minutes of host time has failed.</summary>
    public int FramesUntil(Func<bool> test)
    {
        int from = World.FrameCount;
        while (!test())
        {
            Assert.True(World.FrameCount - from < 36_000, "it never came");
            World.RunFrame();
        }

        return World.FrameCount - from;
    }

    public void Dispose()
    {
        SynchronizationContext.SetSynchronizationContext(_before);
        Directory.Delete(Folder, true);
    }
}
