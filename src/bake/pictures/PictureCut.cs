namespace Kavora.Bake;

/// <summary>What is baked of a picture.</summary>
public enum PictureCut
{
    /// <summary>The whole, and beside it each part that can move.</summary>
    WholeAndParts,

    /// <summary>The whole alone, without its empty edges.</summary>
    Trimmed,

    /// <summary>The parts alone, for a figure that always moves. One without parts is trimmed.</summary>
    Parts,
}
