namespace Kavora.Games.G016;

/// <summary>The field of falling coins. Whichever coin is touched, it shows the next prize.</summary>
public sealed class G016_PickGame : PickGameSystemBase
{
    private const int Lanes = 5;
    private const float RollTime = 1;

    private readonly G016_GameManager _hub;
    private readonly Node _field;
    private readonly Node _ceiling;
    private readonly Label remainTimesTxt;

    public G016_PickGame(Node screen, SlotTheme theme, G016_GameManager hub)
        : base(new Node(screen, "pick-game").Fill())
    {
        slotGameManager = _hub = hub;
        waitTimeSpin = new EasingTimer(new Node(Node, "wait"));
        dropRate = 1.1f;
        _field = new Node(Node, "field") { Active = false }.Fill();
        AddTown(theme);
        for (int lane = 0; lane < Lanes; lane++)
        {
            float higher = lane % 2 * 80;
            generatedPosition.Add(_field.Box("lane", 0, 0, 1, 1).Stands(new Place(240 + lane * 200, -40 - higher, 0, 0), new Place(130 + lane * 126, 20 - higher, 0, 0)));
        }

        var sign = _field.Box("comment", 0, 0, 1, 1).Stands(new Place(340, 116, 600, 56), new Place(110, 272, 600, 56, .9f));
        BarKit.Field(sign, 0, 0, 600, 56);
        sign.Text("", 24, 28, new TextLook(28, Edge: 5), Align.Left, 330).Says("g016_touch");
        sign.Text("", 510, 28, new TextLook(24, Edge: 4), Align.Right, 130).Says("g016_picks_left");
        remainTimesTxt = sign.Text("", 550, 28, new TextLook(40, Face.Gold, 6));
        _ceiling = _field.Box("ceiling", 0, 0, 1, 1).Stands(new Place(0, 290, 0, 0), new Place(0, 440, 0, 0));
        dropObjectPool = new PickGameDropObjectPool(new Node(Node, "pool"))
        {
            template = new Template<PickGameDropObjectBase>(node => new G016_PickGameDropObj(node, theme, hub)),
        };
    }

    /// <summary>Prizes rise from here at the highest, so that bars and sign hide none.</summary>
    public float Ceiling => _ceiling.WorldPosition.Y;

    /// <param name="data">The prizes that are left.</param>
    public void Begin(string[] data)
    {
        _field.Active = true;
        InitailGame(data);
        _hub.barBottomGame.SetWinImmediately(barTotalWin = _hub.gameData.decTotalWinNum);
        remainTimesTxt.Set(data.Length);
        if (data.Length > 0)
        {
            StartGame();
        }
    }

    public void ResetGameBackGround() => _field.Active = false;

    /// <summary>Shows the prize of the last pick and counts it up on the bar.</summary>
    public void ShowPickValue(Label scoreTxt)
    {
        decimal prize = ServerNumber.Decimal(prizes[playerPickProgress - 1]);
        scoreTxt.Text = GameTool.ShortCoins(prize);
        remainTimesTxt.Set(pickUpperLimit - playerPickProgress);
        clientTotalWin += prize;
        barTotalWin += prize;
        var bar = _hub.barBottomGame;
        bar.RollBotBarMoney(bar.GetBotBarCurrentMoney(), barTotalWin, false, RollTime, null, false);
    }

    /// <summary>The manager reports the picks, several at a time.</summary>
    protected override void SendSpinRequest()
    {
    }

    private void AddTown(SlotTheme theme)
    {
        new Image(new Node(_field, "sky"), World.Art[theme.Own("sky-free")]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-1060, 0, 1780, 1000));
        foreach (string layer in (string[])["far", "near"])
        {
            _field.Picture(theme.Own(layer), 0, 0).Node.Stands(new Place(0, 0, 1280, 720), new Place(-50, 570, 820, 461));
        }

        var town = _field.Box("town", 0, 0, 1, 1).Stands(new Place(240, 330, 800, 300), new Place(40, 730, 800, 300, .8f));
        town.Picture(theme.Own("building-1-tea"), 0, 80, 200);
        town.Picture(theme.Own("building-3-pagoda"), 590, 60, 220);
        town.Picture(theme.Own("building-4-castle"), 250, -10, 300);
        EffectKit.Confetti(town, -200, -300, 1200, 500, 6);
    }
}
