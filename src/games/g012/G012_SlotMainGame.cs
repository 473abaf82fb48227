using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The base game: spins with suspense, the way into the features and back.</summary>
public sealed partial class G012_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;
    public const int Chilli = 1;
    public const int Macaw = 2;
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = 3;

    public G012_GameManager g012gm;

    private readonly ReelSuspense _suspense;

    public static G012_SlotMainGame Instance => Only<G012_SlotMainGame>.Instance;

    protected override AudioSourceCtrl? Music => g012gm.soundSys.Entry(g012gm.IsInFreeGame ? G012_SoundSystem.Music.FreeGame : G012_SoundSystem.Music.BaseGame);

    protected override bool AddsWin => g012gm.IsInFreeGame;

    private new G012_GameData Data => g012gm.gameData;

    private G012_SoundSystem Sounds => g012gm.soundSys;

    private G012_WinSymbolSystem Wins => g012gm.winSymbolAniSystem;

    private G012_MainUICtrl Screen => g012gm.uiCtrl;

    private G012_Titanex Respin => g012gm.titanex;

    /// <summary>Scatters and chillis land with a show.</summary>
    public static bool IsSpecial(int symbol) => symbol is Scatter or Chilli;

    public override void WaitSpinCB()
    {
        Sounds.BringIn(G012_SoundSystem.Music.BaseGame);
        base.WaitSpinCB();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G012_SlotMainGame>.Enter(this);
    }

    protected override void SpinBegins()
    {
        bPassWaitFreeStart = false;
        if (g012gm.IsInFreeGame)
        {
            Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
        }
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.For(Data.nextGameType switch
        {
            Gs.EnumGameType.GameFree => GoOnFree(),
            Gs.EnumGameType.GameChoose => LetChoose(),
            Gs.EnumGameType.GameTitanex => EnterRespin(),
            _ => GoOnBase(),
        });
    }

    private new IEnumerator<Wait> GoOnBase()
    {
        if (g012gm.IsInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            yield return Seconds(1);
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
            yield break;
        }

        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes();
        }

        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
    }

    private new IEnumerator<Wait> GoOnFree()
    {
        if (Data.currentGameType != Gs.EnumGameType.GameFree)
        {
            TakeNextTapes();
        }

        if (!g012gm.IsInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
            yield break;
        }

        if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(AddFreeSpins());
        }

        GoOnToFreeSpin();
    }

    /// <summary>The scatters show themselves, then the player chooses; the reply says what follows.</summary>
    private IEnumerator<Wait> LetChoose()
    {
        yield return Wait.For(EndWins());
        Wins.showWinFace = Data.TriggerOf(Gs.EnumGameType.GameBase, Gs.EnumGameType.GameChoose)?.HitWinTable;
        Wins.ScatterEnterShow();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Sounds.Stop(G012_SoundSystem.Music.BaseGame);
        yield return Seconds(1.5f);
        Wins.WinSymbolInit();
        yield return Wait.For(WaitChooseResponse());
    }

    private IEnumerator<Wait> WaitChooseResponse()
    {
        g012gm.IsSelected = false;
        Screen.ShowSelectionView(true, Data.extraInfo.ChooseGame?.Lv ?? 0);
        Sounds.Play(Sound.ChooseGameEnter);
        yield return Wait.Until(() => g012gm.IsSelected);
        yield return Seconds(3);
        yield return Wait.Until(() => g012gm.gameNetwork.bReceiveSpinResponse);
        Sounds.Stop(Sound.ChooseBtnClicked);
        slotStateBase.m_slotState = SlotGameState.CheckState;
        bPassCheckState = true;
    }

    /// <summary>Chillis on the reels ask for the board with a spin; a chosen respin has it already.</summary>
    private IEnumerator<Wait> EnterRespin()
    {
        SetButton(SpinBtnState.Disable);
        if (!Screen.IsSelectionActive())
        {
            yield return Wait.For(ShowChillis());
        }

        g012gm.FreezeJackpots();
        Respin.TitanexBaseSet();
        SetSpecialCB();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private IEnumerator<Wait> ShowChillis()
    {
        yield return Wait.For(EndWins());
        Wins.showWinFace = Data.TriggerOf(Data.currentGameType, Gs.EnumGameType.GameTitanex)?.HitWinTable;
        Wins.TitanexEnterShow();
        Sounds.Play(Sound.TNXEnterSymbolShow);
        Music!.Stop();
        Link.SendSpinRequest(Bar.m_iBetRangeUse);
        yield return Seconds(2);
        yield return Wait.Until(() => Link.bReceiveSpinResponse);
        Wins.WinSymbolInit();
        yield return Wait.For(Screen.titanexStartBoard.Ask(Data.extraInfo.TitanexRemainRound));
    }
}
