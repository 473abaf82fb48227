using System.Globalization;
using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A board at which a feature waits: it opens with its sound, may roll a win up, and takes one press. A task plays the whole of it as one
/// step; a feature that is led by the machine's states shows it, takes the press and closes it. Both ways keep the times of its style.
/// </summary>
public sealed class AskingBoard : Component
{
    /// <summary>While spins are automatic, a board answers itself so long after it can be read whole.</summary>
    public const float AutoTime = 3;

    private const float PopTime = .4f;

    private static readonly JackpotLevel[] Tiers = [JackpotLevel.Grand, JackpotLevel.Mega, JackpotLevel.Major, JackpotLevel.Minor, JackpotLevel.Mini];

    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;
    private readonly NumberAnimation_UGUI _win;
    private StepTask? _standing;
    private Tween? _fade;
    private string _caption = "";
    private string[] _values = [];
    private string? _brought;
    private string _seal = "";
    private JackpotLevel? _jackpot;
    private int _bar;
    private decimal? _rollsTo;
    private bool _isCut;
    private bool _hasPress;
    private bool _hasNumber;
    private bool _pays;

    internal AskingBoard(FeatureBoards boards, FeatureBoard board, ISlotGameManager hub, BoardStyle style)
        : base(boards.Node)
    {
        (_boards, Board, _hub) = (boards, board, hub);
        Style = style;
        _win = new NumberAnimation_UGUI(board.Number.Node);
        board.Go?.AddClick(Press);
    }

    /// <summary>The board comes on the screen.</summary>
    public event Action? Opened;

    /// <summary>The board has its answer, by a press or by itself.</summary>
    public event Action? Answered;

    /// <summary>The win stands whole.</summary>
    public event Action? Rolled;

    /// <summary>The hold is over and the board begins to go.</summary>
    public event Action? Closing;

    public FeatureBoard Board { get; }

    /// <summary>May be changed between two showings; the button stays that of the first style.</summary>
    public BoardStyle Style
    {
        get;
        set
        {
            var before = field;
            field = value;
            if (before is null || LookOf(before) != LookOf(value))
            {
                Board.Figure.Picture = _boards.FigureOf(value);
                Caption(value.Caption).Dress(_jackpot);
            }
        }
    }

    /// <summary>From its opening until it has gone.</summary>
    public bool IsOpen { get; private set; }

    public bool IsAnswered { get; private set; }

    /// <summary>From the opening until the board answers itself.</summary>
    private float GoesAfter =>
        Board.Go is not null && _hub.barBottomGame.m_bIsAutoSpin
            ? Math.Min(Style.GoesAfter, Math.Max(Style.LockedFor, _rollsTo is null ? 0 : Style.RollsAfter + Style.RollTime) + AutoTime)
            : Style.GoesAfter;

    /// <summary>Tells a count, or nothing but its words, and ends when it is answered and has gone.</summary>
    /// <param name="pressed">Runs before the board goes.</param>
    public IEnumerator<Wait> Ask(long? count = null, Action? pressed = null)
    {
        Show(count);
        yield return Answer();
        pressed?.Invoke();
        yield return Close();
    }

    /// <summary>The same with a win that rolls up and is paid later, with something else. A board without a button goes after its time.</summary>
    public IEnumerator<Wait> AskWin(decimal win)
    {
        ShowWin(win);
        yield return Answer();
        yield return Close();
    }

    /// <summary>Rolls a win up; the answer collects it at the server.</summary>
    public IEnumerator<Wait> Collect(decimal win)
    {
        ShowWin(win);
        yield return Answer();
        yield return Wait.For(Collect());
    }

    /// <summary>Collects what the open board shows. It stays until the reply is here.</summary>
    public IEnumerator<Wait> Collect()
    {
        var link = _hub.gameNetworkBase;
        link.SendCollectRequest();
        yield return Wait.Until(() => link.bReceiveCollectResponse);
        yield return Close();
    }

    /// <summary>Other words below the number, from now on.</summary>
    public AskingBoard Caption(string key, params object[] values)
    {
        (_caption, _values) = (key, Array.ConvertAll(values, value => Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""));
        return this;
    }

