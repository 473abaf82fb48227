using System.Net;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>One reply, or one record that is handed on as if it had been received.</summary>
public struct RequestResultInfo(string? apiName, int retryCount, int oldResponseCmdInt, HttpStatusCode httpStatusCode, ArrayBuffer responseBody)
{
    public string? ApiName = apiName;
    public int RetryCount = retryCount;
    public int OldResponseCmdInt = oldResponseCmdInt;
    public HttpStatusCode HttpStatusCode = httpStatusCode;
    public ArrayBuffer ResponseBody = responseBody;

    /// <summary>
    /// The record in the body. Absent bytes are a failure: what could not be decrypted must never read as a record of zeros.
    /// </summary>
    public readonly T Read<T>(MessageParser<T> parser)
        where T : IMessage<T> =>
        parser.ParseFrom(ResponseBody.Bytes ?? throw new InvalidDataException($"the reply under {(Ts.EnumRequestCmd)OldResponseCmdInt} holds no bytes"));

    /// <summary>Reads a record that always tells something: an empty one is a failure, too.</summary>
    public readonly T ReadFilled<T>(MessageParser<T> parser)
        where T : IMessage<T> =>
        Read(parser) is var record && record.CalculateSize() > 0
            ? record
            : throw new InvalidDataException($"the reply under {(Ts.EnumRequestCmd)OldResponseCmdInt} tells nothing");

    /// <summary>Reads the record for those who go on without it; none where the body holds no such record.</summary>
    public readonly T? ReadIfAny<T>(MessageParser<T> parser)
        where T : class, IMessage<T>
    {
        try
        {
            return Read(parser);
        }
        catch (Exception error) when (error is InvalidProtocolBufferException or InvalidDataException)
        {
            App.World.Log.Warning($"{(Ts.EnumRequestCmd)OldResponseCmdInt} {ApiName} holds no {typeof(T).Name}: {error.Message}");
            return null;
        }
    }
}
