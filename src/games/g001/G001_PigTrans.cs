using System.Numerics;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>A pig runs across the screen; behind it the scene may change.</summary>
public sealed partial class G001_PigTrans : Component
{
    private const float Stays = 2;

    [Scene] public Node tfPigTrans = null!;
    [Scene] public AnimatorCtrl aniCtrlPigTrans = null!;

    /// <summary>The run, whose length times the moves, and the finish.</summary>
    public Clip aniClipPig01 = null!;
    public Clip aniClipPig02 = null!;

    [Scene] public EasingMove emPigTrans = null!;

    public float fFirstPosX = -7.5f;
    public float fOriPosX = -15;

    [Scene] public EasingTimer etWait = null!;

    /// <summary>The screen is covered.</summary>
    public bool bCanChang;

    private readonly G001_SoundSystem _sounds;

    /// <summary>The wait ends when the screen is covered.</summary>
    public Wait ShowPigTrans()
    {
        bCanChang = false;
        tfPigTrans.Active = true;
        tfPigTrans.LocalPosition = tfPigTrans.LocalPosition with { X = fOriPosX };
        _sounds.Play(Sound.SE_Pelloran_CutsceneA);
        RunTo(fFirstPosX, () => RunTo(0, Finish));
        return Wait.Until(() => bCanChang);
    }

    private void RunTo(float x, Action done)
    {
        aniCtrlPigTrans.Play(aniClipPig01.Name, 0, 0);
        var start = new Vector3(tfPigTrans.LocalPosition, 0);
        emPigTrans.SetInformationWithCallback(0, aniClipPig01.Seconds, start, start with { X = x }, true, true, done, EaseType.EaseOutSine, EaseType.EaseOutSine);
    }

    private void Finish()
    {
        aniCtrlPigTrans.Play(aniClipPig02.Name, 0, 0);
        emPigTrans.bLoop = false;
        etWait.SetInformationWithCallback(Stays, true, false, () => tfPigTrans.Active = false);
    }
}
