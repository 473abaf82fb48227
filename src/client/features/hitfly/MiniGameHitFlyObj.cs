/*
 * Flies one icon between two points, showing it only during the flight and calling back on
 * arrival. StartPlay runs PlayFly as a coroutine and keeps its handle, through which Stop can cut
 * the flight short.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>One flying icon.</summary>
public sealed class MiniGameHitFlyObj : Component
{
    public EasingMove esMove;
    public EasingColorAlpha esAlpha;
    public Image icon;

    private StepTask? _coroutineFly;

    public MiniGameHitFlyObj(Node node, Picture picture)
        : base(node)
    {
        var level = GamePauseSystem.ActType.HighestLevel;
        icon = new Image(node, picture);
        esMove = new EasingMove(node) { actType = level };
        esAlpha = new EasingColorAlpha(node) { actType = level, Enabled = false };
    }

    public void StartPlay(Vector3 from, Vector3 to, float flyTime, Action? act) => _coroutineFly = Run(PlayFly(from, to, flyTime, act));

    public IEnumerator<Wait> PlayFly(Vector3 from, Vector3 to, float flyTime, Action? act)
    {
        icon.Enabled = true;
        esMove.From(from).To(to, flyTime);
        yield return Wait.Until(() => esMove.bIsFinish);
        icon.Enabled = false;
        act?.Invoke();
    }

    public void Stop()
    {
        // Ending the coroutine keeps the rest of PlayFly, with its callback, from running, so the
        // icon has to be hidden here.
        _coroutineFly?.Stop();
        _coroutineFly = null;
        esMove.Stop();
        icon.Enabled = false;
    }
}
