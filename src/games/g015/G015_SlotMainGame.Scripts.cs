namespace Kavora.Games.G015;

/// <summary>For scripts: the features, when their tunes begin, whether a reel is held, and the lock of the meter.</summary>
public partial class G015_SlotMainGame
{
    public G015_Special_JpGame special_JpGame => (G015_Special_JpGame)matchGame;

    public G015_SlotFreeAndJPGame FreeAndJP => (G015_SlotFreeAndJPGame)freeGame;

    /// <summary>The twelve coins of the match.</summary>
    public MatchBoard jPButton => matchGame.Board;

    /// <summary>The tune of the base game begins with the next spin. Set, it ends now and begins anew then.</summary>
    public bool BeginBaseGame { get => Hub.BGM_Main_play; set => Hub.BGM_Main_play = value; }

    /// <summary>The tune of the free games begins with the next of them. Set, it ends now and begins anew then.</summary>
    public bool PlayFG_BGM
    {
        get => IsFreeNext && !Hub.soundSystem.IsAudioPlaying(G015_SoundSystem.Music.G015_BGM_FreeGames);
        set
        {
            if (value)
            {
                Hub.soundSystem.Stop(G015_SoundSystem.Music.G015_BGM_FreeGames);
            }
        }
    }

    /// <summary>A reel is still to be held for a further pyramid.</summary>
    public bool PlayFocusFree => !bStopClicked && Reels.m_iFocusReel is var reel && reel >= 0 && reel < Reels.Count;

    /// <summary>Whether the bar would count a win as a large one.</summary>
    /// <param name="win">Of a game that is played at the bet of this moment.</param>
    public bool CheckRedWin(decimal win) => win >= Hub.PlayedBet * Hub.winEffectManager.m_dWinRate_Small;

    /// <summary>Locks or opens the meter as it is at the selected bet.</summary>
    public void CheckCoinHintShowForCurrentBet() => CheckCoinHintShow(Bar.GetCurrentBet(), false, false);

    /// <summary>Locks or opens the meter as it is at a given bet.</summary>
    /// <param name="bFirst">Nothing moves or sounds.</param>
    /// <param name="bRecover">What counts is the feature bet that held when the interrupted round began.</param>
    public void CheckCoinHintShow(decimal decNum, bool bFirst, bool bRecover)
    {
        bool isRecovered = Hub.bIsRecover;
        Hub.bIsRecover = bRecover;
        Hub.collectBar.FollowBet(decNum, bFirst);
        Hub.bIsRecover = isRecovered;
    }
}
