using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G021.G021_SoundSystem.Music;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>Free games on two sets of reels at once. Pumpkins pay as they land, a large slipper wins further games.</summary>
public abstract class TwinFreeGame(Node node, G021_GameManager hub, G021_SlotMainGame game) : StagedFeature(node)
{
    /// <summary>The last reel waits so many times as long as the one before.</summary>
    private const int LastReelWaits = 4;

    protected override G021_GameManager Hub => hub;

    protected override G021_SlotMainGame Game => game;

    protected abstract Music Tune { get; }

    /// <summary>The reels may land as soon as their result is here.</summary>
    protected virtual bool MayLand => true;

    protected G021_WinSymbolSystemFree Wins => hub.winSymbolAniSystemFree;

    private Gs.CommonFreeGameInfo Rounds => hub.Rounds;

    private G021_SoundSystem Sounds => hub.soundSystem;

    /// <summary>Goes on where the player was cut off: with the next game, or at the collect board.</summary>
    public void FreeRecover()
    {
        FoldExtraRounds();
        PutUp(Rounds.ReelScreenTable, Data.screenChildList?.List[0].CurrReelScreenTable);
        Resume(isPlayed: Data.nextGameType != Kind);
    }

    /// <summary>Further games are announced, and count from then on.</summary>
    public IEnumerator<Wait> ShowFreeExtra()
    {
        SetButton(SpinBtnState.Disable);
        Sounds.FadeOut(Sounds.Entry(Tune));
        yield return Wait.Until(() => Sounds.efMusicFade.bFinish);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.WinSymbolInit();
        Wins.ShowExtraFreeCoinAni();
        yield return Seconds(3);
        hub.panelManager.FreeGameExtra.Show(Rounds.ExtraRound);
        yield return Seconds(3);
        yield return hub.panelManager.FreeGameExtra.Close();
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> Introduce()
    {
        Sounds.Stop(Music.G021_BGM_Main);
        StartDialog.Show(Rounds.MaxRound);
        yield break;
    }

    protected override IEnumerator<Wait> Enter()
    {
        yield return CoverScreen();
        hub.winSymbolAniSystem.WinSymbolInit();
        PutUp(null, null);
        yield return Wait.While(() => hub.glassShoesTransition.Node.Active);
        yield return Seconds(.5f);
    }

    protected override IStopTiming MakeLanding() => new JointLanding(Landing(Wins.Lower), Landing(Wins.Upper));

    protected override void SpinOffered() => Sounds.BringIn(Tune);

    protected override void SpinBegins()
    {
        Wins.WinSymbolInit();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Wins.PumpkinCollectEffectFly());
        Wins.ShowWinSymbol();
    }

    protected override IEnumerator<Wait> ShowWin()
    {
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Seconds(1);
        }

        yield return WinIsShown();
        if (Data.decWinNum > 0)
        {
            game.ShowWin(Data.decWinNum, true);
            yield return WinIsShown();
        }

        if (Data.nextGameType != Kind)
        {
            SetButton(SpinBtnState.Disable);
            yield return Seconds(1);
        }
        else if (Rounds.ExtraRound > 0)
        {
            yield return Wait.For(ShowFreeExtra());
        }
    }

    protected override IEnumerator<Wait> PayOut()
    {
        Sounds.Stop(Tune);
        CollectDialog.ShowWin(Data.decTotalWinNum);
        yield break;
    }

    protected override IEnumerator<Wait> Leave()
    {
        yield return CoverScreen();
        PutAway();
        yield return Wait.While(() => hub.glassShoesTransition.Node.Active);
        yield return Seconds(1);
        game.ShowTotalWin();
    }

    /// <summary>Shows the two sets with these screens.</summary>
    protected virtual void PutUp(Gs.ReelScreenTable? lower, Gs.ReelScreenTable? upper)
    {
        (hub.bInFreeGame, hub.bInSuperFreeGame) = (Kind == Gs.EnumGameType.GameFree, Kind == Gs.EnumGameType.GameSuperfree);
        hub.uiManager.SetGameUI(Kind);
        Wins.Sets.ForEach(set => set.Reels.Manager.SetTapes(Data.nextReelTapeTable));
        Wins.Lower.SetFaces(lower);
        Wins.Upper.SetFaces(upper);
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, hub.RoundBet);
        Sounds.Keep(Tune);
    }

    protected virtual void PutAway()
    {
        hub.bInFreeGame = hub.bInSuperFreeGame = false;
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        Bar.SetFreePanelClose();
    }

    private ReelStopTiming Landing(FreeSet set)
    {
        var reels = set.Reels.Manager;
        return new ReelStopTiming(reels)
        {
            HasResult = () => hub.gameNetworkBase.bReceiveSpinResponse && MayLand,
            CanStop = OfferStop,
            MoreWraps = reel => reel == reels.Count - 1 ? (LastReelWaits - 1) * reels.m_iRestStopTimes : 0,
        };
    }

    private void FoldExtraRounds() => (Rounds.MaxRound, Rounds.ExtraRound) = (Rounds.MaxRound + Rounds.ExtraRound, 0);

    private Wait CoverScreen()
    {
        hub.glassShoesTransition.Play();
        Sounds.Play(Sound.G021_SE_FreeGamesCutSence);
        return Seconds(1.5f);
    }
}
