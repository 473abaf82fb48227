using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>The free games, which have a sky and bubbles of their own.</summary>
public class G013_SlotFreeGame(Node node, FeatureBoards boards, string title = "slot_free_games") : FreeGame(node, boards, "mermaid-figure", title)
{
    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G013_SoundSystem.Music.G013_BGM_FreeGames);

    protected override AudioSourceCtrl IntroSound => Hub.soundSystem.Entry(Sound.G013_SE_FreeGamesIntro);

    protected override AudioSourceCtrl ResultSound => Hub.soundSystem.Entry(Sound.G013_LSE_FreeGamesResult);

    protected override G013_GameManager Hub => (G013_GameManager)base.Hub;

    public override void FreeRecoverUiSet()
    {
        base.FreeRecoverUiSet();
        Hub.bubbleManager.Restore(Rounds.CurrGame);
    }

    protected override Wait Cover() => Hub.mermaidTrans.Show();

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.ShowSky("sky-free");
        Hub.bubbleManager.InitBubble();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.ShowSky("sky");
        Hub.bubbleManager.Restore(Gs.EnumGameType.GameBase);
    }
}
