namespace Kavora.Client;

/// <summary>The main game of a machine with a jackpot match, and with free and super free games on its reels.</summary>
public abstract partial class MatchMainGame(Node node) : FeatureMainGame(node)
{
    [Scene] public MatchCues cues = null!;
    [Scene] public MatchWinSymbols wins = null!;
    [Scene] public MatchFreeGame freeGame = null!;
    [Scene] public MatchGame matchGame = null!;

    protected override TextReelHub Hub => (TextReelHub)slotGameManager;

    protected override FreeGame FreeGames => freeGame;

    /// <summary>Lets the game spin these reels from now on.</summary>
    public void TurnTo(MatchWinSymbols reels)
    {
        reels.Serve(this);
        TakeReels();
        SetBaseReelCB();
        TakeNextTapes();
    }

    /// <summary>Shows the base game's screen. Free games may have other reels, and put up their own.</summary>
    protected override void ShowSavedRound() => Reels.SetFaces(Data.bgScreenTable);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        if (Hub.bInFreeGame && FreeCount.CurrRound == 0)
        {
            LandAfter(((MatchFreeGame)FreeGamesOnStage!).AddWilds());
        }
    }

    /// <summary>Leads to the match, or to another feature. Each shows by itself what has won it.</summary>
    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature == matchGame.GameType ? Begin(matchGame) : base.LeadTo(feature);

    protected internal override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        SetButton(SpinBtnState.Disable);
        yield break;
    }

    protected void ResumeMatch() => matchGame.Begin(Phase.Play);
}
