namespace Kavora.Games.G015;

/// <summary>For scripts: the hub.</summary>
public partial class G015_Network
{
    public G015_GameManager g015gm => (G015_GameManager)Hub;
}
