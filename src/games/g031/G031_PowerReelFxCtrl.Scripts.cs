namespace Kavora.Games.G031;

/// <summary>For scripts: lightning and stars together.</summary>
public partial class G031_PowerReelFxCtrl
{
    public void Open_AllFx()
    {
        OpenLightning();
        OpenStar();
    }
}
