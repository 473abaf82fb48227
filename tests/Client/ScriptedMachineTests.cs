/*
 * Runs a slot machine whose round logic lives in ScriptedMachine.js, inside a full client with its
 * servers. Build puts the scene together from parts and hands them to the script through a
 * JsBehaviour; the constructor registers that scene and the script, enters the machine and waits
 * for SlotInitialized. One test forces four reel screens and watches the spins frame by frame, the
 * other covers the jackpot roller and the rules pages. Waiting goes through Until, which also
 * fails the test as soon as the client logs an error.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Client;

/// <summary>A machine whose logic is a script module, in the running client and against the real servers.</summary>
[Collection("client")]
public sealed class ScriptedMachineTests : IDisposable
{
    /// <summary>
    /// EnterGame gets this number, and the scene is registered as G999, so the two have to change
    /// together.
    /// </summary>
    private const int Machine = 999;
    private const string Module = "ScriptedMachine.js";

    private static readonly string[] Pages = ["first-page", "second-page", "last-page"];
    /// <summary>
    /// The track moves a node called "picture", the name that Symbol gives to the child with the
    /// sprite.
    /// </summary>
    private static readonly ClipSet Dance = new("dance", new Clip("win", .5f, false, new Track("picture", Moves.Scale, (0, 1), (.5f, 2))));

    private readonly AppRun _run = new(testMode: true);
    private readonly SlotGameHub _hub;
    /// <summary>
    /// Filled by Build, which runs when the machine's scene is made during the constructor.
    /// </summary>
    private SlotSymbolPool _pool = null!;

    public ScriptedMachineTests()
    {
        MachineScenes.Register(World, "G999", Build);
        Array.ForEach(Pages, page => World.Scenes.Register(page, node => new Image(node, World.Art.White)));
        _run.Start();
        _run.ReachLobby();
        BakedContent.Load(World, Path.Combine(SourceTree.Root, "out", "content"), "G001");
        HotfixManager.AddJs(Module, Module, File.ReadAllText(Path.Combine(SourceTree.Root, "tests", "Client", "scripts", Module)));
        // Until looks through the whole log, so errors from the start and the lobby would fail the
        // first wait if they stayed.
        _run.Client.Log.Clear();
        SceneFlow.EnterGame(Machine, 0);
        Until(() => NotificationCenter.LastValue(SlotEventKey.SlotInitialized) is not null);
        _hub = World.Root.Find<SlotGameHub>()!;
    }

    private World World => _run.Client.World;

    private BarBottomGame Bar => _hub.barBottomGame;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void It_spins_lends_a_symbol_and_shows_each_kind_of_win()
    {
        // Screen lists five reels of three symbols, and Told starts with the middle symbol of each
        // reel: "1,3,2/2,3,1/1,3,2/2,1,4/4,1,2" gives 33311, whose three equal symbols from the
        // left win 5000. Least and Most bound the seconds for which the total win may be enabled.
        Assert.Equal(Bar.SlotBetInfo, NotificationCenter.LastValue(SlotEventKey.SlotInitialized));
        (string Screen, string Told, bool Lends, bool IsBig, float Least, float Most)[] rounds =
        [
            ("1,0,2/2,3,1/1,0,2/3,1,3/3,1,3", "03011 wins 0", false, false, 0, 0),
            ("1,3,2/2,3,1/1,3,2/2,1,4/4,1,2", "33311 wins 5000", true, false, .4f, 1.1f),
            ("2,1,3/3,1,2/2,1,3/3,1,4/4,2,3", "11112 wins 80000", true, false, 2.9f, 6.1f),
            ("2,0,3/3,0,2/2,0,3/3,0,4/4,2,3", "00002 wins 250000", true, true, 0, 1.1f),
        ];
        Assert.All(rounds, round =>
        {
            (bool lends, bool isBig, float counts) = (false, false, 0);
            _run.Servers.Now.Draws.Force("screen", round.Screen);
            Bar.Btn_SpinPress(true);
            Bar.Btn_SpinPress(false);
            Bar.Btn_Spin();
            // The test runs between frames, so it also gathers what happens on the way: the flags
            // stay set once seen, and counts adds World.Step for each look that finds the total
            // win enabled.
            Until(() =>
            {
                // A symbol is lent when its parent is no longer the pool's node and its sprite is
                // on.
                lends |= World.Root.FindAll<SlotSymbol>().Exists(symbol => !symbol.Node.Parent.Is(_pool.Node) && symbol.Node.Find<Sprite>()!.Enabled);
                isBig |= _hub.winEffectManager.m_rimgDarkBg.Enabled;
                counts += Bar.m_unaTotalWin.Enabled ? World.Step : 0;
                return Bar.m_SpinBtnType == SpinBtnState.WaitSpin;
            });

            Assert.Equal((round.Told, round.Lends, round.IsBig), (NotificationCenter.LastValue("scripted"), lends, isBig));
            Assert.InRange(counts, round.Least, round.Most);
            // After a round each id's pool must hold its one symbol again, with the sprite off; a
            // symbol left on the reels would fail here.
            Assert.All(_pool.slotSymbolList, idle => Assert.False(Assert.Single(idle.SymbolPool).Node.Find<Sprite>()!.Enabled));
            Assert.Equal(_run.Servers.Now.Balance(PlayerData.Instance.UserId), PlayerData.Instance.MoneyNum);
        });

        // The wins go round until the next spin, also when a reply leaves none of them.
        _hub.winSymbolSystemBase.ShowWinSymbol();
        _run.Client.Seconds(3);
        // Empties the win list while the show is running, so that its next turn finds nothing to
        // show.
        _hub.slotGameData.vecWinFacePos.Clear();
        _run.Client.Seconds(5);
        // The condition holds at once, so this only checks that the log has no errors.
        Until(() => true);
    }

    [Fact]
    public void Its_jackpots_follow_the_bet_and_its_rules_are_loaded_when_they_are_asked_for()
    {
        var mini = ((SlotJackpotRollerManager)_hub.gameJpManager!).numberRollerList[0];
        // Digits at height 0 are the ones in view. The list is turned round to read as a number,
        // and pictures are named after their digit.
        string Shown() => string.Concat(mini.digitList.Where(digit => digit.Node.LocalPosition.Y == 0).Select(digit => digit.Picture.Name).Reverse());
        Bar.Btn_Positive();
        Assert.Equal("200000", Shown());
        _run.Client.Seconds(20);
        // The value must have grown by itself within the 20 seconds, but to no more than 300000.
        Assert.InRange(decimal.Parse(Shown(), null), 200_001, 300_000);

        var rules = (SlotGameRuleManager)_hub.gameRule!;
        // The page in view is the child at position zero; Single fails if there are none or
        // several.
        string Page() => rules.entireRectTransform.Children.Single(page => page.LocalPosition == Vector2.Zero).Name;
        (Action, int)[] steps = [(_hub.barTopGame.Btn_GameRule, 0), (rules.Btn_Left, 2), (rules.Btn_Right, 0), (rules.Btn_Right, 1)];
        foreach (var (press, page) in steps)
        {
            press();
            // The second press comes before the page has settled and must not count: two steps
            // left from page 0 would end on page 1, not on the expected 2.
            press();
            _run.Client.Seconds(1);
            Assert.Equal((Pages[page], false), (Page(), GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel)));
        }

        rules.Hide();
        Until(() => !rules.Node.Active);
        Assert.True(GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel));
    }

    private void Until(Func<bool> test) => _run.Client.FramesUntil(() =>
    {
        // An entry that starts with "unhandled" fails the test whatever its kind. The message also
        // lists warnings, which don't fail it by themselves.
        Assert.True(!_run.Client.Log.Exists(entry => entry.Kind >= LogKind.Error || entry.Text.StartsWith("unhandled", StringComparison.Ordinal)), Trouble());
        return test();
    });

    private string Trouble() => string.Join('\n', _run.Client.Log.Where(entry => entry.Kind >= LogKind.Warning).Select(entry => entry.Text));

    /// <summary>Nothing but parts: no class here knows how a round goes.</summary>
    private JsBehaviour Build(Node node)
    {
        var stage = new SlotStage(node, "g001", 5, 3);
        var reels = ReelBuilder.PlainReels(stage.View);
        var hub = new SlotGameHub(node);
        var link = new SlotNetworkBase(node) { slotGameManager = hub, slotGameData = new SlotRoundData(node) };
        // The hub and the link point at each other, so one side can only be set after both exist.
        hub.gameNetworkBase = link;
        hub.winSymbolSystemBase = new SlotWinSymbols(node, stage.View, hub, 2);
        stage.Furnish(hub, "TEST MACHINE", hasJackpots: false);
        // Ten pictures named 0 to 9 let the jackpot test read the roller by name, although they
        // share one white page.
        Picture[] digits = [.. "0123456789".Select(digit => new Picture($"{digit}", World.Art.White.Page, 0, 0, 1, 1, 20, 30))];
        hub.gameJpManager = new SlotJackpotRollerManager(new Node(node))
        {
            numberRollerList = [new NumberRoller(new Node(node)) { digitSpriteList = digits, commaSprite = World.Art.White }],
        };
        var panel = new Node(node, "rules");
        // The position belongs to the inner node, and Parent then hands over the outer one. The
        // container thus starts with a child at (1, 1), which Page doesn't take for the page in
        // view.
        hub.gameRule = new SlotGameRuleManager(panel)
        {
            darkBackground = new Image(new Node(panel), World.Art.White),
            entireRectTransform = new Node(new Node(panel)) { LocalPosition = Vector2.One }.Parent!,
            assetDownloader = new AssetDownloader(node),
        };
        var shelf = new Node(node, "pool");
        // One symbol for each id from 0 to 3, which is what the Assert.Single after each round
        // relies on.
        _pool = new SlotSymbolPool(shelf) { slotSymbolList = [.. Enumerable.Range(0, 4).Select(id => new SingleSymbolPool([Symbol(shelf, id)]))] };
        var game = new ISlotMainGameBase(node) { slotGameManager = hub, slotStateBase = new SlotStateBase(node) };
        var common = new SlotCommonObjectCreator(node) { slotGameManager = hub, slotMainGameBase = game, slotGameNetworkBase = link };
        // The script asks for its parts by these names. The pages all go under the one name
        // "rules", in the order of Pages.
        return new JsBehaviour(node)
        {
            moduleName = Module,
            args = [new("common", common), new("reels", reels), new("pool", _pool)],
            argsString = [.. Pages.Select(page => new JsArgString("rules", page))],
        };
    }

    private SlotSymbol Symbol(Node shelf, int id)
    {
        var node = new Node(shelf, "symbol");
        _ = new Sprite(new Node(node, "picture"), World.Art.White);
        new AnimatorController(node) { animator = new Animator(node, Dance) }.FindAllReference();
        var symbol = new SlotSymbol(node) { poolId = id };
        symbol.FindAllReference();
        symbol.Hide();
        return symbol;
    }
}
