namespace Kavora.Games.G030;

/// <summary>What the lines of a little machine pay. It takes the place of the frog, and lights the rows that were hit.</summary>
public sealed class G030_ClassicRewardTable : Component
{
    private const float Width = 168;
    private const float Height = 44;

    /// <summary>From the jackpot down; rows of different symbols pay for any mix of them.</summary>
    private static readonly int[][] Lines = [[0, 0, 0], [1, 1, 1], [2, 2, 2], [3, 3, 3], [6, 6, 6], [4, 4, 4], [5, 5, 5], [2, 3, 6], [1, 4, 5], [7, 7, 7]];

    public readonly List<Node> listGridWinFx = [];

    private readonly List<Label> _pays = [];

    internal G030_ClassicRewardTable(Node screen, SlotTheme theme)
        : base(new Node(screen, "rewards") { Active = false }.Fill())
    {
        foreach (var (i, line) in Lines.Index())
        {
            var row = BarKit.Field(Node, 0, 0, Width, Height).Stands(new Place(5, 146 + i * 45, Width, Height), Upright(i));
            listGridWinFx.Add(new Image(row.Box("hit", 4, 4, Width - 8, Height - 8), World.Art.White) { Color = Color.Hex(0xE8479B) }.Node);
            foreach (var (place, symbol) in line.Index())
            {
                row.Picture(theme.Own(G030_ClassicSlotCtrl.PictureOf(symbol)), 6 + place * 30, 6, 32);
            }

            if (line[0] != line[1])
            {
                row.Text("", 52, 33, new TextLook(17, Edge: 4)).Says("g030_any");
            }

            _pays.Add(row.Text("", 131, Height / 2, new TextLook(22, Face.Gold, 4), fit: 60));
        }
    }

    public void TableShow(IEnumerable<string> pays, bool hasJackpot)
    {
        foreach (var (label, pay) in _pays.Zip(pays))
        {
            label.Text = GameTool.CheckNumberShow(ServerNumber.Decimal(pay), 1, "N1", 1, true);
        }

        _pays[0].Node.Parent!.Alpha = hasJackpot ? 1 : .4f;
        listGridWinFx.ForEach(hit => hit.Active = false);
        Node.Active = true;
    }

    public void TableClose() => Node.Active = false;

    public void SetWinGrid(int iGrid) => listGridWinFx[iGrid].Active = true;

    /// <summary>The jackpot stands alone over three rows of three.</summary>
    private static Place Upright(int row) =>
        row == 0 ? new Place(251, 300, Width, Height, 1.3f) : new Place(26 + (row - 1) % 3 * 225, 362 + (row - 1) / 3 * 62, Width, Height, 1.3f);
}
