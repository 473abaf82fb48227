namespace Kavora.Games.G002;

/// <summary>For scripts: the machine's record.</summary>
public partial class G002_GameData
{
    public Gs.QuivanneExtraInfo QuivanneExtraInfo => extraInfo;
}
