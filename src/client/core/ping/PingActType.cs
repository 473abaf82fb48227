/*
 * Tells why pings were measured; the number itself is sent in the record.
 */
namespace Kavora.Client;

public enum PingActType
{
    LoginStart = 1,
    LoginDelay = 2,
    SlotEntryStart = 3,
    SlotEntryDelay = 4,
    SlotRetry = 5,
    SlotRetryGotResponse = 6,
    Oops = 7,
    ReturnLobbyStart = 8,
    ReturnLobbyDelay = 9,
}
