/*
 * Drives sign-in, requests and account binding of a real client against real servers, and checks
 * what the player sees and what the server has booked. A test builds a NetRun, often sets a fault
 * on one path of the servers, starts an action and then advances frames until the client has
 * reacted. Time passes only as the test advances or skips it, so the seconds given are the
 * client's and not the machine's. Where a test needs a server that answers in its own way, it
 * signs in at the real ones first and then turns the root address to a TestHost.
 */
using System.Net;
using Google.Protobuf;
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public class NetSignInTests
{
    /// <summary>
    /// Has 25 digits, more than a 64-bit integer holds or a double keeps exactly, but within a
    /// decimal's range. A detour through a narrower type anywhere between table, server and client
    /// would change it.
    /// </summary>
    private const decimal Riches = 1234567890123456789012345m;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_guest_signs_in_and_the_lobbys_records_fill_the_data(bool useRsa)
    {
        using var run = new NetRun(useRsa, Riches);
        var order = new List<Ts.EnumRequestCmd>();
        // Names that share a number come out of GetValues as equal entries. Without Distinct such
        // a command would get two listeners and be noted twice.
        foreach (var command in Enum.GetValues<Ts.EnumRequestCmd>().Distinct())
        {
            run.Network.AddEventListener(command, _ => order.Add(command));
        }

        var entry = new Ts.EnterLobbyResponse();
        // Keeps a copy of the lobby's real reply, which is completed below and sent through the
        // callback a second time.
        NetworkManager.EnterLobbyTs = body => entry.MergeFrom(body.Bytes);
        run.SignIn();
        var player = PlayerData.Instance;
        Assert.Equal((Riches, 1), (player.MoneyNum, player.LvNum));
        Assert.Equal(Riches, run.Servers.Balance(player.UserId));
        Assert.Equal([10_000, 20_000, 30_000, 50_000, 80_000, 100_000], GameData.Instance.GetGameSlotDataManager().listFinalBets);
        Assert.NotNull(GameData.Instance.GetFixedMapDataManager().GetMapData(FIXED_KEY.JP_GAME_TARGET_RND_MIN));
        Assert.Contains(player.SortedGameIdList, id => GameData.Instance.GetGameLevelDataManager().GetGameLevelDataByGameID(id)[0].listJpValues.Count > 0);
        Assert.Empty(run.Client.Errors);

        // This player has no cash back; with it there are 26 records.
        order.Clear();
        entry.CashBack = new Ts.PlayerCashBack();
        entry.SettleCashBack = new Ts.SettleCashBackResponse();
        // Handing the reply straight to the callback leaves out network and timing, so the list
        // shows just the order in which one reply's records are dispatched.
        run.Network.EnterLobbyCallBack(new RequestResultInfo(null, 0, 0, HttpStatusCode.OK, new ArrayBuffer(entry.ToByteArray())));
        Assert.Equal(
            [
                2801, 2002, 2003, 2004, 2005, 2013, 2008, 2016, 2021, 2023, 2022, 2001, 2100, 2101, 2102, 2103, 2104, 2204, 2208, 2205, 2206, 2106,
                2701, 2321, 19001, 2501,
            ],
            order.Select(command => (int)command));

        // A free coin's reply carries two records under the session key; they come before the reply itself. The coins come by a flight.
        order.Clear();
        var coin = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoinTemp };
        run.Network.SendInterface(HttpInterfaceInfo.GET_FREE_COIN, coin, null, Ts.EnumRequestCmd.CommandSendGetFreeCoinResult);
        run.Client.FramesUntil(() => order.Count == 3);
        Assert.Equal([2204, 2100, 2202], order.Select(command => (int)command));
        // Here the two sides differ for a moment: the server has booked the coins already, while
        // the player's sum still stands at the old value.
        Assert.Equal(Riches, player.MoneyNum);
        Assert.True(run.Servers.Balance(player.UserId) > Riches);
    }

    /// <summary>Its caller takes the spin by itself, but a server may send records along with it.</summary>
    [Fact]
    public void A_lucky_spin_is_dispatched_like_all_replies_that_carry_records()
    {
        using var run = new NetRun();
        using var other = new TestHost();
        run.SignIn();
        var heard = new List<int>();
        NetworkManager.InvokeWebsocketTs += reply => heard.Add(reply.OldResponseCmdInt);
        // Turned only after the sign-in, which needs the real servers. From here on the requests
        // go to the other host.
        NetworkConfig.RootUrl = other.Root;
        run.Network.SendInterface(HttpInterfaceInfo.LUCKY_SPIN, null);
        run.Client.FramesUntil(() => heard.Count > 0);
        Assert.Equal([(int)Ts.EnumRequestCmd.CommandLuckySpin], heard);
    }

    [Fact]
    public void The_clock_follows_the_servers_while_somebody_is_signed_in()
    {
        using var run = new NetRun();
        int asked = 0;
        // Listens from before the sign-in, so the header is checked on the questions of the
        // sign-in too, while only those for the time are counted.
        run.Client.World.Http.Asked += question =>
        {
            asked += question.Address.AbsolutePath == "/timestamp" ? 1 : 0;

            // A station that is set is named, also when it is empty.
            Assert.Contains(("X-STATION", ""), question.Headers);
        };
        run.SignIn();
        run.Network.OnLoginToLobby();
        // Puts the client's idea of the time 1000 seconds back. Only an answer from the servers
        // can bring it within a second of the world's clock again, which is the servers' clock as
        // well.
        run.Network.ServerTimestamp -= 1000;
        run.Client.Seconds(31);
        // Ten questions in 31 seconds fit one about every three seconds.
        Assert.Equal(10, asked);
        Assert.InRange(run.Network.ServerTimestamp - run.Client.World.Now.ToUnixTimeSeconds(), -1, 1);

        run.Network.Logout();
        run.Client.Seconds(31);
        // The same 31 seconds would have brought about ten more, so an unchanged count shows that
        // the asking ended with the sign-out.
        Assert.Equal(10, asked);
    }

    /// <summary>After two days and a little the time of day is a later one, as if no midnight had passed.</summary>
    [Theory]
    [InlineData(23.99)]
    [InlineData(48.01)]
    public void A_new_day_brings_its_missions(double hours)
    {
        using var run = new NetRun();
        run.SignIn();
        run.Network.OnLoginToLobby();
        CurtainController.FinishPlaying = true;
        run.Client.Seconds(1);
        // 23.99 hours are 36 seconds short of a day, and the 60 seconds below complete it while
        // frames run. 48.01 hours land 36 seconds beyond two full days, so the midnights fall
        // inside the skip itself.
        run.Client.World.Skip(TimeSpan.FromHours(hours));
        run.Client.Seconds(60);
        // The missions must end at the next midnight as the client now knows it. Missions left
        // from the day before would still carry the earlier stamp.
        Assert.Equal(run.Network.ServerNextDayTimeStamp, GameData.Instance.list_missions[0].ExpiresAt);
    }

    /// <summary>A server that does not know the day goes by the clock.</summary>
    [Fact]
    public void Where_nobody_tells_of_a_new_day_events_end_at_their_time()
    {
        using var run = new NetRun();
        run.SignIn();
        run.Network.OnLoginToLobby();
        CurtainController.FinishPlaying = true;
        run.Client.Seconds(1);
        // Ends exactly when the new day begins, so it is due within the time skipped below.
        var booster = new Ss.Event { ID = 1, Type = "Level_Reward_X2", End = run.Network.ServerNextDayTimeStamp };
        PlayerData.Instance.SetupEventList(new Ts.EventList { EventList_ = new Ss.EventList { List = { booster } } });
        // Without this check the null at the end could also mean that the event had never been
        // taken in.
        Assert.NotNull(PlayerDay.FindEvent(booster.Type));

        // The refusal keeps the client from learning of the new day, so the event can only go by
        // its own end time.
        run.Servers.Faults.On(Faults.Refused, "/lobby/NEW_DAY");
        run.Client.World.Skip(TimeSpan.FromHours(23.99));
        run.Client.Seconds(60);
        Assert.Null(PlayerDay.FindEvent(booster.Type));
    }

    [Theory]
    [InlineData("/lobby/MACHINE_CODE_SIGNIN")]
    [InlineData("/login")]
    [InlineData("/lobby/ENTER")]
    public void A_break_of_ten_seconds_shows_the_retry_view_and_the_sign_in_goes_on_by_itself(string step)
    {
        using var run = new NetRun();
        // The step fails five times and then answers. The test presses nothing, so the sign-in can
        // finish only by the client's own repeats.
        run.Servers.Faults.On(Faults.Down, step, times: 5);
        run.Login.StartLogin();
        // Looks the object up anew at each call, because there is none until the client has run
        // into the failure.
        var view = () => run.Client.World.Scenes.FindOfType<MsgNetworkAutoRetry>();
        run.Client.FramesUntil(() => view()?.firstView.Active == true);
        run.Client.FramesUntil(() => run.Login.IsLoginDone);
        // The object is expected to be still there, with both of its views hidden.
        Assert.False(view()!.firstView.Active || view()!.nextView.Active);
        Assert.Null(run.Oops);
    }

    [Theory]
    [InlineData("/lobby/MACHINE_CODE_SIGNIN", Faults.Garbage, "CN002")]
    [InlineData("/login", Faults.Garbage, "CN002")]
    [InlineData("/login", Faults.Refused, "CN002")]
    [InlineData("/lobby/ENTER", Faults.Garbage, "CN002")]
    [InlineData("/lobby/ENTER", Faults.Empty, "CN002")]
    [InlineData("/lobby/ENTER", Faults.Expired, "SL401")]
    [InlineData("/lobby/MACHINE_CODE_SIGNIN", Faults.Refused, "SL200051")]
    [InlineData("/lobby/ENTER", Faults.Refused, "SL200051")]
    public void A_sign_in_that_cannot_go_on_says_so_and_the_next_one_works(string step, string fault, string code)
    {
        using var run = new NetRun();

        // Whoever is signed in would play on after it.
        run.Network.NotLogOutErrorCode.Add(Cs.EnumErrorCode.ServerRequestBusy);
        // The test never lifts this fault. The second sign-in relies on its being used up by the
        // first.
        run.Servers.Faults.On(fault, step);
        run.Login.StartLogin();
        run.Client.FramesUntil(() => run.Oops is not null);
        // The line break closes the code, so a longer code with the same beginning would not pass.
        Assert.StartsWith(code + "\n", run.Oops);
        Assert.False(run.Network.IsLoggedIn || run.Login.IsLoginDone);

        run.Press("Button_Ok");
        // The button leads back to the start of the sign-in, and a new one must wait until that is
        // done.
        run.Client.FramesUntil(() => GodSceneCreator.IsReconnected);
        run.Client.Seconds(1);
        Assert.Null(run.Oops);
        run.SignIn();
        // Money above zero shows that the lobby's data arrived, not just that the login was marked
        // as done.
        Assert.True(PlayerData.Instance.MoneyNum > 0);
    }

    [Fact]
    public void An_expired_session_ends_in_the_popup()
    {
        using var run = new NetRun();
        run.SignIn();
        run.Servers.Faults.On(Faults.Expired, "/lobby/GET_VIP_INFO");
        run.Network.SendInterface(HttpInterfaceInfo.GET_VIP_INFO, null, null, Ts.EnumRequestCmd.CommandSendVipInfo);
        run.Client.FramesUntil(() => run.Oops is not null);
        Assert.StartsWith("SL401\n", run.Oops);
    }

    [Theory]
    [InlineData(HttpStatusCode.BadGateway, 3)]
    [InlineData(HttpStatusCode.ServiceUnavailable, 3)]
    [InlineData(HttpStatusCode.GatewayTimeout, 3)]
    [InlineData(HttpStatusCode.InternalServerError, 1)]
    public void A_request_goes_out_again_under_its_number_while_a_gateway_finds_nobody_behind_it(HttpStatusCode status, int times)
    {
        using var host = new TestHost();
        using var run = new NetRun();
        run.SignIn();
        run.Client.Seconds(1);
        NetworkConfig.RootUrl = host.Root;
        // Filters by path, since other requests of the running client may reach this host too.
        var asked = () => host.Asked.Where(static question => question.Path == "/lobby/TAWK_TO").ToList();
        // The question being answered is already in the list. With 502 the first two see counts of
        // 1 and 2 and fail, and the third sees 3 and gets 200. With 500 the client gives up after
        // the first and shows the popup.
        host.Answer = _ => asked().Count < 3 ? ((int)status, "") : (200, "");
        bool isAnswered = false;
        run.Network.SendInterface(HttpInterfaceInfo.TAWK_TO, null, _ => isAnswered = true);
        run.Client.FramesUntil(() => isAnswered || run.Oops is not null);
        // Expects (3, true) for the three gateway codes and (1, false) for 500, where the callback
        // is never reached.
        Assert.Equal((times, times > 1), (asked().Count, isAnswered));
        // One distinct number over all tries lets a server recognise a repeat as the same request.
        Assert.Single(asked().Select(static question => question.Headers["X-Request-ID"]).Distinct());
    }

    [Theory]
    [InlineData(Faults.Down)]
    [InlineData(Faults.Refused)]
    public void Who_comes_back_to_the_window_stays_though_nobody_tells_him_the_time(string fault)
    {
        using var run = new NetRun();
        run.SignIn();
        // Set before the pause, so that a question for the time on coming back already meets the
        // fault.
        run.Servers.Faults.On(fault, "/lobby/TIMESTAMP", times: 5);
        run.Client.World.SetPaused(true);
        run.Client.World.SetPaused(false);
        run.Client.Seconds(30);
        Assert.Null(run.Oops);
    }

    [Fact]
    public void A_refusal_that_signs_nobody_out_is_told_to_whoever_asked_and_holds_nobody_behind_the_curtain()
    {
        using var run = new NetRun();
        run.SignIn();
        // Puts the refusal's code on the list of those that do not sign the player out.
        run.Network.NotLogOutErrorCode.Add(Cs.EnumErrorCode.ServerRequestBusy);
        run.Servers.Faults.On(Faults.Refused, "/lobby/LOGIN_OUT_THIRD_PARTY");
        bool isTold = false;
        run.Network.SendInterface(HttpInterfaceInfo.LOGIN_OUT_THIRD_PARTY, null, _ => isTold = true);
        // The callback has to run although the request was refused; otherwise whoever asked would
        // wait forever.
        run.Client.FramesUntil(() => isTold);
        Assert.Null(run.Oops);

        run.Servers.Faults.On(Faults.Refused, "/lobby/RETURN_LOBBY");
        run.Manager.SetState(SCENE_STATE.LOBBY_LOADING);
        // The wait is the check itself. Loading the lobby cannot go on without this reply, so here
        // the refusal has to show in the popup, unlike the one above.
        run.Client.FramesUntil(() => run.Oops is not null);
    }

    [Fact]
    public void A_screen_that_loads_while_the_player_is_signed_out_leaves_no_mask_over_the_popup()
    {
        using var run = new NetRun();
        run.SignIn();
        var screens = run.Manager.GetUIControlSystem()!;
        screens.CallUI(UIControl.STAMP_HELPER);
        // Follows in the same frame as the call, while the screen is still loading. The second
        // after it gives a late arrival time to appear wrongly.
        run.Manager.NotifyLogoutWithoutCallUI();
        run.Client.Seconds(1);
        Assert.False(screens.IsCallUI(UIControl.STAMP_HELPER) || run.Client.World.Scenes.FindOfType<MaskUIManager>().Exists());
    }

    [Fact]
    public void A_screen_that_is_not_there_yet_can_be_called_off()
    {
        using var run = new NetRun();
        run.SignIn();
        var screens = run.Manager.GetUIControlSystem()!;
        screens.CallUI(UIControl.STAMP_HELPER);
        // The mask stands in front while the screen loads, and its back button is the way to call
        // the screen off.
        run.Client.World.Scenes.FindOfType<MaskUIManager>()!.Btn_Back();
        run.Client.Seconds(1);
        Assert.False(screens.IsCallUI(UIControl.STAMP_HELPER) || run.Client.World.Scenes.FindOfType<MaskUIManager>().Exists());
        // Calling off a screen must not be taken for signing out.
        Assert.True(run.Network.IsLoggedIn);
    }

    [Fact]
    public void Keys_are_made_once_and_also_when_a_later_server_asks_for_them()
    {
        using var run = new NetRun();
        run.SignIn();
        run.Manager.Reconnect();
        // The first sign-in went without RSA, so the keys must also be there when the need for
        // them comes up only now.
        run.PointAtServers(useRsa: true);
        run.SignIn();
        // Also fails when the second sign-in has left no file of keys.
        string keys = File.ReadAllText(Path.Combine(run.Client.Folder, "keys.json"));
        // RSAKeyValue is the root element of .NET's XML form of an RSA key, so its absence shows
        // that no such key stands among the settings.
        Assert.DoesNotContain("RSAKeyValue", File.ReadAllText(Path.Combine(run.Client.Folder, "settings.json")));

        run.Manager.Reconnect();
        // Runs the preparation once more. Newly made keys would differ from the old ones, so equal
        // files show that the stored pair was used.
        run.Network.CryptoInit();
        run.SignIn();
        Assert.Equal(keys, File.ReadAllText(Path.Combine(run.Client.Folder, "keys.json")));
    }

    [Theory]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyFb)]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyApple)]
    public void An_account_bound_in_the_lobby_signs_in_from_then_on(Ts.enumThirdPartyType type)
    {
        using var run = new NetRun(profile: BuildProfile.Android with { StandInAccount = new OutsideAccount("77", "Fern Fox", "proof") });
        run.SignIn();
        string player = PlayerData.Instance.UserId;
        run.Login.StartBindThirdParty(type, false);
        // Binding sends the client back to the start by itself, so the test waits for that before
        // it signs in again.
        run.Client.FramesUntil(() => GodSceneCreator.IsReconnected);
        run.SignIn();
        // The user id is still the guest's: binding adds a way to sign in and does not change the
        // player.
        Assert.Equal((type, "77", player), (run.Login.LastLoginType, run.Login.GetThirdPartyID(), PlayerData.Instance.UserId));

        run.Login.ThirdPartyLogOut(type);
        run.Client.Seconds(1);
        run.Manager.Reconnect();
        run.SignIn();
        // After unbinding the same player comes back as a guest, so nothing is lost with the
        // account.
        Assert.Equal((Ts.enumThirdPartyType.ThirdPartyNone, player), (run.Login.LastLoginType, PlayerData.Instance.UserId));
    }

    [Fact]
    public void Nothing_can_be_pressed_until_the_server_has_bound_or_unbound_an_account()
    {
        using var run = new NetRun(profile: BuildProfile.Android with { StandInAccount = new OutsideAccount("77", "Fern Fox", "proof") });
        foreach (string request in (string[])["BIND_THIRD_PARTY", "LOGIN_OUT_THIRD_PARTY"])
        {
            // The first round leaves this set, and the waits of the second would then end too
            // early.
            GodSceneCreator.IsReconnected = false;
            run.SignIn();
            run.Servers.Faults.On(Faults.Down, "/lobby/" + request);
            var face = new Image(run.Client.NewNode(), run.Client.World.Art.White);
            // One button serves both rounds. It binds the account in the first, and as the account
            // is then bound, it unbinds it in the second.
            new AppleIDButton(face.Node) { image_btn = face, list_sprite = [face.Picture, face.Picture] }.AppleCheck();
            run.Client.Seconds(2);
            // Two seconds in, the request is still failing: something must cover the screen, and
            // the client must not have gone back to the start.
            Assert.False(PopupLayers.IsClear || GodSceneCreator.IsReconnected);
            run.Client.FramesUntil(() => GodSceneCreator.IsReconnected && PopupLayers.IsClear);
        }

        run.SignIn();
        Assert.False(run.Login.IsLogin_Apple);
    }

    [Fact]
    public void A_refused_facebook_account_leaves_the_choice_to_the_player()
    {
        var fox = new OutsideAccount("77", "Fern Fox", "proof");
        using var run = new NetRun(profile: BuildProfile.Android with { StandInAccount = fox });
        run.SignIn();
        run.Login.StartBindThirdParty(Ts.enumThirdPartyType.ThirdPartyFb, false);
        run.Client.FramesUntil(() => GodSceneCreator.IsReconnected && LoginUIManager.Instance is not null);

        // The account stays the same but its token no longer matches the one it was bound with,
        // which makes the servers refuse it.
        App.Begin(run.Client.World, App.Profile with { StandInAccount = fox with { Token = "stale" } });
        var panel = () => run.Client.World.Root.Child("FBConnecting")!;
        LoginUIManager.Instance!.ShowUI(LoginUIManager.SHOW.FB_CONNECTING);
        Assert.False(panel().Child("Button_APPLE_Connect")!.Active);
        run.Press("Button_FB_Connect");
        // The second press comes before any frame has run, and the outcome must be that of a
        // single one.
        run.Press("Button_FB_Connect");
        // The panel is open at first, so waiting only for it to be open would succeed at once. It
        // has to close for the attempt and come back after the refusal.
        run.Client.FramesUntil(() => !panel().Active);
        run.Client.FramesUntil(() => panel().Active);
        Assert.True(run.Network.IsFacebookLoginFail && run.Oops is null);

        run.Press("Button_Later");
        run.Client.FramesUntil(() => run.Login.IsLoginDone);
        // The player goes on without the account, and the panel does not return.
        Assert.False(panel().Active || run.Login.IsLogin_Facebook);
    }

    [Fact]
    public void A_sign_in_without_a_known_account_goes_on_once_the_player_has_chosen()
    {
        using var run = new NetRun(profile: BuildProfile.Android with { StandInAccount = new OutsideAccount("77", "Fern Fox", "proof") });
        run.SignIn();
        run.Login.StartBindThirdParty(Ts.enumThirdPartyType.ThirdPartyApple, false);
        run.Client.FramesUntil(() => GodSceneCreator.IsReconnected && LoginUIManager.Instance is not null);
        run.SignIn();
        run.Login.SetAppleID("");
        GodSceneCreator.IsReconnected = false;
        run.Manager.SetState(SCENE_STATE.LOGINING);
        run.Client.Seconds(1);
        // The state must stand still for as long as the player has not chosen; a step further
        // would mean that the sign-in went on without an answer.
        Assert.Equal(SCENE_STATE.LOGINING, run.Manager.State);
        run.Press("Button_Later");
        run.Client.FramesUntil(() => run.Manager.State == SCENE_STATE.LOAD_BUNDLE_INFO);
        Assert.Equal(Ts.enumThirdPartyType.ThirdPartyNone, run.Login.LastLoginType);
        // Waiting for a choice is an ordinary course of the sign-in and must not leave an error in
        // the log.
        Assert.DoesNotContain(run.Client.Log, entry => entry.Kind >= LogKind.Error);
    }

    [Fact]
    public void An_update_notice_stays_after_the_store_was_opened_and_tells_who_goes_on_without()
    {
        using var run = new NetRun();
        var screens = run.Manager.GetUIControlSystem()!;
        screens.CallUI(UIControl.NOTICE_APP_SUGGEST_UPDATE);
        var notice = screens.GetCurrentUIManager<NoticeSuggestUpdateManager>(UIControl.NOTICE_APP_SUGGEST_UPDATE)!;
        // The screen loads over some frames, and its buttons can be pressed only once the popup is
        // there.
        run.Client.FramesUntil(() => notice.PopupInfo is not null);
        int declined = 0;
        notice.AddListenerOnCancelButtonPress(() => declined++);
        run.Press("Button_Ok");
        run.Client.Seconds(1);
        // Opening the store does not close the notice, so the player still finds it on coming
        // back.
        Assert.True(screens.IsCallUI(UIControl.NOTICE_APP_SUGGEST_UPDATE));
        run.Press("Button_Cancel");
        // The button can still be found while the notice closes, so a second press is possible. It
        // must not tell the listener again, hence the count of 1.
        run.Press("Button_Cancel");
        run.Client.Seconds(1);
        Assert.Equal((1, false), (declined, screens.IsCallUI(UIControl.NOTICE_APP_SUGGEST_UPDATE)));
    }
}
