namespace Kavora.Host;

/// <summary>The first picture of its own object is a stencil for everything below, which is drawn as one block.</summary>
public sealed class ShapeMask(Node node) : Component(node);
