using System.Net;
using Google.Protobuf;
using Kavora.Client;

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
        NetworkManager.SendInterfaceTs = sent.Add;
        panel.OnCollectClick();
        panel.Node.Active = false;
        decimal before = PlayerData.Instance.MoneyNum;
        var answer = new ArrayBuffer(new Ts.OneTimeOfferResponse { IsEnable = true }.ToByteArray());
        sent.Single(request => request.ApiEnum == HttpInterfaceInfo.COLLECT_ONE_TIME_OFFER_DAYS).Callback!(new RequestResultInfo(null, 0, 0, HttpStatusCode.OK, answer));
        Assert.Equal(before + 1500, PlayerData.Instance.MoneyNum);
    }
}
