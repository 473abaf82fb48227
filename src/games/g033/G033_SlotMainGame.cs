/*
 * Plays the base game's part of a round: reels land, letters fly to the word map, wins are shown,
 * and LeadTo opens the wheel or the pick bonus when one was won. After a break, TakeRecord and
 * ShowSavedRound restore the screen, and WaysBack pairs a last and a next game type with the step
 * that resumes play. State lives in the hub's gameData, which the features read as well, so
 * replies must be in before a feature begins.
 */
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The base game: the way into features and back, also after a break, and what depends on the bet.</summary>
public sealed partial class G033_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    private const float ShowWholeSymbol = 3.5f;

    protected override G033_GameManager Hub => (G033_GameManager)slotGameManager;

    protected override AudioSourceCtrl Music =>
        Sounds.Entry(Hub.bInFreeGame ? G033_SoundSystem.Music.G033_BGM_FreeGames : G033_SoundSystem.Music.G033_BGM_Main);

    protected override WayBack[] WaysBack =>
    [
        new(GameBase, null, GameWheelStep, () => Hub.slotSpecialGame.Begin(Phase.Collect)),
        new(GameBase, null, GameWheel, () => Hub.slotWheelGame.Begin(Phase.Collect)),
        new(GameBase, null, GameFree, () => Hub.slotFreeGame.Begin(Phase.Play), () => FreeCount.CurrRound > 0),
        new(GameFree, null, GameWheel, () => Hub.slotWheelGame.Begin(Phase.Collect)),
        new(GameFree, null, null, () => Hub.slotFreeGame.Begin(Phase.Play)),
        new(GameWheel, null, null, Hub.slotWheelGame.RecoverWheel),
        new(GameWheelExtrawords, null, null, () => TakeBack(Exit.CheckState)),
        new(GameWheelStep, null, GameWheelExtrawords, Hub.slotSpecialGame.Begin),
        new(GameWheelStep, null, null, () => Hub.slotSpecialGame.Begin(Phase.Play)),
    ];

    private new G033_GameData Data => Hub.gameData;

    private G033_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>Whoever ends automatic spins while a win counts up can change the bet, unless something that pays by it is still to come.</summary>
    public override void BtnCB_SpinStop()
    {
        // Read before the base call, so that the test rests on the state at the press and not on
        // what that call leaves behind.
        bool isCounting = !IsByHand && Bar.m_goMoneyRollImmediatelyBtn.Active;
        base.BtnCB_SpinStop();
        // With a feature such as GameWheel next, the button keeps the state the base call gave it.
        if (isCounting && Data.nextGameType == GameBase)
        {
            Bar.SetBtnState(SpinBtnState.WaitSpin);
        }
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        WoodSymbols.Write(face, symbol, iFaceNum);
        Hub.tipManager.SetReelFaceExtraInfo(face, symbol);
    }

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        (Data.symbolCollectList, Data.sectionTable) = (round.SymbolCollectList, round.SectionTbl);
    }

    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        // The saved letters are already counted in Data.Letters, so they go straight to the map;
        // clearing them here also keeps ShowCollectTip from sending them again.
        Hub.tipManager.HideLetters();
        Hub.wordMapManager.UpdateMapProgress(Data.Letters);
    }

    protected override int FocusBegins(int reel)
    {
        Hub.winSymbolSystem.ShowOrHideFocusFrame(reel, true);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Hub.winSymbolSystem.ShowOrHideFocusFrame(reel, false);
        // A reel counts as plain only after a press and before iStopFinishReel: with 4 there, reel
        // 2 lands plainly even with a book on it, while reel 4 has its own sound.
        Hub.winSymbolSystem.Land(reel, bStopClicked && reel < Reels.iStopFinishReel);
    }

    /// <summary>What is heard of held reels plays out when they land by themselves.</summary>
    protected override void ReelsStopped() => Sounds.Stop(Sound.G033_SE_ReadyHand);

    protected override IEnumerator<Wait> WaitShowResult()
    {
        // This starts the flights and returns at once, so the letters travel while the base class
        // shows the result.
        Hub.tipManager.ShowCollectTip();
        yield return Wait.For(base.WaitShowResult());
        if (Data.decWinNum > 0)
        {
            Hub.winSymbolSystem.ShowAllLoopSymbol();
        }
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameWheel => CheckStateWheelGame(),
        GameWheelExtrawords => CheckStateWheelExtrawordsGame(),
        _ => base.LeadTo(feature),
    };

    /// <summary>
    /// Clears the wins and lets the music fade before it is stopped, so that the alarm sounds
    /// alone; both ways into a feature start with it.
    /// </summary>
    private IEnumerator<Wait> Alarm()
    {
        yield return Wait.For(PauseAndClearWins());
        yield return MusicFades();
        Hub.Sounds.StopMusic();
        SoundAlarm();
    }

    private IEnumerator<Wait> CheckStateWheelGame()
    {
        yield return Wait.For(Alarm());
        Hub.winSymbolSystem.ShowWheelGameAllSymbol(Data.LastHitCellsOf(GameBase, GameWheel));
        yield return ShowWholeSymbol;
        Hub.slotWheelGame.Begin();
    }

    private IEnumerator<Wait> CheckStateWheelExtrawordsGame()
    {
        yield return Wait.For(Alarm());
        Hub.wordMapManager.ShowOrHideTipsAllCollectFx(true);
        // Sent before the pause, so that the reply can travel during the effect. Begin comes after
        // Reply because the pick bonus reads the answered data in its Intro.
        Link.SendStep();
        yield return ShowWholeSymbol;
        yield return Link.Reply();
        Hub.wordMapManager.ShowOrHideTipsAllCollectFx(false);
        Hub.slotSpecialGame.Begin();
    }
}
