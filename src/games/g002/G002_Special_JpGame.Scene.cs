namespace Kavora.Games.G002;

public sealed partial class G002_Special_JpGame
{
    private const int Coins = 12;
    private const int Columns = 4;
    private const int UprightColumns = 3;

    private static readonly TextLook Caption = new(38, Face.Gold, 6);

    private readonly House _roofs;
    private readonly Node _ground;
    private readonly Label _sign;

    /// <summary>Stands behind the jackpots; the coins come later, over the bars.</summary>
    public G002_Special_JpGame(Node node, SlotStage stage)
        : base(node)
    {
        var theme = stage.Theme;
        _roofs = stage.HouseOf(SlotStage.FreeGames);
        _ground = new Node(node, "ground") { Active = false }.Fill();
        _ = new Image(_ground, theme.World.Art.White) { Color = Color.Clear, Hit = true };

        // No bar covers what lies below the land.
        var paving = _ground.Picture(theme.Own("paving"), 0, 720, 1280);

        // The market by night, under the sky that the free games fly through.
        var scenery = SceneryKit.Scenery(_ground, theme, G002_SlotMainGame.VisibleRows);
        SceneryKit.Arrange(scenery, StageKit.UprightTop(G002_SlotMainGame.VisibleRows), ceiling: 190);
        scenery.Node.Child("shade")!.Visible = false;
        scenery.Sky.Picture = World.Art[_roofs.Group + "/backdrop"];
        scenery.Sky.Enabled = false;
        var night = new HouseLayer(_roofs.Group + "/backdrop", "backdrop", null, new Rect(0, 0, 1280, 720), new Rect(-178, 0, 1075, 605));
        HouseKit.Build(scenery.Sky.Node, [night], moves: false);
        scenery.Sky.Node.Picture(_roofs.Group + "/moon", 0, 0).Node.Stands(new Place(1052, 40, 250, 250), new Place(372, 192, 180, 180));
        var peacock = new HouseLayer(_roofs.Group + "/host", "host", "lives", new Rect(-4, 388, 206, 199), new Rect(52, 204, 340, 328));
        HouseKit.Build(_ground, [peacock], moves: true, () => IsLastShown);

        var wide = _ground.Picture(theme.Own("carpet-wide"), 200, 126, 880);
        var tall = _ground.Picture(theme.Own("carpet-tall"), 10, 548, 700);
        _ground.OnForm(upright => (paving.Enabled, wide.Enabled, tall.Enabled) = (!upright, !upright, upright));
        var roof = Stall.Roof(_ground.Box("roof", 0, 0, 920, 132).Stands(new Place(180, 74, 920, 132), new Place(0, 520, 920, 132, 720 / 920f)), theme);
        _sign = BarKit.Field(roof, 190, 22, 540, 62).TextInside("", Caption, 20);
        etWait = new EasingTimer(new Node(node, "wait")) { bIsFinish = true };
    }

    internal void AddCoins(Node screen, SlotTheme theme)
    {
        var field = new Node(screen, "pick-field").Fill();
        for (int i = 0; i < Coins; i++)
        {
            int number = i;
            var place = new Node(field, "coin").Stands(
                new Place(640 + (i % Columns - 1.5f) * 190, 268 + i / Columns * 150, 0, 0),
                new Place(360 + (i % UprightColumns - 1) * 184, 690 + i / UprightColumns * 148, 0, 0));
            var coin = new G002_JpCoin(place, theme) { m_iObjNum = i, m_actOpenedCB = CheckCoinEffect };
            coin.m_btnObj.AddClick(() => CoinBtnMethod(number));
            m_vecJpCoin.Add(coin);
        }
    }

    /// <summary>Lets a board come slowly. The coins are seen through it until it has come, or until it is pressed.</summary>
    private static void FadeIn(AskingBoard board)
    {
        Tween? fade = null;
        board.Opened += () =>
        {
            board.Board.Node.Alpha = 0;
            fade = board.World.Tweens.Fade(board.Board.Node, 1, 2).Eased(Ease.Linear);
        };
        board.Answered += () => fade?.Complete();
    }

    internal void AddBoard(FeatureBoards boards, SlotTheme theme)
    {
        var jackpot = BoardStyle.Jackpot("bowl-4") with { Call = JackpotCall.Nobody, RollTime = 2, LockedFor = 1 };
        _board = boards.Add("jackpot", jackpot, G002_SoundSystem.SoundG002.LSE_Quivanne_FeatureFinish).UnderRoof(theme);
        FadeIn(_board);
    }
}
