namespace Kavora.Games.G011;

/// <summary>The twenty coins of the respin, numbered as the cells are, and what shows that one is collected.</summary>
public sealed class G011_VoltarisCoinGroup
{
    public readonly List<G011_VoltarisCoin> listCoinAni;
    public readonly OneShot goWinAddEffect;
    public readonly G011_VoltarisCollectEft collectEft;

    internal G011_VoltarisCoinGroup(ReelsView view, Node counter, CoinLabels labels)
    {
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
}
