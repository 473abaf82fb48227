namespace Kavora.Games.G015;

/// <summary>For scripts: the machine's record, and the win of a match.</summary>
public partial class G015_GameData
{
    public Gs.G015ExtraInfo G015ExtraInfo => extraInfo;

    /// <summary>What the last match has won.</summary>
    public decimal m_decJpWinNum { get; set; }
}
