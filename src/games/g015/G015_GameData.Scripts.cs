namespace Kavora.Games.G015;

/// <summary>For scripts: the win of a match.</summary>
public partial class G015_GameData
{
    /// <summary>What the last match has won.</summary>
    public decimal m_decJpWinNum { get; set; }
}
