using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Ten points, one for each wheel; the lowest third of the bets lights none.</summary>
public sealed class G041_MapManager(Node on, G041_GameManager hub)
    : LightMeter(on, hub.Stage, hub, new LampLook("map-point").Times(Points), "slot_super_wheel", StyleOf(hub))
{
    private const int Points = 10;

    /// <summary>The light that a wheel has brought flares up.</summary>
    public void AdvanceMapState()
    {
        if (hub.gameData.Progress.ProgressScreenLight is { } light && light.BeginNowNum < light.RunNowNum)
        {
            SetLightMap(light.BeginNowNum);
            SetLightMap(light.RunNowNum, flares: true);
            hub.soundSystem.Play(light.RunNowNum < Points ? Sound.G041_G003_SE_MeterLight : Sound.G041_SE_MeterFull);
        }
    }

    private static LockStyle StyleOf(G041_GameManager hub) =>
        new(hub.soundSystem.Entry(Sound.G041_G023_SE_Maplock), hub.soundSystem.Entry(Sound.G041_G023_SE_MapUnlock)) { LeastBet = hub.BetAboveLowestThird };
}
