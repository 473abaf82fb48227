namespace Kavora.Games.G003;

/// <summary>The jackpots for five to nine drums: a ladder beside the reels, upright two rows over them.</summary>
public sealed class G003_RapidJPManager
{
    public const int LeastCount = 5;

    private const int Plates = 5;
    private const float Width = 168;
    private const float Height = 66;

    private readonly JackpotPlate[] list_rapidCtrl;

    public G003_RapidJPManager(Node screen, SlotTheme theme, G003_GameManager hub)
    {
        var group = new Node(screen, "rapid-jackpots").Fill();
        _ = new SortGroup(group);
        list_rapidCtrl = [.. Enumerable.Range(0, Plates).Select(plate => AddPlate(group, theme, plate))];
        hub.featureJpManager = new FeatureJpManager(group) { list_JpNumAni = [.. list_rapidCtrl.Select(plate => new NumberAnimation_GameJp_UGUI(plate.Amount.Node))] };
    }

    /// <summary>Tells whether a plate has just opened.</summary>
    public bool UnlockBet(IReadOnlyList<decimal> bets, decimal bet, bool isInit) => JackpotPlate.UnlockBet(list_rapidCtrl, bets, bet, isInit);

    /// <summary>The plate that pays is the greatest open one that so many drums reach; the answer is its place, or -1.</summary>
    public int ShowEffectWin(int rapidCount)
    {
        int place = Array.FindLastIndex(list_rapidCtrl[..Math.Clamp(rapidCount - LeastCount + 1, 0, Plates)], plate => plate.IsUnlocked);
        list_rapidCtrl.ElementAtOrDefault(place)?.Shine();
        return place;
    }

    private static JackpotPlate AddPlate(Node group, SlotTheme theme, int place)
    {
        const float Grown = 1.06f;
        var plate = new JackpotPlate(group, Width, Height, theme.World.Art[theme.Own("thunder-drum")], 27, "g003_plate");
        int fromTop = Plates - 1 - place;
        var upright = fromTop < 2 ? new Place(176 + fromTop * 190, 116, Width, Height, Grown) : new Place(81 + (fromTop - 2) * 190, 188, Width, Height, Grown);
        plate.Node.Stands(new Place(5, 62 + fromTop * (Height + 4), Width, Height), upright);
        JackpotPlate.Written(plate.Node.Text("", 19, 18, new TextLook(30, Face.Gold, 5))).Set(LeastCount + place);
        return plate;
    }
}