    /// <summary>What the games bring stands beside their number, from now on.</summary>
    /// <param name="thing">A picture of the machine's own.</param>
    /// <param name="seal">What it does, in a few letters such as x3; without a thing it stands alone.</param>
    public AskingBoard Brings(string? thing, string seal = "")
    {
        (_brought, _seal) = (thing, seal);
        return this;
    }

    /// <param name="jackpot">0 is MINI, 3 GRAND.</param>
    public AskingBoard Dress(int jackpot) => Dress(jackpot < 0 ? null : JackpotLevel.Mini - jackpot);

    /// <param name="jackpot">A text that holds its name.</param>
    public AskingBoard Dress(string jackpot) => Dress(JackpotNames.Named(jackpot));

    /// <summary>
    /// Puts on the dress of a jackpot. When the board opens a voice calls it and its bar stands on the prize; the bar starts anew when the
    /// board has gone. A GRAND is announced first, and the style's times count from the end of that.
    /// </summary>
    /// <param name="jackpot">Without one the amount is shown all the same.</param>
    public AskingBoard Dress(JackpotLevel? jackpot)
    {
        _jackpot = jackpot;
        if (jackpot is { } level)
        {
            Board.Title.Says("slot_named_jackpot", JackpotKit.NameOf(level).ToUpperInvariant());
            Board.Frame.Wear(level);
        }
        else
        {
            Board.Title.Says(Style.Title);
            Board.Frame.Wear(Style.Dress, Style.Colour);
        }

        return this;
    }

    /// <summary>For a ladder of jackpots without names: the greatest is the GRAND, the others only take the colours of the tiers below it.</summary>
    public AskingBoard DressStep(int belowGreatest)
    {
        Dress(belowGreatest == 0 ? JackpotLevel.Grand : null);
        Board.Frame.Wear(Tiers[Math.Min(belowGreatest, Tiers.Length - 1)]);
        return this;
    }

    public void Show(long? count = null)
    {
        if (count is { } number)
        {
            Board.Number.Look = Board.Number.Look with { Size = Style.CountSize, Edge = Style.CountSize * .18f };
            _win.SetNumberImmediately(number, false);
        }

        _hasNumber = count is not null;
        Open(count == 1 && LanguageManager.ContainKey(_caption + "_one") ? _caption + "_one" : _caption, null);
    }

    public void ShowWin(decimal win)
    {
        _win.SetNumberImmediately(Style.RollTime > 0 ? 0 : win, false);
        Open(_caption, win);
    }

    /// <summary>Until the board is pressed or has answered itself.</summary>
    public Wait Answer() => Wait.Until(() => IsAnswered);

    /// <summary>Answers the open board as a press does, without its sound.</summary>
    public void Accept()
    {
        if (IsOpen && !IsAnswered)
        {
            _isCut = _rollsTo is not null;
            TakeAnswer();
        }
    }

    /// <summary>True once for each answer.</summary>
    public bool TakePress()
    {
        bool hadPress = _hasPress;
        _hasPress = false;
        return hadPress;
    }

    /// <summary>Closes after the hold, whether or not the caller waits until it has gone.</summary>
    public Wait Close()
    {
        if (IsOpen)
        {
            Stand(Go());
        }

        return Wait.While(() => IsOpen);
    }

    private static (string, string, string, BoardDress, JackpotLevel?) LookOf(BoardStyle style) =>
        (style.Figure, style.Title, style.Caption, style.Dress, style.Colour);

    private static IEnumerator<Wait> After(float seconds, Action action)
    {
        if (seconds > 0)
        {
            yield return seconds;
        }

        action();
    }

    private void Open(string caption, decimal? win)
    {
        (IsOpen, IsAnswered, _hasPress, _isCut, _rollsTo) = (true, false, false, false, Style.RollTime > 0 ? win : null);
        _pays = win is not null;
        if (caption.Length > 0)
        {
            Board.Caption.Says(caption, _values);
        }

        _bar = -1;
        if (_jackpot is { } level && _hub.gameJpManager is { } bars && bars.TypeOf(level) is >= 0 and var bar)
        {
            _bar = bars.Enabled ? bar : -1;
            if (win is { } prize)
            {
                ShowOnBar(bars, bar, prize);
            }
        }

        Stand(AwaitPress());
    }

