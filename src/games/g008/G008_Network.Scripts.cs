namespace Kavora.Games.G008;

/// <summary>For scripts: the hub.</summary>
public partial class G008_Network
{
    public G008_GameManager g008gm => Hub;
}
