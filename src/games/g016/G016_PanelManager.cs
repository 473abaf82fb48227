/*
 * Builds the boards that announce and collect the jackpot, the free games, the treasury and the
 * picks, and plays the animations around them. The constructor makes the boards once; later calls
 * dress and open them again, so what a run leaves behind has to be reset by the next. Callers wait
 * on the returned tasks, while side animations are started with Run next to a board and meet it
 * through shared durations. FreeStart, ExtraFree and FreeCollect are handed on to
 * G016_SlotFreeGame, which therefore needs this object first.
 */
using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The panels of jackpots, free games, treasuries and buildings. Each is a step of a task, over when the panel has gone.</summary>
public sealed class G016_PanelManager : Component
{
    private const float GemGoes = .2f;
    private const float StartPopTime = .475f;
    /// <summary>
    /// Pause between the multiplied value and the start button. It counts both in the wait itself
    /// and in the lock of the board.
    /// </summary>
    private const float AfterBonus = .3f;

    /// <summary>The lantern's way, counted from the value on which it lands.</summary>
    private static readonly Vector2 BonusStart = new(146, 33.5f);

    /// <summary>
    /// Each entry is the lantern's next offset and the seconds it takes. The last must be
    /// Vector2.Zero, its own place: ShowFreeStartBonus picks the easing by that value, and the
    /// swing has to end there. The seconds add up to .483, which ShowFreeStart needs to time the
    /// button.
    /// </summary>
    private static readonly (Vector2 To, float Seconds)[] BonusSteps =
        [(new(132, 83), .0728f), (new(78, 133), .147f), (new(50, 115), .07f), (new(18, 50), .1148f), (Vector2.Zero, .0784f)];

    private readonly G016_GameManager _hub;
    private readonly AskingBoard _jackpot;
    private readonly AskingBoard _mapCollect;
    private readonly AskingBoard _pickStart;
    private readonly AskingBoard _pickCollect;
    private readonly Label _txtFreeGameEachWin;
    private readonly Node _multiplier;
    private readonly Label _times;
    private readonly OneShot _pSysFreeGameXBonus;
    private readonly FireSweep _spaniFlashTrans;
    private readonly Node _ecaFlashJpFire;
    private readonly Image _ecaFlashJpSym;

    /// <summary>The jackpot's gem, which stands on the board until the win takes its place.</summary>
    private readonly Image _gem;

    public G016_PanelManager(Node screen, SlotTheme theme, G016_GameManager hub)
        : base(new Node(screen, "panels").Fill())
    {
        _hub = hub;
        var boards = new FeatureBoards(Node, theme, hub);
        var alarm = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_Alarm);
        _jackpot = boards.Add("jackpot", BoardStyle.ReelJackpot("clay-cat") with { ClosesFor = .4f });
        JackpotFire.Frame(_jackpot.Board.Node, theme);
        JackpotFire.PopNameWithAmount(_jackpot);
        _gem = _jackpot.Board.Node.Picture("slot-kit/gem-mini", 335, 155, 170);
        FreeStart = boards.Add("free", BoardStyle.FreeGames("clay-cat") with { NumberSize = 170 }, Sound.G016_LSE_FreeGamesIntro);
        ExtraFree = boards.Add("more-free", BoardStyle.MoreGames("cat-broken") with { Sound = alarm, GoesAfter = 3.3f });
        FreeCollect = boards.Add("free-result", BoardStyle.FreeTotal("cat-broken").WithoutJackpots(), Sound.G016_LSE_FreeGamesResult);
        // The pick result below takes a changed copy of this style, so the treasury's board keeps
        // its own figure and caption.
        var win = BoardStyle.Win("treasury-open", "g016_treasury_win") with { GoesWithPress = true };
        _mapCollect = boards.Add("treasury", win, Sound.G016_LSE_PickObanBonusResult);
        var start = BoardStyle.Start("oban", "g016_pick", "g016_pick_start") with { Dress = BoardDress.Super };
        _pickStart = boards.Add("pick", start, Sound.G016_LSE_PickObanBonusIntro);
        _pickCollect = boards.Add(
            "pick-result", win with { Figure = "oban", Caption = "g016_pick_win", Dress = BoardDress.Super }, Sound.G016_LSE_PickObanBonusResult);