    private static void ShowOnBar(SlotGameJpManager bars, int bar, decimal prize)
    {
        if (bars.Enabled)
        {
            bars.StandOn(bar, prize);
        }
        else
        {
            bars.ComeDownTo(bar, prize);
        }
    }

    private void Stand(IEnumerator<Wait> steps)
    {
        _standing?.Stop();
        Board.Go?.Interactable = false;
        _standing = Run(steps);
    }

    private IEnumerator<Wait> AwaitPress()
    {
        if (_jackpot is { } level)
        {
            var voice = level == JackpotLevel.Mini ? Style.MiniVoice : JackpotNames.VoiceOf(level);
            Run(After(level == JackpotLevel.Grand ? 0 : Style.VoiceAfter, () => _hub.soundSystemCommon_Slot.Play(voice)));
        }

        if (_jackpot == JackpotLevel.Grand)
        {
            yield return Wait.For(_boards.Grand.Announce());
        }

        float goesAfter = GoesAfter;
        float locked = Math.Min(Style.LockedFor, goesAfter);
        Appear();
        yield return locked;
        Board.Go?.Interactable = true;
        yield return GameWait.Until(() => IsAnswered, goesAfter - locked);
        TakeAnswer();
    }

    private void Appear()
    {
        _boards.Set(Board, true);
        if (_pays)
        {
            Board.Feast.Await(Style.RollsAfter > 0 && _rollsTo is not null && _jackpot is { } level ? World.Art["slot-kit/gem-" + JackpotKit.NameOf(level)] : null);
        }
        else
        {
            Board.Feast.Begin(_boards.SymbolOf(Style, _hasNumber), _brought is null ? null : _boards.PictureOf(_brought), _seal, _hasNumber);
        }

        Opened?.Invoke();
        if (Style.FadesIn > 0)
        {
            Board.Node.Alpha = 0;
            _fade = World.Tweens.Fade(Board.Node, 1, Style.FadesIn).Eased(Ease.Linear);
        }

        if (Style.Sound is { } sound)
        {
            sound.StopFadeTween();
            sound.ResumeOriVolume();
            sound.Play();
        }

        // A win that has yet to begin rolling is not shown as 0.
        if (Style.RollsAfter > 0 && _rollsTo is not null)
        {
            Board.Number.Node.Scale = Vector2.Zero;
            Board.Go?.Node.Active = !Style.ButtonPopsIn;
        }

        Run(After(Style.RollsAfter, Roll));
    }

    private void Roll()
    {
        if (_rollsTo is { } win)
        {
            if (Style.RollsAfter > 0)
            {
                World.Tweens.Scale(Board.Number.Node, 1, FeatureBoards.OpenTime).Eased(Ease.OutBack);
            }

            _win.SetNumber(0, win, Style.RollTime, bEnabled: true, EndRoll, loop: false);
        }

        if (_pays)
        {
            Board.Feast.Count(_win, _hub.PlayedBet);
        }
    }

    private void EndRoll()
    {
        if (_rollsTo is { } win)
        {
            _rollsTo = null;
            _win.SetNumberImmediately(win, false);
            Board.Number.Node.Scale = Vector2.One;
            if (Style.ButtonPopsIn)
            {
                Board.Go?.Node.PopIn(PopTime);
            }

            Rolled?.Invoke();
        }
    }

    private void Press()
    {
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Accept();
    }

    private void TakeAnswer()
    {
        if (IsAnswered)
        {
            return;
        }

        IsAnswered = _hasPress = true;
        Board.Go?.Interactable = false;
        _fade?.Complete();
        EndRoll();
        Answered?.Invoke();
    }

    private IEnumerator<Wait> Go()
    {
        if (Math.Max(Style.Hold, _isCut ? Style.HoldAfterCut : 0) is > 0 and var hold)
        {
            yield return hold;
        }

        if (Style.Sound is { } sound)
        {
            sound.FadeAway(Style.SoundFades);
        }

        if (_jackpot == JackpotLevel.Grand)
        {
            _boards.Grand.End();
        }

        _boards.Set(Board, false);
        Closing?.Invoke();
        if (Style.ClosesFor > 0)
        {
            yield return Style.ClosesFor;
        }

        yield return Wait.While(() => Board.Node.Active);
        if (_bar >= 0)
        {
            _hub.gameJpManager!.SetJpNumByType(_bar);
        }

        IsOpen = false;
    }
}
