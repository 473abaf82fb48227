/*
 * Opens the way to the last step only after the player has typed the account's number. The delete
 * button starts disabled, and while the field is being typed in, OnFrame compares its text with
 * SerialNumber and updates both the button and the count of letters.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Asks the player to type the number of the account.</summary>
public partial class AccountDeletePanelSure : LobbyPanel
{
    [Scene] public Button btn_Delete = null!;
    [Scene] public TextField inputField_PlayerID = null!;

    /// <summary>How many letters are typed.</summary>
    [Scene] public Label txt_CountPlayerID = null!;

    public AccountDeletePanelSure(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(node, "delete_title", "delete_type_id", Btn_Close, "kit/lock", 160);
        inputField_PlayerID = FieldKit.Typed(panel, 346, 262, 424, 64, "");
        txt_CountPlayerID = panel.Text("0", 784, 294, Looks.Row, Align.Left);
        btn_Delete = QuestionPanels.Buttons(panel, "delete_back", Btn_Close, "delete_go", Btn_ShowAccountDeleteFinal);
        btn_Delete.Interactable = false;
        antZoom = PanelKit.Zoom(node);
    }

    public void Btn_ShowAccountDeleteFinal()
    {
        BackSound();
        mUiSystem?.CallUI(UIControl.ACCOUNT_DELELTE_PANEL_FINAL);
    }

    protected override void OnFrame()
    {
        if (inputField_PlayerID.IsTyping)
        {
            string typed = inputField_PlayerID.Text;
            // The whole text must match as written: for the number 1234, "123", "01234" and an
            // empty field all keep the button disabled.
            btn_Delete.Interactable = typed == PlayerData.Instance.SerialNumber.ToString(CultureInfo.InvariantCulture);
            txt_CountPlayerID.Set(typed.Length);
        }
    }
}
