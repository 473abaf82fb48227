using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G025;

/// <summary>The five meters. They count along by themselves, and ask what the server has saved only when bet or game change.</summary>
public sealed class G025_TNTManager(G025_GameManager g025gm) : IMachinePart
{
    private const float RefillsAfter = .3f;

    /// <summary>The place of the bet whose saved meters were shown last.</summary>
    private int? _shownBet;

    public G025_TNTObj[] TNT { get; } =
        [.. Enumerable.Range(0, g025gm.reelMgr.Count).Select(reel => new G025_TNTObj(new Node(g025gm.Node, "meter"), g025gm, reel))];

    private G025_GameData Data => g025gm.gameData;

    private bool IsAfterWheel => Data.currentGameType is GameWheel or GameSuper;

    /// <summary>Each bet has meters of its own; interrupted free games bring theirs.</summary>
    public void FollowBet(decimal bet, bool isFirst)
    {
        if (isFirst || _shownBet != g025gm.barBottomGame.m_iBetRangeUse)
        {
            TNT_Recover_ChangeBet(isFirst && g025gm.bIsRecover && Data.extraInfo.FgCommonInfo is not null);
        }
    }

    public void TNT_Recover_ChangeBet(bool bIsFreeRecover)
    {
        if (bIsFreeRecover && Show(IsAfterWheel ? Data.commonBuffList_Begin : Data.commonBuffList_End))
        {
            return;
        }

        _shownBet = g025gm.barBottomGame.m_iBetRangeUse;
        var reels = Data.extraInfo.BetLevelMap.GetValueOrDefault((ulong)_shownBet + 1)?.BlazeBuff?.Reels;
        foreach (var meter in TNT)
        {
            var saved = reels?.ElementAtOrDefault(meter.ReelNum) ?? new();
            meter.SetTNT(saved.State == Gs.EnumBuffStateType.BuffStateEnable, saved.Count);
        }
    }

    /// <summary>Super free games begin with the meters that their wheel names.</summary>
    public void SetSuperFreeTNT()
    {
        if (IsAfterWheel)
        {
            Show(Data.commonBuffList_Begin);
        }
    }

    /// <summary>The meters move over the reels in use, with their mines.</summary>
    /// <param name="size">Of a meter in the wide form.</param>
    public void StandOver(G025_WinSymbolSystem set, float size)
    {
        foreach (var meter in TNT)
        {
            var perch = set.Meters.Children.ElementAtOrDefault(meter.ReelNum)
                ?? new Node(set.Meters, "perch").Stands(Over(set.View.Wide, meter.ReelNum, size), Over(set.View.Upright, meter.ReelNum, 1));
            meter.Node.MoveTo(perch);
            meter.ShowMine();
        }
    }

    public void TNT_SpinLess() => Array.ForEach(TNT, meter => meter.SpinLess());

    /// <summary>The meters settle after a result.</summary>
    public IEnumerator<Wait> TNT_SetState()
    {
        foreach (var meter in TNT.Where(meter => meter.AddCount > 0))
        {
            meter.SpinAdd();
        }

        bool hasOpened = Array.Exists(TNT, meter => meter.IsNewTNT);
        if (hasOpened)
        {
            yield return RefillsAfter;
        }

        Array.ForEach(TNT, meter => meter.SpinFinal(hasOpened));
    }

    private static Place Over(ReelForm form, int reel, float size) => new(form.Cell(reel, 0).X + form.CellWidth / 2, -form.Border / 2, 0, 0, size);

    private bool Show(Gs.CommonBuffList? buffs)
    {
        if (buffs?.List.FirstOrDefault()?.Screen?.CommonBuffReelList is not { Count: > 0 } reels)
        {
            return false;
        }

        _shownBet = null;
        foreach (var (meter, saved) in TNT.Zip(reels.Select(reel => reel.Base ?? new())))
        {
            meter.SetTNT(saved.State == Gs.EnumBuffStateType.BuffStateEnable, saved.Count);
        }

        return true;
    }
}
