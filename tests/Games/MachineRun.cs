using System.Globalization;
using System.Text.Json;
using Google.Protobuf;
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;
using Kavora.Play;
using Kavora.Tests.Client;
using Kavora.Tests.Cluster;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Tests.Games;

/// <summary>
/// A machine's scene on a world without a window, played by a player who presses what carries a round on, against the real game server.
/// </summary>
public sealed class MachineRun : IDisposable
{
    private const int FramesToReply = 8;
    private const int FramesToLateReply = 60 * 14;
    private const int FramesToThink = 30;
    private const int MostFrames = 60 * 60 * 30;

    /// <summary>What the bars begin at, as multiples of the bet. Servers of their own are asked, so that no draw of a test is spent.</summary>
    private static readonly Lazy<Dictionary<int, List<decimal>>> Jackpots = new(() => Ask(static async () =>
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var lobby = await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        return lobby.SlotSet.List.ToDictionary(slot => (int)slot.ID, slot =>
        {
            using var pays = JsonDocument.Parse(slot.JPPay);
            return pays.RootElement.GetProperty("JP").EnumerateArray().Select(jackpot => jackpot.GetDecimal()).ToList();
        });
    }));

    private readonly LocalCluster _servers;
    private readonly int _machine;
    private readonly ClientRun _client = new();
    private readonly TestPlayer _player;
    private readonly OtherServer _server;
    private readonly JackpotWatch _jackpots;
    private readonly HiddenWatch _hidden;
    private readonly PromiseWatch _promises;
    private readonly SumWatch _sums;
    private readonly GateWatch _gates;
    private readonly CellWatch _cells;

    /// <summary>Other servers may rank wins as they like.</summary>
    private readonly GreatWinWatch? _greatWins;

    /// <summary>Where the machine has not waited for a reply.</summary>
    private readonly HashSet<string> _hurries = [];
    private bool _awaitsReply;
    private bool _isInRound;

    /// <param name="server">Changes the replies on their way to the client.</param>
    public MachineRun(LocalCluster servers, int machine, Action<World>? prepare = null, OtherServer? server = null)
    {
        _servers = servers;
        _machine = machine;
        _server = server ?? new OtherServer();
        BakedContent.Load(World, Path.Combine(SourceTree.Root, "out", "content"), SceneKey);
        prepare?.Invoke(World);
        _player = Ask(() => TestPlayer.SignIn(servers));
        var entry = Ask(() => _player.Enter(machine));
        TellClient(_server.Pass(entry));
        Game = BuildScene();
        Filled = World.Scenes.LastFilled;
        _jackpots = new JackpotWatch(Game.slotGameManager);
        _hidden = new HiddenWatch(Game.slotGameManager.Stage);
        _promises = new PromiseWatch(Game.slotGameManager, server is null);
        _sums = new SumWatch(Game);
        _gates = new GateWatch(Game.slotGameManager);
        _cells = new CellWatch(Game.slotGameManager.Stage);
        _greatWins = server is null ? new GreatWinWatch(Game.slotGameManager) : null;
        _client.Frames(5);
    }

    public SlotMainGame Game { get; }

    /// <summary>What the scene left to the filler.</summary>
    public IReadOnlyList<string> Filled { get; }

    public World World => _client.World;

    /// <summary>A spin, a step or a collect sets out; nothing moves yet.</summary>
    public event Action? Asking;

    /// <summary>Replies that the game has taken.</summary>
    public int Replies { get; private set; }

    /// <summary>
    /// Errors, with the stand-ins for clips, pictures and sounds that nobody has made, what was played unseen, and what is not as the server
    /// says.
    /// </summary>
    public IEnumerable<string> Errors =>
    [
        .. _client.Log.Where(entry => entry.IsFlaw).Select(entry => entry.Text + entry.Trace),
        .. _hidden.Faults,
        .. _promises.Faults,
        .. _sums.Faults,
        .. _gates.Faults,
        .. _cells.Faults,
        .. _greatWins?.Faults ?? [],
        .. _jackpots.Faults,
        .. _hurries,
    ];

    /// <summary>The name of the button that the player presses where there is a choice; otherwise it is the topmost.</summary>
    public string? Prefers { get; set; }

    /// <summary>Each reply takes long, and the player presses whatever he can, not only what leads on.</summary>
    public bool IsSlow { get; set; }

    public BarBottomGame Bar => Game.slotGameManager.barBottomGame;

    public SlotGameState State => Game.slotStateBase.m_slotState;

    /// <summary>The coins as the player sees them, as the client has them and as the store has them.</summary>
    public (decimal Shown, decimal Known, decimal Stored) Coins =>
        (Game.slotGameManager.barTopGame.m_unaUserCoinNum.m_decEndNum, PlayerData.Instance.MoneyNum, _servers.Balance(_player.Id));

    public bool IsAtRest => State == SlotGameState.WaitSpin && Bar.m_SpinBtnType == SpinBtnState.WaitSpin && !Game.bSpinClicked;

    private string SceneKey => string.Create(CultureInfo.InvariantCulture, $"MainGame_G{_machine:000}");

    /// <summary>A press and a click, as a finger makes them.</summary>
    public void Spin()
    {
        _sums.Begin();
        _greatWins?.Begin();
        Bar.Btn_SpinPress(true);
        Bar.Btn_SpinPress(false);
        Bar.Btn_Spin();
    }

    /// <summary>One frame; twice a second the player presses what carries the round on.</summary>
    public void Frame()
    {
        World.RunFrame();
        _jackpots.Look();
        _promises.Look();
        _sums.Look(IsAtRest);
        _gates.Look();
        _cells.Look();
        _greatWins?.Look(IsAtRest);
        if (_awaitsReply && _isInRound && IsAtRest)
        {
            _hurries.Add("the machine comes to rest before its reply is there");
        }

        if (World.FrameCount % FramesToThink == 0)
        {
            var buttons = World.Root.FindAll<Button>(false).FindAll(button => button is { CarriesOn: true, CanClick: true });
            (buttons.Find(button => button.Node.Name == Prefers) ?? buttons.LastOrDefault())?.Invoke();
            foreach (var other in buttons.Where(button => IsSlow && button.CanClick))
            {
                other.Invoke();
            }
        }
    }

    public void PlayToRest()
    {
        for (int frame = 0; !IsAtRest; frame++)
        {
            AssertGoesOn(frame);
            Frame();
        }

        // The coins still count up.
        _client.Frames(90);
    }

    /// <summary>Plays to rest. Every forced draw must have been taken without an error, and all agree on the coins, which it returns.</summary>
    public decimal PlayToEnd()
    {
        PlayToRest();
        AssertNoErrors();
        Assert.True(_servers.Draws.Waiting.Count == 0, $"forced draws were never taken: {string.Join(' ', _servers.Draws.Waiting)}");
        Assert.Equal((Coins.Stored, Coins.Stored), (Coins.Shown, Coins.Known));
        Assert.False(Array.Exists(Game.slotGameManager.Stage.View.FocusFrames, frame => frame.Active), "a reel is framed as held, though all have landed");
        return Coins.Stored;
    }

    public void AssertNoErrors() => Assert.True(!Errors.Any(), string.Join('\n', Errors));

    /// <summary>Plays until some frames after a reply, counted from the first; false when the round is over before.</summary>
    public bool PlayToReply(int reply, int framesAfter)
    {
        for (int left = framesAfter; left > 0; left -= Replies >= reply ? 1 : 0)
        {
            AssertGoesOn(World.FrameCount);
            if (IsAtRest)
            {
                return false;
            }

            Frame();
        }

        return true;
    }

    /// <summary>Plays until a test holds; the player carries the round on.</summary>
    public void PlayUntil(Func<bool> test)
    {
        while (!test())
        {
            AssertGoesOn(World.FrameCount);
            Frame();
        }
    }

    /// <summary>Lets time pass without a press.</summary>
    public void WaitUntil(Func<bool> test)
    {
        while (!test())
        {
            AssertGoesOn(World.FrameCount);
            World.RunFrame();
        }
    }

    public void Dispose()
    {
        _client.Dispose();
        _player.Dispose();
    }

    /// <summary>Asked in each frame, so the message is put together only when it is needed.</summary>
    private void AssertGoesOn(int frames)
    {
        if (frames >= MostFrames)
        {
            Assert.Fail($"the round hangs in {State} {string.Join('\n', Errors)}");
        }
    }

    /// <summary>A test that fails here would wait for the world for ever.</summary>
    private SlotMainGame BuildScene()
    {
        try
        {
            var canvas = World.NewCanvas("canvas").Attach();
            return (SlotMainGame)World.Scenes.Make(SceneKey, canvas);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>The world keeps what is awaited on its own thread for its next frame, so servers are asked from another one.</summary>
    private static T Ask<T>(Func<Task<T>> question) => Task.Run(question).GetAwaiter().GetResult();

    private void TellClient(Gs.APIEntryResponse entry)
    {
        var data = GameData.Instance;
        data.GetGameSlotDataManager().spinResult = entry;
        var update = entry.PlayerUpdate;
        var level = new GameLevelData
        {
            GameID = _machine,
            listShowBigWinOdds = [10, 25, 50, 100],
            listBigWinScrollTime = [3, 3, 3, 3],
            listJpValues = Jackpots.Value[_machine],
            listRapidJpValues = [10, 30, 150, 1000, 2000],
            listFeatureCoins = [.. update.MachineFeatureBet.Select(TestPlayer.Coins)],
        };
        data.GetGameLevelDataManager().AddGameLevelData(level);
        data.GetGameLevelDataManager().CurrentGameLevelData = level;
        var settings = new Ss.FixedMap();
        foreach (var (key, value) in new[] { (20001, "1"), (21001, "3"), (21002, "3"), (21003, "2"), (21004, "0.05") })
        {
            settings.Map.Add(key, new Ss.Fixed { Value = value });
        }

        data.GetFixedMapDataManager().SetMap(settings);
        PlayerData.Instance.MoneyNum = _servers.Balance(_player.Id);
        PlayerData.Instance.LvNum = (int)update.CurrLv;
        PlayerData.Instance.currentLvExpNum = ServerNumber.Decimal(update.CurrLvNowExp);
        PlayerData.Instance.currentLvMaxExpNum = TestPlayer.Coins(update.CurrLvMaxExp);
        List<decimal> bets = [.. update.MapBetValue.Values.Order().Take((int)update.BetLength).Select(bet => (decimal)bet)];
        decimal selected = bets.Find(bet => bet >= level.listFeatureCoins.FirstOrDefault());
        GameSlotDataManager.ListFinalBetsTs = () => bets;
        GameSlotDataManager.GetCurrentBetLengthTs = () => bets.Count;
        GameSlotDataManager.GetSelectButtonBetTs = () => selected;
        GameSlotDataManager.SetSelectButtonBetTs = bet => selected = bet;
        GameSlotDataManager.UpdateBaseBetListTs = (_, _) => { };
        GameSlotDataManager.UpdateCurrentSlotBetListTs = () => { };
        SlotGameNetworkBase.SendSpinRequestTs = bet =>
        {
            var request = TestPlayer.SpinRequest(_machine, bet + 1);
            SlotTransport.NextInput?.Invoke(request);
            SlotTransport.NextInput = null;
            Send(
                link => link.bReceiveSpinResponse = false,
                async () => await _player.Ask<Gs.APISpinResponse>("/game/spin", request),
                (link, reply) => link.FetchSpinResponseArrayBuffer(reply));
        };
        SlotGameNetworkBase.SendCollectRequestTs = () => Send(
            link => link.bReceiveCollectResponse = false,
            async () => _server.MayRefuse ? await _player.CollectWhatWaits(_machine) : await _player.Collect(_machine),
            (link, reply) => link.FetchCollectResponseArrayBuffer(reply));
    }

    /// <summary>What the scripts do with a request: the reply comes on a later frame, or the word that nothing waited to be collected.</summary>
    private void Send<T>(Action<SlotGameNetworkBase> begin, Func<Task<T?>> request, Action<SlotGameNetworkBase, ArrayBuffer> take)
        where T : class, IMessage<T>
    {
        var link = Game.slotGameManager.gameNetworkBase;
        begin(link);
        if (_awaitsReply)
        {
            _hurries.Add($"in {State} the machine asks for more before its reply is there");
        }

        (_awaitsReply, _isInRound) = (true, !IsAtRest);
        Asking?.Invoke();
        if (Ask(request) is not { } told)
        {
            World.Outside.After(FramesToReply, () =>
            {
                _awaitsReply = false;
                link.FindNothingToCollect();
            });
            return;
        }

        var answer = _server.Pass(told);
        _promises.Compare(answer as Gs.APISpinResponse);
        if (answer is Gs.APICollectResponse collected)
        {
            _promises.Compare(collected);
        }

        byte[] reply = answer.ToByteArray();
        World.Outside.After(IsSlow ? FramesToLateReply : FramesToReply, () =>
        {
            _awaitsReply = false;
            take(link, new ArrayBuffer(reply));
            Replies++;
        });
    }
}
