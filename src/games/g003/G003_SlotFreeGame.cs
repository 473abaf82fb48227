/*
 * Plays the free games and the super free games, and picks panels, bet and jackpots by which of
 * the two is running. ShowFreeStart and ShowFreeWin return the steps of a panel for the caller to
 * run, while EnterStage and LeaveStage swap the reel pictures and the drum meter and put them
 * back. Restore sets a flag that keeps the total quiet after a return; ShowFreeWin reads it and
 * then clears it.
 */
using static Kavora.Games.G003.G003_PanelManager;
using Tune = Kavora.Games.G003.G003_SoundSystem.Music;

namespace Kavora.Games.G003;

/// <summary>Free games and super free games. The super ones show their own bet and leave the selected one alone.</summary>
public sealed class G003_SlotFreeGame(Node node, G003_GameManager hub) : FreeGame(node)
{
    private bool _isBackAtTotal;

    public override AudioSourceCtrl Music => hub.soundSys.Entry(Tune.G003_BGM_FreeGames);

    public override bool IsSuper => hub.bHaveSuperFreeGame;

    protected override string Title => IsSuper ? "g003_super" : base.Title;

    protected override bool ShowsBet => true;

    protected override bool MusicPlaysUnderTotal => IsTotalQuiet;

    protected override float TotalComesAfter => IsTotalQuiet ? 0 : base.TotalComesAfter;

    /// <summary>The last free game has won the classic machines, whose board has told their win already, or the player comes back after it.</summary>
    private bool IsTotalQuiet => _isBackAtTotal || hub.gameData.currentGameType == Gs.EnumGameType.GameClassic;

    private G003_PanelManager Panels => hub.panelManager;

    /// <summary>
    /// Only an average above zero counts, so at zero the played bet is used for the bar and the
    /// jackpots.
    /// </summary>
    private decimal Bet => hub.gameData.AverageBet is > 0 and var average ? average : hub.PlayedBet;

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        Music.Stop();
        return Panels.ShowPanel(TYPE.FREE_GAME_ADDITION, FreeCount.ExtraRound);
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        hub.soundSys.KeepPlaying(Music);
        hub.superBonusCtrl.Hide(factor: 1);
        TakeJackpots();
        var panel = hub.bHaveSuperFreeGame ? TYPE.SUPER_BONUS_START : TYPE.FREE_GAME_START;
        if (hub.gameData.extraInfo.Sfg is { } sfg)
        {
            // The bar shows this bet just for the super free games; LeaveStage puts the round's
            // bet back.
            Bar.SetTotalBetForRecover(Bet);
            Panels.GetPanelCtrl(panel).Brings(null, FormattableString.Invariant($"x{sfg.SfgMul}")).Caption("g003_super_won", sfg.SfgMul);
        }

        return Panels.ShowPanel(panel, FreeCount.MaxRound);
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        var panel = hub.bHaveSuperFreeGame ? TYPE.SUPER_BONUS_COLLECT : TYPE.FREE_GAME_COLLECT;
        var board = Panels.GetPanelCtrl(panel);
        // IsTotalQuiet has to be read before the flag is cleared below, or a player who comes back
        // would hear the result sound.
        board.Style = board.Style with { Sound = IsTotalQuiet ? null : hub.soundSys.Entry(G003_SoundSystem.Sound.G003_LSE_FreeGamesResult) };
        _isBackAtTotal = false;
        return Panels.ShowPanel(panel, win);
    }

    protected override void Restore()
    {
        base.Restore();
        _isBackAtTotal = Data.nextGameType == Gs.EnumGameType.GameBase && Data.decCollectGameWin == 0;
    }

    protected override void EnterStage()
    {
        // Without Sfg the factor is 1, which hides the meter and shows no sign; an SfgMul of 3
        // shows x3.
        hub.superBonusCtrl.Hide(hub.gameData.extraInfo.Sfg?.SfgMul ?? 1);
        hub.spriteStore.ChangeGameType(G003_SpriteStore.FREE);
        base.EnterStage();
    }

    protected override void TakeBar()
    {
        base.TakeBar();
        // With an average of 2 and an SfgMul of 3 the jackpots are set for a bet of 6.
        TakeJackpots();
    }

    protected override void LeaveStage()
    {
        hub.spriteStore.ChangeGameType(G003_SpriteStore.BASE);
        base.LeaveStage();
        Bar.SetTotalBetForRecover(hub.RoundBet);
        hub.superBonusCtrl.Reset(hub.gameData.LitDrums);
    }

    /// <summary>Super free games pay the average several times, and so do their jackpots, from the start board on.</summary>
    private void TakeJackpots() => hub.SetJpBet(Bet * (hub.gameData.extraInfo.Sfg?.SfgMul ?? 1));
}
