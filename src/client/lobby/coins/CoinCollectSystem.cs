/*
 * Runs flights of coins from a point in the world to the coin display and books the money they
 * stand for. ShowCoin makes a copy of the original; the copy sends out coins one by one in
 * SetCoin, pays when the first is destroyed, and after the last one calls back, returns the
 * display and destroys itself. OnFrame runs the clock between coins and notices the end of the
 * flight. The money counts in PlayerData.Underway until Pay moves it to the balance, also when
 * there is no display or the copy is destroyed early.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Coins that fly to the player's balance, which grows once, when the first of them arrives. The one below the root manager only lends
/// its form: each flight is a copy of its own that goes away in the end.
/// </summary>
public partial class CoinCollectSystem
{
    /// <summary>
    /// Stands for an unset order, so -1 cannot be asked for as a real one.
    /// </summary>
    private const int NoSorting = -1;
    private const float WaitDisableTime = .5f;

    private static readonly Vector3 Right = Vector3.UnitX;
    private static readonly Template<CoinCollectSystem> Copies = new(static node => new CoinCollectSystem(node), "CoinCollectSystem");

    /// <summary>The display that all flights go to.</summary>
    private static PlayerCoinNumText? _playerCoinNumText;

    /// <summary>Where the flight starts, turned so that its x axis leads to the target.</summary>
    public Node tfParent;
    public Template<CollectCoin> goCoinOri = new(static node => new CollectCoin(node), "coin");

    /// <summary>Lends the coins' place in the draw order to the display.</summary>
    public Sprite coinSpriteRenderer;
    public Node goGoldEffect;
    public int iCoinTotalCount = 30;

    /// <summary>Seconds between two coins.</summary>
    public float fFrequencyMin = .05f;
    public float fFrequencyMax = .08f;
    public bool bUseTargetLossyScale = true;
    public SoundSys_CoinCollectSys soundSys;
    public EasingTimer etDestroyCoinSound;
    public GamePauseSystem.ActType actType = GamePauseSystem.ActType.HighestLevel;

    /// <summary>Seconds that a coin of the newest flight takes.</summary>
    public float fCurrentCoinFlyTime = .8f;

    /// <summary>All coins of the newest flight are on their way.</summary>
    public bool bCreatedCoinOver = true;

    private readonly EasingFloat _efWaitTime = new();
    private readonly List<CollectCoin> _vecCollectCoinPool = [];
    private Node? _tfGoldEffect;
    private bool _showsFlyingGold;
    private bool _isCoinSoundOn;
    /// <summary>
    /// True only while the pool holds a coin, which lets OnFrame take the last entry without
    /// checking for an empty list.
    /// </summary>
    private bool _checksCoinPool;
    private int _coinSorting = NoSorting;
    private Action? _onCoinFlyFinishedAction;
    private decimal _targetCoinNumber;
    private CollectCoin? _firstCoin;
    private bool _destroyAfterFinished;
    private bool _isWaitDisabled;
    private PlayerCoinNumTextInfo? _playerCoinNumTextInfo;

    /// <summary>A copy's original, and the original's newest copy.</summary>
    private CoinCollectSystem? _other;

    /// <summary>All coins that have ever set out, also those that have landed.</summary>
    public static decimal SetOut { get; private set; }

    /// <summary>Sets the place in the draw order for the coins of the next flight.</summary>
    public void SetSorting(int sorting) => _coinSorting = sorting;

    /// <summary>Flies coins from a place of the world to the top bar and adds the amount there.</summary>
    public void ShowCoin(
        Vector2 v3Start,
        decimal addMoney,
        Action? onCoinFlyFinishedAction = null,
        float fMaxHeight = 1,
        float fHeight = -1,
        float fTime = .8f,
        bool bShowGoldEffect = false,
        int iCoinNum = -1,
        bool autoShowUpFront = true) =>
        Run(WaitCreateNewCoinCollectSystem(
            copy => copy.ShowCoinInternal(v3Start, fMaxHeight, fHeight, fTime, bShowGoldEffect, iCoinNum, autoShowUpFront), addMoney, onCoinFlyFinishedAction));

    /// <summary>Ends so many seconds after the last coin of the newest flight has landed.</summary>
    public IEnumerator<Wait> Linger(float seconds)
    {
        // Pushed back on each check while coins are still setting out, then left alone. With .8
        // seconds of flight and .5 given, it ends 1.3 seconds after the last of those checks.
        double ends = Landed();
        yield return Wait.Until(() =>
        {
            ends = bCreatedCoinOver ? ends : Landed();
            return World.Time >= ends;
        });

        double Landed() => World.Time + fCurrentCoinFlyTime + seconds;
    }

    protected override void OnCreated()
    {
        _tfGoldEffect = goGoldEffect;
        goGoldEffect.Active = false;
        Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        _efWaitTime.FloatUpdate();
        // Coins of a flight all take the same time, so the one made last also lands last, and once
        // it is gone none is left.
        if (_checksCoinPool && !_vecCollectCoinPool[^1].Exists())
        {
            soundSys.StopSound(SoundSys_CoinCollectSys.Arrive);
            goGoldEffect.Active = false;
            _vecCollectCoinPool.Clear();
            _checksCoinPool = false;
        }

        // The flag lets this start only once, though the other conditions go on holding in the
        // frames that follow.
        if (_efWaitTime.bFinish && !_checksCoinPool && !_isWaitDisabled)
        {
            _isWaitDisabled = true;
            Run(WaitDisable());
        }
    }

    /// <summary>A flight whose scene is left has still to pay.</summary>
    protected override void OnDestroyed()
    {
        Pay();
        HideUserMoneyGroup();
    }

    private IEnumerator<Wait> WaitCreateNewCoinCollectSystem(Action<CoinCollectSystem> start, decimal addMoney, Action? finished)
    {
        var copy = Copies.Copy(World.Scenes.Current);
        TuneLikeThis(copy);
        copy._onCoinFlyFinishedAction = finished;
        copy._coinSorting = _coinSorting;
        // The order is meant for one flight, so the original forgets it on handing it over.
        _coinSorting = NoSorting;
        copy._targetCoinNumber = addMoney;
        // Counted before the wait, so the amount is not lost if the scene goes in between: the
        // copy then pays while it is destroyed, and the check below keeps it from starting.
        PlayerData.Underway += addMoney;
        SetOut += addMoney;
        yield return Wait.EndOfFrame;
        if (copy.Exists())
        {
            copy._destroyAfterFinished = true;
            start(copy);
        }
    }

    /// <summary>
    /// A later flight replaces _other on the original but not on older copies, which is how Tell
    /// knows whether a copy is still the newest. Sounds, timer and glow are not taken over, since
    /// the copy has built its own.
    /// </summary>
    private void TuneLikeThis(CoinCollectSystem copy)
    {
        (copy._other, _other) = (this, copy);
        copy.iCoinTotalCount = iCoinTotalCount;
        copy.fFrequencyMin = fFrequencyMin;
        copy.fFrequencyMax = fFrequencyMax;
        copy.bUseTargetLossyScale = bUseTargetLossyScale;
        copy.actType = actType;
    }

    private void ShowCoinInternal(Vector2 start, float maxHeight, float height, float time, bool goldEffect, int coinNum, bool upFront)
    {
        _showsFlyingGold = goldEffect;
        // A count below 1, such as the default -1, means the usual count, 30 unless changed.
        Run(SetCoin(start, maxHeight, height, time, coinNum < 1 ? iCoinTotalCount : coinNum, upFront));
        bCreatedCoinOver = false;
    }

    private IEnumerator<Wait> SetCoin(Vector2 start, float maxHeight, float height, float time, int count, bool upFront)
    {
        yield return Wait.EndOfFrame;
        var display = GetPlayerCoinNumText();
        if (!display.Exists())
        {
            // Nowhere to fly to: the coins count, and whoever waits goes on.
            Pay();
            Run(WaitDisable());
            yield break;
        }

        var target = display.CoinIconTransform;
        _playerCoinNumTextInfo = upFront ? LiftDisplay(display) : display.CoinFlyStartWithoutAdjustCanvas();
        Tell(false, time);
        etDestroyCoinSound.Stop();
        etDestroyCoinSound.bIsFinish = true;
        float distance = Aim(start, target.WorldPosition);
        // No wait follows the last coin, so 30 coins have 29 gaps: at .05 to .08 seconds each, the
        // last sets out about 1.5 to 2.3 seconds after the first.
        for (int i = 0; i < count; i++)
        {
            bool isLast = i == count - 1;
            var coin = MakeCoin(distance, maxHeight, height, time, target);
            // For the first coin MakeCoin has already added its own listener, so the balance is
            // paid before the display hears of the landing.
            coin.AddListenerOnDestroy(() => TellLanding(display, isLast));
            if (!isLast)
            {
                _efWaitTime.SetInformation(World.Random.Range(fFrequencyMin, fFrequencyMax), 0, 1);
                // The wait below is moved on by OnFrame, so frame steps have to be on.
                Enabled = true;
                yield return Wait.Until(() => _efWaitTime.bFinish);
            }
        }

        soundSys.StopSound(SoundSys_CoinCollectSys.Leave);
        Tell(true, time);
        _coinSorting = NoSorting;
    }

    /// <summary>
    /// Puts the display into the coins' layer, one step below them: with the usual 900 it gets 899,
    /// so the coins pass in front.
    /// </summary>
    private PlayerCoinNumTextInfo LiftDisplay(PlayerCoinNumText display) =>
        display.CoinFlyStart(
            SortingLayer.NameOf(coinSpriteRenderer.Node.Layer ?? 0),
            (_coinSorting == NoSorting ? coinSpriteRenderer.Node.Order ?? 0 : _coinSorting) - 1);

    /// <summary>The original tells others about its newest flight.</summary>
    private void Tell(bool createdAll, float time)
    {
        bCreatedCoinOver = createdAll;
        fCurrentCoinFlyTime = time;
        // Fails for an older copy, so its late news cannot overwrite that of a newer flight.
        if (_other.Exists() && _other._other.Is(this))
        {
            _other.bCreatedCoinOver = createdAll;
            _other.fCurrentCoinFlyTime = time;
        }
    }

    /// <summary>
    /// Turns the path so that coins need only move along its x axis, and returns its length. From
    /// (0, 0) to (3, 4) that is about 53.1 degrees and 5.
    /// </summary>
    private float Aim(Vector2 start, Vector2 target)
    {
        var way = target - start;
        float fEuler = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        tfParent.WorldPosition = start;
        tfParent.Angle = fEuler;
        return way.Length();
    }

    private CollectCoin MakeCoin(float distance, float maxHeight, float height, float time, Node target)
    {
        var coin = goCoinOri.Build(tfParent);
        coin.Node.Angle = World.Random.Range(0, 360);
        coin.SetSortingOrder(_coinSorting == NoSorting ? coinSpriteRenderer.Node.Order ?? 0 : _coinSorting);
        coin.Node.Layer = coinSpriteRenderer.Node.Layer;
        // The flag is still false only for the first coin of a copy. It is set further down, after
        // the second test, so both blocks run for that coin alone.
        if (!_isCoinSoundOn)
        {
            _firstCoin = coin;
            coin.AddListenerOnDestroy(OnFirstCoinDestroy);
        }

        _vecCollectCoinPool.Add(coin);
        _checksCoinPool = true;
        coin.SetCoin(Vector3.Zero, Right * distance, distance, maxHeight, height, time, bUseTargetLossyScale ? target : null);
        coin.Node.Attach();
        if (!_isCoinSoundOn)
        {
            _isCoinSoundOn = true;
            soundSys.PlaySound(SoundSys_CoinCollectSys.Leave);
            // Set to the first coin's flight time, so the sound and the glow come as it lands.
            etDestroyCoinSound.After(time, () => Arrive(target));
            Enabled = true;
        }

        return coin;
    }

    private static void TellLanding(PlayerCoinNumText display, bool isLast)
    {
        if (display.Exists())
        {
            display.TellLanding(isLast);
        }
    }

    private void Arrive(Node target)
    {
        soundSys.PlaySound(SoundSys_CoinCollectSys.Arrive);
        if (_showsFlyingGold && target.Exists())
        {
            // Cleared so that the glow is started once; OnFrame hides it after the last coin.
            _showsFlyingGold = false;
            _tfGoldEffect!.Scale = target.WorldScale;
            _tfGoldEffect.WorldPosition = target.WorldPosition;
            goGoldEffect.Active = true;
        }
    }

    private void OnFirstCoinDestroy()
    {
        _firstCoin?.RemoveListenerOnDestroy(OnFirstCoinDestroy);
        _firstCoin = null;
        Pay();
    }

    /// <summary>Adds the coins of the flight to the balance, once.</summary>
    private void Pay()
    {
        decimal amount = _targetCoinNumber;
        if (amount != 0)
        {
            // Cleared before the balance changes, so a further call, from the landing or from
            // OnDestroyed, finds 0 and adds nothing.
            _targetCoinNumber = 0;
            PlayerData.Underway -= amount;
            Balance.Add(amount, fCurrentCoinFlyTime);
        }
    }

    private IEnumerator<Wait> WaitDisable()
    {
        yield return WaitDisableTime;
        Enabled = false;
        // A failing callback is logged and goes no further, since the display has still to be put
        // back and the copy destroyed.
        try
        {
            _onCoinFlyFinishedAction?.Invoke();
        }
        catch (Exception error)
        {
            World.Log.Error($"[DEBUG] CoinCollectSystem, WaitDisable(), OnCoinFlyFinishedAction invoke failed! Error: {error}");
        }

        HideUserMoneyGroup();
        if (_destroyAfterFinished)
        {
            Node.Destroy();
        }
    }

    private void HideUserMoneyGroup()
    {
        // WaitDisable and OnDestroyed both come here; the info is set to null below, so the
        // display is returned only once.
        if (_playerCoinNumTextInfo is { } shown && _playerCoinNumText.Exists())
        {
            _playerCoinNumText.CoinFlyEnd(shown);
        }

        _playerCoinNumTextInfo = null;
    }

    private static PlayerCoinNumText? GetPlayerCoinNumText()
    {
        // Kept until that display is destroyed, then looked up again: from the lobby's bar outside
        // a game, in a game through HotfixManager or from BarTopGame. The result may be null,
        // which SetCoin answers by paying at once.
        if (!_playerCoinNumText.Exists())
        {
            _playerCoinNumText = !RunningGame.IsGaming ? BarTopLobby.Instance?.playerCoinNumText
                : GameTool.IsTsSlot ? HotfixManager.Get<PlayerCoinNumText?>("BarTopGame", "BarTopGame.Instance.playerCoinNumText")
                : BarTopGame.Instance?.playerCoinNumText;
        }

        return _playerCoinNumText;
    }
}
