using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>How the reels land: each is held as long as coins link those before it, and the last one also after a tower on the first.</summary>
public sealed partial class G017_SlotMainGame
{
    private const int LastReel = MainReels - 1;
    private const int FocusTimes = 22;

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
    }

    private static bool IsTower(int symbol) => symbol == Tower;

    private bool Shows(int reel, Func<int, bool> symbol) =>
        Reels.At(reel).m_vecReelResultSymbol?.Skip(iReelWinFacePos_0).Take(Rows).Any(shown => symbol(shown.Id)) == true;

    private void FollowTower(int reel)
    {
        Wins.BonusFireFrame.Active = reel < LastReel && !bStopClicked && Shows(0, IsTower);
        Wins.BonusFocusFrame.Active = reel == LastReel - 1 && Wins.BonusFireFrame.Active;
        if (Wins.BonusFocusFrame.Active)
        {
            Sounds.Play(Sound.G017_LSE_JackpotGames_RandyHand);
        }
        else
        {
            Sounds.Stop(Sound.G017_LSE_JackpotGames_RandyHand);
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
