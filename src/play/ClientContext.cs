using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>
/// The client and its games, loaded apart with all their run state. Giving one up and loading the next is a fresh start of the program.
/// Host and protocol stay outside: they keep no run state.
/// </summary>
public sealed class ClientContext : IDisposable
{
    private static readonly string[] Modules = ["Kavora.Client", "Kavora.Games"];

    /// <summary>Libraries that remember types of the client in their own state.</summary>
    private static readonly string[] Libraries = ["Jint", "Acornima"];

    private Loader? _loader;
    private List<IClientModule> _modules;

    /// <param name="canGo">Off for a client that stays until the program ends: only then its precompiled code counts, and it starts in half the time.</param>
    public ClientContext(bool canGo = true)
    {
        var loader = _loader = new Loader(canGo);
        _modules = [.. Modules.SelectMany(name => Find(loader.LoadFromAssemblyName(new AssemblyName(name))))];
    }

    /// <summary>Makes all screens and scenes known.</summary>
    public void Register(World world) => _modules.ForEach(module => module.Register(world));

    public void Start(World world, ClientStart start) => Entry.Start(world, start);

    /// <summary>What a screen needs that is shown alone.</summary>
    public void Prepare(World world) => Entry.Prepare(world);

    /// <summary>The running game as a player sees it. Whoever keeps it holds the whole client.</summary>
    public IClientView View => Entry.View;

    public void Dispose() => GiveUp();

    /// <summary>Lets go of everything. The answer turns dead once nothing holds the client's types any more.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public WeakReference GiveUp()
    {
        var loader = _loader;
        _modules = [];
        _loader = null;
        if (loader is { IsCollectible: true })
        {
            loader.Unload();
        }

        return new WeakReference(loader);
    }

    /// <summary>Whether a context that was given up is gone.</summary>
    public static bool IsGone(WeakReference given)
    {
        for (int round = 0; round < 20 && given.IsAlive; round++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();

            // The compiler may still be at work on one of its methods.
            Thread.Sleep(round * 10);
        }

        return !given.IsAlive;
    }

    private IClientEntry Entry =>
        _modules.OfType<IClientEntry>().FirstOrDefault() ?? throw new InvalidOperationException("no module of the client begins the game");

    private static IEnumerable<IClientModule> Find(Assembly assembly) =>
        assembly.GetCustomAttribute<ClientModulesAttribute>()!.Types.Select(type => (IClientModule)Activator.CreateInstance(type)!);

    private sealed class Loader(bool canGo) : AssemblyLoadContext("client", isCollectible: canGo)
    {
        protected override Assembly? Load(AssemblyName name) =>
            Modules.Contains(name.Name) || Libraries.Contains(name.Name)
                ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))
                : null;
    }
}
