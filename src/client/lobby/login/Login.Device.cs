/*
 * Asks the server which accounts it holds for this device and settles which one signs in.
 * LoginUser runs WaitGetThirdPartySignIn first and then builds its request from the kind, id and
 * token that Choose leaves behind. Within Take the order matters: Keep stores each Facebook or
 * Apple record and raises its flag, Choose sets LastLoginType from the first record, and
 * DropOthers needs both to lower the flags that do not fit.
 */
using System.Globalization;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>The accounts that the server knows for this device. The first one signs in; without any the device is a guest.</summary>
public partial class Login
{
    /// <summary>Asks for the device's accounts. Done when <see cref="GetIsGetMachineCodeSignin"/> is true; a reply that cannot be read leaves it false.</summary>
    public IEnumerator<Wait> WaitGetThirdPartySignIn()
    {
        _isGetMachineCodeSignin = false;
        RequestResultInfo? answer = null;
        Network.SendInterface(HttpInterfaceInfo.MACHINE_CODE_SIGNIN, new Ts.MachineCodeSignInRequest { MachineCode = Plugin.UUID() }, reply => answer = reply);
        while (answer is null)
        {
            yield return Wait.Frame;
        }

        Ts.MachineCodeSignInResponse accounts;
        try
        {
            accounts = answer.Value.Read(Ts.MachineCodeSignInResponse.Parser);
        }
        catch (Exception error) when (error is InvalidProtocolBufferException or InvalidDataException)
        {
            World.Log.Exception(error, this);
            yield break;
        }

        Take(accounts);
        // Set even when Take has caught an error, in which case the sign-in goes on with an empty
        // token; an unreadable reply ends the method before this line.
        _isGetMachineCodeSignin = true;
    }

    private void Take(Ts.MachineCodeSignInResponse accounts)
    {
        IsLogin_Facebook = false;
        IsLogin_Apple = false;
        try
        {
            HelpTesters();
            foreach (var account in accounts.MachineCodeSignInRecord)
            {
                Keep(account);
            }

            Choose(accounts.MachineCodeSignInRecord.FirstOrDefault());
            DropOthers();
            // Choose tests the id for the NULL marker but not the token, so a first record with a
            // real id and the token NULL reaches this line with NULL still in place.
            if (_thirdPartyAccessToken == None)
            {
                _thirdPartyAccessToken = "";
            }
        }
        catch (Exception error)
        {
            _thirdPartyAccessToken = "";
            World.Log.Exception(error, this);
        }
    }

    private void HelpTesters()
    {
        if (!NetworkConfig.IsInternalTester)
        {
            return;
        }

        World.Log.OutputOn = true;
        if (!DebugConsole.Exists())
        {
            DebugConsole = DebugConsoleTemplate?.Copy(World.Scenes.Lasting);
        }

        ActionRecordCenter.SendRecord(ClassLogin, 1, "99", "", ActionRecordCenter.AppLaunchS, true);
        World.Log.Info($"[Login] version {World.Device.AppVersion}, bundle {Plugin.BundleVersion()}");
    }

    /// <summary>
    /// A later record of the same kind overwrites the earlier one, and other kinds are passed over.
    /// </summary>
    private void Keep(Ts.MachineCodeSignInResponse.Types.MachineCodeSignIn account)
    {
        string serialNumber = account.SN.ToString(CultureInfo.InvariantCulture);
        switch (account.ThirdParty)
        {
            case Ts.enumThirdPartyType.ThirdPartyFb:
                IsLogin_Facebook = true;
                _facebookID = account.ThirdPartyID;
                _facebookToken = account.ThirdPartyToken;
                _facebookSN = serialNumber;
                break;
            case Ts.enumThirdPartyType.ThirdPartyApple:
                IsLogin_Apple = true;
                _appleID = account.ThirdPartyID;
                _appleToken = account.ThirdPartyToken;
                _appleSN = serialNumber;
                break;
        }
    }

    private void Choose(Ts.MachineCodeSignInResponse.Types.MachineCodeSignIn? first)
    {
        // No record, an empty id or the id NULL each make a guest.
        bool isGuest = first is null || first.ThirdPartyID is "" or None;
        LastLoginType = isGuest ? Ts.enumThirdPartyType.ThirdPartyNone : first!.ThirdParty;
        _thirdPartyAccessToken = isGuest ? "" : first!.ThirdPartyToken;
        _lastThirdPartyID = isGuest ? "" : first!.ThirdPartyID;
    }

    /// <summary>An account of another player is not bound to the one who signs in.</summary>
    private void DropOthers()
    {
        // With Apple signing in under serial 7, a Facebook record under 9 loses its flag, while
        // one under 7 keeps it. A guest loses both flags. The stored ids and tokens stay in either
        // case.
        bool isSamePlayer = _appleSN == _facebookSN;
        if (IsLogin_Facebook && (LastLoginType == Ts.enumThirdPartyType.ThirdPartyNone || (LastLoginType == Ts.enumThirdPartyType.ThirdPartyApple && !isSamePlayer)))
        {
            IsLogin_Facebook = false;
            GameManager.Instance!.GetFacebookManager()!.ClearUser_Picture_Url();
        }

        if (IsLogin_Apple && (LastLoginType == Ts.enumThirdPartyType.ThirdPartyNone || (LastLoginType == Ts.enumThirdPartyType.ThirdPartyFb && !isSamePlayer)))
        {
            IsLogin_Apple = false;
        }
    }
}
