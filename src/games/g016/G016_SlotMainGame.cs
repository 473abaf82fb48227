using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The base game: spins with suspense up to the sixth reel, the way into the features and back.</summary>
public sealed partial class G016_SlotMainGame : RoundMainGame
{
    private const int Rows = 3;
    public const int Coin = 0;
    public const int Cat = 1;
    public const int MainReels = 5;
    public const int VisibleRows = Rows;

    /// <summary>Wraps of the sixth reel while it is held in suspense.</summary>
    private const int FlashFocusTimes = 64;
    private const float CoinsDance = 3.5f;

    public G016_GameManager g016_GameManager;

    private readonly G016_SlotFreeGame _free;

    public static G016_SlotMainGame Instance => Only<G016_SlotMainGame>.Instance;

    protected override G016_GameManager Hub => g016_GameManager;

    protected override int SymbolReels => MainReels;

    protected override AudioSourceCtrl? Music => Sounds.Entry(Hub.bInFreeGame ? G016_SoundSystem.Music.G016_BGM_FreeGames : G016_SoundSystem.Music.G016_BGM_Main);

    protected override bool AddsWin => Hub.bInFreeGame;

    private new G016_GameData Data => Hub.gameData;

    private G016_SoundSystem Sounds => Hub.soundSys;

    private G016_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private FastReel Fast => Hub.fastReel;

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    public override void WaitShowFreeStartCB() => Run(_free.ShowFreeStart());

    public override void WaitFreeFinishCB() => Run(_free.ShowFreeWin(Data.decTotalWinNum));

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        face.m_txtShowString!.Text = symbol.Id == Coin ? Hub.CheckCoinNumShow(symbol) : "";

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G016_SlotMainGame>.Enter(this);
    }

    /// <summary>Once suspense begins, each later reel is held too; the sixth only when it matters.</summary>
    protected override int FocusBegins(int reel)
    {
        if (reel == MainReels)
        {
            Hub.reelMgr.m_iNextChangeSymbolCount = FlashFocusTimes;
            Sounds.Play(Sound.G016_SE_JackpotReel);
            Fast.Lights.FocusFrame.Active = true;
            return -1;
        }

        Wins.ActiveFocusFrame(reel);
        bool matters = Fast.HasJackpot || Data.GetFastJP_Multiple() > 1 || Hub.gameNetwork.bMoreThanFourCoin;
        return reel + 1 < MainReels || matters ? reel + 1 : -1;
    }

    /// <summary>Coins and cats land with a hop. Reels that the player has stopped land together and sound as one.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        if (reel == MainReels)
        {
            Fast.Lights.FocusFrame.Active = false;
            Sounds.Stop(Sound.G016_SE_JackpotReel);
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
            return;
        }

        Wins.Land(reel);
        if (bStopClicked && reel < MainReels - 1)
        {
            return;
        }

        int first = bStopClicked ? Reels.iStopFinishReel : reel;
        if (Window.FacesOf(symbol => symbol is Coin or Cat).Any(cell => cell.Place / Rows >= first && cell.Place / Rows <= reel))
        {
            Sounds.Play(Hub.bInFreeGame ? Sound.G016_SE_S1Stop : Sound.G016_SE_ScatterStop + reel);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameWheel => LeaveForMap(Hub.mapCoinCollect.SetSpecialCB),
        Gs.EnumGameType.GamePick => LeaveForMap(Hub.pickGameManager.SetSpecialCB),
        _ => GoOnAnyway(feature),
    };

    protected override IEnumerator<Wait> StartFree()
    {
        ClearWins();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.ShowFreeCoinAni();
        yield return Seconds(CoinsDance);
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        SetButton(SpinBtnState.Disable);
        yield return MusicFades();
        yield return Wait.For(Hub.panelManager.ShowExtraFree(Rounds.ExtraRound));
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        Sounds.FadeIn(Music!);
    }

    protected override void TakeNextTapes()
    {
        base.TakeNextTapes();
        Fast.SetFastJpReelTape(Data.nextGameType == Gs.EnumGameType.GameFree);
    }

    private IEnumerator<Wait> LeaveForMap(Action takeStates)
    {
        SetButton(SpinBtnState.Disable);
        yield return Seconds(1);
        ClearWins();
        takeStates();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }
}
