using System.Collections.Concurrent;
using System.Reflection;

namespace Kavora.Host;

/// <summary>
/// Gives a plain object to each reference that a scene must set and has not set yet, so that every screen opens from the first day.
/// A finished screen leaves it nothing to do.
/// </summary>
public static class SceneFiller
{
    private const float Step = 44;

    /// <summary>
    /// Marked members by run-time type, so that reflection searches a type once and not for each
    /// component.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, MemberInfo[]> Known = [];

    /// <summary>Fills a dormant tree and names what it had to fill: "VipPanelMgr.m_txtTime".</summary>
    public static IReadOnlyList<string> Fill(Node root)
    {
        var filled = new List<string>();
        Node? shelf = null;
        var open = new Queue<Component>(root.FindAll<Component>());
        while (open.TryDequeue(out var component))
        {
            foreach (var member in Known.GetOrAdd(component.GetType(), Look))
            {
                // Reading a property runs its getter. A member of a plain value type is never null
                // here and so counts as set.
                if (Get(member, component) is not null)
                {
                    continue;
                }

                shelf ??= new Node(root, "filled") { SizeDelta = new(600, 400), Active = false };
                if (Make(TypeOf(member), shelf, member.Name, filled.Count) is { } made)
                {
                    Set(member, component, made);
                    filled.Add(NameOf(member, component));
                    if (made is Component own && own.GetType() != component.GetType())
                    {
                        // What stands in has references of its own.
                        open.Enqueue(own);
                    }
                }
            }
        }

        return filled;
    }

    /// <summary>The references that a scene under construction has still to set.</summary>
    public static IReadOnlyList<string> Unset(Node root) =>
    [
        .. from component in root.FindAll<Component>()
           from member in Known.GetOrAdd(component.GetType(), Look)
           where Get(member, component) is null
           select NameOf(member, component),
    ];

    private static string NameOf(MemberInfo member, Component component) => $"{component.GetType().Name}.{member.Name}";

    private static MemberInfo[] Look(Type type)
    {
        var found = new List<MemberInfo>();
        // Reflection on a derived type leaves out the private members of its bases, so each level
        // is asked for its own.
        for (var t = type; t is not null && t != typeof(object); t = t.BaseType)
        {
            const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            found.AddRange(t.GetFields(Own).Where(Marked));
            found.AddRange(t.GetProperties(Own).Where(Marked));
        }

        return [.. found];
    }

    private static bool Marked(MemberInfo member) => member.IsDefined(typeof(SceneAttribute));

    private static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    private static object? Get(MemberInfo member, object on) => member is FieldInfo field ? field.GetValue(on) : ((PropertyInfo)member).GetValue(on);

    private static void Set(MemberInfo member, object on, object value)
    {
        if (member is FieldInfo field)
        {
            field.SetValue(on, value);
        }
        else
        {
            ((PropertyInfo)member).SetValue(on, value);
        }
    }

    /// <summary>
    /// Types are compared exactly, so a subclass of one named here reaches the constructor search
    /// at the end.
    /// </summary>
    private static object? Make(Type type, Node shelf, string name, int place)
    {
        // Four to a row: place 5 gives column 1 and row 1, thus x 150 and y 44.
        var node = new Node(shelf, name).At(place % 4 * 150, place / 4 * Step, 140, 36);
        var world = node.World;
        if (type == typeof(Node))
        {
            return node;
        }

        if (type == typeof(Label))
        {
            return new Label(node, new TextLook(20)) { Text = name };
        }

        if (type == typeof(Image) || type == typeof(Visual))
        {
            return new Image(node, world.Art.White);
        }

        if (type == typeof(Sprite))
        {
            return new Sprite(node, world.Art.White);
        }

        if (type == typeof(Picture))
        {
            return world.Art.White;
        }

        if (type == typeof(Animator))
        {
            return new Animator(node, new ClipSet(name));
        }

        if (type == typeof(Figure))
        {
            return new Figure(node, new ClipSet(name));
        }

        if (type == typeof(Particles))
        {
            return new Particles(node, new ParticleLook { Picture = "kit/sparkle" }, false);
        }

        if (type == typeof(Button))
        {
            return new Button(node, new Image(node, world.Art.White));
        }

        if (type == typeof(SoundSource))
        {
            return new SoundSource(node);
        }

        // Only a public constructor that takes a single Node will do; what it throws arrives
        // wrapped in a TargetInvocationException.
        if (typeof(Component).IsAssignableFrom(type) && !type.IsAbstract && type.GetConstructor([typeof(Node)]) is { } constructor)
        {
            return constructor.Invoke([node]);
        }

        // Nothing fits, as for a string or an abstract component: the node goes again, and the
        // member stays null and out of Fill's list.
        node.DestroyNow();
        return null;
    }
}
