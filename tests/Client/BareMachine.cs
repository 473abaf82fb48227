/*
 * Builds a slot machine from plain nodes, so that tests can spin it without baked content. Build
 * wires the reels, the hub, the round link and the game by hand, lets SceneFiller supply the rest,
 * and attaches the finished tree last. The hub and the link refer to each other, so both must
 * exist before the references are complete.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>Five reels of seven faces and everything that a machine must have, without any look.</summary>
internal sealed class BareMachine(Node node, ReelMgr reels) : SlotMainGame(node)
{
    protected override IReelRow Reels => reels;

    public ReelBase Reel(int reel) => reels.At(reel);

    public static BareMachine Build(World world)
    {
        // The tree stays dormant while it is built, so no component starts with half of its
        // references; Attach wakes it at the end.
        var root = Node.Dormant(world.Root, "machine");
        var data = new ReelData(new Node(root))
        {
            m_vecReelSprite = [.. Enumerable.Repeat(world.Art.White, 12)],
            m_fReelFaceHeight = 1.38f,
            m_fStopPosOri = -2.76f,
            m_fLoopDistanceNormal = .4f,
            m_vecStartDistance = [-.1f, .1f, .3f],
            m_vecStopDistance = [.1f, -.1f],
        };
        var reels = new ReelMgr(new Node(root)) { m_iCanShowStopTimes = 3, m_iFirstStopTimes = 12, m_iRestStopTimes = 5, m_iFocusStopTimes = 30 };
        for (int i = 0; i < 5; i++)
        {
            var reel = new Reel(new Node(root)) { m_reelData = data };
            for (int face = 0; face < 7; face++)
            {
                // Faces are stacked from the top down: face 0 lies at -2.76 + 6 * 1.38 = 5.52 and
                // face 6 at the stop position -2.76.
                var place = new Node(reel.Node) { LocalPosition = new(0, data.m_fStopPosOri + (6 - face) * data.m_fReelFaceHeight) };
                _ = new Sprite(place, world.Art.White);
                reel.m_vecReelFace.Add(new ReelFace(place));
            }

            reels.m_vecReel.Add(reel);
        }

        var hub = new SlotGameHub(new Node(root));
        var link = new SlotRoundLink(new Node(root)) { slotGameData = new SlotRoundData(new Node(root)), slotGameManager = hub, reels = reels };
        hub.gameNetworkBase = link;
        hub.winSymbolSystemBase = new Wins(new Node(root)) { slotGameManager = hub };
        var game = new BareMachine(new Node(root), reels) { slotGameManager = hub, slotStateBase = new SlotStateBase(new Node(root)) };
        // Must come after the wiring by hand and before the lines below, which use bars and a win
        // effect manager that nothing here has set.
        SceneFiller.Fill(root);
        foreach (var shelf in root.Children.Where(child => child.Name == "filled"))
        {
            shelf.Active = true;
        }

        hub.barBottomGame.m_goAutoSpinBtnPanel.Active = false;
        _ = new Label(hub.barTopGame.ecUserCoinNum.Node, new TextLook(20));
        hub.winEffectManager.winPrefabs = Four(root, node => node);
        hub.winEffectManager.lightPrefabs = Four(root, node => node);
        hub.winEffectManager.winNumAnime = Four(root, node => new NumberAnimation_UGUI(node));
        root.Attach();
        return game;
    }

    /// <summary>
    /// Makes a node of its own for each of the four entries, so that no two share a place in the
    /// tree.
    /// </summary>
    private static T[] Four<T>(Node root, Func<Node, T> make) => [.. Enumerable.Range(0, 4).Select(_ => make(new Node(root)))];

    private sealed class Wins(Node node) : IWinSymbolSystemBase(node);
}
