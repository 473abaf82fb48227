using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The base game: the way into features and back.</summary>
public sealed partial class G005_SlotMainGame : RoundMainGame
{
    public const int Scatter = 0;
    public const int Coin = 1;
    public const int HighCoin = 21;
    public const int FirstJackpotCoin = 22;
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = Rows;

    internal static readonly CoinSymbols CoinKinds = new(Coin, HighCoin, FirstJackpotCoin, 3, 12);

    private const float FadeTime = .8f;

    public G005_GameManager g005gm;

    public static G005_SlotMainGame Instance => Only<G005_SlotMainGame>.Instance;

    protected override AudioSourceCtrl? Music => g005gm.soundSystem.Entry(AddsWin ? G005_SoundSystem.Music.G005_BGM_FreeGames : G005_SoundSystem.Music.G005_BGM_Main);

    protected override AudioSourceCtrl? CountSound => g005gm.soundSystem.Entry(Sound.G005_LSE_WinningsLow);

    protected override AudioSourceCtrl? CountEndSound => g005gm.soundSystem.Entry(Sound.G005_SE_WinningsStop);

    protected override bool AddsWin => g005gm.bInFreeGame || g005gm.bInSuperFreeGame;

    private new G005_GameData Data => g005gm.gameData;

    public static bool CheckIdIsCoin(int id) => CoinKinds.IsCoin(id);

    public override void WaitSpinCB()
    {
        base.WaitSpinCB();
        g005gm.soundSystem.BringIn(G005_SoundSystem.Music.G005_BGM_Main);
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        g005gm.soundSystem.BringIn(G005_SoundSystem.Music.G005_BGM_Main);
    }

    public override void WaitShowFreeStartCB()
    {
        g005gm.soundSystem.BringIn(G005_SoundSystem.Music.G005_BGM_FreeGames);
        G005_SlotFreeGame.Instance.ShowFreeStart();
        SetButton(SpinBtnState.Disable);
    }

    public override void WaitFreeStartCB()
    {
        g005gm.soundSystem.BringIn(G005_SoundSystem.Music.G005_BGM_FreeGames);
        base.WaitFreeStartCB();
    }

    public override void WaitFreeFinishCB() => G005_SlotFreeGame.Instance.ShowFreeWin();

    public override bool PassWaitFreeCollectClickedCB() => !g005gm.bInFreeGame;

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G005_SlotMainGame>.Enter(this);
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        if (g005gm.bInFreeGame)
        {
            Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
        }
    }

    protected override void BringBack(AudioSourceCtrl music) => g005gm.soundSystem.SetMusicFade(music, FadeTime, 0, music.fAudioVolumeOri);

    protected override IEnumerator<Wait> StartFree()
    {
        yield return Wait.For(ShowTrigger(Gs.EnumGameType.GameBase, G005_SoundSystem.Music.G005_BGM_Main));
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(ShowTrigger(Gs.EnumGameType.GameFree, G005_SoundSystem.Music.G005_BGM_FreeGames));
        G005_SlotFreeGame.Instance.ShowFreeExtra();
        yield return Seconds(3);
        G005_SlotFreeGame.Instance.HideFreeExtra();
        FoldExtraRounds();
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g005gm.RoundBet);
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature)
    {
        if (feature is not (Gs.EnumGameType.GameSuperfree or Gs.EnumGameType.GameClassic or Gs.EnumGameType.GameVoltaris))
        {
            yield return Wait.For(GoOnAnyway(feature));
            yield break;
        }

        SetButton(SpinBtnState.Disable);
        g005gm.winSymbolAniSystem.WinSymbolInit();
        g005gm.soundSystem.Silence(Data.currentGameType == Gs.EnumGameType.GameFree ? G005_SoundSystem.Music.G005_BGM_FreeGames : G005_SoundSystem.Music.G005_BGM_Main);
        switch (feature)
        {
            case Gs.EnumGameType.GameSuperfree:
                G005_SuperFreeGame.Instance.SetSpecialCB();
                break;
            case Gs.EnumGameType.GameClassic:
                G005_ClassicSlotsManager.Instance.SetSpecialCB();
                break;
            default:
                g005gm.FreezeJackpots();
                yield return Seconds(.5f);
                Play(SlotCommonAudioSource.SE_Slot_Alarm);
                yield return Seconds(.5f);
                G005_Voltaris.Instance.VoltarisBaseSet();
                break;
        }

        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    /// <summary>The scatters win while the music goes.</summary>
    private IEnumerator<Wait> ShowTrigger(Gs.EnumGameType wonIn, G005_SoundSystem.Music music)
    {
        SetButton(SpinBtnState.Disable);
        g005gm.winSymbolAniSystem.WinSymbolInit();
        g005gm.winSymbolAniSystem.showWinFace = Data.TriggerOf(wonIn)?.HitWinTable ?? new Gs.WinScreenTable();
        g005gm.winSymbolAniSystem.ShowScatterWinAni();
        g005gm.soundSystem.FadeOut(music, FadeTime);
        yield return Wait.Until(() => g005gm.soundSystem.efMusicFade.bFinish);
        yield return Seconds(1.2f);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(1);
    }
}
