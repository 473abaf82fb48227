/*
 * Answers GET calls with built-in pages, generated settings, an optional patch or files below the
 * content folder. Serve tries them in that order, so a generated answer hides a file of the same
 * name on the disk. The settings name this host's own address for both server and content, which
 * brings clients back here.
 */
using System.Security.Cryptography;
using System.Text.Json;

namespace Kavora.Cluster;

/// <summary>Serves the baked content as <c>/{platform}/{version}/{file}</c>, with start-up settings that lead back here.</summary>
internal sealed class AssetHost : IService
{
    private const string PatchEntry = "CsEntry.json";
    private const string SettingsFile = "InputIpData.json";
    private const string Version = "local";

    private readonly string _root;
    private readonly Uri _address;
    private readonly ServerSettings _settings;
    private readonly byte[]? _patch;

    public AssetHost(string contentDir, ServerSettings settings, Uri address)
    {
        // The separator at the end matters to the prefix test in Serve: without it a neighbour
        // such as /data/content-old would pass for /data/content.
        _root = Path.GetFullPath(contentDir) + Path.DirectorySeparatorChar;
        _settings = settings;
        _address = address;
        // Read once, so a changed patch file is served only after a restart.
        _patch = settings.Patch is { } patch ? File.ReadAllBytes(patch) : null;
    }

    /// <summary>
    /// Claims a GET for any path, including those that other services own, such as /timestamp.
    /// </summary>
    public bool Owns(Call call) => call.Method == "GET";

    public Answer Serve(Call call)
    {
        if (Pages.Find(call.Path) is { } page)
        {
            return Answer.Page(page);
        }

        // At most four parts, so folders stay within the last: /android/local/a/b.txt gives an
        // empty part, android, local and a/b.txt. Platform and version are not looked at.
        string[] parts = call.Path.Split('/', 4);
        if (parts.Length < 4)
        {
            return Answer.NotFound;
        }

        if (parts[3] == SettingsFile)
        {
            return Answer.Json(Settings());
        }

        if (Patch(parts[3]) is { } patch)
        {
            return patch;
        }

        // GetFullPath resolves any ".." first, so the prefix test sees where the path really
        // leads; a path outside the root gets the same 404 as a missing file.
        string file = Path.GetFullPath(Path.Combine(_root, parts[3]));
        return file.StartsWith(_root, StringComparison.Ordinal) && File.Exists(file)
            ? Answer.OfFile(file)
            : Answer.NotFound;
    }

    /// <summary>
    /// The code and reason are dropped, as callers here expect files and not error records.
    /// </summary>
    public Answer Refuse(Cs.EnumErrorCode code, string reason) => Answer.NotFound;

    /// <summary>The patch file under the name that its hash gives it, and the entry that names it.</summary>
    private Answer? Patch(string file)
    {
        // Without a patch both names fall through to the content folder.
        if (_patch is null)
        {
            return null;
        }

        // The name follows the content: a hash of ab12... is served as BundleCs_ab12....bytes, and
        // a different patch gets a different name. Any other hash in the name finds no patch.
        string hash = Convert.ToHexStringLower(SHA1.HashData(_patch));
        return file == PatchEntry ? Answer.Json(JsonSerializer.Serialize(new { Version = 1, Hash = hash }))
            : file == $"BundleCs_{hash}.bytes" ? Answer.Of(_patch)
            : null;
    }

    private string Settings()
    {
        var server = new { protocol = "http", uri = _address.Host, port = $"{_address.Port}", station = "", isUseRsa = _settings.UseRsa };
        // Empty fields fill the white list's server entry, as both of its switches are off.
        var noServer = new { protocol = "", uri = "", port = "", station = "", isUseRsa = false };
        return JsonSerializer.Serialize(new
        {
            isForceUpdate = _settings.ForcesUpdate,
            isSuggestUpdate = _settings.SuggestsUpdate,

            // With remote scripts allowed, clients insist on both lists.
            isAllowRemoteJs = File.Exists(Path.Combine(_root, "JsEntry.json")) && File.Exists(Path.Combine(_root, PatchEntry)),
            isAllowRemoteCs = _patch is not null,
            playerServerConfig = server,
            playerS3Config = new { protocol = "http", bucketUri = _address.Authority, versionString = Version },
            whiteListSetToDebugServer = false,
            whiteListSetToDebugS3 = false,
            whiteListServerConfig = noServer,
            whiteListS3Config = new { protocol = "", bucketUri = "", versionString = "" },
        });
    }
}
