namespace Kavora.Host;

/// <summary>A function that builds one thing. A copy runs it again; later changes to an earlier copy are not copied.</summary>
public sealed class Template<T>(Func<Node, T> build, string name = "copy")
    where T : Component
{
    private (System.Numerics.Vector2 Size, System.Numerics.Vector2 Pivot)? _form;

    /// <summary>Builds a copy; its created hooks run inside this call when the parent lives.</summary>
    public T Copy(Node parent)
    {
        var made = Build(parent);
        made.Node.Attach();
        return made;
    }

    /// <summary>A copy that stays dormant until its node is attached.</summary>
    public T Build(Node parent) => build(Node.Dormant(parent, name));

    /// <summary>Size and pivot of a copy, known without showing one.</summary>
    public (System.Numerics.Vector2 Size, System.Numerics.Vector2 Pivot) FormFor(Node parent)
    {
        if (_form is { } known)
        {
            return known;
        }

        var one = Build(parent);
        _form = (one.Node.SizeDelta, one.Node.Pivot);
        one.Node.DestroyNow();
        return _form.Value;
    }
}
