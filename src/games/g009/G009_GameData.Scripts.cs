namespace Kavora.Games.G009;

/// <summary>For scripts: what the jackpots pay in a respin.</summary>
public partial class G009_GameData
{
    public List<string> voltarisBaseJpList => vecVoltarisBaseJp;

    public List<string> voltarisRandJpList => vecVoltarisRandJp;
}
