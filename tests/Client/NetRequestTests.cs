/*
 * Checks how the client finds its servers, sends requests, retries them and words its errors.
 * Requests run as coroutines that advance only while the simulated client steps its frames, and a
 * TestHost answers them and records what was asked. NetworkConfig, RetryUiManager and
 * CurtainController are static, so a test sets them up first and the order of its steps matters.
 */
using System.Text;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class NetRequestTests : IDisposable
{
    private static readonly Deployment Addresses = new()
    {
        DefaultGatewayHost = "gate",
        InternalTesterLogUrl = "http://tester",
        DefaultAssetRootUrl = "https://assets/",
        AssetTestRootUrl = "https://test/",
    };

    private readonly TestHost _host = new();
    /// <summary>
    /// Not readonly, because one test replaces the run with one of another build.
    /// </summary>
    private ClientRun _run = new(new BuildProfile { IsAndroid = true, Deployment = Addresses });

    public void Dispose()
    {
        _host.Dispose();
        _run.Dispose();
    }

    [Fact]
    public void Roots_follow_the_build_the_settings_file_and_the_allow_list()
    {
        Assert.Equal("https://assets/Android/1.0.0", NetworkConfig.S3Url);
        Assert.Equal("https://gate", NetworkConfig.ClientLogRootUrl);

        NetworkConfig.FetchInputIpData(PlainJson.Read<InputIpData>("""
            {"isForceUpdate": true, "other": [1], "playerServerConfig": {"protocol": "http", "uri": "a", "port": "80", "station": "PP"},
             "playerS3Config": {"protocol": "https", "bucketUri": "b/c", "versionString": "v1"},
             "whiteListSetToDebugServer": true, "whiteListServerConfig": {"protocol": "http", "uri": "a", "port": "80", "isUseRsa": true}}
            """));
        // The asset root is put together from protocol, bucket, platform and version. The unknown
        // member "other" in the settings is skipped.
        Assert.Equal(("http://a:80", "http://a:80", "https://b/c/Android/v1"), (NetworkConfig.RootUrl, NetworkConfig.ClientErrorRootUrl, NetworkConfig.S3Url));
        Assert.True(NetworkConfig.IsForceUpdate && NetworkConfig.IsPpServer && !NetworkConfig.IsUseRsa && !NetworkConfig.IsAllowRemoteJs);

        // Being on the allow list alone does not switch to the listed server's settings; that
        // takes the redirect below. It then brings RSA and drops the station, which the listed
        // server does not name, while the assets stay where they were.
        NetworkConfig.SetIsWhiteList(true);
        Assert.Equal("http://a:80", NetworkConfig.ClientLogRootUrl);
        NetworkConfig.RedirectToWhiteListServer();
        Assert.Equal(("http://tester", "https://b/c/Android/v1"), (NetworkConfig.ClientLogRootUrl, NetworkConfig.S3Url));
        Assert.True(NetworkConfig.IsUseRsa && !NetworkConfig.IsPpServer && !NetworkConfig.IsWhiteListServerDifferent());

        // The old run is disposed before the next begins, since both work on the same static
        // configuration.
        _run.Dispose();
        _run = new ClientRun(new BuildProfile { UsesTestAssets = true, Deployment = Addresses });
        Assert.Equal("https://test/PC/1.0.0", NetworkConfig.S3Url);
    }

    [Fact]
    public void Own_classes_go_to_json_and_back()
    {
        // The number has more digits than a double can hold, so it must be read straight into a
        // decimal. "New" has no member in Sample and is passed over.
        var made = PlainJson.Read<Sample>("""{"Name": "幸", "Coins": 12345678901234567890.5, "Places": [{"Name": "in"}], "Kind": 2, "New": null}""");
        Assert.Equal(("幸", 12345678901234567890.5m, "in", Language.EN), (made.Name, made.Coins, made.Places[0].Name, made.Kind));
        Assert.Equal("""{"Kind":2,"Name":"幸","Coins":12345678901234567890.5,"Places":[{"Kind":0,"Name":"in","Coins":0,"Places":[]}]}""", PlainJson.Write(made));
        Assert.ThrowsAny<System.Text.Json.JsonException>(() => PlainJson.Read<Sample>("[1]"));
        Assert.ThrowsAny<System.Text.Json.JsonException>(() => PlainJson.Read<Sample>("""{"Name": {}}"""));
    }

    /// <summary>
    /// An answer of 404 is an HTTP error but not a network error, and its body is kept like that of
    /// a success.
    /// </summary>
    [Theory]
    [InlineData("/missing", 404, true, false, "gone")]
    [InlineData("/there", 200, false, false, "here")]
    public void A_request_keeps_its_outcome(string path, int status, bool httpError, bool networkError, string body)
    {
        _host.Answer = _ => (status, body);
        var request = new PostRequestHandle(_host.Root, path);
        request.AddHeader("X-A", "1");
        // SetHeader changes a header that was added before. X-B was not, so it is not sent at all.
        request.SetHeader("X-A", "2");
        request.SetHeader("X-B", "3");
        Wait(HttpTool.SendPostRequest(request));
        Assert.Equal((status, httpError, networkError), ((int)request.StatusCode, request.IsHttpError, request.IsNetworkError));
        Assert.Equal(body, Encoding.UTF8.GetString(request.ReceivedData!.Bytes!));
        var asked = Assert.Single(_host.Asked);
        Assert.Equal(("2", "application/x-www-form-urlencoded"), (asked.Headers["X-A"], asked.Headers["Content-Type"]));
        Assert.False(asked.Headers.ContainsKey("X-B"));
    }

    /// <summary>
    /// A malformed root, a port where nobody listens and a scheme other than HTTP must all end as a
    /// network error with a text, not as an exception in the coroutine.
    /// </summary>
    [Theory]
    [InlineData("://", "/x")]
    [InlineData("http://127.0.0.1:1", "/nobody")]
    [InlineData("file:///etc", "/hostname")]
    public void What_cannot_be_reached_is_a_network_error(string root, string path)
    {
        var request = new GetRequestHandle(root, path);
        Wait(HttpTool.SendGetRequest(request));
        Assert.True(request.IsNetworkError);
        Assert.NotEmpty(request.Error!);
        Assert.Null(request.ReceivedData!.Bytes);
    }

    [Fact]
    public void A_file_is_asked_for_until_it_comes_and_the_retry_view_opens_meanwhile()
    {
        NetworkConfig.FetchInputIpData(new InputIpData
        {
            playerServerConfig = new ServerConfigData { protocol = "http", uri = $"127.0.0.1:{_host.Port}" },
            playerS3Config = new S3ConfigData { protocol = "http", bucketUri = $"127.0.0.1:{_host.Port}", versionString = "v" },
        });
        var view = UseRetryView();
        bool isThere = false;
        // The file is answered with 404 until isThere is set, and the flag is read anew on each
        // request.
        _host.Answer = asked => asked.Path == "/Android/v/JsEntry.json" && !isThere ? (404, "") : (200, "data");
        var file = new FileDownloadHandle("/JsEntry.json");
        CoroutineRunner.Run(FileDownloader.WaitDownloadFile(file));
        // The view must still be missing after 9 seconds and open after 11.
        _run.Seconds(9);
        Assert.Null(view());
        _run.Seconds(2);
        Assert.True(view()!.firstView.Active);
        isThere = true;
        _run.Seconds(4);
        Assert.Equal("data", Encoding.UTF8.GetString(file.RequestHandle!.ReceivedData!.Bytes!));
        Assert.False(view()!.firstView.Active);
    }

    [Fact]
    public void The_retry_view_waits_from_the_first_who_tries_and_never_stays_behind()
    {
        var view = UseRetryView();
        var first = new RetryUiInfo("first");
        var second = new RetryUiInfo("second");
        RetryUiManager.StartCountSecondShowNetworkRetryView(first);
        _run.Seconds(5);
        RetryUiManager.StartCountSecondShowNetworkRetryView(second);
        // Starting twice under one name counts once: a single stop for "second" closes the view
        // below.
        RetryUiManager.StartCountSecondShowNetworkRetryView(second);
        RetryUiManager.StopCountSecondShowNetworkRetryView(first);
        // This is 9.5 seconds after the first start and 4.5 after the second. The view opens
        // within the next second, so the count runs on from the first although that one has
        // stopped.
        _run.Seconds(4.5f);
        Assert.Null(view());
        _run.Seconds(1);
        Assert.True(view()!.firstView.Active);

        // Once the login is done, waiting must not open the view, not even for 15 seconds.
        CurtainController.EntireLoginProcessIsDone = true;
        RetryUiManager.StopCountSecondShowNetworkRetryView(second);
        Assert.False(view()!.firstView.Active);
        RetryUiManager.StartCountSecondShowNetworkRetryView(first);
        _run.Seconds(15);
        Assert.False(view()!.firstView.Active);

        // The flag is static, so it is put back, and the waiting then opens the view again.
        CurtainController.EntireLoginProcessIsDone = false;
        RetryUiManager.StartCountSecondShowNetworkRetryView(first);
        _run.Seconds(11);
        Assert.True(view()!.firstView.Active);
    }

    [Fact]
    public void Error_records_carry_the_codes_that_players_see()
    {
        static string Text(Errors errors) => $"{errors.ShortMessage}|{errors.DebugMessage}|{errors.EventMessage}";
        Assert.Equal("CN002||", Text(Errors.LoginFail(null)));
        Assert.Equal("DL_A1|DownloadError 3 x|DownloadError 3 x", Text(Errors.DownloadError("A1", 3, "x")));
        Assert.Equal("SL404|Not Found|SL404_Not Found", Text(Errors.HttpError(404, "Not Found")));
        // The code is joined from its parts: SL200, then 10020, then 5.
        Assert.Equal("SL200100205|CommandMissionCollect 5 m|CommandMissionCollect 5 m", Text(Errors.LobbyError(10020, 5, "m")));
        Assert.Equal("SL20022097", Errors.OrderRecordError(7, "").ShortMessage);
        // The message "m" does not appear in any of the three texts; the event alone adds the
        // request and the machine.
        Assert.Equal("SG-4|SG-4|SG-4 spin G001", Text(Errors.SlotError(-4, "m", "", "spin", "G001")));
        Assert.Same(Errors.DebugTool, Errors.DebugTool);
    }

    /// <summary>
    /// Steps frames until the coroutine reports its end, because a request makes no progress
    /// without them.
    /// </summary>
    private void Wait(IEnumerator<Wait> steps)
    {
        bool over = false;
        CoroutineRunner.Run(steps, () => over = true);
        _run.FramesUntil(() => over);
    }

    /// <summary>
    /// Registers a factory for the view and returns a function instead of the view, since it is
    /// made only when the retry logic first asks for it. Until then the function returns null.
    /// </summary>
    private Func<MsgNetworkAutoRetry?> UseRetryView()
    {
        _run.World.Scenes.Current.Tag = "MainCanvas";
        MsgNetworkAutoRetry? made = null;
        _run.World.Scenes.Register("Msg_Network_Auto_Retry", node => made = new MsgNetworkAutoRetry(node));
        return () => made;
    }

    /// <summary>
    /// Mixes public fields with a property and holds a list of its own type, so reading and writing
    /// cover all three.
    /// </summary>
    public sealed class Sample
    {
        public string Name = "";
        public decimal Coins;
        public List<Sample> Places = [];

        public Language Kind { get; set; }
    }
}
