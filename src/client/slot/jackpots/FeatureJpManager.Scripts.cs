namespace Kavora.Client;

/// <summary>For scripts: what they keep here, and the two stages of a climb.</summary>
public partial class FeatureJpManager
{
    public BarBottomGame? barBottomGame;
    public ISlotGameData? slotGameData;
    public decimal decBetCoins;

    public void SetBottomBarAndGameData(BarBottomGame barBottom, ISlotGameData gamedata)
    {
        barBottomGame = barBottom;
        slotGameData = gamedata;
    }

    /// <summary>The first stage of a climb is over.</summary>
    public void JpCbFirst(int type) => ClimbOn(type);

    /// <summary>The second stage of a climb is over.</summary>
    public void JpCbSecond(int type) => SetJpNumByType(type);
}
