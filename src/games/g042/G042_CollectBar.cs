using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The meter that honey fills on the way to the next point of the map. A press explains it.</summary>
public sealed class G042_CollectBar : BetLockedMeter
{
    private const float NoticeStays = 5.5f;

    private readonly G042_GameManager g042gm;
    private readonly SlotStage _stage;
    private readonly Node _notice;
    private readonly OneShot _full;
    private StepTask? enumerator_NoticeBoard;

    internal G042_CollectBar(Node on, SlotStage stage, G042_GameManager hub) : base(StageKit.Meter(on, stage.Theme, "map-cell", G042_SlotMainGame.VisibleRows))
    {
        (g042gm, _stage) = (hub, stage);
        btnCoinIntro.Face = null;
        Start.Get<Image>()!.Picture = World.Art[stage.Theme.Own("map-cell")];
        _full = OneShotKit.Flash(imgMapSymbol.Node, 71, 71, 380, 1);
        _notice = stage.View.NewLayer("meter-notice");
        PanelKit.Dim(_notice);
        var board = new Node(_notice, "board") { SizeDelta = new(620, 250) };
        board.Bar("kit/panel-nineslice", 0, 0, 620, 250);
        board.Picture(stage.Theme.Own("building-3"), 36, 46, 150);
        board.Paragraph("", 204, 44, 370, 164, Looks.Row with { Size = 26 }).Says("g042_meter_text").AlignY = AlignY.Middle;
        PanelKit.Close(board, Btn_CloseNoticeBoard);
        _notice.Active = false;
    }

    protected override RoundHub Hub => g042gm;

    /// <summary>A meter that has led to a point was full, whatever it shows afterwards.</summary>
    public override void TakeCount(Gs.Progress progress)
    {
        if (g042gm.gameData.nextGameType is not (Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuperfree))
        {
            base.TakeCount(progress);
            return;
        }

        SetCurrentQueue(progress.Max);
        SetCurrentQueue(progress.Current);
    }

    public override void Follow(decimal bet, bool isFirst)
    {
        if (FollowWithHint(bet, isFirst) && !isFirst)
        {
            g042gm.soundSystem.Play(bCoinHintIsShow ? Sound.G042_G015_SE_MeterOFF : Sound.G042_G015_SE_MeterON);
        }
    }

    /// <summary>Honey flies in from its cells, then the meter moves to its next count.</summary>
    public IEnumerator<Wait> Gather(Node[] honey)
    {
        if (honey.Length > 0)
        {
            g042gm.soundSystem.Play(Sound.G042_G024_SE_WildCollectA);
            Array.ForEach(honey, cell => ThrowKit.Throw(Node, _stage.Theme.Own("map-cell"), 96, cell, Start));
            yield return GameWait.Seconds(.5f);
            g042gm.soundSystem.Play(Sound.G042_G024_SE_WildCollectB);
            Start.Bump(1.5f);
        }

        SetBarByQueue(Hub.Progress.Max, false, false);
        if (iCollectNum_Current >= iCollectNum_Max)
        {
            Delay(fObjMoveTime, ShowBarFull);
        }
    }

    public void SetBarMapBuilding() => imgMapSymbol.Picture = World.Art[_stage.Theme.Own(G042_MapManager.PictureOf(g042gm.mapManager.Reached + 1))];

    public void Btn_CloseNoticeBoard()
    {
        enumerator_NoticeBoard?.Stop();
        _notice.Active = false;
    }

    protected override void Press()
    {
        if (bCoinHintIsShow)
        {
            RaiseBet();
            return;
        }

        Btn_CloseNoticeBoard();
        _notice.Active = true;
        _notice.Child("board")!.Bump(.6f);
        enumerator_NoticeBoard = Delay(NoticeStays, () => _notice.Active = false);
    }

    private void ShowBarFull()
    {
        g042gm.soundSystem.Play(Sound.G042_G014_SE_MeterFull);
        imgMapSymbol.Node.Bump();
        _full.Play();
    }
}
