using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The base game: spins with suspense, the way into features and back.</summary>
public sealed partial class G001_SlotMainGame : FeatureMainGame
{
    public const int I_REEL_WIN_FACE_POS_0 = 2;

    /// <summary>The pig: a coin in the base game, a whole animal in free games.</summary>
    public const int Pig = 0;
    public const int Rows = 3;
    public const int MainReels = 5;

    [Scene] public G001_GameManager g001_GameManager = null!;

    protected override AudioSourceCtrl? Music => Sounds.Entry(g001_GameManager.Music);

    protected override G001_GameManager Hub => g001_GameManager;

    /// <summary>Super free games are a feature of their own.</summary>
    protected override bool IsFree(Gs.EnumGameType game) => game == GameFree;

    /// <summary>The wheel's win goes on top of that of the spin which has led to it.</summary>
    protected override bool AddsWins => base.AddsWins || Hub.wheelBonus.bShowWheelBonusWin;

    /// <summary>A spin whose jackpot waits is shown again, so the bar begins with what was won before it.</summary>
    protected override decimal WonSoFar => Data.decTotalWinNum - (IsJackpotOpen ? Data.decWinNum + PigCoins : 0);

    protected override WayBack[] WaysBack =>
    [
        new(null, CollectPelloranFastjp, null, WithinFree(() => TakeBack(Exit.ShowResult))),
        new(GameSuperfree, null, null, () => Hub.superFreeGameMgr.Begin(Phase.Play)),
        new(GameWheel, null, null, Hub.wheelBonus.Begin),
        new(null, CollectPelloranWheelBonus, null, Hub.wheelBonus.ShowCollectRecover),
        SuperFreeTotal(() => Hub.superFreeGameMgr.Begin(Phase.Collect)),
        FreeGamesUnderWay with { Go = ResumeWithBrokenPigs },
        FreeTotal with { Current = GameFree, Go = ResumeWithBrokenPigs },
    ];

    private new G001_GameData Data => g001_GameManager.gameData;

    private bool IsJackpotOpen => Data.collectGameType == CollectPelloranFastjp;

    /// <summary>What the pigs of the saved free spin have paid; the reels do not show it yet.</summary>
    private decimal PigCoins =>
        HasSpunFree && Data.FreeScreen is { } screen ? Data.EachPigCoins * screen.Screens.SelectMany(WinSymbols.Visible).Count(symbol => symbol.Id == Pig) : 0;

    private G001_SoundSystem Sounds => g001_GameManager.soundSys;

    protected override void ReelsStopped()
    {
        Sounds.Stop(Sound.SE_Pelloran_ReadyHand);
        Sounds.Stop(Sound.SE_Pelloran_JackpotReel);
    }

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        Hub.SetFastJpResult(Data.extraInfo.FastjpWinSymbol);
    }

    /// <summary>The main reels know nothing of super free games.</summary>
    protected override void ShowSavedRound()
    {
        bool isFree = HasSpunFree && Data.currentGameType == GameFree;
        Hub.ShowPigsAs(Hub.spriteStore.spPiggyCoin);
        Reels.SetFaces(isFree ? Data.FreeScreen : Data.bgScreenTable);
        Reels.At(MainReels).TakeTape(JackpotStrip.OfJackpots.Tape());
        _jackpotReel.Show(Hub.iFastJpResult);
    }

    /// <summary>Once suspense begins, each later reel is held too; the jackpot reel only when it brings something.</summary>
    protected override int FocusBegins(int reel)
    {
        var reels = g001_GameManager.reelMgr;
        int jackpotReel = reels.Count - 1;
        if (reel == jackpotReel)
        {
            reels.m_iNextChangeSymbolCount = g001_GameManager.iFlashFocusTimes;
            Sounds.Play(Sound.SE_Pelloran_JackpotReel);
            g001_GameManager.winSymbolAniSystem.ShowJackpotFocusFrame();
            return -1;
        }

        g001_GameManager.winSymbolAniSystem.ShowFocusFrame(reel);
        return reel + 1 < jackpotReel || g001_GameManager.iFastJpResult != 0 ? reel + 1 : -1;
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameSuperfree => AnnounceMap(Hub.superFreeGameMgr.Begin, afterMeter: false),
        GameWheel => AnnounceMap(Hub.wheelBonus.Begin, afterMeter: true),
        _ => base.LeadTo(feature),
    };

    /// <summary>More games come out of a broken pig, which has shown them itself.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (isMore)
        {
            // What has brought them stays in sight until the board has told them.
            SetButton(SpinBtnState.Disable);
            yield return MusicFades();
            SoundAlarm();
        }
        else
        {
            yield return Wait.For(FallSilent());
            SoundAlarm();
            Hub.winSymbolAniSystem.showWinFace = Data.TriggerOf(GameBase)?.HitWinTable ?? new Gs.WinScreenTable();
            Hub.winSymbolAniSystem.ShowFreeCoinAni();
            yield return 3.5f;
        }
    }

    /// <summary>Free games show whole pigs.</summary>
    protected override void TakeNextTapes()
    {
        base.TakeNextTapes();
        var store = g001_GameManager.spriteStore;
        g001_GameManager.ShowPigsAs(Data.nextGameType == GameFree ? store.spPiggy : store.spPiggyCoin);
    }

    /// <summary>The tune of the base game plays on unheard.</summary>
    private IEnumerator<Wait> AnnounceMap(Action begin, bool afterMeter)
    {
        ClearWins();
        if (afterMeter)
        {
            yield return .5f;
            yield return Wait.While(() => Hub.coinCollectBar.easingMove.Enabled);
        }

        yield return MusicFades();
        _mascot.Play(Mascot.Triumph);
        SoundAlarm();
        yield return 2;
        begin();
    }

    private void ResumeWithBrokenPigs()
    {
        ResumeFree();
        WinSymbols.FacesOf(symbol => symbol == Pig).ForEach(pig => pig.Face.m_spSymbol.Picture = Hub.spriteStore.spPiggyBroken);
    }
}
