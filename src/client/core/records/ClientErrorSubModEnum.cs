/*
 * Numbers the kinds of error from 0 to 16. As each value is written out, adding or moving a member
 * leaves the other numbers unchanged; 17 is the next free one.
 */
namespace Kavora.Client;

/// <summary>What kind of error was reported.</summary>
public enum ClientErrorSubModEnum
{
    ByteArrayToClassError = 0,
    HTTPReceiveError = 1,
    HTTPReceiveCallBackError = 2,
    HTTPReceiveReplyArrayBufferHandlerError = 3,
    BytesParseToClassError = 4,
    DecryptError = 5,
    OnMessageError = 6,
    AesEncrptyError = 7,
    NullReferenceError = 8,
    ReceiveBroadcastError = 9,
    NotifyLogoutError = 10,
    ErrorOoppNetwrokError = 11,
    InitFailedNotifyLogoutError = 12,
    BuyFialedNotifyLogoutError = 13,
    SendOrderResultError = 14,
    IAPInitializeFailedError = 15,
    RuntimeExceptionError = 16,
}
