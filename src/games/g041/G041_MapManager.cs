/*
 * Shows how far the player is on the way to the wheel as a row of lights over two streams that
 * drift against each other. AdvanceMapState adds the light that a reply reports, and RoundEnds
 * clears a full row. The lock follows the bet through the base class, with the style that StyleOf
 * gives it.
 */
using System.Numerics;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Ten points over glowing water, one for each wheel; the lowest third of the bets lights none.</summary>
public sealed partial class G041_MapManager : LightMeter
{
    private const int Points = 10;
    private const float Way = 800;

    private static readonly ClipSet Flowing = new("water", new Clip("flow", 12, true,
        new Track("near", Moves.X, (0, -Way), (12, Way, Ease.Linear)),
        new Track("far", Moves.X, (0, Way), (12, -Way, Ease.Linear))));

    private G041_GameManager Hub { get; }

    public G041_MapManager(Node on, G041_GameManager hub)
        : base(on, hub.Stage, hub, new LampLook("map-point").Times(Points), "slot_super_wheel", StyleOf(hub))
    {
        const float Width = 640;
        Hub = hub;
        var water = new Node(Row, "water") { SiblingIndex = 0, Alpha = .4f, AnchorMin = new Vector2(.01f, .06f), AnchorMax = new Vector2(.99f, .94f) };
        _ = new RectMask(water);
        foreach (string current in (string[])["near", "far"])
        {
            // The names "near" and "far" must match the tracks of Flowing, which move the streams
            // by them.
            var stream = water.Picture(hub.Stage.Theme.Own("light-stream"), 130, -72, Width);
            (stream.Blend, stream.Node.Name) = (Blend.Add, current);
        }

        _ = new Animator(water, Flowing, "flow");
    }

    /// <summary>All lights go out with the end of what the last one has won.</summary>
    public override void RoundEnds()
    {
        base.RoundEnds();
        // The remainder clears only a full row: 10 lights become 0, while 7 stay 7.
        SetLightMap(Lit() % Points);
    }

    /// <summary>The light that a wheel has brought flares up.</summary>
    public void AdvanceMapState()
    {
        if (Hub.gameData.Progress.ProgressScreenLight is { } light && light.BeginNowNum < light.RunNowNum)
        {
            // All lights but the newest are set without a flare first. Going from 3 to 4 sets 3
            // quietly, then flares the fourth; the tenth has a sound of its own.
            SetLightMap(light.RunNowNum - 1);
            SetLightMap(light.RunNowNum, flares: true);
            Hub.soundSystem.Play(light.RunNowNum < Points ? Sound.G041_G003_SE_MeterLight : Sound.G041_SE_MeterFull);
        }
    }

    /// <summary>
    /// Static, because the base constructor needs it before Hub is set; the hub must have its
    /// sounds by then.
    /// </summary>
    private static LockStyle StyleOf(G041_GameManager hub) =>
        new(hub.soundSystem.Entry(Sound.G041_G023_SE_Maplock), hub.soundSystem.Entry(Sound.G041_G023_SE_MapUnlock)) { LeastBet = hub.BetAboveLowestThird, HeardAtEntry = LockEntry.Closed };
}
