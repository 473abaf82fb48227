using Jint;
using Jint.Native;
using Jint.Native.Object;
using Jint.Runtime.Descriptors;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>The messages of one schema package below one name. A class is looked up when a script first names it.</summary>
internal sealed class ScriptNamespace(Engine engine, Type member) : ObjectInstance(engine)
{
    private const string Packages = "Pb.";

    public static bool IsMessage(Type type) => type.Namespace?.StartsWith(Packages, StringComparison.Ordinal) ?? false;

    public override PropertyDescriptor GetOwnProperty(JsValue property)
    {
        var known = base.GetOwnProperty(property);
        if (known != PropertyDescriptor.Undefined || !property.IsString() || member.Assembly.GetType($"{member.Namespace}.{property}") is not { IsPublic: true } type)
        {
            return known;
        }

        FastSetDataProperty(property.ToString(), TypeReference.CreateTypeReference(Engine, type));
        return base.GetOwnProperty(property);
    }
}
