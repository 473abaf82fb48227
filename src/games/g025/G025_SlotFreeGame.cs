using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>Free games and super free games, both on six rows. The first go on with the meters of the bet, the second have their own.</summary>
public sealed class G025_SlotFreeGame(Node node, FeatureBoards boards, G025_SlotMainGame game, G025_WheelGame wheel, G025_FreeSign sign, SceneCover cover)
    : LightFreeGame(node, boards, "mule", wheel)
{
    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G025_SoundSystem.Music.G025_BGM_FreeGame);

    public override bool IsSpecial => IsSuper;

    protected override G025_GameManager Hub => game.g025gm;

    protected override G025_SlotMainGame Game => game;

    protected override FreeStyles Styles =>
        FreeStyles.Of("mule", Hub.soundSystem.Entry(Sound.G025_LSE_FreeGamesStart), Hub.soundSystem.Entry(Sound.G025_LSE_FreeGamesCollect))
            .As(Dress, Title)
            .TotalStays(.5f)
            .Each(style => style with { LockedFor = 1 });

    protected override decimal? AverageBet => IsSuper ? ServerNumber.Decimal(Hub.gameData.extraInfo.MapGameAvgbet) : null;

    protected override Wait Cover() => cover.Show();

    protected override void EnterStage()
    {
        base.EnterStage();
        game.Use(Hub.SFGreelMgr);
        Hub.reelMgr.SetFaces(Rounds.ReelScreenTable);
        Hub.TNTmanager.Show(Hub.gameData.RunningMeters);
        Hub.Stage.Beside.Visible = Hub.JPGroup.Visible = false;
        sign.Show(Title);
    }

    protected override void LeaveStage()
    {
        game.Use(Hub.BGreelMgr);
        base.LeaveStage();
        Hub.TNTmanager.Show(Hub.gameData.MetersOf(Bar.m_iBetRangeUse));
        Hub.Stage.Beside.Visible = Hub.JPGroup.Visible = true;
        sign.Show(null);
    }
}
