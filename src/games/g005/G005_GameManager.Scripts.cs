namespace Kavora.Games.G005;

/// <summary>For scripts: the link, and the sky behind the reels.</summary>
public partial class G005_GameManager
{
    public G005_Network gameNetwork => (G005_Network)gameNetworkBase;

    public Image spRenderBG => Stage.Sky;
}
