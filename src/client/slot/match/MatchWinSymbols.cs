using System.Numerics;

namespace Kavora.Client;

/// <summary>What happens on the visible cells of a row of reels: wins, symbols that land, dance or change, and stacks that fill their reel.</summary>
public class MatchWinSymbols : SlotWinSymbols
{
    private int _sliding;

    public MatchWinSymbols(Node node, ReelsView view, MatchMainGame game)
        : base(node, view, game.slotGameManager, 2)
    {
        View = view;
        Reels = ReelBuilder.TextReels(view);
        Suspense = new ReelSuspense(view, game.cues.Suspense.Source);
    }

    public ReelsView View { get; }

    public Text_ReelMgr Reels { get; }

    public ReelSuspense Suspense { get; }

    public bool IsPulling => _sliding > 0;

    /// <summary>How many faces a reel has above the window.</summary>
    private int Above => (View.Faces[0].Length - WindowRows + 1) / 2;

    /// <summary>From now on the game spins these reels.</summary>
    public void Serve(MatchMainGame game)
    {
        var hub = (TextReelHub)slotGameManager;
        hub.winSymbolSystemBase = game.wins = this;
        hub.reelMgr = Reels;
    }

    /// <summary>The middle of some cell on which a wild could land.</summary>
    public Vector2 AnyPlace() => MiddleOf((World.Random.Range(1, Reels.Count), World.Random.Range(0, WindowRows)));

    /// <summary>How many of such symbols a reel is going to show.</summary>
    public int Lands(int reel, Func<int, bool> symbol) => Reels.At(reel).m_vecReelResultSymbol?.Skip(Above).Take(WindowRows).Count(one => symbol(one.Id)) ?? 0;

    public void Change((int Reel, int Row) cell, int symbol) => Reels.m_vecReel[cell.Reel].SetSingleFace(Above + cell.Row, new Gs.ReelSymbol { Id = symbol });

    /// <summary>Turns these cells into the symbols that were scored.</summary>
    public void Reveal(List<(int Reel, int Row)> cells)
    {
        var scored = slotGameManager.slotGameData.currentScreenScoreTable!.Screens;
        cells.ForEach(cell => Change(cell, scored[cell.Reel].Symbols[cell.Row].Id));
        Land(cells);
    }

    /// <summary>Lets each stack of a symbol slide on until it fills its reel. Tells whether any has to.</summary>
    public bool Pull(int symbol, float seconds)
    {
        var stacks = Find(one => one == symbol).GroupBy(cell => cell.Reel).Where(stack => stack.Count() < WindowRows).ToList();
        foreach (var stack in stacks)
        {
            bool isDown = stack.First().Row == 0;
            int steps = WindowRows - stack.Count();
            slotGameManager.Run(Slide(stack.Key, symbol, isDown, steps, seconds / steps));
        }

        return stacks.Count > 0;
    }

    /// <summary>Slides a stack row by row: the strip moves by one face, then the faces take the symbols that have come to their places.</summary>
    private IEnumerator<Wait> Slide(int reel, int symbol, bool isDown, int steps, float seconds)
    {
        var strip = View.Reels[reel];
        Figures.Stop();
        _sliding++;
        int way = isDown ? -1 : 1;
        for (int step = 0; step < steps; step++)
        {
            Change((reel, isDown ? -1 : WindowRows), symbol);
            for (float time = World.Delta; time < seconds; time += World.Delta)
            {
                strip.Shift = new Vector2(0, way * View.FaceHeight * time / seconds);
                yield return Wait.Frame;
            }

            int[] come = [.. Enumerable.Range(way, WindowRows).Select(row => SymbolAt(reel, row))];
            for (int row = 0; row < WindowRows; row++)
            {
                Change((reel, row), step == steps - 1 ? symbol : come[row]);
            }

            strip.Shift = Vector2.Zero;
        }

        _sliding--;
    }
}
