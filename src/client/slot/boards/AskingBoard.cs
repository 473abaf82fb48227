using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A board at which a feature waits: it opens with its sound, may count a win up, and takes one press. A task plays the whole of it as one
/// step; a feature that is led by the machine's states shows it, takes the press and closes it.
/// </summary>
public sealed class AskingBoard
{
    public const float CountSize = 170;
    public const float WinSize = 104;
    public const float RollTime = 3;

    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;
    private NumberAnimation_UGUI? _win;

    public AskingBoard(FeatureBoards boards, FeatureBoard board, ISlotGameManager hub, AudioSourceCtrl? sound = null)
    {
        (_boards, Board, _hub, Sound) = (boards, board, hub, sound);
        board.Go?.AddClick(Press);
    }

    public FeatureBoard Board { get; }

    public AudioSourceCtrl? Sound { get; set; }

    /// <summary>Seconds from its opening until the button takes a press.</summary>
    public float ReadyAfter { get; set; }

    /// <summary>Seconds from then on until a win is taken without a press.</summary>
    public float CollectsItselfAfter { get; set; } = float.PositiveInfinity;

    public bool IsPressed { get; private set; }

    /// <summary>Tells how many games were won. Title, caption and button are keys.</summary>
    public static AskingBoard ForCount(FeatureBoards boards, ISlotGameManager hub, string name, string figure, string title, string caption, string? button = "slot_start") =>
        new(boards, boards.Add(name, figure, title, caption, button, CountSize), hub);

    /// <summary>Counts a win up for collecting.</summary>
    public static AskingBoard ForWin(FeatureBoards boards, ISlotGameManager hub, string name, string figure, string title, string caption) =>
        new(boards, boards.Add(name, figure, title, caption, "collect", WinSize), hub);

    /// <summary>Without a press it goes by itself after the seconds given.</summary>
    public IEnumerator<Wait> AskCount(long count, float seconds = float.PositiveInfinity)
    {
        Show(count);
        yield return Wait.For(AwaitPress(seconds));
        yield return Close();
    }

    public IEnumerator<Wait> AskWin(decimal win)
    {
        ShowWin(win);
        yield return Wait.For(AwaitPress(CollectsItselfAfter));
        yield return Close();
    }

    /// <summary>The press collects the win at the server.</summary>
    public IEnumerator<Wait> Collect(decimal win, float stays = .3f, float rollTime = RollTime)
    {
        ShowWin(win, rollTime);
        yield return Wait.For(AwaitPress(CollectsItselfAfter));
        yield return Wait.For(Collect(_hub.gameNetworkBase, stays));
    }

    /// <summary>Sends the collect request. The win stays readable until the reply is here, and so much longer.</summary>
    public IEnumerator<Wait> Collect(SlotGameNetworkBase link, float stays = 0)
    {
        link.SendCollectRequest();
        yield return Wait.Until(() => link.bReceiveCollectResponse);
        yield return GameWait.Seconds(stays);
        yield return Close();
    }

    public void Show()
    {
        IsPressed = false;
        _boards.Open(Board);
        if (Sound.Exists())
        {
            Sound.Play();
        }
    }

    public void Show(long count)
    {
        Board.Number.Set(count);
        Show();
    }

    public void ShowWin(decimal win, float seconds = RollTime)
    {
        _win ??= Board.Number.Node.Get<NumberAnimation_UGUI>() ?? new NumberAnimation_UGUI(Board.Number.Node);
        Board.Number.Set(0);
        Show();
        _win.SetNumber(0, win, seconds, true, null, false);
    }

    /// <summary>Ends with the press, or so many seconds after the button has come to life.</summary>
    public IEnumerator<Wait> AwaitPress(float seconds = float.PositiveInfinity)
    {
        if (ReadyAfter > 0)
        {
            Board.Go?.Interactable = false;
            yield return GameWait.Seconds(ReadyAfter);
            Board.Go?.Interactable = true;
        }

        yield return GameWait.Until(() => IsPressed, seconds);
        Answer();
    }

    /// <summary>True once for each press.</summary>
    public bool TakePress()
    {
        bool wasPressed = IsPressed;
        IsPressed = false;
        return wasPressed;
    }

    /// <summary>The answer waits until the board has gone.</summary>
    public Wait Close()
    {
        _boards.Close(Board);
        return Wait.While(() => Board.Node.Active);
    }

    private void Press()
    {
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Answer();
    }

    private void Answer()
    {
        IsPressed = true;
        Board.Go?.Interactable = false;
        if (_win.Exists())
        {
            _win.SetNumberImmediately(_win.m_decEndNum, false);
        }
    }
}
