/*
 * Runs the booster's show as one coroutine: pigs drop one after another, the screen darkens, the
 * sign pops up and both go again. ShowAddAni starts it, and the completion of the last easing
 * switches the group off.
 */
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The show of a booster: pigs rain onto the reels.</summary>
public sealed partial class G001_AddPigMgr : Component
{
    private const float Dark = .75f;
    private const float Fade = .3f;

    /// <summary>Where the pigs drop, used in turn.</summary>
    public List<float> vecPigMovePosX = [];

    public Template<G001_AddPig_Pig> goPigOri = null!;

    [Scene] public Node tfPigParent = null!;
    [Scene] public EasingColorAlpha ecaDark = null!;
    [Scene] public EasingScale esAddPigPanel = null!;

    public int iPigCount = 50;
    public float fXRange = .2f;

    [Scene] public Node goAddPigMgrGroup = null!;

    /// <summary>
    /// Set once a show has begun, so that OnCreated doesn't hide a group that is already showing.
    /// </summary>
    public bool bInit;

    private readonly G001_SoundSystem _sounds;

    public void ShowAddAni()
    {
        bInit = true;
        goAddPigMgrGroup.Active = true;
        _sounds.Play(Sound.SE_Pelloran_CutsceneB);
        Run(Show());
    }

    protected override void OnCreated()
    {
        if (!bInit)
        {
            goAddPigMgrGroup.Active = false;
        }
    }

    private IEnumerator<Wait> Show()
    {
        var random = World.Random;
        for (int i = 0; i < iPigCount; i++)
        {
            var pig = goPigOri.Copy(tfPigParent);
            if (i == iPigCount - 1)
            {
                // Only the last pig made ends the looping sound, once it has shrunk away.
                pig.actPigDisappear = () => _sounds.Stop(Sound.SE_Pelloran_CutsceneB);
            }

            // Needs at least one column. With five, the pig at index 7 drops at column 7 % 5 = 2,
            // shifted by up to fXRange to either side.
            float x = vecPigMovePosX[i % vecPigMovePosX.Count] + random.Range(-fXRange, fXRange);
            pig.SetPigAniInfo(x, random.Range(-1.75f, -1.25f), random.Range(.2f, .5f), random.Range(.5f, 1f));
            yield return random.Range(.05f, .16f);
        }

        // The last pig takes at most .5 + 1 + .6 + .6 = 2.7 seconds, so the rain is over before
        // the dark comes.
        yield return 3;
        ecaDark.From(0).To(Dark, Fade).OnComplete(() => esAddPigPanel.From(0).To(1.2f, Fade).To(1, .1f));
        yield return Wait.While(() => ecaDark.Enabled);
        yield return Wait.While(() => esAddPigPanel.Enabled);
        yield return 1;
        esAddPigPanel.From(1).To(1.2f, .1f).To(0, Fade).OnComplete(() => ecaDark.From(Dark).To(0, Fade).OnComplete(() => goAddPigMgrGroup.Active = false));
    }
}
