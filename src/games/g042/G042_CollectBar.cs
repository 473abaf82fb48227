/*
 * Adds to the road meter a notice that explains it, and the sounds and picture of its honey.
 * Explain opens the notice, and the button, the next spin or a timer closes it, all through
 * Btn_CloseNoticeBoard. One task field holds whichever delay is pending, so that opening or
 * closing can cancel it.
 */
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The meter that honey fills on the way to the next point of the map. A press explains it.</summary>
public sealed class G042_CollectBar : RoadMeter
{
    private const float CloseButtonComes = .5f;
    private const float NoticeStays = 5;
    private const float NoticeGoes = .28f;

    private readonly Node _notice;
    private readonly Button _btnNoticeBoardClose;
    private StepTask? _enumeratorNoticeBoard;

    internal G042_CollectBar(Node on, SlotStage stage, G042_GameManager hub)
        : base(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
    {
        _notice = new Node(stage.View.Node, "meter-notice");
        PanelKit.Dim(_notice);
        var board = new Node(_notice, "board") { SizeDelta = new(620, 250) };
        board.Bar("kit/panel-nineslice", 0, 0, 620, 250);
        board.Picture(stage.Theme.Own("building-3"), 36, 46, 150);
        board.Paragraph("", 204, 44, 370, 164, Looks.Row with { Size = 26 }).Says("g042_meter_text").AlignY = AlignY.Middle;
        _btnNoticeBoardClose = PanelKit.Close(board, Btn_CloseNoticeBoard);
        _notice.Active = false;
    }

    public override void SpinBegins()
    {
        base.SpinBegins();
        // Runs at each spin, and returns at once if the notice is not open.
        Btn_CloseNoticeBoard();
    }

    /// <summary>Honey flies in before a respin begins, too.</summary>
    public override IEnumerator<Wait>? BeforeWins() => HasNews ? Gather() : null;

    public void Btn_CloseNoticeBoard()
    {
        if (!_notice.Active)
        {
            return;
        }

        // Without this, a close in the first half second would let the button appear on a board
        // that is fading out.
        _enumeratorNoticeBoard?.Stop();
        _btnNoticeBoardClose.Node.Active = false;
        // The notice stays active until the fade ends; only then is it switched off.
        World.Tweens.Fade(_notice, 0, NoticeGoes).OnComplete(() => _notice.Active = false);
    }

    protected override void Explain()
    {
        _enumeratorNoticeBoard?.Stop();
        // A fade from an earlier close would go on to hide the notice that is being opened, so it
        // is killed before the alpha is set back to 1.
        World.Tweens.Kill(_notice);
        (_notice.Active, _notice.Alpha, _btnNoticeBoardClose.Node.Active) = (true, 1, false);
        _notice.Child("board")!.Bump(.6f);
        // The button comes after .5 seconds, and the notice closes itself 5 seconds later, 5.5
        // after the press. The second delay takes over the field, so Stop reaches it too.
        _enumeratorNoticeBoard = Delay(CloseButtonComes, () =>
        {
            _btnNoticeBoardClose.Node.Active = true;
            _enumeratorNoticeBoard = Delay(NoticeStays, Btn_CloseNoticeBoard);
        });
    }

    private static MeterStyle StyleOf(G042_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G042_G015_SE_MeterOFF), sounds.Entry(Sound.G042_G015_SE_MeterON)),
        sounds.Entry(Sound.G042_G024_SE_WildCollectB),
        sounds.Entry(Sound.G042_G014_SE_MeterFull))
    {
        Flight = sounds.Entry(Sound.G042_G024_SE_WildCollectA),
        GatherTime = .5f,
        Collects = "map-cell",
    };
}
