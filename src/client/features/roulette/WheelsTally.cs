/*
 * Shows the base prize and the running sum of the factors won on the wheels. Begin starts a game,
 * and Add takes each wheel's factor in turn. The sum is null as soon as one factor is unknown, and
 * stays so until the next Begin.
 */
namespace Kavora.Client;

/// <summary>What the wheels multiply, and what they have added up to so far.</summary>
internal sealed class WheelsTally
{
    private const string Unknown = "X ?";

    private readonly Label _prize;
    private readonly Label _sum;
    private decimal? _factor;

    public WheelsTally(Node on)
    {
        var plate = RowKit.Plate(on, 0, 0, 330, 104).Stands(new Place(60, 30, 330, 104), new Place(24, 14, 330, 104, .95f));
        plate.Text("", 184, 26, Looks.Small with { Size = 22 }, fit: 250).Says("balls_prize");
        plate.Picture("kit/coin", 16, 34, 54);
        _prize = plate.Text("", 196, 66, Looks.Amount with { Size = 44, Edge = 8 }, fit: 236);
        var sum = RowKit.Plate(on, 0, 0, 246, 104).Stands(new Place(926, 30, 246, 104), new Place(364, 14, 246, 104, .95f));
        sum.Text("", 123, 26, Looks.Small with { Size = 22 }, fit: 210).Says("wheels_sum");
        _sum = sum.Text("", 123, 66, Looks.Amount with { Size = 50, Edge = 9 }, fit: 210);
    }

    public void Begin(string? baseCoins)
    {
        _prize.Set(ServerNumber.Decimal(baseCoins));
        // The count starts at 0, though the label shows the unknown sign until the first factor
        // arrives.
        _factor = 0;
        _sum.Text = Unknown;
    }

    /// <param name="factor">None where the server does not name it; then nobody knows the sum.</param>
    public void Add(decimal? factor)
    {
        // Adding null gives null, and null plus a number is null again. Factors 5 and 10 show X5
        // and then X15; a null after them shows the unknown sign, and a later 20 does not bring
        // the sum back.
        _factor += factor;
        if (_factor is null)
        {
            _sum.Text = Unknown;
            return;
        }

        _sum.Text = FormattableString.Invariant($"X{_factor:0}");
        // The number jumps to 1.6 times its size and settles back within half a second, so each
        // gain is noticed.
        _sum.Node.Scale = new(1.6f);
        _sum.World.Tweens.Scale(_sum.Node, 1, .5f).Eased(Ease.OutBack);
    }
}
