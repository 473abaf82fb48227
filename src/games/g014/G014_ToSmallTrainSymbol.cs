namespace Kavora.Games.G014;

/// <summary>One of the trains into which a big one breaks, out of a puff of steam.</summary>
public sealed class G014_ToSmallTrainSymbol : Component
{
    private const float Puff = 230;

    private readonly SymbolSet _symbols;
    private readonly SymbolFigure _train;
    private readonly OneShot _smoke;

    public G014_ToSmallTrainSymbol(Node cell, SlotStage stage)
        : base(cell)
    {
        _symbols = stage.View.Symbols;
        _train = new SymbolFigure(new Node(cell, "train"));
        _smoke = Steam(cell, stage.Theme);
    }

    /// <summary>Hides the middle of a cell a fifth of a second after its start.</summary>
    public static OneShot Steam(Node cell, SlotTheme theme)
    {
        var puff = cell.Box("steam", 0, 0, 0, 0);
        puff.Picture(theme.Own("steam-puff"), -Puff / 2, -Puff / 2, Puff);
        return new OneShot(puff, new Clip(
            "puff",
            .7f,
            false,
            new Track("", Moves.Scale, (0, .2f), (.2f, .9f, Ease.Out), (.7f, 1.15f)),
            new Track("", Moves.Angle, (0, -20), (.7f, 15)),
            new Track("", Moves.Alpha, (0, 1), (.3f, 1), (.7f, 0))));
    }

    public void ShowTrain(int symbol)
    {
        _smoke.Play();
        _train.Take(_symbols.Pictures[symbol], _symbols.MotionsOf(_symbols.Pictures[symbol]));
        this.Delay(.2f, () => _train.Play(SymbolMotions.Win));
    }

    public void InitTrain()
    {
        _train.Hide();
        _smoke.Stop();
    }
}
