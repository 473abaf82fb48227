/*
 * Carries a wheel feature from the walk on the map to the collected win. Introduce shows the walk
 * and waits for the start board, Enter waits for the server's reply before the wheel comes in, and
 * WaitForCollect and End close the feature. The player's answers are passed on through the
 * inherited flags bWheelStartClicked and bWheelCollectClicked. Derived classes supply the prizes,
 * boards and music.
 */
namespace Kavora.Client;

/// <summary>The wheel of a plain point of a <see cref="RoadMap"/>. Its last segment wins as much as all others together.</summary>
public abstract class RoadWheel : PrizeWheel
{
    private readonly FeatureHub _hub;
    private readonly RoadMap _map;
    private readonly Node _turning;

    protected RoadWheel(Node node, SlotStage stage, FeatureHub hub, RoadMap map)
        : base(node, stage)
    {
        (_hub, _map) = (hub, map);
        _turning = EffectKit.WinBeams(rtWheelGroup, 300, 300, 1100).Node;
        _turning.SiblingIndex = 0;
        // Relies on vecWheelCoins being filled by the base constructor; with 8 segments the chest
        // goes to index 7.
        AddFeature(vecWheelCoins.Count - 1, World.Art["kit/chest"]);
        AddSpinButton();
    }

    protected override FeatureHub Hub => _hub;

    protected abstract IReadOnlyList<string> Prizes { get; }

    protected abstract AskingBoard StartBoard { get; }

    protected abstract AskingBoard CollectBoard { get; }

    protected abstract AudioSourceCtrl Music { get; }

    /// <summary>Seconds more that the map stays before the wheel comes.</summary>
    protected virtual float MapStays => 0;

    public override void WaitShowSpecialStartCB() => Run(Introduce());

    public override void WaitSpecialStartCB() => Run(Enter());

    public override void SetWheelInfomation()
    {
        WheelInit();
        _turning.Active = false;
        // Prizes needs an entry for each segment, in the same order; a shorter list throws here.
        for (int segment = 0; segment < vecWheelCoins.Count; segment++)
        {
            vecWheelCoins[segment].Text = GameTool.CheckNumberShow(ServerNumber.Decimal(Prizes[segment]), 10, "", 0, true);
        }
    }

    protected override void OfferSpin()
    {
        base.OfferSpin();
        Hub.Sounds.KeepPlaying(Music);
    }

    protected override void SpinPressed() => _turning.Active = true;

    protected override void OfferCollect()
    {
        Music.Stop();
        CollectBoard.ShowPrize(decTempCollectWin = Hub.Data.decCollectGameWin);
        Run(WaitForCollect());
    }

    protected override IEnumerator<Wait> End()
    {
        yield return Wait.For(CollectBoard.Collect());
        yield return Wait.For(GoOut());
        // Control goes back only once the board has collected and the wheel has gone out.
        HandBack();
    }

    private IEnumerator<Wait> Introduce()
    {
        yield return Wait.For(_map.WalkToPoint());
        yield return MapStays;
        yield return Wait.For(_map.LeavePoint());
        StartBoard.Show();
        yield return StartBoard.Answer();
        bWheelStartClicked = true;
    }

    private IEnumerator<Wait> Enter()
    {
        // The request leaves first and the board's closing is not awaited, so the two overlap;
        // only the reply holds the wheel back.
        Hub.gameNetworkBase.SendStep();
        _ = StartBoard.Close();
        yield return Hub.gameNetworkBase.Reply();
        ComeIn();
    }

    private IEnumerator<Wait> WaitForCollect()
    {
        yield return CollectBoard.Answer();
        bWheelCollectClicked = true;
    }
}
