/*
 * Plays the bonus wheel through all its spins and hands over to the free games. Play resets the
 * notice, brings the wheel in with the first layout, waits for one press and lets WheelPerformance
 * turn to the hit segment of each entry in Wheels. Give pays each prize: jackpots go to the win
 * bar at once, golden buffalos raise cowCollectedNumber, and coins gather in _currentNumber until
 * Play moves them to the bar at the end. Spin, the two flip flags and these sums are shared
 * between the steps, so Wheel_Set must run before the performance.
 */
using System.Globalization;
using System.Numerics;
using Music = Kavora.Games.G018.G018_SoundSystem.Music;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The wheel before free games. One press starts all its spins; they win coins, jackpots and golden buffalos.</summary>
public sealed class G018_JackpotWheel : PrairieWheel
{
    /// <summary>Every segment of this spin starts the free games.</summary>
    private const int LastSpin = 4;

    /// <summary>
    /// Seconds in which the jackpot bars return; Give waits as long, so the next spin starts with
    /// the bars in place.
    /// </summary>
    private const float BarsRunBack = 1.3f;
    private const float NoticeTime = .5f;

    /// <summary>How much is seen of a field of the notice that has nothing to tell yet.</summary>
    private const float Unlit = .45f;

    private static readonly (Color, Color) Gold = (Color.Hex(0xFFD766), Color.Hex(0xC25A00));
    private static readonly (Color, Color) Orange = (Color.Hex(0xFF9A5A), Color.Hex(0xA82A14));

    /// <summary>
    /// One picture for each segment, in the order of View.Words; Lay shows it only where the prize
    /// is golden buffalos.
    /// </summary>
    private readonly Image[] _buffalos;

    /// <summary>The signs on the last wheel that a prize starts the free games as well.</summary>
    private readonly Node[] _fifthGameChangeToFG;
    private readonly Label _jpWheelNoticeNumber;
    private readonly Label _jpWheelNoticeCow;
    private readonly NumberAnimation_UGUI _jpWheelNoticeAmount;
    private readonly OneShot _jpWheelTrans;
    /// <summary>
    /// Coins won but not yet on the win bar. Jackpots are left out because they are added to the
    /// bar directly.
    /// </summary>
    private decimal _currentNumber;
    /// <summary>
    /// This flag and the next are true until their field of the notice has been lit. Coins clear
    /// only this one; golden buffalos light both fields and clear both.
    /// </summary>
    private bool _playJackpotBoardAnimateJackpot;
    private bool _playJackpotBoardAnimateCow;

    public G018_JackpotWheel(SlotStage stage, G018_GameManager hub)
        : base(stage, "jackpot-wheel", hub)
    {
        _buffalos = [.. View.Words.Select(word => word.Node.Parent!.Picture("g018/gold-buffalo", -29, -188, 58))];
        // Each tag hangs from the turning part at its segment's angle, so it travels with the
        // wheel but keeps its place when Lay moves and turns the word.
        _fifthGameChangeToFG = [.. View.Words.Select(word => AddFreeTag(new Node(View.Turns, "tag") { Angle = word.Node.Parent!.Angle }))];
        _jpWheelTrans = OneShotKit.Flash(View.Node, Size / 2, Size / 2, 900, 1.2f);
        _jpWheelNoticeNumber = Notice("kit/coin", new Place(100, 330, 270, 88), new Place(116, 272, 270, 88));
        _jpWheelNoticeAmount = new NumberAnimation_UGUI(_jpWheelNoticeNumber.Node);
        _jpWheelNoticeCow = Notice("g018/gold-buffalo", new Place(910, 330, 200, 88), new Place(404, 272, 200, 88));
    }

    /// <summary>The spin that the wheel is laid out for, from 0.</summary>
    public int Spin { get; private set; }

    /// <summary>Golden buffalos that the wheel has won so far.</summary>
    public int cowCollectedNumber { get; private set; }

    /// <summary>Coins and jackpots of all spins of the wheel.</summary>
    public decimal totalGameWin =>
        Wheels.Select(wheel => PrizeOn(wheel, wheel.HitGridIndex)).Sum(prize => ServerNumber.Decimal(prize.Coins?.Coin ?? prize.Jp?.Coins));

