/*
 * Builds the node tree of the rules panel and hands its parts to a GameRuleManager_Slot, whose own
 * methods answer the close button and the arrows. Each page action runs once, during the call and
 * in the order given, on a sheet of its own that is kept under an inactive node and listed in
 * list_Page. The returned manager therefore already holds all its pages.
 */
namespace Kavora.Client;

/// <summary>Puts a machine's rule pages into a panel that slides up from below.</summary>
public static class RulesBuilder
{
    private const float ArrowSize = 66;

    private static readonly Place Wide = new(60, 84, 920, 440);
    private static readonly Place Upright = new(40, 84, 616, 860);

    /// <summary>Pages come from <see cref="RulesKit.Pays"/> and <see cref="RulesKit.Explains"/>.</summary>
    public static GameRuleManager_Slot Rules(Node screen, string title, params Action<Node>[] pages)
    {
        var root = new Node(screen, "rules").Fill();
        var rules = new GameRuleManager_Slot(root) { bPortrait = root.World.Screen.Upright };
        rules.imgDarkBG = new Image(new Node(root, "backdrop").Fill(), root.World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };
        rules.rtGameRuleGroup = new Node(root, "panel").Fill();
        var panel = PanelKit.Framed(rules.rtGameRuleGroup, title, 1040, 610, new(696, 1042), owl: false);
        // Framed has to have made a child named "dim" under this group, as the result is used
        // without a null check. The backdrop is a sibling of the group and stays.
        rules.rtGameRuleGroup.Child("dim")!.DestroyNow();

        var window = panel.Box("pages", 0, 0, 1, 1).Stands(Wide, Upright);
        _ = new RectMask(window);
        rules.rtMoveGroup = new Node(window, "moving").Fill();
        rules.rtLeft = new Node(rules.rtMoveGroup, "left").Fill();
        rules.rtMid = new Node(rules.rtMoveGroup, "middle").Fill();
        rules.rtRight = new Node(rules.rtMoveGroup, "right").Fill();
        // Inactive from the start, so the pages are filled while their parent is switched off.
        rules.rtTempParent = new Node(window, "others") { Active = false }.Fill();
        foreach (var page in pages)
        {
            var sheet = new Node(rules.rtTempParent, "page").Fill();
            page(sheet);
            rules.list_Page.Add(sheet);
        }

        // Taken from the same places as the window, so a change to their width carries over: 616
        // upright, 920 wide.
        rules.fMoveDistanceWidth = rules.bPortrait ? Upright.Width : Wide.Width;
        (rules.fPreScreenWidth, rules.fPreScreenHeight) = rules.bPortrait ? (720, 1280) : (1280, 720);
        // Reads the height set just before, 1280 or 720, so it must come after it.
        rules.fMoveDistanceHeight = rules.fPreScreenHeight;
        PanelKit.Close(panel, rules.Hide);
        Arrow(panel, "kit/arrow-left", 0, rules.Btn_Left);
        Arrow(panel, "kit/arrow-right", 1, rules.Btn_Right);
        return rules;
    }

    private static void Arrow(Node panel, string picture, float side, Action click)
    {
        var arrow = ButtonKit.Round(panel, picture, 0, 0, ArrowSize, click);
        // Equal anchors pin the button to one point halfway up the left edge for side 0 or the
        // right edge for side 1; the position is then an offset of 16 inward from there.
        arrow.Node.AnchorMin = arrow.Node.AnchorMax = new(side, .5f);
        arrow.Node.Position = new(side == 0 ? 16 : -16, 0);
    }
}
