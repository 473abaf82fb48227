using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>Free games on six rows. They go on with the meters of the bet.</summary>
public class G025_SlotFreeGame(Node node, FeatureBoards boards, G025_GameManager hub) : LightFreeGame(node, boards, "mule-figure")
{
    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G025_SoundSystem.Music.G025_BGM_FreeGame);

    /// <summary>The music of the base game plays on unheard.</summary>
    public override bool StopsMusic => false;

    protected override G025_GameManager Hub => hub;

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of(
            "mule-figure",
            Hub.soundSystem.Entry(Sound.G025_LSE_FreeGamesStart),
            Hub.soundSystem.Entry(Sound.G025_LSE_FreeGamesCollect))
            .As(Dress, Title)
            .TotalStays(.5f)
            .Each(style => style with { LockedFor = 1 });

    /// <summary>No board tells of more games, only the count on the bar.</summary>
    protected override AskingBoard? MoreBoard => null;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartBoard.LeaveAtTop();
        TotalBoard.LeaveAtTop();
        TotalBoard.Answered += Hub.Boards.Lighten;
    }

    /// <summary>The number of the wheel's prize leads to its games in the machine's table.</summary>
    protected override IEnumerator<Wait> ShowFreeStart()
    {
        uint prize = Hub.gameData.wheelGameList?.FirstOrDefault()?.SumPrize.FirstOrDefault()?.Request?.RequestID ?? 0;
        var table = World.Art.Facts(Hub.Stage.Theme.Game);
        int slice = table.Numbers("wheel.*.request").ToList().IndexOf(prize);
        return Dressed(StartBoard, BoardStyles.Start).Ask(slice < 0 ? FreeCount.MaxRound : (long)table.Numbers("wheel.*.games")[slice]);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.panelManager.ChangeFreeView(Title);
        if ((FreeCount.CurrRound > 0 ? FreeCount.ReelScreenTable : Hub.gameData.currentScreenTable) is { Screens: [var first, ..] } screen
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
