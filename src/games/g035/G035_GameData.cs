namespace Kavora.Games.G035;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G035_GameData(Node node) : RoundData<Gs.G035ExtraInfo>(node)
{
    /// <summary>The wheel that has been turned for the running respin, if any.</summary>
    public Gs.Wheel? Wheel => currentGameType == Gs.EnumGameType.GameWheel ? wheelGameList?.FirstOrDefault() : null;

    /// <summary>The purses that the respin pays.</summary>
    public Gs.WinScreenTable? PaidPurses => LastHitCellsOf(Gs.EnumGameType.GameTitanex);

    /// <summary>The respin's rounds, played and granted. When it is over, the record of its purses may be all that tells them.</summary>
    public (uint Played, uint Granted) RespinRounds =>
        extraInfo.Titanex is { } respin ? (respin.NowRound, respin.MaxRound)
        : lastHitGameRec?.GetValueOrDefault((int)Gs.EnumGameType.GameTitanex) is { } record ? (record.NowRound, record.MaxRound)
        : default;

    public override void Take(Gs.G035ExtraInfo? info)
    {
        base.Take(info);
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
