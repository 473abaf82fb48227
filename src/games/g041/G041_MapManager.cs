using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Ten points, one for each wheel; the lowest third of the bets lights none.</summary>
public sealed class G041_MapManager
{
    private const int Points = 10;

    private readonly G041_GameManager _hub;
    private readonly LampRow _points;
    private readonly BetLock _lock;

    public G041_MapManager(Node on, G041_GameManager hub, Action betRaised)
    {
        _hub = hub;
        _points = new LampRow(
            on, hub.Stage.Theme, new Place(238, 112, 804, 40), new Place(8, 446, 704, 40), [.. Enumerable.Repeat(((string?)null, "map-point", 46f), Points)], "slot_super_wheel");
        _lock = new BetLock(on, new Place(290, 112, 520, 40), new Place(24, 446, 500, 40), hub, betRaised) { LeastBet = () => Bets[(int)Math.Round(Bets.Count / 3m)] };
    }

    private List<decimal> Bets => _hub.barBottomGame.m_vecBetRange;

    private Gs.CommonProgressScreenLight Lights => _hub.gameData.Progress.ProgressScreenLight;

    public void UpdateState(bool isQuiet)
    {
        if (_hub.bInFreeGame)
        {
            return;
        }

        _points.Cover(null);
        _points.Show(Lights.EndNowNum);
        if (_lock.Follow() && !isQuiet)
        {
            _hub.soundSystem.Play(_lock.IsLocked ? Sound.G041_G023_SE_Maplock : Sound.G041_G023_SE_MapUnlock);
        }
    }

    /// <summary>The name of the free games, by its key, stands in place of the points.</summary>
    public void ShowName(string key)
    {
        _points.Cover(key);
        _lock.Hide();
    }

    public void AdvanceMapState()
    {
        if (!_lock.IsLocked && Lights.RunNowNum > 0)
        {
            _points.Light(Lights.RunNowNum - 1);
            _hub.soundSystem.Play(Lights.RunNowNum < Points ? Sound.G041_G003_SE_MeterLight : Sound.G041_SE_MeterFull);
        }
    }
}
