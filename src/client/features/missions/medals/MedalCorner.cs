/*
 * Runs the medal corner of the mission panel. At first it shows the record already at hand, then
 * fetches a fresh one, opens the track's button and holds back medals that are still to fly. Fly
 * sends the icons off, and WaitFlight updates the gauge as they arrive. MedalTrack reads IsFlying
 * to tell whether they have landed.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The medals on the mission panel: their gauge, to which those of a mission fly, and the button that opens the track.</summary>
internal sealed class MedalCorner : Component
{
    private const int MedalsOfIcon = 5;
    private const int MostIcons = 8;

    private readonly MedalGauge _gauge;
    private readonly MiniGameHitFly _flight;
    private readonly MiniGameHitFlyObj[] _icons;
    private readonly Button _open;
    private readonly Label _waiting;

    public MedalCorner(Node node, Action open)
        : base(node)
    {
        _gauge = new MedalGauge(node, 220);
        _open = ButtonKit.Long(node, Tone.Gold, "", 230, -2, 170, 52, open, 24).Says("medals_open");
        _open.Node.Name = "medals-button";
        // Stays shut until the first fetch has brought a record.
        _open.Interactable = false;
        _waiting = BadgeKit.Count(node, 376, -10, 0, 34);
        _waiting.Node.Parent!.Active = false;
        _flight = new MiniGameHitFly(node.Box("landing", 28, 26, 0, 0), "kit/medal", MostIcons);
        // Keeps the full set, since Fly gives the flight only a part of it and a later flight may
        // need more.
        _icons = _flight.flyObjs;
    }

    public bool IsFlying { get; private set; }

    private MissionUIManager Panel => Node.Up<MissionUIManager>()!;

    public void Fly(Vector2 start, int medals)
    {
        IsFlying = true;
        _flight.Start = start;
        // 12 medals fly as 3 icons, 27 as 5 and 100 as 8.
        _flight.flyObjs = _icons[..Math.Clamp(medals / MedalsOfIcon, 3, MostIcons)];
        Run(WaitFlight());
    }

    public void Show() => Show(0);

    protected override void OnFirstFrame()
    {
        Show();

        // In a machine the panel opens when the server has given a mission's medals already.
        int collected = DailyMissionAutoCollectPopup.Instance.Exists() ? DailyMissionAutoCollectSystem.Instance?.GetCollectingMissionNum() ?? -1 : -1;
        Fetch(() =>
        {
            bool isDouble = PlayerDay.Now < (long)MedalTrack.Record!.PaidMedalX2ETime;
            _open.Interactable = true;
            Panel.SetDailyMissionMissionMedalX2(isDouble);
            // The points are read back from the mission's own label. No mission, no label or no
            // number all mean nothing is underway; 10 points at double count hold back 20.
            bool isUnderway = int.TryParse(Panel.GetDailyMissionMissionMedal(collected)?.MissionMedalIcon.txt_MissionMedal?.Text, out int medals);
            Show(isUnderway ? medals * (isDouble ? 2 : 1) : 0);
        });
    }

    private void Show(int underway)
    {
        if (MedalTrack.Record is { } track)
        {
            int waiting = MedalTrack.Waiting(track).Count();
            _gauge.Show(track, underway);
            _waiting.Set(waiting);
            _waiting.Node.Parent!.Active = waiting > 0;
        }
    }

    private void Fetch(Action then) => MedalTrack.Fetch(() =>
    {
        // The reply may come after the panel has closed, so a destroyed corner drops it.
        if (!Destroyed && MedalTrack.Record is not null)
        {
            then();
        }
    });

    private IEnumerator<Wait> WaitFlight()
    {
        _flight.StartPlay();
        yield return _flight.flyTime;
        Panel.SoundBoxPickPlay();
        // Now nothing is held back, so the gauge takes in the medals that have arrived.
        Fetch(Show);
        _gauge.Bounce();
        // Leaves the later icons time to land, a gap for each and .3 seconds more, before IsFlying
        // falls.
        yield return _flight.gapTime * _flight.flyObjs.Length + .3f;
        _flight.effect.Active = false;
        IsFlying = false;
    }
}
