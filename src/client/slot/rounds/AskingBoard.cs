using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A board of a feature as one step of a task: it opens, takes the first press and has closed when the step ends.</summary>
public sealed class AskingBoard
{
    private const float CountSize = 170;
    private const float WinSize = 104;
    private const float RollTime = 3;

    private readonly FeatureBoards _boards;
    private readonly NumberAnimation_UGUI _win;
    private readonly ISlotGameManager _hub;
    private bool _isPressed;

    private AskingBoard(FeatureBoards boards, FeatureBoard board, ISlotGameManager hub)
    {
        (_boards, Board, _hub) = (boards, board, hub);
        _win = new NumberAnimation_UGUI(board.Number.Node);
        board.Go?.AddClick(Press);
    }

    public FeatureBoard Board { get; }

    /// <summary>Seconds from its opening until the button takes a press.</summary>
    public float ReadyAfter { get; set; }

    /// <summary>Seconds from then on until a win is taken without a press.</summary>
    public float CollectsItselfAfter { get; set; } = float.PositiveInfinity;

    /// <summary>Tells how many games were won. Title, caption and button are keys.</summary>
    public static AskingBoard ForCount(FeatureBoards boards, ISlotGameManager hub, string name, string figure, string title, string caption, string? button = "slot_start") =>
        new(boards, boards.Add(name, figure, title, caption, button, CountSize), hub);

    /// <summary>Counts a win up for collecting.</summary>
    public static AskingBoard ForWin(FeatureBoards boards, ISlotGameManager hub, string name, string figure, string title, string caption) =>
        new(boards, boards.Add(name, figure, title, caption, "collect", WinSize), hub);

    /// <summary>Without a press it goes by itself after the seconds given.</summary>
    public IEnumerator<Wait> ShowCount(long count, float seconds = float.PositiveInfinity)
    {
        Board.Number.Set(count);
        Open();
        yield return Wait.For(AwaitPress(seconds));
        yield return Wait.For(Close());
    }

    public IEnumerator<Wait> ShowWin(decimal win)
    {
        yield return Wait.For(Offer(win));
        yield return Wait.For(Close());
    }

    /// <summary>The press collects the win at the server; the board stays until the reply is here, and some seconds more.</summary>
    public IEnumerator<Wait> Collect(decimal win, float stays = .3f)
    {
        yield return Wait.For(Offer(win));
        _hub.gameNetworkBase.SendCollectRequest();
        yield return Wait.Until(() => _hub.gameNetworkBase.bReceiveCollectResponse);
        yield return GameWait.Seconds(stays);
        yield return Wait.For(Close());
    }

    private IEnumerator<Wait> Offer(decimal win)
    {
        Open();
        Board.Number.Set(0);
        _win.SetNumber(0, win, RollTime, true, null, false);
        yield return Wait.For(AwaitPress(CollectsItselfAfter));
        _win.SetNumberImmediately(win, false);
    }

    private IEnumerator<Wait> AwaitPress(float seconds)
    {
        if (ReadyAfter > 0)
        {
            Board.Go!.Interactable = false;
            yield return GameWait.Seconds(ReadyAfter);
            Board.Go.Interactable = true;
        }

        yield return GameWait.Until(() => _isPressed, seconds);
        Board.Go?.Interactable = false;
    }

    private void Open()
    {
        _isPressed = false;
        _boards.Open(Board);
    }

    private IEnumerator<Wait> Close()
    {
        _boards.Close(Board);
        yield return Wait.While(() => Board.Node.Active);
    }

    private void Press()
    {
        _isPressed = true;
        Board.Go!.Interactable = false;
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }
}
