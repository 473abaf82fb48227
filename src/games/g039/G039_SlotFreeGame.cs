namespace Kavora.Games.G039;

/// <summary>Free games, mega games and super games. The last two have a card and a bet of their own.</summary>
public sealed class G039_SlotFreeGame(Node node, G039_GameManager hub) : FreeGame(node)
{
    /// <summary>The games on the stage; their collect takes the count away.</summary>
    private Gs.EnumGameType _kind;

    public override AudioSourceCtrl Music => hub.PlayingMusic;

    protected override float ReturnTime => 0;

    private G039_PanelManager Panels => hub.panelManager;

    public override IEnumerator<Wait> ShowFreeExtra() => Panels.ShowFreeGameExtra();

    protected override IEnumerator<Wait> ShowFreeStart() => Panels.ShowFreeGameStart();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => Panels.ShowFreeGameCollect(win);

    protected override IEnumerator<Wait> Pass(bool isIn, Action change) => Panels.ShowTransitions(isIn ? Rounds.CurrGame : _kind, change);

    protected override void EnterStage()
    {
        _kind = Rounds.CurrGame;
        hub.bInFreeGame = true;
        Panels.SetGameUI(Rounds.CurrGame);
        base.EnterStage();
        if (Rounds.CurrGame != Gs.EnumGameType.GameFree)
        {
            Bar.NameCount(Rounds.CurrGame == Gs.EnumGameType.GameMega ? "g039_mega" : "g039_super");
            Bar.SetAverageBet(ServerNumber.Decimal(hub.gameData.extraInfo.CustomGameAvgbet));
            hub.bingoManager.UpdateBingoState(G039_BingoManager.SharedCard);
        }
    }

    protected override void LeaveStage()
    {
        Panels.SetGameUI(Gs.EnumGameType.GameBase);
        Bar.SetFreePanelClose();
        hub.reels.SetReelFace(hub.Data.bgScreenTable);
        hub.bingoManager.UpdateBingoState(hub.CardOfBet);
    }

    protected override IEnumerator<Wait> Open() => GameWait.Nothing();
}
