using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>Counts the golden buffalos of free games, and tells how many more turn the next kind of animal into buffalos.</summary>
public sealed class CounterBoard : Component
{
    private const float StepTime = .6f;

    /// <summary>The first buffalo counts for so much longer.</summary>
    private const float FirstTakes = .5f;

    private static readonly TextLook Number = new(56, Face.Gold, 9);

    /// <summary>With so many golden buffalos the next kind turns.</summary>
    private readonly int[] _ladder;

    private readonly Node _goal;
    private readonly Label _txtNumberL;
    private readonly Label _txtNumberR;
    private readonly Label _uncounted;
    private readonly Image _imgBigAnimalSymbol;
    private readonly Image[] _animals;
    private readonly Image[] _checks;
    private readonly Flights _flights;

    /// <summary>How far the ladder was climbed.</summary>
    private int _buffaloNumber;

    /// <summary>What the left field shows; it runs ahead of the ladder.</summary>
    private int _arrived;

    public CounterBoard(Node screen, SlotTheme theme, G018_GameManager hub)
        : base(new Node(screen, "counter-board") { Active = false }.Fill())
    {
        // It takes the place of the jackpots.
        _ = JackpotKit.Above(Node);
        Hub = hub;
        _ladder = [.. World.Art.Facts(theme.Game).Numbers("ladder").Select(count => (int)count)];
        var count = Field(new Place(238, 60, 186, 88), new Place(12, 124, 186, 88, 1.3f));
        _goal = count.Picture("g018/gold-buffalo", 8, 4, 80).Node;
        _txtNumberL = count.Text("", 132, 44, Number, fit: 80);
        var next = Field(new Place(432, 60, 322, 88), new Place(286, 124, 322, 88, 1.3f));
        _txtNumberR = next.Text("", 42, 44, Number);
        _uncounted = next.Text("", 42, 68, new TextLook(28, Edge: 5));
        next.Paragraph("", 76, 10, 150, 68, new TextLook(24, Edge: 4), Align.Middle).Says("g018_more_to_turn").AlignY = AlignY.Middle;
        _imgBigAnimalSymbol = next.Picture(G018_GameData.Animals[0], 232, 4, 80);
        var kinds = Field(new Place(762, 60, 280, 88), new Place(400, 262, 280, 88, 1.09f));
        _animals = [.. G018_GameData.Animals.Select((animal, kind) => kinds.Picture(animal, 10 + kind * 66, 13, 62))];
        _checks = [.. _animals.Select(animal => BadgeKit.Check(animal.Node, 30, 34, 36))];
        _flights = new Flights(new Node(Node, "flights"), "g018/gold-buffalo", 110);
    }

    private G018_GameManager Hub { get; }

    public void SetFreeGameBoard(int count)
    {
        ShowArrived(_buffaloNumber = count);
        ShowLadder();
    }

    /// <summary>A golden buffalo flies in.</summary>
    public void AddBuffaloNumber(Vector2 from, float seconds) => _flights.Fly(from, _goal.WorldPosition, seconds, () =>
    {
        Hub.soundSystem.Play(Sound.G001_SE_AddToMeter);
        ShowArrived(_arrived + 1);
        _goal.Bump(1.5f);
    });

    /// <summary>Counts the golden buffalos with which the free games begin.</summary>
    public IEnumerator<Wait> SetBuffaloNumberOnStart(int count)
    {
        yield return StepTime;
        yield return Wait.For(Climb(count, isStart: true));
    }

    /// <summary>Counts the golden buffalos of a spin. Animals that the reels show turn as well.</summary>
    /// <param name="count">Golden buffalos so far.</param>
    public IEnumerator<Wait> SettlementFreeGameBoard(int count)
    {
        if (_buffaloNumber < count)
        {
            yield return StepTime;
            yield return Wait.For(Climb(count, isStart: false));
        }
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    private IEnumerator<Wait> Climb(int count, bool isStart)
    {
        while (_buffaloNumber < count)
        {
            ShowArrived(Math.Max(_arrived, ++_buffaloNumber));
            Hub.soundSystem.Play(Sound.G018_SE_FreeGame_UI_SymbolChange);
            _txtNumberR.Node.Bump(1.5f);
            if (Array.IndexOf(_ladder, _buffaloNumber) is >= 0 and var kind)
            {
                yield return Wait.For(Convert(kind, isStart));
            }

            ShowLadder();
            yield return StepTime + (_buffaloNumber == 1 ? FirstTakes : 0);
        }
    }

    private IEnumerator<Wait> Convert(int kind, bool isStart)
    {
        if (!isStart || kind < _ladder.Length - 1)
        {
            _txtNumberR.Text = Text(0);
            yield return StepTime;
            Hub.soundSystem.Play(Sound.G018_SE_FreeGame_UI_SymbolChange);
        }

        ShowLadder();
        _imgBigAnimalSymbol.Node.Bump(1.5f);
        _animals[kind].Node.Bump(1.5f);
        if (!isStart)
        {
            Run(Hub.winSymbolAniSystem.ChangeSymbolToBuffalo(G018_GameData.FirstAnimal + kind));
        }
    }

    /// <summary>
    /// Shows how many buffalos have arrived. Those not counted yet stand below the number that they will lower, which makes room for them.
    /// </summary>
    private void ShowArrived(int count)
    {
        _txtNumberL.Text = Text(_arrived = count);
        bool isAhead = _arrived > _buffaloNumber && _buffaloNumber < _ladder[^1];
        _uncounted.Text = isAhead ? Text(_buffaloNumber - _arrived) : "";
        _txtNumberR.Node.Shift = new Vector2(0, isAhead ? 14 : 0);
    }

    private void ShowLadder()
    {
        int done = _ladder.Count(needed => _buffaloNumber >= needed);
        _txtNumberR.Text = Text(done < _ladder.Length ? _ladder[done] - _buffaloNumber : 0);
        _imgBigAnimalSymbol.Picture = World.Art[G018_GameData.Animals.ElementAtOrDefault(done) ?? "g018/buffalo"];
        for (int kind = 0; kind < _ladder.Length; kind++)
        {
            _animals[kind].Color = kind <= done ? Color.White : Color.Hex(0x8C7CB8);
            _checks[kind].Enabled = kind < done;
        }
    }

    private Node Field(Place wide, Place upright) => BarKit.Field(Node, 0, 0, wide.Width, wide.Height).Stands(wide, upright);
}
