namespace Kavora.Client;

/// <summary>Pages that the scripts open at a place of their choice. The panel stands still, and its owner takes it away once it is closed.</summary>
public class GameRuleManager_MedalRank(Node node) : GameRuleManager_Slot(node)
{
    public Node? objLeftButton;
    public Node? objRightButton;

    protected override bool SlidesPanel => false;

    public override void Init()
    {
        HideBackdrop();
        SetDistances(true);
    }

    public override void Show() => Show(0);

    public void Show(int page)
    {
        if (bRuleGroup)
        {
            return;
        }

        ShowPage(page);
        imgDarkBG.Enabled = bDarkBG = Enabled = true;
        PageChanged();
    }

    public override void Hide()
    {
        if (!bRuleGroup)
        {
            PlayBack();
            bRuleGroup = bDarkBG = bHide = Enabled = true;
        }
    }

    /// <summary>Shows the two buttons as far as there is a page before and after this one.</summary>
    protected override void PageChanged()
    {
        if (objLeftButton.Exists())
        {
            objLeftButton.Active = iNowPage != 0;
        }

        if (objRightButton.Exists())
        {
            objRightButton.Active = iNowPage != list_Page.Count - 1;
        }
    }
}
