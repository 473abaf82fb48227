namespace Kavora.Client;

/// <summary>What lies behind the words of a board: light, crest, panel and ribbon. The greater the occasion, the more of it there is.</summary>
public sealed class BoardFrame
{
    private const int WithLamps = 1;
    private const int WithConfetti = 2;
    private const int WithCoins = 3;

    private static readonly ClipSet Breathing = new(
        "crest",
        new Clip("breathe", 1.6f, true, new Track("", Moves.Scale, (0, 1), (.8f, 1.05f, Ease.InOut), (1.6f, 1, Ease.InOut))));

    private readonly SlotTheme _theme;
    private readonly Image _backRays;
    private readonly Particles _coins;
    private readonly Node _confetti;
    private readonly Image _crest;
    private readonly Image _panel;
    private readonly FrameLights _lamps;
    private readonly Node _pile;
    private readonly Image _ribbon;

    public BoardFrame(Node board, SlotTheme theme)
    {
        _theme = theme;
        EffectKit.Rays(board, 420, 300, 1300, .55f);
        _backRays = EffectKit.Rays(board, 420, 300, 1700, .5f, back: true);
        _confetti = EffectKit.Confetti(board, -220, -340, 1280, 1200, 30).Node.Parent!;
        _coins = EffectKit.CoinFountain(board, 420, 130, 22);
        _crest = board.Picture("slot-kit/crest-free", 168, -136, 504);
        _crest.Node.TurnAbout(252, 160);
        _ = new Animator(_crest.Node, Breathing, "breathe");
        _panel = board.Bar("slot-kit/board", 60, 70, 720, 440);
        _panel.Hit = true;
        board.Picture("slot-kit/board-shine", 84, 92, 672);
        _lamps = new FrameLights(board.Box("lamps", 86, 94, 668, 380), theme.Colour("accentLight", 0xFF9BCB)) { Border = 19 };
        Title = PanelKit.Ribbon(board, "", 100, 0, 640);
        _pile = board.Picture("kit/coin-pile", 0, 0).Node.Stands(new Place(690, 350, 264, 187), new Place(590, 500, 216, 153));
        _pile.Active = false;
        _ribbon = Title.Node.Parent!.Get<Image>()!;
        Wear(BoardDress.Feature);
    }

    public Label Title { get; }

    /// <summary>A heap of coins lies at the foot of a board that pays.</summary>
    public bool Pays
    {
        set => _pile.Active = value;
    }

    /// <param name="colour">Of the panel; by default the machine's own.</param>
    public void Wear(BoardDress dress, JackpotLevel? colour = null)
    {
        string name = dress.ToString().ToLowerInvariant();
        string kind = colour is { } jackpot ? "-" + JackpotKit.NameOf(jackpot) : dress > BoardDress.Free ? "-" + name : "";
        string prefix = colour is null ? "" : "jackpot-";
        Wear(prefix + "board" + kind, prefix + "ribbon" + kind, dress == BoardDress.Feature ? null : "crest-" + name, (int)dress);
        _coins.Node.Active = false;
    }

    /// <summary>In the jackpot's colour, which is the same at every machine.</summary>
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
        Wear("jackpot-board-" + name, "jackpot-ribbon-" + name, "jackpot-crest-" + name, splendour);
        _coins.Node.Active = true;
        _coins.Loops = splendour >= WithCoins;
    }

    private void Wear(string panel, string ribbon, string? crest, int splendour)
    {
        (_panel.Picture, _ribbon.Picture) = (Piece(panel), Piece(ribbon));
        _crest.Node.Active = crest is not null;
        if (crest is not null)
        {
            _crest.Picture = Piece(crest);
        }

        _lamps.Node.Active = splendour >= WithLamps;
        _lamps.Fast = _backRays.Node.Active = _confetti.Active = splendour >= WithConfetti;
    }

    private Picture Piece(string name) => _theme.World.Art[_theme.Piece("slot-kit/" + name)];
}
