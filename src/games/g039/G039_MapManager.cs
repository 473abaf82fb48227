using System.Numerics;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The row of stops along which a marker hops each time that free games are won. It is locked for the lowest third of the bets.</summary>
public sealed class G039_MapManager : Component
{
    private const int LastStation = 18;
    private const float fMoveTime = .6f;
    private const float MarkerHeight = 14;

    private static readonly int[] Stations = [2, 6, 11, LastStation];
    private static readonly Color PAST_COLOR = new(.55f, .55f, .55f);
    private static readonly ClipSet Pulsing = new(
        "station",
        new Clip("still", .1f, false, new Track("", Moves.Scale, (0, 1))),
        new Clip("pulse", .9f, true, new Track("", Moves.Scale, (0, 1), (.45f, 1.25f), (.9f, 1))));

    private readonly G039_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly Image[] m_imgMapIconArray;
    private readonly Node rectNowIcon;
    private readonly Node _lock;
    private readonly Action _betRaised;
    private bool? _isLocked;
    private int _shown;

    internal G039_MapManager(Node screen, SlotTheme theme, G039_GameManager hub, Action betRaised) : base(new Node(screen, "meter"))
    {
        (_hub, _theme, _betRaised) = (hub, theme, betRaised);
        Node.Stands(new Place(166, 112, 948, 40), new Place(6, 485, 708, 40));
        Node.Bar("slot-kit/meter", 0, 0, 948, 28).Node.Stands(new Place(0, 10, 948, 28), new Place(0, 10, 708, 28));
        Node.Bar("slot-kit/meter-fill", 0, 0, 932, 13).Node.Stands(new Place(8, 17, 932, 13), new Place(8, 17, 692, 13));
        m_imgMapIconArray = [.. Enumerable.Range(0, LastStation + 1).Select(AddIcon)];
        rectNowIcon = Node.Picture(theme.Own("marker"), 0, 0, 46).Node;
        rectNowIcon.OnForm(_ => Put(_shown));
        _lock = BarKit.Field(Node, 0, 0, 500, 38).Stands(new Place(224, 4, 500, 38), new Place(104, 4, 500, 38));
        _lock.Name = "unlock";
        _lock.TextInside("", new TextLook(22, Face.Gold, 4), 52).Says("slot_meter_low");
        _lock.Picture("kit/lock", 8, -4, 42);
        _lock.Get<Image>()!.Hit = true;
        new Button(_lock).AddClick(Btn_SetCurrBet);
    }

    private Gs.CommonProgressScreenLight Light => _hub.gameData.Bingo.ScreenLight ?? new();

    private BarBottomGame Bar => _hub.barBottomGame;

    private int FirstOpenBet => (int)Math.Round(Bar.m_vecBetRange.Count / 3m);

    public void UpdateMapState(int iBetRangeUse)
    {
        Show(Light.EndNowNum);
        bool isLocked = iBetRangeUse < FirstOpenBet;
        if (_isLocked == isLocked)
        {
            return;
        }

        if (_isLocked is not null)
        {
            _hub.soundSystem.Play(isLocked ? Sound.G039_SE_MeterLock : Sound.G039_SE_MeterUnlock);
        }

        World.Tweens.Kill(_lock);
        _lock.Active = true;
        World.Tweens.Stretch(_lock, new Vector2(1, isLocked ? 1 : 0), _isLocked is null ? .01f : .25f).OnComplete(() => _lock.Active = isLocked);
        _isLocked = isLocked;
    }

    public void AdvanceMapState()
    {
        if (Light.BeginNowNum < Light.RunNowNum)
        {
            Run(WaitAdvanceMapState(Light.BeginNowNum, Light.RunNowNum));
        }
    }

    /// <summary>Chooses the lowest bet that opens the meter.</summary>
    public void Btn_SetCurrBet()
    {
        if (_hub.RaiseBetTo(FirstOpenBet))
        {
            _betRaised();
        }
    }

    private Image AddIcon(int stop)
    {
        float size = Stations.Contains(stop) ? 48 : 30;
        var icon = Node.Picture(_theme.Own("stop"), 0, 0, size);
        icon.Node.OnForm(upright => icon.Node.At(26 + stop * ((upright ? 708 : 948) - 56f) / LastStation - size / 2, 38 - size, size, size));
        _ = new Animator(icon.Node, Pulsing);
        return icon;
    }

    /// <summary>The marker is not seen at the start and on a station, which shines instead.</summary>
    private void Show(int stop)
    {
        foreach (var (place, icon) in m_imgMapIconArray.Index())
        {
            int station = (place == LastStation ? 3 : 1) + (place == stop ? 1 : 0);
            bool isStation = Stations.Contains(place);
            icon.Picture = World.Art[_theme.Own(isStation ? FormattableString.Invariant($"station-{station}") : "stop")];
            icon.Color = place < stop ? PAST_COLOR : Color.White;
            icon.Node.Get<Animator>()!.Play(isStation && place == stop ? "pulse" : "still");
        }

        Put(stop);
        rectNowIcon.Active = stop > 0 && !Stations.Contains(stop);
    }

    private void Put(int stop) => rectNowIcon.Position = PlaceOf(_shown = stop);

    private Vector2 PlaceOf(int stop) => new(m_imgMapIconArray[stop].Node.Position.X, -MarkerHeight);

    private IEnumerator<Wait> WaitAdvanceMapState(int iBeginNowNum, int iRunNowNum)
    {
        Show(iBeginNowNum);
        if (!rectNowIcon.Active)
        {
            yield return Wait.For(BingoBoards.Pop(rectNowIcon, true));
        }

        World.Tweens.Move(rectNowIcon, PlaceOf(iRunNowNum), fMoveTime).Eased(Ease.Linear);
        World.Tweens.Shift(rectNowIcon, new Vector2(0, 40), fMoveTime / 2).Eased(Ease.Out).Loops(2, true);
        yield return GameWait.Seconds(fMoveTime + .05f);
        bool isStation = Stations.Contains(iRunNowNum);
        _hub.soundSystem.Play(isStation ? Sound.G039_015_SE_MSBonusMeter : Sound.G039_015_SE_FGMeter);
        rectNowIcon.Bump(1.6f);
        if (isStation)
        {
            yield return GameWait.Seconds(.75f);
        }

        Show(iRunNowNum);
    }
}
