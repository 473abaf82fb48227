using Music = Kavora.Games.G017.G017_SoundSystem.Music;
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>Leads over the map into a building, through its floors and out again.</summary>
public sealed class G017_PickBonusGame(Node node, G017_PickBonusGameManager board, G017_GameManager hub) : SlotFeature(node)
{
    public override bool IsAtAverage => true;

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(hub.mapManager.WaitPointMove());
        yield return Wait.For(hub.panelManager.ShowPickBonusGameStart(G017_PickBonusGameManager.Floors));
        board.ShowBuilding();

        // The tune has faded, and begins anew when the round goes on.
        hub.ReelMusic.Stop();
        yield return Wait.For(hub.Stage.PassageTo(SlotStage.Pick).Play(() =>
        {
            hub.mapManager.SetShown(false);
            hub.collectBar.Restart();
            Restore();
        }));
    }

    protected override void Restore()
    {
        hub.soundSystem.KeepPlaying(Music.G017_BGM_PickBonus);
        board.ShowPickBonusGameBG();
    }

    /// <summary>Plays the floors. The map, which has been behind them unless the player was cut off, is heard closing.</summary>
    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.For(board.Play());
        if (!hub.bIsRecover)
        {
            hub.Delay(.6f, () => hub.soundSystem.Play(Sound.G017_SE_MapClose));
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        hub.soundSystem.Stop(Music.G017_BGM_PickBonus);
        yield return Wait.For(hub.panelManager.ShowPickBonusGameCoinCollect(hub.gameData.decCollectGameWin));
        yield return Wait.For(hub.Stage.PassageTo(SlotStage.Pick).Play(hub.Stage.GoBack));
    }
}
