using System.Text.Json;

namespace Kavora.Cluster;

/// <summary>Serves the baked content as <c>/{platform}/{version}/{file}</c>, with start-up settings that lead back here.</summary>
internal sealed class AssetHost : IService
{
    const string SettingsFile = "InputIpData.json";
    const string Version = "local";

    readonly string m_root;
    readonly bool m_useRsa;

    public AssetHost(string contentDir, bool useRsa)
    {
        m_root = Path.GetFullPath(contentDir) + Path.DirectorySeparatorChar;
        m_useRsa = useRsa;
    }

    /// <summary>Known once the front door is open.</summary>
    public Uri? Address { get; set; }

    public bool Owns(Call call) => call.Method == "GET";

    public Answer Serve(Call call)
    {
        var parts = call.Path.Split('/', 4);
        if (parts.Length < 4)
        {
            return Answer.NotFound;
        }

        if (parts[3] == SettingsFile)
        {
            return Answer.Json(Settings());
        }

        var file = Path.GetFullPath(Path.Combine(m_root, parts[3]));
        return file.StartsWith(m_root, StringComparison.Ordinal) && File.Exists(file)
            ? Answer.Of(File.ReadAllBytes(file))
            : Answer.NotFound;
    }

    public Answer Refuse(Cs.EnumErrorCode code, string reason) => Answer.NotFound;

    string Settings()
    {
        var server = new { protocol = "http", uri = Address!.Host, port = $"{Address.Port}", station = "", isUseRsa = m_useRsa };
        var noServer = new { protocol = "", uri = "", port = "", station = "", isUseRsa = false };
        return JsonSerializer.Serialize(new
        {
            isForceUpdate = false,
            isSuggestUpdate = false,
            isAllowRemoteJs = File.Exists(Path.Combine(m_root, "JsEntry.json")),
            isAllowRemoteCs = false,
            playerServerConfig = server,
            playerS3Config = new { protocol = "http", bucketUri = Address.Authority, versionString = Version },
            whiteListSetToDebugServer = false,
            whiteListSetToDebugS3 = false,
            whiteListServerConfig = noServer,
            whiteListS3Config = new { protocol = "", bucketUri = "", versionString = "" },
        });
    }
}
