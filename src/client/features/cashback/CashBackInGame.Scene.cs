namespace Kavora.Client;

public partial class CashBackInGame
{
    private readonly Label _limit;

    public CashBackInGame(Node node)
        : base(node)
    {
        (var time, vReward, vRate, _limit, vHint) = CashBackIconKit.Build(node, "kit/cash-back", "cash_back_event", OnClick);
        vUICountDown = new UICountDown(node) { vText = time };
    }
}
