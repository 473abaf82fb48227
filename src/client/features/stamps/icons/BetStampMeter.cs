/*
 * Shows the bet's level as a filling bar with a growing icon whenever the slot reports a changed
 * bet. SetMeterPercentage receives both slot events, drops what need not be shown, and starts Fill
 * and Grow. When the fill is done, WaitClose lets the meter stand for a while, fades it and hides
 * it. A new bet stops that wait and starts again from the present size. OnCreated registers the
 * listeners and OnDestroyed must remove them.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Bumps up beside the bet and shows how far it is from the highest one, which finds stamps fastest.</summary>
public sealed partial class BetStampMeter
{
    private const string Open = "open";
    private const string MAX = "max";

    public GamePauseSystem.ActType pauseLevel;
    public Node entireThingRectTransform;
    public Node meterRectTransform;
    public Node stampIconRectTransform;
    public Animator stampIconAnimator;
    public Animator entireThingAnimator;

    /// <summary>Pixels a second.</summary>
    public float meterIncreaseSpeed = 240;
    /// <summary>
    /// Scale units a second.
    /// </summary>
    public float stampIconIncreaseSpeed = .167f;
    public Ease meterIncreaseEase = Ease.Linear;
    public Ease stampIconIncreaseEase = Ease.Linear;
    public float stampIconMinSize = .8f;
    public float stampIconMaxSize = 1;
    public float meterMaxWidth = 320;
    /// <summary>
    /// Counted from the end of the fill, not from the change of the bet.
    /// </summary>
    public float waitCloseSeconds = 2;

    private Tween? _meterTween;
    private Tween? _iconTween;
    private StepTask? _waitCloseCoroutine;
    private Vector2 _meterSizeDeltaCache;
    private float _meterPercentageCache;
    private float _stampIconScaleCache;
    /// <summary>
    /// The last bet that reached IsShown; these three are compared and replaced together.
    /// </summary>
    private int _previousCurrentBetLevel;
    private int _previousMaxBetLevel;
    private decimal _previousBet;

    public static bool IsStampLevelReach => PlayerData.Instance.LvNum >= LevelLimit;

    /// <summary>From this level on stamps are found.</summary>
    internal static int LevelLimit => GameData.Instance.GetFixedMapDataManager().GetMapDataToInt32(FIXED_KEY.STAMP_LEVEL_LIMIT);

    /// <summary>Whether there is a stamp album; not every server keeps one.</summary>
    private static bool HasAlbum => GameManager.Instance?.GetStampSystem().GetCurSeason() is not null;

    public void SetMeterPercentage(object? slotBetInfoObject)
    {
        // IsShown stands last because it stores the bet. One refused earlier, say for the player's
        // level, is not stored and can still be shown later. A highest level below 1 is refused
        // before it is divided by.
        if (slotBetInfoObject is not SlotBetInfo bet || bet.MaxBetLevel < 1 || !IsStampLevelReach || !HasAlbum || IsShown(bet))
        {
            return;
        }

        Node.Active = true;
        entireThingAnimator.Enabled = true;
        entireThingRectTransform.Scale = Vector2.One;
        // Otherwise the wait of the previous bet would hide the meter during this one.
        _waitCloseCoroutine?.Stop();
        // The cast avoids whole-number division: level 3 of 4 gives .75, a fill 240 wide and an
        // icon scale of .95.
        _meterPercentageCache = (float)bet.CurrentBetLevel / bet.MaxBetLevel;
        Fill();
        stampIconAnimator.SetBool(MAX, bet.CurrentBetLevel == bet.MaxBetLevel);
        entireThingAnimator.SetBool(Open, true);
        Grow();
        // The tweens have just been started, and a pause that is already on would not stop them by
        // itself.
        if (!GamePauseSystem.CheckActTypeCanRun(pauseLevel))
        {
            Pause();
        }
    }

    public void OnMeterIncreaseAnimationFinished() => _waitCloseCoroutine = CoroutineRunner.Run(WaitClose());

    /// <summary>
    /// Fades only after the wait, then gives the closing clip time to end before the node goes
    /// inactive.
    /// </summary>
    public IEnumerator<Wait> WaitClose()
    {
        yield return Wait.For(new WaitSeconds(GamePauseSystem.ActType.LowLevel).WaitWithStaticSeconds(waitCloseSeconds));
        entireThingAnimator.SetBool(Open, false);
        yield return 1f;
        Node.Active = false;
        entireThingAnimator.Enabled = false;
    }

    public GamePauseSystem.ActType GetPauseLevel() => pauseLevel;

    public void Pause()
    {
        _meterTween?.Pause();
        _iconTween?.Pause();
    }

    public void Resume()
    {
        _meterTween?.Play();
        _iconTween?.Play();
    }

    protected override void OnCreated()
    {
        // Scale zero keeps the meter out of sight until the first accepted bet sets it to one.
        entireThingAnimator.Enabled = false;
        entireThingRectTransform.Scale = Vector2.Zero;
        meterRectTransform.SizeDelta = new Vector2(0, meterRectTransform.SizeDelta.Y);
        stampIconRectTransform.Scale = new Vector2(stampIconMinSize);
        NotificationCenter.AddListener(SlotEventKey.SlotInitialized, SetMeterPercentage);
        NotificationCenter.AddListener(SlotEventKey.SlotBetChanged, SetMeterPercentage);
        GamePauseSystem.RegisterListener(this);
    }

    protected override void OnDestroyed()
    {
        _meterTween?.Kill();
        _iconTween?.Kill();
        CoroutineRunner.Stop(_waitCloseCoroutine);
        NotificationCenter.RemoveListener(SlotEventKey.SlotInitialized, SetMeterPercentage);
        NotificationCenter.RemoveListener(SlotEventKey.SlotBetChanged, SetMeterPercentage);
        GamePauseSystem.UnregisterListener(this);
    }

    /// <summary>
    /// Compares and remembers in one step, so a second call with the same bet returns true. The
    /// first bet is never taken as shown, for the fields start at zero and its highest level is at
    /// least 1. The same levels with another amount count as a new bet.
    /// </summary>
    private bool IsShown(in SlotBetInfo bet)
    {
        var before = (_previousCurrentBetLevel, _previousMaxBetLevel, _previousBet);
        (_previousCurrentBetLevel, _previousMaxBetLevel, _previousBet) = (bet.CurrentBetLevel, bet.MaxBetLevel, bet.CurrentBet);
        return before == (bet.CurrentBetLevel, bet.MaxBetLevel, bet.CurrentBet);
    }

    private void Fill()
    {
        _meterTween?.Kill();
        var size = meterRectTransform.SizeDelta;
        _meterSizeDeltaCache = new Vector2(_meterPercentageCache * meterMaxWidth, size.Y);
        // Time follows distance, so the speed stays the same from any width: 0 to 240 takes 1
        // second, and the full 320 about 1.33.
        float seconds = Math.Abs(_meterSizeDeltaCache.X - size.X) / meterIncreaseSpeed;
        _meterTween = World.Tweens.To(() => meterRectTransform.SizeDelta, value => meterRectTransform.SizeDelta = value, _meterSizeDeltaCache, seconds,
            meterRectTransform)
            .Eased(meterIncreaseEase).OnComplete(OnMeterIncreaseAnimationFinished);
    }

    private void Grow()
    {
        _iconTween?.Kill();
        // Runs from .8 at an empty meter to 1 at a full one; that whole way takes about 1.2
        // seconds, close to the time of the fill.
        _stampIconScaleCache = stampIconMinSize + (stampIconMaxSize - stampIconMinSize) * _meterPercentageCache;
        float seconds = Math.Abs(_stampIconScaleCache - stampIconRectTransform.Scale.X) / stampIconIncreaseSpeed;
        _iconTween = World.Tweens.Scale(stampIconRectTransform, _stampIconScaleCache, seconds).Eased(stampIconIncreaseEase);
    }
}
