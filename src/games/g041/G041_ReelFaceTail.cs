/*
 * Gives each cell of the reels a trail beside the load it inherits. ShowTail picks the trail's
 * picture by the wild and starts a looping stretch; HideTail ends it at once or with a closing
 * clip, after which the tail turns itself off. Init clears load and trail together.
 */
using System.Numerics;

namespace Kavora.Games.G041;

/// <summary>What a turning reel adds to a symbol: the load of a changed wild, and the trail that a wisp draws behind it.</summary>
public sealed class G041_ReelFaceTail : G041_ReelFaceBase
{
    private const string PARAM_INIT = "Symbol_init";
    private const string PARAM_HIDE = "Symbol_arrow";

    private static readonly ClipSet Motions = new(
        "trail",
        new Clip(PARAM_INIT, .4f, true,
            new Track("", Moves.ScaleY, (0, 1), (.2f, 1.16f), (.4f, 1)),
            new Track("", Moves.ScaleX, (0, 1), (.1f, .92f), (.3f, 1.05f), (.4f, 1))),
        new Clip(PARAM_HIDE, .45f, false,
            new Track("", Moves.ScaleY, (0, 1), (.12f, 1.4f, Ease.Out), (.45f, 0, Ease.In)),
            new Track("", Moves.Alpha, (.2f, 1), (.45f, 0))));

    private readonly G041_GameManager _hub;
    private readonly Animator _animCtrlTail;

    public G041_ReelFaceTail(FaceView face, G041_GameManager hub)
        : base(Middle(face, hub), hub)
    {
        _hub = hub;
        var tail = new Node(face.Content, "tail") { Active = false };
        // The trail sits off the tail's origin, so scaling the tail also moves it: at a stretch of
        // 1.16 its middle goes from 1.15 to about 1.33.
        var trail = new Node(tail, "trail") { Scale = new Vector2(.55f), LocalPosition = new Vector2(0, 1.15f) };
        Trail = new Sprite(trail, hub.World.Art[hub.PictureOf("tail", 1)]);
        _animCtrlTail = new Animator(tail, Motions);
        // The closing clip does not loop, so its end is what takes the tail off the screen.
        _animCtrlTail.Ended += _ => tail.Active = false;
    }

    public Sprite Trail { get; }

    public override void Init()
    {
        base.Init();
        HideTail(true);
    }

    public void ShowTail(int rWildId)
    {
        Trail.Picture = _hub.World.Art[_hub.PictureOf("tail", _hub.GetScatterIdCorrespondingToWildId(rWildId))];
        // The tail is inactive after either way of hiding, so it has to be turned on before it
        // plays.
        _animCtrlTail.Node.Active = true;
        _animCtrlTail.Play(PARAM_INIT, 0);
    }

    public void HideTail(bool isImmediately)
    {
        if (isImmediately)
        {
            // A tail that is already closing is left alone, so a second call does not start the
            // clip over.
            _animCtrlTail.Node.Active = false;
        }
        else if (_animCtrlTail.Node.Active && !_animCtrlTail.IsState(PARAM_HIDE))
        {
            _animCtrlTail.Play(PARAM_HIDE, 0);
        }
    }

    /// <summary>The load lies on the symbol's word, which has a place of its own in the drawing order.</summary>
    private static Node Middle(FaceView face, G041_GameManager hub)
    {
        // The value must be placed for the wild first. The node then undoes the plate's offset, so
        // that the load lies in the middle of the symbol and not of its word.
        face.PlaceValue(G041_GameManager.SYMBOL_ID_W1);
        return new Node(face.Value.Node, "middle") { Position = new Vector2(0, -hub.Stage.View.Symbols.Plates[G041_GameManager.SYMBOL_ID_W1].CenterY) };
    }
}
