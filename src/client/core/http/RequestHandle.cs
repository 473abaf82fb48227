using System.Net;

namespace Kavora.Client;

/// <summary>What both kinds of request share. Headers go out in the order in which they were added.</summary>
public abstract class RequestHandle(string rootUrl, string apiName) : IRequestHandle
{
    public string RootUrl { get; } = rootUrl;

    public string ApiName { get; } = apiName;

    public string FullUrl => RootUrl + ApiName;

    /// <summary>Seconds; 0 sets no limit.</summary>
    public int Timeout { get; private set; }

    public List<RequestHeaderInfo> Headers { get; } = [];

    public HttpStatusCode StatusCode { get; private set; }

    public ArrayBuffer? ReceivedData { get; private set; }

    public bool IsNetworkError { get; private set; }

    public bool IsHttpError { get; private set; }

    public string? Error { get; private set; }

    public void AddHeader(string key, string value) => Headers.Add(new RequestHeaderInfo(key, value));

    /// <summary>Says which server is meant, and names the request, so that a repeated one is known.</summary>
    internal void AddressTo(string server)
    {
        AddHeader("X-Request-Dest", server);
        AddHeader("X-Request-ID", Convert.ToBase64String(Guid.NewGuid().ToByteArray()));
        if (NetworkConfig.Station is { } station)
        {
            AddHeader("X-STATION", station);
        }
    }

    /// <summary>Changes the first header of that name; adds none.</summary>
    public void SetHeader(string key, string value)
    {
        int place = Headers.FindIndex(header => header.Key == key);
        if (place >= 0)
        {
            Headers[place] = new RequestHeaderInfo(key, value);
        }
    }

    public void SetTimeout(int seconds) => Timeout = seconds;

    internal void SetResult(HttpCall request)
    {
        StatusCode = (HttpStatusCode)request.Status;
        IsNetworkError = request.IsNetworkError;
        IsHttpError = request.IsHttpError;
        Error = request.Error;
        ReceivedData = new ArrayBuffer(request.Body);
    }

    /// <summary>The request could not even be sent.</summary>
    internal void SetFailure(string error)
    {
        StatusCode = 0;
        IsNetworkError = true;
        IsHttpError = false;
        Error = error;
        ReceivedData = new ArrayBuffer(null);
    }
}
