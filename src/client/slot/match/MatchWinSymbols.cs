using System.Numerics;

namespace Kavora.Client;

/// <summary>What happens on the visible cells of a row of reels: wins, symbols that land, dance or change, and stacks that fill their reel.</summary>
public class MatchWinSymbols : SlotWinSymbols
{
    private const int Above = 2;

    private readonly CellFigures _figures;

    private int _sliding;

    public MatchWinSymbols(Node node, ReelsView view, MatchMainGame game)
        : base(node, view)
    {
        slotGameManager = game.slotGameManager;
        AllTime = OneTime = 2;
        View = view;
        Reels = ReelBuilder.TextReels(view);
        Suspense = new ReelSuspense(view, game.cues.Suspense.Source);
        _figures = new CellFigures(view);
    }

    public ReelsView View { get; }

    public Text_ReelMgr Reels { get; }

    public ReelSuspense Suspense { get; }

    public int Rows => View.WinFrames[0].Length;

    public bool IsPulling => _sliding > 0;

    /// <summary>From now on the game spins these reels.</summary>
    public void Serve(MatchMainGame game)
    {
        var hub = (FeatureHub)slotGameManager;
        hub.winSymbolSystemBase = game.wins = this;
        hub.reelMgr = Reels;
        hub.reelData = Reels.m_vecReel[0].m_reelData;
    }

    public override void ShowWinSymbol()
    {
        _figures.Stop();
        base.ShowWinSymbol();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.Stop();
    }

    public Text_ReelFace FaceAt((int Reel, int Row) cell) => Reels.m_vecReel[cell.Reel].m_vecReelFace[Above + cell.Row];

    /// <summary>The middle of a cell, in the world.</summary>
    public Vector2 PlaceOf((int Reel, int Row) cell) => _figures.PlaceOf(cell.Reel, cell.Row).WorldPosition;

    /// <summary>The middle of some cell on which a wild could land.</summary>
    public Vector2 AnyPlace() => PlaceOf((World.Random.Range(1, Reels.Count), World.Random.Range(0, Rows)));

    /// <summary>The cells that show such a symbol, reel by reel from the top, or those of one reel.</summary>
    public List<(int Reel, int Row)> Find(Func<int, bool> symbol, int? only = null) =>
    [
        .. from reel in Enumerable.Range(only ?? 0, only is null ? Reels.Count : 1)
           from row in Enumerable.Range(0, Rows)
           where symbol(FaceAt((reel, row)).m_iReelFaceSymbol)
           select (reel, row),
    ];

    /// <summary>How many of such symbols a reel is going to show.</summary>
    public int Lands(int reel, Func<int, bool> symbol) => Reels.At(reel).m_vecReelResultSymbol?.Skip(Above).Take(Rows).Count(one => symbol(one.Id)) ?? 0;

    public void Bounce(List<(int Reel, int Row)> cells) => cells.ForEach(cell => _figures.PlayOnce(cell.Reel, cell.Row, SymbolMotions.Land));

    /// <summary>Until the wins are shown or cleared.</summary>
    public void Dance(List<(int Reel, int Row)> cells) => cells.ForEach(cell => _figures.Play(cell.Reel, cell.Row, SymbolMotions.Win));

    public void Change((int Reel, int Row) cell, int symbol) => Reels.m_vecReel[cell.Reel].SetSingleFace(Above + cell.Row, new Gs.ReelSymbol { Id = symbol });

    /// <summary>These cells turn into the symbols that were scored.</summary>
    public void Reveal(List<(int Reel, int Row)> cells)
    {
        var scored = slotGameManager.slotGameData.currentScreenScoreTable!.Screens;
        cells.ForEach(cell => Change(cell, scored[cell.Reel].Symbols[cell.Row].Id));
        Bounce(cells);
    }

    /// <summary>Each stack of a symbol slides on until it fills its reel. Tells whether any has to.</summary>
    public bool Pull(int symbol, float seconds)
    {
        var stacks = Find(one => one == symbol).GroupBy(cell => cell.Reel).Where(stack => stack.Count() < Rows).ToList();
        foreach (var stack in stacks)
        {
            bool isDown = stack.First().Row == 0;
            int steps = Rows - stack.Count();
            slotGameManager.Run(Slide(stack.Key, symbol, isDown, steps, seconds / steps));
        }

        return stacks.Count > 0;
    }

    /// <summary>Row by row: the strip moves by one face, then the faces take the symbols that have come to their places.</summary>
    private IEnumerator<Wait> Slide(int reel, int symbol, bool isDown, int steps, float seconds)
    {
        var strip = View.Reels[reel];
        _sliding++;
        int way = isDown ? -1 : 1;
        for (int step = 0; step < steps; step++)
        {
            Change((reel, isDown ? -1 : Rows), symbol);
            for (float time = World.Delta; time < seconds; time += World.Delta)
            {
                strip.Shift = new Vector2(0, way * View.FaceHeight * time / seconds);
                yield return Wait.Frame;
            }

            int[] come = [.. Enumerable.Range(way, Rows).Select(row => FaceAt((reel, row)).m_iReelFaceSymbol)];
            for (int row = 0; row < Rows; row++)
            {
                Change((reel, row), come[row]);
            }

            strip.Shift = Vector2.Zero;
        }

        _sliding--;
    }
}
