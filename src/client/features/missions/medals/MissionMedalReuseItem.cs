/*
 * Fills a reused row with one level's rewards and answers presses on them. UpdataByData is the
 * entry: it sets badge, bar, pictures and marks, and gives both buttons new click handlers that
 * carry the level with them. A press on a claimable reward runs a coroutine that opens the reward
 * board through MissionMedals behind a mask. Any other press first calls the list's callback and
 * then shows the description bubble, whose state is kept in one flag for each card.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;

namespace Kavora.Client;

/// <summary>A level of the medal track: its place on the bar, the reward for everybody and the one of the premium track.</summary>
public sealed partial class MissionMedalReuseItem : ReuseItem
{
    private const int LastLevel = 100;
    private const uint Screens = 12;
    private const uint MaskTakenDown = 20;
    private const float SHOW_ALPHA = 1;
    private const float HIDE_ALPHA = 0;

    public Label txt_ActiveLevel;
    public Label txt_Level;
    public Node obj_ActiveLevel;
    public Node obj_Level;
    public Node obj_BarGroup_R;
    public Node obj_BarGroup_L;
    public Image img_BarLoading_R;
    public Image img_BarLoading_L;

    public Node obj_RegularGroup;
    public Image img_RegularSymbol;
    public Label txt_RegularSymbol;
    public Image img_RegularDark;
    public Image img_RegularTick;
    public Image img_RegularClaim;
    public Button btn_Regular;
    public Label txt_RegularDescription;
    public EasingCanvasGroupAlpha esCanvasAlphaRegularDescription;

    public Node obj_PremiumGroup;
    public Node obj_PremiumEffect;
    public Image img_PremiumLock;
    public Image img_PremiumSymbol;
    public Label txt_PremiumSymbol;
    public Image img_PremiumDark;
    public Image img_PremiumTick;
    public Image img_PremiumClaim;
    public Button btn_Premium;
    public Label txt_PremiumDescription;
    public EasingCanvasGroupAlpha esCanvasAlphaPremiumDescription;

    /// <summary>
    /// Describe sets it and only Hide clears it; a bubble that has faded by itself leaves it set.
    /// </summary>
    private bool _isRegularExplained;
    private bool _isPremiumExplained;

    /// <param name="rStrLevel">This row's level.</param>
    /// <param name="rRegularItem">Packages of the regular reward; only the first one is shown.</param>
    /// <param name="rRegularStrItem">The key of the regular reward's caption.</param>
    /// <param name="aClickAction">Told of presses that collect nothing.</param>
    public void UpdataByData(
        int rPlayerLevel,
        string rStrLevel,
        bool rIsPremium,
        string rRegularItem,
        string rRegularStrItem,
        bool rRegularCollect,
        string rPremiumItem,
        string rPremiumStrItem,
        bool rPremiumCollect,
        Action aClickAction)
    {
        // Must be a whole number in invariant form, or parsing throws; MedalTrackScreen.Fill
        // writes it that way.
        int level = int.Parse(rStrLevel, CultureInfo.InvariantCulture);
        // Reaching the level is enough: at player level 5, level 5 can be collected and level 6
        // cannot.
        bool canCollect = rPlayerLevel >= level;
        SetLevelText(rStrLevel, canCollect);
        SetBarGroup(level, rPlayerLevel);

        string?[] regular = GameTool.JsonToStringArray(rRegularItem);
        // A level without a regular package shows no regular card, and the card comes back when
        // the row is reused for a level that has one.
        obj_RegularGroup.Active = regular.Length > 0;
        if (regular.Length > 0)
        {
            // MedalTrackScreen.Fill writes its own captions after this call, so its order of calls
            // decides which caption stays.
            Show(GetPackageInformation(regular[0]!, rRegularStrItem), img_RegularSymbol, txt_RegularSymbol, txt_RegularDescription);
            Mark(img_RegularDark, img_RegularTick, img_RegularClaim, rRegularCollect, canCollect);
            SetButton(btn_Regular, !rRegularCollect && canCollect, () => Run(WaitShowRegularCollectBoard(level)), aClickAction, ShowRegularDescription);
        }

        // The row may come from another level with its bubble still open.
        HideRegularDescription();
        img_PremiumLock.Node.Active = !rIsPremium;
        if (GameTool.JsonToStringArray(rPremiumItem) is [{ } premium, ..])
        {
            Show(GetPackageInformation(premium, rPremiumStrItem), img_PremiumSymbol, txt_PremiumSymbol, txt_PremiumDescription);
        }

        // The shine stays on for players without the premium track and goes only once the premium
        // reward is collected.
        obj_PremiumEffect.Active = !(rIsPremium && rPremiumCollect);
        // Without the premium track both conditions are false, so neither tick nor claim mark is
        // shown beside the lock, and a press only explains the reward.
        Mark(img_PremiumDark, img_PremiumTick, img_PremiumClaim, rIsPremium && rPremiumCollect, rIsPremium && canCollect);
        SetButton(
            btn_Premium,
            rIsPremium && !rPremiumCollect && canCollect,
            () => Run(WaitShowPremiumCollectBoard(level)),
            aClickAction,
            ShowPremiumDescription);
        HidePremiumDescription();
    }

    public void HideRegularDescription() => Hide(ref _isRegularExplained, esCanvasAlphaRegularDescription);

    public void HidePremiumDescription() => Hide(ref _isPremiumExplained, esCanvasAlphaPremiumDescription);

    /// <summary>Lifts the reward above the other layers of the screen; it can still be pressed.</summary>
    public void ShowRegularGroupForStart(string rLayerName, int rSortingOrder) => Lift(obj_RegularGroup, rLayerName, rSortingOrder, true);

    /// <summary>Lifts the reward above the other layers of the screen, only to be looked at.</summary>
    public void ShowPremiumGroupForStart(string rLayerName, int rSortingOrder) => Lift(obj_PremiumGroup, rLayerName, rSortingOrder, false);

    public void HideRegularGroupForStart() => Lower(obj_RegularGroup);

    public void HidePremiumGroupForStart() => Lower(obj_PremiumGroup);

    /// <summary>
    /// Looks for a picture in steps: the package's own icon, then the icon of its first item, then
    /// the package that the item's function stands for in the present event. A package that leads
    /// to none of these gives an empty result, for which Show hides the picture.
    /// </summary>
    private static PackageInformation GetPackageInformation(string packageId, string captionKey)
    {
        var package = GameData.Instance.GetPackageData(packageId);
        if (package.IconID.Length > 0)
        {
            return new PackageInformation(PictureOf(package.IconID), LanguageManager.GetText(captionKey), LanguageManager.GetText(package.InboxDescribeID));
        }

        if (package.InsideItemID.Length == 0)
        {
            return new PackageInformation(null, "", "");
        }

        var item = FirstItem(package);
        if (item.IconID.Length > 0)
        {
            // A single piece is described without a number; any other quantity is passed into the
            // text.
            string description = package.InsideItemQuantity == "[1]"
                ? LanguageManager.GetText(item.InboxDescribeID)
                : LanguageManager.GetText(item.InboxDescribeID, QuantityOf(package));
            return new PackageInformation(PictureOf(item.IconID), LanguageManager.GetText(captionKey), description);
        }

        if (item.FunctionID1.Length == 0)
        {
            return new PackageInformation(null, "", "");
        }

        // The scripts name the package here, and the caption becomes its quantity, such as "X5",
        // in place of the text under captionKey.
        var present = GameData.Instance.GetPackageData(MissionMedals.PackageOf(item.FunctionID1));
        var inside = FirstItem(present);
        return new PackageInformation(
            PictureOf(inside.IconID), "X" + QuantityOf(present), LanguageManager.GetText(inside.InboxDescribeID, QuantityOf(present)));
    }

    /// <summary>
    /// The list must hold at least one id, or the index fails.
    /// </summary>
    private static Ss.Item FirstItem(Ss.Package package) => GameData.Instance.GetItemData(GameTool.JsonToStringArray(package.InsideItemID)[0]!);

    /// <summary>
    /// Takes what stands between the first brackets: "[5]" splits into "", "5" and "", and the
    /// middle one is returned. A text without brackets has no second part and throws.
    /// </summary>
    private static string QuantityOf(Ss.Package package) => package.InsideItemQuantity.Split('[', ']')[1];

    /// <summary>
    /// Reads only the cache, which MedalTrackScreen.Build fills before the rows are made. Null
    /// comes back without an AddressableSystem or when the cached object is no Picture.
    /// </summary>
    private static Picture? PictureOf(string icon) => AddressableSystem.Instance?.Cache(icon) as Picture;

    private static void Show(PackageInformation reward, Image symbol, Label caption, Label description)
    {
        symbol.Enabled = reward.spriteIcon is not null;
        // Without a new picture the old one stays assigned, unseen because the image was just
        // disabled.
        symbol.Picture = reward.spriteIcon ?? symbol.Picture;
        caption.Text = reward.strIcon;
        description.Text = reward.strDescription;
    }

    private static void Mark(Image dark, Image tick, Image claim, bool isCollected, bool canCollect)
    {
        dark.Enabled = tick.Enabled = isCollected;
        // The node is switched along with the image because the claim's text hangs on that node.
        claim.Node.Active = claim.Enabled = !isCollected && canCollect;
    }

    private static void SetButton(Button button, bool isClaimable, Action collect, Action click, Action describe)
    {
        button.Interactable = true;
        // A reused row still has the handler of its former level, which would otherwise run as
        // well.
        button.RemoveAllClicks();
        button.AddClick(() =>
        {
            // A claim turns the button off, so a second press cannot open the board again; the
            // next SetButton turns it back on.
            button.Interactable = !isClaimable;
            SoundSystemCommon.Sound(SE_Common_PressButton);
            if (isClaimable)
            {
                collect();
                return;
            }

            // The callback comes first: MedalTrackScreen's hides the bubbles of all the list's
            // rows and clears their flags, this one's too. In the other order it would hide the
            // bubble just opened.
            click();
            describe();
        });
    }

    private static void Hide(ref bool isShown, EasingCanvasGroupAlpha bubble)
    {
        if (isShown)
        {
            isShown = false;
            // The easing is stopped before the alpha is set, or it could go on writing its own
            // values.
            bubble.Cancel();
            bubble.canvasGroup.Alpha = HIDE_ALPHA;
        }
    }

    /// <summary>Shows a bubble for five seconds; further presses until then change nothing.</summary>
    private static void Describe(ref bool isShown, EasingCanvasGroupAlpha bubble)
    {
        if (isShown)
        {
            return;
        }

        isShown = true;
        bubble.From(HIDE_ALPHA).To(SHOW_ALPHA, .2f).Stay(5).To(HIDE_ALPHA, .2f);
    }

    private static void Lift(Node group, string layer, int order, bool isTouchable)
    {
        group.Layer = SortingLayer.Of(layer);
        group.Order = order;
        group.Touchable = isTouchable;
    }

    private void Lower(Node group)
    {
        // An order is present only after Lift, so a group that was not lifted is left alone and
        // does not blink.
        if (group.Order is not null)
        {
            group.Layer = group.Order = null;
            group.Touchable = true;
            Run(WaitHideGroupForStart(group));
        }
    }

    private static IEnumerator<Wait> WaitHideGroupForStart(Node group)
    {
        group.Active = false;
        yield return .01f;
        group.Active = true;
    }

    private void SetLevelText(string level, bool isReached)
    {
        obj_ActiveLevel.Active = isReached;
        obj_Level.Active = !isReached;
        (isReached ? txt_ActiveLevel : txt_Level).Text = level;
    }

    /// <summary>The first and the last level have a neighbour on one side only.</summary>
    private void SetBarGroup(int level, int playerLevel)
    {
        // At player level 5, the row of level 4 has both halves filled, level 5 only the left one
        // and level 6 none, so the filling ends at the player's badge.
        obj_BarGroup_L.Active = level != 1;
        obj_BarGroup_R.Active = level != LastLevel;
        img_BarLoading_L.Enabled = level <= playerLevel;
        img_BarLoading_R.Enabled = level < playerLevel;
    }

    private void ShowRegularDescription() => Describe(ref _isRegularExplained, esCanvasAlphaRegularDescription);

    private void ShowPremiumDescription() => Describe(ref _isPremiumExplained, esCanvasAlphaPremiumDescription);

    private static IEnumerator<Wait> WaitShowRegularCollectBoard(int level) =>
        WaitShowBoard("MissionMedalReuseItem的WaitShowRegularCollectBoard", () => MissionMedals.ShowRegularBoard(level), "MissionMedalReuseItem.CloseMask");

    private static IEnumerator<Wait> WaitShowPremiumCollectBoard(int level) =>
        WaitShowBoard(
            "MissionMedalReuseItem的WaitShowPremiumCollectBoard",
            () => MissionMedals.ShowPremiumBoard(level),
            "MissionMedalReuseItem.WaitShowPremiumCollectBoard");

    /// <summary>Nothing can be pressed until the board is there.</summary>
    private static IEnumerator<Wait> WaitShowBoard(string caller, Action show, string record)
    {
        // The mask goes up before the board is asked for and stays .7 seconds after it has opened.
        // The finally block takes it down even when show throws, since a mask left behind would
        // block the screen; the record is sent only if the board did open.
        var mask = GameTool.NewMask(caller, true);
        try
        {
            show();
            yield return Wait.Until(static () => MissionMedals.IsBoardOpen);
            yield return .7f;
            ActionRecordCenter.SendRecord(Screens, MaskTakenDown, record);
        }
        finally
        {
            GameTool.DestroyMask(mask);
        }
    }
}
