/*
 * Runs the respin from its entry to its last spin. Intro lays a fresh board; Play opens closed
 * balls, then spins and opens again for as long as the server names another respin. A spin starts
 * the reels and sends the request; the reply fills in their results and the stop callbacks lay
 * what landed. The level, the frame height, the list of balls and the shown rounds are shared by
 * these steps, and each spin resets the list and its count.
 */
using static Kavora.Games.G006.G006_GameManager;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>The respin: it spins by itself, totems stay, magic balls open one after another, and in the end all totems pay.</summary>
public sealed partial class G006_RespinGame : SlotFeature
{
    private const int Ball = (int)G006_SpecialId.Sp;
    private const uint FirstRounds = 3;
    private const int Empty = G006_RespinWinSymCtrl.Empty;

    /// <summary>The place comes to light so long after the change behind the gate, and with it the panel in the bar's place.</summary>
    private const float BarStays = .1f;

    /// <summary>
    /// Index into listHalvexId, 0 to 3, not a symbol id.
    /// </summary>
    public int iHalvexLevel;
    public int iCurrentFrameHeight = Rows;

    private readonly G006_RespinUiMgr _uiMgr;
    internal readonly ReelMgr_Voltaris reelMgr;
    private readonly ReelStopTiming _stopTiming;
    private readonly RespinPanel _panel;
    private readonly Node _board;
    private readonly Node _shown;
    private uint _respinRound;
    /// <summary>
    /// The number of rounds on the panel. It may be one ahead of the server's MaxRound, because a
    /// landing earns its spin before the next reply.
    /// </summary>
    private uint _respinRounds;
    private bool _isTurning;

    /// <summary>
    /// The cells must exist before the reels are built on them, and the reels before their
    /// callbacks are set.
    /// </summary>
    public G006_RespinGame(Node node, G006_GameManager hub, SlotStage stage)
        : base(node)
    {
        Hub = hub;
        _board = new Node(stage.Screen, "respin-board") { SiblingIndex = hub.goBaseGame.SiblingIndex + 1, Visible = false }.Fill();
        _shown = new Node(node, "shown") { Visible = false }.Fill();
        _spirit = new TotemSpirit(_board, stage);
        _uiMgr = new G006_RespinUiMgr(_board, stage, hub.spriteStore);
        _panel = new RespinPanel(_shown, stage);
        _expandCaption = CaptionKit.Caption(node, "g006_expand", stage.Theme.Own("bomb"), CaptionTime);
        _extraRowCaption = CaptionKit.Caption(node, "g006_extra_row", stage.Theme.Own("extra-row"), CaptionTime);
        _levelUpCaption = CaptionKit.Caption(node, "g006_increase", stage.Theme.Own("level-up"), CaptionTime);
        reelMgr = ReelBuilder.PlainRespinCells(_uiMgr.Cells, ReelPace.Normal with { Loop = .24f, First = 16, Rest = 4 });
        // The reels may not land before the reply has arrived, since it brings the symbols they
        // stop on.
        _stopTiming = new ReelStopTiming(reelMgr) { MayLand = () => hub.gameNetworkBase.bReceiveSpinResponse };
        foreach (var reel in Reels)
        {
            reel.m_actWaitStopOver = ReelWaitStopCB;
            reel.m_actStopOver = ReelStopOverCB;
            reel.actExtra = ReelFaceExtraInfoCheck;
        }
    }

    protected override G006_GameManager Hub { get; }

    protected override G006_SlotMainGame Game => (G006_SlotMainGame)base.Game;

    protected override Exit Exit => Exit.CheckState;

    protected override G006_GameData Data => Hub.gameData;

    private Gs.CommonReSpinGameInfo Info => Data.extraInfo.RsCommonInfo;

    private G006_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>
    /// Looked up at each read, so the level must be set before totems are laid.
    /// </summary>
    private int Totem => listHalvexId[iHalvexLevel];

    public void RespinBaseSet()
    {
        // Has to precede Show, which sets the respin flag; afterwards CurrentMusic would name the
        // respin's music and the old track would not be the one stopped.
        Sounds.Stop(Hub.CurrentMusic);
        Show(true);
        _panel.Open(Hub.topBarBase.Level);
        _panel.ShowWon(Data.decTotalWinNum);
        SetReelTape();
        Game.PlayMusic();
    }

    protected override void OnFixed()
    {
        if (_isTurning)
        {
            _stopTiming.Step();
        }
    }

