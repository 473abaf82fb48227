/*
 * Shows one of two five-slice wheels, either multipliers or numbers of picks. The constructor
 * chooses the table and the name by the multiplies flag, and SetPiecesContent writes the slices
 * from them. The turning itself is left to the base.
 */
namespace Kavora.Games.G004;

/// <summary>A small wheel with its name on its lower edge. It bears the numbers of the machine's table.</summary>
public sealed class G004_SmallWheelCtrl : TurningWheel
{
    private const int Slices = 5;
    private const int AgainSlice = 3;
    private const float Size = 400;

    private static readonly (Color, Color)[] MultiplierColours = [WheelSector.Teal, WheelSector.Purple, WheelSector.Orange, WheelSector.Pink, WheelSector.Red];
    private static readonly (Color, Color)[] PickColours = [WheelSector.Green, WheelSector.Red, WheelSector.Gold, WheelSector.Teal, WheelSector.Orange];

    private readonly bool _multiplies;
    private readonly IReadOnlyList<decimal> _numbers;

    public G004_SmallWheelCtrl(Node place, WheelDress dress, SlotTheme theme, bool multiplies)
        : base(place.Box("wheel", -Size / 2, -Size / 2, Size, Size), dress, Slices)
    {
        _multiplies = multiplies;
        // Both colour tables hold five entries and Piece indexes them by place, so a table of more
        // than five numbers would fail.
        _numbers = World.Art.Facts(theme.Game).Numbers(multiplies ? "wheels.multipliers.*.odds" : "wheels.picks.*.odds");
        var name = BarKit.Field(Node, (Size - 230) / 2, Size - 50, 230, 50);
        name.TextInside("", new TextLook(34, Face.Gold, 6)).Says(multiplies ? "g004_multiplier" : "g004_pick_count");
    }

    public void SetPiecesContent() => Write(_numbers.Select((number, i) => Piece(i, RuleFacts.Text(number))));

    /// <summary>
    /// On the multiplier wheel a 2 reads X2, except at place 3, which takes the wording for another
    /// turn. The pick wheel shows bare numbers.
    /// </summary>
    private WheelSector Piece(int place, string number) => _multiplies
        ? new(place == AgainSlice ? Wording.Of("g004_again", number) : "X" + number, MultiplierColours[place])
        : new(number, PickColours[place]);
}
