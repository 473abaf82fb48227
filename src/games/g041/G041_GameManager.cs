using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G041;

/// <summary>A scatter's id is its colour. It pairs with a wild, and that with a changed wild; gold has only the last of the three.</summary>
public sealed partial class G041_GameManager(Node node) : TextReelHub(node)
{
    public const int IGNORE_COUNT = 3;
    public const int Rows = 4;
    public const int SYMBOL_ID_C1 = 1;
    public const int SYMBOL_ID_C4 = 4;
    public const int SYMBOL_ID_S1 = 5;
    public const int SYMBOL_ID_S4 = 8;
    public const int SYMBOL_ID_W1 = 9;
    public const int SYMBOL_ID_W2 = 10;
    public const int SYMBOL_ID_W4 = 12;
    public const int SYMBOL_ID_W5 = 13;
    public const int SYMBOL_ID_B1 = 20;
    public const int SYMBOL_ID_B4 = 23;

    /// <summary>The colour of super free games.</summary>
    public const int Gold = SYMBOL_ID_W5 - SYMBOL_ID_W1 + 1;

    private const int Unknown = -1;

    private static readonly Color[] Lights = [Color.Hex(0x6FB6FF), Color.Hex(0xFF6A5A), Color.Hex(0xB98BFF), Color.Hex(0x7BE05A), Color.Hex(0xFFD24A)];

    [Scene] public G041_GameData gameData = null!;
    [Scene] public G041_SlotMainGame mainGame = null!;
    [Scene] public G041_ForecastSystem forecastSystem = null!;
    [Scene] public G041_JackpotLockManager jackpotLockManager = null!;
    [Scene] public G041_MapManager mapManager = null!;
    [Scene] public G041_MaskManager maskManager = null!;
    [Scene] public G041_PanelManager panelManager = null!;
    [Scene] public G041_SoundSystem soundSystem = null!;
    [Scene] public G041_WildCollectManager wildCollectManager = null!;
    [Scene] public G041_WildHitManager wildHitManager = null!;
    [Scene] public G041_WildPanelManager wildPanelManager = null!;
    [Scene] public G041_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G041_UiManager uiManager = null!;
    [Scene] public ReelSuspense suspense = null!;

    /// <summary>What symbols bear and draw behind them, reel by reel from the top.</summary>
    [Scene] public G041_ReelFaceTail[][] reelFaces = null!;

    public static G041_GameManager Instance => SceneSingleton<G041_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    public static bool IsWild(int symbol) => symbol is >= SYMBOL_ID_S1 and <= SYMBOL_ID_S4;

    public static bool IsChangedWild(int symbol) => symbol is >= SYMBOL_ID_W1 and <= SYMBOL_ID_W5;

    /// <summary>Whether free games throw this wild; the blue one belongs to the base game.</summary>
    public static bool IsWildOfGames(int symbol) => symbol is >= SYMBOL_ID_W2 and <= SYMBOL_ID_W5;

    /// <summary>The light of a colour.</summary>
    public static Color LightOf(int colour) => Lights[colour - 1];

    public static string GetCoinsAbbreviation(string rCoins, int rPointIndex) => GameTool.AbbreviateCoins(rCoins, rPointIndex);

    /// <summary>A picture of the machine that it has in several colours.</summary>
    public string PictureOf(string kind, int colour) => Stage.Theme.Own(FormattableString.Invariant($"{kind}-{colour}"));

    public int GetJackpotId(string rJackpot)
    {
        int id = JackpotNames.NumberOf(rJackpot);
        return id >= 0 ? id : Complain("Invalid type : " + rJackpot);
    }

    public int GetWildIdCorrespondingToScatterId(int rScatterId) => Pair(rScatterId, SYMBOL_ID_C1, SYMBOL_ID_C4, SYMBOL_ID_S1);

    public int GetScatterIdCorrespondingToWildId(int rWildId) => Pair(rWildId, SYMBOL_ID_S1, SYMBOL_ID_S4, SYMBOL_ID_C1);

    public int GetScatterIdCorrespondingToChangedWildId(int rChangedWildId) => Pair(rChangedWildId, SYMBOL_ID_W1, SYMBOL_ID_W5, SYMBOL_ID_C1);

    /// <summary>The colour of the wheel and of the games after it.</summary>
    public int GetScatterId()
    {
        if (gameData.extraInfo.FgExtraInfo is { UseSymbolId: not 0 and var wild })
        {
            return GetScatterIdCorrespondingToWildId(wild);
        }

        if (gameData.WheelHit?.WinTable is { Points.Count: > 0 } lanterns)
        {
            return lanterns.Points.FirstOrDefault(cell => cell.Symbol.Id != SYMBOL_ID_C1)?.Symbol.Id ?? Complain("Invalid scatter id.");
        }

        var last = gameData.bgScreenTable?.Screens.LastOrDefault()?.Symbols.Skip(IGNORE_COUNT).SkipLast(IGNORE_COUNT) ?? [];
        return last.FirstOrDefault(symbol => symbol.Id is >= SYMBOL_ID_W1 and <= SYMBOL_ID_W4) is { Id: var changed }
            ? GetScatterIdCorrespondingToChangedWildId(changed)
            : Complain("Invalid scatter id.");
    }

    /// <summary>The wheel or the super wheel, whichever the base game has opened.</summary>
    public Gs.EnumGameType GetWheelGameType()
    {
        if (gameData.WheelHit is { } hit)
        {
            return hit.Base.GameType;
        }

        Complain("Invalid wheel game type.");
        return GameNone;
    }

    /// <summary>The free games that the wheel has opened.</summary>
    public Gs.EnumGameType GetFreeGameType()
    {
        var hits = gameData.lastHitGameRec?.GetValueOrDefault((int)GetWheelGameType())?.RoundHit?.List ?? [];
        if (hits.Select(G041_GameData.KindOf).LastOrDefault(kind => kind is GameFree or GameSuperfree) is not GameNone and var games)
        {
            return games;
        }

        Complain("Invalid free game type.");
        return GameNone;
    }

    protected override void OnCreated() => SceneSingleton<G041_GameManager>.Enter(this);

    private int Pair(int id, int first, int last, int other) =>
        id >= first && id <= last ? id - first + other : Complain(FormattableString.Invariant($"Invalid id : {id}."));

    private int Complain(string words)
    {
        World.Log.Error(words, this);
        return Unknown;
    }
}
