/*
 * Raises the win number out of the bar for a large win and lowers it again when the counting ends.
 * RaiseNumber starts the rise and the effect; EndBigRoll sets the final amount, starts the descent
 * and hands the effect over to FadeWinEffect. The button that cuts the counting short appears at
 * once or after a delay that WaitForRollButton runs down. Both FadeWinEffect and WaitForRollButton
 * advance an easing by one step per call, so they must be called repeatedly, and return at once
 * while nothing is pending.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A larger win rises out of the bar while it counts, with an effect and a button that cuts it short.</summary>
public partial class BarBottomGame
{
    private const float RaiseTime = .2f;
    private const float EffectFadeTime = .5f;
    private const float Raised = 1.5f;

    [Scene] public EasingMove m_emWinNum = null!;
    [Scene] public EasingScale m_esWinNum = null!;

    public Vector3 m_v3WinNumPosOri = new(0, 8, 0);

    /// <summary>Where the number stands while a large win counts up.</summary>
    public Vector3 m_v3WinNumPosSmallWin = new(0, 55, 0);

    [Scene] public Node m_goSmallWinParticleGroup = null!;

    /// <summary>The name of the total win over its number. It makes way while a large win rises past it.</summary>
    public Node? WinName { get; set; }

    public List<ParticleSystemCtrl> m_vecPtsSmallWin = [];

    /// <summary>Pictures that fade with the effect of a large win.</summary>
    public List<Visual> m_vecMaterialFade = [];

    public readonly EasingFloat m_efSmallWinEffectFade = new();

    /// <summary>
    /// True from EndBigRoll until the fade has finished or a new rise cancels it.
    /// </summary>
    public bool m_bWinEffectFade;

    /// <summary>Ends the counting of a large win at once.</summary>
    [Scene] public Node m_goMoneyRollImmediatelyBtn = null!;

    public float fOpenRollImmediatelyBtnTime = .2f;

    /// <summary>
    /// Starts finished, so that WaitForRollButton shows no button before OfferRollButton has
    /// started a delay.
    /// </summary>
    public readonly EasingFloat efWaitOpenRollImmediatelyBtn = new() { bFinish = true };

    public void Btn_MoneyRollImmediately()
    {
        // A press after the counting has stopped only hides the button.
        if (m_unaTotalWin.Enabled)
        {
            ShowWinImmediately();
        }

        m_goMoneyRollImmediatelyBtn.Active = false;
    }

    private void OfferRollButton(bool isBig)
    {
        if (isBig)
        {
            // Only the easing's end matters here; its values from 0 to 1 are not used.
            efWaitOpenRollImmediatelyBtn.SetInformation(fOpenRollImmediatelyBtnTime, 0, 1);
        }
        else
        {
            ShowRollButton();
        }
    }

    private void ShowRollButton()
    {
        // Automatic spins keep their own button state, and so does a bar whose flag is off.
        if (!m_bIsAutoSpin && _setBtnSpinOnlySpinWhenRolling)
        {
            SetBtnState(SpinBtnState.OnlySpin);
        }

        m_goMoneyRollImmediatelyBtn.Active = true;
    }

    private void HideRollButton()
    {
        // Ending the delay as well keeps WaitForRollButton from showing the button again after it
        // was hidden.
        efWaitOpenRollImmediatelyBtn.bFinish = true;
        m_goMoneyRollImmediatelyBtn.Active = false;
    }

    private void RaiseNumber()
    {
        foreach (var particles in m_vecPtsSmallWin)
        {
            // EndBigRoll turns looping off, so each rise has to turn it on again.
            particles.IsLoop = true;
        }

        m_goSmallWinParticleGroup.Active = true;
        WinName?.Visible = false;
        // A fade still running from the previous win would otherwise hide the group in the middle
        // of this one. White also undoes the transparency that fade left behind.
        m_bWinEffectFade = false;
        ColourEffect(Color.White);
        m_unaTotalWin.m_txtNum.Look = font_TotalWin_High;
        m_emWinNum.From(m_v3WinNumPosOri).To(m_v3WinNumPosSmallWin, RaiseTime);
        m_esWinNum.From(1).To(Raised, RaiseTime);
    }

    private void EndBigRoll(Action? after)
    {
        m_unaTotalWin.SetNumberImmediately(m_decShowWinNum, false);
        // Runs once the final amount is shown, but before the number starts to move down.
        after?.Invoke();
        m_emWinNum.From(m_v3WinNumPosSmallWin).To(m_v3WinNumPosOri, RaiseTime);
        // The high look stays until the number has shrunk from 1.5 to 1, and only then gives way
        // to the normal one.
        m_esWinNum.From(Raised).To(1, RaiseTime).OnComplete(() => m_unaTotalWin.m_txtNum.Look = font_TotalWin_Nor);
        foreach (var particles in m_vecPtsSmallWin)
        {
            particles.IsLoop = false;
            if (particles.particleSys.Exists())
            {
                particles.particleSys.Stop();
            }
        }

        // The fade takes .5 seconds and the descent .2, so the number is back in place before
        // FadeWinEffect hides the group and shows the name again.
        m_efSmallWinEffectFade.SetInformation(EffectFadeTime, 1, 0);
        m_bWinEffectFade = true;
    }

    private void FadeWinEffect()
    {
        if (!m_bWinEffectFade)
        {
            return;
        }

        // Only the alpha follows the easing from 1 to 0; the other channels come from m_clrTemp.
        ColourEffect(m_clrTemp with { A = m_efSmallWinEffectFade.FloatUpdate() });
        if (m_efSmallWinEffectFade.bFinish)
        {
            m_goSmallWinParticleGroup.Active = false;
            WinName?.Visible = true;
            m_bWinEffectFade = false;
        }
    }

    private void WaitForRollButton()
    {
        if (efWaitOpenRollImmediatelyBtn.bFinish)
        {
            return;
        }

        efWaitOpenRollImmediatelyBtn.FloatUpdate();
        if (efWaitOpenRollImmediatelyBtn.bFinish)
        {
            ShowRollButton();
        }
    }

    private void ColourEffect(Color colour)
    {
        foreach (var material in m_vecMaterialFade)
        {
            material.Color = colour;
        }
    }
}
