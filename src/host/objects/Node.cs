namespace Kavora.Host;

/// <summary>
/// An object of the scene: a place, a rectangle, children and components. New objects are dormant. Below a living parent they
/// wake by themselves before the next step of the frame; what is built with <see cref="Dormant"/> waits for <see cref="Attach"/>.
/// </summary>
public sealed partial class Node
{
    private readonly List<Node> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;
    private bool _visible = true;
    private int? _layer;
    private int? _order;
    private Clock? _clock;

    public Node(Node parent, string name = "")
        : this(parent.World, name)
    {
        Parent = parent;
        parent._children.Add(this);
        if (parent.Attached)
        {
            World.Lifecycle.Await(this);
        }
    }

    public Node(World world, string name = "")
    {
        World = world;
        Name = name;
        Id = world.NextId();
    }

    public World World { get; }

    public int Id { get; }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    public Node? Parent { get; private set; }

    public bool Destroyed { get; internal set; }

    /// <summary>Part of the living tree, so that hooks run.</summary>
    public bool Attached { get; internal set; }

    public IReadOnlyList<Node> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>For logs: "/root/child".</summary>
    public string Path => $"{Parent?.Path}/{Name}";

    /// <summary>Own switch; see <see cref="IsShown"/> for the whole line.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value || Destroyed)
            {
                return;
            }

            _active = value;
            World.Stir(value ? this : null);
            if (Attached)
            {
                World.Lifecycle.Switched(this);
            }
        }
    }

    /// <summary>The object and everything above it are active.</summary>
    public bool IsShown
    {
        get
        {
            for (var node = this; node is not null; node = node.Parent)
            {
                if (!node._active || node.Destroyed)
                {
                    return false;
                }
            }

            return true;
        }
    }

    /// <summary>The object's own clock. What is below lives by it too, unless it has its own.</summary>
    public Clock? Clock
    {
        get => _clock;
        set
        {
            _clock = value;
            World.Lifecycle.TreeChanged();
        }
    }

    /// <summary>What lives here waits until its clock goes on.</summary>
    public bool StandsStill => LivesBy.Stands;

    /// <summary>The nearest clock here or above. What is destroyed lives by the world's, so that it holds nothing up.</summary>
    public Clock LivesBy
    {
        get
        {
            for (var node = this; node is { Destroyed: false }; node = node.Parent)
            {
                if (node._clock is { } clock)
                {
                    return clock;
                }
            }

            return World.Clock;
        }
    }

    /// <summary>Place in the one draw order; what is below inherits it unless it has its own.</summary>
    public int? Layer
    {
        get => _layer;
        set
        {
            if (_layer != value)
            {
                _layer = value;
                World.Order.Changed();
            }
        }
    }

    public int? Order
    {
        get => _order;
        set
        {
            if (_order != value)
            {
                _order = value;
                World.Order.Resort(this);
            }
        }
    }

    /// <summary>Off draws nothing from here down and keeps the pointer away, while everything goes on running.</summary>
    public bool Visible
    {
        get => _visible;
        set
        {
            if (_visible != value)
            {
                _visible = value;
                World.Order.Changed();
            }
        }
    }

    /// <summary>The object is shown, and it and everything above it are visible.</summary>
    public bool IsSeen
    {
        get
        {
            for (var node = this; node is not null; node = node.Parent)
            {
                if (!node._visible)
                {
                    return false;
                }
            }

            return IsShown;
        }
    }

    /// <summary>Off keeps the pointer away from everything below.</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>The object waits for its own attaching, whatever happens above it.</summary>
    internal bool Held { get; private set; }

    internal List<Node> ChildList => _children;

    internal List<Component> ComponentList => _components;

    /// <summary>A child that stays dormant until it is attached, so that it can be filled completely first.</summary>
    public static Node Dormant(Node parent, string name)
    {
        var node = new Node(parent.World, name) { Parent = parent, Held = true };
        parent._children.Add(node);
        return node;
    }

    /// <summary>Runs the hooks of a tree that was built dormant: all created hooks first, then the enabled ones.</summary>
    public Node Attach()
    {
        Held = false;
        if (Parent is { Attached: true })
        {
            World.Lifecycle.Attach(this);
        }

        return this;
    }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent)
            {
                return;
            }

            parent._children.Remove(this);
            parent._children.Insert(Math.Clamp(value, 0, parent._children.Count), this);
            World.Lifecycle.TreeChanged();
        }
    }

    /// <summary>Hangs the object elsewhere, keeping either its place on the screen or its place below the parent.</summary>
    public void MoveTo(Node parent, bool keepWorldPlace = false)
    {
        if (Destroyed || parent.Destroyed || parent.IsBelow(this))
        {
            return;
        }

        var place = WorldPosition;
        var scale = WorldScale;
        Parent?._children.Remove(this);
        Parent = parent;
        parent._children.Add(this);
        parent.Take(_kinds);
        Touch();
        if (keepWorldPlace)
        {
            var above = parent.WorldScale;
            Scale = new(above.X == 0 ? 0 : scale.X / above.X, above.Y == 0 ? 0 : scale.Y / above.Y);
            WorldPosition = place;
        }

        World.Lifecycle.Moved(this);
    }

    /// <summary>Removes the object at the end of the frame.</summary>
    public void Destroy()
    {
        if (!Destroyed)
        {
            World.Lifecycle.Doom(this);
        }
    }

    public void DestroyNow()
    {
        if (!Destroyed)
        {
            World.Lifecycle.Bury(this);
        }
    }

    public void DestroyChildren()
    {
        foreach (var child in _children.ToArray())
        {
            child.Destroy();
        }
    }

    public override string ToString() => Path;

    [Obsolete("Ask Exists() or Is(): a destroyed object must read as none.", true)]
    public static bool operator ==(Node? a, Node? b) => throw new NotSupportedException();

    [Obsolete("Ask Exists() or Is(): a destroyed object must read as none.", true)]
    public static bool operator !=(Node? a, Node? b) => throw new NotSupportedException();

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => Id;

    internal void Adopt(Component component)
    {
        _components.Add(component);
        Take(KindTable.Of(component.GetType()));
        if (Attached)
        {
            World.Lifecycle.Await(this);
        }
    }

    internal void Unhook()
    {
        Parent?._children.Remove(this);
        Parent = null;
    }
}
