using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>A message in a record. Its bytes are made only when somebody reads or writes the record, which players in memory seldom do.</summary>
internal sealed class SavedMessage
{
    private readonly Func<IMessage>? _message;
    private byte[]? _bytes;

    public SavedMessage(byte[] bytes) => _bytes = bytes;

    /// <param name="message">Nobody changes it any more once the request is answered.</param>
    public SavedMessage(Func<IMessage> message) => _message = message;

    public byte[] Bytes => _bytes ??= _message!().ToByteArray();

    public T Read<T>(MessageParser<T> parser)
        where T : IMessage<T> => _message is null ? parser.ParseFrom(_bytes) : (T)_message();
}
