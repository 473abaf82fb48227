/*
 * Adds this machine's look and sounds to the shared road meter. The constructor passes the style
 * to the base, then hangs a sparkle on the meter's start and a gold bar in its fill. From then on
 * the lock's Changed event switches the sparkle, and ShowBarMoveEft plays the gold whenever the
 * base shows a move.
 */
using System.Numerics;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The meter that coins fill. It sparkles while it is open, and gold runs in as it moves.</summary>
public sealed class G005_CollectBar : RoadMeter
{
    private const string FillMotion = "G005_BG_Machine_Meter_Gold_Animation_01";

    /// <summary>
    /// The gold widens to full in .4 seconds, stays opaque until .5 and has faded out at 1.
    /// </summary>
    private static readonly ClipSet Gold = new(FillMotion, new Clip(
        FillMotion,
        1,
        false,
        new Track("", Moves.ScaleX, (0, 0), (.4f, 1, Ease.Out)),
        new Track("", Moves.Alpha, (0, 1), (.5f, 1), (1, 0))));

    [Scene] public Node goUnLockEft;
    [Scene] public AnimatorCtrl anictrlCoinCollectIn;

    public G005_CollectBar(Node on, SlotStage stage, G005_GameManager hub)
        : base(on, stage, hub, hub.gameData, StyleOf(hub, hub.soundSystem))
    {
        goUnLockEft = Start.Box("open", 23, 23, 0, 0);
        EffectKit.Sparkle(goUnLockEft, 0, 0, 50);
        // The sparkle is the opposite of the coin hint, and is brought up to date only when the
        // lock changes.
        Lock.Changed += _ => goUnLockEft.Active = !bCoinHintIsShow;

        // The picture keeps a margin round its gold.
        var gold = Fill.Bar("kit/progress-fill", 0, 0, 900, 13).Node.Fill();
        (gold.SizeDelta, gold.Pivot, gold.Active) = (new Vector2(10, 7), new Vector2(0, .5f), false);
        anictrlCoinCollectIn = new AnimatorCtrl(gold) { animator = new Animator(gold, Gold) };
    }

    protected override void ShowBarMoveEft()
    {
        base.ShowBarMoveEft();
        // The constructor leaves the gold inactive, so it is switched on before its clip starts.
        anictrlCoinCollectIn.Node.Active = true;
        anictrlCoinCollectIn.Play(FillMotion, 0, 0);
    }

    /// <summary>
    /// Static because it is called for the base constructor's arguments, before this object can be
    /// used.
    /// </summary>
    private static MeterStyle StyleOf(G005_GameManager hub, G005_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G005_SE_MeterOFF), sounds.Entry(Sound.G005_SE_MeterON))
        {
            LeastBet = hub.RecordedMeterBet,
            HeardAtEntry = LockEntry.WithoutBet,
            HeardAgainWithoutBet = true,
        },
        null,
        sounds.Entry(Sound.G005_SE_FillMeter))
    {
        Flight = sounds.Entry(Sound.G005_SE_SPSymbolFly),
        Collects = "flying-coin",
    };
}
