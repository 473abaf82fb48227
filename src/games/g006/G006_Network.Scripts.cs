namespace Kavora.Games.G006;

/// <summary>For scripts: the hub.</summary>
public partial class G006_Network
{
    public G006_GameManager g006gm => Hub;
}
