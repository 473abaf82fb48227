using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A board that stands until the player presses its button, which works only after a while. A win on it counts up.</summary>
public sealed class AnsweredBoard : Component
{
    private const float RollTime = 3;
    private const float WinStays = .8f;
    private const float CloseTime = .25f;

    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;
    private NumberAnimation_UGUI? _win;

    public AnsweredBoard(Node logic, FeatureBoards boards, FeatureBoard board, ISlotGameManager hub) : base(logic)
    {
        (_boards, Board, _hub) = (boards, board, hub);
        board.Go?.AddClick(Press);
    }

    public FeatureBoard Board { get; }

    /// <summary>Seconds until the button works; a board without one closes then.</summary>
    public float Locked { get; init; } = 2.2f;

    public bool IsPressed { get; private set; }

    public bool IsOpen { get; private set; }

    public void Show() => Run(Stand());

    public void Show(long count)
    {
        Board.Number.Set(count);
        Show();
    }

    public void ShowWin(decimal win)
    {
        _win ??= new NumberAnimation_UGUI(Board.Number.Node);
        Show();
        _win.SetNumber(0, win, RollTime, true, null, false);
    }

    public Wait Pressed() => Wait.Until(() => IsPressed);

    public Wait Closed() => Wait.While(() => IsOpen);

    /// <summary>Sends the collect with the press, and ends when the reply is here and the board has gone.</summary>
    public IEnumerator<Wait> Collect()
    {
        yield return Pressed();
        _hub.gameNetworkBase.SendCollectRequest();
        yield return Wait.Until(() => _hub.gameNetworkBase.bReceiveCollectResponse && !IsOpen);
    }

    private void Press()
    {
        Board.Go!.Interactable = false;
        IsPressed = true;
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }

    private IEnumerator<Wait> Stand()
    {
        (IsOpen, IsPressed) = (true, false);
        _boards.Open(Board);
        Board.Go?.Interactable = false;
        yield return PlayTime.Seconds(Locked);
        Board.Go?.Interactable = true;
        IsPressed = Board.Go is null;
        yield return Pressed();
        if (_win is { } win)
        {
            win.SetNumberImmediately(win.m_decEndNum, false);
            yield return PlayTime.Seconds(WinStays);
        }

        _boards.Close(Board);
        yield return PlayTime.Seconds(CloseTime);
        IsOpen = false;
    }
}
