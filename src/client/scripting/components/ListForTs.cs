namespace Kavora.Client;

/// <summary>A list that a scene fills and a script reads.</summary>
public abstract class ListForTs<T>(Node node) : Component(node)
{
    public List<T> list = [];
}
