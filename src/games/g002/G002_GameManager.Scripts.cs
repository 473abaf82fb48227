namespace Kavora.Games.G002;

/// <summary>For scripts: whether free games run, and whether the coins have been picked.</summary>
public partial class G002_GameManager
{
    public bool m_bInFreeGame
    {
        get => bInFreeGame;
        set => bInFreeGame = value;
    }

    /// <summary>The coins were picked and their jackpot is collected.</summary>
    public bool m_bJpFinish { get; set; }
}
