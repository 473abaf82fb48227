namespace Kavora.Client;

/// <summary>For scripts: what a game that runs in them tells its bars.</summary>
public partial class SlotGameJpManager
{
    /// <summary>Scripts cannot make one.</summary>
    public static decimal[] CreateDecimalArray(int length) => new decimal[length];

    /// <summary>Shows the selected bet.</summary>
    public void Run() => SetCurrentBet(GameData.Instance.GetGameSlotDataManager().selectButtonBet);

    /// <summary>Shows the bet of an interrupted round.</summary>
    public virtual void RecoverPreviousBet(decimal previousBet) => SetCurrentBet(previousBet);

    /// <summary>Only bars whose digits are pictures can.</summary>
    public virtual void SetAllJackpotAndStopRolling(decimal[] jpList)
    {
    }
}
