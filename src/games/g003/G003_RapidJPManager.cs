namespace Kavora.Games.G003;

/// <summary>The jackpots for five to nine drums: a ladder beside the reels, upright two rows below the title.</summary>
public sealed class G003_RapidJPManager
{
    public const int LeastCount = 5;

    internal const int Plates = 5;

    private readonly G003_RapidJPCtrl[] _listRapidCtrl;

    public G003_RapidJPManager(Node screen, SlotTheme theme, G003_GameManager hub)
    {
        var group = JackpotKit.Above(new Node(screen, "rapid-jackpots").Fill());
        _ = new SortGroup(group);
        _listRapidCtrl = [.. Enumerable.Range(0, Plates).Select(plate => new G003_RapidJPCtrl(group, theme, plate))];
        hub.featureJpManager = new FeatureJpManager(group)
        {
            list_JpNumAni = [.. _listRapidCtrl.Select(plate => new NumberAnimation_GameJp_UGUI(plate.Amount.Node))],
        };
    }

    /// <summary>Tells whether a plate begins to shine.</summary>
    public bool UnlockBet(IReadOnlyList<decimal> bets, decimal bet, bool isInit) => JackpotPlate.UnlockBet(_listRapidCtrl, bets, bet, isInit);

    /// <summary>The plate that pays is the greatest open one that so many drums reach; -1 when there is none.</summary>
    public int PlateOf(int rapidCount) => Array.FindLastIndex(_listRapidCtrl[..Math.Clamp(rapidCount - LeastCount + 1, 0, Plates)], plate => plate.IsUnlocked);

    public void ShowEffectWin(int rapidCount) => _listRapidCtrl.ElementAtOrDefault(PlateOf(rapidCount))?.PlayEffectWin();
}
