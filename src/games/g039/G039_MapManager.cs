/*
 * Draws the meter, a bar with stops 0 to 18 of which four are stations, and moves its marker.
 * FollowBet redraws it at once from the stop that the server's record gives as the end, and passes
 * the bet to the lock. AdvanceMapState plays the hop from the record's begin stop to its run stop.
 * Both draw through UpdateMapState, which ends in Put; Put remembers the stop, so that the marker
 * and the fill can be set again when the screen changes its form.
 */
using System.Numerics;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The row of stops along which a marker hops each time that free games are won. It is locked for the lowest third of the bets.</summary>
public sealed class G039_MapManager : Component, IMachinePart
{
    private const int LastStation = 18;
    private const float MoveTime = .6f;
    private const float Middle = 24;
    private const float Margin = 34;
    private const float Wide = 948;
    private const float Upright = 708;

    private static readonly int[] Stations = [2, 6, 11, LastStation];
    private static readonly Color PAST_COLOR = new(.55f, .55f, .55f);
    /// <summary>
    /// "still" is needed besides "pulse" to bring a station that the marker has left back to scale
    /// 1.
    /// </summary>
    private static readonly ClipSet Pulsing = new(
        "station",
        new Clip("still", .1f, false, new Track("", Moves.Scale, (0, 1))),
        new Clip("pulse", .9f, true, new Track("", Moves.Scale, (0, 1), (.45f, 1.2f), (.9f, 1))));

    private readonly G039_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly Image[] _imgMapIconArray;
    private readonly Image _fill;
    private readonly Node _rectNowIcon;
    private readonly BetLock _lock;
    /// <summary>
    /// The stop last given to Put; during a hop it is still the one the marker came from.
    /// </summary>
    private int _shown;

    internal G039_MapManager(Node screen, SlotTheme theme, G039_GameManager hub) : base(new Node(screen, "meter"))
    {
        (_hub, _theme) = (hub, theme);
        // Of each pair of places the first is for the wide screen and the second for the upright
        // one.
        Node.Stands(new Place(166, 108, Wide, 48), new Place(6, 482, Upright, 48));
        Node.Bar("slot-kit/meter", 0, 0, Wide, 28).Node.Stands(new Place(0, Middle - 14, Wide, 28), new Place(0, Middle - 14, Upright, 28));
        _fill = Node.Bar("slot-kit/meter-fill", 0, 0, Wide, 13);
        _imgMapIconArray = [.. Enumerable.Range(0, LastStation + 1).Select(AddIcon)];
        _rectNowIcon = Node.Picture(theme.Own("marker"), 0, 0, 46).Node;
        // Comes after the icons, the fill and the marker are made, since Put reads the first and
        // moves the other two.
        Node.OnForm(_ => Put(_shown));
        var style = new LockStyle(hub.soundSystem.Entry(Sound.G039_SE_MeterLock), hub.soundSystem.Entry(Sound.G039_SE_MeterUnlock)) { Says = "g039_meter_bet", LeastBet = hub.BetAboveLowestThird, HeardAtEntry = LockEntry.Closed };

        // Over the plain stops before the last station, so that all stations stay in sight.
        _lock = new BetLock(Node, new Place(644, 3, 204, BetLock.Height), new Place(461, 6, 204, BetLock.Height, .84f), hub, style);
    }

    /// <summary>
    /// Without a record the numbers are all 0: the meter then stands at its start and
    /// AdvanceMapState does nothing.
    /// </summary>
    private Gs.CommonProgressScreenLight Light => _hub.gameData.Bingo.ScreenLight ?? new();

    public void FollowBet(decimal bet, bool isFirst)
    {
        UpdateMapState(Light.EndNowNum);
        _lock.FollowBet(bet, isFirst);
    }

    public void AdvanceMapState()
    {
        // Equal numbers mean that nothing was gained, so the meter stays as it is. The hop runs on
        // after this method returns.
        if (Light.BeginNowNum < Light.RunNowNum)
        {
            Run(WaitAdvanceMapState(Light.BeginNowNum, Light.RunNowNum));
        }
    }

