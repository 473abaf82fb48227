namespace Kavora.Games.G030;

/// <summary>A little machine on a cell. When it has been played it keeps its win in sight until the reels turn.</summary>
public sealed class G030_ClassicSlotCtrl : Component
{
    /// <summary>The machine's kind: 0 MINOR, 1 MAJOR, 2 GRAND.</summary>
    public readonly int SlotType;

    private readonly SymbolFigure _machine;
    private readonly Node _lightEffect;
    private readonly Label _winText;

    internal G030_ClassicSlotCtrl(Node cell, ReelsView view, FaceView face, int symbol)
        : base(cell)
    {
        SlotType = symbol - PondSymbols.FirstClassic;
        _lightEffect = EffectKit.WinBeams(cell, 0, 0, 300).Node;
        _lightEffect.Active = false;
        _machine = new SymbolFigure(new Node(cell, "machine"), face.Content);
        var picture = view.Symbols.Pictures[symbol];
        _machine.Take(picture, view.Symbols.MotionsOf(picture), PondSymbols.WordOn(symbol));
        _machine.Idle();
        _winText = cell.Text("", 0, 6, new TextLook(52, Face.Gold, 10), fit: 158);
    }

    /// <summary>A short amount, which stays readable on a cell.</summary>
    internal static string Short(decimal coins) => GameTool.UnitCoins(coins);

    /// <summary>The row of the reward table that a win has hit.</summary>
    internal int RowOf(Gs.WinScreenTable win) => win.WintableId switch
    {
        0 => 9,
        <= 7 => 7 - win.WintableId,
        var id => (id - 7 * SlotType) switch
        {
            >= 8 and <= 10 => 7,
            >= 11 and <= 13 => 8,
            _ => 0,
        },
    };

    internal void ShowClassicStart()
    {
        _lightEffect.Active = true;
        _machine.Play(SymbolMotions.Win);
    }

    internal void SetClassicReelStandBy()
    {
        _lightEffect.Active = false;
        _machine.Idle();
    }

    internal void ClassicReelShowWin(decimal decWin)
    {
        _winText.Text = Short(decWin);
        _winText.Node.PopIn();
    }

    /// <summary>The reel shows its own symbol again.</summary>
    internal void CloseClassic() => _machine.Hide();
}
