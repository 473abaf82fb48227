/*
 * Switches the scenery between base, free and super free games and shakes the screen. SetGameUI is
 * the centre: it turns the game type into an index from 0 to 2, which picks the fireflies and the
 * map or sign to show, and it uncovers the highlighted wild reel in super free games. After that,
 * SetHighlightReelFace fills in multipliers cell by cell until the next SetGameUI or
 * InitHighlightReelFace resets them.
 */
using System.Numerics;
using static Kavora.Games.G041.G041_GameManager;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G041;

/// <summary>What changes with the game that is played: all of it in one frame, behind the shut gate.</summary>
public sealed class G041_UiManager : Component
{
    /// <summary>
    /// Offsets from GameBase that also index _arrGobjBackgroundFx and _arrEsCanvasGameGroup; both
    /// arrays must keep the order base, free, super free.
    /// </summary>
    private const int Base = 0;
    private const int SuperFree = 2;

    private readonly Particles[] _arrGobjBackgroundFx;
    private readonly Node[] _arrEsCanvasGameGroup;
    private readonly G041_GameSign[] _signs;
    private readonly Dictionary<(int Reel, int Row), G041_ReelFaceEasing> _arrFaceEasingHighlightFace;
    private readonly ScreenShake[] _shakes;

    /// <param name="behind">The whole screen, behind the reels.</param>
    /// <param name="shaken">Shakes with the reels.</param>
    public G041_UiManager(Node behind, Node shaken, G041_GameManager hub)
        : base(new Node(behind, "scenes").Fill())
    {
        // Has to be set first, since AddFireflies and AddFaces read Hub while the constructor
        // still runs.
        Hub = hub;
        var (stage, view) = (hub.Stage, hub.Stage.View);
        _arrGobjBackgroundFx = [AddFireflies(5, LightOf(Gold)), AddFireflies(16, Color.White), AddFireflies(26, LightOf(Gold))];
        _signs = [new G041_GameSign(stage.Screen, hub, "slot_free_games"), new G041_GameSign(stage.Screen, hub, "slot_super_free_games")];
        // The map stands for the base game at index 0 and the signs follow, so _signs must be
        // filled before this line.
        _arrEsCanvasGameGroup = [hub.mapManager.Node, .. _signs.Select(sign => sign.Node)];
        _arrFaceEasingHighlightFace = AddFaces("wild-reel");
        foreach (var face in _arrFaceEasingHighlightFace.Values)
        {
            // Index 0 puts the ground behind the symbol that the face has already added to the
            // same node.
            CellKit.Ground(view, stage.Theme, face.Node).Node.SiblingIndex = 0;
        }

        // The reels' view and the node given by the caller shake apart from each other, each with
        // its own helper node.
        _shakes = [new ScreenShake(new Node(Node, "shake"), view.Node), new ScreenShake(new Node(Node, "shake"), shaken)];
    }

    private G041_GameManager Hub { get; }

    /// <summary>The wild reel shows no multipliers until wilds are thrown on it again.</summary>
    public void InitHighlightReelFace()
    {
        foreach (var face in _arrFaceEasingHighlightFace.Values)
        {
            face.Show(SYMBOL_ID_W5, 0);
        }
    }

    /// <summary>
    /// The cell must be one of the winSymbolSystem's, or the lookup throws.
    /// </summary>
    public void SetHighlightReelFace(int rReelNumIndex, int rFaceNumIndex, int rXOddsIndex) =>
        _arrFaceEasingHighlightFace[(rReelNumIndex, rFaceNumIndex)].Show(SYMBOL_ID_W5, rXOddsIndex);

    public void ShowUiGameInit() => Array.ForEach(_shakes, static shake => shake.Shake(0, 0));

    /// <summary>
    /// Has no end of its own: the shaking lasts until ShowUiGameInit sets it to zero or
    /// ShowUiGameShakeOnce replaces it.
    /// </summary>
    public void ShowUiGameShake() => Array.ForEach(_shakes, static shake => shake.Shake(float.PositiveInfinity, 3));

    public void ShowUiGameShakeOnce() => Array.ForEach(_shakes, static shake => shake.Shake(.2f, 7));

    public void SetGameUI(Gs.EnumGameType rGameType)
    {
        // Wheel types are turned away before anything has changed, as the arrays hold no scenery
        // for them.
        if (rGameType is not (GameBase or GameFree or GameSuperfree))
        {
            throw new ArgumentException("Invalid game type.");
        }

        int shown = rGameType - GameBase;
        if (shown != Base)
        {
            // Both signs are refreshed, though at most one is shown; the base game has none to
            // refresh.
            Array.ForEach(_signs, static sign => sign.Tell());
        }

        ShowFireflies(shown);
        foreach (var (game, group) in _arrEsCanvasGameGroup.Index())
        {
            group.Alpha = game == shown ? 1 : 0;
        }

        foreach (var (cell, face) in _arrFaceEasingHighlightFace)
        {
            // The faces exist for all cells and are merely made visible, for the wild reel in
            // super free games.
            face.SetAlphaImmediately(shown == SuperFree && IsWildReel(cell.Reel) ? 1 : 0);
        }

        InitHighlightReelFace();

        // What is not seen cannot be pressed.
        _arrEsCanvasGameGroup[Base].Touchable = shown == Base;
    }

    private Particles AddFireflies(float perSecond, Color colour)
    {
        var area = new Node(Node, "fireflies") { Active = false }.Stands(new Place(640, 420, 0, 0), new Place(360, 330, 0, 0, .7f));
        return new Particles(area, new ParticleLook
        {
            Picture = Hub.Stage.Theme.Own("firefly"),
            PerSecond = perSecond,
            Loops = true,
            Life = 4,
            Size = new Vector2(20, 56),
            Speed = new Vector2(12, 70),
            Spread = 140,
            Area = new Vector2(1260, 420),
            Blend = Blend.Add,
            Color = colour,
        });
    }

    private Dictionary<(int Reel, int Row), G041_ReelFaceEasing> AddFaces(string name)
    {
        var view = Hub.Stage.View;
        var layer = view.NewLayer(name);
        // Taking the shade's place in the order of siblings lets the shade darken these faces
        // together with the reels.
        layer.SiblingIndex = view.Shade.Node.SiblingIndex;
        return Hub.winSymbolSystem.Cells.ToDictionary(
            cell => cell, cell => new G041_ReelFaceEasing(new Node(view.OnCell(layer, cell.Reel, cell.Row), "face"), Hub));
    }

    /// <summary>Fireflies of free games have the colour of those.</summary>
    private void ShowFireflies(int game)
    {
        // Entry 1 is repainted for any game but the base one, and seen only in free games. With a
        // scatter id of 0 it keeps the colour it had.
        if (game != Base && Hub.GetScatterId() is > 0 and var colour)
        {
            _arrGobjBackgroundFx[1].Color = LightOf(colour);
        }

        foreach (var (place, fireflies) in _arrGobjBackgroundFx.Index())
        {
            fireflies.Node.Active = place == game;
        }
    }

    /// <summary>
    /// The first entry of WildReels decides; an empty or missing list means no wild reel.
    /// </summary>
    private bool IsWildReel(int reel) => Hub.gameData.WildReels is [var first, ..] && first == reel;
}