    protected override IEnumerator<Wait> Intro()
    {
        RespinBaseSet();
        SetFirstInReelFace();
        // The first spin waits until the passage has cleared.
        yield return Wait.For(Hub.RespinPassage.Clears());
    }

    /// <summary>Begins with the balls that are still closed, so that it also takes an interrupted spin up.</summary>
    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.For(OpenBalls());
        while (Data.nextGameType == Gs.EnumGameType.GameRespin)
        {
            // After a wheel the tape is taken anew from the data before the reels turn.
            if (Data.currentGameType == Gs.EnumGameType.GameWheel)
            {
                SetReelTape();
            }

            yield return 1;
            BtnCB_Spin();
            yield return Wait.Until(() => _stopTiming.IsOver);
            _isTurning = false;
            _uiMgr.Lights.Fast = false;
            FindBalls();
            // With nothing to open, OpenBalls returns at once, so this pause lets the landing be
            // seen.
            if (_listRespinSpPos.Count == 0)
            {
                yield return 1;
            }

            yield return Wait.For(OpenBalls());
        }

        // Wheels are played while balls open, so one still pending here is out of order and is
        // logged.
        if (Data.nextGameType == Gs.EnumGameType.GameWheel)
        {
            World.Log.Error("依照流程寫法不會在 Respin 的 CheckState 遇到 nextGameType = GameWheel 的情況，請檢查", this);
        }
    }

    private void Show(bool isOn)
    {
        // The flag must be set before ShowScene, which chooses the place and the reels by it.
        Hub.bInRespinGame = _board.Visible = _shown.Visible = isOn;
        if (isOn && Hub.Stage.IsOnTheWay)
        {
            Delay(BarStays, () => Hub.barBottomGame.Node.Visible = false);
        }
        else
        {
            Hub.barBottomGame.Node.Visible = !isOn;
        }

        Hub.ShowScene();
    }

    /// <summary>The board of a new respin: the first column, at the level of the bet's sign.</summary>
    private void SetFirstInReelFace()
    {
        ClearBoard(Hub.topBarBase.Level, Rows);
        for (int row = 0; row < Rows; row++)
        {
            // The pole set up by ClearBoard stands for these totems; the cells still hold the
            // symbols so that they count.
            Put(0, row, Totem).HideSymbol();
        }

        _listRespinSpPos.Clear();
        SetFinishedCount(0);
        ShowRounds(0, FirstRounds);
        ShowWays();
    }

    /// <summary>
    /// Leaves an empty board with all cells turning. The level is set after Init, and cells that
    /// Put had hidden are made visible again.
    /// </summary>
    private void ClearBoard(int level, int rows)
    {
        _uiMgr.Init();
        SetLevel(level);
        iCurrentFrameHeight = rows;
        foreach (var reel in Reels)
        {
            reel.Node.Visible = true;
            reel.SetReelFaceInit(Column(Empty));
        }

        Array.ForEach(_uiMgr.Cells.Cells, column => Array.ForEach(column, cell => cell.Visible = true));
    }

    /// <summary>
    /// Gives the panel the number of paying cells in each column up to the present height; call it
    /// after any change to the board.
    /// </summary>
    private void ShowWays() => _panel.ShowWays(
        Enumerable.Range(0, Columns).Select(column => Enumerable.Range(0, iCurrentFrameHeight).Count(row => _uiMgr[column, row].Pays)),
        iHalvexLevel,
        Hub.RoundBet);

    /// <summary>
    /// Stores both numbers while passing them on, so the fields match the panel.
    /// </summary>
    private void ShowRounds(uint current, uint most) => _panel.ShowRounds(_respinRound = current, _respinRounds = most);

    private void BtnCB_Spin()
    {
        _stopTiming.Spin();
        _isTurning = true;
        _uiMgr.Lights.Fast = true;
        // Counted up ahead of the reply, which then sets the server's own numbers.
        ShowRounds(_respinRound + 1, _respinRounds);
        Sounds.Play(Sound.G006_SE_FeatureSpin);
        // The count belongs to the balls of one spin; an old one would skip as many balls of the
        // new spin. It is reset before the request goes out.
        SetFinishedCount(0);
        _listRespinSpPos.Clear();
        _uiMgr.ShowSpin(iCurrentFrameHeight);
        Hub.gameNetworkBase.SendStep();
    }
}
