/*
 * Switches the scenery of the machine between its games. SwitchBG sends the stage to the game
 * asked for and leaves one of three looping drifts active, so that reels and air change together.
 * The constructor hangs the drifts in a node that takes over the sibling index of the reel view,
 * then starts in the base game. G009_Voltaris calls SwitchBG as its board goes up and as it is
 * taken down.
 */
using System.Numerics;

namespace Kavora.Games.G009;

/// <summary>The place of each game with what drifts through it, and what hides the screen while it changes.</summary>
public sealed class G009_UICtrl : Component
{
    public readonly SceneCover VTXTrans;

    private readonly SlotStage _stage;
    private readonly Node[] _listBGEffect;

    public G009_UICtrl(Node node, SlotStage stage)
        : base(node)
    {
        var theme = stage.Theme;
        _stage = stage;
        var air = new Node(stage.Screen, "air") { SiblingIndex = stage.View.Node.SiblingIndex }.Stands(new Place(640, 360, 0, 0), new Place(360, 400, 0, 0));
        // The order must follow GameType, because SwitchBG compares the index in this list with
        // the number of the enum: the embers stand at 2 for VOLTARIS. The list must be filled
        // before the first SwitchBG below.
        _listBGEffect =
        [
            Drift(air, theme.Own("blossom"), perSecond: 4, size: 30, direction: -110, spin: 1.5f),
            Drift(air, theme.Own("lantern"), perSecond: 3, size: 64, direction: 90, spin: 0),
            Drift(air, theme.Own("ember"), perSecond: 14, size: 30, direction: 80, spin: 3),
        ];
        SwitchBG(GameType.BASE_GAME);
        VTXTrans = stage.PassageTo(SlotStage.Respin);
    }

    public enum GameType
    {
        BASE_GAME,
        FREE_GAME,
        VOLTARIS,
    }

    public void SwitchBG(GameType gameType)
    {
        _stage.GoTo(gameType switch
        {
            GameType.BASE_GAME => Gs.EnumGameType.GameBase,
            GameType.FREE_GAME => Gs.EnumGameType.GameFree,
            _ => Gs.EnumGameType.GameVoltaris,
        });
        foreach (var (place, effect) in _listBGEffect.Index())
        {
            effect.Active = place == (int)gameType;
        }
    }

    private static Node Drift(Node air, string picture, float perSecond, float size, float direction, float spin) =>
        new Particles(new Node(air, "drift"), new ParticleLook
        {
            Picture = picture,
            PerSecond = perSecond,
            Loops = true,
            Life = 6,
            Size = new Vector2(size / 2, size),
            Speed = new Vector2(24, 60),
            Direction = direction,
            Spread = 30,
            Spin = spin,
            Area = new Vector2(1280, 620),
        }).Node;
}
