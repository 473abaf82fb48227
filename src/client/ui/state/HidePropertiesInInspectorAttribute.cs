namespace Kavora.Client;

/// <summary>Names properties that an editor should not show; the program does not read it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class HidePropertiesInInspectorAttribute(params string[] hiddenProperties) : Attribute
{
    public IReadOnlyList<string> HiddenProperties { get; } = hiddenProperties;
}
