using System.Numerics;
using Sound = Kavora.Games.G024.G024_SoundSystem.Sound;

namespace Kavora.Games.G024;

/// <summary>Ten lamps that the drums light. Lightning runs round them when the bet locks or opens them.</summary>
public sealed class G024_CollectManager : LightMeter
{
    private const int Lamps = 10;
    private const float Holds = .05f;
    private const float Flies = .5f;

    /// <summary>Seconds until the lights that fly to the meter have lit it.</summary>
    public const float Arrives = Holds + Flies;

    /// <summary>The lights that fly to the meter. They fly over the bars, so they are made later.</summary>
    public ArcFlights lights = null!;

    public G024_CollectManager(SlotStage stage, G024_GameManager hub)
        : base(stage.Screen, stage, hub, new LampLook("lamp-on", 52).Times(Lamps), "match_super_free_games", StyleOf(hub.soundSystem))
    {
        var lockEft = Arcs.Blast(Node, stage.Theme, 14);
        Lock.Changed += _ =>
        {
            lockEft.Play();
            ShowLamps(!bCoinHintIsShow);
        };
    }

    /// <summary>Lights fly from these places to the newest lamp. A locked meter gets none.</summary>
    public void FlyLights(List<Vector2> places, int count)
    {
        if (bCoinHintIsShow || count is < 1 or > Lamps || places.Count == 0)
        {
            SetLightMap(count);
            return;
        }

        places.ForEach(place => lights.Send(place, LampAt(count - 1).WorldPosition, Holds, Flies, () => SetLightMap(count, true)));
    }

    /// <summary>Shows the lamps; while the meter is locked nothing but the sign is seen.</summary>
    private void ShowLamps(bool isOpen)
    {
        for (int lamp = 0; lamp < Lamps; lamp++)
        {
            LampAt(lamp).Visible = isOpen;
        }
    }

    private static LockStyle StyleOf(G024_SoundSystem sounds) => new(sounds.Entry(Sound.G024_SE_MapUnlock), sounds.Entry(Sound.G024_SE_MapLock))
    {
        HeardAtEntry = LockEntry.Closed,
        HeardAgainWithoutBet = true,
        Change = LockChange.AtOnce,
    };
}
