namespace Kavora.Games.G036;

/// <summary>For scripts: whether a jackpot is shown, and the passages into the free games.</summary>
public partial class G036_PanelManager
{
    /// <summary>A jackpot is shown, from its board's opening until that has gone.</summary>
    public bool bHasFastJp => _jackpot.IsOpen;

    /// <summary>Covers the screen; the wait ends when the scene may change behind it.</summary>
    public Wait ShowFreeTrans() => _stage.PassageTo(SlotStage.FreeGames).Show();

    public Wait ShowWCXTrans() => _stage.PassageTo(SlotStage.SuperFreeGames).Show();
}
