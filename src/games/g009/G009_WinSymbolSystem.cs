namespace Kavora.Games.G009;

/// <summary>Wins on the reels, and lions and ingots that land. Fortune gods that have won stay in their frames through all wins.</summary>
public sealed class G009_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 1.7f;
    private const int Rows = 3;

    private readonly FortuneGodFrame[][] _gods;

    public G009_WinSymbolSystem(Node node, SlotStage stage, G009_GameManager hub)
        : base(node, stage.View, hub, StepTime)
    {
        var layer = stage.View.NewLayer("fortune-gods");
        _gods = [.. stage.View.Reels.Select((_, reel) => Enumerable.Range(0, Rows).Select(row => new FortuneGodFrame(layer, stage.View, reel, row)).ToArray())];
    }

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        var gods = slotGameManager.slotGameData.winAllFacePos!.Points.Where(point => !IsAlive(point));
        foreach (var reel in gods.GroupBy(point => point.X, point => point.Y))
        {
            foreach (var (top, rows) in CellRuns.Of(Rows, reel.Contains))
            {
                _gods[reel.Key][top].ExtendFortuneGod(rows);
            }
        }
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Array.ForEach(_gods, reel => Array.ForEach(reel, god => god.Hide()));
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => SymbolAt(cell.X, cell.Y) != (int)G009_SymbolEnum.FORTUNE_GOD;
}
