using Music = Kavora.Games.G011.G011_SoundSystem.Music;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The dice map: each throw moves the fox, and what it finds builds the free games that follow.</summary>
public sealed partial class G011_MapGameMgr : SlotFeature
{
    private const string Place = "map";
    private const int Faces = 6;
    private const int GoldenPaw = 100;
    private const float HintAfter = 5;
    private const int FirstGames = 5;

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
    public bool bChessGameFinish;

    private readonly Label _throwText;

    protected override G011_GameManager Hub => g011gm;

    protected override Exit Exit => Exit.CheckState;

    private Gs.G011ChessMapInfo Map => Hub.gameData.extraInfo.ChessMapInfo;

    /// <summary>Before the first throw the record may be missing, or that of an earlier walk.</summary>
    private bool HasThrown => Data.currentGameType == Gs.EnumGameType.GameFennwick;

    private bool IsAtBridge => Map.AddReward is { MoveToGrid: not 0 };

    private G011_MapFox Fox => _meadow.Fox;

    private G011_SoundSystem Sounds => Hub.soundSystem;

    private bool GoesOn => Hub.Data.nextGameType == Gs.EnumGameType.GameFennwick;

    private bool HasPoints => Hub.gameData.extraInfo.HouseEarnPointList.Count > 0;

    private int PointsThrown => Hub.gameData.extraInfo.HouseEarnPointList[0].Points;

    public void Btn_Dice()
    {
        btnDice.Interactable = false;
        etWait.Cancel();
        Link.SendStep();
    }

