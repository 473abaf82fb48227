using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>Free games, on the reels of the base game.</summary>
public class G026_FreeGame(Node node, G026_GameManager hub) : LightFreeGame(node, hub.panelManager, "pig-mason")
{
    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G026_SoundSystem.Music.G026_BGM_FreeGame);

    public override bool JackpotsGoByAverage => false;

    protected override G026_GameManager Hub => hub;

    protected override bool ShowsBet => false;

    protected override bool MoreGamesClearWins => true;

    /// <summary>Each game begins by itself; only who has come back can hurry them.</summary>
    protected override bool TakesPress => HasReturned;

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of(
            "pig-mason",
            hub.soundSystem.Entry(Sound.G026_LSE_FreeGamesIntro),
            hub.soundSystem.Entry(Sound.G026_LSE_FreeGamesResult))
            .As(Dress, Title);

    /// <summary>What stood on the reels when the player left.</summary>
    protected virtual Gs.ReelScreenTable? SavedScreen => FreeCount.ReelScreenTable;

    private House House => hub.Stage.HouseOf(HouseName);

    /// <summary>The gate opens on a house that is as high as the reels of these games.</summary>
    protected override IEnumerator<Wait> Intro()
    {
        FitHouse();
        return base.Intro();
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return .5f;
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        FitHouse();
        hub.KeepJackpotsFrozen(true);
        var game = IsSuper ? GameSuperfree : GameFree;
        if (FreeCount.CurrRound > 0 && SavedScreen is { Screens.Count: > 0 } screen)
        {
            hub.reelFaceTransfrom.ShowLayout(screen, game);
        }
        else
        {
            hub.reelFaceTransfrom.ShowLayout(null, game);
            hub.reelMgr.FillFromTapes();
        }
    }

    protected override void LeaveStage()
    {
        hub.reelFaceTransfrom.ShowLayout(hub.gameData.bgScreenTable, Gs.EnumGameType.GameBase);
        base.LeaveStage();
        hub.KeepJackpotsFrozen(false);
    }

    /// <summary>Makes the house as high as the reels. It has one order for all tall reels, and the frame leads there.</summary>
    private void FitHouse()
    {
        House.Fit(G026_ReelFaceTransfrom.ClosedRows(GameSuperfree));
        House.FitBy(IsSuper ? 1 : 0);
    }
}
