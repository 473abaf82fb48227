using System.Numerics;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The row of stops along which a marker hops each time that free games are won. It is locked for the lowest third of the bets.</summary>
public sealed class G039_MapManager : Component, IMachinePart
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
    private readonly BetLock _lock;
    private int _shown;

    internal G039_MapManager(Node screen, SlotTheme theme, G039_GameManager hub) : base(new Node(screen, "meter"))
    {
        (_hub, _theme) = (hub, theme);
        Node.Stands(new Place(166, 112, 948, 40), new Place(6, 485, 708, 40));
        Node.Bar("slot-kit/meter", 0, 0, 948, 28).Node.Stands(new Place(0, 10, 948, 28), new Place(0, 10, 708, 28));
        Node.Bar("slot-kit/meter-fill", 0, 0, 932, 13).Node.Stands(new Place(8, 17, 932, 13), new Place(8, 17, 692, 13));
        m_imgMapIconArray = [.. Enumerable.Range(0, LastStation + 1).Select(AddIcon)];
        rectNowIcon = Node.Picture(theme.Own("marker"), 0, 0, 46).Node;
        rectNowIcon.OnForm(_ => Put(_shown));
        var style = new LockStyle(hub.soundSystem.Entry(Sound.G039_SE_MeterLock), hub.soundSystem.Entry(Sound.G039_SE_MeterUnlock));
        var (wide, upright) = (new Place(324, 0, BetLock.Width, BetLock.Height), new Place(204, 0, BetLock.Width, BetLock.Height));
        _lock = new BetLock(Node, wide, upright, hub, style with { LeastBet = hub.BetAboveLowestThird });
    }

    private Gs.CommonProgressScreenLight Light => _hub.gameData.Bingo.ScreenLight ?? new();

    public void FollowBet(decimal bet, bool isFirst)
    {
        Show(Light.EndNowNum);
        _lock.FollowBet(bet, isFirst);
    }

    public void AdvanceMapState()
    {
        if (Light.BeginNowNum < Light.RunNowNum)
        {
            Run(WaitAdvanceMapState(Light.BeginNowNum, Light.RunNowNum));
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
