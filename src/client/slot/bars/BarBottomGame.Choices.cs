namespace Kavora.Client;

/// <summary>
/// No round holds automatic spins for ever: what has asked for a press long enough gets one, and more of its kind soon after. Where there are
/// many of a kind, they come ever faster.
/// </summary>
public partial class BarBottomGame
{
    /// <summary>Longer than any board or card that answers itself.</summary>
    private const float Patience = 12;

    private const float LongestPause = 1;
    private const float ShortestPause = .25f;
    private const float Hurry = .9f;

    private float _pause = LongestPause;
    private float _sinceLook;
    private float _asked;
    private string? _pressed;

    /// <summary>What waits for a press of the player before the round goes on.</summary>
    internal Button? Asking => World.Root.FindAll<Button>(false).FindLast(static button => button.CarriesOn && button.IsInReach);

    private void PressWhatAsks()
    {
        if (!m_bIsAutoSpin || World.Input.ReleasedNow)
        {
            (_pause, _sinceLook, _asked, _pressed) = (LongestPause, 0, 0, null);
            return;
        }

        _sinceLook += World.Delta;
        if (_sinceLook < _pause)
        {
            return;
        }

        var asks = Asking;
        _asked = asks.Exists() ? _asked + _sinceLook : 0;
        _sinceLook = 0;
        bool isMore = asks.Exists() && asks.Node.Name == _pressed;
        if (isMore || _asked >= Patience)
        {
            _pause = isMore ? Math.Max(ShortestPause, _pause * Hurry) : LongestPause;
            (_asked, _pressed) = (0, asks!.Node.Name);
            asks.Invoke();
        }
    }
}