    /// <summary>
    /// Read from the round data at each use. It must hold at least one wheel before Play starts, as
    /// Lay(0) takes the first.
    /// </summary>
    private IList<Gs.Wheel> Wheels => Hub.gameData.wheelGameList!;

    /// <summary>
    /// The label's parent is the whole field made by Notice, so fading or stretching it takes the
    /// picture along.
    /// </summary>
    private Node CoinField => _jpWheelNoticeNumber.Node.Parent!;

    private Node CowField => _jpWheelNoticeCow.Node.Parent!;

    protected override bool IsOnMap => Hub.gameData.Wheel == G018_GameData.WheelType.SuperFree;

    protected override IEnumerator<Wait> Intro()
    {
        // Only the wheel of the super free games is reached by way of the map, so the map point is
        // shown first and the bet panel hidden after it.
        if (IsOnMap)
        {
            yield return Wait.For(Hub.mapManager.ShowMapPoint());
            yield return AfterMap;
            Hub.barBottomGame.m_goBetPanel.Active = false;
        }

        yield return Wait.For(Hub.panelManager.ShowFreeGameWheelFeature());
    }

    protected override IEnumerator<Wait> Play()
    {
        _jpWheelNoticeAmount.SetNumberImmediately(_currentNumber = 0, false);
        ShowCows(0);
        yield return Wait.For(Wheel_Set());
        // Started without waiting, so that the notice comes in while OfferSpin already takes the
        // press.
        var notice = Run(ShowNotice());
        yield return Wait.For(OfferSpin());
        // An early press must still wait for the notice: its fade to Unlit would otherwise work
        // against Flip, which sets a won field to full brightness.
        yield return Wait.Until(() => notice.Done);
        yield return Wait.For(WheelPerformance());
        // Without coins there is nothing left to move, since any jackpot is already on the bar.
        if (_currentNumber > 0)
        {
            yield return Wait.For(AddToBar(_currentNumber, emptiesNotice: true));
        }

        Sounds.Stop(Music.G018_BGM_WheelBonus);
    }

    protected override void HandBack() => Hub.slotMainGame.StartFreeAfterWheel();

    /// <summary>The jackpot of a prize; below zero for coins, also those of a jackpot that this machine does not know.</summary>
    private static int JackpotOf(Gs.Prize prize) => JackpotNames.IndexOf(prize.Jp?.JP ?? "");

    /// <summary>
    /// The guarded case has to come before the plain jackpot case: a jackpot with an unknown name
    /// shows its coins, a known one its name. Three golden buffalos read "+3", and a prize without
    /// any item is the free games segment.
    /// </summary>
    private static string WordOf(Gs.Prize prize) => prize.ItemCase switch
    {
        Gs.Prize.ItemOneofCase.Coins => GameTool.ShortCoins(ServerNumber.Decimal(prize.Coins.Coin)),
        Gs.Prize.ItemOneofCase.Jp when JackpotOf(prize) < 0 => GameTool.ShortCoins(ServerNumber.Decimal(prize.Jp.Coins)),
        Gs.Prize.ItemOneofCase.Jp => prize.Jp.JP,
        Gs.Prize.ItemOneofCase.CollectSymbol => "+" + prize.CollectSymbol.Count.ToString(CultureInfo.InvariantCulture),
        _ => Wording.Of("g018_free_segment"),
    };

    private static Node AddFreeTag(Node arm) => arm.Text("", 0, -211, new TextLook(24, Edge: 6), fit: 100).Says("g018_and_free").Node;

    /// <summary>The field turns over and lights up.</summary>
    private void Flip(Node field)
    {
        (field.Alpha, field.Stretch) = (1, new Vector2(1.3f, 0));
        World.Tweens.Stretch(field, Vector2.One, NoticeTime).Eased(Ease.OutBack);
    }

    private Label Notice(string picture, Place wide, Place upright)
    {
        var field = BarKit.Field(Stage, 0, 0, wide.Width, wide.Height).Stands(wide, upright);
        field.Picture(picture, 12, 12, 64);
        // In the coin field, 270 wide, the text centres on (270 + 68) / 2 = 169 and may take 170.
        // It thus spans 84 to 254, clear of the picture that ends at 12 + 64 = 76.
        return field.Text("", (wide.Width + 68) / 2, 44, new TextLook(42, Face.Gold, 7), fit: wide.Width - 100);
    }

