namespace Kavora.Games.G011;

/// <summary>The twenty coins of the respin, numbered as the cells are, and what shows that one is collected.</summary>
public sealed class G011_VoltarisCoinGroup
{
    public readonly List<G011_VoltarisCoin> listCoinAni;
    public readonly OneShot goWinAddEffect;
    public readonly G011_VoltarisCollectEft collectEft;

    private readonly Node _niches;
    private readonly Image _ground;
    private readonly Color _baseGround;
    private readonly Color _respinGround;

    internal G011_VoltarisCoinGroup(ReelsView view, SlotStage stage, Node counter, CoinLabels labels)
    {
        _niches = view.NewLayer("empty");
        _niches.Active = false;
        _ = new EmptyCells(_niches, stage.Theme, CellColumns.Columns, CellColumns.Rows, view.CellAt, (column, row) => listCoinAni![column * CellColumns.Rows + row].IsThere);
        _ground = view.Node.Child("cells")!.Child("ground")!.Get<Image>()!;
        _baseGround = _ground.Color;
        _respinGround = stage.HouseOf(SlotStage.Respin).List.Colour("reelEnds", _baseGround);
        var coins = view.NewLayer("locked-coins");
        listCoinAni =
        [
            .. CellColumns.All.Select(cell =>
                new G011_VoltarisCoin(view.OnCell(coins, cell / CellColumns.Rows, cell % CellColumns.Rows), view.Symbols, labels)),
        ];
        goWinAddEffect = OneShotKit.Payout(counter, 275, 20, 340);
        collectEft = new G011_VoltarisCollectEft(counter.Parent!);
    }

    public void CoinAniInit() => listCoinAni.ForEach(coin => coin.HideCoin());

    /// <summary>The cells of the base game are also those of the respin, but there something is missing in the empty ones.</summary>
    public void DressCells(bool isRespin) => (_niches.Active, _ground.Color) = (isRespin, isRespin ? _respinGround : _baseGround);
}
