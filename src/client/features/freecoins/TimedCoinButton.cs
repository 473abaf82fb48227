using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A bonus that fills up again: it counts down, shows what waits, and when it is ready a press fetches the coins and lets them fly.
/// The amount is shown without the player's multiplier, which stands beside it and comes flying before the coins do.
/// </summary>
public abstract partial class TimedCoinButton
{
    private const float MarqueeSeconds = 4;
    private const float SlideSeconds = .3f;
    private const float Above = 35;
    private const float TimeX = 10;
    private const float AmountX = 20;

    public EasingMove m_MultiplierMove;
    public NumberAnimation_Base m_FreeCoinText;

    /// <summary>The signs of the multiplier, one for each level.</summary>
    public List<Node> m_MultiplierObj;
    public Figure coinSkeleton;
    public Node m_CollectFx;
    public Node m_Clock;
    public Node m_TimeBarObj;
    public Node m_CollectBarObj;
    public EasingMove m_TimeMove;
    public EasingMove m_FreeCoinMove;
    public Node coinIcon;

    /// <summary>Shows the amount while the coins can be fetched; the line that slides shows it while time runs.</summary>
    private readonly Node _amount;

    /// <summary>What the amount is multiplied by.</summary>
    private readonly Label _factor;

    /// <summary>The multiplier has come flying: the amount is the whole sum.</summary>
    private bool _isMultiplied;

    /// <summary>The line with the amount is the one that shows.</summary>
    private bool _isChange;
    private bool _isTime;
    private StepTask? _marqueeTask;
    private bool _isCoinFlyOver;

    /// <summary>From the press until its coins have landed.</summary>
    private bool _isShowing;

    protected bool _canCollect { get; set; }

    protected abstract Ts.EnumFreeCoinID FreeCoin { get; }

    protected static GameData _gameData => GameData.Instance;

    private decimal Amount => _gameData.GetFreeCoinData(FreeCoin) is { } record ? ServerNumber.Decimal(record.GetFreeCoins) : 0;

    /// <summary>Coins that are credited and not flying yet. Whatever balance the server tells meanwhile holds them already.</summary>
    private decimal? Won
    {
        get;
        set
        {
            PlayerData.Underway += (value ?? 0) - (field ?? 0);
            field = value;
        }
    }

    private static int Multiplier => _gameData.mulitplier?.Mul ?? 1;

    public void OnBtnClick()
    {
        if (!_canCollect)
        {
            PressTooEarly();
            return;
        }

        if (!FreeCoinRequest.IsReady(FreeCoin))
        {
            return;
        }

        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        m_CollectFx.Active = false;
        Won = null;
        Run(ShowFinal());
        Ask();
    }

    protected abstract void ShowRemainingTime();

    protected abstract void Ask();

    protected virtual void PressTooEarly()
    {
    }

    protected virtual void EndShow()
    {
    }

    protected override void OnFirstFrame()
    {
        m_MultiplierMove.Node.Active = false;
        m_CollectFx.Active = false;
        _gameData.AddListenerFreeCoinDataChanged(FreeCoin, OnRecord);
        CheckRemainingTime();
    }

    protected override void OnDestroyed()
    {
        _gameData.RemoveListenerFreeCoinDataChanged(FreeCoin, OnRecord);
        if (Won is { } coins)
        {
            Won = null;
            Balance.Add(coins, 1);
        }
    }

    /// <summary>Shows the time that is left. A server need not offer the bonus; then there is nothing to press.</summary>
    protected void CheckRemainingTime()
    {
        Node.Active = _gameData.ContainFreeCoin(FreeCoin);
        if (Node.Active && FreeCoinRequest.IsOut(FreeCoin))
        {
            // There is nothing more to collect. The answer, however late, names the next time.
            _canCollect = false;
            ShowCounting();
        }
        else if (Node.Active)
        {
            ShowRemainingTime();
        }
    }

    protected void SetMarquee()
    {
        _canCollect = false;
        ShowCounting();
        _marqueeTask?.Stop();
        _marqueeTask = Run(Marquee());
        if (!_isShowing)
        {
            SetFreeCoinText();
        }
    }

    protected void OnCountDownCompleted()
    {
        SetFreeCoinText();
        m_TimeBarObj.Active = false;
        m_CollectBarObj.Active = _amount.Active = true;
        _canCollect = true;
        _isTime = false;
        ShowCoin(true);
        coinSkeleton.Play("loop", true);
        m_Clock.Active = false;
    }

