using System.Globalization;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>Free spins of the map: bubbles burst, and the middle reel is wild and multiplies.</summary>
public sealed partial class G007_SuperFreeGame : MapFreeGame
{
    private const string Wilds = "Play";

    public G007_GameManager g007_gameManager;

    /// <summary>The three wilds, the texts with their odds and their figures.</summary>
    public List<Animator> animatorReelFace = [];
    public List<Label> txtReelFaceTextCookie = [];
    public List<Node> spineReelFaceWILD = [];

    private readonly SpinsLeftSign _sign;

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(BG.G007_BGM_FreeGames);

    /// <summary>The music is that of the free games, too, and goes on where they lead here.</summary>
    public override bool StopsMusic => false;

    public Text_ReelMgr reelMgr => Hub.reelMgr;

    /// <summary>The texts on the reels are the feature's own at the moment.</summary>
    internal bool KeepsTexts => Hub.bInSuperFreeGame && Loop.IsOffered;

    protected override AskingBoard StartBoard => Hub.panelManager.SuperFreeStart;

    protected override AskingBoard TotalBoard => Hub.panelManager.SuperFreeCollect;

    /// <summary>The sign goes at once.</summary>
    protected override float PauseAfterReturn => 0;

    protected override float TotalComesAfter => 0;

    protected override G007_GameManager Hub => g007_gameManager;

    protected override G007_SlotMainGame Game => (G007_SlotMainGame)base.Game;

    protected override G007_GameData Data => Hub.gameData;

    public void SetFreeSpinsRemainingNum(long n) => _sign.Show(n);

    public override void Count(uint played) => SetFreeSpinsRemainingNum((long)FreeCount.MaxRound - played);

    protected override void OnCreated() => ShowWilds(false);

    /// <summary>The map leads here, then the board asks to begin, and goes while the games come.</summary>
    protected override IEnumerator<Wait> ShowFreeStart()
    {
        yield return 2;
        yield return Wait.For(Hub.mapManager.FeatureOverMoveMap());
        yield return Wait.For(StartBoard.Ask(FreeCount.MaxRound, untilGone: false));
    }

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        Hub.soundSystem.Play(SE.G007_LSE_FreeGamesResult);
        _sign.ShowCompleted();
        yield return 1;
        yield return Wait.For(base.ShowFreeWin(win));
    }

    /// <summary>
    /// Only the record tells a player who has come back that these games were won in free games. Where the reply leaves it out, their total is
    /// asked for; there may be none.
    /// </summary>
    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(base.Collect());
        if (Hub.bIsRecover && Data is { IsRecordMissing: true, nextGameType: Gs.EnumGameType.GameBase } && FreeCount.CurrRound == 0)
        {
            var great = Data.bigWinType;
            yield return SendCollect();
            Data.bigWinType = Data.bigWinType == Gs.EnumBigWinType.BigwinNone ? great : Data.bigWinType;
        }
    }

    protected override void EnterStage()
    {
        Loop.TakeReels(reelMgr);
        if (GoesOn)
        {
            reelMgr.FillFromTapes();
        }

        Hub.ShowSpinsLeft(true);
        Count(FreeCount.CurrRound);
        Hub.bSuperFreeCollectedCanShowWin = false;
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        ShowWilds(false);
        Hub.ShowSpinsLeft(false);
        Hub.coinMeterBar.SetCoinBarMapBuilding();
        Hub.bSuperFreeCollectedCanShowWin = true;
        reelMgr.SetFaces(Data.bgScreenTable);
        if (FreeCount is { CurrRound: > 0, CurrGame: not Gs.EnumGameType.GameSuperfree })
        {
            Game.ReturnToFreeGames();
        }
    }

    protected override void SpinBegins()
    {
        ShowWilds(false);
        base.SpinBegins();
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Game.WinSymbols.FacesOf(symbol => symbol == G007_SlotMainGame.Bubble) is { Count: > 0 } bubbles)
        {
            yield return Wait.For(Game.Burst(bubbles));
        }
        else
        {
            yield return .5f;
        }

        string odds = Data.extraInfo.SfgWildOdds.ToString(CultureInfo.InvariantCulture) + "X";
        txtReelFaceTextCookie.ForEach(text => text.Text = odds);
        ShowWilds(true);
        Hub.soundSystem.Play(SE.G007_SE_SPSymbolFly);
        yield return 2;
        ShowWinSymbols();
    }

    private void ShowWilds(bool isOn)
    {
        spineReelFaceWILD.ForEach(figure => figure.Active = isOn);
        animatorReelFace.ForEach(animator => animator.SetBool(Wilds, isOn));
    }
}
