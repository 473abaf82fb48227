/*
 * Takes components through creation, switching on and off, the hooks of a frame and their end.
 * Attach, Switched and Moved bring a subtree's Attached flags and phases up to date and call the
 * hooks that follow from it. Step first settles what waits, refills the hook lists if _changed is
 * set, then runs one of them. Bury and Remove stop tasks before the last hooks run. Hooks can call
 * back in here, so Phase is set before OnCreated, OnEnabled and OnDisabled.
 */
namespace Kavora.Host;

/// <summary>Runs the hooks of components in their order, and keeps who takes part in a frame.</summary>
public sealed class Lifecycle
{
    private readonly World _world;
    private readonly List<Node> _waking = [];
    private readonly List<Node> _doomed = [];
    /// <summary>
    /// Components that came on before their first frame. One that goes off and on again before
    /// Settle stands here twice.
    /// </summary>
    private readonly List<Component> _fresh = [];
    /// <summary>
    /// In the order of FrameHooks, as Step picks a list by the hook's number.
    /// </summary>
    private readonly HookList[] _hooks = [new(FrameHooks.Fixed), new(FrameHooks.Frame), new(FrameHooks.Animate), new(FrameHooks.Late)];
    /// <summary>
    /// True at the start, so that the first Step fills the lists.
    /// </summary>
    private bool _changed = true;

    internal Lifecycle(World world) => _world = world;

    internal void Await(Node node) => _waking.Add(node);

    internal void TreeChanged()
    {
        _changed = true;
        _world.Order.Changed();
    }

    internal void Attach(Node node)
    {
        if (node.Destroyed)
        {
            return;
        }

        Enter(node);
        if (node.IsShown)
        {
            Wake(node);
        }
    }

    /// <summary>
    /// Switching on an object that is still not shown does nothing here; a later Wake from above
    /// goes down to it.
    /// </summary>
    internal void Switched(Node node)
    {
        if (node.Active)
        {
            if (node.IsShown)
            {
                Wake(node);
            }

            return;
        }

        StopTasks(node);
        RefreshAll(node);
        TreeChanged();
    }

    /// <summary>
    /// Under an attached parent the subtree is attached, and woken if shown. If it is attached but
    /// hidden in its new place, its tasks stop and its components go off.
    /// </summary>
    internal void Moved(Node node)
    {
        TreeChanged();
        if (node.Parent is { Attached: true })
        {
            Attach(node);
        }

        if (node.Attached && !node.IsShown)
        {
            StopTasks(node);
            RefreshAll(node);
        }
    }

    internal void Refresh(Component component)
    {
        // A dormant component never counts as on, so OnEnabled cannot come before OnCreated.
        bool on = component.Phase != LifePhase.Dormant && component.Enabled && !component.Destroyed && component.Node.IsShown;
        if (on == (component.Phase == LifePhase.On))
        {
            return;
        }

        // Set before the hook: if OnEnabled sets Enabled to false, the nested Refresh finds On and
        // calls OnDisabled.
        component.Phase = on ? LifePhase.On : LifePhase.Created;
        _changed = true;
        if (component is Visual or ShapeMask or RectMask or SortGroup)
        {
            _world.Order.Changed();
        }

        if (!on)
        {
            Guard(component, static c => c.OnDisabled());
            return;
        }

        if (!component.HadFirstFrame)
        {
            _fresh.Add(component);
        }

        Guard(component, static c => c.OnEnabled());
    }

    internal void Doom(Node node)
    {
        if (!_doomed.Contains(node))
        {
            _doomed.Add(node);
        }
    }

    internal void Bury(Node node)
    {
        if (node.Destroyed)
        {
            return;
        }

        // Tasks of the whole subtree stop before any last hook runs, and Unhook follows only after
        // those hooks.
        StopTasks(node);
        End(node);
        node.Unhook();
        TreeChanged();
    }

    internal void Remove(Component component)
    {
        if (component.Destroyed)
        {
            return;
        }

        component.StopTasks();
        End(component);
        component.Node.ComponentList.Remove(component);
        TreeChanged();
    }

    internal void BuryDoomed()
    {
        // The count is read anew at each step, so what a hook dooms meanwhile is buried in the
        // same pass.
        for (int i = 0; i < _doomed.Count; i++)
        {
            Bury(_doomed[i]);
        }

        _doomed.Clear();
    }

    /// <summary>Wakes what was added below living parents, then runs the first-frame hooks that are due.</summary>
    internal void Settle()
    {
        for (int i = 0; i < _waking.Count; i++)
        {
            var node = _waking[i];
            // An object whose parent is not attached leaves the list all the same; Enter can reach
            // it later from above.
            if (node.Parent is { Attached: true })
            {
                Attach(node);
            }
        }

        _waking.Clear();
        if (_fresh.Count == 0)
        {
            return;
        }

        // Fixes the number before hooks run: with 3 due and 1 added by a first-frame hook, 3 are
        // removed and 1 stays for the next Settle.
        int due = _fresh.Count;
        for (int i = 0; i < due; i++)
        {
            var component = _fresh[i];
            // One that went off meanwhile is passed over and dropped; Refresh adds it again when
            // it comes back on. The flag also stops a second entry of the same component.
            if (component.IsOn && !component.HadFirstFrame)
            {
                component.HadFirstFrame = true;
                Guard(component, static c => c.OnFirstFrame());
            }
        }

        _fresh.RemoveRange(0, due);
    }

