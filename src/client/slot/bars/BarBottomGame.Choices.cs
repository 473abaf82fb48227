namespace Kavora.Client;

/// <summary>No round holds automatic spins for ever: what has asked for a press long enough gets one, and more of its kind soon after.</summary>
public partial class BarBottomGame
{
    /// <summary>Longer than any board or card that answers itself.</summary>
    private const int Patience = 12;

    private float _sinceLook;
    private int _secondsAsked;
    private string? _pressed;

    private void PressWhatAsks()
    {
        if (!m_bIsAutoSpin || World.Input.ReleasedNow)
        {
            (_sinceLook, _secondsAsked, _pressed) = (0, 0, null);
            return;
        }

        _sinceLook += World.Delta;
        if (_sinceLook < 1)
        {
            return;
        }

        _sinceLook = 0;
        var asks = World.Root.FindAll<Button>(false).FindLast(static button => button.CarriesOn && button.IsInReach);
        _secondsAsked = asks.Exists() ? _secondsAsked + 1 : 0;
        if (asks.Exists() && (_secondsAsked >= Patience || asks.Node.Name == _pressed))
        {
            (_secondsAsked, _pressed) = (0, asks.Node.Name);
            asks.Invoke();
        }
    }
}
