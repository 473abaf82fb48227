namespace Kavora.Client;

/// <summary>Collects what it works on from its own object and the tree below.</summary>
public interface IReferenceFinder
{
    void FindAllReference();
}
