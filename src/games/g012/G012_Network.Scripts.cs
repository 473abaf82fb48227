namespace Kavora.Games.G012;

/// <summary>For scripts: the hub.</summary>
public partial class G012_Network
{
    public G012_GameManager g012gm => Hub;
}
