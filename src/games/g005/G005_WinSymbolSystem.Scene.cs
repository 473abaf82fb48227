/*
 * Builds what plays over the visible cells: a figure, a pop and a motion for each cell, and the
 * suspense lights between the reels. Cells are added reel by reel from the top, so _figures and
 * listCoinScale can be read at reel times VisibleRows plus row. The hub's sound system and reels
 * must exist before the constructor runs, and its collect bar before AddCoins.
 */
namespace Kavora.Games.G005;

public sealed partial class G005_WinSymbolSystem
{
    private const float StepTime = 2;
    private const float Flicker = .08f;

    public G005_WinSymbolSystem(Node node, ReelsView view, G005_GameManager hub)
        : base(node, view, hub, hub.soundSystem.Entry(G005_SoundSystem.Sound.G001_SE_ReadyHand), StepTime)
    {
        // Set before the loop, since AddCell reads the reels through it.
        g005gm = hub;
        var layer = view.NewLayer("symbols");
        for (int reel = 0; reel < hub.reelMgr.Count; reel++)
        {
            vecWinReelPosition.Add(new IWinReel_Text(new Node(layer, "reel")));
            for (int row = 0; row < G005_SlotMainGame.VisibleRows; row++)
            {
                AddCell(layer, view, reel, row);
            }
        }

        var lights = view.NewLayer("suspense");
        // Runs one past the last reel: five reels get six lights. SetLights relies on this when it
        // takes the lights at reel and reel + 1.
        for (int edge = 0; edge <= hub.reelMgr.Count; edge++)
        {
            AddLight(lights, view, edge);
        }
    }

    internal void AddCoins(Node screen, ReelsView view) => AddCoins(screen, view, g005gm.collectBar.Start, node => new G005_CoinCollectAni(node, g005gm));

    private void AddCell(Node layer, ReelsView view, int reel, int row)
    {
        // Faces before FirstVisibleFace aren't visible, so rows count from there.
        var face = g005gm.reelMgr.m_vecReel[reel].m_vecReelFace[G005_SlotMainGame.FirstVisibleFace + row];
        var cell = view.OnCell(layer, reel, row);
        var figure = new SymbolFigure(new Node(cell, "figure"), view.Faces[reel][G005_SlotMainGame.FirstVisibleFace + row].Content);
        _figures.Add(figure);
        // Pops the reel's own face, whereas wins play on the figure laid over it.
        listCoinScale.Add(new EasingScale(face.Node));
        var motions = new AnimatorCtrl(figure.Node) { animator = figure.Animator };
        vecWinReelPosition[reel].vecWinFace.Add(new IWinFace_Text(cell) { reelFace = face, aniWinFace = motions });
    }

    /// <summary>A flickering light in the gap before a reel, the last one behind it.</summary>
    private void AddLight(Node layer, ReelsView view, int edge)
    {
        var light = new Node(layer, "light").Stands(Gap(view.Wide, edge), Gap(view.Upright, edge));
        var picture = new Node(light, "picture") { Scale = new System.Numerics.Vector2(40, 520) };
        var star = World.Art["kit/sparkle"];
        _ = new Sprite(picture, star);
        // Steps through star, tip and star, changing every .08 seconds.
        listFocusSpAni.Add(new SpriteAnimation_SpriteRenderer(picture) { m_vecSP = [star, World.Art["slot-kit/meter-tip"], star], m_fChangTime = Flicker });
    }

    /// <summary>
    /// The middle of the gap before a reel: with cells 100 wide and gaps of 10, edge 0 lies at -5
    /// and edge 1 at 105, between the cells ending at 100 and starting at 110.
    /// </summary>
    private static Place Gap(ReelForm form, int edge) => new(edge * (form.CellWidth + form.Gap) - form.Gap / 2, form.Reels.H / 2, 0, 0);
}