    /// <summary>Shows the moving coin, or the one that stands still.</summary>
    protected void ShowCoin(bool moves)
    {
        coinSkeleton.Node.Active = moves;
        coinIcon.Active = !moves;
    }

    /// <summary>The new record is stored.</summary>
    protected void TakeResult()
    {
        if (_isShowing)
        {
            Won = Amount;
        }

        ShowCounting();
        CheckRemainingTime();
    }

    private void ShowCounting()
    {
        m_TimeBarObj.Active = true;
        m_Clock.Active = true;
        m_CollectBarObj.Active = false;
        _amount.Active = _isShowing;
        _isTime = true;
        if (!_isShowing)
        {
            ShowCoin(false);
        }
    }

    private void OnRecord()
    {
        // It has just been asked for, here or elsewhere, or the servers' clock was put back behind the time at which it was ready.
        if (!Node.Active || (_canCollect && !FreeCoinRequest.IsReady(FreeCoin)))
        {
            CheckRemainingTime();
        }

        SetFreeCoinText();
    }

    private void SetFreeCoinText()
    {
        m_FreeCoinText.SetNumberImmediately(Multiplier == 0 ? 0 : _isMultiplied ? Amount : decimal.Truncate(Amount / Multiplier), false);
        _factor.Text = FormattableString.Invariant($"X{Multiplier}");
        _factor.Node.Parent!.Active = Multiplier > 1 && !_isShowing;
    }

    private IEnumerator<Wait> Marquee()
    {
        while (_isTime)
        {
            yield return MarqueeSeconds;
            var (from, fromX, to, toX) = _isChange ? (m_FreeCoinMove, AmountX, m_TimeMove, TimeX) : (m_TimeMove, TimeX, m_FreeCoinMove, AmountX);
            Slide(from, fromX, 0, Above, () => Slide(to, toX, Above, 0, null));
            _isChange = !_isChange;
        }

        Slide(m_TimeMove, TimeX, 0, 0, null, .01f);
        Slide(m_FreeCoinMove, AmountX, Above, Above, null, .01f);
        _isChange = false;
    }

    private static void Slide(EasingMove line, float x, float from, float to, Action? then, float seconds = SlideSeconds) =>
        line.From(new Vector2(x, from)).To(new(x, to), seconds).OnComplete(then);

    private IEnumerator<Wait> ShowFinal()
    {
        _isShowing = true;
        _marqueeTask?.Stop();
        _factor.Node.Parent!.Active = false;
        int multiplier = Multiplier;
        if (multiplier > 1)
        {
            yield return Wait.For(MultiplierMoveShow());
        }

        m_CollectFx.Active = true;
        ShowCoin(true);
        coinSkeleton.Play("click");
        _isCoinFlyOver = false;
        yield return Wait.RealSeconds(coinSkeleton.SecondsOf("click"));
        ShowCoin(false);

        // What flies is what the server has credited, however late it says so.
        yield return Wait.Until(() => Won is not null);
        if (Multiplier > multiplier)
        {
            // This very bonus has raised it, and is paid with it.
            yield return Wait.For(MultiplierMoveShow());
        }

        GameManager.Instance!.GetCoinCollectSystem()!.ShowCoin(
            Node.WorldPosition, Won!.Value, () => _isCoinFlyOver = true, iCoinNum: 15, autoShowUpFront: false);
        Won = null;
        yield return Wait.Until(() => _isCoinFlyOver);
        _isShowing = _isMultiplied = false;
        m_CollectFx.Active = false;
        CheckRemainingTime();
        EndShow();
    }

    private IEnumerator<Wait> MultiplierMoveShow()
    {
        int level = (_gameData.mulitplier?.MulLv ?? 1) - 1;
        for (int i = 0; i < m_MultiplierObj.Count; i++)
        {
            m_MultiplierObj[i].Active = i == level;
        }

        if (level >= 0 && level < m_MultiplierObj.Count)
        {
            m_MultiplierObj[level].Find<Label>()!.Text = FormattableString.Invariant($"X{Multiplier}");
        }

        m_MultiplierMove.Node.Active = true;
        m_MultiplierMove.From(new Vector2(-80, 50)).To(new(0, -43), .5f).OnComplete(() =>
        {
            _isMultiplied = true;
            m_FreeCoinText.SetNumber(Amount / Multiplier, Amount, .2f, bEnabled: true, callback: null, loop: false);
            m_MultiplierMove.Node.Active = false;
        });
        yield return .5f;
    }
}
