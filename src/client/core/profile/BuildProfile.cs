namespace Kavora.Client;

/// <summary>What a build is for. <see cref="GlobalDefine"/> shows the same facts under their fixed names.</summary>
public sealed record BuildProfile
{
    public static readonly BuildProfile Desktop = new();

    public static readonly BuildProfile Android = new() { IsAndroid = true };

    public static readonly BuildProfile Ios = new() { IsIos = true };

    public bool IsDeveloperBuild { get; init; }

    public bool IsAndroid { get; init; }

    public bool IsIos { get; init; }

    public bool IsEditor { get; init; }

    public bool HasDeviceTesting { get; init; }

    public bool LoadsLocalCatalog { get; init; }

    public bool UsesTestAssets { get; init; }

    public bool UsesOwnAssets { get; init; }

    public bool HasAnalytics { get; init; } = true;

    /// <summary>"lobby" or a machine's code: the program starts there through the quick login, without its first scene.</summary>
    public string QuickStart { get; init; } = "";

    /// <summary>Which of the deployment's hosts the quick login takes, by its place among them.</summary>
    public int QuickLoginServer { get; init; }

    /// <summary>The last number in the address of a server on the local network, for the quick login.</summary>
    public string QuickLoginLastNumber { get; init; } = "191";

    /// <summary>Machines stand upright whatever the server says of them.</summary>
    public bool TurnsMachinesUpright { get; init; }

    public OutsideAccount? StandInAccount { get; init; }

    /// <summary>Addresses that belong to the deployment and not to the code.</summary>
    public Deployment Deployment { get; init; } = new();
}
