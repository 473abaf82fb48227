/*
 * Holds the classes under src/client to the order of rooms in that folder's README. The first
 * table gives the rooms, and a room's row number is its height; the second lists the classes that
 * may know a class from a later room. References are read from the built assembly: Known gathers
 * the types in a class's declarations, and Used reads those in its method bodies from their IL
 * bytes. The test compares the two sides both ways, so an unexplained reference fails, and so does
 * a listed class that no longer takes part in one.
 */
using System.Reflection;
using System.Reflection.Emit;
using Kavora.Client;

namespace Kavora.Tests.Client;

/// <summary>The order of the client's rooms, as the two tables of its README tell it.</summary>
public sealed class RoomOrderTests
{
    /// <summary>
    /// DeclaredOnly leaves inherited members out, so a reference counts for the class that declares
    /// it and not for its subclasses.
    /// </summary>
    private const BindingFlags Own =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Keys are the opcode values as unsigned 16-bit numbers. Two-byte codes start with 0xFE and
    /// would be negative as a short; ceq, for example, has the key 0xFE01, which is how Used puts
    /// it together.
    /// </summary>
    private static readonly Dictionary<int, OpCode> Codes =
        typeof(OpCodes).GetFields().Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => (int)(ushort)code.Value);

    [Fact]
    public void No_class_knows_a_later_room_without_a_reason()
    {
        string home = Path.Combine(SourceTree.Root, "src", "client");
        string page = File.ReadAllText(Path.Combine(home, "README.md"));
        string[] rooms = [.. Rows(page, "| room |").Select(static row => Names(row[1])[0].TrimEnd('/'))];
        // The table and the folders must name the same rooms; sorting both sides leaves the table
        // free to set the order.
        Assert.Equal(Directory.GetDirectories(home).Select(Path.GetFileName).Except(["bin", "obj"]).Order(), rooms.Order());

        // Rooms are walked from the lowest up, so a class with files in several rooms gets the
        // height of the first one.
        var heights = rooms.SelectMany((room, height) => Directory.GetFiles(Path.Combine(home, room), "*.cs", SearchOption.AllDirectories).Select(file => (file, height)))
            .DistinctBy(static found => ClassIn(found.file)).ToDictionary(static found => ClassIn(found.file), static found => found.height);
        // Keeps the references from a lower room to a higher one. Types without a file of their
        // own name, such as those of the platform, have no height and drop out.
        var ahead = typeof(App).Assembly.GetTypes()
            .SelectMany(type => Known(type).Select(known => (Who: NameOf(type), Whom: NameOf(known))))
            .Where(edge => heights.TryGetValue(edge.Who, out int from) && heights.TryGetValue(edge.Whom, out int to) && from < to).ToHashSet();

        // An empty cell stands for every class.
        var reasons = Rows(page, "| class |").Select(static row => (Who: Names(row[1]), Whom: Names(row[2]))).ToList();
        var wrong = ahead.Where(edge => !reasons.Exists(row => Holds(row.Who, edge.Who) && Holds(row.Whom, edge.Whom)))
            .Select(edge => $"{rooms[heights[edge.Who]]}/{edge.Who} knows {rooms[heights[edge.Whom]]}/{edge.Whom}").Order().ToList();
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
        // Names in the second table must still occur in some forward reference, on either side, or
        // their row is out of date.
        Assert.Empty(reasons.SelectMany(static row => row.Who.Concat(row.Whom)).Except(ahead.SelectMany(static edge => new[] { edge.Who, edge.Whom })));

        static bool Holds(string[] names, string name) => names.Length == 0 || names.Contains(name);
    }

    /// <summary>
    /// The first two lines skipped are the head and the rule beneath it. Lines begin with a bar, so
    /// part 0 of the split is empty and the first cell is part 1.
    /// </summary>
    private static IEnumerable<string[]> Rows(string page, string head) =>
        page.Split('\n').SkipWhile(line => !line.StartsWith(head, StringComparison.Ordinal)).Skip(2).TakeWhile(static line => line.StartsWith('|')).Select(static line => line.Split('|'));

    /// <summary>
    /// Text between backticks lands at the odd places of the split: "`A`, `B`" gives "", A, ", ",
    /// B, "".
    /// </summary>
    private static string[] Names(string cell) => [.. cell.Split('`').Where(static (_, place) => place % 2 == 1)];

    private static string ClassIn(string file) => Path.GetFileName(file).Split('.')[0];

    private static string NameOf(Type type)
    {
        // Arrays, references and nested types are unwrapped to the outermost class, the one that a
        // file is named after: Outer.Inner[] becomes Outer.Inner, then Outer.
        while ((type.GetElementType() ?? type.DeclaringType) is { } outer)
        {
            type = outer;
        }

        return type.Name.Split('`')[0];
    }

    private static IEnumerable<Type> Known(Type type)
    {
        var methods = type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)).ToList();
        // OfType drops the nulls, such as the base type of an interface. Generic arguments are
        // added beside the type, so a List of a class counts as knowing that class.
        return type.GetInterfaces().Append(type.BaseType)
            .Concat(type.GetFields(Own).Select(static field => field.FieldType))
            .Concat(methods.SelectMany(static method => method.GetParameters()).Select(static parameter => parameter.ParameterType))
            .Concat(methods.SelectMany(Used))
            .OfType<Type>().SelectMany(static known => known.GetGenericArguments().Append(known));
    }

    /// <summary>What the code of a method names: classes, and those whose members it uses.</summary>
    private static IEnumerable<Type?> Used(MethodBase method)
    {
        // Abstract methods have no body and give an empty array, so the loop doesn't run.
        byte[] code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (int at = 0; at < code.Length;)
        {
            int value = code[at++];
            var operand = Codes[value == 0xFE ? 0xFE00 | code[at++] : value].OperandType;
            if (operand is OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok)
            {
                // The token is resolved with the generic arguments of the type and method around
                // it, since it may mention their type parameters. Constructors can't be asked for
                // generic arguments, hence the null.
                var member = method.Module.ResolveMember(
                    BitConverter.ToInt32(code, at), method.DeclaringType!.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : null)!;
                foreach (var named in (member as MethodInfo)?.GetGenericArguments() ?? [])
                {
                    yield return named;
                }

                yield return member as Type ?? member.DeclaringType;
            }

            // Steps over the operand by its exact length; a wrong one would make the next read
            // take operand bytes for an opcode. A switch holds a count and then that many
            // four-byte targets, so three targets take 16 bytes.
            at += operand switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }
}
