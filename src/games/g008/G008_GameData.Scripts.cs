namespace Kavora.Games.G008;

/// <summary>For scripts: what the jackpots pay in a respin.</summary>
public partial class G008_GameData
{
    public List<string> voltarisBaseJpList => vecVoltarisBaseJp;

    public List<string> voltarisRandJpList => vecVoltarisRandJp;
}