    public void CheckReelPanelShow() => ShowGames(Map.FinalFgRound, FreeLayout.Of(Map));

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Hub.panelManager.ShowWinDenmoorBonus());
        yield return Wait.For(Hub.Stage.PassageTo(Place).Play(() =>
        {
            PutUp();
            if (Hub.gameData.extraInfo.IsChessFromHouse)
            {
                Hub.barBottomGame.InitWin();
            }
        }));
    }

    protected override void Restore() => PutUp();

    protected override IEnumerator<Wait> Play()
    {
        bChessGameFinish = false;
        if (HasThrown && _meadow.Bridges.ContainsKey(Map.NowGrid) && IsAtBridge)
        {
            yield return Wait.For(CatchUpBridge());
        }

        while (GoesOn)
        {
            yield return Wait.For(Throw());
            yield return .2f;
        }

        Sounds.StepBack(Music.G011_BGM_DenmoorBonus);
        Sounds.Play(Sound.G011_SE_Goal);
        _goal.Play();
        yield return Wait.While(() => Sounds.Entry(Sound.G011_SE_Goal).Source.IsPlaying);
        bChessGameFinish = true;
    }

    private void PutUp()
    {
        goMapGameRoot.Active = true;
        goArrow.Active = _throwText.Enabled = false;
        Hub.green.ShowCells(false);
        Hub.Stage.GoTo(Place);
        ShowFace(Faces);
        MapInfoInit();
        if (HasThrown)
        {
            MapInfoRecoverSet();
        }

        Sounds.Keep(Music.G011_BGM_DenmoorBonus);
    }

    /// <summary>A server that tells the fresh way gives its stones their amounts.</summary>
    private void MapInfoInit()
    {
        _meadow.Reset();
        ShowGames(FirstGames, new FreeLayout(1, 3, []));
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
            bridge.Set(Map.MapList[grid].MoveToGrid != 0);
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
        if (Map.MoveGrid == 0)
        {
            yield return Wait.For(footMarkToHouse.ShowFootMarkInMap(PointsThrown));
            yield break;
        }

        yield return Wait.For(WaitFoxMove());
        if (Map.NowGrid == _meadow.Points.Count - 1)
        {
            yield break;
        }

        yield return Wait.For(TakeReward());
        if (IsAtBridge)
        {
            yield return Wait.For(CrossBridge());
        }
    }

    private IEnumerator<Wait> WaitFoxMove()
    {
        World.Log.Info($"狐狸：fox.iFoxCurrPosNum = {Fox.iFoxCurrPosNum}", this);
        World.Log.Info($"需要移動：{Map.MoveGrid}", this);
        World.Log.Info($"地圖結果：{Map.NowGrid}", this);
        CheckFoxPos();
        World.Log.Info($"iTempPos = {Fox.iFoxCurrPosNum}", this);
        for (int hop = 0; hop < Map.MoveGrid; hop++)
        {
            int grid = Fox.iFoxCurrPosNum + 1;
            if (grid > Map.NowGrid)
            {
                World.Log.Error("狐狸若往前走會超過目前地圖資訊中應該設定的位置，強制設定回需要移動到的位置", this);
                World.Log.Error($"iTempPos = {grid}", this);
                World.Log.Error($"地圖結果: {Map.NowGrid}", this);
            }

            Fox.FoxMovePoint(Math.Min(grid, Map.NowGrid));
            Sounds.Play(Sound.G011_SE_DenmoorBonusMove);
            yield return Fox.fFoxMoveTime;
            World.Log.Info($"狐狸：{Fox.iFoxCurrPosNum}、地圖結果：{Map.NowGrid}", this);
            yield return .5f;
        }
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
        etWait.After(ArrowTime, () => _arrow.Play("point", 0));
    }

    private IEnumerator<Wait> TakeReward()
    {
        var point = _meadow.Points[Map.NowGrid];
        point.PointSetInfo(null);
        _meadow.Show(Map.MapList);
        return G011_MapPoint.ItemOf(Map.AddReward) is { } item
            ? winItem.ShowWinItemInfo(point.Node, item)
            : winCoin.ShowCoin(point.Node, ServerNumber.Decimal(Map.AddReward.Coins));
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
        World.Log.Info($"*** DiceResult  MoveGrid = {Map.MoveGrid}", this);
        if (HasPoints)
        {
            World.Log.Info($"*** DiceResult  HouseEarnPointList[0].Points = {PointsThrown}", this);
        }

        (imgDice.Enabled, goDiceWhirlEft.Active) = (true, false);
        _die.Play("rest", 0);
        Sounds.Play(Sound.G011_SE_DenmoorBonusDice);
        ShowFace(Map.MoveGrid == 0 ? Faces + (PointsThrown == GoldenPaw ? 1 : 2) : GoesOn ? Map.MoveGrid : World.Random.Range(Map.MoveGrid, Faces + 1));
    }

    private IEnumerator<Wait> CrossBridge()
    {
        var bridge = _meadow.Bridges.GetValueOrDefault(Map.NowGrid);
        Fox.FoxMove(Map.AddReward.MoveToGrid, 2 * Fox.fFoxMoveTime);
        World.Log.Warning("狐狸要過橋，更新狐狸位置", this);
        World.Log.Warning($"更新後，fox.iFoxCurrPosNum = {Fox.iFoxCurrPosNum}", this);
        World.Log.Warning($"更新來源：mapInfo.AddReward.MoveToGrid = {Map.AddReward.MoveToGrid}", this);
        Sounds.Play(Sound.G011_SE_FallBack);
        Link.SendStep();
        yield return 2 * Fox.fFoxMoveTime;
        bridge?.Sink();
        Sounds.Play(Sound.G011_SE_RoadDisappear);
        yield return 1;
        yield return Reply();
        CheckRecord();
        yield return Wait.For(TakeReward());
    }

    /// <summary>A crossing that a break has cut off is not shown again.</summary>
    private IEnumerator<Wait> CatchUpBridge()
    {
        _meadow.Bridges[Map.NowGrid].Set(false);
        yield return Send();
        CheckRecord();
        Fox.SetFoxPos(Map.NowGrid);
        _meadow.Points[Map.NowGrid].PointSetInfo(Map.MapList.ElementAtOrDefault(Map.NowGrid));
        CheckReelPanelShow();
        Bar.SetWinImmediately(Data.decTotalWinNum);
    }

    /// <summary>The server's word holds over where the fox stands.</summary>
    private void CheckFoxPos()
    {
        var (fox, steps, goal) = (Fox.iFoxCurrPosNum, Map.MoveGrid, Map.NowGrid);
        if (fox + steps == goal)
        {
            return;
        }

        World.Log.Error(
            fox < goal ? $"狐狸從目前({fox})位置移動 MoveGrid({steps}) 次後會超過目標位置({goal})" : "狐狸一開始的位置已經站在或超過需要移動到的位置",
            this);
        if (fox >= goal && HasPoints && PointsThrown > 0)
        {
            World.Log.Error("在要移動的時候檢查出本回合的腳印點數不為0，正常情況有點數就不會移動", this);
        }

        if (goal < steps)
        {
            World.Log.Error($"目標位置(NowGrid：{goal})減去移動次數(MoveGrid：{steps})後小於0，不應該出現這種情況", this);
        }
        else
        {
            World.Log.Error($"重新設定目前狐狸位置：{goal - steps}", this);
            Fox.SetFoxPos(goal - steps);
        }
    }

    private void ShowFace(int face) => imgDice.Picture = World.Art[_theme.Own(FormattableString.Invariant($"dice-{face}"))];
}
