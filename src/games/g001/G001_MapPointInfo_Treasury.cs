/*
 * Switches a treasury between its closed picture and its animated open one. SetInit and SetFinish
 * set either state at once; ShowAnimation plays the opening and lets a timer finish it.
 */
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

public sealed class G001_MapPointInfo_Treasury(Node node, G001_SoundSystem sounds) : IMapPointBase(node)
{
    private const float OpenTime = 2;
    private const string Open = "OPEN";
    private const string Opened = "LOOP";

    [Scene] public Image imgClose = null!;
    [Scene] public Animator animTreasury = null!;
    [Scene] public EasingTimer esAnimTimer = null!;

    public override void SetInit() => ShowOpen(false);

    public override void SetFinish()
    {
        ShowOpen(true);
        // A treasury opened earlier goes straight to the loop, without the opening or its sound.
        animTreasury.Play(Opened, 0);
    }

    public override void ShowAnimation()
    {
        bShowAnimationFinish = false;
        ShowOpen(true);
        animTreasury.Play(Open, 0);
        // The sound and bShowAnimationFinish come after the 2 seconds, so whatever waits for that
        // flag is held until the opening has played.
        esAnimTimer.After(OpenTime, () =>
        {
            animTreasury.Play(Opened, 0);
            sounds.Play(Sound.SE_Pelloran_SafeOpen);
            bShowAnimationFinish = true;
        });
    }

    private void ShowOpen(bool isOpen)
    {
        imgClose.Enabled = !isOpen;
        animTreasury.Node.Active = isOpen;
    }
}
