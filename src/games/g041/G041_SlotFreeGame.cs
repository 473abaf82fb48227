using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G041;

/// <summary>The free games of one colour, and the super free games in gold. They use up the wilds of that colour's panel.</summary>
public sealed class G041_SlotFreeGame(Node node, G041_GameManager g041_gameManager) : FreeGame(node)
{
    /// <summary>The kind of the games whose stage stands; the reply to their collect names them no more.</summary>
    private Gs.EnumGameType _kind = GameFree;

    public override AudioSourceCtrl Music =>
        Hub.soundSystem.Entry(IsSuper ? G041_SoundSystem.Music.G041_BGM_SuperFreeGames : G041_SoundSystem.Music.G041_BGM_FreeGames);

    public override bool IsSuper => _kind == GameSuperfree;

    public override bool JackpotsGoByAverage => false;

    protected override G041_GameManager Hub => g041_gameManager;

    protected override G041_GameData Data => Hub.gameData;

    protected override string Title => IsSuper ? "slot_super_free_games" : "slot_free_games";

    protected override float TotalComesAfter => .5f;

    /// <summary>The panels come back in full view.</summary>
    protected override float PauseAfterReturn => 0;

    /// <summary>The red, purple or green board.</summary>
    private int Variant => Hub.GetScatterId() - 2;

    /// <summary>A reply without the record of the games names them as the next ones all the same.</summary>
    private Gs.EnumGameType KindTold =>
        FreeCount.CurrGame is GameFree or GameSuperfree ? FreeCount.CurrGame : Data.nextGameType == GameSuperfree ? GameSuperfree : GameFree;

    /// <summary>A player who comes back finds the stage as it was.</summary>
    public override void ReturnToStage()
    {
        _kind = KindTold;
        base.ReturnToStage();
        Hub.uiManager.SetGameUI(_kind);
        Hub.wildPanelManager.PutForward();
        if (Data.nextGameType == GameBase)
        {
            Hub.wildPanelManager.SetPentagonWildPanelResultImmediately(IsSuper ? 3 : Variant, 0);
        }
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        int wilds = Data.WildsOf(Hub.GetWildIdCorrespondingToScatterId(Hub.GetScatterId()));
        yield return Wait.For(KindTold == GameSuperfree
            ? Hub.panelManager.ShowSuperFreeGameStart(FreeCount.MaxRound, wilds, Data.IsByFullPanel)
            : Hub.panelManager.ShowFreeGameStart(FreeCount.MaxRound, wilds, Variant, Data.IsByFullPanel));
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        yield return Wait.For(IsSuper ? Hub.panelManager.ShowSuperFreeGameCollect(win) : Hub.panelManager.ShowFreeGameCollect(win, Variant));
    }

    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        Hub.winSymbolSystem.WinSymbolInit();
        _kind = isIn ? KindTold : _kind;
        if (!isIn)
        {
            Hub.soundSystem.Play(G041_SoundSystem.Sound.G041_G006_SE_HalvexPushA);
        }

        return base.Pass(isIn, () =>
        {
            Hub.uiManager.SetGameUI(isIn ? _kind : GameBase);
            if (isIn)
            {
                Hub.wildPanelManager.ComeForward();
            }
            else
            {
                Hub.wildPanelManager.UpdateState(Hub.barBottomGame.IndexOfBet(Hub.RoundBet));
            }

            change();
        });
    }

    /// <summary>The panel has come forward already.</summary>
    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.mainGame.HideTails();
        Hub.mapManager.RoundEnds();
        Hub.HoldJackpots(false);
    }
}
