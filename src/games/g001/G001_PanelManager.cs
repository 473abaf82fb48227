/*
 * Builds the boards of the features in its constructor and fills in what differs from one showing
 * to the next. Features can ask a board directly; the Show methods are for those that need a pay
 * per pig, a booster or the booster row set first. ShowFreeStart, ShowSuperFreeStart and
 * ShowSuperFreeCollect return the routine that the caller must run, whereas ShowWheelBonusCollect
 * shows the prize and returns at once. The two super free boards share one row of boosters, which
 * moves to the board about to be shown.
 */
using System.Numerics;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The boards of the machine's features. The features own the way; the boards show numbers and take presses.</summary>
public sealed class G001_PanelManager
{
    /// <summary>
    /// Distance between the centres of two boosters; it is wider than the 84 of a picture because
    /// the names below need the room.
    /// </summary>
    private const float Slot = 128;

    /// <summary>
    /// The tint of a booster that was not won; its red part also serves as the alpha of the name.
    /// </summary>
    private static readonly Color Missed = new(.5f, .5f, .5f);

    private readonly Label _txtFreeGameEachWin;
    private readonly Label _txtSuperFreeEachWinCoins;
    private readonly Image _imgWheelBonusBooster;
    private readonly Node _tfBoostersGroup;
    private readonly List<Image> _vecImgBooster = [];
    private readonly List<Label> _boosterNames = [];

    public G001_PanelManager(Node screen, SlotTheme theme, G001_GameManager hub)
    {
        Hub = hub;
        var boards = new FeatureBoards(screen, theme, hub);
        FreeStart = boards.Add("free", BoardStyle.FreeGames("pig") with { NumberSize = 186 }, Sound.LSE_Pelloran_FreeGames);
        // EachPig also moves the board's number and caption, so it belongs right after the board
        // is made.
        _txtFreeGameEachWin = EachPig(FreeStart.Board, 216, 316);
        // The three seconds count on top of the time the board takes to open.
        FreeExtra = boards.Add("more-free", BoardStyle.MoreGames("pig") with { GoesAfter = FeatureBoards.OpenTime + 3 });
        FreeCollect = boards.Add("free-result", BoardStyle.FreeTotal("pig-broken").WithoutJackpots(), Sound.LSE_Pelloran_FeatureFinish);
        WheelStart = boards.Add("wheel", BoardStyle.Start("pig", "g001_wheel", "g001_wheel_text") with { Symbol = "treasury-closed" }, Sound.LSE_Pelloran_MapFeature);
        // The caption is empty here because ShowWheelBonusCollect sets it for each prize.
        WheelCollect = boards.Add("wheel-result", BoardStyle.Win("pig", "") with { GoesWithPress = true }, Sound.LSE_Pelloran_FeatureFinish);
        // 136 wide from 352, so its middle is at 420. Booster 0 is only the first picture; each
        // result sets its own.
        _imgWheelBonusBooster = new FittedImage(WheelCollect.Board.Node.Box("booster", 352, 283, 136, 96), G001_SpriteStore.Booster(theme, 0));
        SuperFreeStart = boards.Add("super", BoardStyle.SuperGames("pig") with { NumberSize = 124 }, Sound.LSE_Pelloran_MapFeature);
        _txtSuperFreeEachWinCoins = EachPig(SuperFreeStart.Board, 168, 238);
        SuperFreeCollect = boards.Add("super-result", BoardStyle.SuperTotal("pig-broken").WithoutJackpots(), Sound.LSE_Pelloran_FeatureFinish);
        // Number and caption move to 190 and 272 so that the booster row, at 348, fits below them.
        SuperFreeCollect.Board.Number.MoveTo(420, 190);
        SuperFreeCollect.Board.Caption.MoveTo(420, 272);
        Jackpot = boards.Add("jackpot", BoardStyle.ReelJackpot("pig") with { Call = JackpotCall.Nobody, ClosesFor = .4f });
        JackpotFire.Frame(Jackpot.Board.Node, theme);
        JackpotFire.PopNameWithAmount(Jackpot);
        // The row is made on the start board, and SetSuperFreeBoosterGroup carries it over to the
        // total and back.
        _tfBoostersGroup = SuperFreeStart.Board.Node.Box("boosters", 420, 348, 0, 0);
        // Picture i, name i and flag i in SetSuperFreeBoosters mean the same booster, so the three
        // must keep one order.
        for (int i = 0; i < 5; i++)
        {
            var booster = new Node(_tfBoostersGroup, "booster") { SizeDelta = new Vector2(84) };
            _vecImgBooster.Add(new FittedImage(booster, G001_SpriteStore.Booster(theme, i)));
            _boosterNames.Add(booster.Text("", 42, 98, new TextLook(23, Edge: 4), fit: Slot - 6).Says(FormattableString.Invariant($"g001_booster_{i}")));
        }

        spaniFlashTrans = new FireSweep(screen, theme);
    }