    /// <summary>
    /// Takes the new total, not an increase, and keeps the property and the label equal.
    /// </summary>
    private void ShowCows(int count) => _jpWheelNoticeCow.Text = (cowCollectedNumber = count).ToString(CultureInfo.InvariantCulture);

    private IEnumerator<Wait> Wheel_Set()
    {
        _playJackpotBoardAnimateJackpot = _playJackpotBoardAnimateCow = true;
        CoinField.Alpha = CowField.Alpha = 0;
        // Laid out before ComeIn, so the wheel already carries its first prizes when it appears.
        Lay(0);
        yield return Wait.For(ComeIn(change: () =>
        {
            // The assignment yields false, so one line hides the small wheel, the collect bar and
            // the map button.
            Hub.ShowCollectGroup(Hub.baseGame_Wheel.Active = false);
            Sounds.KeepPlaying(Music.G018_BGM_WheelBonus);
        }));
    }

    /// <summary>The notice of what the wheel has won comes in while the player may already press.</summary>
    private IEnumerator<Wait> ShowNotice()
    {
        yield return .6f;
        Sounds.Play(Sound.G001_SE_WheelAppear);
        foreach (var field in new[] { CoinField, CowField })
        {
            field.Stretch = new Vector2(.8f);
            World.Tweens.Stretch(field, Vector2.One, NoticeTime).Eased(Ease.In);
            World.Tweens.Fade(field, Unlit, NoticeTime);
        }

        yield return NoticeTime;
    }

    private void Lay(int spin)
    {
        // Give reads Spin to find the running total, and the hub reports it as its FeatureStep, so
        // it has to change together with the layout.
        Spin = spin;
        ShowHit(false);
        for (int segment = 0; segment < Segments; segment++)
        {
            var (prize, word) = (PrizeOn(Wheels[spin], segment), View.Words[segment]);
            bool isHerd = _buffalos[segment].Enabled = prize.CollectSymbol is not null;
            bool isFree = prize is { Coins: null, Jp: null, CollectSymbol: null };
            // The first match wins: free games, and everything on the last spin, are green; then
            // come golden buffalos, then known jackpots in their own colours. Coins and unknown
            // jackpots are left with gold.
            Colours[segment] = isFree || spin == LastSpin ? WheelSector.Green : isHerd ? Orange : JackpotOf(prize) is >= 0 and var jackpot ? WheelSector.Jackpot(jackpot).Colours!.Value : Gold;
            // A free games segment already says so in its word, so only the other prizes of the
            // last spin need the sign.
            _fifthGameChangeToFG[segment].Active = spin == LastSpin && !isFree;
            word.Text = WordOf(prize);
            // The count of buffalos stays level and sits further in to leave room for the picture;
            // other words are turned to run along the spoke.
            word.Node.Angle = isHerd ? 0 : 90;
            word.Node.Position = new Vector2(0, isHerd ? 106 : 126);
        }
    }

    private IEnumerator<Wait> WheelPerformance()
    {
        for (int spin = 0; spin < Wheels.Count; spin++)
        {
            // The first layout was made by Wheel_Set; later ones are swapped in shortly after the
            // flash starts. No further press is asked for.
            if (spin > 0)
            {
                _jpWheelTrans.Play();
                Sounds.Play(Sound.G018_SE_WheelBonusChange);
                yield return .6f;
                Lay(spin);
            }

            yield return .6f;
            Sounds.Play(Sound.G001_SE_WheelTurn);
            yield return Wait.For(TurnTo(Wheels[spin].HitGridIndex));
            Sounds.Play(Sound.G004_SE_BigWheelWin);
            yield return Wait.For(Give(PrizeOn(Wheels[spin], Wheels[spin].HitGridIndex)));
            yield return 1.1f;
        }
    }

