/*
 * Runs a spin of the base or free games from its start to the show of wins or the way to a wheel.
 * As it starts the open meters count down; while the reels turn, a reply that leads to a wheel
 * sets off the forecast once. As reels land, suspense and sounds follow the symbols and meters.
 * BeforeWins then collects, settles the meters and turns symbols to gold, in that order. The set
 * of reels is read from the hub each time, so nothing here may keep the old one.
 */
using static Kavora.Games.G025.G025_WinSymbolSystem;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The spins of all games: mines that count down, TNT and gems that are collected, and the way to the wheels.</summary>
public sealed partial class G025_SlotMainGame : FeatureMainGame
{
    public G025_GameManager g025gm;

    /// <summary>This spin has told already that it wins a wheel.</summary>
    private bool _isForecast;

    protected override G025_GameManager Hub => g025gm;

    protected override bool ShowsLastTotal => true;

    protected override WayBack[] WaysBack =>
    [
        new(GameBase, null, null, () => Hub.wheelGame.Begin(Phase.Collect), () => Data.collectGameType != CollectNone),
        new(GameWheel, null, null, () => Hub.wheelGame.Begin(Phase.Play)),
        new(GameSuper, null, null, () => Hub.wheelGame.Begin(Phase.Play)),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    protected override FreeGame FreeGames => IsFreeSuper ? Hub.superfreeGame : Hub.freeGame;

    private G025_SoundSystem Sounds => Hub.soundSystem;

    private new G025_GameData Data => Hub.gameData;

    private G025_WinSymbolSystem Set => Hub.winSymbolAniSystem;

    /// <summary>Spins other reels from now on.</summary>
    public void Use(G025_WinSymbolSystem set)
    {
        Hub.Use(set);
        TakeReels();
        SetBaseReelCB();
        TakeNextTapes();
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        face.m_txtShowString!.Enabled = symbol.Id == Wild;
        face.m_txtShowString.Text = SymbolWords.Wild;
    }

    protected override void ReelsStopped() => Set.ForecastWin.StopForecastAni();

    /// <summary>Free games show their screen on their own reels.</summary>
    protected override void ShowSavedRound() => Hub.BGreelMgr.SetFaces(Data.bgScreenTable);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _isForecast = Hub.panelManager.SuperNoticeBoardFx = false;
        // The countdown comes before the sticks of the new result are added in BeforeWins. A full
        // meter that waits to blow goes from 3 to 2 here and opens its mine.
        Hub.TNTmanager.TNT_SpinLess();
    }

    /// <summary>Nothing holds the reels; a spin that wins a wheel tells so as soon as its reply is here.</summary>
    protected override bool KeepsTurning()
    {
        // The pattern takes in both wheels before && applies, so the flag guards either one.
        // Without it, a further call in the same spin would start the laugh and the sounds again.
        if (Data.nextGameType is GameWheel or GameSuper && !_isForecast)
        {
            _isForecast = true;
            Hub.MinerAni.Play(G025_Miner.Laughs);
            Set.ForecastWin.PlayForecastAni();
            Sounds.Play(Sound.G025_SE_Forecast);
            Sounds.Play(Sound.G025_G020_SE_SantaHoHoHo);
        }

        return false;
    }

    protected override int FocusBegins(int reel)
    {
        // A reel whose meter is open gets no suspense, but the next reel number is returned all
        // the same.
        if (!Hub.TNTmanager.TNT[reel].Open)
        {
            Set.Suspense.Begin(reel);
        }

        return reel + 1;
    }

    /// <summary>The topmost special symbol decides the sound.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        Set.Suspense.End(reel);
        // A scatter counts only outside free games, TNT in both. With neither on the reel the list
        // is empty and the usual stop sound plays.
        if (Set.Find(symbol => IsTnt(symbol) || symbol == Scatter && !Hub.bInFreeGame, reel) is [var first, ..])
        {
            Sounds.Play(Set.SymbolAt(reel, first.Row) == Scatter ? Sound.G025_G020_SE_C2Stop : Sound.G025_SE_S1S3Stop);
        }
        else
        {
            base.ReelWaitStopCB(reel);
        }
    }

    protected override void ReelStopOverCB(int reel)
    {
        Set.SpecialStopReelAni(reel);
        if (reel == Reels.Count - 1)
        {
            Set.ForecastWin.StopForecastAni();
        }
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        // Taken before the meters settle, because settling changes which are open. A meter that
        // counted from 1 to 0 in this spin is still open here, so its reel turns to gold, while
        // one that fills up in this result is left out.
        int[] mines = [.. from meter in Hub.TNTmanager.TNT where meter.Open select meter.ReelNum];
        if (Hub.bInFreeGame && Set.CheckAddSpinSymbol())
        {
            Run(Set.AddSpinCollectAni());
        }

        if (Set.CheckHaveTNT())
        {
            // This has to come before the meters settle, since it raises the AddCount that they
            // read. Symbol 4, for example, adds 4 - 2 + 1 = 3 sticks.
            yield return Wait.For(Set.TNT_CollectAni());
        }

        yield return Wait.For(Hub.TNTmanager.TNT_SetState());
        Set.TurnToGold(mines);
        Hub.panelManager.SuperNoticeBoardFx = Hub.bInSuperFreeGame && Data is { decWinNum: > 0, vecWinFacePos.Count: > 0 };
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) =>
        feature is GameWheel or GameSuper ? GoToWheel() : base.LeadTo(feature);

    /// <summary>The music has faded and plays on unheard, so that it can come back.</summary>
    private IEnumerator<Wait> GoToWheel()
    {
        // The button stays disabled through the waits of 1.6, 2.5 and 1 seconds, so at least 5.1
        // seconds pass before the wheel game begins.
        SetButton(SpinBtnState.Disable);
        yield return 1.6f;
        Sounds.FadeOut(Cues.Music!);
        ClearWins();
        Set.ShowWheelAppearAni();
        SoundAlarm();
        yield return 2.5f;
        Hub.collectManager.LightUp(Data.Lights.RunNowNum - 1);
        Sounds.Play(Sound.G025_G003_SE_MeterLight);
        yield return 1;
        Hub.wheelGame.Begin();
    }
}
