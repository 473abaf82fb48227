namespace Kavora.Client;

/// <summary>For scripts: what a game that runs in them tells its bars.</summary>
public partial class SlotGameJpManager
{
    /// <summary>Makes an array of amounts, which scripts cannot do themselves.</summary>
    public static decimal[] CreateDecimalArray(int length) => new decimal[length];

    /// <summary>Shows the jackpots for the selected bet.</summary>
    public void Run() => SetCurrentBet(GameData.Instance.GetGameSlotDataManager().selectButtonBet);

    /// <summary>Shows the jackpots for the bet of an interrupted round.</summary>
    public virtual void RecoverPreviousBet(decimal previousBet) => SetCurrentBet(previousBet);

    /// <summary>Shows these amounts without rolling. Only bars whose digits are pictures can.</summary>
    public virtual void SetAllJackpotAndStopRolling(decimal[] jpList)
    {
    }
}