    internal void Step(FrameHooks hook)
    {
        // Comes before the test of _changed, since waking objects sets it.
        Settle();
        if (_changed)
        {
            _changed = false;
            foreach (var list in _hooks)
            {
                list.Clear();
            }

            List(_world.Root, _world.Clock);
        }

        _hooks[(int)hook].Run(this);
    }

    internal void ScreenChanged()
    {
        // Marks the worked-out sizes stale first, so that OnResized reads the new ones.
        _world.Root.WindowChanged();
        TellResized(_world.Root);
    }

    /// <summary>
    /// Hands an exception to World.Fail with the component's object, so that it does not break off
    /// the walk over the other components.
    /// </summary>
    internal void Guard(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            _world.Fail(error, component.Node);
        }
    }

    /// <summary>What goes away holds nobody up, so its errors are told to no guard.</summary>
    private void Leave(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            _world.Log.Exception(error, component);
        }
    }

    private static void Enter(Node node)
    {
        // The walk stops at a held object, so it attaches neither that object nor what hangs
        // below.
        if (node.Held)
        {
            return;
        }

        node.Attached = true;
        foreach (var child in node.ChildList)
        {
            Enter(child);
        }
    }

    private void Wake(Node node)
    {
        TreeChanged();
        // Create goes through the whole active subtree before RefreshAll begins, so OnEnabled
        // finds the components around it created.
        Create(node);
        RefreshAll(node);
    }

    private void Create(Node node)
    {
        if (!node.Active || !node.Attached)
        {
            return;
        }

        // Hooks may add to the lists that are walked here, so they are counted anew at each step.
        for (int i = 0; i < node.ComponentList.Count; i++)
        {
            var component = node.ComponentList[i];
            if (component.Phase == LifePhase.Dormant)
            {
                // Set before the hook, so that a hook that leads back here does not create the
                // component twice.
                component.Phase = LifePhase.Created;
                Guard(component, static c => c.OnCreated());
            }
        }

        // A hook may hang its object elsewhere, so that it survives its scene.
        foreach (var child in node.ChildList.ToArray())
        {
            Create(child);
        }
    }

    /// <summary>
    /// Goes into inactive children too, since switching off must reach what was on; Refresh leaves
    /// alone what does not change.
    /// </summary>
    private void RefreshAll(Node node)
    {
        if (!node.Attached)
        {
            return;
        }

        for (int i = 0; i < node.ComponentList.Count; i++)
        {
            Refresh(node.ComponentList[i]);
        }

        foreach (var child in node.ChildList.ToArray())
        {
            RefreshAll(child);
        }
    }

    private void StopTasks(Node node)
    {
        for (int i = 0; i < node.ComponentList.Count; i++)
        {
            _world.Tasks.StopAll(node.ComponentList[i]);
        }

        for (int i = 0; i < node.ChildList.Count; i++)
        {
            StopTasks(node.ChildList[i]);
        }
    }

    private void End(Node node)
    {
        // Children end before the object's own components. Both walks use copies, as the last
        // hooks may change the lists.
        foreach (var child in node.ChildList.ToArray())
        {
            End(child);
        }

        foreach (var component in node.ComponentList.ToArray())
        {
            End(component);
        }

        node.Destroyed = true;
        node.Attached = false;
    }

    private void End(Component component)
    {
        // A component that is On gets OnDisabled and then OnDestroyed, a Created one only
        // OnDestroyed, a Dormant one neither.
        if (component.Phase == LifePhase.On)
        {
            component.Phase = LifePhase.Created;
            Leave(component, static c => c.OnDisabled());
        }

        if (component.Phase == LifePhase.Created)
        {
            Leave(component, static c => c.OnDestroyed());
        }

        component.Phase = LifePhase.Dormant;
        // Set after the hooks, so that within them Exists still answers true for the component.
        component.Destroyed = true;
    }

    private void List(Node node, Clock clock)
    {
        // Skips whole trees without frame hooks. Kinds can share a bit, so a tree may pass in
        // vain; the flags below decide.
        if (!node.Active || !node.Attached || !node.Holds(KindTable.Hooked))
        {
            return;
        }

        // An own clock replaces the inherited one for this object and for what hangs below.
        clock = node.Clock ?? clock;
        // Own components come before children, which gives the tree order. Those that are off are
        // listed too; HookList.Run passes over them.
        foreach (var component in node.ComponentList)
        {
            bool[] uses = component.Hooks;
            foreach (var list in _hooks)
            {
                if (uses[(int)list.Hook])
                {
                    list.Add(component, clock);
                }
            }
        }

        foreach (var child in node.ChildList)
        {
            List(child, clock);
        }
    }

    private void TellResized(Node node)
    {
        if (!node.Attached)
        {
            return;
        }

        for (int i = 0; i < node.ComponentList.Count; i++)
        {
            // Components that are created but off are told too.
            if (node.ComponentList[i].Phase != LifePhase.Dormant)
            {
                Guard(node.ComponentList[i], static c => c.OnResized());
            }
        }

        // Whoever hears of it may move among the others.
        foreach (var child in node.ChildList.ToArray())
        {
            TellResized(child);
        }
    }
}
