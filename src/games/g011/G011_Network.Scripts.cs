namespace Kavora.Games.G011;

/// <summary>For scripts: the hub.</summary>
public partial class G011_Network
{
    public G011_GameManager g011gm => Hub;
}
