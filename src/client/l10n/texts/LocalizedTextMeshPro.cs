namespace Kavora.Client;

/// <summary>A text with tags that stands in the scene.</summary>
public class LocalizedTextMeshPro(Node node) : LocalizedLabel(node)
{
    protected override string DebugTag => "[LocalizedTextMeshPro]";
}
