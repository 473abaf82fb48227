using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A board at which a feature waits: it opens with its sound, may roll a win up, and takes one press. A task plays the whole of it as one
/// step; a feature that is led by the machine's states shows it, takes the press and closes it. Both ways keep the times of its style.
/// </summary>
public sealed class AskingBoard : Component
{
    private const float CountSize = 170;
    private const float WinSize = 104;

    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;
    private readonly NumberAnimation_UGUI _win;
    private StepTask? _standing;
    private string _caption;
    private string[] _values = [];
    private bool _isCut;
    private bool _hasPress;

    internal AskingBoard(FeatureBoards boards, FeatureBoard board, ISlotGameManager hub, BoardStyle style)
        : base(boards.Node)
    {
        (_boards, Board, _hub, Style, _caption) = (boards, board, hub, style, style.Caption);
        _win = new NumberAnimation_UGUI(board.Number.Node);
        board.Go?.AddClick(Press);
    }

    /// <summary>The board has its answer, by a press or by itself.</summary>
    public event Action? Answered;

    public FeatureBoard Board { get; }

    /// <summary>Sound and times may be changed between two showings; the look is that of the first style.</summary>
    public BoardStyle Style { get; set; }

    /// <summary>From its opening until it has gone.</summary>
    public bool IsOpen { get; private set; }

    public bool IsAnswered { get; private set; }

    /// <summary>Tells a count, or nothing but its words, and ends when it is answered and has gone.</summary>
    public IEnumerator<Wait> Ask(long? count = null)
    {
        Show(count);
        yield return Answer();
        yield return Close();
    }

    /// <summary>The same with a win that rolls up and is paid later, with something else.</summary>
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

    /// <summary>Rolls an amount up, and goes so many seconds after its opening.</summary>
    public IEnumerator<Wait> Tell(decimal amount, float seconds)
    {
        Style = Style with { GoesAfter = seconds };
        return AskWin(amount);
    }

    /// <summary>Other words below the number, from now on.</summary>
    public AskingBoard Caption(string key, params object[] values)
    {
        (_caption, _values) = (key, Array.ConvertAll(values, value => Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""));
        return this;
    }

    /// <param name="jackpot">0 is MINI, 3 GRAND.</param>
    public AskingBoard Dress(int jackpot) => Dress(JackpotNames.All[jackpot]);

    /// <summary>Puts on the dress of a jackpot, and has the voice call it.</summary>
    /// <param name="jackpot">A text that holds its name; with an unknown one the amount is shown all the same.</param>
    public AskingBoard Dress(string jackpot)
    {
        if (JackpotNames.LevelIn(jackpot) is >= 0 and int level)
        {
            Board.Title.Says("slot_named_jackpot", JackpotNames.All[level]);
            _hub.soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(level));
        }

        return this;
    }

    public void Show(long? count = null)
    {
        if (count is { } number)
        {
            Write(CountSize, number);
        }

        Open(count == 1 && LanguageManager.ContainKey(_caption + "_one") ? _caption + "_one" : _caption);
    }

    public void ShowWin(decimal win)
    {
        Write(WinSize, 0);
        Open(_caption);
        if (Style.RollTime > 0)
        {
            _win.SetNumber(0, win, Style.RollTime, true, null, false);
        }
        else
        {
            _win.SetNumberImmediately(win, false);
        }
    }

    /// <summary>Until the board is pressed or has answered itself.</summary>
    public Wait Answer() => Wait.Until(() => IsAnswered);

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

    private void Write(float size, decimal number)
    {
        Board.Number.Look = Board.Number.Look with { Size = size, Edge = size * .18f };
        _win.SetNumberImmediately(number, false);
    }

    private void Open(string caption)
    {
        (IsOpen, IsAnswered, _hasPress, _isCut) = (true, false, false, false);
        if (caption.Length > 0)
        {
            Board.Caption.Says(caption, _values);
        }

        _boards.Set(Board, true);
        if (Style.Sound is { } sound)
        {
            World.Tweens.Kill(sound);
            sound.ResumeOriVolume();
            sound.Play();
        }

        Stand(AwaitPress());
    }

    private void Stand(IEnumerator<Wait> steps)
    {
        _standing?.Stop();
        Board.Go?.Interactable = false;
        _standing = Run(steps);
    }

    private IEnumerator<Wait> AwaitPress()
    {
        float locked = Math.Min(Style.LockedFor, Style.GoesAfter);
        yield return GameWait.Seconds(locked);
        Board.Go?.Interactable = true;
        yield return GameWait.Until(() => IsAnswered, Style.GoesAfter - locked);
        TakeAnswer();
    }

    private void Press()
    {
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        _isCut = _win.m_decNowNum != _win.m_decEndNum;
        TakeAnswer();
    }

    private void TakeAnswer()
    {
        if (IsAnswered)
        {
            return;
        }

        IsAnswered = _hasPress = true;
        Board.Go?.Interactable = false;
        if (_win.m_decNowNum != _win.m_decEndNum)
        {
            _win.SetNumberImmediately(_win.m_decEndNum, false);
        }

        Answered?.Invoke();
    }

    private IEnumerator<Wait> Go()
    {
        if (Math.Max(Style.Hold, _isCut ? Style.HoldAfterCut : 0) is > 0 and var hold)
        {
            yield return GameWait.Seconds(hold);
        }

        if (Style.Sound is { } sound)
        {
            FadeAway(sound);
        }

        _boards.Set(Board, false);
        yield return Wait.While(() => Board.Node.Active);
        IsOpen = false;
    }

    /// <summary>Leaves the sound at its own volume, for whoever plays it next.</summary>
    private void FadeAway(AudioSourceCtrl sound) => World.Tweens
        .To(() => sound.Source.Volume, volume => sound.Source.Volume = volume, 0, Style.SoundFades, sound)
        .OnComplete(() =>
        {
            sound.Stop();
            sound.ResumeOriVolume();
        });
}
