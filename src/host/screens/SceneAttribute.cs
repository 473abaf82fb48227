namespace Kavora.Host;

/// <summary>
/// A reference that the scene sets. One that is used before is named in the error; one that a scene leaves unset is filled with a plain object.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SceneAttribute : Attribute;
