namespace Kavora.Client;

/// <summary>Addresses of a deployment. None is built in; roots of assets end with "/".</summary>
public sealed record Deployment
{
    public string DefaultGatewayHost { get; init; } = "";

    public string InternalTesterLogUrl { get; init; } = "";

    public string DefaultAssetRootUrl { get; init; } = "";

    public string AssetTestRootUrl { get; init; } = "";

    public string SelfTestAssetRootUrl { get; init; } = "";

    public string GooglePlayUrl { get; init; } = "";

    public string AppleStoreUrl { get; init; } = "";
}
