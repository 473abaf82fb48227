namespace Kavora.Games.G002;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G002_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by each reply that carries one.</summary>
    public Gs.QuivanneExtraInfo QuivanneExtraInfo { get; set; } = new();

    /// <summary>What the coins of the bowl have won.</summary>
    public decimal m_decJpWinNum { get; set; }
}
