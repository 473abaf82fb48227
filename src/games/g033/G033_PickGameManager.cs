using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Plays what is found under the mushrooms: butterflies win a rung, level-ups raise the marker, and the second skull ends it all.</summary>
public sealed class G033_PickGameManager : Component
{
    private const int MaxCountButterfly = 4;
    private const int MaxCountLevelup = 9;
    private const float RevealTime = 1.333f;
    private const float FlyTime = .55f;

    private static readonly Color Dim = Color.Hex(0x6A4A3A, .35f);

    private readonly G033_GameManager _hub;
    private readonly PrizeLadder _ladder;
    private readonly Label _butterflies;
    private readonly Label _levelUps;
    private readonly Image[] _skulls;
    private readonly OneShot _ending;
    private readonly List<int> _found = [];
    private IList<Gs.Prize> _rungs = [];

    internal G033_PickGameManager(Node stage, SlotTheme theme, G033_GameManager hub)
        : base(stage)
    {
        _hub = hub;
        _ladder = new PrizeLadder(stage, theme);
        Mushrooms = new Mushrooms(stage, theme);
        _butterflies = Counter(Board(theme, 0, "g033_hidden"), WoodSymbols.Butterfly);
        _levelUps = Counter(Board(theme, 1, "g033_hidden"), WoodSymbols.LevelUp);
        var skulls = Board(theme, 2, "g033_skulls");
        _skulls = [.. Enumerable.Range(0, 2).Select(slot => skulls.Picture(WoodSymbols.PictureOf(WoodSymbols.Skull), 36 + slot * 76, 44, 72))];
        _ending = CaptionKit.Caption(stage, "g033_end", WoodSymbols.PictureOf(WoodSymbols.Skull), 3);
    }

    internal Mushrooms Mushrooms { get; }

    private G033_SoundSystem Sounds => _hub.soundSystem;

    private int SkullCount => _found.Count(find => find == WoodSymbols.Skull);

    /// <summary>The field as these picks have left it.</summary>
    public void ShowAllCollectImmediately(Gs.G033WheelStepInfo info, IEnumerable<int> picks)
    {
        _rungs = info.Step.PrizeList;
        _found.Clear();
        _ladder.InitPrize(_rungs);
        Mushrooms.Init();
        foreach (var (place, prize) in picks.Zip(info.GetPrizeList))
        {
            _found.Add(WoodSymbols.Of(prize));
            Mushrooms.Uncover(place, prize, false);
            if (_found[^1] == WoodSymbols.Butterfly)
            {
                _ladder.Win(_rungs.IndexOf(prize));
            }
            else if (_found[^1] == WoodSymbols.LevelUp)
            {
                _ladder.Climb(false);
            }
        }

        ShowCounts();
    }

    public IEnumerator<Wait> ShowCollect(int iClickIndex, Gs.Prize prize)
    {
        int symbol = WoodSymbols.Of(prize);
        var find = Mushrooms.Uncover(iClickIndex, prize, true);
        _found.Add(symbol);
        Sounds.Play(symbol == WoodSymbols.Skull ? Sound.G033_SE_RevealSkull : Sound.G033_G022_SE_RevealReward);
        yield return GameWait.Seconds(RevealTime);
        yield return Wait.For(symbol switch
        {
            WoodSymbols.Skull => ShowSkull(find),
            WoodSymbols.LevelUp => ShowLevelUp(),
            _ => ShowButterfly(find, _rungs.IndexOf(prize)),
        });
    }

    /// <summary>Pays the marker's rung.</summary>
    public IEnumerator<Wait> ShowCollectFinish(Gs.G033WheelStepInfo info)
    {
        if (info.DeadCount >= _skulls.Length)
        {
            _ending.Play();
            for (int toll = 0; toll < 3; toll++)
            {
                Sounds.Play(Sound.G033_SE_EndBonus);
                Array.ForEach(_skulls, skull => skull.Node.Bump(1.4f, .6f));
                yield return GameWait.Seconds(1);
            }
        }

        if (_ladder.IsOnTop)
        {
            Sounds.Play(Sound.G033_SE_Highest);
        }

        Sounds.Play(Sound.G033_SE_YounggirLaugh);
        yield return Wait.For(Cheer());
        yield return Wait.For(Pay(info.NowIdx));
    }

    private static Label Counter(Node board, int symbol)
    {
        board.Picture(WoodSymbols.PictureOf(symbol), 34, 44, 72);
        return board.Text("", 148, 80, new TextLook(54, Face.Gold, 9));
    }

    private Node Board(SlotTheme theme, int place, string caption)
    {
        var board = new Node(Node, "counter").Stands(new Place(478 + place * 250, 52, 220, 150, .92f), new Place(430, 118 + place * 158, 220, 150, 1.05f));
        board.Picture(theme.Own("word-board"), 0, 0);
        board.Text("", 110, 132, new TextLook(23, Edge: 5), fit: 190).Says(caption);
        return board;
    }

    private void ShowCounts()
    {
        _butterflies.Set(MaxCountButterfly - _found.Count(find => find == WoodSymbols.Butterfly));
        _levelUps.Set(MaxCountLevelup - _found.Count(find => find == WoodSymbols.LevelUp));
        foreach (var (slot, skull) in _skulls.Index())
        {
            skull.Color = slot < SkullCount ? Color.White : Dim;
        }
    }

    private IEnumerator<Wait> ShowSkull(Node find)
    {
        var slot = _skulls[SkullCount - 1].Node;
        Sounds.Play(Sound.G033_SE_SkullFly);
        yield return Fly(WoodSymbols.PictureOf(WoodSymbols.Skull), find, slot);
        ShowCounts();
        slot.Bump(1.6f);
    }

    private IEnumerator<Wait> ShowLevelUp()
    {
        ShowCounts();
        Sounds.Play(Sound.G033_SE_Jump);
        _ladder.Climb(true);
        return Cheer();
    }

    private IEnumerator<Wait> ShowButterfly(Node find, int rung)
    {
        ShowCounts();
        find.Pulse(1.2f, .3f);
        yield return Wait.For(_ladder.RunLight(rung, () => Sounds.Play(Sound.G033_G021_SE_LightFrame)));
        find.Calm();
        Sounds.Play(Sound.G033_SE_ButterflyFly);
        yield return Fly(WoodSymbols.PictureOf(WoodSymbols.Butterfly), find, _ladder.RungAt(rung));
        Sounds.Play(Sound.G033_G021_SE_ButterflyStop);
        _ladder.Win(rung);
        yield return Wait.For(Pay(rung));
    }

    private IEnumerator<Wait> Cheer()
    {
        _ladder.Cheers = true;
        yield return GameWait.Seconds(1.5f);
        _ladder.Cheers = false;
    }

    private IEnumerator<Wait> Pay(int rung)
    {
        var bar = _hub.barBottomGame;
        _ladder.RungAt(rung).Bump();
        yield return Fly("kit/coin", _ladder.RungAt(rung), bar.m_unaTotalWin.Node);
        Sounds.Play(Sound.G033_LSE_WinningsLow);
        bar.ShowWin(ServerNumber.Decimal(_rungs[rung].Coins.Coin), false, true, -1, null, false);
        yield return Wait.While(() => bar.m_unaTotalWin.Enabled);
        Sounds.Stop(Sound.G033_LSE_WinningsLow);
        Sounds.Play(Sound.G033_SE_WinningsLow_Stop);
    }

    private Wait Fly(string picture, Node from, Node to)
    {
        ThrowKit.Throw(_hub.tipManager.Node, picture, 110, from, to, FlyTime);
        return GameWait.Seconds(FlyTime);
    }
}
