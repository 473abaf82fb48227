/*
 * Checks what ActionRecordCenter sends, by reading the requests that a local TestHost received.
 * The constructor points the client at that host, whose port is known only once it exists. Each
 * test makes its calls, lets the client's time run with _run.Seconds and then parses the bodies in
 * _host.Asked. xUnit makes a new instance for each test, and the shared "client" collection keeps
 * these classes from running side by side over the client's static state.
 */
using System.Text.Json;
using Kavora.Client;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class AppRecordTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly TestHost _host = new();

    public AppRecordTests() =>
        NetworkConfig.SetServerUrl(new ServerConfigData { protocol = "http", uri = "127.0.0.1", port = _host.Port.ToString(System.Globalization.CultureInfo.InvariantCulture) });

    public void Dispose()
    {
        _host.Dispose();
        _run.Dispose();
    }

    [Fact]
    public void A_record_tells_who_and_what_and_is_repeated_three_times()
    {
        // The failing answer is what brings on the repeats: one request is there after 2.5 seconds
        // and four after 32.5, the first and three more.
        _host.Answer = _ => (500, "");
        PlayerData.Instance.SerialNumber = 77;
        // This call must lead to no request: the first one that arrives carries ClassType 12, from
        // the call below.
        ActionRecordCenter.SendRecord(1, 10, "never sent");
        ActionRecordCenter.SendRecord(12, 0, "LobbyScene", "retry");
        _run.Seconds(2.5f);
        Assert.Single(_host.Asked);
        _run.Seconds(30);
        Assert.Equal(4, _host.Asked.Count);

        var asked = _host.Asked.First();
        var record = Ts.ClientActionRecord.Parser.ParseFrom(asked.Body);
        Assert.Equal("/clientlog", asked.Path);
        Assert.Equal("ClientActionLogBeforeLogin", asked.Headers["X-Request-Dest"]);
        Assert.False(asked.Headers.ContainsKey("Content-Type"));
        Assert.Equal("testdevice", Ts.LoginRequest.Parser.ParseFrom(Convert.FromBase64String(asked.Headers["X-Login-Request"])).ClientID);
        Assert.Equal(("testdevice", "77", 12u, 0u), (record.DeviceID, record.PlayerSN, record.ClassType, record.ActionType));
        Assert.Equal(["arg1", "arg2", "arg3", "arg5"], record.MapData.Keys.Order());
        Assert.Equal(("retry", ""), (record.MapData["arg2"], record.MapData["arg3"]));
        Assert.EndsWith("0000", record.MapData["arg5"]);
    }

    [Fact]
    public void The_login_is_timed_until_it_ends()
    {
        _run.Seconds(5);
        ActionRecordCenter.OnAppLaunch();
        ActionRecordCenter.OnAppLaunch();
        ActionRecordCenter.LoginStart();
        // Set before time runs on, so that the fourth record can carry it as its arg2, 0.25.
        ActionRecordCenter.mLoginProgress = .25;
        _run.Seconds(15);
        ActionRecordCenter.LoginEnd();
        _run.Seconds(20);
        // Sorting by arg5 makes the comparison independent of the order of arrival. Records with
        // equal arg5 stay in the order in which they arrived, because OrderBy is stable.
        var records = _host.Asked.Select(asked => Ts.ClientActionRecord.Parser.ParseFrom(asked.Body)).OrderBy(record => record.MapData["arg5"]).ToList();
        Assert.Equal(["1", "1", "0", "10", "10015", "20"], records.Select(record => record.MapData["arg1"]));
        Assert.Equal([0u, 0u, 0u, 2u, 0u, 2u], records.Select(record => record.AlertType));
        Assert.Equal("0.25", records[3].MapData["arg2"]);
    }

    [Fact]
    public void A_screen_that_stays_is_reported_once()
    {
        var stays = _run.NewNode();
        var goes = _run.NewNode();
        ActionRecordCenter.CurtainTrace = 5;
        ActionRecordCenter.CloseCheck(stays, "curtain", 1);
        // Watching the same node under the same name twice still gives one record. The node called
        // goes is destroyed before any time passes and gives none.
        ActionRecordCenter.CloseCheck(stays, "curtain", 1);
        ActionRecordCenter.CloseCheck(goes, "stamp", 0);
        goes.Destroy();
        _run.Seconds(10);
        var record = Ts.ClientActionRecord.Parser.ParseFrom(Assert.Single(_host.Asked).Body);
        Assert.Equal((99u, 3u, 1u, "curtain", "5"), (record.ClassType, record.ActionType, record.AlertType, record.MapData["arg1"], record.MapData["arg2"]));
    }

    [Fact]
    public void An_error_report_holds_all_its_members_and_is_sent_once()
    {
        // The host fails here as it does for the action records, but 30 seconds bring no second
        // request: an error report gets a single try.
        _host.Answer = _ => (500, "");
        ActionRecordCenter.SendErrorMessageToServer((ClientErrorModuleEnum)200, ClientErrorSubModEnum.OnMessageError, null, -1, 0, "it \"broke\" 壞了");
        _run.Seconds(30);
        var asked = Assert.Single(_host.Asked);
        Assert.Equal("application/json", asked.Headers["Content-Type"]);
        using var json = JsonDocument.Parse(asked.Body);
        // EnumerateObject follows the order of the text, so this pins the order of the members as
        // well as their names.
        Assert.Equal(
            "device_model device_os app_platform app_version ip_address country language clientid device_id playersn third_platform third_open_id module submod api status retry error arg_s1 arg_s2 arg_n1 arg_n2",
            string.Join(' ', json.RootElement.EnumerateObject().Select(member => member.Name)));
        Assert.Equal("200", json.RootElement.GetProperty("module").GetString());
        // A scene suffix is added to the message, and its quotes and Chinese characters survive
        // the way through JSON.
        Assert.Equal("it \"broke\" 壞了, scene: ", json.RootElement.GetProperty("error").GetString());
        Assert.Equal("", json.RootElement.GetProperty("api").GetString());
    }
}
