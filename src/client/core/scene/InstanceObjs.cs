/*
 * Hands out one component per type through GetInstance, which tries a living component, then an
 * object bearing the type's name, and only then makes a new object. OnCreated applies the same
 * rule to this class and destroys the node of a second instance.
 */
namespace Kavora.Client;

/// <summary>Finds the one component of a kind or makes it below the object "Client", where it outlives scene changes.</summary>
public class InstanceObjs(Node node) : Component(node)
{
    public static InstanceObjs? Instance { get; private set; }

    public static T? GetInstance<T>()
        where T : Component
    {
        var scenes = App.World.Scenes;
        if (scenes.FindOfType<T>() is { } living)
        {
            return living;
        }

        var place = scenes.FindByName(typeof(T).Name);
        if (!place.Exists())
        {
            var client = scenes.FindByName("Client");
            // A missing "Client" is itself created below the lasting root.
            place = new Node(client.Exists() ? client : new Node(scenes.Lasting, "Client"), typeof(T).Name);
        }

        // Requires T to have a public constructor that takes just a Node.
        var made = (T)Activator.CreateInstance(typeof(T), place)!;
        if (place.Get<DontDestroyFlag>() is null)
        {
            _ = new DontDestroyFlag(place);
        }

        return made;
    }

    protected override void OnCreated()
    {
        if (Instance.Exists() && !Instance.Is(this))
        {
            Node.DestroyNow();
            return;
        }

        Instance = GetInstance<InstanceObjs>();
    }
}
