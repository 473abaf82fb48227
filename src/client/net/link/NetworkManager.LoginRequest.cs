/*
 * Gathers the message that a sign-in posts to the gateway: the account facts come from the caller,
 * here Login.LoginUser, the rest from the device and the app. Sending it is up to LoginHall.
 */
namespace Kavora.Client;

public partial class NetworkManager
{
    /// <summary>A sign-in with the facts of this device; an empty device id stands for this device's own.</summary>
    public static Ts.LoginRequest GetLoginRequest(Ts.enumThirdPartyType rThirdPartyType, string? rThirdPartyID, string? deviceID, string? rThirdPartyToken)
    {
        var device = App.World.Device;
        // Null ids and tokens become empty text because the string setters of protobuf messages
        // throw on null.
        return new Ts.LoginRequest
        {
            ThirdParty = rThirdPartyType,
            ThirdPartyID = rThirdPartyID ?? "",
            ThirdPartyToken = rThirdPartyToken ?? "",
            ClientID = string.IsNullOrEmpty(deviceID) ? Plugin.UUID() : deviceID,
            IPAddress = OwnAddress.Text,
            Country = device.Region,
            Language = device.Language,
            PhoneModel = device.Model,
            OS = device.System,
            ClientVersion = device.AppVersion,
            ClientPlatform = "Android",
        };
    }
}
