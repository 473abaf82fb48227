namespace Kavora.Games.G012;

/// <summary>For scripts: what the jackpots pay in a respin.</summary>
public partial class G012_GameData
{
    public List<string> titanexBaseJpList => vecVoltarisBaseJp;

    public List<string> titanexRandJpList => vecVoltarisRandJp;
}
