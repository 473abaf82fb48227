namespace Kavora.Games.G009;

/// <summary>Wins on the reels, and lions and ingots that land. Fortune gods that have won stay in their frames through all wins.</summary>
public sealed class G009_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 1.7f;
    private const int Rows = 3;
    private const int FortuneGod = (int)G009_SymbolEnum.FORTUNE_GOD;

    /// <summary>An ingot that is paid gathers itself, leaps with a turn, and falls back.</summary>
    private static readonly Clip Discharge = new(
        SymbolMotions.Fire,
        1.2f,
        false,
        new Track("", Moves.Y, (0, 0), (.1f, -10), (.4f, 34, Ease.Out), (.7f, 0, Ease.In), (.85f, 8, Ease.Out), (1, 0, Ease.In)),
        new Track("", Moves.Scale, (0, 1), (.1f, .85f), (.4f, 1.4f, Ease.Out), (.7f, 1.1f), (1.2f, 1)),
        new Track("", Moves.Angle, (0, 0), (.25f, 16), (.45f, -14), (.65f, 6), (.85f, 0)));

    private readonly FortuneGodFrame[][] _gods;

    public G009_WinSymbolSystem(Node node, SlotStage stage, G009_GameManager hub)
        : base(node, stage.View, hub, StepTime)
    {
        LeftOut = [.. Enumerable.Range(0, (int)G009_SymbolEnum.INGOT_MAJOR + 1).Where(hub.Ingots.IsCoin)];

        // Those of a stack stand until the frame of the first has grown over them.
        Still = [FortuneGod];
        foreach (int ingot in LeftOut)
        {
            stage.Theme.Teach(ingot, Discharge);
        }

        var layer = stage.View.NewLayer("fortune-gods");
        _gods = [.. stage.View.Reels.Select((_, reel) => Enumerable.Range(0, Rows).Select(row => new FortuneGodFrame(layer, stage.View, reel, row)).ToArray())];
    }

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        var gods = slotGameManager.slotGameData.winAllFacePos?.Points.Where(point => SymbolAt(point.X, point.Y) == FortuneGod) ?? [];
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

    /// <summary>An ingot that belongs to a win is framed as well; it lives on in its frame.</summary>
    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        foreach (var point in showWinFace?.Points.Where(point => LeftOut.Contains(SymbolAt(point.X, point.Y))) ?? [])
        {
            CellOf(point)?.Show(isAlive: false);
        }
    }
}
