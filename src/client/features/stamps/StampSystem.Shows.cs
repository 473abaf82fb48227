namespace Kavora.Client;

/// <summary>One stamp dialog at a time: full sets and seasons first, then the packs that wait.</summary>
public partial class StampSystem
{
    private readonly LinkedList<Ts.StampPack> _pendingStampPacks = new();

    /// <summary>The turn of the next pack, and that of the next full set or season.</summary>
    private readonly PendingUI _packTurn;
    private readonly PendingUI _rewardTurn;

    /// <summary>The pack that was handed to the pack panel, which has not taken it yet.</summary>
    private Ts.StampPack? _waitOpenPack;

    /// <summary>A pack is shown, or what follows it.</summary>
    public bool IsStampPopping { get; private set; }

    public static int StampPackType(Ts.StampPack pack) => string.IsNullOrEmpty(pack.OpenPack) ? 1 : 0;

    public void InsertPendingStampPacks(Ts.StampPack pack) => _pendingStampPacks.AddFirst(pack);

    /// <summary>Puts packs before all others that wait, in their own order.</summary>
    public void InsertPendingStampPacks(IEnumerable<Ts.StampPack> packs)
    {
        foreach (var pack in packs.Reverse())
        {
            _pendingStampPacks.AddFirst(pack);
        }
    }

    /// <summary>The first pack that waits opens at its turn. Tells whether that is now.</summary>
    public bool CheckPendingStampPack() => HasPackToOpen() && Ask(_packTurn);

    public Ts.StampPack? PopPendingPack()
    {
        var pack = _waitOpenPack;
        _waitOpenPack = null;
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
        else if (_pendingStampPacks.Count > 0)
        {
            CheckPendingStampPack();
        }
        else
        {
            NotificationCenter.Notify(StampEventKey.STAMP_DIALOG_ALL_CLOSED);
            IsStampPopping = false;
        }
    }

    /// <summary>Looks which rewards wait, and offers them when asked to.</summary>
    public void StampSetCompleteCheck(bool autoShow)
    {
        m_SaveCollectableStamp.Clear();
        foreach (var season in GetStampYear(_curYear)?.Seasons ?? [])
        {
            m_SaveCollectableStamp.AddRange(season.Sets.Where(set => set.OwnStamps == set.Stamps.Count && !set.Collected));
            if (season.OwnStamps == season.TotalStamps && !season.Collected)
            {
                m_SaveCollectableStamp.Add(season);
            }
        }

        if (m_SaveCollectableStamp.Count > 0 && autoShow && CanOpen)
        {
            Run(SaveCollectStampSetCheck(.1f));
        }
    }

    public IEnumerator<Wait> SaveCollectStampSetCheck(float time)
    {
        yield return time;
        Ask(_rewardTurn);
    }

    private static PendingUI Turn(Func<bool> show) => new() { Rank = PopupRank.Stamps, Show = show, DestroyOnLoadScene = false };

    /// <summary>Shows a dialog at once over the open album, where the player waits for it; anywhere else it comes at its turn.</summary>
    private static bool Ask(PendingUI turn) => StampPrefabManager.OpenAlbum is not null && !Screens!.IsCallUI(UIControl.STAMP_GET)
        ? turn.Show()
        : PopupManager.GetInstance().Request(turn);

    private bool HasPackToOpen()
    {
        string? obstacle = _waitOpenPack is not null ? "CheckPendingStampPack, mWaitOpenPack != null"
            : _pendingStampPacks.Count == 0 ? "CheckPendingStampPack, mPendingStampPacks.Count <= 0"
            : !CanOpen ? "郵票系統還沒載完，所以跳過郵票演出"
            : null;
        World.Log.Info(obstacle ?? "CheckPendingStampPack");
        return obstacle is null;
    }

    private bool OpenPendingPack()
    {
        if (!HasPackToOpen())
        {
            return false;
        }

        var pack = _pendingStampPacks.First!.Value;
        _pendingStampPacks.RemoveFirst();
        if (_pendingStampPacks.Count == 0)
        {
            UpdateLuckySpinData();
        }

        m_CollectType = StampPackType(pack);
        _waitOpenPack = pack;
        IsStampPopping = true;
        Screens!.CallUI(UIControl.STAMP_GET);
        return true;
    }

    private bool OpenReward()
    {
        ForgetCollected();
        if (m_SaveCollectableStamp.Count == 0)
        {
            return false;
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
                return false;
        }

        Screens!.CallUI(UIControl.STAMP_GET);
        return true;
    }

    private void OnRoundEnd()
    {
        CheckPendingStampPack();
        StampSetCompleteCheck(true);
    }

    /// <summary>A check that ran while a reward was being taken has listed it once more.</summary>
    private void ForgetCollected() =>
        m_SaveCollectableStamp.RemoveAll(static reward => reward is Ts.StampSet { Collected: true } or Ts.StampSeason { Collected: true });
}
