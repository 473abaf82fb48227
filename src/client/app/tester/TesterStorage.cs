namespace Kavora.Client;

/// <summary>Where testers' logs go. Nothing of it is built in: it comes from the environment of the tester's machine.</summary>
public sealed record TesterStorage(Uri Address, string Bucket, string Region, string AccessKeyId, string SecretKey)
{
    /// <summary>None when the machine does not name one.</summary>
    public static TesterStorage? FromEnvironment()
    {
        string address = Read("URL");
        return address.Length == 0 ? null : new TesterStorage(new Uri(address), Read("BUCKET"), Read("REGION"), Read("KEY_ID"), Read("KEY"));
    }

    /// <summary>Without the keys, which belong in no log.</summary>
    public override string ToString() => $"{Address}{Bucket}";

    private static string Read(string name) => Environment.GetEnvironmentVariable("KAVORA_LOG_STORAGE_" + name) ?? "";
}
