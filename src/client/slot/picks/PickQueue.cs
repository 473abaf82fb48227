namespace Kavora.Client;

/// <summary>Tells the server what was picked. Picks that come while a request is under way, or in the pause after it, go out together.</summary>
/// <param name="isAnswered">The last request is.</param>
/// <param name="kind">Names a pick in the log.</param>
public sealed class PickQueue(Node node, Action<int[]> send, Func<bool> isAnswered, string kind) : Component(node)
{
    private const float WAIT_SEND_NEXT_TIME = 2.5f;

    private readonly List<int> _picks = [];
    private bool _isWaiting;

    /// <param name="pick">Its number in the game, from 1.</param>
    public void Add(int pick)
    {
        _picks.Add(pick);
        if (_isWaiting)
        {
            World.Log.Info("等待回覆，排隊中");
        }
        else
        {
            Run(Send());
        }
    }

    private IEnumerator<Wait> Send()
    {
        _isWaiting = true;
        for (string logged = kind; _picks.Count > 0; logged = "排隊 ")
        {
            send([.. _picks]);
            World.Log.Info($"{logged} 送出位置列表 listClickPos = {string.Join(", ", _picks)}");
            _picks.Clear();
            yield return Wait.Until(isAnswered);
            yield return WAIT_SEND_NEXT_TIME;
        }

        _isWaiting = false;
    }
}