    private G001_GameManager Hub { get; }

    public AskingBoard FreeStart { get; }

    public AskingBoard FreeExtra { get; }

    public AskingBoard FreeCollect { get; }

    public AskingBoard WheelStart { get; }

    public AskingBoard WheelCollect { get; }

    public AskingBoard SuperFreeStart { get; }

    public AskingBoard SuperFreeCollect { get; }

    public AskingBoard Jackpot { get; }

    public FireSweep spaniFlashTrans { get; }

    /// <summary>
    /// Not an iterator itself: the text is set as soon as this is called, and the returned routine
    /// does the waiting. With a yield in here, the text would wait for the first step.
    /// </summary>
    public IEnumerator<Wait> ShowFreeStart()
    {
        _txtFreeGameEachWin.Text = Hub.gameData.EachPigText;
        return FreeStart.Ask(Hub.FreeCount.MaxRound);
    }

    /// <summary>Slot 0 of the wheel brings the booster of the treasury ahead; all others only coins.</summary>
    public void ShowWheelBonusCollect(decimal decWin, int iWinLocation)
    {
        // Null both when the wheel stopped on another slot and when no booster is ahead; in either
        // case the board shows coins only.
        int? booster = iWinLocation == 0 ? Hub.gameData.BoosterAhead : null;
        _imgWheelBonusBooster.Node.Active = booster is not null;
        // Without a booster, index 0 merely keeps the lookup valid, as the picture is hidden.
        _imgWheelBonusBooster.Picture = Hub.spriteStore.vecSpWheelBooster_Collect[booster ?? 0];
        // The picture takes 283 to 379, so with a booster the number goes above it to 196 and the
        // caption below it to 398. Without one they close up to 252 and 376.
        WheelCollect.Board.Number.MoveTo(420, booster is null ? 252 : 196);
        WheelCollect.Board.Caption.MoveTo(420, booster is null ? 376 : 398);
        // Booster 2 takes the text g001_won_2, so each booster needs a text of its own.
        WheelCollect.Caption(booster is null ? "slot_on_wheel" : FormattableString.Invariant($"g001_won_{booster}")).ShowPrize(decWin);
    }

    public IEnumerator<Wait> ShowSuperFreeStart()
    {
        _txtSuperFreeEachWinCoins.Text = Hub.gameData.EachPigText;
        SetSuperFreeBoosterGroup(SuperFreeStart);
        return SuperFreeStart.Ask(Hub.FreeCount.MaxRound);
    }

    /// <summary>
    /// The total shows the same boosters as the start, read afresh from the game data when this is
    /// called.
    /// </summary>
    public IEnumerator<Wait> ShowSuperFreeCollect(decimal decWin)
    {
        SetSuperFreeBoosterGroup(SuperFreeCollect);
        return SuperFreeCollect.Collect(decWin);
    }

    /// <summary>
    /// Shows the first iCount boosters, centred: 3 stand at -128, 0 and 128. The flags are read for
    /// hidden boosters too, so bOpen needs an entry for each of the five.
    /// </summary>
    public void SetSuperFreeBoosters(int iCount, IReadOnlyList<bool> bOpen)
    {
        foreach (var (i, booster) in _vecImgBooster.Index())
        {
            booster.Node.Active = i < iCount;
            booster.Node.Position = new Vector2((i - (iCount - 1) / 2f) * Slot, 0);
            booster.Color = bOpen[i] ? Color.White : Missed;
            _boosterNames[i].Node.Alpha = bOpen[i] ? 1 : Missed.R;
        }
    }

    /// <summary>Makes room below number and caption; the answer is the place for the amount.</summary>
    private static Label EachPig(FeatureBoard board, float number, float caption)
    {
        board.Number.MoveTo(420, number);
        board.Caption.MoveTo(420, caption);
        // The line goes below the caption by .62 of the distance between number and caption. For
        // 216 and 316 that is 316 + 62 = 378.
        float y = caption + (caption - number) * .62f;
        // The words end at 432 and the amount starts at 446, so a longer amount grows to the right
        // and leaves the words in place.
        board.Node.Text("", 432, y, Looks.Small with { Size = 28 }, Align.Right, 280).Says("g001_each_pig");
        return board.Node.Text("", 446, y, new TextLook(36, Face.Gold, 6), Align.Left, 260);
    }

    private void SetSuperFreeBoosterGroup(AskingBoard board)
    {
        // Moved before the board is asked, since the row can hang on only one board at a time.
        _tfBoostersGroup.MoveTo(board.Board.Node);
        IRoad road = Hub.gameData;
        // The stretch of the point just reached gives the number of boosters; which of them were
        // won comes from the game data.
        SetSuperFreeBoosters(road.Plan.TreasuresOf(road.Plan.StretchOf(road.NewPoint)), Hub.gameData.Boosters);
    }
}
