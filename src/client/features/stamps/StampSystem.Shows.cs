namespace Kavora.Client;

/// <summary>One stamp dialog at a time: full sets and seasons first, then the packs that wait.</summary>
public partial class StampSystem
{
    private readonly LinkedList<Ts.StampPack> mPendingStampPacks = new();

    /// <summary>Handed to the pack panel, which has not taken it yet.</summary>
    private Ts.StampPack? mWaitOpenPack;

    /// <summary>The machine in which a round has ended last.</summary>
    private Component? _played;

    /// <summary>Stamps in packs that nobody has opened.</summary>
    public int PendingStamps => mPendingStampPacks.Sum(static pack => pack.Records.Count);

    /// <summary>A pack is shown, or what follows it.</summary>
    public bool IsStampPopping { get; private set; }

    /// <summary>A dialog that is open hands over to the next one when it closes.</summary>
    private static bool IsDialogOpen => Screens?.IsCallUI(UIControl.STAMP_GET) ?? false;

    public static int StampPackType(Ts.StampPack pack) => string.IsNullOrEmpty(pack.OpenPack) ? 1 : 0;

    public void InsertPendingStampPacks(Ts.StampPack pack) => mPendingStampPacks.AddFirst(pack);

    /// <summary>Before all others, in their own order.</summary>
    public void InsertPendingStampPacks(IEnumerable<Ts.StampPack> packs)
    {
        foreach (var pack in packs.Reverse())
        {
            mPendingStampPacks.AddFirst(pack);
        }
    }

    /// <summary>Opens the first stamp pack that waits, unless the machine spins by itself: a pack waits for a press.</summary>
    public bool CheckPendingStampPack() => !RunningGame.IsAutomatic && OpenPendingPack();

    /// <summary>For a player who asks for it. False when there is none or something is in its way.</summary>
    public bool OpenPendingPack()
    {
        if (mWaitOpenPack is not null || IsDialogOpen)
        {
            World.Log.Info("CheckPendingStampPack, mWaitOpenPack != null");
            return false;
        }

        if (mPendingStampPacks.First?.Value is not { } pack)
        {
            World.Log.Info("CheckPendingStampPack, mPendingStampPacks.Count <= 0");
            return false;
        }

        if (!CanOpen)
        {
            World.Log.Info("郵票系統還沒載完，所以跳過郵票演出");
            return false;
        }

        World.Log.Info("CheckPendingStampPack");
        mPendingStampPacks.RemoveFirst();
        if (mPendingStampPacks.Count == 0)
        {
            UpdateLuckySpinData();
        }

        m_CollectType = StampPackType(pack);
        mWaitOpenPack = pack;
        IsStampPopping = true;
        Screens!.CallUI(UIControl.STAMP_GET);
        return true;
    }

    public Ts.StampPack? PopPendingPack()
    {
        var pack = mWaitOpenPack;
        mWaitOpenPack = null;
        return pack;
    }

    /// <summary>The stamps of a pack that is shown now reach the album.</summary>
    public void OnStampGainByPending(Ts.StampPack pack)
    {
        UpdateStampSystem(pack.Records);
        m_MiniStamp?.Invoke();
        StampSetCompleteCheck(false);
    }

    public void OnStampDialogClose()
    {
        ForgetCollected();
        if (m_SaveCollectableStamp.Count > 0)
        {
            Run(SaveCollectStampSetCheck(1));
        }
        else if (mPendingStampPacks.Count > 0)
        {
            OpenPendingPack();
        }
        else
        {
            NotificationCenter.Notify(StampEventKey.STAMP_DIALOG_ALL_CLOSED, null);
            IsStampPopping = false;
        }
    }

    /// <summary>Looks which rewards wait, and offers them when asked to.</summary>
    public void StampSetCompleteCheck(bool autoShow)
    {
        m_SaveCollectableStamp.Clear();
        foreach (var season in GetStampYear(mCurYear)?.Seasons ?? [])
        {
            m_SaveCollectableStamp.AddRange(season.Sets.Where(set => set.OwnStamps == set.Stamps.Count && !set.Collected));
            if (season.OwnStamps == season.TotalStamps && !season.Collected)
            {
                m_SaveCollectableStamp.Add(season);
            }
        }

        if (m_SaveCollectableStamp.Count > 0 && autoShow && CanOpen && !RunningGame.IsAutomatic)
        {
            Run(SaveCollectStampSetCheck(.1f));
        }
    }

    public IEnumerator<Wait> SaveCollectStampSetCheck(float time)
    {
        yield return time;
        ForgetCollected();
        if (m_SaveCollectableStamp.Count == 0 || IsDialogOpen)
        {
            yield break;
        }

        switch (m_SaveCollectableStamp[0])
        {
            case Ts.StampSet:
                m_CollectType = 2;
                break;
            case Ts.StampSeason:
                m_CollectType = 3;
                break;
            default:
                World.Log.Error("BUG");
                yield break;
        }

        Screens!.CallUI(UIControl.STAMP_GET);
    }

    private void OnRoundEnd() => _played = RunningGame.Machine;

    /// <summary>What came during automatic spins shows when the machine rests. Nothing covers the first look at another one.</summary>
    private void OnSpinButton(object? state)
    {
        if (state is SpinBtnState.WaitSpin && _played.Exists() && ReferenceEquals(_played, RunningGame.Machine) && !CheckPendingStampPack())
        {
            StampSetCompleteCheck(true);
        }
    }

    /// <summary>A check that ran while a reward was being taken has listed it once more.</summary>
    private void ForgetCollected() =>
        m_SaveCollectableStamp.RemoveAll(static reward => reward is Ts.StampSet { Collected: true } or Ts.StampSeason { Collected: true });
}
