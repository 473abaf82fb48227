/*
 * Follows a cash back record of a signed-in player until the manager clears it, once because its
 * time has come and once because of a logout.
 */
using Kavora.Client;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class CashBackTests
{
    [Fact]
    public void A_cash_back_record_is_settled_once_its_time_has_come_and_ends_with_the_sign_in()
    {
        using var link = new NetRun();
        link.SignIn();
        link.Client.FramesUntil(() => link.Network.ServerTimestamp > 0);
        var manager = CashBackManager.GetInstance();
        const int Zone = 14400;
        // The manager adds the zone to the settle time, so this record is due in 5 seconds: still
        // there after 3, gone after 8.
        manager.Info = new Ts.PlayerCashBack { SettleTime = link.Network.ServerTimestamp - Zone + 5 };
        link.Client.Seconds(3);
        Assert.NotNull(manager.Info);
        link.Client.Seconds(5);
        Assert.Null(manager.Info);

        // The largest time that can take the zone without overflow, so only the logout can end
        // this record.
        manager.Info = new Ts.PlayerCashBack { SettleTime = long.MaxValue - Zone };
        link.Manager.NotifyLogoutWithoutCallUI();
        Assert.Null(manager.Info);
        Assert.Empty(link.Client.Errors);
    }
}
