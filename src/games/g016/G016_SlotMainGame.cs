/*
 * Drives the main screen of a slot with five ordinary reels and a sixth, fast one. As the reels
 * stop, FocusBegins chooses which reel is held in suspense next, and ReelWaitStopCB ends that
 * suspense, lands the symbols and picks the sound. LeadTo hands over to the wheel or the picks
 * when a round wins them, while WaysBack lists where a saved round is taken up again. State is
 * read through Hub, so the hub has to be wired before these members are used.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The base game: spins with suspense up to the sixth reel, the way into the features and back.</summary>
public sealed partial class G016_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;

    /// <summary>The visible faces of a reel, from the top.</summary>
    public const int I_REEL_WIN_FACE_POS_0 = 2;
    public const int Coin = 0;
    public const int Cat = 1;
    /// <summary>
    /// Doubles as the index of the sixth reel: reels count from 0, so 0 to 4 are the ordinary ones
    /// and 5 is the fast one.
    /// </summary>
    public const int MainReels = 5;
    public const int VisibleRows = Rows;

    private const float CoinsDance = 3.5f;

    public G016_GameManager g016_GameManager;

    public static G016_SlotMainGame Instance => SceneSingleton<G016_SlotMainGame>.Instance;

    protected override G016_GameManager Hub => g016_GameManager;

    /// <summary>A spin whose jackpot waits is shown again, so the bar begins with what was won before it. Falling coins are counted from nothing.</summary>
    protected override decimal WonSoFar => (Data.nextGameType, IsJackpotNamed) switch
    {
        (GameWheel, true) or (GamePick, false) => 0,
        (_, true) => Data.decTotalWinNum - Data.decWinNum - CatCoins,
        _ => Data.decTotalWinNum,
    };

    /// <summary>
    /// One feature can be re-entered at different phases: the row with CollectG016WheelGame goes to
    /// Phase.Collect, while the GameWheel row calls Begin without a phase. The last row also needs
    /// PickInfo, so a saved base round without it does not resume the picks there.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG016Fastjp, null, WithinFree(() => TakeBack(Exit.ShowResult))),
        new(null, CollectG016WheelGame, GameWheel, ResumeTreasury),
        new(GameWheel, null, null, Hub.mapCoinCollect.Begin),
        new(GamePick, null, null, ResumePicks),
        new(null, CollectG016PickGame, GamePick, ResumePicks),
        FreeGamesUnderWay with { Go = ResumeWithBrokenCats },
        FreeTotal with { Current = GameFree, Go = ResumeWithBrokenCats },
        new(GameBase, null, GamePick, ResumePicks, () => Data.extraInfo.PickInfo is not null),
    ];

    /// <summary>What the cats of the saved free spin have paid; the reels do not show it yet.</summary>
    private decimal CatCoins => HasSpunFree ? Data.EachCatCoins * CountOn(FreeCount.ReelScreenTable, Cat) : 0;

    private new G016_GameData Data => Hub.gameData;

    private G016_SoundSystem Sounds => Hub.soundSys;

    private G016_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private FastReel Fast => Hub.fastReel;

    /// <summary>
    /// Skips the two faces above the window and looks at the next three of each screen. Ids 1, 0,
    /// 1, 0, 1, 1 leave 1, 0, 1, which counts as two cats. A null table gives 0.
    /// </summary>
    public static int CountOn(Gs.ReelScreenTable? table, int id) =>
        table?.Screens.Sum(screen => screen.Symbols.Skip(I_REEL_WIN_FACE_POS_0).Take(Rows).Count(symbol => symbol.Id == id)) ?? 0;

    /// <summary>
    /// Writes an empty text in the other cases, so that a face does not keep a number it showed
    /// before.
    /// </summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        face.m_txtShowString!.Text = symbol.Id == Coin && !Hub.bInFreeGame ? Hub.CheckCoinNumShow(symbol) : "";

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneSingleton<G016_SlotMainGame>.Enter(this);
    }

    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        // With free games won but not yet spun, the fast reel already gets their tape while its
        // face stays that of the base game.
        Fast.SetFastJpReelTape(HasSpunFree || IsFreeNext);
        Fast.SetFastJpReelFace(HasSpunFree);
    }

    /// <summary>Once suspense begins, each later reel is held too; the sixth only when it matters.</summary>
    protected override int FocusBegins(int reel)
    {
        // The sixth reel has no successor, so the chain of suspense ends here with -1.
        if (reel == MainReels)
        {
            Hub.reelMgr.m_iNextChangeSymbolCount = Hub.iFlashFocusTimes;
            Sounds.Play(Sound.G016_SE_JackpotReel);
            Fast.Lights.FocusFrame.Active = true;
            return -1;
        }

        Wins.ActiveFocusFrame(reel);
        bool matters = Fast.HasJackpot || GetFastJP_Multiple() > 1 || Hub.gameNetwork.bMoreThanFourCoin;
        // After reel 3 the result is 4 in any case; after reel 4 it is 5 only if the sixth reel
        // matters, otherwise -1.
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
        // First reel of the range that is searched for a special symbol. Unhurried, each reel
        // looks only at itself. After a stop click, reels 0 to 3 start at 5, past their own index,
        // and find nothing; reel 4 then answers for everything from iStopFinishReel on.
        int first = !bStopClicked ? reel : reel == MainReels - 1 ? Reels.iStopFinishReel : MainReels;
        bool isSpecial = WinSymbols.Shows((first, reel), Hub.bInFreeGame ? Cat : Coin);
        if (isSpecial)
        {
            // Adding the reel index relies on the enum's order: reel 2 gives 24 + 2, which is
            // G016_SE_ScatterStop_Reel2.
            Sounds.Play(Hub.bInFreeGame ? Sound.G016_SE_S1Stop : Sound.G016_SE_ScatterStop + reel);
        }

        // A coin's sound replaces the ordinary stop, whereas a cat's sound is played along with
        // it.
        if (!isSpecial || Hub.bInFreeGame)
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameWheel => LeaveForMap(Hub.mapCoinCollect),
        GamePick => LeaveForMap(Hub.pickGameManager),
        _ => base.LeadTo(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        SetButton(SpinBtnState.Disable);
        if (isMore)
        {
            yield return MusicFades();
            yield break;
        }

        yield return Wait.For(FallSilent());
        SoundAlarm();
        Wins.ShowFreeCoinAni();
        yield return CoinsDance;
    }

    protected override void TakeNextTapes()
    {
        base.TakeNextTapes();
        Fast.SetFastJpReelTape(Data.nextGameType == GameFree);
    }

    private IEnumerator<Wait> LeaveForMap(SlotFeature feature)
    {
        // Disabled before the pause, so that the button cannot start a spin while the wins are
        // still shown.
        SetButton(SpinBtnState.Disable);
        yield return 1;
        ClearWins();
        feature.Begin();
    }

    private void ResumePicks() => Hub.pickGameManager.Begin(Phase.Play);

    private void ResumeTreasury() => Hub.mapCoinCollect.Begin(Phase.Collect);

    private void ResumeWithBrokenCats()
    {
        ResumeFree();
        // Swaps the pictures directly, without the opening and shaking that BreakCat plays.
        Wins.CellsWith(Cat).ForEach(cat => Wins.ShowBroken(cat.Face, cat.Place));
    }
}
