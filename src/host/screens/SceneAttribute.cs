namespace Kavora.Host;

/// <summary>
/// A reference that the scene sets. Only these may be declared as null!, and only these are filled with a plain object where a scene
/// has not set them yet.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SceneAttribute : Attribute;
