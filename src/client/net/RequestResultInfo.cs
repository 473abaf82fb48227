using System.Net;

namespace Kavora.Client;

/// <summary>One reply, or one record that is handed on as if it had been received.</summary>
public struct RequestResultInfo(string? apiName, int retryCount, int oldResponseCmdInt, HttpStatusCode httpStatusCode, ArrayBuffer responseBody)
{
    public string? ApiName = apiName;
    public int RetryCount = retryCount;
    public int OldResponseCmdInt = oldResponseCmdInt;
    public HttpStatusCode HttpStatusCode = httpStatusCode;
    public ArrayBuffer ResponseBody = responseBody;
}
