/*
 * Picks the record of an opening screen from a fixed table and hands it to ActionRecordCenter.
 */
namespace Kavora.Client;

public partial class UIControlSystem
{
    /// <summary>Some screens leave a record when they open.</summary>
    private static void SendOpenRecord(UIControl type)
    {
        (uint ClassType, uint Act, string Arg1, string Arg2)? record = type switch
        {
            UIControl.FACEBOOK_LOGOUT_CHECK => (1, 11, "2", "1"),
            UIControl.STAMP => (8, 40, "1", ""),
            UIControl.NOTICE_APP_FORCE_UPDATE => (12, 16, "1", ""),
            UIControl.NOTICE_APP_SUGGEST_UPDATE => (12, 17, "1", ""),
            UIControl.SETTING_PANEL => (11, 1, "1", ""),
            _ => null,
        };
        // SETTING_PANEL gives 11, 1, "1" and an empty text; a screen outside the table gives null,
        // which does not match.
        if (record is var (classType, act, arg1, arg2))
        {
            ActionRecordCenter.SendRecord(classType, act, arg1, arg2);
        }
    }
}
