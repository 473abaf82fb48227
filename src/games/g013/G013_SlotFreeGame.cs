using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>The free games, which have a sky and bubbles of their own.</summary>
public class G013_SlotFreeGame(Node node, FeatureBoards boards) : FreeGame(node, boards, Figure)
{
    protected const string Figure = "mermaid-figure";

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G013_SoundSystem.Music.G013_BGM_FreeGames);

    /// <summary>The music of the base game goes on unheard, and is back where it has come to.</summary>
    public override bool StopsMusic => false;

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of(Figure, Hub.soundSystem.Entry(Sound.G013_SE_FreeGamesIntro), Hub.soundSystem.Entry(Sound.G013_LSE_FreeGamesResult));

    protected override G013_GameManager Hub => (G013_GameManager)base.Hub;

    protected override bool MoreGamesClearWins => true;

    public override void ReturnToStage()
    {
        base.ReturnToStage();
        Hub.bubbleManager.Restore(Hub.gameData.currentGameType);
    }

    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if (!isIn)
        {
            Hub.bubbleManager.BurstAll();
        }

        return base.Pass(isIn, change);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.bubbleManager.InitBubble();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.bubbleManager.Restore(Gs.EnumGameType.GameBase);
    }
}
