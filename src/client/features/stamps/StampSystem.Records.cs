/*
 * Takes the server's stamp messages and brings them into the album or the queue of packs.
 * Listeners pairs each command with its handler, and the handlers do their work inside Take, which
 * reports under the handler's name. The first stamp list fills the year, season and stamp lookups
 * through Load; later lists only refresh rewards in the objects already held. Gained stamps go
 * straight to the album, or wait as a pack until their show when notifications are on.
 */
namespace Kavora.Client;

/// <summary>What the server tells about stamps.</summary>
public partial class StampSystem
{
    /// <summary>
    /// Each read builds a new array, but delegates for the same method on the same object compare
    /// equal, so a listener can still be matched with one from an earlier read.
    /// </summary>
    private (Ts.EnumRequestCmd Command, NetworkManager.cbOnMessage Listener)[] Listeners =>
    [
        (Ts.EnumRequestCmd.CommandSendStampLevel, OnRecvStampLevelList),
        (Ts.EnumRequestCmd.CommandSendStampList, OnRecvStampList),
        (Ts.EnumRequestCmd.CommandSendStampHistory, OnRecvStampHistory),
        (Ts.EnumRequestCmd.CommandSendStampGain, OnStampGain),
        (Ts.EnumRequestCmd.CommandSendStampPackGain, OnStampPackGain),
    ];

    private static void Take(string title, Action take) => ReplyGuard.Take(ClientErrorModuleEnum.StampSystemError, title + ": ", take);

    /// <summary>Nothing here depends on the levels; only a broken list is reported.</summary>
    private void OnRecvStampLevelList(RequestResultInfo reply) =>
        Take(nameof(OnRecvStampLevelList), () => reply.Read(Ts.StampLevelList.Parser));

    /// <summary>The first list is the album, a later one only tells what the rewards are worth now. An empty one comes before there is any.</summary>
    private void OnRecvStampList(RequestResultInfo reply) => Take(nameof(OnRecvStampList), () =>
    {
        var year = reply.Read(Ts.StampYear.Parser);
        // A current season means that the album is loaded. Loading again would replace the held
        // objects, so only rewards are taken over.
        if (GetCurSeason() is not null)
        {
            World.Log.Info("更新郵票獎勵");
            UpdateRewards(year);
        }
        else
        {
            World.Log.Info("重載郵票系統");
            Load(year);
            // Has to follow Load, since the check looks up the seasons of _curYear.
            StampSetCompleteCheck(true);
        }
    });

    private void OnRecvStampHistory(RequestResultInfo reply) =>
        Take(nameof(OnRecvStampHistory), () => AddStampRecords(reply.Read(Ts.StampHistory.Parser).Records));

    /// <summary>Stamps that are to be shown reach the album with their show.</summary>
    private void OnStampGain(RequestResultInfo reply) => Take(nameof(OnStampGain), () =>
    {
        var records = reply.Read(Ts.StampHistory.Parser).Records;
        if (_stampsNotifications)
        {
            // The records are wrapped as a pack and put before those that wait. They are not added
            // to the album here; OnStampGainByPending does that when the pack is shown.
            InsertPendingStampPacks(new Ts.StampPack { Records = { records } });
            // If the pack cannot open now, it stays in the queue and is tried again when a round
            // ends or a stamp dialog closes.
            CheckPendingStampPack();
            return;
        }

        // The album comes before the check, which compares owned stamps with the size of each set.
        UpdateStampSystem(records);
        m_MiniStamp?.Invoke();
        StampSetCompleteCheck(true);
    });

    /// <summary>Packs from the mail wait behind all others.</summary>
    private void OnStampPackGain(RequestResultInfo reply) => Take(nameof(OnStampPackGain), () =>
    {
        var gained = reply.Read(Ts.StampMailCollectList.Parser);
        World.Log.Info($"data: {gained}");
        foreach (var pack in gained.Packs)
        {
            // Added in the order received, and no show is asked for here; they open when a later
            // check reaches them.
            _pendingStampPacks.AddLast(pack);
        }
    });

    private void Load(Ts.StampYear year)
    {
        _stampYears[year.Year] = year;
        _curYear = year.Year;
        foreach (var season in year.Seasons)
        {
            foreach (var stamp in season.Sets.SelectMany(set => set.Stamps))
            {
                // The lookup holds the same object as the year, so a change to a stamp is seen
                // through both.
                _stamps[stamp.Id] = stamp;
            }

            // The last season in the list becomes the current one: of seasons 1, 2 and 3 it is 3.
            // A year without seasons leaves _curSeason unchanged.
            _curSeason = season.Season;
        }
    }

    private void UpdateRewards(Ts.StampYear year)
    {
        foreach (var season in year.Seasons)
        {
            foreach (var set in season.Sets)
            {
                // The list may only name sets and seasons that Load has stored, because the result
                // is used without a null check.
                var heldSet = GetStampSet(set.Year, set.Season, set.Set)!;
                // Only the two reward fields are copied, so counts and collected marks stay, and
                // references to the held set elsewhere remain valid.
                heldSet.Reward = set.Reward;
                heldSet.RewardCoeff = set.RewardCoeff;
            }

            var held = GetStampSeason(season.Year, season.Season)!;
            held.Reward = season.Reward;
            held.RewardCoeff = season.RewardCoeff;
        }
    }
}
