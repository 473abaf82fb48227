/*
 * Runs a treasury as a feature: Intro sends the request and then waits for the map's walk, and
 * Collect shows the prize with the main tune stopped. Afterwards the meter follows its count
 * again, the tune resumes and the money is added.
 */
using Music = Kavora.Games.G016.G016_SoundSystem.Music;

namespace Kavora.Games.G016;

/// <summary>Opens a treasury of the map. Its prize goes straight to the player's coins.</summary>
public sealed class G016_MapCoinCollect(Node node, G016_GameManager hub) : SlotFeature(node)
{
    private const float CountTime = .5f;

    public override bool IsAtAverage => true;

    protected override IEnumerator<Wait> Intro()
    {
        yield return Send();
        yield return Wait.For(hub.mapManager.FeatureOver());
    }

    protected override IEnumerator<Wait> Collect()
    {
        // Read once before the wait, so the panel and the player's coins get the same amount.
        decimal gCollectNum = Data.decCollectGameWin;
        hub.soundSys.Stop(Music.G016_BGM_Main);
        yield return Wait.For(hub.panelManager.ShowMapCoinCollect(gCollectNum));
        hub.coinCollectBar.FollowCount();
        hub.soundSys.KeepPlaying(Music.G016_BGM_Main);
        hub.barTopGame.AddUserMoneyAnimation(gCollectNum, CountTime);
    }
}
