/*
 * Draws one building of the map and keeps it in one of two states. SetInit and SetFinish both go
 * through Set, which shows either the row of boosters or the badge, and which puts the light out
 * in both cases. ShowCompleteEffect sets the finished state and then plays the effect on top of
 * it.
 */
namespace Kavora.Games.G042;

/// <summary>A building of the map, with the board of its boosters until its super free games are played.</summary>
public sealed class G042_MapPoint_Building : IMapPointBase
{
    public bool bIsFinish;

    private readonly Node _house;
    private readonly Node _light;
    private readonly Node _gobjComplete;
    private readonly Node _gobjBGGroup;

    internal G042_MapPoint_Building(Node node, SlotTheme theme, string picture, int boosters) : base(node)
    {
        _light = node.Box("light", 0, -50, 0, 0);
        EffectKit.WinBeams(_light, 0, 0, 460, .8f);
        EffectKit.Confetti(_light, -100, -100, 200, 200);
        _house = node.Picture(theme.Own(picture), -92, -140, 184).Node;
        _gobjComplete = BadgeKit.Check(node, 30, -14, 64).Node;
        // Each booster takes 60 units and the margin 24, but the row is at least 200 wide: two
        // boosters would need 144 and get 200, four get 264.
        float width = Math.Max(200, 60 * boosters + 24);
        _gobjBGGroup = RowKit.Dark(node, -width / 2, 54, width, 112);
        Signs = [_gobjBGGroup];
        Boosters = new BoosterRow(_gobjBGGroup.Box("boosters", width / 2, 24, 0, 0), theme, 56) { Slots = boosters };
    }

    public BoosterRow Boosters { get; }

    public override void ShowAnimation()
    {
        _light.Active = true;
        _house.Bump();
    }

    public void ShowCompleteEffect()
    {
        // Must come before ShowAnimation, because Set turns off the light that the animation turns
        // on.
        SetFinish();
        ShowAnimation();
        _gobjComplete.Bump(2.4f);
    }

    public override void SetInit() => Set(false);

    public override void SetFinish() => Set(true);

    private void Set(bool isFinished)
    {
        _gobjComplete.Active = bIsFinish = isFinished;
        _gobjBGGroup.Active = !isFinished;
        _light.Active = false;
        Boosters.Show(null, 0);
    }
}
