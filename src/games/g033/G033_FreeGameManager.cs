using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Takes the flowers of a free spin in one by one: they fill the first machine, then the second, then a counter for further games alone.</summary>
public sealed class G033_FreeGameManager : Component
{
    private const float LeadIn = .5f;
    private const float FlyTime = .3f;
    private const float IntervalTime = .05f;
    private const float WaitTime = .9f;

    private readonly G033_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly Node _extra;
    private readonly Node _extraFlower;
    private readonly Label _extraLeft;
    private readonly Flights _pollen;
    private G033_FreeGameMachine[] _machines = [];
    private int _count;

    internal G033_FreeGameManager(Node screen, SlotTheme theme, G033_GameManager hub, Func<bool> cheers)
        : base(new Node(screen, "machines") { Active = false }.Fill())
    {
        (_hub, _theme) = (hub, theme);
        StageKit.Mascot(Node, theme, "sprigglet-figure", WoodSymbols.Rows, cheers);
        var place = new Node(Node, "extra").Stands(new Place(1102, 420, 220, 200, .8f), new Place(424, 290, 220, 200, 1.3f));
        _extra = place.Box("board", 0, 0, 220, 200);
        _extra.Picture(theme.Own("word-board"), 0, 50);
        _extraFlower = _extra.Picture(theme.Own("pollen-flower"), 34, 96, 72).Node;
        _extraLeft = _extra.Text("", 146, 132, new TextLook(56, Face.Gold, 9));
        _extra.Text("", 110, 34, new TextLook(30, Edge: 6), fit: 200).Says("g033_more_games");
        _pollen = new Flights(new Node(Node, "pollen"), theme.Own("pollen-flower"), 56);
    }

    public bool bMaxCollect => _count >= Steps[^1];

    /// <summary>The counts at which each machine and the counter begin, and that at which all are full.</summary>
    private int[] Steps => [.. _hub.gameData.symbolCollectList!.List.Select(step => step.MinCount)];

    private int Collected => _hub.gameData.sumSymbolCountMap?.GetValueOrDefault(WoodSymbols.Flower) ?? 0;

    private G033_SoundSystem Sounds => _hub.soundSystem;

    public void Init() => (Node.Active, _machines) = (false, []);

    public void ShowAllCollectSymbolImmediately(IEnumerable<ReelSet> covered)
    {
        (Node.Active, _count) = (true, Collected);
        _machines = [.. covered.Select(set => new G033_FreeGameMachine(set, _theme))];
        foreach (var (machine, first) in _machines.Zip(Steps))
        {
            machine.ShowImmediately(_count - first);
        }

        (_extra.Active, _extra.Scale) = (!bMaxCollect, Vector2.One);
        _extraLeft.Set(Steps[^1] - Math.Max(_count, Steps[^2]));
    }

    /// <param name="games">What the spin has added; each thing that it fills tells its share.</param>
    internal IEnumerator<Wait> ShowAllCollectSymbol(IEnumerable<LandingSymbols> sets, int games)
    {
        var flowers = sets.SelectMany(set => set.Wins.CellsOf(WoodSymbols.Flower).Select(cell => (set.Wins.Figures, cell))).Take(Steps[^1] - _count).ToList();
        int share = games / Math.Max(1, Steps.Count(step => step > _count && step <= Collected));
        foreach (var (figures, (reel, row)) in flowers)
        {
            figures.Play(reel, row, SymbolMotions.Win);
            yield return GameWait.Seconds(LeadIn);
            figures.PlayOnce(reel, row, SymbolMotions.Fire);
            yield return Wait.For(Collect(figures.PlaceOf(reel, row), share));
            yield return GameWait.Seconds(IntervalTime);
        }

        yield return GameWait.Seconds(flowers.Count > 0 ? WaitTime - IntervalTime : 0);
    }

    private IEnumerator<Wait> Collect(Node flower, int games)
    {
        int step = Array.FindLastIndex(Steps, first => first <= _count);
        int slot = _count - Steps[step];
        var machine = _machines.ElementAtOrDefault(step);
        Sounds.Play(Sound.G033_G022_SE_LightPoint);
        _pollen.Fly(flower.WorldPosition, (machine?.SlotAt(slot) ?? _extraFlower).WorldPosition, FlyTime);
        yield return GameWait.Seconds(FlyTime);
        Sounds.Play(Sound.G033_G001_SE_Bloom);
        _count++;
        if (machine is null)
        {
            _extraLeft.Set(Steps[^1] - _count);
            _extraFlower.Bump(1.6f);
        }
        else
        {
            machine.Bloom(slot);
        }

        if (_count == Steps[step + 1])
        {
            yield return Wait.For(machine is null ? CloseCounter(games) : Open(step, games));
        }
    }

    private IEnumerator<Wait> Open(int machine, int games)
    {
        yield return GameWait.Seconds(WaitTime);
        Sounds.PlayAudio(Sound.G033_G025_SE_ReelSetBoom, .625f);
        yield return Wait.For(_machines[machine].Open());
        yield return Wait.For(_hub.panelManager.ShowFreeGameAdd(games));
        if (machine + 1 < _machines.Length)
        {
            Sounds.PlayAudio(Sound.G033_SE_ReelSetUnlock, .44f);
            yield return Wait.For(_machines[machine + 1].Unlock());
        }
    }

    private IEnumerator<Wait> CloseCounter(int games)
    {
        World.Tweens.Scale(_extra, 0, 1.8f).Eased(Ease.InBack);
        return _hub.panelManager.ShowFreeGameAdd(games);
    }
}
