namespace Kavora.Games.G025;

/// <summary>For scripts: the link.</summary>
public partial class G025_GameManager
{
    [Scene] public G025_Network gameNetwork = null!;
}
