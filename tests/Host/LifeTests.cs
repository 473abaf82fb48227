/*
 * Pins down when components get their hooks and how nodes behave once they are inactive, moved or
 * destroyed. Most tests hang Probes on a small tree; these write the node's name and the hook into
 * a list given to them, and the list is compared after some frames. The rest look at searches
 * through the tree, at errors thrown inside a hook and at screens built from a registered maker.
 */
using Kavora.Host;

namespace Kavora.Tests.Host;

public class LifeTests
{
    [Fact]
    public void Hooks_run_in_order_once_the_filled_tree_is_attached()
    {
        var world = TestWorld.New();
        var calls = new List<string>();
        // A dormant root keeps its whole tree silent until Attach, even when a frame runs in
        // between.
        var root = Node.Dormant(world.Scenes.Current, "a");
        _ = new Probe(root, calls);
        _ = new Probe(new Node(root, "b"), calls) { Enabled = false };
        _ = new Probe(new Node(root, "c"), calls);
        world.Run(1);
        Assert.Empty(calls);

        root.Attach();
        // The whole tree is created, parent first, before anything is enabled. The disabled b is
        // created as well but gets no further hook.
        Assert.Equal(["a created", "b created", "c created", "a enabled", "c enabled"], calls);

        calls.Clear();
        world.Run(1);
        // A phase reaches all components before the next one begins, so c's first frame comes
        // before a's fixed step.
        Assert.Equal(["a first", "c first", "a fixed", "c fixed", "a frame", "c frame", "a late", "c late"], calls);
    }

    [Fact]
    public void An_inactive_object_is_created_only_when_it_is_shown()
    {
        var world = TestWorld.New();
        var calls = new List<string>();
        var node = new Node(world.Scenes.Current, "a") { Active = false };
        _ = new Probe(node, calls);
        world.Run(2);
        Assert.Empty(calls);

        node.Active = true;
        // Both hooks run inside the assignment, with no frame needed. Showing the node again later
        // enables it without creating it twice.
        Assert.Equal(["a created", "a enabled"], calls);
        node.Active = false;
        node.Active = true;
        Assert.Equal(["a created", "a enabled", "a disabled", "a enabled"], calls);
    }

    [Fact]
    public void Destroyed_objects_read_as_none_and_take_no_harm()
    {
        var world = TestWorld.New();
        var calls = new List<string>();
        var node = new Node(world.Scenes.Current, "a");
        var child = new Probe(new Node(node, "b"), calls);
        world.Run(1);
        calls.Clear();

        node.Destroy();
        // Destroy only marks the node: the child still exists and gets the hooks of one more frame
        // before it is disabled and destroyed.
        Assert.True(child.Exists());
        world.Run(1);
        Assert.Equal(["b fixed", "b frame", "b late", "b disabled", "b destroyed"], calls);
        Assert.False(child.Exists());
        Assert.False(node.Exists());

        // From here on, calls on the destroyed node and component must do nothing: X still reads 0
        // and no error is logged.
        node.X = 5;
        node.Active = false;
        child.Enabled = false;
        child.Run(Endless());
        node.Destroy();
        world.Run(2);
        Assert.Equal(0, node.X);
        Assert.Equal(0, world.Log.ErrorCount);
    }

    [Fact]
    public void A_search_finds_what_has_come_from_elsewhere()
    {
        var world = TestWorld.New();
        var here = new Node(world.Scenes.Current, "here");
        var away = new Node(world.Scenes.Current, "away");
        // This early search finds nothing, and its result must not be kept as the answer for the
        // later ones.
        Assert.Null(here.Find<Probe>());
        var moved = new Probe(new Node(new Node(away, "branch"), "leaf"), []);
        moved.Node.Parent!.MoveTo(here);
        var added = new Probe(moved.Node.Parent!, []);
        // The order is that of the tree, not of creation: added sits on the branch, moved on the
        // leaf below it.
        Assert.Equal([added, moved], here.FindAll<Component>());
        Assert.Equal(added, here.Find<Probe>());
        Assert.Empty(away.FindAll<Probe>());
    }

    [Fact]
    public void An_error_in_one_hook_harms_no_other()
    {
        var world = TestWorld.New();
        var calls = new List<string>();
        // The thrower comes first in the tree, so b gets its frame only if the error is caught
        // around the single hook.
        _ = new Thrower(new Node(world.Scenes.Current, "a"));
        _ = new Probe(new Node(world.Scenes.Current, "b"), calls);
        world.Run(1);
        Assert.Contains("b frame", calls);
        Assert.Equal(1, world.Log.ErrorCount);
    }

    [Fact]
    public void A_screen_that_uses_a_reference_too_early_is_told_its_name()
    {
        var world = TestWorld.New();
        world.Scenes.Register("early", node =>
        {
            var hub = new Hub(node);
            // The reference is used while the maker is still running, before Map has been filled.
            // Make has to turn that failure into an error that names the field.
            hub.Map.Active = true;
            return hub;
        });
        var fault = Assert.Throws<InvalidOperationException>(() => world.Scenes.Make("early", world.Root));
        Assert.Contains("Hub.Map", fault.Message, StringComparison.Ordinal);
    }

    private static IEnumerator<Wait> Endless()
    {
        while (true)
        {
            yield return Wait.Frame;
        }
    }

    private sealed class Thrower(Node node) : Component(node)
    {
        protected override void OnFrame() => throw new InvalidOperationException("on purpose");
    }

    private sealed class Hub(Node node) : Component(node)
    {
        /// <summary>
        /// The attribute marks a reference that is filled from outside the class; until then it is
        /// null.
        /// </summary>
        [Scene] public Node Map = null!;
    }

    /// <summary>
    /// Probes of one test share the list, which is how the order between nodes becomes visible.
    /// </summary>
    private sealed class Probe(Node node, List<string> calls) : Component(node)
    {
        protected override void OnCreated() => Say("created");

        protected override void OnEnabled() => Say("enabled");

        protected override void OnDisabled() => Say("disabled");

        protected override void OnFirstFrame() => Say("first");

        protected override void OnFixed() => Say("fixed");

        protected override void OnFrame() => Say("frame");

        protected override void OnLate() => Say("late");

        protected override void OnDestroyed() => Say("destroyed");

        private void Say(string what) => calls.Add($"{Name} {what}");
    }
}
