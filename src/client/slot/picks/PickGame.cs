using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A bonus in which tokens keep coming and each tap is one pick. Picks are sent to the server one at a time; it has fixed the prizes
/// before.
/// </summary>
public abstract partial class PickGame<TToken>(Node node) : Component(node)
    where TToken : PickToken<TToken>
{
    [Scene] public ISlotGameManager slotGameManager = null!;

    /// <summary>What the picks have won, in their order.</summary>
    public string[] prizes = [];

    public int pickUpperLimit;
    public int playerPickProgress;

    /// <summary>What the bottom bar showed when the bonus began.</summary>
    public decimal barTotalWin;

    /// <summary>The bonus win so far, which the game keeps.</summary>
    public decimal clientTotalWin;

    /// <summary>Where tokens appear.</summary>
    public List<Node> generatedPosition = [];

    public EasingFloat timeCalculator = new();

    [Scene] public EasingTimer waitTimeSpin = null!;

    public float delaySpinTime = .1f;

    /// <summary>The next pick may be sent; the game says so when a reply has come.</summary>
    public bool enableToSendSpin;

    protected Action? UpdateEvent;
    protected Action? InitailEvent;
    protected Action? OnClickEvent;
    protected Action? FinishedEvent;

    /// <summary>The bonus is over. Set only when nobody has asked to be told.</summary>
    public bool IsGameFinish { get; private set; }

    public List<Action> SpinActionList { get; private set; } = [];

    protected abstract PickTokenPool<TToken> Pool { get; }

    /// <summary>Tokens on the screen.</summary>
    protected abstract List<TToken> Output { get; }

    /// <summary>Seconds between two waves of tokens.</summary>
    protected abstract float Rate { get; }

    public virtual void InitailGame(string[] data)
    {
        var bar = slotGameManager.barBottomGame;
        bar.SetUnlessAutomatic(SpinBtnState.Disable);
        IsGameFinish = false;
        prizes = data;
        clientTotalWin = 0;
        pickUpperLimit = data.Length;
        playerPickProgress = 0;
        barTotalWin = bar.GetBotBarCurrentMoney();
        SpinActionList = [];
        waitTimeSpin.bIsFinish = true;
        enableToSendSpin = true;
        InitailEvent?.Invoke();
    }

    public void StartGame()
    {
        GenerateToken();
        RestartWaves();
        UpdateEvent += RepeatedlyGenerateToken;
    }

    public virtual void GenerateToken()
    {
        foreach (var place in generatedPosition)
        {
            var token = Pool.GetPooledInstance(place);
            token.Node.LocalPosition = Vector2.Zero;
            token.OnClickAction = PlayerPickCallBack;
            token.RecycleAction = Recycle;
            Output.Add(token);
        }
    }

    public void RepeatedlyGenerateToken()
    {
        if (timeCalculator.bFinish)
        {
            return;
        }

        timeCalculator.FloatUpdate();
        if (timeCalculator.bFinish)
        {
            GenerateToken();
            RestartWaves();
        }
    }

    public void PlayerPickCallBack()
    {
        if (playerPickProgress >= pickUpperLimit)
        {
            return;
        }

        OnClickEvent?.Invoke();
        SpinActionList.Add(SendSpinRequest);
        if (++playerPickProgress == pickUpperLimit)
        {
            PickGameFinishEvent();
        }
    }

    /// <summary>Lets no more waves come; the bonus is over once the last token is gone.</summary>
    public virtual void PickGameFinishEvent()
    {
        UpdateEvent = null;
        timeCalculator.bFinish = true;
        InitailEvent = null;
        foreach (var token in Output.ToArray())
        {
            if (!token.isShow)
            {
                token.RecycleTrigger();
            }
        }

        Run(WaitUntilEmpty());
    }

    /// <summary>Sends one pick.</summary>
    protected abstract void SendSpinRequest();

    protected override void OnFrame()
    {
        UpdateEvent?.Invoke();
        if (waitTimeSpin.bIsFinish && SpinActionList.Count > 0 && enableToSendSpin)
        {
            enableToSendSpin = false;
            var send = SpinActionList[0];
            SpinActionList.RemoveAt(0);
            send();
            waitTimeSpin.SetInformation(delaySpinTime);
        }
    }

    private void RestartWaves() => timeCalculator.SetInformation(Rate, 0, Rate);

    private void Recycle(TToken token)
    {
        Pool.BackToPool(token);
        Output.Remove(token);
    }

    private IEnumerator<Wait> WaitUntilEmpty()
    {
        yield return Wait.Until(() => Output.Count == 0);
        var finished = FinishedEvent;
        FinishedEvent = null;
        IsGameFinish = finished is null;
        finished?.Invoke();
    }
}
