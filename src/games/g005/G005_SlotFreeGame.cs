using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The free games. Clouds cover the screen while it changes.</summary>
public sealed class G005_SlotFreeGame(Node node, G005_GameManager hub)
    : FreeGame(node, hub.panelManager.FreeStart, hub.panelManager.FreeExtra, hub.panelManager.FreeCollect)
{
    private const float Covers = 1.5f;

    public static G005_SlotFreeGame Instance => SceneSingleton<G005_SlotFreeGame>.Instance;

    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G005_SoundSystem.Music.G005_BGM_FreeGames);

    protected override bool PlaysUnderTotal => true;

    protected override void OnCreated() => SceneSingleton<G005_SlotFreeGame>.Enter(this);

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        hub.soundSystem.Keep(Music);
        return base.ShowFreeStart();
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => hub.panelManager.CollectTotal(TotalBoard, win);

    protected override Wait Cover()
    {
        hub.goFreeGameTrans.Active = true;
        Delay(Covers + ReturnTime, () => hub.goFreeGameTrans.Active = false);
        hub.soundSystem.Play(Sound.G005_SE_FreeGamesCutscene);
        return Covers;
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.spRenderBG.Picture = hub.spriteStore.listBG[1];
    }

    protected override IEnumerator<Wait> Open()
    {
        yield return 1;
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        hub.spRenderBG.Picture = hub.spriteStore.listBG[0];
    }
}
