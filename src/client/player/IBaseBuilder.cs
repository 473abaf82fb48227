namespace Kavora.Client;

/// <summary>Base of what builds something out of scene objects.</summary>
public abstract class IBaseBuilder
{
    protected List<Node> sceneObjects = [];

    public abstract void Construct(List<Node> objects);
}
