using System.Numerics;

namespace Kavora.Client;

/// <summary>What lies behind the words of a board: light, crest, panel and ribbon. The greater the occasion, the more of it there is.</summary>
public sealed class BoardFrame
{
    private const int WithLamps = 1;
    private const int WithBeams = 2;
    private const int WithConfetti = 3;
    private const int WithCoins = 4;
    private const uint Pink = 0xFF9BCB;

    private static readonly ClipSet Breathing = new(
        "crest",
        new Clip("breathe", 1.6f, true, new Track("", Moves.Scale, (0, 1), (.8f, 1.05f, Ease.InOut), (1.6f, 1, Ease.InOut))));

    private readonly SlotTheme _theme;
    private readonly Image _backBeams;
    private readonly Particles _coins;
    private readonly Node _confetti;
    private readonly Image _crest;
    private readonly Image _panel;
    private readonly FrameLights _lamps;
    private readonly Image _ribbon;
    private int _dress;
    private int _won;
    private bool _isJackpot;

    public BoardFrame(Node board, SlotTheme theme)
    {
        _theme = theme;
        Light = board.Box("light", 420, 290, 0, 0);
        EffectKit.WinLight(Light, 0, 0, 1480, 1000);
        EffectKit.WinBeams(Light, 0, 0, 1300);
        _backBeams = EffectKit.WinBeams(Light, 0, 0, 960, back: true);
        _confetti = EffectKit.Confetti(board, -220, -340, 1280, 1200, 30).Node.Parent!;
        _coins = EffectKit.CoinFountain(board, 420, 130, 22);
        _crest = board.Picture("slot-kit/crest-free", 168, -136, 504);
        _crest.Node.TurnAbout(252, 160);
        _ = new Animator(_crest.Node, Breathing, "breathe");
        (_panel, _lamps) = Panel(board.Box("body", 60, 70, 720, 440), theme);
        EffectKit.WinLight(board, 420, 252, 660, 320, .7f);
        Title = PanelKit.Ribbon(board, "", 100, 0, 640);
        _ribbon = Title.Node.Parent!.Get<Image>()!;
        Wear(BoardDress.Feature);
    }

    public Label Title { get; }

    /// <summary>The light behind the whole board.</summary>
    public Node Light { get; }

    /// <summary>The grade of what the board pays. A richer win shines more, whatever the occasion.</summary>
    public int Won
    {
        set
        {
            _won = value;
            Shine();
        }
    }

    /// <summary>The panel of a board with the light inside it and its lamps. It covers an object.</summary>
    /// <param name="theme">The machine's; boards of the house have none.</param>
    public static (Image Body, FrameLights Lamps) Panel(Node on, SlotTheme? theme)
    {
        string name = theme?.Piece("slot-kit/board") ?? "slot-kit/board";
        var body = new Image(new Node(on, "panel").Fill(), on.World.Art[name]) { Hit = true };
        _ = new Image(Inside("shine", 48, 56), on.World.Art["slot-kit/board-shine"]);
        return (body, new FrameLights(Inside("lamps", 52, 60), theme?.Colour("accentLight", Pink) ?? Color.Hex(Pink)) { Border = 19 });

        // The lower border is broader.
        Node Inside(string part, float width, float height) =>
            new(on, part) { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeDelta = new Vector2(-width, -height), Position = new Vector2(0, 6) };
    }

    /// <param name="colour">Of the panel; by default the machine's own.</param>
    public void Wear(BoardDress dress, JackpotLevel? colour = null)
    {
        string name = dress.ToString().ToLowerInvariant();
        string kind = colour is { } jackpot ? "-" + JackpotKit.NameOf(jackpot) : dress > BoardDress.Free ? "-" + name : "";
        string prefix = colour is null ? "" : "jackpot-";
        int splendour = dress > BoardDress.Free ? WithConfetti : (int)dress;
        Wear(prefix + "board" + kind, prefix + "ribbon" + kind, dress == BoardDress.Feature ? null : "crest-" + name, splendour, isJackpot: false);
    }

    /// <summary>Dresses the board in the jackpot's colour, which is the same at every machine.</summary>
    public void Wear(JackpotLevel jackpot)
    {
        string name = JackpotKit.NameOf(jackpot);
        int splendour = jackpot switch
        {
            JackpotLevel.Mini => 0,
            JackpotLevel.Minor => WithLamps,
            JackpotLevel.Major => WithConfetti,
            _ => WithCoins,
        };
        Wear("jackpot-board-" + name, "jackpot-ribbon-" + name, "jackpot-crest-" + name, splendour, isJackpot: true);
    }

    private void Wear(string panel, string ribbon, string? crest, int splendour, bool isJackpot)
    {
        (_panel.Picture, _ribbon.Picture) = (Piece(panel), Piece(ribbon));
        _crest.Node.Active = crest is not null;
        if (crest is not null)
        {
            _crest.Picture = Piece(crest);
        }

        (_dress, _isJackpot) = (splendour, isJackpot);
        Shine();
    }

    private void Shine()
    {
        int splendour = Math.Max(_dress, _won == Hoard.Richest ? WithCoins : _won - 1);
        _lamps.Node.Active = splendour >= WithLamps;
        _lamps.Fast = _backBeams.Node.Active = splendour >= WithBeams;
        _confetti.Active = splendour >= WithConfetti;
        _coins.Loops = splendour >= WithCoins;
        _coins.Node.Active = _isJackpot || _coins.Loops;
    }

    private Picture Piece(string name) => _theme.World.Art[_theme.Piece("slot-kit/" + name)];
}
