namespace Kavora.Client;

public sealed class FileDownloadHandle(string filePath)
{
    /// <summary>The file's path below the asset root, beginning with "/".</summary>
    public string FilePath { get; } = filePath;

    /// <summary>Set once the file is there.</summary>
    public GetRequestHandle? RequestHandle { get; set; }
}
