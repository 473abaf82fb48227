using System.Numerics;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The painted map: it slides in, unrolls, and leads over ingots with the classic machine to buildings with super free games.</summary>
public sealed partial class G005_MapManager(Node on, SlotStage stage, G005_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    private const float JadeRests = 5;
    private const float BeforeRollUp = .33f;

    private const float Swollen = 1.1f;

    /// <summary>Seconds that the painting takes to unroll once it is there.</summary>
    private const float RollTime = .3f;

    public float fMapReelBotPosY_Open;
    public float fMapReelBotPosY_Close;
    public float fMapBgPosY_Open;
    public float fMapBgPosY_Close;

    /// <summary>The rod and the back of the painting.</summary>
    [Scene] public EasingMove emMapReelBot = null!;
    [Scene] public EasingMove emMapBG = null!;

    [Scene] public EasingScale esBackGame = null!;
    [Scene] public EasingTimer etWait = null!;

    /// <summary>The jade on the map's button swings now and then.</summary>
    [Scene] public EasingTimer etJadeAniLoopWait = null!;
    [Scene] public AnimatorCtrl anicJade = null!;

    /// <summary>The back button comes last, and only for a player who looks at the map.</summary>
    public override void ShowMap(Action? act)
    {
        DropNextSteps();
        Close.Node.Scale = Vector2.Zero;
        base.ShowMap(() => Unroll(true, Close.Node.Active ? () => esBackGame.From(0).To(Swollen, fMoveTime / 2).To(1, fMoveTime / 2).OnComplete(act) : act));
    }

    public override void HideMap(Action? act)
    {
        DropNextSteps();
        ComeToLight();
        bMapShowing = false;
        Style.Opens?.Play();
        if (Close.Node.Scale.X > 0)
        {
            esBackGame.From(Close.Node.Scale.X).To(Swollen, fMoveTime / 2).To(0, fMoveTime / 2);
        }

        etWait.After(BeforeRollUp, () => Unroll(false, () => SlideAway(act)));
    }

    public override IEnumerator<Wait> WalkToPoint() => Visit(comesAfter: 0, walksAfter: .5f + RollTime, walks: .8f, stays: 2);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        etJadeAniLoopWait.Every(JadeRests, () => anicJade.Play("swing", 0, 0));
    }

    protected override void StandOn(int step)
    {
        base.StandOn(step);
        (vecMapPointBase.ElementAtOrDefault(step - 1) as G005_MapPoint_Ingot)?.SetCurrent();
    }

    /// <summary>The point that the player leaves shines no more.</summary>
    protected override Wait Walk(float seconds, int hops = 2, float height = 30, bool isFollowed = true)
    {
        vecMapPointBase.ElementAtOrDefault(MarkerPoint - 1)?.SetFinish();
        return base.Walk(seconds, hops, height, isFollowed);
    }

    private static MapStyle StyleOf(G005_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G005_SE_MapOpen), sounds.Entry(Sound.G005_SE_MapMove), sounds.Entry(Sound.G005_SE_MapFeaturePoint))
        {
            HasFirstWay = false,
            StaysFull = true,
        };

    /// <summary>The map may be called back while it is on its way.</summary>
    private void DropNextSteps()
    {
        emMapScrollView.actFinishCB = emMapReelBot.actFinishCB = null;
        etWait.Cancel();
    }

    private void Unroll(bool opens, Action? then)
    {
        Move(emMapBG, opens ? fMapBgPosY_Open : fMapBgPosY_Close, null);
        Move(emMapReelBot, opens ? fMapReelBotPosY_Open : fMapReelBotPosY_Close, then);
    }

    private void Move(EasingMove piece, float to, Action? then) =>
        piece.From(piece.Node.LocalPosition).To(new(0, to), fMoveTime).OnComplete(then);
}
