using System.Globalization;

namespace Kavora.Client;

/// <summary>Tells how many spins of a feature are left. It stands where the meter is otherwise.</summary>
public sealed record SpinsLeftSign(Node Node, Node Many, Label Number, Node One, Node Last, Node Completed)
{
    /// <summary>The sign announces the last spin; otherwise it is gone by then.</summary>
    public bool TellsLast { get; init; }

    /// <param name="isOnBoard">The sign is written on a board that the feature's house has.</param>
    public static SpinsLeftSign Build(Node screen, bool isOnBoard = false)
    {
        var sign = screen.Box("spins-left", 0, 0, 1, 1).Stands(new Place(440, 112, 400, 40), new Place(160, 517, 400, 40, .85f));
        var look = new TextLook(24, Edge: 4.5f);
        var (many, one, last, completed) = (Group("many"), Group("one"), Group("last"), Group("completed"));
        many.Text("", 232, 20, look, Align.Right, 190).Says("slot_spins_left");
        var number = many.Text("", 248, 20, new TextLook(32, Face.Gold, 6), Align.Left, 120);
        one.Text("", 200, 20, look, fit: 360).Says("slot_one_spin_left");
        last.Text("", 200, 20, look with { Face = Face.Gold }, fit: 360).Says("slot_last_spin");
        completed.Text("", 200, 20, look with { Face = Face.Gold }, fit: 360).Says("slot_completed");
        sign.Active = many.Active = one.Active = last.Active = completed.Active = false;
        return new SpinsLeftSign(sign, many, number, one, last, completed);

        Node Group(string name)
        {
            var group = sign.Box(name, 0, 0, 400, 40);
            if (!isOnBoard)
            {
                BarKit.Field(group, 0, 0, 400, 40);
            }

            return group;
        }
    }

    /// <param name="left">Spins after the one under way, so that none left is the last spin.</param>
    public void Show(long left)
    {
        if (left < 0)
        {
            Node.World.Log.Error("剩餘次數不該小於0", Number);
            return;
        }

        Completed.Active = false;
        Last.Active = TellsLast && left == 0;
        One.Active = left == 1;
        Many.Active = left > 1;
        if (left > 1)
        {
            Number.Text = left.ToString(CultureInfo.InvariantCulture);
        }

        ShowPlate(TellsLast || left > 0);
    }

    public void ShowCompleted()
    {
        Completed.Active = true;
        One.Active = Many.Active = Last.Active = false;
        ShowPlate(true);
    }

    /// <summary>Shows the plate that the feature's house has painted below the words, or hides it.</summary>
    public void ShowPlate(bool isSeen) => Node.Up<FeatureMainGame>()?.slotGameManager.Stage.ShowSign(isSeen);
}
