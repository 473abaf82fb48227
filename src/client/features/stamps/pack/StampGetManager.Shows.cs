/*
 * Runs the timed parts of the panel as iterators, each yielding what to wait for next.
 * StampPackageShow ends by making the pack clickable, after which OnStampPackageClick starts
 * ShowPackage; StampShow needs no press and starts it directly. Both routes share the cards that
 * MakeCards puts into _saveStampGetStampItem.
 */
using Sound = Kavora.Client.SoundSysStampGet.StampSound;

namespace Kavora.Client;

/// <summary>What happens by itself on the panel, step by step.</summary>
public sealed partial class StampGetManager
{
    private IEnumerator<Wait> StampPackageShow()
    {
        var package = _curStampPackage!;
        yield return m_StampPackageTitleSA.SecondsOf("01");
        m_StampPackageArrowSA.Node.Active = true;
        m_StampPackageArrowSA.Play("start");
        m_StampPackageText.Node.Active = true;
        yield return m_StampPackageArrowSA.SecondsOf("start");
        package.Node.Active = true;
        package.Play("start");
        m_StampPackageArrowSA.Play("loop", true);
        yield return package.SecondsOf("start");
        package.Play("loop", true);
        // Until this point OpenStampPackage has kept the button off, so the pack cannot be opened
        // halfway through its entrance.
        m_StampPackageOpenButton.Interactable = true;
    }

    private IEnumerator<Wait> StampShow()
    {
        yield return m_StampStampTitleSA.SecondsOf("01");
        m_StampStampText.Node.Active = true;
        MakeCards();
        Run(ShowPackage(0));
    }

    /// <summary>Deals the cards, then turns them one by one.</summary>
    private IEnumerator<Wait> ShowPackage(float time)
    {
        // The wait comes before the list is read, so OnStampPackageClick may start this routine
        // first and make the cards afterwards.
        yield return time;
        m_StampPackageOpenButton.Node.Active = false;
        foreach (var card in _saveStampGetStampItem)
        {
            mSoundSysStampGet.PlaySound(Sound.Stamp_SE_StampGetIn);
            card.Open();
            yield return .1f;
        }

        yield return .5f;
        for (int i = 0; i < _saveStampGetStampItem.Count; i++)
        {
            var card = _saveStampGetStampItem[i];
            mSoundSysStampGet.PlaySound(Sound.Stamp_SE_StampTurnOver);
            yield return Wait.For(card.OpenShow());
            if (i > 0)
            {
                // OpenShow has left the card last among its siblings. With three cards, card 1
                // goes to index 1 and card 2 to index 0, while card 0 stays behind them in the
                // list and so is drawn over them.
                card.Node.SiblingIndex = _saveStampGetStampItem.Count - 1 - i;
            }

            yield return .1f;
        }

        m_StampStampButton.Active = true;
    }

    private IEnumerator<Wait> PlaySoundHooray()
    {
        yield return .3f;
        mSoundSysStampGet.PlaySound(Sound.Common_SE_Hooray);
    }

    private IEnumerator<Wait> CloseWindow()
    {
        yield return 2.5f;
        OnCloseUi(willAlbum: false, action: null);
    }
}
