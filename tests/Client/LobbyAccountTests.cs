/*
 * Follows the player's account through purchases, pictures, deletion, friends and news, against
 * the servers of a NetRun. The constructor registers the lobby screens and signs in, but does not
 * load the lobby scene. Tests then break a step, with a fault, a forced draw or a made-up message,
 * and check that client and server agree again. PayForCoins makes a purchase and returns the
 * balance it should lead to, and SignIn repeats the login after a Reconnect.
 */
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>What happens to the player's account at the lobby server.</summary>
[Collection("client")]
public sealed class LobbyAccountTests : IDisposable
{
    private readonly NetRun _run = new();

    public LobbyAccountTests()
    {
        new LobbyScreens().Register(_run.Client.World);
        SignIn();
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(Faults.Down)]
    [InlineData(Faults.CutOff)]
    [InlineData(Faults.Garbage)]
    public void A_purchase_that_breaks_off_after_the_payment_is_granted_once(string fault)
    {
        // A hundred times is more than the client will try here, so the purchase stays open until
        // the fault is lifted.
        _run.Servers.Faults.On(fault, "/lobby/BUY_IAP", times: 100);
        decimal expected = PayForCoins();
        // The first sign-in has to bring the coins, and the second must not bring them again.
        for (int signIn = 0; signIn < 2; signIn++)
        {
            _run.Manager.Reconnect();
            // Lifted before the sign-in, so that the open purchase can be settled with it.
            _run.Servers.Faults.Off(fault);
            SignIn();
            _run.Client.Seconds(5);
            Assert.Equal((expected, expected), (_run.Servers.Balance(PlayerData.Instance.UserId), PlayerData.Instance.MoneyNum));
        }
    }

    /// <summary>First he is led to a new sign-in; when that does not help, he plays on and it comes by itself.</summary>
    [Fact]
    public void A_purchase_comes_also_when_the_server_fails_to_settle_it_twice()
    {
        // Two errors are lined up: one for the purchase itself and one for the attempt after the
        // new sign-in.
        _run.Servers.Draws.Force("receipt-error");
        _run.Servers.Draws.Force("receipt-error");
        decimal expected = PayForCoins();
        Assert.True(_run.Manager.GetUIControlSystem()!.IsCallUI(UIControl.ERROR_OOPS_PURCHASE));
        _run.Press("Button_Ok");
        _run.Client.FramesUntil(() => GodSceneCreator.IsReconnected);
        SignIn();
        _run.Client.Seconds(5);
        // The second error has been met by now, so the coins are still missing at the server.
        Assert.True(_run.Servers.Balance(PlayerData.Instance.UserId) < expected);
        _run.Press("Button_Ok");
        // No further sign-in happens here. The client has to try again by itself within this time.
        _run.Client.Seconds(65);
        Assert.Equal((expected, expected), (_run.Servers.Balance(PlayerData.Instance.UserId), PlayerData.Instance.MoneyNum));
        Assert.False(_run.Manager.GetUIControlSystem()!.IsCallUI(UIControl.ERROR_OOPS_PURCHASE));
    }

    [Fact]
    public void A_receipt_that_the_server_refuses_is_told_and_leads_to_a_new_sign_in()
    {
        _run.Client.FramesUntil(() => Purchases.Coins.Count > 0);
        _run.Client.Seconds(1);
        // No purchase may be open beforehand, or the message below could belong to that one.
        Assert.Empty(IAPManager.Instance.GetTransactionHistory());
        decimal coins = PlayerData.Instance.MoneyNum;
        // Noted before the reconnect, since the balance is asked for by this id afterwards.
        string player = PlayerData.Instance.UserId;
        // Handed in as if the shop had reported a payment, but for a product and a package that
        // were not bought.
        IAPManager.Instance.ProcessPurchase(new StorePurchase { TransactionId = "1", Product = "nothing", Payload = player + " 999" });
        _run.Client.FramesUntil(() => _run.Manager.GetUIControlSystem()!.IsCallUI(UIControl.ERROR_OOPS_PURCHASE));
        _run.Client.Seconds(2);
        _run.Press("Button_Ok");
        _run.Client.FramesUntil(() => GodSceneCreator.IsReconnected);
        Assert.Equal(coins, _run.Servers.Balance(player));
    }

