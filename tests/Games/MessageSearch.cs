/*
 * Walks a protobuf message by its descriptors and gathers the messages whose type passes a given
 * test. For each type met, it works out once which fields can lead to a sought type, then follows
 * only those through single messages, lists and map values. The answers stay with the instance, so
 * one search can serve many replies.
 */
using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Kavora.Tests.Games;

/// <summary>Finds the messages of some kinds in a reply, however deep. It passes by what cannot hold any: most of a reply is strips.</summary>
internal sealed class MessageSearch(Func<MessageDescriptor, bool> isSought)
{
    /// <summary>
    /// Filled on first meeting a type and not renewed, so isSought must give the same answer for a
    /// descriptor each time.
    /// </summary>
    private readonly Dictionary<MessageDescriptor, (bool IsSought, FieldDescriptor[] Leading)> _kinds = [];

    /// <summary>The sought messages in a reply, each before those that it holds.</summary>
    public List<IMessage> In(IMessage reply)
    {
        var found = new List<IMessage>();
        Collect(reply, found);
        return found;
    }

    private void Collect(IMessage message, List<IMessage> found)
    {
        if (!_kinds.TryGetValue(message.Descriptor, out var kind))
        {
            kind = _kinds[message.Descriptor] = (isSought(message.Descriptor), [.. Branches(message.Descriptor).Where(field => LeadsOn(field, []))]);
        }

        if (kind.IsSought)
        {
            found.Add(message);
        }

        foreach (var field in kind.Leading)
        {
            // A record that is not set reads as null, matches no case and is passed over.
            switch (field.Accessor.GetValue(message))
            {
                case IMessage one:
                    Collect(one, found);
                    break;
                case IDictionary map:
                    CollectAll(map.Values, found);
                    break;
                case IList list:
                    CollectAll(list, found);
                    break;
            }
        }
    }

    private void CollectAll(ICollection messages, List<IMessage> found)
    {
        foreach (object message in messages)
        {
            Collect((IMessage)message, found);
        }
    }

    /// <summary>
    /// A type already in the set answers false, which ends the walk on types that hold themselves.
    /// Nothing is lost by that: had the earlier visit found a sought type, Any would have stopped
    /// with true. Each field asked about by Collect starts with an empty set.
    /// </summary>
    private bool LeadsOn(FieldDescriptor branch, HashSet<MessageDescriptor> seen) =>
        seen.Add(KindOf(branch)) && (isSought(KindOf(branch)) || Branches(KindOf(branch)).Any(field => LeadsOn(field, seen)));

    /// <summary>The fields that hold messages, one or many.</summary>
    private static IEnumerable<FieldDescriptor> Branches(MessageDescriptor message) =>
        message.Fields.InDeclarationOrder().Where(field => field.FieldType == FieldType.Message && (!field.IsMap || ValueOf(field).FieldType == FieldType.Message));

    private static MessageDescriptor KindOf(FieldDescriptor branch) => branch.IsMap ? ValueOf(branch).MessageType : branch.MessageType;

    /// <summary>
    /// Protobuf stores a map as entries with the key in field 1 and the value in field 2.
    /// </summary>
    private static FieldDescriptor ValueOf(FieldDescriptor map) => map.MessageType.FindFieldByNumber(2);
}
