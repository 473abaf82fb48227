using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Kavora.Client;

/// <summary>A server may leave out the place of the top left cell, whose numbers are both 0.</summary>
internal static class CellPlaces
{
    private static readonly MessageDescriptor[] Places = [Gs.Point.Descriptor, Gs.SymbolPoint.Descriptor];

    /// <summary>Gives each cell within a reply its place.</summary>
    public static void Complete(IMessage message)
    {
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder())
        {
            // Strips are long and tell of no places.
            if (field.FieldType != FieldType.Message || field.MessageType == Gs.ReelSymbol.Descriptor)
            {
                continue;
            }

            object? value = field.Accessor.GetValue(message);
            if (value is null && Places.Contains(field.MessageType) && field.ContainingOneof is null)
            {
                field.Accessor.SetValue(message, field.MessageType.Parser.ParseFrom([]));
            }

            foreach (var inner in MessagesIn(value))
            {
                Complete(inner);
            }
        }
    }

    private static IEnumerable<IMessage> MessagesIn(object? value) => value switch
    {
        IMessage message => [message],
        IDictionary map => map.Values.OfType<IMessage>(),
        IList list => list.OfType<IMessage>(),
        _ => [],
    };
}
