namespace Kavora.Client;

public sealed class DebugS3Client
{
    public static readonly DebugS3Client Instance = new();

    public void UploadDebugLog(string subfolder)
    {
    }
}