    [Fact]
    public void A_purchase_that_cannot_be_saved_is_told_and_not_made()
    {
        // A directory under this name keeps a file of the same name from being written, which
        // makes saving fail.
        string inTheWay = Path.Combine(_run.Client.Folder, "store.json.new");
        Directory.CreateDirectory(inTheWay);
        decimal coins = PlayerData.Instance.MoneyNum;
        // The returned sum is ignored, because this purchase must not change the balance.
        PayForCoins();
        Assert.Contains(_run.Client.World.Root.FindAll<Label>(), label => label.Text.Contains("nothing was paid", StringComparison.Ordinal));
        Assert.Equal(coins, PlayerData.Instance.MoneyNum);

        Directory.Delete(inTheWay);
        _run.Press("Button_Ok");
        // Arguments are evaluated from left to right, so the purchase is over before MoneyNum is
        // read.
        Assert.Equal(PayForCoins(), PlayerData.Instance.MoneyNum);
    }

    /// <summary>A purchase that stayed open would hold back all later ones.</summary>
    [Fact]
    public void An_offer_that_is_gone_fails_and_is_told()
    {
        _run.Client.FramesUntil(() => Purchases.Coins.Count > 0);
        _run.Client.Seconds(1);
        int failed = 0;
        // A package that does not exist. The last argument is called on failure, and it has to be
        // called exactly once.
        IAPManager.Instance.BuyProduct(Ts.EnumIAPShopType.IapShopBuyCoin, "gone", 999, 0, 0, [], null, () => failed++);
        _run.Client.FramesUntil(() => _run.Manager.GetUIControlSystem()!.IsCallUI(UIControl.ERROR_OOPS_PURCHASE));
        Assert.Equal(1, failed);
    }

    [Fact]
    public void The_picture_of_an_outside_account_is_worn_until_the_account_goes()
    {
        var personal = _run.Manager.GetPersonalSystem();
        var plain = personal.sprite_GetCurrAvatar();
        Assert.Equal(Avatars.Plain, plain!.Name);
        // Both sizes give the same object as long as the plain picture is worn.
        Assert.Same(plain, personal.spriteSmall_GetCurrAvatar());

        // Without a window nothing is decoded, so any answer will do for a picture.
        var facebook = _run.Manager.GetFacebookManager()!;
        facebook.SaveFacebookPlayerProfiles(new Ts.FbPlayer { ID = "77", PictureUrl = $"{_run.Servers.Assets}legal" });
        // The picture is fetched in the background, and the check for a new one makes sense only
        // after it is there.
        _run.Client.FramesUntil(() => facebook.bIsSavePlayerProfiles);
        personal.CheckHaveNewPersonalForLevelUp();
        Assert.True(personal.isFaceBookAvatar);
        Assert.Same(facebook.FB_User_Texture, Avatars.Current);
        new FeatureScreens().Register(_run.Client.World);
        // Loaded after the feature screens are registered. The bar of the new lobby has to wear
        // the very same picture object and not merely an equal one.
        _run.Client.World.Scenes.Load("LobbyScene");
        _run.Client.FramesUntil(() => BarTopLobby.Instance is { } bar && ReferenceEquals(bar.m_btnAvatar.Face?.Picture, facebook.FB_User_Texture));

        facebook.ClearUser_Picture_Url();
        personal.CheckHaveNewPersonalForLevelUp();
        // Without the account the plain picture returns, again as the same object.
        Assert.Same(plain, Avatars.Current);
        personal.ShowNewPersonal();
        // The flag holds while the new picture is being presented and has to fall by itself.
        Assert.True(personal.isNewPersonalPopping);
        _run.Client.FramesUntil(() => !personal.isNewPersonalPopping);
    }

    /// <summary>
    /// Calls two row classes from a script, as nothing in the lobby does. The name of the friend is
    /// kept as given, while that of the game comes out in small letters.
    /// </summary>
    [Fact]
    public void Scripts_fill_the_rows_that_no_screen_of_the_lobby_shows()
    {
        var friend = new Label(_run.Client.NewNode(), Looks.Row);
        var game = new Label(_run.Client.NewNode(), Looks.Row);
        HotfixManager.JsEnv!.Eval<Action<FriendBar, GameDeletionUI>>("(row, deletion) => { row.SetName('Ann'); deletion.SetGameName('Mireveil'); }")(
            new FriendBar(friend.Node) { m_NameText = friend },
            new GameDeletionUI(game.Node) { gameName = game });
        Assert.Equal(("Ann", "mireveil"), (friend.Text, game.Text));
    }

