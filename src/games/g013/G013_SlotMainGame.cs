/*
 * Steers the base game through the callbacks of FeatureMainGame. While reels turn and rest, it
 * runs the suspense frames and picks the stop sounds; afterwards BeforeWins pays out bubbles and
 * jackpots, and ShowTrigger or LeaveForPicks leads into a feature. WaysBack, TakeRecord and
 * ShowSavedRound take up a saved round instead. The parts it directs are all reached through Hub,
 * which the constructor sets before it builds them.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>The base game: spins below rising bubbles, the way into features and back.</summary>
public sealed partial class G013_SlotMainGame : FeatureMainGame
{
    public const int FreeCoin = 0;
    public const int PickCoin = 1;
    public const int BubbleSymbol = 8;
    public const int MainReels = 5;
    /// <summary>
    /// The win system finds a cell's label at reel * VisibleRows + row, so reel 2, row 3 has label
    /// 11.
    /// </summary>
    public const int VisibleRows = 4;

    private const float ForecastTime = 2.3f;
    private const float CoinsDance = 2.5f;

    /// <summary>Symbols that are heard when a reel rests; the first of them that it shows counts.</summary>
    private static readonly (int Symbol, Sound Sound)[] StopSounds =
        [(FreeCoin, Sound.G013_SE_ScatterStop), (PickCoin, Sound.G013_SE_C2Stop), (BubbleSymbol, Sound.G013_SE_S7Stop)];

    private readonly G013_SlotFreeGame _freeGame;
    private readonly G013_SuperFreeGame _superFreeGame;

    protected override G013_GameManager Hub { get; }

    protected override FreeGame FreeGames => IsFreeSuper ? _superFreeGame : _freeGame;

    /// <summary>
    /// When the next game is the base game and the picks wait to be collected, their win is not yet
    /// in the total and is added here.
    /// </summary>
    protected override decimal WonSoFar =>
        Data.decTotalWinNum + (Data is { nextGameType: GameBase, collectGameType: CollectG013WrapGame } ? Data.decCollectGameWin : 0);

    /// <summary>
    /// Saved picks go on at Play only if some are left. Play waits for a last pick to be shown, so
    /// a finished bonus has to start at Collect.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameBase, CollectG013WrapGame, null, () => PickBonus.Begin(HasPicksLeft ? Phase.Play : Phase.Collect)),
        new(GameWrap, null, null, PickBonus.Begin),
        NewFreeGames,
        FreeGamesUnderWay,
        FreeTotal,
    ];

    private G013_SoundSystem Sounds => Hub.soundSystem;

    private G013_PickBubbleGameManager PickBonus => Hub.pickBubbleGameManager;

    private G013_BubbleManager Bubbles => Hub.bubbleManager;

    private G013_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private G013_CollectBar Meter => Hub.collectBar;

    private new G013_GameData Data => Hub.gameData;

    /// <summary>
    /// CurrRound is the number of picks made: 3 of 5 gives true, 5 of 5 or an empty list false.
    /// </summary>
    private bool HasPicksLeft => Data.Picks.CurrRound < Data.Picks.Coins.Count;

    protected override void ReelsStopped() => Bubbles.ShowImmediatelyBubble();

    /// <summary>A new level may have changed the bets, and with them what the bubbles are worth.</summary>
    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        if (Data.nowPlayerLevel != PlayerData.Instance.LvNum)
        {
            Data.nowPlayerLevel = PlayerData.Instance.LvNum;
            Bubbles.UpdateBubbleText();
        }
    }

    /// <summary>The mermaid knows that free games come; no reel lands before she has told.</summary>
    public void ShowWinForecast()
    {
        // Music stays at half volume until the 2.3 s of LandAfter are over and its callback raises
        // it again.
        FadeMusicTo(.5f);
        Sounds.Play(Sound.G013_SE_CallFG);
        Wins.ShowWinForecast();
        LandAfter(ForecastTime, () => FadeMusicTo(1));
    }

    /// <summary>The bubbles of another bet rise into their places.</summary>
    protected override void FollowBet()
    {
        base.FollowBet();
        if (Data.nowBetLevel != Bar.m_iBetRangeUse)
        {
            Wins.WinSymbolInit();
            Bubbles.InitBubble();
            Bubbles.ProduceBubble(GameBase);
            Bubbles.ShowMoveBubble(G013_BubbleManager.BET_BUBBLE_MOVE_TIME);
        }
    }

    /// <summary>Picks under way are named as a collect, though their win is told only after the last.</summary>
    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        if (HasPicksLeft)
        {
            // The first entry of WaysBack asks for this type, so without it a bonus broken off
            // between picks would not match there.
            Data.collectGameType = round.CollectGame;
        }
    }

    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        // Noted now, so that the next collect does not take the saved level for a new one.
        Data.nowPlayerLevel = PlayerData.Instance.LvNum;
        Bubbles.ReadBubbleData(Data.currentGameType);
        Bubbles.Restore(GameBase);
    }

    protected override int FocusBegins(int reel)
    {
        Wins.ShowFocusFrame(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Wins.CloseFocusFrame(reel);
        // ShowFocusFrame reads these flags for each reel it frames, so they may only fall with the
        // last reel, index 4.
        if (reel == MainReels - 1)
        {
            Wins.bFocusFrame = Wins.bFocusFrameCoin = false;
        }
    }

    protected override void ReelStopOverCB(int reel)
    {
        // One that still swung when the player stopped the others is no part of their landing.
        if (bStopClicked && reel < Reels.iStopFinishReel)
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
            return;
        }

        // Super free games lead to no picks.
        var special = Array.FindAll(StopSounds, stop => stop.Symbol != PickCoin || !Hub.bInSuperFreeGame);
        Wins.ShowStopSymbols(reel, [.. special.Select(stop => stop.Symbol)]);
        foreach (var (symbol, sound) in special)
        {
            // A reel that shows a free coin and a bubble symbol plays only the scatter sound,
            // though both were passed to ShowStopSymbols. In super free games a lone pick coin
            // gets the common stop sound.
            if (Wins.Shows(HeardWith(reel), symbol))
            {
                Sounds.Play(sound);
                return;
            }
        }

        Play(SlotCommonAudioSource.SE_Slot_ReelStop);
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        yield return Wait.For(base.BeforeWins());
        // A negative result means that no jackpot was hit; from 0 up it is the jackpot's index.
        if (Bubbles.ShowBubbleWin() is >= 0 and var jackpot)
        {
            yield return Hub.CallJackpot(jackpot);
            Wins.HideJackpotPrize();
        }
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature == GameWrap ? LeaveForPicks() : base.LeadTo(feature);

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (IsFreeSuper && !isMore)
        {
            yield return 1;
        }

        yield return Wait.For(Alarm(FreeCoin));
        // More games won during free games get only the alarm and a pause; leaving here keeps
        // their coins out of the meter.
        if (isMore)
        {
            yield return IsFreeSuper ? 2 : CoinsDance;
            yield break;
        }

        if (!Meter.IsLocked)
        {
            Meter.ShowCollectCoinBarCoin(Wins.CellsOf(FreeCoin).Select(Wins.MiddleOf));
        }

        // The meter's coin animation is off just for the 2.5 s in which the coins dance.
        Meter.CloseCoinAnimator();
        yield return CoinsDance;
        Meter.OpenCoinAnimator();
    }

    private IEnumerator<Wait> LeaveForPicks()
    {
        yield return 1;
        yield return Wait.For(Alarm(PickCoin));
        yield return CoinsDance;
        PickBonus.Begin();
    }

    private IEnumerator<Wait> Alarm(int coin)
    {
        // Read before ClearWins, so that cells darkened by wins go dark again at once. Cheer
        // darkens them too, but only after the music has faded, and they would lie bright until
        // then.
        bool isDark = Wins.IsDark;
        ClearWins();
        if (isDark)
        {
            Wins.Dark_BlackOut();
        }

        yield return MusicFades();
        SoundAlarm();
        Wins.Cheer(symbol => symbol == coin);
    }
}
