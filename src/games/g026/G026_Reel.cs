using Google.Protobuf.Collections;

namespace Kavora.Games.G026;

/// <summary>A reel that always turns with the faces of its full height. Shorter columns stand at its foot; the frame hides the rest.</summary>
public sealed class G026_Reel(Node node) : Text_Reel(node)
{
    public const int MostRows = 8;

    /// <summary>Symbols above the visible rows of a column, and as many below.</summary>
    public const int Hidden = 3;

    private const int Filler = 15;

    public static int RowsOf(Gs.ReelScreen column) => column.Symbols.Count - 2 * Hidden;

    public static RepeatedField<Gs.ReelSymbol> Filled(RepeatedField<Gs.ReelSymbol> column) =>
        [.. Enumerable.Range(column.Count, MostRows + 2 * Hidden - column.Count).Select(i => new Gs.ReelSymbol { Id = Filler - i % 7 }), .. column];

    /// <summary>The face of a row, counted from the top of the full height.</summary>
    public Text_ReelFace FaceAt(int row) => m_vecReelFace[Hidden + row];

    public override void SetReelFaceInit(RepeatedField<Gs.ReelSymbol> symbolnum) => base.SetReelFaceInit(Filled(symbolnum));
}