    [Fact]
    public void A_wish_for_deletion_ends_the_program_and_the_next_sign_in_calls_it_off()
    {
        var screens = _run.Manager.GetUIControlSystem()!;
        screens.CallUI(UIControl.ACCOUNT_DELELTE_PANEL_FINAL);
        _run.Client.Seconds(2);
        _run.Press("Button_Go");
        // Quitting is a mark on the world, and the same client can be run further for the second
        // half.
        _run.Client.FramesUntil(() => _run.Client.World.Quitting);

        _run.Manager.Reconnect();
        SignIn();
        // Set by hand, since no lobby runs through the login here. The notice about the cancelled
        // deletion is awaited after it.
        CurtainController.EntireLoginProcessIsDone = true;
        // The sign-in alone has called the deletion off, and the answer says so.
        Assert.True(AccountDeleteManager.Instance.GetPlayerSelfDelete()!.IsCancelSelfDelete);
        _run.Client.FramesUntil(() => _run.Client.World.Scenes.FindOfType<AccountDeletePanelPleaseNoted>() is not null);
        _run.Client.Seconds(1);
        _run.Client.World.Scenes.FindOfType<AccountDeletePanelPleaseNoted>()!.Btn_Close();
        _run.Client.FramesUntil(() => !screens.IsCallUI(UIControl.ACCOUNT_DELELTE_PANEL_PLEASE_NOTED));
    }

    /// <summary>Whatever comes under the command, the wish has arrived, also when it does not read as the record of a deletion, or as nothing else.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Any_answer_to_a_wish_for_deletion_ends_the_program_and_until_then_nobody_leaves_the_question(bool isRecord)
    {
        // Nothing is sent any more, so the wish stays unanswered until the test itself supplies a
        // message.
        NetworkManager.SendInterfaceTs = static _ => { };
        var screens = _run.Manager.GetUIControlSystem()!;
        screens.CallUI(UIControl.ACCOUNT_DELELTE_PANEL_FINAL);
        _run.Client.Seconds(2);
        _run.Press("Button_Go");
        _run.Client.Frames(2);
        // Clicked through the input like a player would, while the answer is still awaited. The
        // panel has to stay.
        _run.Client.World.Input.Click(_run.Client.World.Root.FindAll<Button>(false).Find(static button => button.Node.Name == "Button_Close")!.Node);
        _run.Client.Seconds(2);
        Assert.True(screens.IsCallUI(UIControl.ACCOUNT_DELELTE_PANEL_FINAL));
        Assert.False(_run.Client.World.Quitting);
        // The second case carries a body of 200 letters in place of the record of a deletion.
        _run.Network.OnMessage(NetDataTests.Reply(Ts.EnumRequestCmd.CommandSendCustomControlResult, isRecord
            ? new Ts.PlayerSelfDelete { PlayerId = PlayerData.Instance.UserId }
            : new Ts.CustomControlResult { Body = { ["news"] = new string('x', 200) } }));
        _run.Client.FramesUntil(() => _run.Client.World.Quitting);
        // A message that cannot be read may leave a parse error in the log, but no other kind of
        // error. An empty log passes too.
        Assert.All(_run.Client.Errors, static error => Assert.Contains("InvalidProtocolBuffer", error));
    }

