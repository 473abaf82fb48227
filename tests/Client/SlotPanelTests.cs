/*
 * Tests separate parts of slot screens: the upright layout, the free-spin style counter sign, the
 * rule pages, the loading mask, the symbol pool and symbol movement. Each test builds its part on
 * nodes from a ClientRun, runs frames where the part needs them, and reads back positions, active
 * nodes or logged errors. Some tests write static GameTool members, which keep their values after
 * the test.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>Pieces of a slot screen that only scripted games put into their scenes.</summary>
[Collection("client")]
public sealed class SlotPanelTests : IDisposable
{
    private readonly ClientRun _run = new();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(720, 1280, 0, 540, -440, 1)]
    [InlineData(1080, 2400, 0, 700, -600, 1)]
    [InlineData(1080, 2400, 90, 640, -540, 1)]
    [InlineData(900, 900, 0, 300, -250, .6f)]
    public void An_upright_screen_keeps_its_groups_at_the_bars_and_shrinks_when_it_is_wide(
        float width, float height, float inset, float top, float bottom, float scale)
    {
        // These two calls come first, so that the sizes written below are the ones in force when
        // the frame runs.
        GameTool.SetScreenSetting();
        GameTool.SetSafeArea_Portrait();
        (GameTool.fScreenCurrentWidth, GameTool.fScreenCurrentHeight) = (GameTool.fScreenWidth_Portrait, GameTool.fScreenHeight_Portrait) = (width, height);
        GameTool.fScreenAspect_Portrait = width / height;
        // The expected numbers follow from a screen 720 units wide. 1080 by 2400 becomes 720 by
        // 1600, half of it 800, so top is 800 - 100 = 700 and bottom -800 + 200 = -600. An inset
        // of 90 pixels is 60 units and moves both inwards. At 900 by 900 half is 360, giving 260
        // and -160, so the limits 300 and -250 and the smallest scale apply.
        GameTool.rectSafeArea_Portrait = new Rect(0, inset, width, height - 2 * inset);
        var screen = new GameUICtrl_SlotPortrait(_run.NewNode())
        {
            rtGameUIGroup = _run.NewNode(),
            rtTopUIGroup = _run.NewNode(),
            rtBotUIGroup = _run.NewNode(),
            fTopUiPosCloseTopBar = -100,
            fBotUiPosCloseBotBar = 200,
            fTopUiPosCloseBotUIGroup = 300,
            fBotUiPosCloseTopUIGroup = -250,
            fMinScale = .6f,
        };
        _run.Frames();
        Assert.Equal((top, bottom, new Vector2(scale)), (screen.rtTopUIGroup.Position.Y, screen.rtBotUIGroup.Position.Y, screen.rtGameUIGroup.Scale));
    }

    [Theory]
    [InlineData(3, "many", "3")]
    [InlineData(1, "one", "")]
    [InlineData(0, null, "")]
    public void The_sign_tells_the_spins_after_the_one_under_way(long left, string? seen, string number)
    {
        var sign = SpinsLeftSign.Build(_run.NewNode());
        sign.Show(left);
        // SingleOrDefault throws if two groups are active, so this also checks that they exclude
        // each other; none active gives null.
        Assert.Equal((seen, number), (sign.Node.Children.SingleOrDefault(group => group.Active)?.Name, sign.Number.Text));
    }

    [Fact]
    public void Pages_that_open_at_a_chosen_one_hide_the_button_that_leads_past_an_end()
    {
        var rules = new GameRuleManager_MedalRank(_run.NewNode())
        {
            list_Page = [_run.NewNode(), _run.NewNode(), _run.NewNode()],
            objLeftButton = _run.NewNode(),
            objRightButton = _run.NewNode(),
        };
        SceneFiller.Fill(rules.Node);
        _run.Frames(2);
        // The presses build on each other: each starts from the page that the one before left
        // open.
        foreach (var (press, page) in new (Action, int)[] { (rules.Show, 0), (() => rules.Show(2), 2), (rules.Btn_Left, 1), (rules.Btn_Left, 0), (rules.Btn_Right, 1) })
        {
            press();
            _run.Seconds(.5f);
            // Single fails if the previous page is still under rtMid after half a second. With
            // three pages, left is hidden at page 0 and right at page 2.
            Assert.Equal((rules.list_Page[page], page > 0, page < 2), (rules.rtMid.Children.Single(), rules.objLeftButton.Active, rules.objRightButton.Active));
        }
    }

    [Fact]
    public void A_game_that_closes_while_its_rules_load_leaves_nothing_in_the_way()
    {
        int masks = 0;
        GameTool.NewMaskTs = (_, _) =>
        {
            masks++;
            return new PopupInfo();
        };
        GameTool.DestroyMaskTs = _ => masks--;
        var rules = new SlotGameRuleManager(_run.NewNode()) { assetDownloader = new AssetDownloader(_run.NewNode()) };
        SceneFiller.Fill(rules.Node);
        _run.Frames();
        rules.Show();
        Assert.Equal(1, masks);
        // No frame runs between Show and this, so the load cannot finish first and destruction
        // itself must take the mask away. A mask removed twice would give -1.
        rules.Node.DestroyNow();
        Assert.Equal(0, masks);
    }

    [Fact]
    public void A_pool_lends_nothing_that_it_does_not_have()
    {
        var shelf = _run.NewNode();
        var symbol = new SlotSymbol(new Node(shelf)) { poolId = 1 };
        var pool = new SlotSymbolPool(shelf) { slotSymbolList = [new([symbol]), new([])] };
        // The first take empties list 0, the second finds it empty, and index 2 lies past the end;
        // both failures give null and log an error.
        Assert.Equal([symbol, null, null], new[] { 0, 0, 2 }.Select(pool.TakeOutSymbol));
        // The symbol goes back by its poolId, 1, and not to list 0 from which it was taken.
        pool.PutInSymbol(symbol);
        Assert.Same(symbol, Assert.Single(pool.slotSymbolList[1].SymbolPool));
        pool.ClearSymbolPool();
        Assert.Null(pool.TakeOutSymbol(1));
        // One error for each of the three takes that gave null.
        Assert.Equal(3, _run.Errors.Count());
    }

    [Fact]
    public void A_symbol_moves_on_from_the_place_that_was_remembered_for_it()
    {
        var (node, symbol) = (_run.NewNode(), new BaseSymbolTransform());
        symbol.MoveDistance(1, 2);
        symbol.InitSceneObject(node);
        node.LocalPosition = new Vector2(50);
        symbol.MoveDistance(1, 2);
        // Two moves of (1, 2) add up to (2, 4): the one made before a node was attached counts,
        // and the 50 written straight to the node is ignored.
        Assert.Equal(new Vector2(2, 4), node.LocalPosition);
    }
}
