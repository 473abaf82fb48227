using System.Globalization;

namespace Kavora.Client;

/// <summary>What a board says and wears.</summary>
public sealed partial class AskingBoard
{
    private static readonly JackpotLevel[] Tiers = [JackpotLevel.Grand, JackpotLevel.Mega, JackpotLevel.Major, JackpotLevel.Minor, JackpotLevel.Mini];

    private string _caption = "";
    private string[] _values = [];
    private string? _brought;
    private string _seal = "";
    private (int Symbol, string Worth)? _coin;

    /// <summary>How the board looks, sounds and keeps time. It may change between two showings; the button stays that of the first style.</summary>
    public BoardStyle Style
    {
        get;
        set
        {
            var before = field;
            field = value;
            if (before is null || LookOf(before) != LookOf(value))
            {
                Board.Figure.Picture = _boards.FigureOf(value);
                Caption(value.Caption).Dress(_jackpot.Level);
            }
        }
    }

    /// <summary>Puts other words below the number, from now on.</summary>
    public AskingBoard Caption(string key, params object[] values)
    {
        (_caption, _values) = (key, Array.ConvertAll(values, value => Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""));
        return this;
    }

    /// <summary>Puts what the games bring beside their number, from now on.</summary>
    /// <param name="thing">A picture of the machine's own.</param>
    /// <param name="seal">What it does, in a few letters such as x3; without a thing it stands alone.</param>
    public AskingBoard Brings(string? thing, string seal = "")
    {
        (_brought, _seal) = (thing, seal);
        return this;
    }

    /// <summary>Puts the best of the coins that have won the feature in the number's place; without any it is the style's symbol.</summary>
    /// <param name="won">The screen on which they have landed.</param>
    public AskingBoard ShowsBest(CoinLabels labels, Gs.ReelScreenTable? won)
    {
        _coin = won is not null && labels.BestOn(won) is { } coin ? (coin.Id, labels.TextOf(coin.Id, coin.ExtraInfo)) : null;
        return this;
    }

    /// <param name="jackpot">0 is MINI, 3 GRAND.</param>
    public AskingBoard Dress(int jackpot) => Dress(jackpot < 0 ? null : JackpotNames.LevelOf(jackpot));

    /// <param name="jackpot">A text that holds its name.</param>
    public AskingBoard Dress(string jackpot) => Dress(JackpotNames.Named(jackpot));

    /// <summary>
    /// Puts on the dress of a jackpot. When the board opens its bar stands on the prize, and starts anew when the board has gone.
    /// </summary>
    /// <param name="jackpot">Without one the amount is shown all the same.</param>
    public AskingBoard Dress(JackpotLevel? jackpot)
    {
        _jackpot.Level = jackpot;
        if (jackpot is { } level)
        {
            Board.Title.Says("slot_named_jackpot", JackpotKit.NameOf(level).ToUpperInvariant());
            Board.Frame.Wear(level);
        }
        else
        {
            Board.Title.Says(Style.Title);
            Board.Frame.Wear(Style.Dress);
        }

        return this;
    }

    /// <summary>
    /// Dresses the board for a ladder of jackpots without names: the greatest is the GRAND, the others only take the colours of the tiers
    /// below it.
    /// </summary>
    public AskingBoard DressStep(int belowGreatest)
    {
        Dress(belowGreatest == 0 ? JackpotLevel.Grand : null);
        Board.Frame.Wear(Tiers[Math.Min(belowGreatest, Tiers.Length - 1)]);
        return this;
    }

    private static (string, string, string, BoardDress) LookOf(BoardStyle style) => (style.Figure, style.Title, style.Caption, style.Dress);
}
