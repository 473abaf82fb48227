using System.Numerics;

namespace Kavora.Games.G003;

/// <summary>Three reels with a handle, a line and the gem of their machine, on a board of their own.</summary>
public sealed partial class G003_ClassicSlots
{
    private const int ReelCount = 3;
    private const int Rows = 3;
    private const int Faces = 5;

    private static readonly Clip Pull = new("pull", .7f, false, new Track("", Moves.ScaleY, (0, 1), (.22f, -.55f, Ease.In), (.7f, 1, Ease.OutBack)));

    private readonly ReelsView _view;
    private readonly G003_ClassicSymbolWin _classicSymbolWin;
    private readonly Animator _handleCtrl;

    internal G003_ClassicSlots(Node node, Node board, SlotTheme theme, G003_GameManager hub, int machine)
        : base(node)
    {
        (_hub, _machine) = (hub, machine);
        _loop = new SpinLoop(node)
        {
            GoesOn = () => Record.CurrRound < Record.MaxRound,
            StopTiming = MakeStopTiming,
            ShowResult = ShowResult,
            IsSpinHeard = static () => false,
            Begins = SpinBegins,
            Turns = () => hub.soundSys.KeepPlaying(G003_SoundSystem.Music.ClassicSlot_BGM_Main),

            // A jackpot is still counted on the bar when the game goes on; only the overlay of its big win holds it up.
            BeforeNext = hub.BigWinHasGone,
        };
        var body = board.Box("body", 0, 0, 1, 1).Stands(new Place(-118, 0, 1280, 720), new Place(60, 86, 720, 1280, .88f));
        var socket = body.Box("handle", 0, 0, 1, 1).Stands(new Place(284, 150, 76, 240), new Place(-62, 590, 76, 240));
        body.OnForm(upright => socket.Active = upright);
        socket.Bar("kit/button-gold", 10, 196, 100, 56);
        var handle = socket.Picture(theme.Own("handle"), 0, 0, 76).Node.TurnAbout(38, 222);
        _handleCtrl = new Animator(handle, new ClipSet("handle", Pull));

        _view = ReelKit.Reels(body, theme, ReelCount, Rows, Faces);
        reelMgr = ReelBuilder.PlainReels(_view);
        _classicSymbolWin = new G003_ClassicSymbolWin(node, _view);

        // The gem of the machine stands on both arrows of its line.
        ClassicBuilder.MarkLine(_view);
        var marks = _view.NewLayer("line");
        foreach (int side in (int[])[0, 1])
        {
            var mark = new Node(marks, "gem") { AnchorMin = new Vector2(side, .5f), AnchorMax = new Vector2(side, .5f), SizeDelta = new Vector2(44) };
            mark.Position = new Vector2(side == 0 ? -22 : 14, 0);
            _ = new FittedImage(mark, _view.Symbols.Pictures[G003_TopJpManager.Gems[machine]]);
        }
    }
}
