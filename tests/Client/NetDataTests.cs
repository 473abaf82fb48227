/*
 * Checks how the client takes in data: dictionaries, encrypted pushes, the server's clock, slot
 * lists, server addresses and keys. Most tests hand a record to the NetworkManager made in the
 * constructor and then read what arrived in GameData.Instance or PlayerData.Instance. No socket is
 * opened, since Reply builds finished answers that go straight to the message handlers. The
 * constructor and Dispose run around each test case, so each one gets a client world of its own.
 */
using System.Net;
using System.Security.Cryptography;
using Google.Protobuf;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class NetDataTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly NetworkManager _network;

    public NetDataTests()
    {
        _network = new NetworkManager(_run.NewNode("NetworkManager"));
        // The static hooks that would reach a websocket do nothing here. They are replaced before
        // the first frame runs, so nothing can call the earlier ones.
        NetworkManager.InvokeWebsocketTs = _ => { };
        NetworkManager.PostInvokeWebsocketTs = _ => { };
        _run.Frames();
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_dictionary_comes_back_from_its_two_lists()
    {
        var written = new SerializableDictionary<string, int> { ["a"] = 1, ["b"] = 2, ["c"] = 3 };
        Assert.True(written.Update("b", 5));
        written.OnBeforeSerialize();
        // One value fewer than there are keys: "c" has to come back as 0 instead of failing.
        var read = new SerializableDictionary<string, int> { keys = written.keys, values = written.values[..2] };
        read.OnAfterDeserialize();
        read.RemoveAt(0);
        // Only two entries are left here, so index 3 lies past the end and must be ignored.
        read.RemoveAt(3);
        Assert.Equal(new Dictionary<string, int> { ["b"] = 5, ["c"] = 0 }, read);
    }

    [Fact]
    public void A_controller_that_is_collected_is_released_and_its_failure_ends_nothing()
    {
        using var released = new ManualResetEventSlim();
        // The controller is made on a thread that has ended before the collection, so no stack
        // frame can still hold it. On the test's own thread a leftover reference might keep it
        // alive.
        var maker = new Thread(() => new Controller(released).Init());
        maker.Start();
        maker.Join();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Assert.True(released.IsSet);
    }

    [Fact]
    public void A_builder_begins_without_objects_and_keeps_those_that_it_is_given()
    {
        var builder = new Builder();
        // Construct adds to sceneObjects without creating it, so the base class must provide an
        // empty list from the start.
        builder.Construct([_run.NewNode()]);
        Assert.Equal(1, builder.Count);
    }

    /// <summary>A record that cannot be opened must never read as one of zeros.</summary>
    [Fact]
    public void A_pushed_record_that_cannot_be_opened_changes_nothing()
    {
        using var aes = Aes.Create();
        var login = new Ts.LoginResponse { AESKey = Convert.ToBase64String(aes.Key), AESIV = Convert.ToBase64String(aes.IV) };
        // The login record hands over the key and the IV, so it has to be read before a push
        // encrypted with them can be opened.
        Assert.True(_network.Decrypt(new Ts.Request { Command = Ts.EnumRequestCmd.CommandLogin, Body = login.ToByteString() }, out _));
        var good = Push(new Ts.VipInfo { Lv = 3 });
        // The 32 bytes in front stay, but only 15 of the cipher text, one less than an AES block,
        // so it cannot be decrypted.
        var spoilt = new Ts.Request(good) { Body = ByteString.CopyFrom([.. good.Body.Take(32 + 15)]) };
        var empty = new Ts.Request(good) { Body = ByteString.Empty };
        // The multiplier stands behind the two bad records to show that they do not stop the list.
        // The listener then checks that it is in place before the carrier itself is announced.
        var carrier = new Ts.GetFreeCoinResult { PopList = { good, spoilt, empty, Push(new Ts.Multiplier { Mul = 7 }) } };
        bool carrierCame = false;
        _network.AddEventListener(Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, _ => carrierCame = GameData.Instance.mulitplier!.Mul == 7);
        _network.OnMessage(Reply(Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, carrier));
        Assert.True(carrierCame);
        Assert.Equal(3u, PlayerData.Instance.vipInfo!.Lv);

        Ts.Request Push(IMessage record) => new()
        {
            Command = record is Ts.VipInfo ? Ts.EnumRequestCmd.CommandSendVipInfo : Ts.EnumRequestCmd.CommandSendMultiplier,
            Body = ByteString.CopyFrom([.. new byte[aes.Key.Length], .. aes.EncryptCbc(record.ToByteArray(), aes.IV)]),
        };
    }

    /// <summary>The server's midnight is at 04:00 UTC.</summary>
    [Theory]
    [InlineData("2024-05-01T03:59:50Z", "2024-05-01T00:00:10-04:00", 1)]
    [InlineData("2024-05-01T00:00:10-04:00", "2024-05-02T23:00:00-04:00", 0)]
    [InlineData("2024-05-01T12:00:00Z", "2024-05-01T20:00:01+08:00", 0)]
    public void The_servers_day_turns_with_its_own_clock(string before, string after, int turns)
    {
        int turned = 0;
        _network.OnServerNextDay += () => turned++;
        // The clock starts at 0, and the jump from there to the first real time must not count as
        // a new day. The first case then goes from 03:59:50 to 04:00:10 UTC and turns once; the
        // last moves by a single second.
        Assert.Equal(0, _network.ServerTimestamp);
        _network.ServerTimestamp = NetworkManager.ParseRemainingTimeSecondsTZ(before);
        _network.ServerTimestamp = NetworkManager.ParseRemainingTimeSecondsTZ(after);
        Assert.Equal(turns, turned);
        Assert.Equal(_network.ServerNextDayTimeStamp - 1, _network.DayEndUnix);
        Assert.Equal(4 * 3600, _network.ServerNextDayTimeStamp % 86400);
        long start = _network.ServerTimestamp;
        _run.Seconds(5);
        // Between messages the clock runs on with the frames.
        Assert.Equal(start + 5, _network.ServerTimestamp);
    }

    [Fact]
    public void The_slot_list_becomes_games_in_the_lobbys_order()
    {
        var list = new Ss.SlotSetList();
        list.List.AddRange([Slot(5, 30, 0), Slot(6, 10, 50), Slot(7, 20, 0), Slot(8, 40, 0, Ss.EnumSlotMarkType.SlotMarkComingSoon), Slot(9, 50, 0)]);
        list.List[4].BigWin = "";
        _network.InvokeEventListeners(Reply(Ts.EnumRequestCmd.CommandSendSlotSetList, list));
        list.List.RemoveAt(4);
        _network.InvokeEventListeners(Reply(Ts.EnumRequestCmd.CommandSendSlotSetList, list));
        // The games stand by SortID, where 10, 20, 30 and 40 belong to 6, 7, 5 and 8.
        Assert.Equal([6, 7, 5, 8], PlayerData.Instance.SortedGameIdList);

        var games = GameData.Instance.GetGameLevelDataManager();
        games.OpneGameLevelData();
        PlayerData.Instance.LvNum = 10;
        // Game 8 is left out because it is only announced, while game 6 stays although it needs
        // level 50.
        Assert.Equal([6, 7, 5], games.OpenGameIDList());
        // Neighbours have to be playable at level 10, and the search wraps around. Before index 1
        // comes game 6, which is locked, then 8, which is not open, so the result is 5. After
        // index 2 it passes 6 again and finds 7.
        Assert.Equal((5, 5, 7), (games.GetNextGameLevelData(1).GameID, games.GetPreviousGameLevelData(1).GameID, games.GetNextGameLevelData(2).GameID));
        var game = games.GetGameLevelDataByGameID(7).Single();
        Assert.Equal((1, 25m), (game.machineIndex, game.MiniBet));
        // The gap in "[100,,300]" is dropped, and below 4999.6 is rounded to 5000.
        Assert.Equal([100, 300], game.listJpUnlockBet);
        Assert.Equal([1000, 5000], game.listJpValues);

        GameData.Instance.GetFixedMapDataManager().SetMap(new Ss.FixedMap { Map = { [21001] = Value("20"), [21002] = Value("20"), [21003] = Value("2"), [21004] = Value("100") } });
        Assert.Equal(
            [new GameData.GAME_JP_RUN_DATA(1000, 1100, 1200, 10, 10), new GameData.GAME_JP_RUN_DATA(5000, 5500, 6000, 10, 10)],
            GameData.Instance.CalculateGameJpRunDataWithGameId(7));

        static Ss.Fixed Value(string text) => new() { Value = text };

        static Ss.SlotSet Slot(int id, int sort, int level, Ss.EnumSlotMarkType mark = Ss.EnumSlotMarkType.SlotMarkNone) => new()
        {
            ID = id,
            SortID = sort,
            UnlockLV = level,
            Mark = (int)mark,
            MiniBet = 25,
            BigWin = "[10,20,30,40]",
            BigWinTime = "1,2,3,4",
            JpUnlockBet = "[100,,300]",
            JPPay = """{"JP":[1000,4999.6]}""",
        };
    }

    /// <summary>
    /// A plain address gets http and port 4000 unless it names a port, and a third part is ignored.
    /// A name with "kavora" in it leads to the default gateway by https, keeping a port only if one
    /// was typed.
    /// </summary>
    [Theory]
    [InlineData("10.0.0.7", "http://10.0.0.7:4000")]
    [InlineData("10.0.0.7:9000:1", "http://10.0.0.7:9000")]
    [InlineData("play.kavora:443", "https://gate:443")]
    [InlineData("kavora", "https://gate")]
    public void The_server_picker_knows_the_release_gateway_by_name(string typed, string root)
    {
        App.Begin(_run.World, new BuildProfile { Deployment = new Deployment { DefaultGatewayHost = "gate", TestServers = [new TestServer("preset", "PP")] } });
        var canvas = _run.World.NewCanvas("picker", _run.World.Scenes.Current);
        var picker = new InputIps(new Node(canvas, "Canvas_InputIP")).Build();
        canvas.Attach();
        picker.Init();
        // The toggle fills in the address and chooses the station. The station PP stays chosen
        // when the address is typed over.
        picker.m_ToggleList[0].Invoke();
        Assert.Equal("preset", picker.m_Input.Text);
        picker.m_Input.Text = typed;
        picker.Apply();
        Assert.Equal((root, "PP"), (NetworkConfig.RootUrl, NetworkConfig.Station));
    }

    [Fact]
    public void A_public_key_travels_as_text_that_others_read()
    {
        using var made = Kavora.Client.RSA.Generate();
        string pem = made.ExportPublicKeyPEM();
        using var read = System.Security.Cryptography.RSA.Create();
        read.ImportFromPem(pem);
        Assert.Equal(read.ExportSubjectPublicKeyInfoPem(), pem);
        Assert.True(made.Decrypt(Kavora.Client.RSA.FromPEM(pem).Encrypt(new byte[245])!, out byte[]? back));
        Assert.Equal(new byte[245], back);
        // 245 bytes are the most that this key takes in one piece; one more gives null instead of
        // an exception.
        Assert.Null(made.Encrypt(new byte[246]));
    }

    internal static RequestResultInfo Reply(Ts.EnumRequestCmd command, IMessage record) =>
        new(null, 0, (int)command, HttpStatusCode.OK, new ArrayBuffer(record.ToByteArray()));

    private sealed class Builder : IBaseBuilder
    {
        public int Count => sceneObjects.Count;

        public override void Construct(List<Node> objects) => sceneObjects.AddRange(objects);
    }

    private sealed class Controller(ManualResetEventSlim released) : IBaseController
    {
        public override void Init() => released.Reset();

        public override void Update()
        {
        }

        public override void Release()
        {
            // The event is set before the throw, so the test sees that the release was reached. An
            // exception that escaped a finalizer would end the whole process, so the base class
            // has to catch it.
            released.Set();
            throw new InvalidOperationException("nothing to release");
        }
    }
}
