using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The free games of one colour, and the super free games in gold. They use up the wilds of that colour's panel.</summary>
public sealed class G041_SlotFreeGame(Node node, FeatureBoards boards, G041_SlotMainGame game, SceneCover cover) : FreeGame(node, boards, "raccoon")
{
    private static readonly string[] Lanterns = ["paper-lantern", "moon-lantern", "leaf-lantern"];

    /// <summary>The replies have moved on when the games are collected.</summary>
    private bool _isSuper;
    private string _figure = "raccoon";

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(_isSuper ? G041_SoundSystem.Music.G041_BGM_SuperFreeGames : G041_SoundSystem.Music.G041_BGM_FreeGames);

    protected override G041_GameManager Hub => game.g041_gameManager;

    protected override G041_SlotMainGame Game => game;

    protected override FreeStyles Styles =>
        FreeStyles.Of(
            _figure,
            Hub.soundSystem.Entry(_isSuper ? Sound.G041_LSE_SuperFreeGameslntro : Sound.G041_LSE_FreeGamesIntro),
            Hub.soundSystem.Entry(_isSuper ? Sound.G041_LSE_SuperFreeGamesResult : Sound.G041_LSE_FreeGamesResult))
            .As(_isSuper ? BoardDress.Super : BoardDress.Free, Title);

    protected override decimal? AverageBet => Data.IsSuper ? ServerNumber.Decimal(Data.extraInfo.MapGameAvgbet) : null;

    private G041_GameData Data => Hub.gameData;

    protected override string Title => _isSuper ? "slot_super_free_games" : "slot_free_games";

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        int colour = Data.GetScatterId();
        _isSuper = Data.IsSuper;
        _figure = Lanterns[colour - Colours.Red];
        return Dressed(StartBoard).Caption(game.IsByFullPanel ? "g041_with_full_panel" : "g041_with_wilds", Data.WildsOf(colour)).Ask(Rounds.MaxRound);
    }

    protected override Wait Cover() => cover.Show();

    protected override void EnterStage()
    {
        _isSuper = Data.IsSuper;
        base.EnterStage();
        Hub.Stage.ShowSky(_isSuper ? "sky-super" : "sky-free");
        Hub.mapManager.Cover(Title);
        ShowBaseGame(false);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.Stage.ShowSky("sky");
        Hub.wildCells.Settle(Data.bgScreenTable);
        ShowBaseGame(true);
        Hub.mapManager.RoundEnds();
        Hub.wildPanelManager.FollowBet(Hub.RoundBet, isFirst: true);
    }

    protected override IEnumerator<Wait> Open()
    {
        yield return Seconds(1.5f);
    }

    private void ShowBaseGame(bool isSeen)
    {
        Hub.JPGroup.Visible = isSeen;
        Hub.wildPanelManager.ShowFadeWildPanel(!isSeen);
    }
}
