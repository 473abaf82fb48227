namespace Kavora.Client;

/// <summary>The same for a figure that stands in the scene.</summary>
public class LocalizedSkeletonAnimation(Node node) : LocalizedSkeletonGraphic(node);
