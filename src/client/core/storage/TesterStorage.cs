namespace Kavora.Client;

/// <summary>Where testers' logs go. Without a secret nothing is uploaded.</summary>
public sealed record TesterStorage
{
    public string Address { get; init; } = "";

    public string Bucket { get; init; } = "";

    public string Region { get; init; } = "";

    public string AccessKeyId { get; init; } = "";

    public string SecretKey { get; init; } = "";

    /// <summary>Without the keys, which belong in no log.</summary>
    public override string ToString() => $"{Address}/{Bucket}";
}
