namespace Kavora.Host;

/// <summary>
/// Screens and scenes by key. Those who know them register a function that builds one; those who need them ask for the key only.
/// </summary>
public sealed class Scenes
{
    private readonly World _world;
    private readonly Dictionary<string, Func<Node, Component>> _builders = [];

    internal Scenes(World world)
    {
        _world = world;
        Lasting = new Node(world.Root, "lasting") { Attached = true };
        Current = new Node(world.Root, "") { Attached = true };
    }

    /// <summary>What stays when scenes change.</summary>
    public Node Lasting { get; }

    /// <summary>The loaded scene; its children are the scene's root objects.</summary>
    public Node Current { get; private set; }

    public string CurrentName => Current.Name;

    public IEnumerable<string> Keys => _builders.Keys;

    /// <summary>Builds what nobody has registered, so that a missing screen never blocks.</summary>
    public Func<Node, string, Component>? Fallback { get; set; }

    public event Action<string>? Loaded;

    /// <summary>What the last built screen left to the filler.</summary>
    public IReadOnlyList<string> LastFilled { get; private set; } = [];

    public void Register(string key, Func<Node, Component> build) => _builders[key] = build;

    public bool Has(string key) => _builders.ContainsKey(key);

    /// <summary>Builds a screen dormant, fills what it left open and attaches it below a parent.</summary>
    public Component Make(string key, Node parent)
    {
        var made = Build(key, parent);
        made.Node.Attach();
        return made;
    }

    public Component Build(string key, Node parent) => Template(key).Build(parent);

    /// <summary>A screen as something to copy: each copy is built anew, filled like any other screen.</summary>
    public Template<Component> Template(string key) => new(node => BuildOn(node, key), key);

    private Component BuildOn(Node node, string key)
    {
        try
        {
            return Fill(node, key) ?? throw new KeyNotFoundException($"no screen '{key}' is registered");
        }
        catch
        {
            node.DestroyNow();
            throw;
        }
    }

    private Component? Fill(Node node, string key)
    {
        try
        {
            var made = _builders.TryGetValue(key, out var build) ? build(node) : Fallback?.Invoke(node, key);
            LastFilled = SceneFiller.Fill(node);
            if (LastFilled.Count > 0)
            {
                _world.Log.StandIn($"{key} leaves {string.Join(", ", LastFilled)} unset; objects that nobody sees stand in");
            }

            return made;
        }
        catch (NullReferenceException fault) when (SceneFiller.Unset(node) is { Count: > 0 } unset)
        {
            throw new InvalidOperationException($"{key} may have used one of these before it has set them: {string.Join(", ", unset)}", fault);
        }
    }

    /// <summary>Replaces the running scene on a later frame; until then the old one lives on, and for good when the new one cannot be built.</summary>
    public void Load(string key, Action? loaded = null, Action<Exception>? failed = null) => _world.Outside.After(1, () =>
    {
        var old = Current;
        try
        {
            Current = Node.Dormant(_world.Root, key);
            Fill(Current, key);
        }
        catch (Exception error)
        {
            Current.DestroyNow();
            Current = old;
            _world.Log.Exception(error);
            failed?.Invoke(error);
            return;
        }

        old.DestroyNow();
        _world.Platform.Glyphs?.Tidy();
        Current.Attach();
        loaded?.Invoke();
        Loaded?.Invoke(key);
    });

    /// <summary>The whole tree around an object survives scene changes.</summary>
    public void KeepAlive(Node node)
    {
        var root = node;
        while (root.Parent is { } parent && !ReferenceEquals(parent, Current) && !ReferenceEquals(parent, _world.Root) && !ReferenceEquals(parent, Lasting))
        {
            root = parent;
        }

        if (!ReferenceEquals(root.Parent, Lasting))
        {
            root.MoveTo(Lasting);
        }
    }

    /// <summary>An active object with this tag, or none.</summary>
    public Node? FindByTag(string tag) => Find(_world.Root, node => node.Tag == tag);

    /// <summary>An active object with this name, or none.</summary>
    public Node? FindByName(string name) => Find(_world.Root, node => node.Name == name);

    public T? FindOfType<T>()
        where T : class => _world.Root.Find<T>(false);

    private static Node? Find(Node node, Func<Node, bool> test)
    {
        foreach (var child in node.Children)
        {
            if (!child.Active || !child.Attached)
            {
                continue;
            }

            if (test(child))
            {
                return child;
            }

            if (Find(child, test) is { } deep)
            {
                return deep;
            }
        }

        return null;
    }
}
