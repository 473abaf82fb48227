namespace Kavora.Games.G042;

/// <summary>For scripts: the picture behind the reels.</summary>
public partial class G042_GameManager
{
    [Scene] public Image spRenderBG = null!;
}
