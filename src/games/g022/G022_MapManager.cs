using System.Numerics;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The way through the magician's town: boxes that open on their coins, and buildings with super free games.</summary>
public sealed class G022_MapManager(Node screen, SlotTheme theme, G022_GameManager hub, SlotMainGame game) : RoadMap(screen, theme, hub, game, G022_GameManager.Rows)
{
    public static readonly string[] Pictures = ["box-closed", "building-1", "building-2", "building-3", "building-4"];

    private readonly Dictionary<int, (Image Picture, Label Coins)> _boxes = [];

    protected override AudioSourceCtrl SlideSound => hub.soundSystem.Entry(Sound.G022_G010_SE_C2Fly);

    protected override AudioSourceCtrl WalkSound => hub.soundSystem.Entry(Sound.G022_G017_SE_Map_MoveToPoint);

    protected override AudioSourceCtrl ArrivalSound => hub.soundSystem.Entry(Sound.G022_G016_SE_Multiplying);

    protected override IMapPointBase AddPoint(int point, Vector2 place)
    {
        var made = base.AddPoint(point, place);
        if (BuildingOn(point) < 0)
        {
            var size = made.Node.SizeDelta;
            _boxes[point] = (made.Node.Child("picture")!.Get<Image>()!, made.Node.Text("", size.X / 2, size.Y + 10, Looks.Amount with { Size = 30 }));
        }

        return made;
    }

    protected override void Reached(int step)
    {
        foreach (var (point, box) in _boxes)
        {
            bool isOpen = point <= step;
            box.Picture.Picture = World.Art[Theme.Own(isOpen ? "box-open" : "box-closed")];
            box.Coins.Text = isOpen && hub.gameData.Map.EndData.CellPayMap.TryGetValue(point, out var pay) ? CoinLabels.Short(ServerNumber.Decimal(pay.Coin)) : "";
        }
    }
}
