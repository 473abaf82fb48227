using static Kavora.Games.G012.G012_MainUICtrl;

namespace Kavora.Games.G012;

/// <summary>The free games. They were chosen, so no board begins them.</summary>
public sealed class G012_FreeGame(Node node, G012_GameManager hub) : FreeGame(node, more: hub.uiCtrl.freeExtraBoard, total: hub.uiCtrl.freeCollectionBoard)
{
    private const float CoveredAfter = 1.5f;

    public override AudioSourceCtrl Music => hub.soundSys.Entry(G012_SoundSystem.Music.FreeGame);

    protected override float ReturnTime => 0;

    protected override IEnumerator<Wait> ShowFreeStart() => GameWait.Nothing();

    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        hub.uiCtrl.freeGameTransition.Play();
        hub.soundSys.Play(G012_SoundSystem.Sound.FGTransition);
        yield return Seconds(CoveredAfter);
        change();
        yield return Wait.While(() => hub.uiCtrl.freeGameTransition.Node.Active);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.uiCtrl.ShowSelectionView(false, 0);
        hub.uiCtrl.SwiftBG(GameType.freeGame);
    }

    protected override void LeaveStage()
    {
        Bar.SetFreePanelClose();
        hub.uiCtrl.SwiftBG(GameType.baseGame);
    }

    protected override IEnumerator<Wait> Open() => GameWait.Nothing();
}
