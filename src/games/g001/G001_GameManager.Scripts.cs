namespace Kavora.Games.G001;

/// <summary>For scripts: the link.</summary>
public partial class G001_GameManager
{
    public G001_Network gameNetwork => (G001_Network)gameNetworkBase;
}
