/*
 * Runs the dice map as a feature of the slot game. Intro or Restore puts the map up through PutUp;
 * Play then repeats Throw while the server names the map as the next game, and ends with the goal
 * animation. Each Throw waits for Btn_Dice, takes the server's reply in WaitDiceResult, and hands
 * over to the fox's walk or to the foot marks. The timer etWait carries the arrow hint, and after
 * each reply CheckRecord must pass before Map is read.
 */
using Music = Kavora.Games.G011.G011_SoundSystem.Music;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The dice map: each throw moves the fox, and what it finds builds the free games that follow.</summary>
public sealed partial class G011_MapGameMgr : SlotFeature
{
    private const string HouseName = "map";
    private const int Faces = 6;
    private const int GoldenPaw = 100;
    private const float HintAfter = 5;

    public G011_GameManager g011gm;
    public EasingTimer etWait;
    public Node goMapGameRoot;
    public Node goArrow;
    public Node goDiceWhirlEft;
    public Node tfReelPanelGroup;
    public G011_MapPointWinCoinCtrl winCoin = null!;
    public G011_MapPointWinItemCtrl winItem = null!;
    public G011_MapFootMarkToHouse footMarkToHouse = null!;
    public Label txtGetFreeRounds;
    public Button btnDice;
    public Image imgDice;
    public float fDiceRollingTime = 1;

    private readonly Label _throwText;

    protected override G011_GameManager Hub => g011gm;

    public override bool IsAtAverage => Hub.gameData.extraInfo.IsChessFromHouse;

    protected override Exit Exit => Exit.CheckState;

    private Gs.G011ChessMapInfo Map => Hub.gameData.extraInfo.ChessMapInfo;

    /// <summary>The die was thrown in this walk. Before that the record may be missing, or that of an earlier one.</summary>
    private bool HasThrown => Data.currentGameType == Gs.EnumGameType.GameFennwick;

    private G011_SoundSystem Sounds => Hub.soundSystem;

    private bool GoesOn => Hub.Data.nextGameType == Gs.EnumGameType.GameFennwick;

    private bool HasPoints => Hub.gameData.extraInfo.HouseEarnPointList.Count > 0;

    /// <summary>
    /// The list must hold an entry. CheckFoxPos asks HasPoints first; the throw reads this only
    /// where MoveGrid is 0.
    /// </summary>
    private int PointsThrown => Hub.gameData.extraInfo.HouseEarnPointList[0].Points;

    /// <summary>
    /// Switching the button off is what ends the wait in Throw, and it also bars a second step for
    /// the same throw. The reply is taken later, in WaitDiceResult.
    /// </summary>
    public void Btn_Dice()
    {
        btnDice.Interactable = false;
        etWait.Cancel();
        Link.SendStep();
    }

