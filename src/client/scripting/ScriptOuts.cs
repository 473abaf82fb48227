using System.Reflection;
using Jint;
using Jint.Native.Object;
using Jint.Runtime.Descriptors;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>
/// The engine loses what a method hands out. So an object brings a form of its own for each such method: the script gives an object in that
/// place and finds the value in its "value".
/// </summary>
internal sealed class ScriptOuts(ScriptEnv env)
{
    private readonly Dictionary<Type, (string Name, PropertyDescriptor Form)[]> _forms = [];

    public ObjectInstance Wrap(Engine engine, object target, Type? type)
    {
        var wrapper = ObjectWrapper.Create(engine, target, type);
        var made = target.GetType();
        if (!_forms.TryGetValue(made, out var forms))
        {
            _forms[made] = forms = [.. FormsOf(made)];
        }

        foreach (var (name, form) in forms)
        {
            wrapper.FastSetProperty(name, form);
        }

        return wrapper;
    }

    /// <summary>A form stands for all methods of its name, as it hides them.</summary>
    private IEnumerable<(string Name, PropertyDescriptor Form)> FormsOf(Type type) =>
        type.GetInterfaces().Prepend(type).SelectMany(shown => shown.GetMethods(BindingFlags.Public | BindingFlags.Instance))
            .Where(method => !method.IsGenericMethod && ScriptAccess.Allows(method))
            .GroupBy(method => method.Name).Where(methods => methods.Any(method => Array.Exists(method.GetParameters(), one => one.IsOut)))
            .Select(methods => (methods.Key, new PropertyDescriptor(env.Delegates.ToFunction([.. methods]), PropertyFlag.NonEnumerable)));
}
