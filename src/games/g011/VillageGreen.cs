using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>What stands round the cells in the base game, the sky behind it, and the passages that hide a change of scene.</summary>
public sealed class VillageGreen : Component
{
    private const float PassageTime = 1.5f;
    private const float PulseTime = .2f;
    private const int CoinsAtFeatureBet = 5;

    private readonly SlotStage _stage;
    private readonly G011_GameManager _hub;

    internal VillageGreen(SlotStage stage, G011_GameManager hub)
        : base(new Node(stage.Screen, "green").Fill())
    {
        (_stage, _hub, hub.spRenderBG) = (stage, hub, stage.Sky);
        hub.tfFoxGroup = StageKit.Mascot(Node, stage.Theme, "fox", CellColumns.Rows, () => hub.winSymbolAniSystem.Enabled).Place;
        hub.goGetVTX_Root = BarKit.Field(Node, 0, 0, 440, 38).Stands(SignWide, SignUpright);
        Hint.Picture(stage.Theme.Own("coin-acorn"), -14, -8, 54);
        Hint.Picture(stage.Theme.Own("coin-leaf"), 400, -8, 54);
        (hub.goTriggerVoltaris_5, hub.goTriggerVoltaris_6) = (AddHint(CoinsAtFeatureBet), AddHint(CoinsAtFeatureBet + 1));
        House = new HouseSign(Node, stage.Theme, new Place(1076, 352, 170, 200, 1.05f), new Place(520, 272, 170, 200));
        hub.tfHouseBtnGroup = House.Node;
    }

    internal static Place SignWide { get; } = new(420, 113, 440, 38);

    internal static Place SignUpright { get; } = new(50, 448, 440, 38);

    internal HouseSign House { get; }

    internal OneShot ToRespin { get; private set; } = null!;

    private Node Hint => _hub.goGetVTX_Root;

    /// <summary>They come over the bars.</summary>
    internal void AddPassages()
    {
        ToRespin = PassageKit.Passage(_stage.Screen, _stage.Theme, "sky-respin", "coin-paw", PassageTime);
        _hub.goTransEft = PassageKit.Passage(_stage.Screen, _stage.Theme, "sky-free", "fox", PassageTime, Plot.March);
    }

    /// <summary>Tells how many coins start the respin.</summary>
    internal void ShowHint(bool isFeatureBet)
    {
        if (!(isFeatureBet ? _hub.goTriggerVoltaris_5 : _hub.goTriggerVoltaris_6).Active)
        {
            (_hub.goTriggerVoltaris_5.Active, _hub.goTriggerVoltaris_6.Active) = (isFeatureBet, !isFeatureBet);
            World.Tweens.Kill(Hint);
            Hint.Stretch = Vector2.One;
            World.Tweens.Stretch(Hint, new Vector2(1.1f), PulseTime).Loops(2, true);
        }
    }

    internal void ShowBase() => Show(Gs.EnumGameType.GameBase, hasCells: true, hasHouse: true);

    internal void ShowRespin() => Show(Gs.EnumGameType.GameVoltaris, hasCells: true, hasHouse: false);

    /// <summary>The map and the free games need all the room.</summary>
    internal void ShowBare(Gs.EnumGameType game) => Show(game, hasCells: false, hasHouse: false);

    private Node AddHint(int coins)
    {
        var words = Hint.TextInside("", new TextLook(23, Face.Gold, 4), 46).Says("g011_trigger", coins.ToString(CultureInfo.InvariantCulture)).Node;
        words.Active = false;
        return words;
    }

    private void Show(Gs.EnumGameType game, bool hasCells, bool hasHouse)
    {
        _stage.GoTo(game);
        _stage.View.Node.Visible = _hub.tfFoxGroup.Visible = _hub.tfJpGroup.Visible = hasCells;
        Hint.Active = _hub.tfHouseBtnGroup.Active = hasHouse;
    }
}
