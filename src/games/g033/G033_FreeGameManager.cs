using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Takes the flowers of a free spin in one by one: they fill the first machine, then the second, then a counter for further games alone.</summary>
public sealed class G033_FreeGameManager : Component
{
    /// <summary>Two machines and the counter.</summary>
    private const int Things = 3;

    private const float LeadIn = .5f;
    private const float IntervalTime = .05f;
    private const float WaitTime = .9f;
    private const float FlyTime = .45f;

    /// <summary>Where the full counter is, off the screen.</summary>
    private static readonly Vector2 Gone = new(500, 0);

    private readonly G033_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly Node _extra;
    private readonly Node _extraFlower;
    private readonly Label _extraLeft;
    private readonly Flights _pollen;
    private G033_FreeGameMachine[] _machines = [];
    private int _count;

    internal G033_FreeGameManager(Node screen, SlotTheme theme, G033_GameManager hub)
        : base(new Node(screen, "machines") { Active = false }.Fill())
    {
        (_hub, _theme) = (hub, theme);
        var place = new Node(Node, "extra").Stands(new Place(1102, 420, 220, 200, .8f), new Place(570, 300, 220, 200, .66f));
        _extra = place.Box("board", 0, 0, 220, 200);
        _extra.Picture(theme.Own("word-board"), 0, 50);
        _extraFlower = _extra.Picture(theme.Own("pollen-flower"), 34, 96, 72).Node;
        _extraLeft = _extra.Text("", 146, 132, new TextLook(56, Face.Gold, 9));
        _extra.Text("", 110, 34, new TextLook(34, Edge: 6), fit: 210).Says("g033_more_games");
        _pollen = new Flights(new Node(Node, "pollen"), theme.Own("pollen-flower"), 64) { Rests = .35f, Path = Flights.Evenly };
    }

    /// <summary>The counter was filled, and nothing is collected any more. Who comes back after that sees flowers fly to where it has gone.</summary>
    public bool bMaxCollect { get; private set; }

    /// <summary>The counts at which each machine and the counter begin, and that at which all are full. The first free spin names all but the first.</summary>
    private int[] Steps => _hub.gameData.symbolCollectList is { List.Count: > Things } steps
        ? [0, .. steps.List.Skip(1).Take(Things).Select(step => step.MinCount)]
        : [0, 10, 20, 30];

    private G033_SoundSystem Sounds => _hub.soundSystem;

    public void Init() => (Node.Active, _machines, bMaxCollect) = (false, [], false);

    internal void ShowAllCollectSymbolImmediately(IEnumerable<ReelSet> covered, int flowers)
    {
        (Node.Active, _count) = (true, flowers);
        _machines = [.. covered.Select(set => new G033_FreeGameMachine(set, _theme))];
        foreach (var (machine, first) in _machines.Zip(Steps))
        {
            machine.ShowImmediately(_count - first);
        }

        _extra.Shift = _count < Steps[^1] ? Vector2.Zero : Gone;
        TellLeft();
    }

    /// <param name="games">What the spin has added; each thing that it fills tells its share.</param>
    internal IEnumerator<Wait> ShowAllCollectSymbol(IEnumerable<G033_WinSymbolSystemFree> sets, int games)
    {
        int room = _count < Steps[^1] ? Steps[^1] - _count : int.MaxValue;
        var flowers = sets.SelectMany(set => set.Flowers.Select(cell => (Set: set, cell.Reel, cell.Row))).Take(room).ToList();
        int share = games / Math.Max(1, Steps.Count(step => step > _count && step <= _count + flowers.Count));
        foreach (var (set, reel, row) in flowers)
        {
            set.ShowActiveSymbol(reel, row);
            yield return LeadIn;
            yield return Wait.For(Collect(set.Wins.MiddleOf(reel, row), share));
            yield return IntervalTime;
        }

        yield return flowers.Count > 0 ? WaitTime - IntervalTime : 0;
    }

    private void TellLeft() => _extraLeft.Set(Math.Max(0, Steps[^1] - Math.Max(_count, Steps[^2])));

    private IEnumerator<Wait> Collect(Vector2 flower, int games)
    {
        int step = Math.Min(Array.FindLastIndex(Steps, first => first <= _count), Things - 1);
        int slot = _count - Steps[step];
        var machine = _machines.ElementAtOrDefault(step);
        Sounds.Play(Sound.G033_G022_SE_LightPoint);
        _pollen.Fly(flower, (machine?.SlotAt(slot) ?? _extraFlower).WorldPosition, FlyTime);
        yield return FlyTime;
        _count++;
        if (machine is null)
        {
            Sounds.Play(Sound.G033_G001_SE_Bloom);
            TellLeft();
            _extraFlower.Bump(1.6f);
        }
        else
        {
            Sounds.PlayAudio(Sound.G033_G001_SE_Bloom, .4f);
            machine.Bloom(slot);
        }

        if (_count == Steps[step + 1])
        {
            yield return Wait.For(machine is null ? CloseCounter(games) : Open(step, games));
        }
    }

    private IEnumerator<Wait> Open(int machine, int games)
    {
        yield return WaitTime;
        Sounds.PlayAudio(Sound.G033_G025_SE_ReelSetBoom, .625f);
        yield return Wait.For(_machines[machine].Open());
        yield return Wait.For(_hub.panelManager.ShowFreeGameAdd(games));
        if (machine + 1 < _machines.Length)
        {
            Sounds.PlayAudio(Sound.G033_SE_ReelSetUnlock, .44f);
            yield return Wait.For(_machines[machine + 1].Unlock());
        }
    }

    /// <summary>The full counter leaves the screen, while its games are told.</summary>
    private IEnumerator<Wait> CloseCounter(int games)
    {
        bMaxCollect = true;
        World.Tweens.Shift(_extra, Gone, 1).Eased(Ease.InBack).After(.8f);
        return _hub.panelManager.ShowFreeGameAdd(games);
    }
}
