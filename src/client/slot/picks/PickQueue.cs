namespace Kavora.Client;

/// <summary>Tells the server what was picked. Picks that come while a request is under way, or in the pause after it, go out together.</summary>
/// <param name="isAnswered">The last request is.</param>
public sealed class PickQueue(Node node, Action<int[]> send, Func<bool> isAnswered) : Component(node)
{
    private const float WAIT_SEND_NEXT_TIME = 2.5f;

    private readonly List<int> _picks = [];
    private bool _isWaiting;

    /// <param name="pick">Its number in the game, from 1.</param>
    public void Add(int pick)
    {
        _picks.Add(pick);
        if (!_isWaiting)
        {
            Run(Send());
        }
    }

    private IEnumerator<Wait> Send()
    {
        _isWaiting = true;
        while (_picks.Count > 0)
        {
            send([.. _picks]);
            _picks.Clear();
            yield return Wait.Until(isAnswered);
            yield return WAIT_SEND_NEXT_TIME;
        }

        _isWaiting = false;
    }
}
