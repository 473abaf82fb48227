using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The base game: spins with suspense, the way into features and back.</summary>
public sealed partial class G007_SlotMainGame : RoundMainGame
{
    private const int Rows = 3;
    public const int Scatter = 0;
    public const int Coin = 1;
    public const int Bubble = 2;
    public const int Wild = 3;
    public const int HighCoin = 14;
    public const int FirstJackpotCoin = 15;
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = Rows;
    public const int Cells = 15;

    internal static readonly CoinSymbols CoinKinds = new(Coin, HighCoin, FirstJackpotCoin, 4, 14);

    private const float FadeTime = .8f;
    private const float DanceTime = 2.334f;

    public G007_GameManager g007_gameManager;
    public G007_SoundSystem g007_soundSystem;

    public bool bPassWaitSuperFreeStart;
    public bool bPassWaitVoltarisStart;

    public static G007_SlotMainGame Instance => Only<G007_SlotMainGame>.Instance;

    protected override AudioSourceCtrl? Music => g007_soundSystem.Entry(g007_gameManager.Music);

    /// <summary>Each spin of a feature counts its whole total anew.</summary>
    protected override bool AddsWin => false;

    private new G007_GameData Data => g007_gameManager.gameData;

    public static bool IsCoin(int symbol) => CoinKinds.IsCoin(symbol);

    public override void WaitShowFreeStartCB()
    {
        G007_SlotFreeGame.Instance.ShowFreeStart();
        g007_soundSystem.Play(SE.G007_LSE_FreeGamesIntro);
    }

    public override void WaitFreeFinishCB()
    {
        Run(G007_SlotFreeGame.Instance.ShowFreeWin(Data.decTotalWinNum));
        g007_soundSystem.Play(SE.G007_LSE_FreeGamesResult);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G007_SlotMainGame>.Enter(this);
    }

    protected override void CountFreeSpin() => G007_SlotFreeGame.Instance.SetFreeSpinsRemainingNum((long)Rounds.MaxRound - Rounds.CurrRound - 1);

    protected override IEnumerator<Wait> WaitShowWin()
    {
        yield return Wait.For(base.WaitShowWin());
        g007_gameManager.wheelBonus.bShowWheelBonusWin = false;
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameSuperfree => LeaveForSuperFree(),
        Gs.EnumGameType.GameWheel => LeaveForWheel(),
        Gs.EnumGameType.GameVoltaris => LeaveForRespin(),
        _ => GoOnAnyway(feature),
    };

    protected override IEnumerator<Wait> GoOnBase()
    {
        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            g007_gameManager.winSymbolAniSystem.WinSymbolInit();
        }

        return base.GoOnBase();
    }

    protected override IEnumerator<Wait> StartFree()
    {
        ClearWins();
        yield return Seconds(1);
        LetScattersDance();
        yield return MusicFades();
        g007_soundSystem.Play(SE.G007_SE_TriggerFreeGames);
        yield return Seconds(2);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        g007_soundSystem.Stop(BG.G007_BGM_Main);
        yield return Seconds(1);
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
        yield return Wait.Until(() => g007_gameManager.bInFreeGame);
        bPassWaitFreeStart = true;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        ClearWins();
        yield return Seconds(1);
        LetScattersDance();
        yield return Seconds(3);
        var free = G007_SlotFreeGame.Instance;
        free.ShowFreeExtra();
        yield return Wait.Until(() => free.bShowExtraGamesFinish);
        FoldExtraRounds();
        free.ShowSpinsLeft();
    }

    private IEnumerator<Wait> LeaveForSuperFree()
    {
        ClearWins();
        g007_soundSystem.FadeOut(BG.G007_BGM_Main, 1);
        g007_soundSystem.Stop(BG.G007_BGM_Main);
        yield return Wait.For(g007_gameManager.coinMeterBar.FillUp());
        G007_SuperFreeGame.Instance.SetSpecialCB();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
        bPassWaitSuperFreeStart = true;
    }

    private IEnumerator<Wait> LeaveForWheel()
    {
        ClearWins();
        yield return Seconds(.5f);
        yield return Wait.For(g007_gameManager.coinMeterBar.FillUp());
        yield return MusicEnds();
        bPassCheckState = false;
        g007_gameManager.wheelBonus.SetSpecialCB();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private IEnumerator<Wait> LeaveForRespin()
    {
        ClearWins();
        g007_gameManager.FreezeJackpots();
        yield return Seconds(.5f);
        yield return MusicEnds();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(1.5f);
        G007_Voltaris.Instance.VoltarisBaseSet();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private Wait MusicEnds()
    {
        g007_soundSystem.FadeOut(BG.G007_BGM_Main, FadeTime);
        After(FadeTime, () => g007_soundSystem.Stop(BG.G007_BGM_Main));
        return Wait.Until(() => efWaitTime.bFinish);
    }

    private void LetScattersDance()
    {
        foreach (var (_, place) in Window.FacesOf(symbol => symbol == Scatter))
        {
            Run(g007_gameManager.winSymbolAniSystem.SymAniAnimationCtrlList[place].SymbolAniPlayOne(DanceTime, false));
        }
    }
}
