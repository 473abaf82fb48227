using System.Numerics;

namespace Kavora.Games.G022;

/// <summary>The free games of the map's buildings: at the average bet, on reels of their own that are a row higher with each building.</summary>
/// <param name="place">Where those reels come in the drawing order.</param>
public sealed class G022_SuperFreeGame(SlotStage stage, G022_SlotMainGame game, FeatureBoards boards, Node place) : G022_SlotFreeGame(stage, game, boards)
{
    private const int HiddenRows = 4;

    /// <summary>From the second building on the reels reach from bar to bar of the wide screen.</summary>
    private const float Grown = 1.19f;
    private const float Lifted = 46;

    /// <summary>How wide a reel is on the wide screen, by building.</summary>
    private static readonly float[] ReelWidths = [148, 102, 100, 100];

    private readonly SlotTheme _theme = stage.Theme;
    private readonly MatchWinSymbols _mainReels = game.wins;

    public override bool IsSuper => true;

    /// <summary>The building, from 0. Games that were won elsewhere on the map are played as those of the first.</summary>
    public int iSFG_number => Math.Max(0, Hub.gameData.Plan.BuildingAt(Hub.gameData.MapStep));

    protected override int ReelRows => G022_GameManager.Rows + 1 + iSFG_number;

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        yield return 1.6f;
        Game.wins.WinSymbolInit();
        Game.FadeMusicTo(.2f);
        yield return Wait.For(Hub.mapManager.WalkToPoint());
        Hub.mapManager.GoAway(after: .5f);
        yield return 1.5f;
        Game.FadeMusicTo(0);
        string worth = GameTool.SignCoins(EachC2_Win);
        yield return Wait.For(Dressed(StartBoard, BoardStyles.Start).Caption("g022_super_start", worth).Ask(FreeCount.MaxRound));
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        if (!Hub.gameData.Plan.IsBuilding(Hub.gameData.MapStep))
        {
            World.Log.Error($"===出現地圖大點以外的位置，NowCellIdx的值為：{Hub.gameData.MapStep} ，請再檢查===", this);
        }

        AddBackEffect();
        PutUpHighReels();
    }

    protected override void LeaveStage()
    {
        Hub.bInSuperFreeGameCollect = true;
        _mainReels.View.Node.Active = true;
        Game.TurnTo(_mainReels);
        Hub.Stage.HouseOf(HouseName).TallReels = null;
        place.DestroyChildren();
        base.LeaveStage();
    }

    /// <summary>What stands on a small symbol outgrows its plate, upwards and to the sides.</summary>
    private static void KeepReadable(ReelsView view, int symbol, float height)
    {
        var plate = view.Symbols.Plates[symbol];
        float width = .9f * Math.Min(view.Wide.CellWidth, view.Upright.CellWidth);
        view.Symbols.Plates[symbol] = new Rect(plate.CenterX - width / 2, plate.Y, width, Math.Max(plate.H, height));
    }

    private void AddBackEffect()
    {
        var middle = new Node(place, "back-effect").Stands(new Place(640, 340, 0, 0), new Place(360, 700, 0, 0));
        EffectKit.WinBeams(middle, 0, 0, 1700, .5f);
        EffectKit.Sparks(new Node(middle, "stars"), 14, new Vector2(20, 56), new Vector2(40, 140), new Vector2(1200, 700));
    }

    private void PutUpHighReels()
    {
        int faces = ReelRows + HiddenRows;
        var view = ReelKit.Reels(place, _theme, _mainReels.Reels.Count, ReelRows, faces, cellWidth: ReelWidths[iSFG_number]);
        KeepReadable(view, G022_GameManager.C2, 28);
        KeepReadable(view, G022_GameManager.Wild, 17);
        var building = place.Picture(_theme.Own(Hub.gameData.Plan.PictureOf(Hub.gameData.MapStep)), 1024, 138, 220).Node;
        bool grows = iSFG_number > 0;
        view.Node.OnForm(upright =>
        {
            building.Active = grows && !upright;
            (view.Node.Scale, view.Node.Shift) = building.Active ? (new Vector2(Grown), new Vector2(0, Lifted)) : (Vector2.One, default);
            Panels.StandAside(building.Active);
            Panels.Remaining.Node.Shift += new Vector2(0, upright ? _mainReels.View.Upright.Top - view.Upright.Top : 0);
        });
        _mainReels.View.Node.Active = false;
        Hub.Stage.HouseOf(HouseName).TallReels = view.Shade.Node;
        Game.TurnTo(new G022_WinSymbolSystem(new Node(view.Node, "logic"), view, Hub.mainGame));
        ShowFirstFaces(faces);
    }

    /// <summary>Until the reels have turned, any of the paying symbols stand there.</summary>
    private void ShowFirstFaces(int faces) => Hub.MainReels.SetFaces(new Gs.ReelScreenTable
    {
        Screens =
        {
            Enumerable.Range(0, Hub.MainReels.Count).Select(_ => new Gs.ReelScreen
            {
                Symbols = { Enumerable.Range(0, faces).Select(_ => AnySymbol()) },
            }),
        },
    });

    private Gs.ReelSymbol AnySymbol() => new() { Id = World.Random.Range(G022_GameManager.Bird + 1, G022_GameManager.Symbols) };
}
