namespace Kavora.Client;

/// <summary>An <see cref="AskingBoard"/> that waits for its press and closes by itself, while the feature's task goes on beside it.</summary>
public sealed class AnsweredBoard(Node logic, FeatureBoards boards, FeatureBoard board, ISlotGameManager hub) : Component(logic)
{
    private const float WinStays = .8f;

    private readonly AskingBoard _asking = new(boards, board, hub);

    public FeatureBoard Board => _asking.Board;

    /// <summary>Seconds until the button works; a board without one closes then.</summary>
    public float Locked { get; init; } = 2.2f;

    public bool IsPressed => _asking.IsPressed;

    public bool IsOpen { get; private set; }

    public void Show() => Run(Stand(_asking.Show));

    public void Show(long count) => Run(Stand(() => _asking.Show(count)));

    public void ShowWin(decimal win) => Run(Stand(() => _asking.ShowWin(win), WinStays));

    public Wait Pressed() => Wait.Until(() => IsPressed);

    public Wait Closed() => Wait.While(() => IsOpen);

    /// <summary>Sends the collect with the press, and ends when the reply is here and the board has gone.</summary>
    public IEnumerator<Wait> Collect()
    {
        yield return Pressed();
        hub.gameNetworkBase.SendCollectRequest();
        yield return Wait.Until(() => hub.gameNetworkBase.bReceiveCollectResponse && !IsOpen);
    }

    private IEnumerator<Wait> Stand(Action show, float stays = 0)
    {
        IsOpen = true;
        _asking.ReadyAfter = Locked;
        show();
        yield return Wait.For(_asking.AwaitPress(Board.Go is null ? 0 : float.PositiveInfinity));
        yield return GameWait.Seconds(stays);
        yield return _asking.Close();
        IsOpen = false;
    }
}
