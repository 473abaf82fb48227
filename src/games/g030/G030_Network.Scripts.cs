namespace Kavora.Games.G030;

/// <summary>For scripts: the way back to the hub.</summary>
public partial class G030_Network
{
    public G030_GameManager g030gm => Hub;
}
