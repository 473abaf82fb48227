using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>Free games on six rows. They go on with the meters of the bet.</summary>
public class G025_SlotFreeGame(Node node, FeatureBoards boards, G025_GameManager hub) : LightFreeGame(node, boards, "mule-figure")
{
    /// <summary>By the number of the wheel's prize, from 1.</summary>
    private static readonly long[] GamesOfPrize = [8, 10, 12, 15, 20, 25];

    public override AudioSourceCtrl Music =>
        Hub.soundSystem.Entry(IsSuper ? G025_SoundSystem.Music.G025_BGM_SuperFreeGames : G025_SoundSystem.Music.G025_BGM_FreeGame);

    protected override G025_GameManager Hub => hub;

    protected override FreeStyles Styles =>
        FreeStyles.Of(
            "mule-figure",
            Hub.soundSystem.Entry(IsSuper ? Sound.G025_LSE_SuperFreeGamesIntro : Sound.G025_LSE_FreeGamesStart),
            Hub.soundSystem.Entry(IsSuper ? Sound.G025_LSE_SuperFreeGamesResult : Sound.G025_LSE_FreeGamesCollect))
            .As(Dress, Title)
            .TotalStays(.5f)
            .Each(style => style with { LockedFor = 1 });

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        uint prize = Hub.gameData.wheelGameList?.FirstOrDefault()?.SumPrize.FirstOrDefault()?.Request?.RequestID ?? 0;
        return Dressed(StartBoard, Styles.Start).Ask(prize > 0 && prize <= GamesOfPrize.Length ? GamesOfPrize[prize - 1] : Rounds.MaxRound);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.panelManager.ChangeFreeView(Title);
        if ((Rounds.CurrRound > 0 ? Rounds.ReelScreenTable : Hub.gameData.currentScreenTable) is { Screens: [var first, ..] } screen
            && first.Symbols.Count >= Hub.SFGreelMgr.At(0).Faces.Count)
        {
            Hub.SFGreelMgr.SetFaces(screen);
        }
        else
        {
            Hub.SFGreelMgr.FillFromTapes();
        }
    }

    protected override void LeaveStage()
    {
        Hub.panelManager.ResetBaseViewFromFree();
        base.LeaveStage();
    }
}
