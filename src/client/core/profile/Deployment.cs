namespace Kavora.Client;

/// <summary>Addresses of a deployment. None is built in; roots of assets end with "/".</summary>
public sealed record Deployment
{
    public string DefaultGatewayHost { get; init; } = "";

    /// <summary>Takes records and errors until the start-up settings name a gateway. Empty leads to the default one, by https.</summary>
    public string FirstLogUrl { get; init; } = "";

    public string InternalTesterLogUrl { get; init; } = "";

    public string DefaultAssetRootUrl { get; init; } = "";

    public string AssetTestRootUrl { get; init; } = "";

    public string SelfTestAssetRootUrl { get; init; } = "";

    /// <summary>Two well-known hosts that tell how well the device reaches the internet.</summary>
    public string FirstPingHost { get; init; } = "";

    public string SecondPingHost { get; init; } = "";

    /// <summary>Whoever signed a downloaded script bundle, as a Base64 key (ECDSA P-256). Empty asks for https instead.</summary>
    public string ScriptPublicKey { get; init; } = "";

    /// <summary>Whoever signed a patch file. Without it no patch is taken.</summary>
    public string PatchPublicKey { get; init; } = "";

    /// <summary>The gateway's RSA key as PEM text, for sign-ins that are encrypted.</summary>
    public string GatewayPublicKey { get; init; } = "";

    /// <summary>Presets of the developers' server picker.</summary>
    public IReadOnlyList<TestServer> TestServers { get; init; } = [];

    /// <summary>For the quick login: the first three numbers of the local network, then three hosts. Without any, the asset host.</summary>
    public IReadOnlyList<string> QuickLoginHosts { get; init; } = [];

    /// <summary>The page that holds privacy policy and terms of use.</summary>
    public string LegalPageUrl { get; init; } = "";

    /// <summary>Root of Facebook's addresses for pictures of its users, with a "/" at its end.</summary>
    public string GraphApiUrl { get; init; } = "";

    /// <summary>Takes the events that tell where players come from.</summary>
    public string AttributionUrl { get; init; } = "";

    public TesterStorage Storage { get; init; } = new();

    /// <summary>Where the update notices lead.</summary>
    public string GooglePlayUrl { get; init; } = "";

    public string AppleStoreUrl { get; init; } = "";
}
