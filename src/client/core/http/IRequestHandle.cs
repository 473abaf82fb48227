using System.Net;

namespace Kavora.Client;

/// <summary>A request and, once it is over, its outcome.</summary>
public interface IRequestHandle
{
    int Timeout { get; }

    void AddHeader(string key, string value);

    void SetHeader(string key, string value);

    HttpStatusCode StatusCode { get; }

    ArrayBuffer? ReceivedData { get; }

    string? Error { get; }

    bool IsHttpError { get; }

    bool IsNetworkError { get; }
}
