namespace Kavora.Client;

public sealed class NumberAnimationUniversal(Node node) : NumberAnimation_Base(node)
{
    private static readonly string[] UnitArray = NumberUnits.Short;

    [Scene] public UniversalText txtNum = null!;

    /// <summary>Wraps the text, which stands for {0}.</summary>
    public string stringFormat { get; set; } = "";

    /// <summary>Most letters before the wrapping; -1 sets no limit.</summary>
    public int lengthLimit { get; set; } = -1;

    protected override void Draw(decimal amount) =>
        txtNum.Set(Limit(Shorten(amount), amount, lengthLimit, UnitArray, stringFormat));
}
