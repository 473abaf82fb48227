/*
 * Leads the player from the map to the wheel and back. ComeFromMap moves the map, asks on the
 * start board and fetches the reply; the waiting glow then gives way to the turning ones when the
 * spin is pressed. After the stop the prize board is shown, and End clears the wheel away and
 * hands control back. The coroutines report the player's answers through bWheelStartClicked and
 * bWheelCollectClicked instead of calling the next step themselves.
 */
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The wheel of a treasury on the map.</summary>
public sealed partial class G007_WheelBonus : PrizeWheel
{
    private const float FadeTime = .8f;

    public G007_GameManager g007_gameManager;

    [Scene] public Node goWaitSpinFx = null!;
    [Scene] public Node goSpinFx = null!;
    [Scene] public Node goSpinWheelFx = null!;

    protected override G007_GameManager Hub => g007_gameManager;

    protected override int WinLocate => Result.WinLocate;

    protected override AudioSourceCtrl TurnSound => Hub.soundSystem.Entry(SE.G007_LSE_WheelBonusSpin);

    protected override AudioSourceCtrl RestSound => Hub.soundSystem.Entry(SE.G007_SE_WheelBonusStop);

    private G007_PanelManager Panels => Hub.panelManager;

    private Gs.G007MapWheelInfo Result => Hub.gameData.extraInfo.MapWheelInfo;

    public override void WaitShowSpecialStartCB() => Run(ComeFromMap());

    public override void WaitSpecialStartCB()
    {
        goWaitSpinFx.Active = true;
        ComeIn();
    }

    /// <summary>The last segment wins all others together.</summary>
    public override void SetWheelInfomation()
    {
        WheelInit();
        // Zip ends with the shorter list, so with 7 amounts and 9 segments the eighth keeps its
        // old text. The last segment is left out because it bears words, set in the constructor.
        foreach (var (text, coins) in vecWheelCoins.SkipLast(1).Zip(Result.BonusCoins))
        {
            text.Text = GameTool.CheckNumberShow(ServerNumber.Decimal(coins), 10, "", 0, true);
        }
    }

    protected override void SpinPressed()
    {
        goSpinFx.Active = goSpinWheelFx.Active = true;
        goWaitSpinFx.Active = false;
    }

    protected override void OfferSpin()
    {
        base.OfferSpin();
        Hub.soundSystem.KeepPlaying(BG.G007_BGM_FeatureWheel, 0);
    }

    protected override void ResultCame() => Hub.soundSystem.FadeOut(BG.G007_BGM_FeatureWheel, FadeTime);

    protected override void OfferCollect()
    {
        Hub.soundSystem.Stop(BG.G007_BGM_FeatureWheel);

        // A player who comes back to the win has heard its tune.
        if (iWheelNowRound > 0)
        {
            Hub.soundSystem.Play(SE.G007_LSE_WheelBonusResult);
        }

        ShowCollect();
    }

    protected override IEnumerator<Wait> End()
    {
        // Each step waits for the one before: the board is answered for and goes, then the wheel
        // leaves, and only then do the glows go out. HandBack comes last, when the meter is
        // already set.
        yield return Wait.For(Panels.WheelCollect.Collect(untilGone: false));
        yield return Wait.For(GoOut());
        goSpinFx.Active = goSpinWheelFx.Active = false;
        Hub.coinMeterBar.SetCoinBarMapBuilding();
        HandBack();
    }

    private void ShowCollect()
    {
        decTempCollectWin = Hub.gameData.decCollectGameWin;
        Panels.WheelCollect.ShowPrize(decTempCollectWin);
        // Runs beside the caller, so OfferCollect returns at once and the flag is raised whenever
        // the player answers.
        Run(WaitForCollect());
    }

    private IEnumerator<Wait> WaitForCollect()
    {
        yield return Panels.WheelCollect.Answer();
        bWheelCollectClicked = true;
    }

    private IEnumerator<Wait> ComeFromMap()
    {
        yield return 2;
        yield return Wait.For(Hub.mapManager.FeatureOverMoveMap());
        Panels.WheelStart.Show();
        yield return Panels.WheelStart.Answer();
        // The step is sent only once the player has answered, and the flag below waits for the
        // reply, so whoever acts on the flag finds the reply already there.
        Hub.gameNetwork.SendStep();
        yield return Hub.gameNetwork.Reply();
        // The closing is not waited for; the wheel may go on while the board is still leaving.
        _ = Panels.WheelStart.Close();
        bWheelStartClicked = true;
    }
}
