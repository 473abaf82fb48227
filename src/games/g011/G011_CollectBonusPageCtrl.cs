/*
 * Builds the eight houses of a page once and passes page-wide changes on to each of them.
 * SetPageLock or SetPageInfo sets the heading and the state of the houses, and SetPageNeedPoint
 * their price. PageCheckFootMarkNum comes last, since each house judges the points by its state
 * and price. A press on a house goes straight to the buy callback given to the constructor.
 */
using System.Numerics;
using static Pb.GsProtocol.G011HousePageInfo.Types;

namespace Kavora.Games.G011;

/// <summary>A page of houses of one kind, under a line that tells what it leads to.</summary>
public sealed class G011_CollectBonusPageCtrl : Component
{
    private const int Houses = 8;
    private const float Width = G011_CollectBonusItemCtrl.Width;
    private const float Height = G011_CollectBonusItemCtrl.Height;

    /// <summary>
    /// Endings added to the page's house picture, one for each house; like Plots, this needs as
    /// many entries as Houses.
    /// </summary>
    private static readonly string[] Roofs = ["", "-b", "-c", "", "-c", "", "-b", "-c"];

    /// <summary>How far each house stands from the straight row, along the lanes of the picture.</summary>
    private static readonly Vector2[] Plots = [new(0, 6), new(-6, -5), new(6, 4), new(0, -6), new(4, -4), new(0, 5), new(-6, -5), new(2, 5)];

    public readonly List<G011_CollectBonusItemCtrl> listItemCtrl = [];

    private readonly Label _heading;
    private readonly VillagePage _page;

    internal G011_CollectBonusPageCtrl(Node node, SlotTheme theme, VillagePage page, Action<int> buy)
        : base(node)
    {
        _page = page;
        var land = node.Picture(theme.Own("green"), 0, 0).Node.Fill();
        land.OnForm(upright => land.Get<Image>()!.Picture = World.Art[theme.Own((upright ? "green-up" : "green") + page.Dye)]);
        node.Picture(theme.Own(page.Landmark), 0, 0, 96).Node.Stands(new Place(455, 140, 96, 112), new Place(281, 164, 96, 112));
        var board = BarKit.Field(node, 0, 0, 1, 1).Stands(new Place(171, 50, 660, 46), new Place(29, 50, 600, 72));
        _heading = board.Paragraph("", 0, 0, 1, 1, Looks.Row with { Face = Face.Gold }, Align.Middle);
        _heading.AlignY = AlignY.Middle;
        _heading.Node.Fill();
        foreach (int i in Enumerable.Range(0, Houses))
        {
            var (x, y) = (Plots[i].X, Plots[i].Y);
            // The first place sets four houses in a row, the second two. House index 5 stands in
            // column 1, row 1 at 49 + 228 + 0 = 277 and 107 + 196 + 5 = 308, or in column 1, row 2
            // at 345 and 530.
            var house = node.Box(FormattableString.Invariant($"{page.Key}-{i + 1}"), 0, 0, Width, Height)
                .Stands(new Place(49 + i % 4 * 228 + x, 107 + i / 4 * 196 + y, Width, Height), new Place(93 + i % 2 * 252 + x, 133 + i / 2 * 196 + y, Width, Height));
            // The callback gets numbers from 1 to 8, while the list counts from 0. Each turn of
            // the loop has its own i, so each house reports its own number.
            listItemCtrl.Add(new G011_CollectBonusItemCtrl(house, theme, page.House + Roofs[i], () => buy(i + 1)));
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
        // Pairs by order and stops at the shorter side: with fewer than eight entries the
        // remaining houses keep the state they had, and surplus entries are passed over.
        foreach (var (house, info) in listItemCtrl.Zip(houses))
        {
            house.SetHouseInfo(info, false);
        }
    }

    /// <summary>
    /// One price holds for the whole page.
    /// </summary>
    public void SetPageNeedPoint(int iNeedPoint) => listItemCtrl.ForEach(house => house.SetNeedPoint(iNeedPoint));

    public void PageCheckFootMarkNum(int iCurrentMarkNum) => listItemCtrl.ForEach(house => house.CheckFootMarkNum(iCurrentMarkNum));
}
