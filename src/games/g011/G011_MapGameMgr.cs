using Music = Kavora.Games.G011.G011_SoundSystem.Music;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The dice map: each throw moves the fox, and what it finds builds the free games that follow.</summary>
public sealed partial class G011_MapGameMgr : SlotFeature
{
    private const int Faces = 6;
    private const int GoldenPaw = 100;
    private const float HintAfter = 5;
    private const float FaceChanges = .1f;

    public G011_GameManager g011gm;
    public EasingTimer etWait;
    public Node goMapGameRoot;
    public Node goArrow;
    public Label txtGetFreeRounds;
    public Button btnDice;
    public Image imgDice;
    public float fDiceRollingTime = 1;
    public bool bChessGameFinish;

    private readonly Label _throwText;

    protected override Exit Exit => Exit.CheckState;

    private Gs.G011ChessMapInfo Map => g011gm.gameData.extraInfo.ChessMapInfo;

    private G011_MapFox Fox => _meadow.Fox;

    private G011_SoundSystem Sounds => g011gm.soundSystem;

    private bool GoesOn => g011gm.Data.nextGameType == Gs.EnumGameType.GameFennwick;

    private int PointsThrown => g011gm.gameData.extraInfo.HouseEarnPointList[0].Points;

    public void Btn_Dice()
    {
        btnDice.Interactable = false;
        Link.SendStep();
    }

    public void CheckReelPanelShow() => _preview.Show(FreeLayout.Of(Map));

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(g011gm.panelManager.ShowWinDenmoorBonus());
        g011gm.green.ToMap.Play();
        Sounds.Play(Sound.G011_SE_DenmoorBonusCutSence);
        yield return etWait.WaitFor(.75f);
        PutUp();
        if (g011gm.gameData.extraInfo.IsChessFromHouse)
        {
            g011gm.barBottomGame.InitWin();
        }

        yield return etWait.WaitFor(.3f);
    }

    protected override void Restore() => PutUp();

    protected override IEnumerator<Wait> Play()
    {
        bChessGameFinish = false;
        while (GoesOn)
        {
            yield return Wait.For(Map.AddReward.MoveToGrid != 0 ? CrossBridge() : Throw());
            yield return etWait.WaitFor(.2f);
        }

        Sounds.Stop(Music.G011_BGM_DenmoorBonus);
        Sounds.Play(Sound.G011_SE_Goal);
        Shine(Fox.Node);
        yield return Wait.While(() => Sounds.Entry(Sound.G011_SE_Goal).Source.IsPlaying);
        bChessGameFinish = true;
    }

    /// <summary>The map as the last reply told it; a bridge that is still to be crossed stands.</summary>
    private void PutUp()
    {
        goMapGameRoot.Active = true;
        goArrow.Active = _throwText.Enabled = false;
        g011gm.green.ShowBare("sky");
        foreach (var (point, reward) in _meadow.Points.Zip(Map.MapList))
        {
            point.PointSetInfo(reward);
        }

        foreach (var (grid, bridge) in _meadow.Bridges)
        {
            bridge.Alpha = Map.MapList[grid].MoveToGrid != 0 || grid == Map.NowGrid && Map.AddReward.MoveToGrid != 0 ? 1 : 0;
        }

        ShowFace(Faces);
        Fox.SetFoxPos(Map.NowGrid);
        txtGetFreeRounds.Set(Map.FinalFgRound);
        CheckReelPanelShow();
        Sounds.Keep(Music.G011_BGM_DenmoorBonus);
    }

    private IEnumerator<Wait> Throw()
    {
        btnDice.Interactable = _throwText.Enabled = true;
        _die.Play("wait", 0);
        etWait.SetInformationWithCallback(HintAfter, true, false, () => goArrow.Active = true);
        yield return Wait.While(() => btnDice.Interactable);
        yield return Wait.For(WaitDiceResult());
        yield return etWait.WaitFor(.3f);
        if (Map.MoveGrid == 0)
        {
            yield return Wait.For(BringPoints());
            yield break;
        }

        for (int grid = Map.NowGrid - Map.MoveGrid + 1; grid <= Map.NowGrid; grid++)
        {
            Fox.FoxMovePoint(grid);
            Sounds.Play(Sound.G011_SE_DenmoorBonusMove);
            yield return etWait.WaitFor(Fox.fFoxMoveTime + .5f);
        }

        if (GoesOn)
        {
            yield return Wait.For(TakeReward());
        }
    }

    /// <summary>The throw that reaches the goal may show more than it needs.</summary>
    private IEnumerator<Wait> WaitDiceResult()
    {
        goArrow.Active = _throwText.Enabled = false;
        _die.Play("throw", 0);
        Sounds.Play(Sound.G011_SE_DenmoorBonusRollDice);
        for (int turn = 0; turn * FaceChanges < fDiceRollingTime || !g011gm.gameNetwork.bReceiveSpinResponse; turn++)
        {
            ShowFace(1 + turn * 5 % Faces);
            yield return etWait.WaitFor(FaceChanges);
        }

        _die.Play("rest", 0);
        Sounds.Play(Sound.G011_SE_DenmoorBonusDice);
        ShowFace(Map.MoveGrid == 0 ? Faces + (PointsThrown == GoldenPaw ? 1 : 2) : GoesOn ? Map.MoveGrid : World.Random.Range(Map.MoveGrid, Faces + 1));
    }

    private IEnumerator<Wait> CrossBridge()
    {
        var bridge = _meadow.Bridges[Map.NowGrid];
        Fox.FoxMove(Map.AddReward.MoveToGrid, 2 * Fox.fFoxMoveTime);
        Sounds.Play(Sound.G011_SE_FallBack);
        Link.SendStep();
        yield return etWait.WaitFor(2 * Fox.fFoxMoveTime);
        World.Tweens.Fade(bridge, 0, .6f);
        Sounds.Play(Sound.G011_SE_RoadDisappear);
        yield return etWait.WaitFor(1);
        yield return Wait.Until(() => g011gm.gameNetwork.bReceiveSpinResponse);
        yield return Wait.For(TakeReward());
    }

    private void ShowFace(int face) => imgDice.Picture = World.Art[_theme.Own(FormattableString.Invariant($"dice-{face}"))];
}