    private Image AddIcon(int stop)
    {
        bool isStation = Stations.Contains(stop);
        var (width, height) = isStation ? (stop == LastStation ? 98f : 90f, 44f) : (28f, 25f);
        var icon = Node.Picture(_theme.Own(isStation ? "station-1" : "stop"), 0, 0, width, height);
        // Centres are spread evenly between the margins: (948 - 68 - 8) / 18 is about 48 a stop on
        // the wide screen, (708 - 68 - 8) / 18 about 35 on the upright one, where the icons shrink
        // to .84. Half the width is taken off to get from the centre to the left edge.
        icon.Node.OnForm(upright => icon.Node.Put(new Place(
            Margin + stop * ((upright ? Upright : Wide) - 2 * Margin - 8) / LastStation - width / 2, Middle - height / 2, width, height, upright ? .84f : 1)));
        if (isStation)
        {
            icon.Node.TextInside("", new TextLook(stop == LastStation ? 21 : 22, Edge: 5), 16, .48f)
                .Says(stop == LastStation ? "g039_station_super" : "g039_station_mega");
        }

        // Not kept here because UpdateMapState gets it back from the icon's node; without it that
        // lookup would find nothing to play.
        _ = new Animator(icon.Node, Pulsing);
        return icon;
    }

    /// <summary>The marker is not seen at the start and on a station, which shines instead.</summary>
    private void UpdateMapState(int stop)
    {
        foreach (var (place, icon) in _imgMapIconArray.Index())
        {
            bool isStation = Stations.Contains(place);
            bool isReached = isStation && place == stop;
            // Pictures 1 and 2 are a mega station ahead or reached, 3 and 4 the same for the last
            // one. At stop 6, station 6 shows picture 2, station 18 shows 3, and station 2 shows
            // 1, darkened as passed.
            int station = (place == LastStation ? 3 : 1) + (isReached ? 1 : 0);
            icon.Picture = World.Art[_theme.Own(isStation ? FormattableString.Invariant($"station-{station}") : "stop")];
            icon.Color = place < stop ? PAST_COLOR : Color.White;
            icon.Node.Get<Animator>()!.Play(isReached ? "pulse" : "still");
        }

        Put(stop);
        _rectNowIcon.Active = stop > 0 && !Stations.Contains(stop);
    }

    private void Put(int stop)
    {
        _rectNowIcon.Position = PlaceOf(_shown = stop);
        FillTo(_imgMapIconArray[stop].Node.Position.X);
    }

    private void FillTo(float end)
    {
        // The fill starts at 8, so an end of 100 makes it 92 wide. An end before 8 gives 0 and not
        // a negative width, and up to 42 the fill is not drawn at all.
        _fill.Node.At(8, Middle - 7, Math.Max(0, end - 8), 13);
        _fill.Enabled = end > Margin + 8;
    }

    /// <summary>
    /// The height is the same for all stops, so the way between two of them is level and the bow
    /// comes from the hop alone.
    /// </summary>
    private Vector2 PlaceOf(int stop) => new(_imgMapIconArray[stop].Node.Position.X, -Middle + 4);

    private IEnumerator<Wait> WaitAdvanceMapState(int iBeginNowNum, int iRunNowNum)
    {
        UpdateMapState(iBeginNowNum);
        // From the start or a station the marker is hidden and must first pop up, which adds .6
        // seconds.
        if (!_rectNowIcon.Active)
        {
            _rectNowIcon.PopIn(MoveTime);
            yield return MoveTime;
        }

        _imgMapIconArray[iBeginNowNum].Color = PAST_COLOR;
        var (start, end) = (PlaceOf(iBeginNowNum), PlaceOf(iRunNowNum));
        float height = (end - start).Length() / 2;
        World.Tweens.Move(_rectNowIcon, end, MoveTime).Eased(Ease.Linear);
        // Up in half the time and back in the other half, so the bow ends with the level move. Its
        // height is half the distance: stops 48 apart give 24.
        World.Tweens.Shift(_rectNowIcon, new Vector2(0, height), MoveTime / 2).Eased(Ease.Out).Loops(2, true);
        World.Tweens.To(() => start.X, FillTo, end.X, MoveTime, _fill).Eased(Ease.Linear);
        // The extra .05 lets the tweens end before UpdateMapState sets the same places outright.
        yield return MoveTime + .05f;
        if (!Stations.Contains(iRunNowNum))
        {
            _hub.soundSystem.Play(Sound.G039_015_SE_FGMeter);
            UpdateMapState(iRunNowNum);
            _rectNowIcon.Bump(1.5f);
            yield break;
        }

        _hub.soundSystem.Play(Sound.G039_015_SE_MSBonusMeter);
        World.Tweens.Stretch(_rectNowIcon, Vector2.Zero, .75f).Eased(Ease.InBack);
        yield return .75f;
        // The shrunken marker gets its size back for its next hop. UpdateMapState hides it in the
        // same step, with no wait between, so it is not seen large on the station.
        _rectNowIcon.Stretch = Vector2.One;
        UpdateMapState(iRunNowNum);
        OneShotKit.Flash(_imgMapIconArray[iRunNowNum].Node, 45, 22, 260).Play();
    }
}
