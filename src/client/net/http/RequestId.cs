namespace Kavora.Client;

/// <summary>Names a request, so that the servers know a repeated one.</summary>
internal static class RequestId
{
    public static string New() => Convert.ToBase64String(Guid.NewGuid().ToByteArray());
}
