namespace Kavora.Games.G017;

/// <summary>Turns the small reels of the cogs: they start in five waves, one for each main reel, and stop one by one.</summary>
public sealed class G017_Text_ReelMgr_FreeGame(Node node) : Component(node)
{
    private const int FirstStopTimes = 14;
    private const int RestStopTimes = 6;
    private const float WaveTime = .5f;

    public readonly List<G017_FG_Reel> vecHitReel = [];

    /// <summary>Turns the small reels; over when the last one rests.</summary>
    public IEnumerator<Wait> SpinReel()
    {
        Run(WaitSpinReel());
        foreach (var (number, reel) in vecHitReel.Index())
        {
            yield return Wait.Until(() => reel.GetReelStep() == ReelData.ReelStep.Loop);
            reel.m_bCanCountChangeSymbol = true;
            yield return Wait.Until(() => reel.m_iChangeSymbolCount >= (number == 0 ? FirstStopTimes : RestStopTimes));
            reel.SetReelStep(ReelData.ReelStep.SetResult);
        }

        yield return Wait.Until(() => vecHitReel[^1].m_bReelStop);
    }

    protected override void OnFixed() => vecHitReel.ForEach(reel => reel.ReelUpdate());

    private IEnumerator<Wait> WaitSpinReel()
    {
        for (int column = 0; column < G017_SlotMainGame.MainReels; column++)
        {
            vecHitReel.FindAll(reel => reel.Column == column).ForEach(reel => reel.Spin());
            yield return WaveTime;
        }
    }
}
