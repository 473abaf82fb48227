/*
 * Runs the round of falling leaves that a wheel bonus or a bank visit can lead to. Play sets the
 * round up from the server's amounts, asks the start board if no pick has been answered yet,
 * starts the waves, and then waits for both the finish and the server's last reply. A touched leaf
 * calls back into ShowPickValue, which shows the next amount, lowers the count and raises the win
 * in the bar. AddBoard must run before Play, because _startGameUI is null until then.
 */
using System.Globalization;
using Music = Kavora.Games.G004.G004_SoundSystem.Music;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>Leaves fall in waves. Whichever is touched shows the next of the amounts that the server has drawn.</summary>
public sealed class G004_PickGame : PickGameSystemBase
{
    /// <summary>
    /// Also the size of a wave: GenerateToken dresses this many of the newest leaves.
    /// </summary>
    private const int Lanes = 6;
    private const float RollTime = 1;

    private static readonly float[] Sizes = [1, .8f, .7f];

    private readonly G004_GameManager _hub;
    private readonly Label _remainTimesTxt;
    private readonly Node _bgParticle;
    private readonly Node _pickGameRemainBar;
    private readonly Node _field;
    private AskingBoard _startGameUI = null!;

    public G004_PickGame(Node node, SlotStage stage, G004_GameManager hub)
        : base(node)
    {
        var (theme, house) = (stage.Theme, stage.HouseOf(SlotStage.Pick));
        slotGameManager = _hub = hub;
        dropRate = 1.2f;
        waitTimeSpin = new EasingTimer(new Node(node, "wait"));
        _field = new Node(house.Middle, "field").Fill();
        _ = new SortGroup(_field);
        _bgParticle = FallingLeaves.Over(_field, theme, perSecond: 16, speed: 70, size: 30);
        generatedPosition = [.. Enumerable.Range(0, Lanes).Select(AddLane)];
        var ceiling = house.GroupAt("ceiling");
        dropObjectPool = new PickGameDropObjectPool(new Node(node, "pool"))
        {
            template = new Template<PickGameDropObjectBase>(token => new G004_PickGameDropObj(token, theme, ceiling, ShowPickValue)),
        };
        var sign = _pickGameRemainBar = BarKit.Field(house.GroupAt("picks left"), 0, 0, 400, 64);
        sign.Text("", 262, 32, new TextLook(30, Edge: 5), Align.Right, 236).Says("g004_picks_left");
        _remainTimesTxt = sign.Text("", 280, 32, new TextLook(44, Face.Gold, 7), Align.Left, 100);
        _pickGameRemainBar.Active = false;
    }

    private G004_GameData Data => _hub.gameData;

    /// <summary>The board comes over the bars.</summary>
    public void AddBoard() => _startGameUI = _hub.Boards.Add("picks", BoardStyle.Start("falling-token", "g004_picks", "g004_picks_won") with { PressSound = null });

    /// <summary>Plays the picks that are left, until the server has answered the last one.</summary>
    /// <param name="lingers">Seconds from the last leaf until the game goes on at the earliest.</param>
    public IEnumerator<Wait> Play(float lingers = 0)
    {
        _hub.soundSys.KeepPlaying(Music.PickGame);
        if (Data.decTotalWinNum > 0)
        {
            _hub.barBottomGame.SetWinImmediately(Data.decTotalWinNum);
        }

        InitailGame(Data.pickGameData);
        if (pickUpperLimit == 0)
        {
            yield break;
        }

        // With some picks already answered, a resumed round goes straight to the leaves and skips
        // the start board.
        if (Data.Picks.NowPickgameTimes == 0)
        {
            _startGameUI.Style = _startGameUI.Style with { Dress = Data.IsBankPick ? BoardDress.Super : BoardDress.Feature };
            yield return Wait.For(_startGameUI.Ask(Data.pickGameTotalTimes));
        }

        StartGame();
        yield return Wait.Until(() => IsGameFinish);
        yield return lingers;
        // The leaves can be done before the server's answer is in, so the callers go on only when
        // the next game is another one or the answered picks have reached the total.
        yield return Wait.Until(() => Data.nextGameType != Gs.EnumGameType.GamePick || Data.Picks.NowPickgameTimes >= Data.pickGameTotalTimes);
    }

    public override void InitailGame(string[] data)
    {
        base.InitailGame(data);
        // Starts from what is already won, since ShowTotalWin only adds to it.
        barTotalWin = Data.decTotalWinNum;
        _bgParticle.Active = _pickGameRemainBar.Active = true;
        ShowLeft();
    }

    public override void GenerateToken()
    {
        base.GenerateToken();
        // Relies on the base adding one leaf per lane at the end of the list. Each gets its own
        // size and sway, so a wave doesn't move as one.
        foreach (var token in outputDropObjects.TakeLast(Lanes).Cast<G004_PickGameDropObj>())
        {
            token.Dress(Sizes[World.Random.Range(0, Sizes.Length)]);
        }
    }

    public override void PickGameFinishEvent()
    {
        base.PickGameFinishEvent();
        _bgParticle.Active = _pickGameRemainBar.Active = false;
    }

    protected override void SendSpinRequest() => _hub.gameNetwork.SendStep();

    private Node AddLane(int lane)
    {
        // Even lanes start lower down the list of heights than odd ones, which staggers a wave.
        // Lane 0 gets (215, -60) and (85, -10), lane 1 gets (385, -170) and (195, -120).
        float y = lane % 2 == 0 ? -60 : -170;
        return new Node(_field, "lane").Stands(new Place(215 + lane * 170, y, 0, 0), new Place(85 + lane * 110, y + 50, 0, 0));
    }

    private void ShowLeft() => _remainTimesTxt.Text = (pickUpperLimit - playerPickProgress).ToString(CultureInfo.InvariantCulture);

    private void ShowPickValue(Label scoreTxt)
    {
        // The leaf calls this after its base click has counted the pick, so the progress is at
        // least 1 here: the first pick reads prizes[0].
        decimal value = G004_GameData.Amount(prizes[playerPickProgress - 1]);
        scoreTxt.Text = GameTool.ShortCoins(value);
        _hub.soundSys.Play(Sound.PickGameObjSound);
        ShowLeft();
        ShowTotalWin(value);
    }

    /// <summary>The bar ends on the sum, also when its counts overlap.</summary>
    private void ShowTotalWin(decimal value)
    {
        var bar = _hub.barBottomGame;
        clientTotalWin += value;
        barTotalWin += value;
        // Adds the gap between the sum and what the bar shows now. If the bar has counted to 120
        // of 150 when 30 more is won, the sum is 180 and 60 is added.
        bar.ShowWin(barTotalWin - bar.GetBotBarCurrentMoney(), bBig: false, bAdd: true, RollTime, actFinishCb: null, bOpenRollImmediatelyBtn: false);
    }
}
