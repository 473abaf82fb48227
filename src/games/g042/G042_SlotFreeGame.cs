/*
 * Gives BeeSpins what the free games need to run on the main reels: the hub's own reel manager,
 * the bees passed in, the music and the boards for start and total.
 */
namespace Kavora.Games.G042;

/// <summary>The free games that queens win, on the main reels.</summary>
public sealed class G042_SlotFreeGame(Node node, G042_GameManager hub, WildBees bees) : BeeSpins(node, hub)
{
    public override bool IsSuper => false;

    public override AudioSourceCtrl Music => Sounds.Entry(G042_SoundSystem.Music.G042_BGM_FreeGames);

    protected override WildBees Bees => bees;

    protected override Text_ReelMgr Reels => Hub.reelMgr;

    protected override AskingBoard StartBoard => Panels.FreeStart;

    protected override AskingBoard TotalBoard => Panels.FreeCollect;
}
