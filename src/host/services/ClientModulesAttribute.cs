namespace Kavora.Host;

/// <summary>Names the modules of a project: looking for them among all its types would take longer than all else at the start.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class ClientModulesAttribute(params Type[] types) : Attribute
{
    public IReadOnlyList<Type> Types => types;
}
