using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G033.G033_SoundSystem.Music;

namespace Kavora.Games.G033;

/// <summary>The base game: the way into features and back, also after a break, and what depends on the bet.</summary>
public sealed partial class G033_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    private const float ShowWholeSymbol = 3.5f;
    private const float UnderSuspense = .2f;

    public bool bInFreeGame;

    protected override G033_GameManager Hub => (G033_GameManager)slotGameManager;

    protected override AudioSourceCtrl Music => Sounds.Entry(bInFreeGame ? G033_SoundSystem.Music.G033_BGM_FreeGames : G033_SoundSystem.Music.G033_BGM_Main);

    private new G033_GameData Data => Hub.gameData;

    private G033_SoundSystem Sounds => Hub.soundSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        WoodSymbols.Write(face, symbol, iFaceNum);
        Hub.tipManager.SetReelFaceExtraInfo(face, symbol);
    }

    /// <summary>A feature takes the special states over, at their start or, after a break, in their middle.</summary>
    internal void HandOver(SpecialSteps feature, bool isUnderWay = false)
    {
        slotStateBase.SetSpecialCB(feature);
        slotStateBase.m_slotState = isUnderWay ? SlotGameState.WaitSpecialFinish : SlotGameState.WaitShowSpecialStart;
    }

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        var round = entry.ReconnectInfo;
        (Data.extraInfo, Data.symbolCollectList, Data.sectionTable) = (round?.G033ExtraInfo ?? new(), round?.SymbolCollectList, round?.SectionTbl);
    }

    protected override void Open()
    {
        Reels.SetFaces(Data.bgScreenTable);
        Hub.tipManager.HideLetters();
        Hub.wordMapManager.UpdateMapProgress(Data.Letters);
        Action? resume = (Data.currentGameType, Data.nextGameType) switch
        {
            (_, Gs.EnumGameType.GameWheel) => Hub.slotWheelGame.Begin,
            (_, Gs.EnumGameType.GameWheelExtrawords) => () => Run(CheckState()),
            (Gs.EnumGameType.GameWheel, _) => Hub.slotWheelGame.RecoverWheelCollect,
            (Gs.EnumGameType.GameFree, _) => Hub.slotFreeGame.RecoverFree,
            (Gs.EnumGameType.GameWheelExtrawords, _) => Hub.slotSpecialGame.Begin,
            (Gs.EnumGameType.GameWheelStep, _) => Hub.slotSpecialGame.RecoverSpecial,
            _ => null,
        };
        if (resume is null)
        {
            StartFresh();
            LetMusicRest();
            return;
        }

        SetRecover();
        ShowTotal();
        Bar.SetBtnState(SpinBtnState.Disable);
        resume();
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Sounds.Keep(Music);
    }

    protected override int FocusBegins(int reel)
    {
        Music.Source.Volume = Music.fAudioVolumeOri * UnderSuspense;
        Hub.winSymbolSystem.Focus(reel);
        return reel + 1 < Reels.Count ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel) => Hub.winSymbolSystem.Land(reel);

    protected override IEnumerator<Wait> WaitShowResult()
    {
        Hub.tipManager.ShowCollectTip();
        yield return Wait.For(base.WaitShowResult());
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        if (Data.nextGameType == Gs.EnumGameType.GameBase)
        {
            if (Data.currentGameType != Gs.EnumGameType.GameBase)
            {
                TakeNextTapes();
            }

            slotStateBase.m_slotState = SlotGameState.CollectedMoney;
            yield break;
        }

        yield return Wait.For(EndWins());
        yield return MusicFades();
        Music.Stop();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Wait.For(Data.nextGameType == Gs.EnumGameType.GameWheel ? CheckStateWheelGame() : CheckStateWheelExtrawordsGame());
    }

    private IEnumerator<Wait> CheckStateWheelGame()
    {
        var hit = Data.HitsOf(Gs.EnumGameType.GameBase)!.ScreenHit.List.First(one => one.HitSlot?.Base.GameType == Gs.EnumGameType.GameWheel);
        Hub.winSymbolSystem.ShowWheelGameAllSymbol(hit.HitSlot.WinTable);
        yield return Seconds(ShowWholeSymbol);
        Hub.slotWheelGame.Begin();
    }

    private IEnumerator<Wait> CheckStateWheelExtrawordsGame()
    {
        Hub.wordMapManager.ShowOrHideTipsAllCollectFx(true);
        Link.SendSpinRequest(Bar.m_iBetRangeUse);
        yield return Seconds(ShowWholeSymbol);
        yield return Wait.Until(() => Link.bReceiveSpinResponse);
        Hub.wordMapManager.ShowOrHideTipsAllCollectFx(false);
        Hub.slotSpecialGame.Begin();
    }
}
