using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>The string of lights: one for each time that free games were won. Stars are mega games, the tree is ultra.</summary>
public sealed class G020_CollectMgr
{
    private const int Steps = 16;

    private readonly G020_GameManager _hub;
    private readonly LampRow _lamps;
    private readonly BetLock _lock;

    public G020_CollectMgr(Node on, SlotTheme theme, G020_GameManager hub, Action betRaised)
    {
        _hub = hub;
        _lamps = new LampRow(on, theme, new Place(178, 112, 924, 40), new Place(8, 512, 704, 40), [.. Enumerable.Range(1, Steps).Select(LampOf)]);
        _lock = new BetLock(on, new Place(380, 112, 520, 40), new Place(110, 512, 500, 40), hub, betRaised);
    }

    public Button btnOpenFeature => _lock.Button;

    /// <summary>Without the lamp of the free games under way.</summary>
    private int iProgress => _hub.gameData.extraInfo.ProgressSfg?.Current ?? 0;

    public void SetProgressInfo()
    {
        _lamps.Cover(null);
        _lamps.Show(iProgress);
    }

    public void AddOneProgress()
    {
        if (!_lock.IsLocked)
        {
            _lamps.Light(iProgress);
            _hub.soundSystem.Play(_hub.gameData.HasWilds ? Sound.G015_SE_MeterCoin_max : Sound.G015_SE_MeterCoin);
        }
    }

    public void CheckFeature(bool isQuiet)
    {
        if (_lock.Follow() && !isQuiet)
        {
            _hub.soundSystem.Play(Sound.G020_SE_MeterONOFF);
        }
    }

    /// <summary>The name of the free games stands in place of the lamps.</summary>
    public void CheckBarShowFree()
    {
        _lamps.Cover(_hub.gameData.GradeName);
        _lock.Hide();
    }

    private static (string? Dark, string Lit, float Size) LampOf(int step)
    {
        (string name, float size) = step switch
        {
            4 or 8 => ("star", 58),
            Steps => ("tree", 68),
            _ => ("lamp", 46),
        };
        return ($"meter-{name}-off", $"meter-{name}-on", size);
    }
}
