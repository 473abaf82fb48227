namespace Kavora.Client;

internal static class DecryptFailure
{
    /// <summary>What could not be opened is shown as it came.</summary>
    public static void Log(byte[]? data, Exception error)
    {
        App.World.Log.Error($"Decrypt Fail. {BitConverter.ToString(data ?? [])}");
        App.World.Log.Exception(error);
    }
}
