using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>How the reels land: each is held as long as coins link those before it, and the last one also after a tower on the first.</summary>
public sealed partial class G017_SlotMainGame
{
    /// <summary>Hidden rows above the window, in each result.</summary>
    private const int RowsAbove = 2;

    private const int LastReel = MainReels - 1;
    private const int FocusTimes = 22;

    /// <summary>Music below this part of its own volume has made room for a held reel.</summary>
    private const float LowPart = .6f;

    /// <summary>How many reels from the left land with a coin.</summary>
    private int LinkedReels => Enumerable.Range(0, MainReels).TakeWhile(reel => Shows(reel, IsCoin)).Count();

    public static bool IsCoin(int symbol) => symbol is Cog or Shield;

    /// <summary>The next reel that is held in suspense, or -1.</summary>
    public int HeldAfter(int reel) => reel == LastReel ? -1 : reel < LinkedReels ? reel + 1 : Shows(0, IsTower) ? LastReel : -1;

    protected override int FocusBegins(int reel)
    {
        if (reel <= LinkedReels)
        {
            Wins.ShowFocus(reel);
        }

        return HeldAfter(reel);
    }

    protected override void ReelWaitStopCB(int reel)
    {
        bool wasHeld = Wins.EndFocus(reel);
        FollowTower(reel);
        if (HeardWith(reel) is var (first, last) && first <= last)
        {
            SoundLanding([.. Enumerable.Range(first, last - first + 1)], wasHeld);
        }
    }

    protected override void ReelStopOverCB(int reel)
    {
        if (reel is 0 or LastReel)
        {
            Wins.BonusStopReelAni(reel);
        }

        if (reel > 0 && reel < LinkedReels)
        {
            // The coin of the first reel links nothing before that of the second.
            Wins.LinkCoins(reel == 1 ? 0 : reel, reel);
        }

        if (reel == LastReel && Wins.BonusFireFrame.Active)
        {
            Wins.BonusFireFrame.Active = Wins.BonusFocusFrame.Active = false;
            FadeMusicTo(1);
        }
        else if (LinkedReels is > 0 and var linked && reel >= linked - 1 && Music.Source.Volume < LowPart * Music.fAudioVolumeOri)
        {
            // The reel that is held now breaks the chain, and the music is back before it lands.
            FadeMusicTo(1);
        }
    }

    private static bool IsTower(int symbol) => symbol == Tower;

    private bool Shows(int reel, Func<int, bool> symbol) =>
        Reels.At(reel).m_vecReelResultSymbol?.Skip(RowsAbove).Take(Rows).Any(shown => symbol(shown.Id)) == true;

    private void FollowTower(int reel)
    {
        if (reel == 0)
        {
            Wins.BonusFireFrame.Active = Shows(0, IsTower);
        }
        else if (reel == LastReel - 1 && Wins.BonusFireFrame.Active)
        {
            Wins.BonusFocusFrame.Active = true;
            Sounds.Play(Sound.G017_LSE_JackpotGames_RandyHand);
            FadeMusicTo(Cues.UnderSuspense!.Value.Level);
        }
    }

    private void SoundLanding(List<int> reels, bool wasHeld)
    {
        if (reels.Exists(reel => Shows(reel, symbol => !IsTower(symbol) && !(wasHeld && IsCoin(symbol)))))
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }

        if (reels.Exists(reel => Shows(reel, IsTower)))
        {
            Sounds.Play(Sound.G017_SE_ScatterStop);
        }

        if (wasHeld && reels.Exists(reel => Shows(reel, IsCoin)))
        {
            Sounds.Play(Sound.G017_SE_SymbolStop);
        }
    }
}
