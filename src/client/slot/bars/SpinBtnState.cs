namespace Kavora.Client;

/// <summary>What the spin button offers.</summary>
public enum SpinBtnState
{
    WaitSpin = 0,

    /// <summary>The button spins, but a long press opens nothing.</summary>
    OnlySpin = 1,

    /// <summary>The button spins, and a long press offers automatic spins.</summary>
    OnlySpinCanShowAuto = 2,
    Stop = 3,
    AutoSpin = 4,
    Disable = 5,
}
