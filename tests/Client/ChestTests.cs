/*
 * Checks two promises around chests: collected coins are credited even if the panel has closed
 * before the server answers, and a sale window names no total. Both tests play the server
 * themselves, the first by calling the captured request's callback and the second by dispatching
 * an offer.
 */
using System.Net;
using Google.Protobuf;
using Kavora.Client;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class ChestTests
{
    [Fact]
    public void A_chests_coins_arrive_also_when_its_panel_closes_before_the_answer()
    {
        using var link = new NetRun();
        link.SignIn();
        var panel = new Congratulations(link.Client.NewNode("reward"));
        panel.SetData("chest", 1, "1500");
        panel.Show();
        link.Client.Seconds(1);
        var sent = new List<RequestParameterCs>();
        // Catches the requests in a list, so the test decides when the answer comes.
        NetworkManager.SendInterfaceTs = sent.Add;
        panel.OnCollectClick();
        // Closed between request and answer: the callback must not depend on the panel being
        // active.
        panel.Node.Active = false;
        decimal before = PlayerData.Instance.MoneyNum;
        var answer = new ArrayBuffer(new Ts.OneTimeOfferResponse { IsEnable = true }.ToByteArray());
        sent.Single(request => request.ApiEnum == HttpInterfaceInfo.COLLECT_ONE_TIME_OFFER_DAYS).Callback!(new RequestResultInfo(null, 0, 0, HttpStatusCode.OK, answer));
        Assert.Equal(before + 1500, PlayerData.Instance.MoneyNum);
    }
    /// <summary>Some servers tell of the chests only once they are bought.</summary>
    [Fact]
    public void Chests_for_sale_promise_no_sum_whatever_their_list_holds()
    {
        using var link = new NetRun();
        BakedContent.Load(link.Client.World, Path.Combine(SourceTree.Root, "out", "content"), "LobbyScene");
        link.SignIn();
        // The window must read the same whether the server lists no chest at all or thirty.
        foreach (int told in (int[])[0, 30])
        {
            var offer = new Ts.OneTimeOfferResponse { CanBuy = true, CountdownTime = long.MaxValue };
            offer.List.Add(Enumerable.Range(1, told).Select(static day => new Ts.OneTimeOffer { Days = (uint)day, Coins = "5" }));
            NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, offer);
            var popup = new OneTimeOfferPopupWindow(link.Client.NewNode("offer"));
            link.Client.Frames(2);
            // Only labels in sight are gathered, so a hidden total would not count as a promise.
            var texts = popup.Node.FindAll<Label>(false).ConvertAll(static label => label.Text);
            Assert.Contains(Wording.Of("offer_daily"), texts);
            Assert.DoesNotContain(Wording.Of("offer_total"), texts);
        }

        Assert.Empty(link.Client.Errors);
    }
}
