namespace Kavora.Games.G014;

/// <summary>Switches the screen between the base game, the free games and the rolling rails of the express.</summary>
public sealed class G014_UI_Manager : Component
{
    /// <summary>The rails repeat so often across the screen.</summary>
    private const int Sleepers = 16;
    private const float Width = 1360;
    private const float RollTime = .3f;

    /// <summary>Meter and map.</summary>
    [Scene] public Node objCollectBar = null!;
    [Scene] public Node objMascot = null!;
    [Scene] public Node objChest = null!;

    private readonly SlotStage _stage;
    private readonly G014_GameManager _hub;
    private readonly Node _near;
    private readonly Node _rails;

    public G014_UI_Manager(Node node, SlotStage stage, G014_GameManager hub)
        : base(node)
    {
        (_stage, _hub) = (stage, hub);
        _near = stage.Sky.Node.Parent!.Child("near")!;
        _rails = new Node(_near.Parent!, "rails") { SiblingIndex = _near.SiblingIndex }.Stands(new Place(0, 0, Width, 720), new Place(-50, 140, Width, 720, .64f));
        var ground = _rails.Picture(stage.Theme.Own("respin-ground"), 0, 0, Width, 720).Node;
        _ = new Animator(ground, new ClipSet("rails", new Clip("roll", RollTime, true, new Track("", Moves.X, (0, 0), (RollTime, -Width / Sleepers, Ease.Linear)))), "roll");
    }

    public void SetGameUI(Gs.EnumGameType game)
    {
        var (isBase, isFree) = (game == Gs.EnumGameType.GameBase, game == Gs.EnumGameType.GameFree);
        bool isExpress = !isBase && !isFree;
        _stage.GoTo(game == Gs.EnumGameType.GameSuper ? Gs.EnumGameType.GameVoltaris : game);
        _rails.Active = isExpress;
        _near.Active = objMascot.Visible = objChest.Visible = !isExpress;
        objCollectBar.Visible = !isFree;
        _stage.View.Reels[0].Parent!.Visible = _hub.mapManager.Button.Visible = objCollectBar.Touchable = isBase;
        _hub.freeGame.Show(isFree);
        _hub.voltarisUI.Show(isExpress);
    }

    protected override void OnCreated() => SetGameUI(Gs.EnumGameType.GameBase);
}