        FreeStart.Board.Number.MoveTo(420, 206);
        FreeStart.Board.Caption.MoveTo(420, 296);
        _txtFreeGameEachWin = EachCatSign(BarKit.Field(FreeStart.Board.Node, 250, 356, 400, 46), theme);
        _multiplier = FreeStart.Board.Node.Picture(theme.Own("fast-lantern"), 480, 300, 160).Node;
        _times = _multiplier.Text("", 80, 82, new TextLook(56, Face.Gold, 9));
        _pSysFreeGameXBonus = OneShotKit.Flash(FreeStart.Board.Node, 550, 380, 420);

        // Behind the boards: the one that closes must not have them before its amount.
        _ecaFlashJpFire = new Node(Node, "embers") { Active = false, SiblingIndex = 0 }.Stands(new Place(640, 400, 0, 0), new Place(360, 700, 0, 0));
        JackpotFire.Light(_ecaFlashJpFire, theme, (-90, 90, 150, -24), (90, 90, 150, 24), (0, 90, 210, 0));
        _ecaFlashJpSym = _ecaFlashJpFire.Box("gem", 0, 0, 0, 0).Picture("slot-kit/gem-mini", -100, -100, 200);
        _jackpot.Closing += ShowEmbers;
        _spaniFlashTrans = new FireSweep(screen, theme);
    }

    public AskingBoard FreeStart { get; }

    public AskingBoard ExtraFree { get; }

    public AskingBoard FreeCollect { get; }

    public IEnumerator<Wait> ShowFastJackpotCollect(decimal decWin, string sWinSym)
    {
        // A name without a level leaves both pictures as they were. They are set together, so that
        // the gem in the embers is the one the board has shown.
        if (JackpotNames.Named(sWinSym) is { } level)
        {
            _gem.Picture = _ecaFlashJpSym.Picture = JackpotKit.GemOf(World, level);
        }

        _spaniFlashTrans.Play(sWinSym);
        _hub.soundSys.Play(Sound.G016_SE_JackpotFire);
        yield return .35f;
        // Started beside the board and not waited for: Collect holds this task until the board has
        // gone, and the gem has to shrink meanwhile.
        Run(ShowGem());
        yield return Wait.For(_jackpot.Dress(sWinSym).Collect(decWin));
    }

    /// <param name="games">How many were won.</param>
    /// <param name="eachCat">What a cat pays, with the multiplier.</param>
    /// <param name="rXNumber">The multiplier of the sixth reel.</param>
    public IEnumerator<Wait> ShowFreeStart(uint games, decimal eachCat, uint rXNumber)
    {
        // The multiplier is already in eachCat and is divided out for the first view: 600 at x3 is
        // written as 200, until the lantern lands and 600 replaces it. The multiplier must be at
        // least 1, as a decimal divided by zero throws.
        _txtFreeGameEachWin.Text = G016_SlotFreeGame.ValueText(eachCat / rXNumber);
        _multiplier.Active = rXNumber > 1;
        FreeStart.Board.Go!.Node.Active = false;
        // After the opening time the button comes .483 + .3 = .783 seconds later with a lantern,
        // .5 without. The sum repeats the waits of ShowFreeStartBonus, so a wait changed there
        // must be changed here too.
        float buttonComes = FeatureBoards.OpenTime + (rXNumber > 1 ? BonusSteps.Sum(static step => step.Seconds) + AfterBonus : .5f);
        // Locked until the button has popped in. The style stays on the board from one win to the
        // next, so this is set anew at each call, before Ask.
        FreeStart.Style = FreeStart.Style with { LockedFor = buttonComes + StartPopTime };
        Run(rXNumber > 1 ? ShowFreeStartBonus(rXNumber, G016_SlotFreeGame.ValueText(eachCat)) : ShowFreeGameStartBtn(buttonComes));
        return FreeStart.Ask(games);
    }

    public IEnumerator<Wait> ShowMapCoinCollect(decimal decWin) => _mapCollect.Collect(decWin);

    /// <summary>Tells how many coins can be picked; over when the board is pressed.</summary>
    public IEnumerator<Wait> TellPickGameStart(int picks) => _pickStart.Ask(picks, untilGone: false);

    public IEnumerator<Wait> ShowPickGameCollect(decimal decWin) => _pickCollect.Collect(decWin);

    /// <summary>Writes what each cat pays on a plate of 400 by 46; the answer is the place for the amount.</summary>
    internal static Label EachCatSign(Node on, SlotTheme theme)
    {
        // The caption is right-aligned at 214 and the amount left-aligned at 226, so both grow
        // away from a gap of 12.
        on.Picture(theme.Own("clay-cat"), -30, -16, 72);
        on.Text("", 214, 23, new TextLook(24, Edge: 4), Align.Right, 170).Says("g016_each_cat");
        return on.Text("", 226, 23, new TextLook(32, Face.Gold, 5), Align.Left, 160);
    }

    /// <summary>The lantern swings over onto the value and multiplies it; only then can the games be started.</summary>
    private IEnumerator<Wait> ShowFreeStartBonus(uint rXNumber, string winNum)
    {
        _times.Text = FormattableString.Invariant($"x{rXNumber}");
        _multiplier.Shift = BonusStart;
        yield return FeatureBoards.OpenTime;
        foreach (var (to, seconds) in BonusSteps)
        {
            // The step before is due to end at this moment; killing it keeps two tweens from
            // moving the same shift.
            World.Tweens.Kill(_multiplier);
            World.Tweens.Shift(_multiplier, to, seconds).Eased(to == Vector2.Zero ? Ease.In : Ease.Linear);
            yield return seconds;
        }

        _multiplier.Active = false;
        _txtFreeGameEachWin.Text = winNum;
        _pSysFreeGameXBonus.Play();
        _hub.soundSys.Play(Sound.G016_SE_FGIntroMultiplying);
        yield return Wait.For(ShowFreeGameStartBtn(AfterBonus));
    }

    /// <summary>
    /// The wait counts from the start of this task: without a lantern it includes the opening of
    /// the board, after the swing it is only AfterBonus.
    /// </summary>
    private IEnumerator<Wait> ShowFreeGameStartBtn(float rWaitTime)
    {
        yield return rWaitTime;
        FreeStart.Board.Go!.Node.PopIn(StartPopTime);
    }

    private IEnumerator<Wait> ShowGem()
    {
        // The last jackpot shrank the gem to nothing, so it is restored before the board shows.
        _gem.Node.Scale = Vector2.One;
        yield return Wait.Until(() => _jackpot.Board.Node.Active);
        // Starts .2 seconds before the style's RollsAfter and lasts .2, so the gem is gone when
        // that time is reached. RollsAfter must not be shorter than GemGoes, or the delay turns
        // negative.
        World.Tweens.Scale(_gem.Node, 0, GemGoes).After(_jackpot.Style.RollsAfter - GemGoes).Eased(Ease.InBack);
    }

    /// <summary>The jackpot's gem and its fire outlast the board, and burn down.</summary>
    private void ShowEmbers()
    {
        (_ecaFlashJpFire.Active, _ecaFlashJpFire.Stretch) = (true, Vector2.One);
        // The last run ended at zero stretch, hence the reset above; the node is switched off only
        // when the fire has shrunk away.
        World.Tweens.Stretch(_ecaFlashJpFire, Vector2.Zero, .6f).Eased(Ease.InBack).OnComplete(() => _ecaFlashJpFire.Active = false);
    }
}
