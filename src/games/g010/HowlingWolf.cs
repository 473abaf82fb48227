using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>A wolf of the super free games on its cell: it throws its head back, and its multiplier leaps out of the plate.</summary>
internal sealed class HowlingWolf
{
    public const string Howl = "howl";

    private readonly FaceView _face;
    private readonly SymbolSet _symbols;
    private readonly SymbolFigure _figure;
    private readonly OneShot _ring;
    private readonly Label _odds;

    /// <param name="layer">For the wolves.</param>
    /// <param name="front">For their multipliers, which no wolf on the next cell covers.</param>
    public HowlingWolf(Node layer, Node front, SlotStage stage, int reel, int row)
    {
        var cell = stage.View.OnCell(layer, reel, row, "wolf");
        (_face, _symbols) = (stage.View.FaceAt(reel, row), stage.View.Symbols);
        _ring = G010_MoonFlyFXCtrl.Explosion(cell, stage.Theme, 0, 0, 280);
        _figure = new SymbolFigure(new Node(cell, "figure"), _face.Content);
        var plate = new Node(stage.View.OnCell(front, reel, row), "odds") { SizeDelta = new Vector2(140, 80), Position = new Vector2(0, -44) };
        _odds = new Label(plate, new TextLook(64, Face.Gold, 11));
        Hide();
    }

    public static Clip Motion { get; } = new(
        Howl,
        1.1f,
        false,
        new Track("", Moves.Scale, (0, 1), (.15f, .9f), (.4f, 1.3f, Ease.Out), (.8f, 1.25f), (1.1f, 1)),
        new Track("", Moves.Angle, (0, 0), (.15f, -5), (.4f, 16, Ease.Out), (.5f, 12), (.6f, 16), (.7f, 12), (.8f, 16), (1.1f, 0)));

    /// <param name="odds">Empty where the server has named none.</param>
    public void Show(string odds)
    {
        var picture = _face.Symbol.Picture;
        _figure.Take(picture, _symbols.MotionsOf(picture), odds.Length > 0 ? " " : SymbolWords.Wild);
        _figure.PlayAndIdle(Howl);
        _ring.Play();
        _odds.Text = odds.Length > 0 ? odds + "x" : "";
        _odds.Node.Bump(2.4f, .6f);
    }

    public void Hide()
    {
        _figure.Hide();
        _odds.Node.Active = false;
    }
}
