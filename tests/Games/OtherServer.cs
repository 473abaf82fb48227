using System.Collections;
using Google.Protobuf;

namespace Kavora.Tests.Games;

/// <summary>
/// A game server that plays as ours does and words its replies differently: each entry, spin and collect reply is changed on its way to the client.
/// </summary>
public sealed class OtherServer
{
    private readonly List<Action<IMessage>> _changes = [];
    private readonly Dictionary<Type, IMessage> _lastSent = [];

    /// <summary>False as long as every reply has come out as it went in, so that nothing is proved.</summary>
    public bool HasDiffered { get; private set; }

    /// <summary>Changes each message of a type: a whole reply, or a record however deep in one.</summary>
    public OtherServer Changes<T>(Action<T> change)
        where T : class, IMessage<T> => Changes<T>((message, _) => change(message));

    /// <summary>The same, knowing the last one of the type that was sent in this game; so a finished record can be left standing.</summary>
    public OtherServer Changes<T>(Action<T, T?> change)
        where T : class, IMessage<T>
    {
        _changes.Add(reply =>
        {
            foreach (var message in Within(reply).OfType<T>().ToList())
            {
                change(message, (T?)_lastSent.GetValueOrDefault(typeof(T)));
                _lastSent[typeof(T)] = message.Clone();
            }
        });
        return this;
    }

    public T Pass<T>(T reply)
        where T : IMessage<T>
    {
        var changed = reply.Clone();
        _changes.ForEach(change => change(changed));
        HasDiffered |= !changed.Equals(reply);
        return changed;
    }

    /// <summary>Another game begins, on fresh servers.</summary>
    public void Forget() => _lastSent.Clear();

    private static IEnumerable<IMessage> Within(object? value) => value switch
    {
        IMessage message => message.Descriptor.Fields.InDeclarationOrder().SelectMany(field => Within(field.Accessor.GetValue(message))).Prepend(message),
        IDictionary map => Within(map.Values),
        ICollection list => list.OfType<IMessage>().SelectMany(Within),
        _ => [],
    };
}
