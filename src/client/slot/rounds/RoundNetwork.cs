using Kavora.Host;

namespace Kavora.Client;

/// <summary>Takes the replies apart for a machine that has a meter and a map besides.</summary>
public abstract class RoundNetwork(Node node) : FeatureNetwork(node)
{
    protected abstract override RoundHub Hub { get; }

    protected abstract RoundMainGame Game { get; }

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            Game.CheckCoinHintShowForCurrentBet();
        }

        if (CollectsCoins(response.CurrGame) && response.NextGame != Gs.EnumGameType.GameVoltaris)
        {
            Hub.Meter.TakeCount(Hub.Progress);
        }
    }

    /// <summary>Whether coins that land in this game count for the meter.</summary>
    protected virtual bool CollectsCoins(Gs.EnumGameType game) => game == Gs.EnumGameType.GameBase;

    protected override bool HasSuspense(Gs.EnumGameType game) => CollectsCoins(game);
}
