namespace Kavora.Games.G004;

/// <summary>The big wheel: jackpots, coins, and slices that lead to the leaves.</summary>
public sealed class G004_BigWheelCtrl : TurningWheel
{
    private const float Size = 560;

    public G004_BigWheelCtrl(Node place, WheelDress dress)
        : base(place.Box("wheel", -Size / 2, -Size / 2, Size, Size), dress) => AddButton();

    public void SetPiecesContent(Gs.TessivarWheelMap map) => Write(PiecesOf(map));

    /// <summary>What the wheel has hit, for a sign; its slice is empty then.</summary>
    public string TakePrize(Gs.TessivarWheelMap map)
    {
        var pieces = PiecesOf(map).ToArray();
        var hit = pieces[map.BigWheelIndex];
        pieces[map.BigWheelIndex] = hit with { Word = "" };
        Write(pieces);
        return map.BigWheelGridNameInfo[map.BigWheelIndex] == G004_WheelUICtrl.CoinSlice
            ? RuleFacts.Text(G004_GameData.Amount(map.BigWheelGridCoinInfo[map.BigWheelIndex]))
            : hit.Word;
    }

    private IEnumerable<WheelSector> PiecesOf(Gs.TessivarWheelMap map) => map.BigWheelGridNameInfo.Take(Sectors).Select((name, i) =>
        name == G004_WheelUICtrl.CoinSlice ? WheelSector.Coins(G004_GameData.Amount(map.BigWheelGridCoinInfo[i]))
        : JackpotNames.IndexIn(name) is >= 0 and var level ? WheelSector.Jackpot(level)
        : new WheelSector(Wording.Of("g004_bonus")));
}
