/*
 * Shows one stamp of the open book in a panel with two tabs, one about the stamp and one on how to
 * get it. OnStampClick and the arrows set _nowStampNumber, and StampInfoInit then redraws the
 * panel from it. The index counts within Book.m_StampList, so it has a meaning only for the book
 * that is open.
 */
namespace Kavora.Client;

/// <summary>One stamp of the open book, large, and how to get it.</summary>
public sealed partial class StampManager
{
    public void OnStampClick(int num)
    {
        StampKit.PlayPress();
        PanelKit.Show(m_StampInfoObj);
        _nowStampNumber = num;
        StampInfoInit();
    }

    public void StampInfoInit()
    {
        // An index without a stamp, as in an empty book, leaves the panel's contents as they were.
        if (_nowStampNumber >= Book.m_StampList.Count)
        {
            return;
        }

        var stamp = Book.m_StampList[_nowStampNumber];
        StampInfoButtonCheck();
        m_StampInfoItem.DataInit(stamp, 0);
        m_StampSerialNum.Text = FormattableString.Invariant($"#{stamp.SerialNum}");
        // Each stamp drawn starts on the first tab, even if the other one was open for the stamp
        // before.
        OnStampInfoMainClick();
        m_StampInfoHowToNoGetObj.Active = stamp.Amount == 0;
        _shine.Active = stamp.Amount > 0;
        StampInfoHowToShowCheck(stamp.Quality);
    }

    public void StampInfoButtonCheck()
    {
        m_StampInfoNextButton.Node.Active = _nowStampNumber < Book.m_StampList.Count - 1;
        m_StampInfoBackButton.Node.Active = _nowStampNumber > 0;
    }

    /// <summary>
    /// The three texts share one place, so at most one is active; a quality other than these shows
    /// none.
    /// </summary>
    public void StampInfoHowToShowCheck(Ts.StampQuality type)
    {
        m_StampInfoHowToCommonObj.Active = type == Ts.StampQuality.Common;
        m_StampInfoHowToRareObj.Active = type == Ts.StampQuality.Rare;
        m_StampInfoHowToLuckyObj.Active = type == Ts.StampQuality.Lucky;
    }

    public void OnStampInfoNextClick() => TurnStamp(1);

    public void OnStampInfoBackClick() => TurnStamp(-1);

    public void OnStampInfoCloseClick()
    {
        StampKit.PlayBack();
        PanelKit.Hide(m_StampInfoObj);
    }

    public void OnStampInfoMainClick() => ShowTab(false);

    public void OnStampInfoHowToClick() => ShowTab(true);

    private void ShowTab(bool howTo)
    {
        StampKit.PlayPress();
        m_StampInfoMainButtonObj.Active = !howTo;
        m_StampInfoMainObj.Active = !howTo;
        m_StampInfoHowToButtonObj.Active = howTo;
        m_StampInfoHowToObj.Active = howTo;
    }

    private void TurnStamp(int step)
    {
        StampKit.PlayPress();
        int number = _nowStampNumber + step;
        if (number >= 0 && number < Book.m_StampList.Count)
        {
            _nowStampNumber = number;
        }

        StampInfoInit();
    }
}
