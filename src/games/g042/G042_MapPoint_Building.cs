namespace Kavora.Games.G042;

/// <summary>A building of the map, with the board of its boosters until its super free games are played.</summary>
public sealed class G042_MapPoint_Building : IMapPointBase
{
    public bool bIsFinish;

    private readonly Node _house;
    private readonly Node _light;
    private readonly Node gobj_Complete;
    private readonly Node gobj_BG_Group;

    internal G042_MapPoint_Building(Node node, SlotTheme theme, string picture, int boosters) : base(node)
    {
        _light = node.Box("light", 0, -50, 0, 0);
        EffectKit.WinBeams(_light, 0, 0, 460, .8f);
        EffectKit.Confetti(_light, -100, -100, 200, 200);
        _house = node.Picture(theme.Own(picture), -92, -140, 184).Node;
        gobj_Complete = BadgeKit.Check(node, 30, -14, 64).Node;
        float width = Math.Max(200, 60 * boosters + 24);
        gobj_BG_Group = RowKit.Dark(node, -width / 2, 54, width, 112);
        Boosters = new BoosterRow(gobj_BG_Group.Box("boosters", width / 2, 24, 0, 0), theme, 56) { Slots = boosters };
    }

    public BoosterRow Boosters { get; }

    public override void ShowAnimation()
    {
        _light.Active = true;
        _house.Bump();
    }

    public void ShowCompleteEffect()
    {
        SetFinish();
        ShowAnimation();
        gobj_Complete.Bump(2.4f);
    }

    public override void SetInit() => Set(false);

    public override void SetFinish() => Set(true);

    private void Set(bool isFinished)
    {
        gobj_Complete.Active = bIsFinish = isFinished;
        gobj_BG_Group.Active = !isFinished;
        _light.Active = false;
        Boosters.Show(null, 0);
    }
}
