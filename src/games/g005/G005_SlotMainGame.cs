using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G005;

/// <summary>The base game: the way into features and back.</summary>
public sealed partial class G005_SlotMainGame : RoundMainGame
{
    private const int Rows = 3;
    public const int Scatter = 0;
    public const int Coin = 1;
    public const int HighCoin = 21;
    public const int FirstJackpotCoin = 22;
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = Rows;

    internal static readonly CoinSymbols CoinKinds = new(Coin, HighCoin, FirstJackpotCoin, 3, 12);

    public G005_GameManager g005gm;

    public static G005_SlotMainGame Instance => Only<G005_SlotMainGame>.Instance;

    protected override AudioSourceCtrl? Music => g005gm.soundSystem.Entry(AddsWin ? G005_SoundSystem.Music.G005_BGM_FreeGames : G005_SoundSystem.Music.G005_BGM_Main);

    protected override bool AddsWin => g005gm.bInFreeGame || g005gm.bInSuperFreeGame;

    private new G005_GameData Data => g005gm.gameData;

    public static bool CheckIdIsCoin(int id) => CoinKinds.IsCoin(id);

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    public override void WaitShowFreeStartCB()
    {
        g005gm.soundSystem.BringIn(G005_SoundSystem.Music.G005_BGM_FreeGames);
        G005_SlotFreeGame.Instance.ShowFreeStart();
        SetButton(SpinBtnState.Disable);
    }

    public override void WaitFreeFinishCB() => G005_SlotFreeGame.Instance.ShowFreeWin();

    public override bool PassWaitFreeCollectClickedCB() => !g005gm.bInFreeGame;

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G005_SlotMainGame>.Enter(this);
    }

    public override void PlayMusic() => g005gm.soundSystem.BringIn(Music!);

    protected override IEnumerator<Wait> StartFree()
    {
        yield return Wait.For(ShowTrigger(Gs.EnumGameType.GameBase));
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(ShowTrigger(Gs.EnumGameType.GameFree));
        yield return Wait.For(G005_SlotFreeGame.Instance.ShowFreeExtra());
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

        ClearWins();
        Music!.Source.Volume = 0;
        switch (feature)
        {
            case Gs.EnumGameType.GameSuperfree:
                G005_SuperFreeGame.Instance.SetSpecialCB();
                break;
            case Gs.EnumGameType.GameClassic:
                G005_ClassicSlotsManager.Instance.Begin();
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
    private IEnumerator<Wait> ShowTrigger(Gs.EnumGameType wonIn)
    {
        ClearWins();
        g005gm.winSymbolAniSystem.showWinFace = Data.TriggerOf(wonIn)?.HitWinTable ?? new Gs.WinScreenTable();
        g005gm.winSymbolAniSystem.ShowScatterWinAni();
        yield return MusicFades();
        yield return Seconds(1.2f);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(1);
    }
}
