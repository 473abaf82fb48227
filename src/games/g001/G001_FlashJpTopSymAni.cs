/*
 * Repeats a flash on a timer: the first frame arms it, each later frame advances it, and when it
 * finishes it is armed again while the sweep and the pulse play.
 */
using System.Numerics;

namespace Kavora.Games.G001;

/// <summary>The word over the jackpot reel, which flashes every few seconds.</summary>
public sealed partial class G001_FlashJpTopSymAni(Node node) : Component(node)
{
    private const float PulseTime = .5f;

    [Scene]
    public EasingScale esFlashWord = null!;

    public float fScale = 1.2f;

    [Scene]
    public OneShot spaniFlashWordEft = null!;

    public float fWaitEftTime = 8;

    public readonly EasingFloat efTime = new();

    protected override void OnFirstFrame()
    {
        spaniFlashWordEft.Stop();
        Arm();
    }

    protected override void OnFrame()
    {
        // While low-level actions are held, the timer isn't advanced, so the wait resumes where it
        // stopped.
        if (!GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            return;
        }

        efTime.FloatUpdate();
        if (!efTime.bFinish)
        {
            return;
        }

        // Armed as the flash starts, so the 8 seconds run from flash to flash and include the
        // pulse.
        Arm();
        spaniFlashWordEft.Play();
        var large = new Vector3(fScale, fScale, 1);
        // Two fresh stages, filled by index below: up to fScale, then back to 1, half a second
        // each.
        esFlashWord.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        esFlashWord.SetInformation(0, PulseTime, Vector3.One, large, true, false, EaseType.EaseOutSine, EaseType.EaseOutSine);
        esFlashWord.SetInformation(1, PulseTime, large, Vector3.One, true, false, EaseType.EaseInSine, EaseType.EaseInSine);
    }

    private void Arm() => efTime.SetInformation(fWaitEftTime, 0, 1, EaseType.Linear);
}
