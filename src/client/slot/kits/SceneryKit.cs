namespace Kavora.Client;

/// <summary>What lies behind a machine. A feature changes the sky alone.</summary>
public static class SceneryKit
{
    /// <summary>Sky, far and near; the answer is the sky.</summary>
    public static Image Scenery(Node screen, SlotTheme theme, int rows)
    {
        float top = new ReelForm(5, rows, false, true).Top;
        var group = new Node(screen, "scenery").Fill();
        var whole = new Place(0, 0, 1280, 720);
        var ground = theme.Colour("reelEnds", 0x140B3A);
        var sky = group.Picture(theme.Own("sky"), 0, 0);
        sky.Node.Stands(whole, new Place(-178, 0, 1075, 605));
        var stage = new Place(-50, top - 414, 820, 461);
        group.Picture(theme.Own("far"), 0, 0).Node.Stands(whole, stage);
        group.Picture(theme.Own("near"), 0, 0).Node.Stands(whole, stage);
        var night = Color.Hex(0x12062E);
        var shade = new Node(group, "shade").At(0, 0, 720, 330);
        _ = new GradientBox(shade.Box("upper", 0, 0, 720, 235), night.Fade(.85f), night.Fade(.75f));
        _ = new GradientBox(shade.Box("lower", 0, 235, 720, 95), night.Fade(.75f), night.Fade(0));
        var floor = new Node(group, "floor").At(0, top, 720, 1280 - top);
        _ = new Image(floor, theme.World.Art.White) { Color = ground };
        group.OnForm(upright => shade.Active = floor.Active = upright);
        return sky;
    }
}
