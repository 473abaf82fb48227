using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>Where a player stands in one machine. It is saved before a reply leaves.</summary>
internal sealed class SlotState
{
    private SavedMessage _reply = new([]);
    private SavedMessage _baseScreen = new([]);

    /// <summary>What the next spin plays.</summary>
    public Gs.EnumGameType Next { get; set; } = Gs.EnumGameType.GameBase;

    /// <summary>The win that waits to be collected by name.</summary>
    public Gs.EnumCollectGameType Collect { get; set; }

    public decimal CollectWin { get; set; }

    /// <summary>The named win is credited by itself and stays out of the round's total.</summary>
    public bool IsCollectPaidApart { get; set; }

    /// <summary>The steps taken along the machine's way. Whoever began when all steps were equal has no count, and they stay so for him.</summary>
    public int? Steps { get; set; }

    /// <summary>A feature has been played and its total waits to be collected.</summary>
    public bool IsFeatureOver { get; set; }

    public decimal Bet { get; set; }

    /// <summary>The feature bet as the round began. It holds to the round's end, whatever levels are gained at other machines meanwhile.</summary>
    public decimal? FeatureBet { get; set; }

    public DateTimeOffset SatDown { get; set; }

    /// <summary>How long the player had sat at the machine when the round began: so far have its jackpots grown.</summary>
    public TimeSpan Sat { get; set; }

    /// <summary>The bet that the last spin was played for, where that is another: the average of a meter or map.</summary>
    public decimal? AverageBet { get; set; }

    /// <summary>What is celebrated in this round.</summary>
    public GreatWins Great { get; set; } = new();

    /// <summary>Nothing was staked on this round, so missions and cash back do not count it.</summary>
    public bool IsWithoutBet { get; set; }

    /// <summary>Everything won since the paid spin, but for wins paid apart. It is credited when the round closes.</summary>
    public decimal Total { get; set; }

    /// <summary>What the round has paid apart.</summary>
    public decimal PaidApart { get; set; }

    /// <summary>The jackpots that the round has won, which the lobby tells of.</summary>
    public decimal Jackpots { get; set; }

    /// <summary>The last reply; later replies repeat parts of it.</summary>
    public byte[] Reply
    {
        get => _reply.Bytes;
        set => _reply = new(value);
    }

    /// <summary>The picture of the last paid spin.</summary>
    public byte[] BaseScreen
    {
        get => _baseScreen.Bytes;
        set => _baseScreen = new(value);
    }

    [JsonIgnore]
    public Gs.APISpinResponse LastReply => _reply.Read(Gs.APISpinResponse.Parser);

    [JsonIgnore]
    public bool IsCollectDue => Collect != Gs.EnumCollectGameType.CollectNone || IsFeatureOver;

    [JsonIgnore]
    public bool IsClosed => Next == Gs.EnumGameType.GameBase && !IsCollectDue;

    /// <summary>A round begins: nothing has been won yet.</summary>
    public void Clear()
    {
        Total = PaidApart = Jackpots = 0;
        Great = new();
    }

    public void KeepReply(Func<Gs.APISpinResponse> reply) => _reply = new(reply);

    public void KeepBaseScreen(Gs.ReelScreenTable screen) => _baseScreen = new(() => screen);
}
