using System.Numerics;

namespace Kavora.Client;

/// <summary>A sign that locks a meter while the bet is too low for it. A press on it chooses the lowest bet that is high enough.</summary>
public sealed class BetLock
{
    private const float TurnTime = .25f;

    private readonly GameHub _hub;
    private readonly Node _sign;

    /// <param name="on">The whole screen.</param>
    /// <param name="raised">The bet was changed by a press.</param>
    public BetLock(Node on, Place wide, Place upright, GameHub hub, Action raised)
    {
        _hub = hub;
        _sign = BarKit.Field(on, 0, 0, wide.Width, wide.Height).Stands(wide, upright);
        _sign.Name = "bet-lock";
        _sign.TextInside("", new TextLook(22, Face.Gold, 4), 52).Says("slot_meter_low");
        _sign.Picture("kit/lock", 8, -4, 42);
        _sign.Active = false;
        var face = _sign.Get<Image>()!;
        face.Hit = true;
        Button = new Button(_sign, face);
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
        var tweens = _sign.World.Tweens;
        tweens.Kill(_sign);
        _sign.Active = true;
        _sign.Stretch = new Vector2(1, isLocked ? 0 : 1);
        tweens.Stretch(_sign, new Vector2(1, isLocked ? 1 : 0), TurnTime).OnComplete(() => _sign.Active = isLocked);
        return true;
    }

    /// <summary>Makes room until it follows a bet again.</summary>
    public void Hide() => _sign.Active = IsLocked = false;

    private bool Opens(decimal bet) => LeastBet is not null ? bet >= LeastBet() : _hub.Data.FeatureBets is [var least, ..] && bet >= least;

    private void Raise()
    {
        var bar = _hub.barBottomGame;
        if (IsLocked && !bar.m_bIsAutoSpin && bar.m_btnPositive.Interactable)
        {
            _hub.ChooseBet(Opens);
        }
    }
}
