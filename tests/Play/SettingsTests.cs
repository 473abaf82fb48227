/*
 * Starts the real program with settings files and checks what reaches the player, the log and the
 * servers. Each test has a temporary folder that holds settings.json, the data folder and whatever
 * keys or patches it makes. Tour writes the settings as JSON and plays steps; Holds does the same
 * and demands that the run ends well. Runs within one test share the data folder, so a later run
 * meets what an earlier one left there.
 */
using System.Text.Json;
using Kavora.Bake;
using Kavora.Cluster;

namespace Kavora.Tests.Play;

/// <summary>What the real program reaches with a settings file.</summary>
public sealed class SettingsTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("settings").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Theory]
    [InlineData("""{"Server": {}}""", "'Server'")]
    [InlineData("""{"Servers": {"Patch": "none.bytes"}}""", "there is no patch file")]
    [InlineData("""{"Client": {"Deployment": {"PingHost": "a"}}}""", "the client's settings: The JSON property 'PingHost'")]
    [InlineData("""{"Client": {"IsDeveloperBuild": "yes"}}""", "$.IsDeveloperBuild")]
    public async Task A_wrong_file_says_what_is_wrong(string settings, string told)
    {
        // The text is written as it stands and not serialized, because wrong names and types are
        // the point of these cases.
        var run = await ProgramRun.Of("--headless", "--data", In("data"), "--settings", Write("settings.json", settings));
        Assert.NotEqual(0, run.ExitCode);
        Assert.Contains(told, run.Errors);
        // \"   at \" is how a .NET stack trace begins its lines; the player should get the message
        // without one.
        Assert.DoesNotContain("   at ", run.Errors);
    }

    [Fact]
    public async Task A_signed_patch_changes_the_game_also_from_the_cache_and_a_strangers_is_left_out()
    {
        using var maker = new Signer(In("maker.key"));
        using var stranger = new Signer(In("stranger.key"));
        // The patch gives one button a new text. A step that presses \"not today\" can only
        // succeed if the patch is in force, and \"later\" only if it is not.
        string patch = maker.WritePatch(Write("fix.js", "exports.Text = (key, text) => key === 'signin_update_later' ? 'NOT TODAY' : text;"));
        // Only the key that the client trusts changes between the runs. The patch stays the
        // maker's, so trusting the stranger makes its signature the wrong one.
        object Trusting(Signer signer) => new
        {
            Client = new { Deployment = new { PatchPublicKey = signer.PublicKey } },
            Servers = new { Patch = Path.GetFileName(patch), SuggestsUpdate = true },
        };

        await Holds(Trusting(maker), "start\npress not today\nsign-in");
        // The same run again on the same data folder: the patch now has to work from what the
        // first run stored.
        await Holds(Trusting(maker), "start\npress not today\nsign-in");
        var refused = await Tour(Trusting(stranger), "start\npress later\nsign-in");
        Assert.Contains("\"step\":\"sign-in\",\"ok\":true", refused.Output);
        // Exactly one line in the servers' log may report the refusal, so the two good runs before
        // must not have caused any.
        Assert.Single(File.ReadLines(In("data/servers/servers.log")), line => line.Contains("BundleCs.bytes is refused"));
    }

    [Fact]
    public async Task A_patch_keeps_a_machine_shut()
    {
        using var maker = new Signer(In("maker.key"));
        // The script can only take permission away: it answers false for game 1 and passes on the
        // given answer for the others.
        string patch = maker.WritePatch(Write("fix.js", "exports.MayEnter = (game, mayEnter) => mayEnter && game !== 1;"));
        var settings = new { Client = new { Deployment = new { PatchPublicKey = maker.PublicKey } }, Servers = new { Patch = Path.GetFileName(patch) } };
        // Goes through Tour and not Holds because the last step is meant to fail. Entering and
        // leaving TEST first shows that other machines stay open under the same patch.
        var run = await Tour(settings, "sign-in\nenter TEST\nleave\nenter G001");
        Assert.Contains("\"step\":\"leave\",\"ok\":true", run.Output);
        Assert.Contains("\"step\":\"enter G001\",\"ok\":false", run.Output);
    }

    [Fact]
    public async Task A_listed_device_uploads_its_log_and_its_sign_in_is_attributed()
    {
        // Everybody puts this device on the testers' list without its id being known. The wait at
        // the end gives the upload time to arrive before the storage is read.
        await Holds(new { Servers = new { Testers = new[] { ServerSettings.Everybody } } }, "sign-in\npress testers\npress upload log\nwait 1");
        Assert.Contains("[Login] version", File.ReadAllText(Assert.Single(Directory.GetFiles(In("data/servers/storage"), "*", SearchOption.AllDirectories))));
        Assert.Contains("attribution af_login", File.ReadAllText(In("data/servers/servers.log")));
    }

    /// <summary>
    /// The second press, after five seconds, finds its button only if the notice is still there; a
    /// missing button would fail the tour.
    /// </summary>
    [Fact]
    public Task A_forced_update_keeps_its_notice() => Holds(new { Servers = new { ForcesUpdate = true } }, "start\npress update\nwait 5\npress update");

    [Fact]
    public async Task Another_server_that_asks_for_RSA_lets_in_who_has_its_key()
    {
        // A second cluster runs in the test's own process with its own data folder. It is disposed
        // when the method ends, before Dispose deletes the folder around it.
        await using var other = LocalCluster.Start(new ClusterOptions
        {
            DataDir = In("other"),
            ContentDir = Path.Combine(SourceTree.Root, "out", "content"),
            TablesDir = Path.Combine(SourceTree.Root, "data"),
            Settings = new ServerSettings { UseRsa = true },
        });
        // Without a proxy the request goes straight to the cluster, whatever the machine's
        // settings for proxies are.
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        string key = await http.GetStringAsync(new Uri(other.Gateway, "gateway-key.pem"));
        // The client can only encrypt for this server with the key just fetched, so the steps hold
        // only if that key is taken from the settings and used.
        await Holds(new { Client = new { Deployment = new { GatewayPublicKey = key } } }, "sign-in\nenter G001\nspin", "--server", other.Gateway.AbsoluteUri);
    }

    private string In(string name) => Path.Combine(_folder, name);

    private string Write(string name, string text)
    {
        File.WriteAllText(In(name), text);
        return In(name);
    }

    /// <summary>
    /// The anonymous objects become JSON with their property names unchanged, so those names must
    /// be the keys the program knows. Each call overwrites settings.json.
    /// </summary>
    private Task<ProgramRun> Tour(object settings, string steps, params string[] words) =>
        ProgramRun.Tour(steps, ["--data", In("data"), "--settings", Write("settings.json", JsonSerializer.Serialize(settings)), .. words]);

    /// <summary>
    /// The assertion carries the program's output and errors as its message, so a failed run shows
    /// which step broke and not just a wrong exit code.
    /// </summary>
    private async Task Holds(object settings, string steps, params string[] words)
    {
        var run = await Tour(settings, steps, words);
        Assert.True(run.ExitCode == 0, run.Output + run.Errors);
    }
}
