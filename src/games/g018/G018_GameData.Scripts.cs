namespace Kavora.Games.G018;

/// <summary>For scripts: the machine's record.</summary>
public partial class G018_GameData
{
    public Gs.G018ExtraInfo G018ExtraInfo => extraInfo;
}
