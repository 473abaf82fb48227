using System.Reflection;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>What the client and its games offer to the program.</summary>
public sealed class ClientModules
{
    public static readonly IReadOnlyList<Assembly> Projects = [Assembly.Load("Kavora.Client"), Assembly.Load("Kavora.Games")];

    private readonly List<IClientModule> _modules =
        [.. Projects.SelectMany(project => project.GetCustomAttribute<ClientModulesAttribute>()!.Types).Select(type => (IClientModule)Activator.CreateInstance(type)!)];

    /// <summary>The running game as a player sees it.</summary>
    public IClientView View => Entry.View;

    private IClientEntry Entry =>
        _modules.OfType<IClientEntry>().FirstOrDefault() ?? throw new InvalidOperationException("no module of the client begins the game");

    /// <summary>Makes all screens and scenes known.</summary>
    public void Register(World world) => _modules.ForEach(module => module.Register(world));

    public void Start(World world, ClientStart start) => Entry.Start(world, start);

    /// <summary>What a screen needs that is shown alone.</summary>
    public void Prepare(World world) => Entry.Prepare(world);
}
