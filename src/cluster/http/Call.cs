/*
 * Holds a request that has been read to its end, so that a service can pick it by path and parse
 * the body when it needs to.
 */
using Google.Protobuf;
using Microsoft.AspNetCore.Http;

namespace Kavora.Cluster;

/// <summary>One request with its whole body.</summary>
internal sealed class Call(string method, string path, IHeaderDictionary headers, byte[] body)
{
    public string Method { get; } = method;

    public string Path { get; } = path;

    public byte[] Body { get; } = body;

    /// <summary>The header's text, empty when it was not sent.</summary>
    public string Header(string name) => headers[name].ToString();

    public T Message<T>()
        where T : IMessage<T>, new()
    {
        try
        {
            return new MessageParser<T>(() => new T()).ParseFrom(Body);
        }
        catch (InvalidProtocolBufferException exception)
        {
            // As a Refusal the failure reaches the client through the service's own Refuse, not as
            // an internal error.
            throw new Refusal(Cs.EnumErrorCode.DataParseFailed, exception.Message);
        }
    }
}
