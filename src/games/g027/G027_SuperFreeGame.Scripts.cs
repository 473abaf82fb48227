namespace Kavora.Games.G027;

/// <summary>For scripts: the words on the wild reel.</summary>
public partial class G027_SuperFreeGame
{
    public G027_SuperFreeGameWildControl wildControl => wild;
}