    /// <summary>A friend is dropped for being absent from Facebook's side, but not before that side has been read.</summary>
    [Fact]
    public void Friends_follow_what_facebook_says()
    {
        var sent = new List<Ts.SyncFriendList>();
        // Takes the place of the network: friend lists are kept for the checks and other requests
        // are dropped.
        NetworkManager.SendInterfaceTs = request =>
        {
            if (request.ApiEnum == HttpInterfaceInfo.SYNC_FRIEND_LIST)
            {
                sent.Add(Ts.SyncFriendList.Parser.ParseFrom(request.Payload!.Bytes));
            }
        };
        var known = new Ts.FriendList { Data = { Friend("1"), Friend("2") } };
        var facebook = _run.Manager.GetFacebookManager()!;
        // The server knows friends 1 and 2, but the profile has not been read yet, so nobody may
        // be removed.
        facebook.OnRecvFriendListCallBack(NetDataTests.Reply(0, known));
        Assert.Empty(sent);

        facebook.SaveFacebookPlayerProfiles(new Ts.FbPlayer { ID = "77", Friends = { new Ts.FbPlayer.Types.Friend { ID = "2" }, new Ts.FbPlayer.Types.Friend { ID = "3" } } });
        facebook.OnRecvFriendListCallBack(NetDataTests.Reply(0, known));
        // Facebook names 2 and 3. Friend 3 is new and gets added, 1 is absent and gets removed,
        // and 2 is on both sides and is not mentioned. One request carries both changes.
        Assert.Equal(("3", "1"), (Assert.Single(Assert.Single(sent).Add).ThirdPartyID, Assert.Single(sent[0].Remove).ThirdPartyID));

        static Ts.Friend Friend(string id) => new()
        {
            PlayerID = "p" + id,
            ThirdPartyUser = new Ts.ThirdPartyUser { ThirdPartyID = id, ThirdPartyType = Ts.enumThirdPartyType.ThirdPartyFb },
        };
    }

    [Fact]
    public void News_of_known_players_comes_first_and_the_smallest_gives_way()
    {
        var news = BroadcastManager.Instance!;
        // Nothing is on show yet, so this one appears at once despite its small bonus.
        Tell("first", "", "1");
        Tell("mine", "Ann", "50", PlayerData.Instance.UserId);
        Tell("nameless", "", "9.5");
        Tell("named", "Bob", "30");
        Tell("poor", "Eve", "2");
        Tell("rich", "Cid", "1,000");
        Tell("pictured", "Dora", "40", picture: "http://127.0.0.1:1/");
        var shown = new List<string>();
        _run.Client.FramesUntil(() =>
        {
            // Runs in each frame, so a name is noted only when it differs from the last one. The
            // window has to be open, as the text may outlive it.
            if (news.broadcastWindow.Active && shown.LastOrDefault() != news.gameName.Text)
            {
                shown.Add(news.gameName.Text);
            }

            return shown.Count == 6;
        });
        // The one with a picture overtakes the rest, then come other named players in the order of
        // arrival, the player's own news and the nameless one. "poor" has the smallest bonus of
        // those waiting and is not among the six.
        Assert.Equal(["first", "pictured", "named", "rich", "mine", "nameless"], shown);

        // Over a new sign-in there is no place for it.
        Tell("late", "Fay", "60");
        _run.Manager.Reconnect();
        _run.Client.Seconds(60);
        // The reconnect follows the message directly, and a minute later it must still not have
        // been shown.
        Assert.NotEqual("late", news.gameName.Text);

        // Feeds the news in as a message from the server, so it passes the same listeners as a
        // real one.
        void Tell(string slot, string player, string bonus, string id = "", string picture = "") => _run.Network.InvokeEventListeners(NetDataTests.Reply(
            Ts.EnumRequestCmd.CommandBroadcast,
            new Ts.Broadcast { SlotName = slot, PlayerName = player, Bonus = bonus, PlayerId = id, ProfilePic = picture }));
    }

    /// <summary>Buys the smallest package and tells the balance that it leads to.</summary>
    private decimal PayForCoins()
    {
        _run.Client.FramesUntil(() => Purchases.Coins.Count > 0);
        _run.Client.Seconds(1);
        var package = Purchases.Coins[0];
        // Worked out before buying, because the purchase changes MoneyNum. The caller gets this
        // sum even if the purchase fails, and has to compare it himself.
        decimal after = PlayerData.Instance.MoneyNum + ServerNumber.Decimal(package.BuyCoins);
        IAPManager.Instance.BuyProduct(Ts.EnumIAPShopType.IapShopBuyCoin, package.PackageName, package.ID, 0, 0, [], null, null);
        // The shop asks before it takes the money, and Button_Go agrees to that.
        _run.Client.FramesUntil(() => _run.Client.World.Scenes.FindOfType<StoreQuestion>() is not null);
        _run.Client.Seconds(1);
        _run.Press("Button_Go");
        _run.Client.Seconds(3);
        return after;
    }

    /// <summary>Signs in as the lobby does, which is not loaded here.</summary>
    private void SignIn()
    {
        _run.SignIn();
        _run.Network.OnLoginToLobby();
    }
}
