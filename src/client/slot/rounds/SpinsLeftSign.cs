/*
 * Builds a sign with three faces on the same spot, a count, a last-spin line and a completed line,
 * and switches them so that at most one is on. Build leaves the sign itself hidden and neither
 * Show nor ShowCompleted turns it on, so that is up to the caller, through Node.
 */
using System.Globalization;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>Tells how many spins of a feature are left. It stands where the meter is otherwise.</summary>
public sealed record SpinsLeftSign(Node Node, Node Many, Label Number, Node One, Node Completed)
{
    public static SpinsLeftSign Build(Node screen)
    {
        var sign = screen.Box("spins-left", 0, 0, 1, 1).Stands(new Place(440, 108, 400, 44), new Place(130, 512, 400, 44));
        BarKit.Field(sign, 0, 0, 400, 44);
        var look = new TextLook(24, Edge: 4.5f);
        var many = sign.Box("many", 0, 0, 400, 44);
        many.Text("SPINS LEFT", 216, 22, look, Align.Right, 190);
        // Left-aligned from 232, beside words right-aligned at 216, so the gap holds however many
        // digits come.
        var number = many.Text("", 232, 22, new TextLook(34, Face.Gold, 6), Align.Left, 120);
        var one = sign.Box("one", 0, 0, 400, 44);
        one.Text("LAST SPIN!", 200, 22, look with { Face = Face.Gold }, fit: 360);
        var completed = sign.Box("completed", 0, 0, 400, 44);
        completed.Text("COMPLETED", 200, 22, look with { Face = Face.Gold }, fit: 360);
        sign.Active = many.Active = one.Active = completed.Active = false;
        return new SpinsLeftSign(sign, many, number, one, completed);
    }

    public void Show(long left)
    {
        // A negative count is only logged; the face shown before stays.
        if (left < 0)
        {
            Node.World.Log.Error("剩餘次數不該小於0", Number);
            return;
        }

        // 3 turns on Many alone, 1 One alone, and 0 none, which leaves the field blank until
        // ShowCompleted.
        Completed.Active = false;
        One.Active = left == 1;
        Many.Active = left > 1;
        if (left > 1)
        {
            Number.Text = left.ToString(CultureInfo.InvariantCulture);
        }
    }

    public void ShowCompleted()
    {
        Completed.Active = true;
        One.Active = Many.Active = false;
    }
}
