using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A machine with a map whose features all have reels of their own. Scatters on its three middle reels win the free games.</summary>
public abstract class OwnReelsMainGame(Node node) : RoadMainGame(node)
{
    private const int Scatter = 0;
    private const int FocusReel = 3;

    protected ReelSuspense Suspense { get; init; } = null!;

    protected abstract OwnReelsFreeGame FreeGame { get; }

    protected abstract override AudioSourceCtrl Music { get; }

    private SlotWinSymbols Wins => (SlotWinSymbols)Hub.winSymbolSystemBase;

    /// <summary>The fourth reel is held back when the two before it show a scatter.</summary>
    public void SetFocus(Gs.APISpinResponse response)
    {
        bool mayComplete = response.CurrGame == Gs.EnumGameType.GameBase && HasScatter(1) && HasScatter(2);
        Reels.m_iFocusReel = mayComplete ? FocusReel : -1;

        bool HasScatter(int reel) => Wins.Visible(response.CurrReelScreenTable.Screens[reel]).Any(symbol => symbol.Id == Scatter);
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    /// <summary>Shows and sounds what has landed on a reel.</summary>
    protected abstract void Land(int reel);

    public override void PlayMusic() => Hub.Sounds.BringIn(Music);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game == Gs.EnumGameType.GameBase;

    protected override void TakeNextTapes()
    {
        if (RunsOnMainReels(Data.nextGameType))
        {
            base.TakeNextTapes();
        }
    }

    protected override int FocusBegins(int reel)
    {
        Suspense.Begin(reel);
        return -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Suspense.End(reel);
        Land(reel);
    }

    protected override IEnumerator<Wait> AddFreeSpins() => FreeGame.ShowFreeExtra();

    protected override IEnumerator<Wait> StartFree() => Announce(symbol => symbol == Scatter, .5f, 3, FreeGame.Begin);

    /// <summary>The symbols that have won a feature dance for some seconds, after a pause; then it begins.</summary>
    protected IEnumerator<Wait> Announce(Func<int, bool> symbols, float pause, float seconds, Action begin)
    {
        var music = Music;
        ClearWins();
        Hub.Sounds.FadeOut(music);
        yield return Seconds(pause);
        Wins.Cheer(symbols);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(seconds);
        music.Stop();
        begin();
    }
}
