namespace Kavora.Games.G002;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G002_GameData(Node node) : RoundData<Gs.QuivanneExtraInfo>(node)
{
    /// <summary>What the coins of the bowl have won.</summary>
    public decimal m_decJpWinNum { get; set; }

    /// <summary>A reply without the record leaves the last one.</summary>
    public override void Take(Gs.QuivanneExtraInfo? info)
    {
        if (info is not null)
        {
            base.Take(info);
        }
    }
}
