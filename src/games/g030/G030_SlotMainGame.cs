using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G030;

/// <summary>The base game: the way into features and back, also after a break, and what depends on the bet.</summary>
public sealed partial class G030_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;

    public G030_GameManager g030gm;

    protected override AudioSourceCtrl Music => Sounds.Entry(g030gm.bInFreeGame ? g030gm.freeGame.Playing.Music : G030_SoundSystem.Music.G030_BGM_Main);

    private new G030_GameData Data => g030gm.gameData;

    private G030_SoundSystem Sounds => g030gm.soundSystem;

    public override void WaitSpinCB()
    {
        Sounds.Keep(Music);
        base.WaitSpinCB();
    }

    public void FadeMusicReturnOri() => FadeMusicTo(1);

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        g030gm.winSymbolAniSystem.Pots.ReelFaceExtraInfoCheck(face, symbol, iFaceNum);

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Data.FeatureBets = [.. GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listFeatureCoins ?? []];
        Data.extraInfo = entry.ReconnectInfo?.G030ExtraInfo ?? new();
    }

    protected override void Open()
    {
        Reels.SetFaces(Data.bgScreenTable);
        if (Data.nextGameType == Gs.EnumGameType.GameClassic || Data.collectGameType == Gs.EnumCollectGameType.CollectG030Classic)
        {
            Recover(g030gm.classicGame.ClassicRecover);
        }
        else if (Rounds.MaxRound > 0)
        {
            Recover(g030gm.freeGame.FreeRecover);
        }
        else
        {
            StartFresh();
            g030gm.classicGame.SetClassicReelRecover();
            Sounds.Keep(Music);
        }
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        g030gm.winSymbolAniSystem.Pots.Reset();
        g030gm.classicGame.CloseClassic();
    }

    protected override int FocusBegins(int reel)
    {
        g030gm.winSymbolAniSystem.Focus(reel);
        return reel + 1 < Reels.Count ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel) => g030gm.winSymbolAniSystem.Land(reel);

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

        bool isClassic = Data.nextGameType == Gs.EnumGameType.GameClassic;
        SetButton(SpinBtnState.Disable);
        yield return Seconds(isClassic ? .5f : 1);
        ClearWins();
        Sounds.FadeOut(Music);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        if (isClassic)
        {
            g030gm.classicGame.ClassicBaseSet();
        }
        else
        {
            g030gm.collectManager.TakeIn(g030gm.winSymbolAniSystem.Pots);
            yield return Seconds(1.8f);
            g030gm.freeGame.SetSpecialCB();
        }

        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private void Recover(Action feature)
    {
        SetRecover();
        ShowTotal();
        Bar.SetBtnState(SpinBtnState.Disable);
        feature();
        slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
    }
}
