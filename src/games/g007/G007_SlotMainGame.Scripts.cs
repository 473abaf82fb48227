namespace Kavora.Games.G007;

/// <summary>For scripts: what is written on a coin.</summary>
public partial class G007_SlotMainGame
{
    /// <summary>A short amount for a coin symbol; fake ones are drawn anew each time, from what such a coin can land with.</summary>
    public string CheckCoinNumShow(decimal value, bool bFake) => Hub.Labels.Shorten(bFake ? value * (decimal)Hub.PassingOdds() : value);
}
