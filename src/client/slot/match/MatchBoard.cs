namespace Kavora.Client;

/// <summary>The screen of a jackpot match: twelve pieces, and the four jackpots with a gem for each find.</summary>
public sealed class MatchBoard : Component
{
    private const int Count = 12;
    private const int Jackpots = 4;
    private const float GemLightsAfter = .45f;
    private const float WiggleEvery = 1.3f;

    private readonly MatchRow[] _rows;
    private readonly MatchLook _look;
    private readonly Label _hint;

    public MatchBoard(Node screen, SlotTheme theme, MatchLook look)
        : base(new Node(screen, "match-board") { Active = false }.Fill())
    {
        _look = look;
        new Image(new Node(Node, "sky"), World.Art[theme.Own(look.Sky)]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        EffectKit.Rays(new Node(Node, "light"), 0, 0, 1500, .35f);
        AddGuest(theme.Own(look.Left), 40);
        AddGuest(theme.Own(look.Right), 1010);
        Node.Bar("kit/panel-nineslice", 0, 0, 1, 1).Node.Stands(new Place(308, 72, 664, 632), new Place(16, 494, 688, 772));
        _rows = [.. Enumerable.Range(0, Jackpots).Select(jackpot => new MatchRow(PlaceRow(Jackpots - 1 - jackpot), jackpot))];
        Pieces = [.. Enumerable.Range(0, Count).Select(place => AddPiece(PlacePiece(place), theme, () => Picked?.Invoke(place)))];
        PanelKit.Ribbon(Node, "", 320, 10, 640, new Place(96, 14, 528, 120)).Says("match_title");
        _hint = Node.Text("", 0, 0, new TextLook(28, Face.Gold, 5), fit: 560);
        Node.OnForm(upright => _hint.MoveTo(upright ? 360 : 640, upright ? 1216 : 652));
    }

    public IReadOnlyList<MatchPiece> Pieces { get; }

    public IEnumerable<int> Untaken => Enumerable.Range(0, Count).Where(place => !Pieces[place].IsTaken);

    public Action<int>? Picked { get; set; }

    /// <summary>The jackpot that three pieces show.</summary>
    public int? Won { get; private set; }

    /// <summary>What all pieces hide besides these jackpots, the smallest first.</summary>
    public IEnumerable<int> MissingFrom(IEnumerable<int> jackpots)
    {
        var hidden = Enumerable.Range(0, Count).Select(piece => piece / MatchRow.ToWin).ToList();
        foreach (int jackpot in jackpots)
        {
            hidden.Remove(jackpot);
        }

        return hidden;
    }

    public void PutUp(Func<int, decimal> prizeOf)
    {
        Node.Active = true;
        Won = null;
        _hint.Says("match_hint");
        foreach (var (jackpot, row) in _rows.Index())
        {
            row.Init(prizeOf(jackpot));
        }

        foreach (var piece in Pieces)
        {
            piece.Init();
        }

        if (_look.Piece is null)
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

    /// <summary>A piece was touched; what it hides may not be known yet.</summary>
    public void Take(int place) => (Pieces[place].IsTaken, Pieces[place].m_btnObj.Interactable) = (true, false);

    public void Turn(int place, int jackpot, Action lit)
    {
        Pieces[place].ShowResult(jackpot, true);
        CountFinds(jackpot);
        Delay(GemLightsAfter, () =>
        {
            _rows[jackpot].Light();
            lit();
        });
    }

    /// <summary>The same for a pick of long ago.</summary>
    public void Show(int place, int jackpot)
    {
        Pieces[place].ShowResult(jackpot, false);
        CountFinds(jackpot);
        _rows[jackpot].Light();
    }

    /// <summary>The three that have won shine, and the pieces left show what they hid.</summary>
    public IEnumerator<Wait> ShowResult(int won, IReadOnlyList<(int Place, int Jackpot)> rest, Action turned)
    {
        yield return _look.Result.Shines;
        if (_rows.ElementAtOrDefault(won) is { } row)
        {
            row.Celebrate();
            _hint.Says("match_found", MatchPiece.NameOf(won));
        }

        foreach (var piece in Pieces)
        {
            piece.Finish(piece.IsTurned && piece.m_iObjResult == won);
        }

        yield return _look.Result.Turns;
        foreach (var (place, jackpot) in rest.Where(one => one.Jackpot >= 0))
        {
            Pieces.ElementAtOrDefault(place)?.ShowResult(jackpot, false);
        }

        turned();
        yield return _look.Result.Stays;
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

    private MatchPiece AddPiece(Node place, SlotTheme theme, Action picked) =>
        _look.Piece?.Invoke(place, _look, picked) ?? new MatchPiece(place, theme, _look, picked);

    private void AddGuest(string picture, float x)
    {
        var guest = new FittedImage(Node.Box("guest", x, 466, 230, 240), World.Art[picture]).Node;
        Node.OnForm(upright => guest.Active = !upright);
    }

    private Node PlaceRow(int rank) => new Node(Node, "jackpot").Stands(
        new Place(rank % 2 == 0 ? 12 : 980, 106 + rank / 2 * 178, MatchRow.Width, MatchRow.Height),
        new Place(rank % 2 == 0 ? 58 : 374, 146 + rank / 2 * 172, MatchRow.Width, MatchRow.Height));

    private Node PlacePiece(int place) => new Node(Node, "piece").Stands(
        new Place(640 + (place % 4 - 1.5f) * 148, 214 + place / 4 * 162, 0, 0),
        new Place(360 + (place % 3 - 1) * 200, 612 + place / 3 * 164, 0, 0, 1.04f));
}
