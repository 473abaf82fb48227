/*
 * Adds an upload body, null until it is set, to what RequestHandle shares.
 */
namespace Kavora.Client;

public sealed class PostRequestHandle(string rootUrl, string apiName) : RequestHandle(rootUrl, apiName)
{
    public ArrayBuffer? UploadData { get; private set; }

    public void SetUploadData(ArrayBuffer data) => UploadData = data;
}
