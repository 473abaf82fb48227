using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G021;

/// <summary>The base game: spins with suspense, pumpkins for the meter, the way into features and back into an interrupted one.</summary>
public sealed partial class G021_SlotMainGame : FeatureMainGame
{
    public G021_GameManager g021_GameManager;

    protected override G021_GameManager Hub => g021_GameManager;

    protected override AudioSourceCtrl Music => Hub.bInVoltaris ? Sounds.Entry(G021_SoundSystem.Music.G021_BGM_Voltaris) : base.Music!;

    protected override FreeGame FreeGames => IsFreeSuper ? Hub.superFreeGame : Hub.freeGame;

    /// <summary>Free games and a respin that have not begun wait below an empty bar; only a respin and a collect that waits add to the total.</summary>
    protected override decimal WonSoFar => Data switch
    {
        { collectGameType: not CollectNone } => Data.decTotalWinNum + Data.decCollectGameWin,
        { nextGameType: GameUltimate } => Data.currentGameType == GameBase ? 0 : Data.decTotalWinNum + Data.decCollectGameWin,
        _ => IsFreeNext && FreeCount.CurrRound == 0 ? 0 : Data.decTotalWinNum,
    };

    protected override WayBack[] WaysBack =>
    [
        new(GameUltimate, null, GameBase, Hub.voltaris.Begin),
        new(GameUltimate, null, null, () => Hub.voltaris.Begin(Phase.Play)),
        new(null, CollectG021Ultimate, null, () => Hub.voltaris.Begin(Phase.Collect)),
        new(GameWheel, null, null, Hub.wheelBonus.Begin),
        new(GameBase, CollectG021Wheel, null, Hub.wheelBonus.ShowCollectRecover),
        new(GameFree, CollectG021Wheel, null, Hub.wheelBonus.ShowCollectRecover),
        NewFreeGames,
        FreeGamesUnderWay,
        FreeTotal,
    ];

    private G021_SoundSystem Sounds => Hub.soundSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.Labels.Write(face, symbol);

    public override void SetBaseReelCB() => Hub.reelMgr.m_vecReel.ForEach(reel => reel.actExtra = ReelFaceExtraInfoCheck);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game == GameBase;

    protected override int FocusBegins(int reel)
    {
        base.FocusBegins(reel);
        return -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Hub.winSymbolAniSystem.Land(reel, !IsHeard(reel));
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameUltimate => LeadTo(Hub.voltaris.Begin, ShowVoltarisPumpkinAni()),
        GameWheel => LeaveForWheel(),
        _ => base.LeadTo(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore) => isMore ? ShowMoreGlassShoes() : IsFreeSuper ? LeaveForHouse() : ShowFreeGlassShoesAni();

    private IEnumerator<Wait> FillMeter()
    {
        ClearWins();
        return Hub.collectBar.FillUp();
    }

    /// <summary>The music ends as the map comes, and rises from silence after the games.</summary>
    private IEnumerator<Wait> LeaveForHouse()
    {
        yield return Wait.For(FillMeter());
        Sounds.StopMusic();
        Sounds.Silence(G021_SoundSystem.Music.G021_BGM_Main);
    }

    /// <summary>The music dies away while the map comes.</summary>
    private IEnumerator<Wait> LeaveForWheel()
    {
        yield return Wait.For(FillMeter());
        Sounds.FadeOut(Music);
        Hub.wheelBonus.Begin();
    }

    /// <summary>The music plays until the pumpkins dance.</summary>
    private IEnumerator<Wait> ShowVoltarisPumpkinAni()
    {
        ClearWins();
        yield return .7f;
        Sounds.FadeOut(Music);
        Window.Cheer(Hub.Labels.IsCoin);
        SoundAlarm();
        yield return 2;
    }

    /// <summary>The wins stay until the music has gone.</summary>
    private IEnumerator<Wait> ShowMoreGlassShoes()
    {
        SetButton(SpinBtnState.Disable);
        yield return MusicFades();
        ClearWins();
        Window.Cheer(symbol => symbol == G021_GameManager.Scatter);
        SoundAlarm();
        yield return 3;
    }

    /// <summary>While the slippers dance, the bar counts all that the round has won.</summary>
    private IEnumerator<Wait> ShowFreeGlassShoesAni()
    {
        const float Pause = .5f;
        if (Data.currentGameType is not (GameSuperfree or GameWheel) && Data.decTotalWinNum > 0)
        {
            this.Delay(Pause, () => Bar.ShowWin(Data.decTotalWinNum, bBig: false, bAdd: false, 1, null, bOpenRollImmediatelyBtn: false));
        }

        return CheerTrigger(symbol => symbol == G021_GameManager.Scatter, Pause, 3);
    }
}
