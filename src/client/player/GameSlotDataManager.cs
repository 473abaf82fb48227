using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>
/// The bets of the slot being played, which come through the scripts from <see cref="SlotBets"/>, and the entry reply of the game that is about
/// to be built.
/// </summary>
public class GameSlotDataManager
{
    public static Func<List<decimal>>? ListFinalBetsTs;
    public static Func<decimal>? GetSelectButtonBetTs;
    public static Action<decimal>? SetSelectButtonBetTs;
    public static Action<List<ulong>, uint>? UpdateBaseBetListTs;
    public static Action? UpdateCurrentSlotBetListTs;
    public static Func<int>? GetCurrentBetLengthTs;

    public Gs.APIEntryResponse? spinResult;

    /// <summary>The bets that the player may choose, in the order in which the bar steps through them.</summary>
    public List<decimal> listFinalBets => Hook(ListFinalBetsTs)();

    /// <summary>The bet that the player selected last.</summary>
    public decimal selectButtonBet
    {
        get => Hook(GetSelectButtonBetTs)();
        set => Hook(SetSelectButtonBetTs)(value);
    }

    public void UpdateBaseBetList(MapField<uint, ulong> map, uint betLength) => Hook(UpdateBaseBetListTs)([.. map.Values.Order()], betLength);

    public void UpdateCurrentSlotBetList() => Hook(UpdateCurrentSlotBetListTs)();

    public int GetCurrentBetLength() => Hook(GetCurrentBetLengthTs)();

    public void SetEntryResponseByArrayBuffer(ArrayBuffer buffer) => spinResult = Gs.APIEntryResponse.Parser.ParseFrom(buffer.Bytes);

    private static T Hook<T>(T? hook)
        where T : Delegate => hook ?? throw new InvalidOperationException("the bets are asked for before the scripts have set their calls");
}
