namespace Kavora.Games.G004;

/// <summary>The big wheel: jackpots, coins, and slices that lead to the leaves.</summary>
public sealed class G004_BigWheelCtrl : TurningWheel
{
    private const int Slices = 16;
    private const float Size = 560;

    public G004_BigWheelCtrl(Node place)
        : base(place.Box("wheel", -Size / 2, -Size / 2, Size, Size), Slices) => AddButton();

    public void SetPiecesContent(Gs.TessivarWheelMap map) => Write(map.BigWheelGridNameInfo.Take(Slices).Select((name, i) =>
        name == G004_WheelUICtrl.CoinSlice ? WheelSector.Coins(G004_GameData.Amount(map.BigWheelGridCoinInfo[i]), i)
        : JackpotNames.LevelIn(name) is >= 0 and var level ? WheelSector.Jackpot(level)
        : new WheelSector(Wording.Of("g004_bonus"), WheelSector.Pink)));
}
