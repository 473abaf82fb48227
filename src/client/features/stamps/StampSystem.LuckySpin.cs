using System.Net;

namespace Kavora.Client;

/// <summary>What the player can win by lucky spins, and has won.</summary>
public partial class StampSystem
{
    /// <summary>The spins left or the prizes have changed.</summary>
    public event Action? OnReceiveLuckySpinData;

    /// <summary>The prizes follow the player's bets, so those of an earlier answer are not shown while the next one is on its way.</summary>
    public bool IsWaitingLuckySpinData { get; private set; }

    public Ts.LuckySpinEntryAck? LuckySpinEntryData { get; set; }

    /// <summary>Whether there are lucky spins; not every server has them.</summary>
    public bool OffersLuckySpins => LuckySpinEntryData is { Status: not null, Cells.Count: > 1 };

    public bool HasLuckySpinData() => LuckySpinEntryData is not null;

    public int GetLuckySpinCount() => LuckySpinEntryData?.Status?.Spins ?? 0;

    public void UpdateLuckySpinData()
    {
        IsWaitingLuckySpinData = true;
        _networkManager.SendInterface(HttpInterfaceInfo.LUCKY_SPIN_ENTRY, null, OnRecvLuckySpinEntry);
    }

    public void UpdateLuckySpinByLuckySpinAck(Ts.LuckySpinAck luckySpinAck)
    {
        LuckySpinEntryData!.Status = luckySpinAck.Status;
        OnReceiveLuckySpinData?.Invoke();
    }

    private void OnRecvLuckySpinEntry(RequestResultInfo reply)
    {
        IsWaitingLuckySpinData = false;
        if (reply.HttpStatusCode != HttpStatusCode.OK)
        {
            return;
        }

        Take(nameof(OnRecvLuckySpinEntry), () =>
        {
            LuckySpinEntryData = reply.Read(Ts.LuckySpinEntryAck.Parser);
            OnReceiveLuckySpinData?.Invoke();
        });
    }
}
