/*
 * Explains the deletion and lets the player go on only if the server's last record allows it.
 * Btn_ShowAccountDeleteSure takes that record from AccountDeleteManager and either opens the next
 * panel or calls ShowNotice. The notice runs on two chained timers, and _isCantDeleteShow blocks a
 * second run until the last of them has fired.
 */
namespace Kavora.Client;

/// <summary>Explains what the deletion of an account means.</summary>
public partial class AccountDeletePanelMain : LobbyPanel
{
    private const string ANIM_CLIP_CANT_DELETE_SHOW = "ShowAccountCantDelete";
    private const string ANIM_CLIP_CANT_DELETE_HIDE = "HideAccountCantDelete";
    private const float NoticeSeconds = 2.5f;
    private const float HideSeconds = .5f;

    /// <summary>
    /// On showing, the notice grows from .6 to 1.08 at .25 s and settles at 1 at .4 s, while it is
    /// fully opaque from .15 s on.
    /// </summary>
    private static readonly ClipSet NoticeMotion = new(
        "cant-delete",
        new Clip(
            ANIM_CLIP_CANT_DELETE_SHOW,
            .4f,
            false,
            new Track("", Moves.Scale, (0, .6f), (.25f, 1.08f), (.4f, 1)),
            new Track("", Moves.Alpha, (0, 0), (.15f, 1))),
        new Clip(ANIM_CLIP_CANT_DELETE_HIDE, HideSeconds, false, new Track("", Moves.Alpha, (0, 1), (HideSeconds, 0))));

    [Scene] public Animator anim_accountCantDelete = null!;
    [Scene] public EasingTimer esTimer = null!;

    private bool _isCantDeleteShow;

    public AccountDeletePanelMain(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(node, "delete_title", "delete_explain", Btn_Close);
        QuestionPanels.Buttons(panel, "delete_keep", Btn_Close, "delete_continue", Btn_ShowAccountDeleteSure);
        var notice = panel.Bar("kit/tip", 286, 96, 534, 234).Node;
        var words = notice.Paragraph("", 30, 20, 474, 186, Looks.Row with { Size = 34, Edge = 0 }, Align.Middle).Says("delete_not_now");
        words.AlignY = AlignY.Middle;
        words.Color = Color.Hex(0x3B1560);
        notice.Active = false;
        anim_accountCantDelete = new Animator(notice, NoticeMotion);
        esTimer = new EasingTimer(panel) { actType = GamePauseSystem.ActType.HighestLevel };
        antZoom = PanelKit.Zoom(node);
    }

    public void Btn_ShowAccountDeleteSure()
    {
        BackSound();
        // No record yet counts as not allowed: the pattern fails on null, and the notice is shown
        // instead.
        if (AccountDeleteManager.Instance.GetPlayerSelfDelete() is { IsEnableSelfDelete: true })
        {
            mUiSystem?.CallUI(UIControl.ACCOUNT_DELELTE_PANEL_SURE);
        }
        else if (!_isCantDeleteShow)
        {
            ShowNotice();
        }
    }

    private void ShowNotice()
    {
        // Stays true for 2.5 + .5 = 3 seconds, so presses meanwhile do not start the notice again.
        _isCantDeleteShow = true;
        anim_accountCantDelete.Node.Active = true;
        anim_accountCantDelete.Play(ANIM_CLIP_CANT_DELETE_SHOW, 0);
        esTimer.After(NoticeSeconds, () =>
        {
            anim_accountCantDelete.Play(ANIM_CLIP_CANT_DELETE_HIDE, 0);
            // The node is switched off only after HideSeconds, which is also the length of the
            // hide clip; any sooner would cut the fade short.
            esTimer.After(HideSeconds, () =>
            {
                anim_accountCantDelete.Node.Active = false;
                _isCantDeleteShow = false;
            });
        });
    }
}
