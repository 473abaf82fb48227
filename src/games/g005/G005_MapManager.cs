using System.Numerics;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The painted map: it slides in, unrolls, and leads over ingots with the classic machine to buildings with super free games.</summary>
public sealed partial class G005_MapManager(Node on, SlotStage stage, G005_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    private const float JadeRests = 5;

    public float fMapReelBotPosY_Open;
    public float fMapReelBotPosY_Close;
    public float fMapBgPosY_Open;
    public float fMapBgPosY_Close;

    /// <summary>The rod and the back of the painting.</summary>
    [Scene] public EasingMove emMapReelBot = null!;
    [Scene] public EasingMove emMapBG = null!;

    /// <summary>The jade on the map's button swings now and then.</summary>
    [Scene] public EasingTimer etJadeAniLoopWait = null!;
    [Scene] public AnimatorCtrl anicJade = null!;

    public override void ShowMap(Action? act) => base.ShowMap(() => Unroll(true, act));

    public override void HideMap(Action? act)
    {
        emMapScrollView.actFinishCB = null;
        bMapShowing = false;
        Unroll(false, () => base.HideMap(act));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        etJadeAniLoopWait.SetInformationWithCallback(JadeRests, true, true, () => anicJade.Play("swing", 0, 0));
    }

    protected override void StandOn(int step)
    {
        base.StandOn(step);
        (vecMapPointBase.ElementAtOrDefault(step - 1) as G005_MapPoint_Ingot)?.SetCurrent();
    }

    private static MapStyle StyleOf(G005_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G005_SE_MapOpen), sounds.Entry(Sound.G005_SE_MapMove), sounds.Entry(Sound.G005_SE_MapFeaturePoint)) { Stays = 2 };

    private void Unroll(bool opens, Action? then)
    {
        Move(emMapBG, opens ? fMapBgPosY_Open : fMapBgPosY_Close, null);
        Move(emMapReelBot, opens ? fMapReelBotPosY_Open : fMapReelBotPosY_Close, then);
    }

    private void Move(EasingMove piece, float to, Action? then) =>
        piece.SetInformationWithCallback(0, fMoveTime, new Vector3(piece.Node.LocalPosition, 0), new Vector3(0, to, 0), true, false, then);
}
