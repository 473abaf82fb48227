using System.Collections;
using System.Reflection;

namespace Kavora.Play;

/// <summary>
/// All that a run leaves behind in some projects. Once their statics hold again what they held at first, the next run begins as freshly
/// as the program. What a readonly one holds must therefore never change, or begin empty and have a <c>Clear</c>.
/// </summary>
public sealed class Statics
{
    private readonly List<Action> _returns = [];

    /// <summary>Comes before anything else of these projects.</summary>
    public Statics(params IEnumerable<Assembly> projects)
    {
        const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var types = projects.SelectMany(project => project.GetTypes()).Where(type => !type.ContainsGenericParameters && type.Name[0] != '<');
        foreach (var field in types.SelectMany(type => type.GetFields(Own)).Where(field => !field.IsLiteral))
        {
            var clear = (field.FieldType.GetElementType() ?? field.FieldType).GetMethod(nameof(IList.Clear), []);
            if (field.IsInitOnly && clear is null)
            {
                continue;
            }

            object? first = field.GetValue(null);
            if (clear is not null)
            {
                object?[] holders = first is Array parts ? [.. parts] : [first];
                _returns.AddRange(holders.Where(IsEmpty).Select(holder => (Action)(() => clear.Invoke(holder, null))));
            }

            if (!field.IsInitOnly)
            {
                _returns.Add(() => field.SetValue(null, first));
            }
        }
    }

    public void Return() => _returns.ForEach(back => back());

    private static bool IsEmpty(object? holder) => holder is not null && (holder is not IEnumerable items || !items.Cast<object>().Any());
}
