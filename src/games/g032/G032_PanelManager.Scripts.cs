namespace Kavora.Games.G032;

/// <summary>For scripts: whether a jackpot has been taken.</summary>
public partial class G032_PanelManager
{
    /// <summary>No jackpot waits to be taken.</summary>
    public bool bJackpotCollectClicked { get; private set; } = true;
}
