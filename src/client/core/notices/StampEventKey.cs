/*
 * Names the happenings around stamps as constant texts for announcing and listening.
 */
namespace Kavora.Client;

public static class StampEventKey
{
    public const string STAMPS_NOTIFICATIONS_CHANGED = "STAMPS_NOTIFICATIONS_CHANGED";
    public const string STAMP_DIALOG_ALL_CLOSED = "STAMP_DIALOG_ALL_CLOSED";
}
