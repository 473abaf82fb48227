using System.Numerics;

namespace Kavora.Games.G033;

/// <summary>The field of the pick bonus, and what has been found under it.</summary>
internal sealed class Mushrooms : Component
{
    private const int Columns = 6;
    private const int Count = 18;
    private const float Size = 124;
    private const float IdleTime = 1.2f;
    private const int IdleOneIn = 4;
    private const float FadeTime = .667f;

    private readonly List<(Button Cap, Image Find)> _places = [];
    private int? _picked;

    public Mushrooms(Node on, SlotTheme theme)
        : base(BarKit.Field(on, 0, 0, 852, 410).Stands(new Place(400, 192, 852, 410), new Place(4, 604, 852, 410, .836f)))
    {
        for (int i = 0; i < Count; i++)
        {
            int place = i;
            var (x, y) = (24 + i % Columns * 136, 16 + i / Columns * 127);
            var find = Node.Picture(WoodSymbols.PictureOf(WoodSymbols.Skull), x + 8, y + 8, Size - 16);
            var cap = ButtonKit.Round(Node, theme.Own("mushroom"), x, y, Size, () => Pick(place), carriesOn: true);
            _places.Add((cap, find));
        }
    }

    private IEnumerable<(Button Cap, Image Find)> Standing => _places.Where(place => place.Cap.Node.Active);

    public void Init()
    {
        foreach (var (cap, find) in _places)
        {
            (cap.Node.Active, cap.Node.Scale, cap.Interactable) = (true, Vector2.One, false);
            (find.Node.Active, find.Node.Alpha) = (false, 1);
        }
    }

    /// <summary>Some mushrooms stir as long as the player thinks.</summary>
    public IEnumerator<Wait> AskForPick(Action<int> picked)
    {
        _picked = null;
        _places.ForEach(place => place.Cap.Interactable = true);
        var idle = Run(WaitMushroomLoop());
        yield return Wait.Until(() => _picked is not null);
        idle.Stop();
        picked(_picked!.Value);
    }

    /// <summary>The answer is the find.</summary>
    public Node Uncover(int place, Gs.Prize prize, bool moves)
    {
        var (cap, find) = _places[place];
        find.Picture = World.Art[WoodSymbols.PictureOf(WoodSymbols.Of(prize))];
        find.Node.Active = true;
        cap.Node.Active = moves;
        if (moves)
        {
            find.Node.PopIn(.8f);
            World.Tweens.Scale(cap.Node, 0, .4f).Eased(Ease.InBack).OnComplete(() => cap.Node.Active = false);
        }

        return find.Node;
    }

    /// <summary>What was not picked shows paler than what was.</summary>
    public IEnumerator<Wait> ShowRemainingCollect(IEnumerable<Gs.Prize> prizes)
    {
        foreach (var (place, prize) in Standing.ToList().Zip(prizes))
        {
            Uncover(_places.IndexOf(place), prize, true).Alpha = .4f;
        }

        yield return GameWait.Seconds(FadeTime + 1);
    }

    private void Pick(int place)
    {
        _picked = place;
        _places.ForEach(other => other.Cap.Interactable = false);
    }

    private IEnumerator<Wait> WaitMushroomLoop()
    {
        while (true)
        {
            yield return GameWait.Seconds(IdleTime);
            foreach (var (cap, _) in Standing.Where(_ => World.Random.Range(0, IdleOneIn) == 0))
            {
                cap.Node.Bump(1.15f, .6f);
            }
        }
    }
}
