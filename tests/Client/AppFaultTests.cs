/*
 * Starts the client against local servers that fail on purpose and checks that it still reaches
 * the lobby. A test lays its faults or swaps files before Start, lets frames pass until the client
 * shows what the test waits for, puts things right where needed, and goes on to ReachLobby and a
 * look at the outcome. AppRun holds the servers and the client, and each test has its own. The
 * storage test starts no client and sends its requests straight to the gateway.
 */
using System.Text;
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;
using Kavora.Protocol;

namespace Kavora.Tests.Client;

/// <summary>The asset host fails in every way; the client says so, runs nothing unchecked and goes on by itself.</summary>
[Collection("client")]
public sealed class AppFaultTests : IDisposable
{
    private readonly AppRun _run = new();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("/PC/1.0.0/InputIpData.json")]
    [InlineData("/is_white_list")]
    [InlineData("/PC/local/JsEntry.json")]
    [InlineData("/PC/local/bundlejs_")]
    [InlineData("/PC/local/catalog_main.hash")]
    [InlineData("/PC/local/catalog_main.json")]
    [InlineData("/PC/local/lobby_")]
    [InlineData("/PC/local/Language.txt")]
    public void It_goes_on_when_the_host_is_back(string path)
    {
        // Garbage for Language.txt is left out here; the next test has it.
        string[] faults = path.EndsWith("Language.txt", StringComparison.Ordinal) ? [Faults.Down, Faults.CutOff, Faults.Refused] : [Faults.Down, Faults.CutOff, Faults.Garbage, Faults.Refused];
        foreach (string fault in faults)
        {
            _run.Servers.Now.Faults.On(fault, path, 2);
        }

        _run.Start();
        // The white list is the one path whose failure is not awaited as a visible retry; for it
        // only the way to the lobby is checked.
        if (path != "/is_white_list")
        {
            _run.Client.FramesUntil(() => _run.SaysThatItRetries);
        }

        _run.ReachLobby();
        Assert.False(_run.SaysThatItRetries);
        Assert.DoesNotContain(_run.Client.Log, entry => entry.Kind == LogKind.Exception);
    }

    [Fact]
    public void The_player_is_told_when_what_arrives_cannot_be_read()
    {
        _run.Servers.Now.Faults.On(Faults.Garbage, "/PC/local/JsEntry.json", 6);
        _run.Servers.Now.Faults.On(Faults.Garbage, "/PC/local/Language.txt", 1);
        _run.Start();
        _run.Client.FramesUntil(() => _run.SaysThatItRetries);
        _run.ReachLobby();
        Assert.False(_run.SaysThatItRetries);
        Assert.True(LanguageManager.ContainKey("loading_loading"));
    }

    [Fact]
    public void A_disk_that_takes_nothing_small_holds_nobody_up()
    {
        // A folder that bears the name of a file blocks the writing of that file, without any
        // change of rights.
        foreach (string name in (string[])["settings.json.new", "keys.json.new"])
        {
            Directory.CreateDirectory(Path.Combine(_run.Client.Folder, name));
        }

        // The other way round: a file where the catalog folder should be.
        File.WriteAllText(Path.Combine(_run.Client.Folder, ContentDelivery.CatalogFolder), "in the way");
        _run.Start();
        _run.ReachLobby();
    }

    [Fact]
    public void Without_leave_for_scripts_from_outside_those_of_the_program_run()
    {
        string entry = Path.Combine(_run.Servers.Content, "JsEntry.json");
        string scripts = Directory.GetFiles(_run.Servers.Content, "bundlejs_*.zip").Single();
        File.Delete(entry);
        _run.Start();
        Button? again = null;
        _run.Client.FramesUntil(() => (again = GameTool.FindPopupCanvas()!.FindAll<Button>(false).Find(button => button.Name == "Button_Ok")) is not null);
        // The first try ends in the button. The program's own bundle has to be there before it is
        // pressed, as pressing starts the next try.
        File.Copy(scripts, Path.Combine(_run.Client.Folder, "bundlejs.zip"));
        again!.Invoke();
        _run.ReachLobby();
        Assert.DoesNotContain(_run.Asked, path => path is "CsEntry.json" or "JsEntry.json" or "bundlejs");
    }

    [Fact]
    public void Scripts_that_fail_at_once_end_in_a_way_to_start_over()
    {
        // Read before Offer brings in the failing bundle, since these bytes are offered again
        // below.
        byte[] good = File.ReadAllBytes(Directory.GetFiles(_run.Servers.Content, "bundlejs_*.zip").Single());
        _run.Servers.Offer("bundlejs_{0}.zip", "JsEntry.json", AppServers.Zip([("modules.js", Encoding.UTF8.GetBytes("throw new Error('a bad day');"))]));
        _run.Start();
        Button? again = null;
        _run.Client.FramesUntil(() => (again = GameTool.FindPopupCanvas()?.FindAll<Button>(false).Find(button => button.Name == "Button_Ok")) is not null);
        _run.Servers.Offer("bundlejs_{0}.zip", "JsEntry.json", good);
        again!.Invoke();
        _run.ReachLobby();
    }

    [Fact]
    public void Scripts_run_only_when_they_are_what_the_host_named_and_have_a_bearable_size()
    {
        File.Copy(Directory.GetFiles(_run.Servers.Content, "bundlejs_*.zip").Single(), Path.Combine(_run.Client.Folder, "bundlejs.zip"));
        byte[] wrong = Encoding.UTF8.GetBytes("exports.x = 1; throw new Error('never');");
        // 65 << 20 is 65 MiB of zeros, which zip to very little: the bundle is small to fetch and
        // too big only when unpacked.
        byte[] bomb = AppServers.Zip([("modules.js", wrong), ("big.js", new byte[65 << 20])]);
        _run.Servers.Offer("bundlejs_{0}.zip", "JsEntry.json", bomb);
        string named = Path.Combine(_run.Servers.Content, $"bundlejs_{AppServers.Hash(bomb)}.zip");
        // The name carries the hash of one bundle while the file holds another, so the client has
        // to notice the mismatch and try again without running modules.js.
        File.WriteAllBytes(named, AppServers.Zip([("modules.js", wrong)]));
        _run.Start();
        _run.Client.FramesUntil(() => _run.SaysThatItRetries);
        Assert.False(HotfixManager.ContainsJs("modules.js"));

        // The named file will not get better, so the program's own scripts take its place.
        File.WriteAllBytes(named, bomb);
        _run.ReachLobby();
        // Now the hash fits and the size does not, and a single refusal is enough to turn to the
        // copy in the client's folder.
        Assert.Single(_run.Servers.Log.Split('\n'), line => line.Contains("bundlejs.zip is refused"));
    }

    [Theory]
    [InlineData("maker.key", false)]
    [InlineData("stranger.key", true)]
    public void With_a_key_for_scripts_only_the_makers_are_taken(string signedWith, bool isRefused)
    {
        using var maker = new Kavora.Bake.Signer(Path.Combine(_run.Servers.Folder, "maker.key"));
        using var signer = new Kavora.Bake.Signer(Path.Combine(_run.Servers.Folder, signedWith));
        string builtin = Directory.CreateDirectory(Path.Combine(_run.Servers.Folder, "builtin")).FullName;
        Kavora.Bake.ScriptBundle.Write(new Kavora.Bake.Sources(SourceTree.Root), _run.Servers.Content, signer);
        File.Copy(Path.Combine(builtin, "bundlejs.zip"), Path.Combine(_run.Client.Folder, "bundlejs.zip"));
        // The client gets the maker's public key whoever signed. The space between the last two
        // braces is needed, because two together would be read as the end of an inserted value.
        _run.Start($$"""{"Deployment": {"ScriptPublicKey": "{{maker.PublicKey}}"} }""");
        _run.ReachLobby();
        Assert.Equal(isRefused, _run.Servers.Log.Contains("bundlejs.zip is refused"));
    }

    [Fact]
    public void An_analytics_service_that_is_missing_holds_nobody_up()
    {
        _run.Start("""{"HasAnalytics": false}""");
        _run.ReachLobby();
        Assert.False(Analytics.IsCollectionEnabled);
        Assert.Contains("Missing", Assert.Single(_run.Client.Errors));
    }

    [Theory]
    [InlineData("/testers/a/SetRng.json", true, 200)]
    [InlineData("/testers/a/SetRng.json", false, 401)]
    [InlineData("/testers/a//SetRng.json", true, 400)]
    public void The_storage_takes_only_signed_objects_with_a_proper_key(string path, bool knowsSecret, int status)
    {
        var servers = _run.Servers.Now;
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        // Signed over the same single byte that is sent, since the signature covers method, path
        // and body. The third case is signed with the right secret and still gets 400, for the
        // empty name between its slashes.
        http.DefaultRequestHeaders.Add(StorageSignature.Header, StorageSignature.Of(knowsSecret ? servers.StorageKey : "a guess", "PUT", path, [7]));
        using var request = new HttpRequestMessage(HttpMethod.Put, new Uri(servers.Gateway, path)) { Content = new ByteArrayContent([7]) };
        using var reply = http.Send(request);
        Assert.Equal(status, (int)reply.StatusCode);
    }
}
