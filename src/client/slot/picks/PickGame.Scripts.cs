namespace Kavora.Client;

/// <summary>Scripts hear of the bonus's beginning and end here, and read its win.</summary>
public abstract partial class PickGame<TToken>
{
    public void RegisterInitailEvent(Action callback) => InitailEvent += callback;

    public void RegisterFinishedEvent(Action callback) => FinishedEvent += callback;

    public decimal GetClientTotalWin() => clientTotalWin;
}
