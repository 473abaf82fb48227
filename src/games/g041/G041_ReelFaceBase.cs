using System.Numerics;
using static Kavora.Games.G041.G041_GameManager;

namespace Kavora.Games.G041;

/// <summary>What a changed wild bears on its board: the wisp that has left it behind, or from two on how often it counts.</summary>
public class G041_ReelFaceBase
{
    /// <summary>The pictures of the wisps, by colour.</summary>
    public static readonly string[] Wisps = ["drop-wisp", "flame-wisp", "star-wisp", "leaf-wisp", "map-point"];

    /// <summary>Counts that win little stay small, so that the great ones stand out.</summary>
    private const float LeastSize = 42;
    private const float Larger = 5;

    private readonly SlotTheme _theme;
    private readonly FittedImage _wisp;
    private readonly Label _wildOdds;

    /// <param name="middle">Of the board, in the wide form's pixels.</param>
    public G041_ReelFaceBase(Node middle, G041_GameManager hub)
    {
        _theme = hub.Stage.Theme;
        Load = new Node(middle, "load") { Active = false };
        _wisp = new FittedImage(new Node(Load, "wisp") { SizeDelta = new Vector2(56), Position = new Vector2(0, 6) }, _theme.World.Art[_theme.Own(Wisps[0])]);
        var odds = new Node(Load, "odds") { SizeDelta = new Vector2(110, 60), Position = new Vector2(0, 7) };
        _wildOdds = new Label(odds, new TextLook(LeastSize, Face.Gold, 7));
    }

    protected Node Load { get; }

    /// <summary>The face bears nothing.</summary>
    public virtual void Init() => EnableWildSprite(false);

    public void EnableWildSprite(bool rIsEnable) => Load.Active = rIsEnable;

    public void SetWildSprite(int rChangedWildId, int rXOdds)
    {
        bool isPlain = rXOdds < 2;
        _wisp.Node.Active = isPlain;
        _wisp.Picture = _theme.World.Art[_theme.Own(Wisps[rChangedWildId - SYMBOL_ID_W1])];
        _wildOdds.Text = isPlain ? "" : FormattableString.Invariant($"x{rXOdds}");
        _wildOdds.Look = _wildOdds.Look with { Size = LeastSize + Larger * Math.Max(0, rXOdds - 2) };
        EnableWildSprite(true);
    }
}
