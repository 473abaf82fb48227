namespace Kavora.Client;

/// <summary>What the wheels multiply, and what they have added up to so far.</summary>
internal sealed class WheelsTally
{
    private readonly Label _prize;
    private readonly Label _sum;
    private decimal _factor;

    public WheelsTally(Node on)
    {
        var plate = RowKit.Plate(on, 0, 0, 600, 104).Stands(new Place(60, 30, 600, 104), new Place(54, 8, 600, 104, .9f));
        plate.Text("", 200, 26, Looks.Small with { Size = 22 }, fit: 320).Says("balls_prize");
        plate.Picture("kit/coin", 20, 38, 50);
        _prize = plate.Text("", 216, 66, Looks.Amount with { Size = 44, Edge = 8 }, fit: 280);
        var well = RowKit.Dark(plate, 380, 10, 208, 84);
        well.Text("", 104, 18, Looks.Small with { Size = 22 }, fit: 180).Says("wheels_sum");
        _sum = well.Text("", 104, 55, Looks.Amount with { Size = 44, Edge = 8 }, fit: 180);
    }

    public void Begin(string? baseCoins)
    {
        _prize.Set(ServerNumber.Decimal(baseCoins));
        _factor = 0;
        _sum.Text = "X ?";
    }

    public void Add(decimal factor)
    {
        _factor += factor;
        _sum.Text = FormattableString.Invariant($"X{_factor:0}");
        _sum.Node.Scale = new(1.6f);
        _sum.World.Tweens.Scale(_sum.Node, 1, .5f).Eased(Ease.OutBack);
    }
}
