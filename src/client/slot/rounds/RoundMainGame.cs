namespace Kavora.Client;

/// <summary>The main game of a machine with free games, a meter and a map: what all of these do in the same way.</summary>
public abstract class RoundMainGame(Node node) : FreeMainGame(node)
{
    /// <summary>Puts a saved screen on the reels: that of the free games, or the base game's.</summary>
    public abstract void SetReelFace(bool bFree);

    protected override void StartFresh()
    {
        base.StartFresh();
        SetReelFace(false);
        PlayMusic();
    }
}