    /// <summary>Coins gather on the notice, jackpots go to the bar at once.</summary>
    private IEnumerator<Wait> Give(Gs.Prize prize)
    {
        if (prize.Jp is { } jackpot)
        {
            MoveJackpotBars(jackpot.JP, .4f);
            yield return Wait.For(Hub.panelManager.ShowJackpot(jackpot.JP, ServerNumber.Decimal(jackpot.Coins)));
            // The coins gathered so far stay on the notice, as they are paid only after the last
            // spin.
            yield return Wait.For(AddToBar(ServerNumber.Decimal(jackpot.Coins), emptiesNotice: false));
            MoveJackpotBars(null, BarsRunBack);
            yield return BarsRunBack;
        }
        else if (prize.CollectSymbol is { } herd)
        {
            if (_playJackpotBoardAnimateCow)
            {
                Flip(CowField);
                Flip(CoinField);
            }

            _playJackpotBoardAnimateJackpot = _playJackpotBoardAnimateCow = false;
            Sounds.Play(Sound.G018_SE_WheelBoardFlip);
            // The entry for this spin in SumPrize goes before the prize on the segment, which
            // counts only if that entry is missing or holds no buffalos. With 3 so far, a segment
            // of 2 and an entry of 4, the notice shows 7; without the entry, 5.
            ShowCows(cowCollectedNumber + (Wheels[Spin].SumPrize.ElementAtOrDefault(Spin)?.CollectSymbol ?? herd).Count);
            _jpWheelNoticeCow.Node.Bump(2, .5f);
            yield return .5f;
        }
        else if (prize.Coins is { } coins)
        {
            if (_playJackpotBoardAnimateJackpot)
            {
                _playJackpotBoardAnimateJackpot = false;
                Flip(CoinField);
                Sounds.Play(Sound.G018_SE_WheelBoardFlip);
            }

            yield return .9f;
            Sounds.Play(Sound.G005_SE_FreeGamesResultWinnings);
            // Arguments are evaluated from left to right, so the first is the old sum and the
            // second the new one: 200 coins on top of 500 count from 500 to 700. The count takes 1
            // second, as does the wait below.
            _jpWheelNoticeAmount.SetNumber(
                _currentNumber, _currentNumber += ServerNumber.Decimal(coins.Coin), 1, bEnabled: true, callback: null, loop: false);
            yield return 1;
            Sounds.Stop(Sound.G005_SE_FreeGamesResultWinnings);
            Sounds.Play(Sound.G005_SE_FreeGamesResultWinningsStop);
        }
    }

    /// <summary>The bar of the jackpot that was hit steps forward and the others step back; without one all return. Upright they have no room to grow.</summary>
    private void MoveJackpotBars(string? hit, float seconds)
    {
        float forward = World.Screen.Upright ? 1 : 1.15f;
        foreach (var bar in Hub.jPFrame.Child("jackpots")!.Children)
        {
            // Names are compared without regard to case. With no hit this is false for each bar,
            // so the lines below test for null first and bring them all back to full size and
            // brightness.
            bool isHit = bar.Name.Equals(hit, StringComparison.OrdinalIgnoreCase);
            World.Tweens.Stretch(bar, new Vector2(hit is null ? 1 : isHit ? forward : .8f), seconds);
            World.Tweens.Fade(bar, hit is null || isHit ? 1 : .35f, seconds);
        }
    }

    private IEnumerator<Wait> AddToBar(decimal win, bool emptiesNotice)
    {
        var bar = Hub.barBottomGame;
        Sounds.Play(Sound.G018_LSE_WinningsLow);
        bar.ShowWin(win, bBig: true, bAdd: true, -1, actFinishCb: null, bOpenRollImmediatelyBtn: true);
        if (emptiesNotice)
        {
            // The notice runs down in the time that the bar takes to roll up, so the coins seem to
            // move across. The time is read after ShowWin has been given the win.
            _jpWheelNoticeAmount.SetNumber(win, 0, bar.currentRollTIme, bEnabled: true, callback: null, loop: false);
        }

        // Waits for the roll itself, not for a fixed time; only then are the button and the sounds
        // changed.
        yield return Wait.While(() => bar.m_unaTotalWin.Enabled);
        bar.SetUnlessAutomatic(SpinBtnState.Disable);
        Sounds.Stop(Sound.G018_LSE_WinningsLow);
        Sounds.Play(Sound.G018_SE_WinningsStop);
        // Puts the notice on its final amount even if its own count has not finished: zero after
        // the last payment, the gathered coins after a jackpot.
        _jpWheelNoticeAmount.SetNumberImmediately(emptiesNotice ? 0 : _currentNumber, false);
        yield return emptiesNotice ? .5f : 0;
    }
}
