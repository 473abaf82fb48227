using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Locks a meter while the bet is too low for it. Its sign names the lowest bet that is high enough, and a press chooses that.</summary>
public sealed class BetLock : IMachinePart
{
    /// <summary>How wide a sign with the usual words is.</summary>
    public const float Width = 300;
    public const float Height = 42;
    public const float FadeTime = .3f;

    private readonly FeatureHub _hub;
    private readonly LockStyle _style;
    private readonly Label _words;
    private Tween? _fade;

    public BetLock(Node on, Place wide, Place upright, FeatureHub hub, LockStyle style)
    {
        (_hub, _style) = (hub, style);
        Button = ButtonKit.Long(on, Tone.Gold, "", 0, 0, wide.Width, wide.Height, Raise, size: 22);
        Sign.Stands(wide, upright).Name = "unlock";
        (Sign.Alpha, Sign.Touchable) = (0, false);
        BadgeKit.Lock(Sign, 4, -3, 38);
        _words = ButtonKit.TextOf(Button);
        _words.Node.Position += new Vector2(16, 0);
        _words.Node.SizeDelta -= new Vector2(36, 0);
    }

    /// <summary>The lock has closed or opened, or follows its first bet; then the argument is true, and nothing should move.</summary>
    public event Action<bool>? Changed;

    /// <summary>The sign, which tours press as "unlock".</summary>
    public Button Button { get; }

    public bool IsLocked { get; private set; }

    /// <summary>The last change has only turned round a fade of the sign.</summary>
    public bool HasTurned { get; private set; }

    private Node Sign => Button.Node;

    private List<decimal> Bets => _hub.barBottomGame.m_vecBetRange;

    private decimal LeastBet => _style.LeastBet?.Invoke() ?? _hub.TodaysMeterBet();

    private bool HasNoBet => LeastBet == decimal.MaxValue;

    private bool IsHeardAtEntry => _style.HeardAtEntry switch
    {
        LockEntry.Closed => IsLocked,
        LockEntry.Open => !IsLocked,
        LockEntry.Either => true,
        LockEntry.WithoutBet => HasNoBet,
        _ => false,
    };

    /// <summary>The index of the lowest of the player's bets that opens the lock; below zero when none does.</summary>
    public int OpeningBetIndex => Bets.FindIndex(bet => bet >= LeastBet);

    /// <summary>The place for a sign at the right end of a bar, counted from the bar.</summary>
    public static Place AtEndOf(Place bar, float width = Width) => new(bar.Width - width, (bar.Height - Height) / 2, width, Height);

    public void FollowBet(decimal bet, bool isFirst)
    {
        bool isLocked = bet < LeastBet;
        if (isLocked)
        {
            NameBet(OpeningBetIndex);
        }

        if (isLocked == IsLocked && !isFirst && !(_style.HeardAgainWithoutBet && HasNoBet))
        {
            return;
        }

        Sign.Touchable = IsLocked = isLocked;
        HasTurned = _style.Change == LockChange.TurnsRound && _fade is { IsActive: true };
        Fade(isFirst);
        if (isFirst ? IsHeardAtEntry : !HasTurned)
        {
            (isLocked ? _style.Locks : _style.Opens)?.Play();
        }

        Changed?.Invoke(isFirst);
    }

    /// <summary>Looks at the round's bet anew: a new level may have raised the bet that opens the lock.</summary>
    public void ReplyCame()
    {
        if (_hub.Data.currentGameType == Gs.EnumGameType.GameBase)
        {
            FollowBet(_hub.RoundBet, isFirst: false);
        }
    }

    /// <summary>Raises the bet to the lowest that opens the lock. Does nothing while that is open, or while the bet cannot be changed.</summary>
    public void Raise() => _hub.RaiseBetTo(OpeningBetIndex);

    private void NameBet(int place) =>
        _words.Says(place < 0 ? "slot_bet_out_of_reach" : _style.Says, place < 0 ? "" : Bets[place].ToString("N0", CultureInfo.InvariantCulture));

    private void Fade(bool isAtOnce)
    {
        _fade?.Kill();
        _fade = Sign.World.Tweens.Fade(Sign, IsLocked ? 1 : 0, FadeTime).Eased(Ease.Linear);
        if (isAtOnce || _style.Change == LockChange.AtOnce)
        {
            _fade.Complete();
        }
    }
}
