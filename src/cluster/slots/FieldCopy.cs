/*
 * Copies fields between two protobuf messages of different types by looking up each target field's
 * name in the source descriptor. ByName picks the pairs and Copy moves one value according to its
 * shape: map, list or single.
 */
using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Kavora.Cluster;

/// <summary>Replies repeat each other's fields under the same names with other numbers.</summary>
internal static class FieldCopy
{
    /// <summary>The first copy takes a tenth of a second.</summary>
    public static void WarmUp() => ByName(new Gs.APISpinResponse(), new Gs.ReConnectInfo());

    public static void ByName(IMessage from, IMessage to)
    {
        foreach (var target in to.Descriptor.Fields.InDeclarationOrder())
        {
            var source = from.Descriptor.FindFieldByName(target.Name);
            // A field whose kind or repetition differs is passed over without an error, and the
            // target keeps its value.
            if (source is not null && source.FieldType == target.FieldType && source.IsRepeated == target.IsRepeated)
            {
                Copy(source, from, target, to);
            }
        }
    }

    private static void Copy(FieldDescriptor source, IMessage from, FieldDescriptor target, IMessage to)
    {
        object value = source.Accessor.GetValue(from);
        if (target.IsMap)
        {
            var entries = (IDictionary)target.Accessor.GetValue(to);
            foreach (DictionaryEntry entry in (IDictionary)value)
            {
                // Overwrites an equal key and keeps the target's other entries.
                entries[entry.Key] = entry.Value;
            }
        }
        else if (target.IsRepeated)
        {
            var items = (IList)target.Accessor.GetValue(to);
            foreach (object? item in (IList)value)
            {
                // Appends to what the target already holds, so a second copy into the same message
                // doubles the list. Nested messages are shared, not cloned.
                items.Add(item);
            }
        }
        else if (!source.HasPresence || source.Accessor.HasValue(from))
        {
            // Reached only if the source field is set or cannot tell unset from default; an unset
            // one leaves the target alone.
            target.Accessor.SetValue(to, value);
        }
    }
}
