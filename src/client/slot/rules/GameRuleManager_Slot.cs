/*
 * Slides a panel of rule pages up over the game and down again, and turns its pages sideways.
 * Show, Hide and Turn only set easings and flags and enable the component; OnFrame then moves
 * things until they have come to rest, and disables the component again. The pause hold is taken
 * when the panel opens and given back once the closing slide and fade are over. Init has to run
 * before the first opening, because it works out the distances that the slides use.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Rule pages that stand in the game's scene. The game pauses as long as they are open.</summary>
public class GameRuleManager_Slot(Node node) : GameRuleManagerBase(node)
{
    public float fMoveGroupPosY;
    public float fRuleShowTime = .3f;
    public float fMoveTime = .3f;

    /// <summary>Laid out for an upright screen.</summary>
    public bool bPortrait;

    public readonly EasingFloat ef_MoveX = new();
    public readonly EasingFloat ef_MoveY = new();
    public readonly EasingFloat ef_ColorAlpha = new();
    public Color colorDark_temp = Color.Clear;
    public Vector2 v2_MoveX;
    public Vector2 v2_MoveY;

    /// <summary>The panel slides.</summary>
    public bool bRuleGroup;

    /// <summary>A page slides.</summary>
    public bool bMoveGroup;

    /// <summary>The backdrop fades.</summary>
    public bool bDarkBG;

    public bool bHide;

    private readonly PauseHold _hold = new();
    /// <summary>
    /// The first value of fMoveGroupPosY. SetDistances scales from it, so that a further run does
    /// not scale a height that was scaled before.
    /// </summary>
    private float? _laidOutPosY;

    public override void Init()
    {
        HideBackdrop();
        // Comes before the positions, which need its distances. The panel then waits one whole
        // distance below its open place.
        SetDistances(bPortrait);
        v2_MoveY = new Vector2(0, -fUseDistanceHeight);
        rtGameRuleGroup.Position = v2_MoveY;
        rtMoveGroup.Position = v2_MoveX = new Vector2(0, fMoveGroupPosY);
    }

    public override void Show()
    {
        // The hold stays taken from the opening until the closing has ended, so a second call in
        // that time does nothing.
        if (bRuleGroup || _hold.IsTaken)
        {
            return;
        }

        _hold.Take("GameRuleManager_Slot, Show()");
        ShowPage(0);
        Slide(-fUseDistanceHeight, 0);
        Fade(0, fDark);
        bRuleGroup = true;
    }

    public override void Hide()
    {
        if (bRuleGroup)
        {
            return;
        }

        PlayBack();
        Slide(0, -fUseDistanceHeight);
        Fade(fDark, 0);
        // With bHide set, OnFrame gives the pause back when this slide is over; after an opening
        // slide it keeps it.
        bRuleGroup = bHide = true;
    }

    public override void Btn_Left() => Turn(-1);

    public override void Btn_Right() => Turn(1);

    protected static void PlayBack()
    {
        if (SoundSystemCommon.Current.Exists())
        {
            SoundSystemCommon.Current.PlayCommonButtonBack();
        }
    }

    protected void HideBackdrop()
    {
        imgDarkBG.Color = colorDark_temp = Color.Clear;
        imgDarkBG.Enabled = false;
    }

    /// <summary>Fits the ways to the screen; what is too small there grows with it.</summary>
    protected void SetDistances(bool portrait)
    {
        GameTool.SetScreenSetting();
        float laidOut = fPreScreenWidth / fPreScreenHeight;
        float screen = portrait ? GameTool.fScreenAspect_Portrait : GameTool.fScreenAspect_Landscape;
        bool isWider = screen > laidOut;
        // Example for a layout of 1280 x 720: a screen of aspect 2 gives 2 / 1.778 * 1280 = 1440
        // across and keeps 720; one of 1.333 keeps 1280 and gives 1.778 / 1.333 * 720 = 960 up and
        // down.
        fUseDistanceWidth = isWider ? screen / laidOut * fMoveDistanceWidth : fMoveDistanceWidth;
        fUseDistanceHeight = isWider ? fMoveDistanceHeight : laidOut / screen * fMoveDistanceHeight;
        _laidOutPosY ??= fMoveGroupPosY;
        fMoveGroupPosY = _laidOutPosY.Value * (portrait || isWider ? 1 : laidOut / screen);

        rtLeft.Position = new Vector2(-fUseDistanceWidth, 0);
        rtRight.Position = new Vector2(fUseDistanceWidth, 0);
    }

    protected void ShowPage(int page)
    {
        iNowPage = page;
        for (int i = 0; i < list_Page.Count; i++)
        {
            Hang(list_Page[i], i == page ? rtMid : rtTempParent);
        }
    }

    protected void Fade(float from, float to)
    {
        ef_ColorAlpha.SetInformation(fRuleShowTime, from, to);
        // Enabling the component starts OnFrame, on which the slide that Show or Hide has just set
        // depends as well.
        imgDarkBG.Enabled = bDarkBG = Enabled = true;
    }

    protected virtual void PageChanged()
    {
    }

    protected override void OnFirstFrame()
    {
        Init();
        Enabled = false;
    }

    protected override void OnFrame()
    {
        if (bRuleGroup && SlidesPanel)
        {
            v2_MoveY.Y = ef_MoveY.FloatUpdate();
            rtGameRuleGroup.Position = v2_MoveY;
            bRuleGroup = !ef_MoveY.bFinish;
        }

        if (bMoveGroup)
        {
            v2_MoveX.X = ef_MoveX.FloatUpdate();
            rtMoveGroup.Position = v2_MoveX;
            if (ef_MoveX.bFinish)
            {
                EndTurn();
            }
        }

        if (bDarkBG)
        {
            imgDarkBG.Color = colorDark_temp = colorDark_temp with { A = ef_ColorAlpha.FloatUpdate() };
            bDarkBG = !ef_ColorAlpha.bFinish;
            // Leaves early while the fade runs, so that the pause does not end under a backdrop
            // that can still be seen.
            if (bDarkBG)
            {
                return;
            }

            // After closing, alpha is 0 and the backdrop goes; after opening it is fDark and the
            // backdrop stays.
            imgDarkBG.Enabled = colorDark_temp.A > 0;
        }

        if (bRuleGroup && SlidesPanel || bMoveGroup)
        {
            return;
        }

        if (bHide)
        {
            _hold.Release();
            bHide = false;
        }

        Enabled = false;
    }

    /// <summary>
    /// If the panel is destroyed while open, no OnFrame comes any more to end the pause.
    /// </summary>
    protected override void OnDestroyed() => _hold.Release();

    /// <summary>False where the panel stands still.</summary>
    protected virtual bool SlidesPanel => true;

    private static void Hang(Node page, Node holder)
    {
        page.MoveTo(holder);
        page.Position = Vector2.Zero;
        page.Scale = Vector2.One;
    }

    private void Slide(float from, float to) => ef_MoveY.SetInformation(fRuleShowTime, from, to);

    private void Turn(int step)
    {
        // A panel that was never opened may have no pages yet.
        if (bMoveGroup || list_Page.Count == 0)
        {
            return;
        }

        if (SoundSystemCommon.Current.Exists())
        {
            SoundSystemCommon.Current.PlayCommonButtonPress();
        }

        // Adding the count keeps the sum from going below 0: with 5 pages, one step back from page
        // 0 gives (0 - 1 + 5) % 5 = 4.
        iNowPage = (iNowPage + step + list_Page.Count) % list_Page.Count;
        Hang(list_Page[iNowPage], step < 0 ? rtLeft : rtRight);
        // A step forwards moves the group left by one width, which brings the right holder to the
        // middle; a step back does the reverse.
        ef_MoveX.SetInformation(fMoveTime, 0, -step * fUseDistanceWidth);
        bMoveGroup = Enabled = true;
        PageChanged();
    }

    private void EndTurn()
    {
        bMoveGroup = false;
        // Hangs the new page in the middle just as the group jumps back to 0, so the change is not
        // seen. The old page is put away with the others.
        ShowPage(iNowPage);
        rtMoveGroup.Position = v2_MoveX = new Vector2(0, fMoveGroupPosY);
    }
}
