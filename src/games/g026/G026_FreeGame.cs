using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>Free games, and super free games on six rows; both on the reels of the base game.</summary>
public sealed class G026_FreeGame(Node node, FeatureBoards boards, G026_SlotMainGame game, G026_WheelGame wheel, SceneCover coming, SceneCover going)
    : LightFreeGame(node, boards, "pig-mason", wheel)
{
    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G026_SoundSystem.Music.G026_BGM_FreeGame);

    public override bool IsSpecial => true;

    protected override G026_GameManager Hub => game.g026_GameManager;

    protected override G026_SlotMainGame Game => game;

    protected override FreeStyles Styles =>
        FreeStyles.Of("pig-mason", Hub.soundSystem.Entry(Sound.G026_LSE_FreeGamesIntro), Hub.soundSystem.Entry(Sound.G026_LSE_FreeGamesResult))
            .As(Dress, Title);

    protected override decimal? AverageBet => IsSuper ? ServerNumber.Decimal(Hub.gameData.extraInfo.MapGameAvgbet) : null;

    protected override float ReturnTime => 1.5f;

    protected override Wait Cover() => (Hub.bInFreeGame ? going : coming).Show();

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.HoldJackpots(true);
        Hub.reelFaceTransfrom.Restore(Rounds.ReelScreenTable);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.HoldJackpots(false);
        Hub.reelFaceTransfrom.Restore(Hub.gameData.bgScreenTable!);
    }
}
