using System.Numerics;

namespace Kavora.Client;

/// <summary>Cells that turn by themselves, on the places of a machine's symbols.</summary>
public static class CellKit
{
    private const float Gap = 4;

    public static CellsView Cells(ReelsView view, SlotTheme theme, int faces = 2)
    {
        var board = view.Node.Box("cells", 0, 0, 1, 1).Stands(Around(view.Wide), Around(view.Upright));
        _ = new Image(new Node(board, "ground").Fill(), theme.World.Art.White) { Color = theme.Colour("enamelDark", TextLook.Plum) };
        int reels = view.WinFrames.Length;
        int rows = view.WinFrames[0].Length;
        var cells = new Node[reels][];
        var shown = new FaceView[reels][][];
        for (int reel = 0; reel < reels; reel++)
        {
            cells[reel] = new Node[rows];
            shown[reel] = new FaceView[rows][];
            for (int row = 0; row < rows; row++)
            {
                (cells[reel][row], shown[reel][row]) = AddCell(board, view, theme, reel, row, faces);
            }
        }

        return new CellsView(board, cells, shown, view.Symbols, view.FaceHeight);
    }

    /// <summary>A piece of the strip, which hides the turning reel behind what is held in a cell.</summary>
    /// <param name="cell">From <see cref="ReelsView.OnCell"/>.</param>
    public static Image Ground(ReelsView view, SlotTheme theme, Node cell)
    {
        var ground = new Image(new Node(cell, "ground"), theme.World.Art[theme.Piece("slot-kit/reel-strip")]);
        ground.Node.OnForm(upright => ground.Node.SizeDelta = upright
            ? new Vector2(view.Upright.CellWidth, view.Upright.CellHeight) / view.SymbolScale
            : new Vector2(view.Wide.CellWidth, view.Wide.CellHeight));
        return ground;
    }

    /// <summary>The faces of one cell that turns, clipped to it; the last one is seen.</summary>
    public static FaceView[] Faces(Node cell, SymbolSet symbols, float faceHeight, int faces = 2)
    {
        _ = new RectMask(cell);
        _ = new SortGroup(cell);
        var strip = new Node(cell, "strip") { Scale = new Vector2(World.PixelsPerUnit) };
        FaceView[] shown =
        [
            .. Enumerable.Range(0, faces).Select(face =>
                new FaceView(new Node(strip, "face") { Position = new Vector2(0, (faces - 1 - face) * faceHeight) }, symbols)),
        ];
        Array.ForEach(shown, face => _ = new LeavingSymbol(face, faces * faceHeight, faceHeight));
        return shown;
    }

    /// <summary>Stretches the strip of such faces to its cell, upright; the symbols keep their proportions.</summary>
    /// <param name="stretch">The upright cell's height in parts of the wide one's.</param>
    /// <param name="size">How large the symbols are there.</param>
    public static void StretchUpright(FaceView[] shown, float stretch, float size)
    {
        var strip = shown[0].Node.Parent!;
        strip.OnForm(upright =>
        {
            float height = upright ? stretch : 1;
            strip.Scale = new Vector2(1, height) * World.PixelsPerUnit;
            foreach (var face in shown)
            {
                face.Content.Scale = new Vector2(upright ? size : 1) / new Vector2(1, height);
            }
        });
    }

    private static (Node Cell, FaceView[] Faces) AddCell(Node board, ReelsView view, SlotTheme theme, int reel, int row, int faces)
    {
        var cell = board.Picture(theme.Piece("slot-kit/reel-strip"), 0, 0).Node.Stands(view.Wide.Cell(reel, row, -Gap), view.Upright.Cell(reel, row, -Gap));
        cell.Name = "cell";
        var shown = Faces(cell, view.Symbols, view.FaceHeight, faces);
        StretchUpright(shown, view.Upright.CellHeight / view.Wide.CellHeight, view.SymbolScale);
        return (cell, shown);
    }

    private static Place Around(ReelForm form) => new(form.Reels.X, form.Reels.Y, form.Reels.W, form.Reels.H);
}
