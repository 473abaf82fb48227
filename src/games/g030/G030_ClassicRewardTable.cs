namespace Kavora.Games.G030;

/// <summary>What the rows of a little machine pay. It stands beside the machine, and lights the rows that were hit.</summary>
public sealed class G030_ClassicRewardTable : Component
{
    private const float Width = 326;
    private const float Height = 43;

    /// <summary>The rows of the table, from the jackpot down; rows of different symbols pay for any mix of them.</summary>
    private static readonly int[][] Lines = [[0, 0, 0], [1, 1, 1], [2, 2, 2], [3, 3, 3], [6, 6, 6], [4, 4, 4], [5, 5, 5], [2, 3, 6], [1, 4, 5], [7, 7, 7]];

    public readonly List<Node> listGridWinFx = [];

    private readonly List<Label> _pays = [];

    internal G030_ClassicRewardTable(Node screen, SlotTheme theme)
        : base(new Node(screen, "rewards") { Active = false }.Fill())
    {
        BarKit.Field(Node, 0, 0, Width, Height).Stands(new Place(204, 104, 342, 456), new Place(16, 262, 684, 252));
        foreach (var (i, line) in Lines.Index())
        {
            var row = BarKit.Field(Node, 0, 0, Width, Height).Stands(new Place(212, 112 + i * 44, Width, Height), Upright(i));
            listGridWinFx.Add(new Image(row.Box("hit", 4, 4, Width - 8, Height - 8), World.Art.White) { Color = Color.Hex(0xE8479B) }.Node);
            bool isMix = line[0] != line[1];
            if (isMix)
            {
                row.Text("", 36, Height / 2, new TextLook(20, Edge: 4), fit: 52).Says("g030_any");
            }

            foreach (var (place, symbol) in line.Index())
            {
                row.Picture(theme.Own(ClassicCabinet.PictureOf(symbol)), isMix ? 66 + place * 38 : 16 + place * 54, 3, 37);
            }

            _pays.Add(row.Text("", 250, Height / 2, new TextLook(30, Face.Gold, 5), fit: 130));
        }
    }

    public void TableShow(IEnumerable<decimal> pays, bool hasJackpot)
    {
        foreach (var (label, pay) in _pays.Zip(pays))
        {
            label.Text = G030_ClassicSlotCtrl.Short(pay);
        }

        _pays[0].Node.Parent!.Alpha = hasJackpot ? 1 : .4f;
        listGridWinFx.ForEach(hit => hit.Active = false);
        Node.Active = true;
    }

    public void TableClose() => Node.Active = false;

    public void SetWinGrid(int iGrid)
    {
        if (iGrid < 0 || iGrid >= listGridWinFx.Count)
        {
            World.Log.Error("=====數字超過格數範圍，請再確認=====");
            return;
        }

        listGridWinFx[iGrid].Active = true;
    }

    /// <summary>The place of a row: five rows of two over the machine.</summary>
    private static Place Upright(int row) => new(24 + row % 2 * 340, 270 + row / 2 * 48, Width, Height);
}
