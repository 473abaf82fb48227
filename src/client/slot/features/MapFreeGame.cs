namespace Kavora.Client;

/// <summary>Free games of the map that take the main reels as their own. What covers the reels and how it begins is the machine's own.</summary>
public abstract partial class MapFreeGame(Node node) : SeparateFreeGame(node)
{
    public const int WildReel = 2;

    public override bool IsSuper => true;

    protected abstract override TextReelHub Hub { get; }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Hub.reelMgr);

    /// <summary>Gives the main game reels and bar again, and lets it show the total.</summary>
    protected override void HandBack()
    {
        Game.SetBaseReelCB();
        base.HandBack();
    }
}
