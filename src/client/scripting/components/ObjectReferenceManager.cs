/*
 * Finds values by the names that a scene gave them, and raises OnDestroyEvent when the component
 * is destroyed.
 */
namespace Kavora.Client;

/// <summary>Objects that a scene names for the scripts.</summary>
public class ObjectReferenceManager(Node node) : Component(node)
{
    public List<JsArg> args = [];

    public event Action? OnDestroyEvent;

    /// <summary>
    /// Null means either no such name or a stored null; GetObjectList tells them apart, being empty
    /// only for the former.
    /// </summary>
    public object? GetObject(string objectName) => args.Find(arg => arg.name == objectName)?.value;

    public List<object?> GetObjectList(string objectListName) => [.. args.Where(arg => arg.name == objectListName).Select(arg => arg.value)];

    protected override void OnDestroyed() => OnDestroyEvent?.Invoke();
}