    /// <summary>
    /// Called when an item has landed as well as on recovery, so the count changes with the
    /// flight's end.
    /// </summary>
    public void CheckReelPanelShow() => ShowGames(Map.FinalFgRound, FreeLayout.Of(Map));

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Hub.panelManager.ShowWinDenmoorBonus());
        yield return Wait.For(Hub.Stage.PassageTo(HouseName).Play(() =>
        {
            PutUp();
            if (Hub.gameData.extraInfo.IsChessFromHouse)
            {
                Hub.barBottomGame.WinDisappear();
            }
        }));
    }

    protected override void Restore() => PutUp();

    protected override IEnumerator<Wait> Play()
    {
        // HasThrown comes first because Map may be null without it, and && then stops before Map
        // is read.
        if (HasThrown && _meadow.Bridges.ContainsKey(Map.NowGrid) && IsAtBridge)
        {
            yield return Wait.For(CatchUpBridge());
        }

        while (GoesOn)
        {
            yield return Wait.For(Throw());
        }

        Sounds.Stop(Music.G011_BGM_DenmoorBonus);
        Sounds.Play(Sound.G011_SE_Goal);
        _goal.Play();
        yield return Wait.While(() => Sounds.Entry(Sound.G011_SE_Goal).Source.IsPlaying);
    }

    private void PutUp()
    {
        goMapGameRoot.Active = true;
        goArrow.Active = _throwText.Enabled = false;
        Hub.green.ShowCells(false);
        Hub.Stage.GoTo(HouseName);
        ShowFace(Faces);
        MapInfoInit();
        // Runs after MapInfoInit, whose reset and starting figures it overwrites.
        if (HasThrown)
        {
            MapInfoRecoverSet();
        }

        Sounds.KeepPlaying(Music.G011_BGM_DenmoorBonus);
    }

    /// <summary>A server that tells the fresh way gives its stones their amounts.</summary>
    private void MapInfoInit()
    {
        _meadow.Reset();
        ShowGames((int)World.Art.Facts(_theme.Game).Numbers("free.games")[0], new FreeLayout(1, 3, []));
        // The pattern also fails on a null Map, so without a record the stones stay as the reset
        // left them.
        if (Map is { NowGrid: 0 })
        {
            _meadow.Show(Map.MapList);
        }
    }

    private void MapInfoRecoverSet()
    {
        _meadow.Show(Map.MapList);
        foreach (var (grid, bridge) in _meadow.Bridges)
        {
            // A grid past the end of the list gives null, which fails the pattern and sets the
            // bridge to false.
            bridge.Set(Map.MapList.ElementAtOrDefault(grid) is { MoveToGrid: not 0 });
        }

        Fox.SetFoxPos(Map.NowGrid);
        CheckReelPanelShow();
    }

    private void ShowGames(int games, FreeLayout layout)
    {
        txtGetFreeRounds.Set(games);
        _preview.Show(layout);
        _layout.Says(layout.Sets == 1 ? "g011_layout_one" : "g011_layout", RuleFacts.Text(layout.Sets), RuleFacts.Text(layout.Rows));
    }

    private IEnumerator<Wait> Throw()
    {
        btnDice.Interactable = _throwText.Enabled = true;
        _die.Play("wait", 0);
        etWait.After(HintAfter, ShowArrow);
        yield return Wait.While(() => btnDice.Interactable);
        yield return Wait.For(WaitDiceResult());
        yield return .3f;
        // No steps means the throw gave foot marks for a house: the fox stays and no reward is
        // taken.
        if (Map.MoveGrid == 0)
        {
            yield return Wait.For(footMarkToHouse.ShowFootMarkInMap(PointsThrown));
            yield break;
        }

        yield return Wait.For(WaitFoxMove());
        // The last stone is the goal, and no reward is taken there: with 20 points, NowGrid 19
        // skips this block.
        if (Map.NowGrid < _meadow.Points.Count - 1)
        {
            yield return Wait.For(TakeReward());
            if (IsAtBridge)
            {
                yield return Wait.For(CrossBridge());
            }
        }

        yield return .2f;
    }

    /// <summary>Without its record a step cannot be shown. The task fails, and the new sign-in brings the walk back.</summary>
    private void CheckRecord()
    {
        if (Map is null)
        {
            throw new InvalidDataException(Hub.gameData.HasRecord
                ? "*** g011gm.gameData.extraInfo.ChessMapInfo = null，無法判斷骰子內容"
                : "*** g011gm.gameData.extraInfo = null，無法判斷骰子");
        }
    }

    private void ShowArrow()
    {
        goArrow.Active = true;
        _arrow.Play("come", 0);
        // Uses the same timer as the hint, so Btn_Dice can cancel this too.
        etWait.After(ArrowTime, () => _arrow.Play("point", 0));
    }

    /// <summary>The throw that reaches the goal may show more than it needs.</summary>
    private IEnumerator<Wait> WaitDiceResult()
    {
        _throwText.Enabled = false;
        _arrow.Play("go", 0);
        _die.Play("throw", 0);
        yield return ThrowTime;
        (imgDice.Enabled, goDiceWhirlEft.Active, goArrow.Active) = (false, true, false);
        Sounds.Play(Sound.G011_SE_DenmoorBonusRollDice);
        yield return fDiceRollingTime;
        yield return Reply();
        CheckRecord();
        (imgDice.Enabled, goDiceWhirlEft.Active) = (true, false);
        _die.Play("rest", 0);
        Sounds.Play(Sound.G011_SE_DenmoorBonusDice);
        // Steps of 4 show dice-4 while the map goes on. The last throw draws a face from MoveGrid
        // up, yet the fox still hops only MoveGrid times. Without steps, 100 points show dice-7
        // and other amounts dice-8.
        ShowFace(Map.MoveGrid == 0 ? Faces + (PointsThrown == GoldenPaw ? 1 : 2) : GoesOn ? Map.MoveGrid : World.Random.Range(Map.MoveGrid, Faces + 1));
    }

    private void ShowFace(int face) => imgDice.Picture = World.Art[_theme.Own(FormattableString.Invariant($"dice-{face}"))];
}
