using static Pb.GsProtocol.G011HousePageInfo.Types;

namespace Kavora.Games.G011;

/// <summary>A page of houses of one kind, under a line that tells what it leads to.</summary>
public sealed class G011_CollectBonusPageCtrl : Component
{
    private const int Houses = 8;
    private const float Width = G011_CollectBonusItemCtrl.Width;
    private const float Height = G011_CollectBonusItemCtrl.Height;

    public readonly List<G011_CollectBonusItemCtrl> listItemCtrl = [];

    private readonly Label _heading;
    private readonly VillagePage _page;

    internal G011_CollectBonusPageCtrl(Node node, SlotTheme theme, VillagePage page, Action<int> buy)
        : base(node)
    {
        _page = page;
        _heading = node.Paragraph("", 0, 0, 1, 1, Looks.Row with { Face = Face.Gold }, Align.Middle);
        _heading.AlignY = AlignY.Middle;
        _heading.Node.Stands(new Place(10, 0, 900, 44), new Place(10, 0, 596, 70));
        foreach (int i in Enumerable.Range(0, Houses))
        {
            var house = node.Box(FormattableString.Invariant($"{page.Key}-{i + 1}"), 0, 0, Width, Height)
                .Stands(new Place(8 + i % 4 * 228, 48 + i / 4 * 196, Width, Height), new Place(72 + i % 2 * 252, 74 + i / 2 * 196, Width, Height));
            listItemCtrl.Add(new G011_CollectBonusItemCtrl(house, theme, page.House, () => buy(i + 1)));
        }
    }

    public void SetPageLock()
    {
        _heading.Text = Wording.Of("g011_page_locked", _page.Name);
        listItemCtrl.ForEach(house => house.SetHouseLock());
    }

    public void SetPageInfo(IEnumerable<HouseInfo> houses)
    {
        _heading.Text = Wording.Of("g011_page_open", _page.Name);
        foreach (var (house, info) in listItemCtrl.Zip(houses))
        {
            house.SetHouseInfo(info, false);
        }
    }

    public void SetPageNeedPoint(int iNeedPoint) => listItemCtrl.ForEach(house => house.SetNeedPoint(iNeedPoint));

    public void PageCheckFootMarkNum(int iCurrentMarkNum) => listItemCtrl.ForEach(house => house.CheckFootMarkNum(iCurrentMarkNum));
}
