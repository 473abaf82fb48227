namespace Kavora.Games.G008;

/// <summary>The free games: the three middle reels are one. A large coin leads to a respin, a large scatter to further games.</summary>
public sealed partial class G008_FreeGame : SeparateFreeGame
{
    private const int LastReelWaits = 6;

    public G008_GameManager g008gm;
    public Text_ReelMgr reelMgr;

    private readonly JoinedReels _reels;
    private readonly Node _mainReels;

    internal G008_FreeGame(Node node, G008_GameManager hub, JoinedReels reels, Node mainReels)
        : base(node)
    {
        g008gm = hub;
        (_reels, _mainReels) = (reels, mainReels);
        reelMgr = reels.Manager;
    }

    protected override G008_GameManager Hub => g008gm;

    protected override bool IsSpinPressHeard => false;

    /// <summary>What the large coin is worth.</summary>
    internal decimal LargeWorth => SymbolInfo.Read(_reels.LargeFace.sExtraInfo).Coins("Coins");

    internal int LargeSymbol => _reels.LargeFace.m_iReelFaceSymbol;

    public override AudioSourceCtrl Music => Sounds.Entry(G008_SoundSystem.Music.FreeGame);

    protected override AskingBoard StartBoard => Screen.enterFGBoard;

    protected override AskingBoard TotalBoard => Screen.FGResultBoard;

    protected override float PauseAfterReturn => 0;

    /// <summary>Nothing is left to count after a spin: its win is counted with the result.</summary>
    protected override decimal SpinWin => 0;

    protected override G008_SlotMainGame Game => (G008_SlotMainGame)base.Game;

    private G008_SoundSystem Sounds => Hub.soundSys;

    private G008_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private G008_UICtrl Screen => Hub.mainUICtrl;

    /// <summary>Goes on with the next game, or at the total, without board and passage.</summary>
    public void FreeGameRecover() => Begin(Phase.Play);

    private void ReelWaitStopCB(int reel)
    {
        Game.PlayLanding(_reels.Visible(reel));
        Wins.SpecialAppearAnimaFree(reel);
    }

    protected override void OnCreated() => _reels.Node.Active = false;

    /// <summary>The last reel keeps the player waiting.</summary>
    protected override IStopTiming MakeStopTiming() =>
        Loop.StopTimingOf(reelMgr, moreWraps: reel => reel == reelMgr.Count - 1 ? LastReelWaits * reelMgr.m_iRestStopTimes : 0);

    protected override void SpinBegins()
    {
        Wins.WinSymbolInit();
        Count(FreeCount.CurrRound + 1);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Wins.isSpecialPlay)
        {
            yield return 1;
            Wins.WinSymbolInit();
        }

        // A scatter that has won alone is counted with the games that it adds.
        bool isCountedLater = FreeCount.ExtraRound > 0 && !Data.HasWinsBeside(G008_SlotMainGame.Scatter);
        bool isLineWin = Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0 && !isCountedLater;
        if (isLineWin)
        {
            Wins.ShowWinSymbol();
            if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
            {
                yield return 1;
            }

            Game.ShowWin(Data.decWinNum, adds: true);
        }

        yield return WinIsShown();
        Wins.WinSymbolInit();
        if (FreeCount.ExtraRound > 0)
        {
            yield return Wait.For(AddRounds(isLineWin));
        }
    }

    private void SetReelCB()
    {
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.m_actWaitStopOver = ReelWaitStopCB;
            reel.actExtra = reel.m_iReelNum == JoinedReels.Large ? Game.ReelFaceExtraInfoCheckFreeBig : Game.ReelFaceExtraInfoCheckFree;
        }
    }
}
