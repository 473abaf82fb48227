/*
 * Runs the lock-up free games from their start board to the total. EnterStage sets up the counter,
 * the frozen jackpots and, for a returning player, the frames; LeaveStage brings the base-game
 * look back. At the end ShowFreeWin opens the frames, lets the sign add up their prizes and then
 * passes the round's total to the base class. The frames belong to the win system and the counter
 * to the UI manager, both reached through the hub.
 */
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>Free games in which eggs put frames on their cells and make them better. In the end each frame opens with a prize.</summary>
public sealed class G027_SlotLockupGame : FreeGame
{
    private const float PopTime = .15f;

    private readonly G027_GameManager _hub;
    private readonly WinSign _fgWinnerGroup;
    private readonly EasingScale _esFGWinnerGroup;

    public G027_SlotLockupGame(Node node, G027_GameManager hub, WinSign winner)
        : base(node, hub.panelManager.objFreeGameStart, hub.panelManager.objFreeGameExtra, hub.panelManager.objFreeGameCollect)
    {
        (_hub, _fgWinnerGroup) = (hub, winner);
        _esFGWinnerGroup = new EasingScale(winner.Node);
    }

    public override AudioSourceCtrl Music => Sounds.Entry(G027_SoundSystem.Music.G027_BGM_FreeGames);

    /// <summary>The music of the base game has faded, and plays on unheard.</summary>
    public override bool StopsMusic => false;

    protected override G027_GameManager Hub => _hub;

    protected override float PauseAfterReturn => .3f;

    private G027_SoundSystem Sounds => _hub.soundSystem;

    private RoundCounter Counter => _hub.uiManager.Counter;

    public override void Count(uint played)
    {
        base.Count(played);
        Counter.UpdateFreeGameCount(played, FreeCount.MaxRound);
    }

    protected override string HouseName => SlotStage.LockUpGame;

    protected override void EnterStage()
    {
        base.EnterStage();
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameLockup);
        _hub.panelManager.ShowFgJP();
        Count(FreeCount.CurrRound);
        if (FreeCount.CurrRound == FreeCount.MaxRound)
        {
            // More may have been won; they are told next.
            Counter.ShowCompleted();
        }

        if (_hub.bIsRecover)
        {
            _hub.winSymbolAniSystem.LockFrameLevelRecover();
        }
    }

    /// <summary>
    /// Takes back what EnterStage and ShowFreeWin changed: the jackpots were frozen, the collect
    /// bar was hidden and the winner sign was shown.
    /// </summary>
    protected override void LeaveStage()
    {
        base.LeaveStage();
        _hub.winSymbolAniSystem.InitLockFrameAni();
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        _hub.panelManager.ResetBgJP();
        _hub.collectBar.ShowCollectBar();
        _fgWinnerGroup.Node.Active = false;
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return .3f;
        yield return Wait.For(_hub.winSymbolAniSystem.ShowFirstFrames());
    }

    /// <summary>The frames open, and a sign adds up what they win.</summary>
    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        Sounds.Play(Sound.G027_SE_FreeGamesEnd);
        yield return .3f;
        Counter.ShowCompleted();
        yield return 2;
        _hub.collectBar.HideCollectBar();
        yield return Wait.For(Counter.Leave());
        _hub.Stage.ShowSign(false);
        _fgWinnerGroup.Node.Active = true;
        _fgWinnerGroup.Amount.SetNumberImmediately(0, false);
        // The number is set to 0 and its text then blanked, so the sign pops up empty before the
        // frames add to it.
        _fgWinnerGroup.Amount.m_txtNum.Text = "";
        _esFGWinnerGroup.From(0).To(1.5f, PopTime).To(1, PopTime);
        // The pop has two steps of .15 s, so this waits .3 s until the sign has settled at its
        // full size.
        yield return 2 * PopTime;
        _hub.winSymbolAniSystem.WinSymbolInit();
        yield return .1f;
        yield return Wait.For(_hub.winSymbolAniSystem.ShowLockFrameResultAni(_fgWinnerGroup.Amount));

        _hub.gameData.CollectsFrames = true;
        // The total is read only now, after the frames have opened, and goes to the base in place
        // of the win passed in.
        yield return Wait.For(base.ShowFreeWin(_hub.gameData.decTotalWinNum));
    }
}
