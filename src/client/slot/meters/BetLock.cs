namespace Kavora.Client;

/// <summary>A sign that locks a meter while the bet is too low for it. A press on it chooses the lowest bet that is high enough.</summary>
public sealed class BetLock
{
    private readonly GameHub _hub;
    private readonly Node _sign;

    /// <param name="on">The whole screen.</param>
    /// <param name="raised">The bet was changed by a press.</param>
    public BetLock(Node on, Place wide, Place upright, GameHub hub, Action raised)
    {
        _hub = hub;
        _sign = LowBetSign.Sign(on, "bet-lock", wide, upright);
        _sign.Active = false;
        Button = new Button(_sign, _sign.Get<Image>());
        Button.AddClick(() =>
        {
            Raise();
            raised();
        });
    }

    public Button Button { get; }

    /// <summary>For a meter that does not go by the player's feature bet.</summary>
    public Func<decimal>? LeastBet { get; init; }

    public bool IsLocked { get; private set; }

    /// <summary>Locks or opens for the bet of the round; tells whether that is a change.</summary>
    public bool Follow()
    {
        bool isLocked = !Opens(_hub.RoundBet);
        if (isLocked == IsLocked)
        {
            return false;
        }

        IsLocked = isLocked;
        LowBetSign.Turn(_sign, isLocked);
        return true;
    }

    /// <summary>Makes room until it follows a bet again.</summary>
    public void Hide() => _sign.Active = IsLocked = false;

    private bool Opens(decimal bet) => LeastBet is not null ? bet >= LeastBet() : _hub.Fills(bet);

    private void Raise()
    {
        var bar = _hub.barBottomGame;
        if (IsLocked && !bar.m_bIsAutoSpin && bar.m_btnPositive.Interactable)
        {
            _hub.ChooseBet(Opens);
        }
    }
}
