using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>Keeps the meters of the reels in use in step with the server: they count down when a spin begins, and fill when it has landed.</summary>
public sealed class G025_TNTManager(Node node, G025_GameManager hub, Flights sticks) : Component(node), IMachinePart
{
    private const float FlyTime = .55f;
    private const float BetweenCharges = .08f;

    public bool IsBlowing => Array.Exists(Set.BoomReelAni, static reel => reel.IsBlowing);

    private G025_ReelSet Set => hub.Set;

    public static bool IsTnt(int symbol) => symbol is >= 2 and <= 4;

    /// <summary>Each bet has meters of its own.</summary>
    public void FollowBet(decimal bet, bool isFirst) => Show(hub.gameData.MetersOf(hub.barBottomGame.m_iBetRangeUse));

    /// <summary>Meters that are not named are empty.</summary>
    public void Show(IEnumerable<MeterState> meters)
    {
        foreach (var (reel, state) in meters.Concat(new MeterState[Set.TNT.Length]).Take(Set.TNT.Length).Index())
        {
            Set.TNT[reel].SetTNT(state);
            Set.BoomReelAni[reel].MineReel.Active = state.IsMine;
        }
    }

    /// <summary>A spin begins: open meters count it, and those that were waiting blow their reels up.</summary>
    public void TNT_SpinLess()
    {
        bool blows = false;
        foreach (var (reel, meter) in Set.TNT.Index().Where(meter => meter.Item.State.Open))
        {
            if (!meter.State.IsMine)
            {
                Set.BoomReelAni[reel].OpenBoomReel();
                blows = true;
            }

            meter.SetTNT(new MeterState(true, Math.Max(0, meter.State.Count - 1), true));
        }

        if (blows)
        {
            Run(PlayTNTBoomSound());
        }
    }

    /// <summary>TNT flies into its meters; one that is full now fills the open ones again, or else those that ran out close.</summary>
    public IEnumerator<Wait> TNT_SetState()
    {
        yield return Wait.While(() => IsBlowing);
        MeterState[] after = [.. hub.gameData.RunningMeters];
        if (TNT_CollectAni())
        {
            yield return GameWait.Seconds(FlyTime);
            yield return Wait.For(Fill(after, areOpen: false));
            yield return Wait.For(Fill(after, areOpen: true));
        }

        Show(after);
    }

    private bool TNT_CollectAni()
    {
        var cells = Set.CellsWith(IsTnt).ToList();
        foreach (var (reel, row) in cells)
        {
            Set.Wins.Land(reel, row);
            sticks.Fly(Set.Wins.PlaceOf(reel, row), Set.TNT[reel].Mouth, FlyTime);
        }

        if (cells.Count > 0)
        {
            hub.soundSystem.Play(Sound.G025_G017_SE_Mark_CollectLine);
        }

        return cells.Count > 0;
    }

    private IEnumerator<Wait> Fill(MeterState[] after, bool areOpen)
    {
        var rising = Set.TNT.Zip(after).Where(meter => meter.First.State.Open == areOpen && meter.Second.Count > meter.First.State.Count).ToList();
        int charges = areOpen ? 0 : rising.Select(meter => meter.Second.Count - meter.First.State.Count).DefaultIfEmpty().Max();
        rising.ForEach(meter => meter.First.SpinAdd(meter.Second));
        bool isFull = rising.Exists(meter => meter.Second.Open);
        if (isFull)
        {
            hub.soundSystem.Play(Sound.G025_G017_SE_Mark_IntoMeter);
        }

        yield return Wait.For(PlayRow(Sound.G025_SE_TNTBarCharge, charges, BetweenCharges));
        yield return GameWait.Seconds(isFull ? .3f : 0);
    }

    private IEnumerator<Wait> PlayTNTBoomSound()
    {
        hub.soundSystem.Play(Sound.G025_SE_TNTPopOut);
        yield return GameWait.Seconds(G025_BoomReelAni.FuseTime);
        Set.Shake.Shake(.4f, 9);
        yield return Wait.For(PlayRow(Sound.G025_SE_TNTBlast, Set.Rows, G025_BoomReelAni.Between));
    }

    /// <summary>Sounds that follow one another in their list, so that none cuts the one before off.</summary>
    private IEnumerator<Wait> PlayRow(Sound first, int count, float between)
    {
        for (int i = 0; i < count; i++)
        {
            hub.soundSystem.Play(first + i);
            yield return GameWait.Seconds(between);
        }
    }
}
