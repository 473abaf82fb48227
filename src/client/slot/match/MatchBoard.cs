namespace Kavora.Client;

/// <summary>The screen of a jackpot match: twelve pieces, and the four jackpots with a gem for each find.</summary>
public sealed partial class MatchBoard : Component
{
    private const int Jackpots = 4;
    private const float WiggleEvery = 1.3f;
    private const float TitleMargin = 60;
    private const float LargestTitle = 46;

    private readonly MatchRow[] _rows;

    /// <summary>The jackpots that are seen round the shut gate; each half of it has all four.</summary>
    private readonly List<MatchRow> _rowsOfGate = [];

    private readonly bool _stirsItself;
    private readonly Label _hint;

    /// <summary>How many gems of the last picks have yet to light.</summary>
    private int _unlit;

    /// <param name="stage">Has a house with the pieces.</param>
    /// <param name="piece">Makes pieces of the machine's own from their node and their click. The board leaves it to the machine to stir them.</param>
    public MatchBoard(SlotStage stage, Func<Node, House, Action, MatchPiece>? piece = null)
        : base(new Node(stage.HouseOf(SlotStage.Match).Before, "match-board") { Active = false }.Fill())
    {
        _stirsItself = piece is null;
        piece ??= static (node, house, picked) => new MatchPiece(node, house, picked);
        var house = stage.HouseOf(SlotStage.Match);
        new Image(new Node(Node, "ground").Fill(), World.Art.White) { Color = Color.Clear, Hit = true }.Node.SiblingIndex = 0;
        _rows = AddRows(Node, house);
        house.Furnish = on => _rowsOfGate.AddRange(AddRows(on, house));
        var pieces = house.List.Pieces!;
        Pieces = [.. Enumerable.Range(0, pieces.In("wide").Count).Select(at => piece(pieces.Place(Node, at), house, () => Picked?.Invoke(at)))];
        var sign = house.Sign();
        sign.TextInside("", new TextLook(Math.Min(LargestTitle, sign.Size.Y * .55f), Edge: 7), TitleMargin, middle: .47f).Says("match_title");
        _hint = Node.Text("", 0, 0, new TextLook(26, Face.Gold, 5), fit: 560);
        Node.OnForm(upright => _hint.MoveTo(upright ? 360 : 640, pieces.In(upright ? "upright" : "wide")[^1].Top + (upright ? 22 : 29)));
    }

    public IReadOnlyList<MatchPiece> Pieces { get; }

    /// <summary>Seconds from a pick until its jackpot's next gem lights.</summary>
    public float GemLightsAfter { get; init; } = .5f;

    /// <summary>The gems of all picks are lit.</summary>
    public bool IsLit => _unlit == 0;

    public IEnumerable<int> Untaken => Enumerable.Range(0, Pieces.Count).Where(place => !Pieces[place].IsTaken);

    public Action<int>? Picked { get; set; }

    /// <summary>The jackpot that three pieces have shown, if one has.</summary>
    public int? Won { get; private set; }

    /// <summary>The jackpots of all pieces besides these, the smallest first.</summary>
    public IEnumerable<int> MissingFrom(IEnumerable<int> jackpots)
    {
        var hidden = Enumerable.Range(0, Pieces.Count).Select(piece => piece / MatchRow.ToWin).ToList();
        foreach (int jackpot in jackpots)
        {
            hidden.Remove(jackpot);
        }

        return hidden;
    }

    /// <summary>Writes the prizes that are seen round the gate before it shuts.</summary>
    public void Tell(Func<int, decimal> prizeOf) => Write(_rowsOfGate, prizeOf);

    public void PutUp(Func<int, decimal> prizeOf)
    {
        Node.Active = true;
        (Won, _unlit) = (null, 0);
        _hint.Says("match_hint");
        Write(_rows, prizeOf);
        foreach (var piece in Pieces)
        {
            piece.Init();
        }

        if (_stirsItself)
        {
            Repeat(WiggleEvery, WiggleEvery, () => World.Random.Pick(Pieces).Wiggle());
        }
    }

    public void Accept(bool isOn)
    {
        foreach (var piece in Pieces)
        {
            piece.m_btnObj.Interactable = isOn && !piece.IsTurned && !piece.IsTaken;
        }
    }

    /// <summary>The player has touched a piece; what it hides may not be known yet.</summary>
    public void Take(int place) => (Pieces[place].IsTaken, Pieces[place].m_btnObj.Interactable) = (true, false);

    public void Turn(int place, int jackpot, Action lit)
    {
        Pieces[place].ShowResult(jackpot, true);
        CountFinds(jackpot);
        _unlit++;
        Delay(GemLightsAfter, () =>
        {
            _unlit--;
            _rows[jackpot].Light();
            lit();
        });
    }

    /// <summary>Shows a pick of long ago at once, and its gem with it.</summary>
    public void Show(int place, int jackpot)
    {
        Pieces[place].ShowResult(jackpot, false);
        CountFinds(jackpot);
        _rows[jackpot].Light();
    }

    /// <summary>Darkens all pieces but the three that have won.</summary>
    public void DarkenOthers()
    {
        foreach (var piece in Pieces.Where(piece => Won is { } won && piece.m_iObjResult != won))
        {
            piece.Finish(false);
        }
    }

    /// <summary>Lets the row of the won jackpot and its turned pieces shine, and darkens all others.</summary>
    /// <param name="prize">What the jackpot pays, if its row does not say so yet.</param>
    public void Celebrate(int won, decimal? prize)
    {
        if (_rows.ElementAtOrDefault(won) is { } row)
        {
            row.Celebrate(prize);
            _hint.Says("match_found", MatchPiece.NameOf(won));
        }

        foreach (var piece in Pieces)
        {
            piece.Finish(piece.IsTurned && piece.m_iObjResult == won);
        }
    }

    public void TurnRest(IEnumerable<(int Place, int Jackpot)> rest)
    {
        foreach (var (place, jackpot) in rest.Where(one => one.Jackpot >= 0))
        {
            Pieces.ElementAtOrDefault(place)?.ShowResult(jackpot, false);
        }
    }

    private static void Write(IEnumerable<MatchRow> rows, Func<int, decimal> prizeOf)
    {
        foreach (var (place, row) in rows.Index())
        {
            row.Init(prizeOf(place % Jackpots));
        }
    }

    private void CountFinds(int jackpot)
    {
        var found = Pieces.Where(piece => piece.m_iObjResult == jackpot).ToList();
        Won ??= found.Count == MatchRow.ToWin ? jackpot : null;
        if (found.Count == MatchRow.ToWin - 1)
        {
            found.ForEach(piece => piece.Glow());
        }
    }

    private static MatchRow[] AddRows(Node on, House house) =>
        MatchRow.Alike(on, [.. Enumerable.Range(0, Jackpots).Select(jackpot => new MatchRow(PlaceRow(on, Jackpots - 1 - jackpot), house, jackpot))]);

    private static Node PlaceRow(Node on, int rank) => new Node(on, "jackpot").Stands(
        new Place(rank % 2 == 0 ? 12 : 980, 106 + rank / 2 * 178, MatchRow.Width, MatchRow.Height),
        new Place(rank % 2 == 0 ? 58 : 374, 146 + rank / 2 * 172, MatchRow.Width, MatchRow.Height));
}
