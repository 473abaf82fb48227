using System.Globalization;

namespace Kavora.Games.G013;

/// <summary>The water in which bubbles rise to be picked. Each holds the next prize of the server's list.</summary>
public sealed class G013_PickBubbleGame : PickGameFlySystemBase
{
    private const int PICK_BUBBLE_GAME_MAX_AMOUNT = 20;
    private const int Springs = 5;

    private readonly Node _scene;
    private readonly Node objPickGameComment;
    private readonly Label _comment;

    /// <summary>Picks that were made before this field began.</summary>
    private int _before;

    public G013_PickBubbleGame(Node node, G013_GameManager hub, SlotTheme theme)
        : base(node)
    {
        slotGameManager = hub;
        flyRate = 1.5f;
        waitTimeSpin = new EasingTimer(new Node(node, "timer"));
        _scene = new Node(node, "water") { Active = false }.Fill();
        AddScenery(theme);
        var mermaid = new Mermaid(_scene, new Place(20, 240, 240, 300, 1.1f), new Place(10, 700, 240, 300, .85f));
        generatedPosition = [.. Enumerable.Range(0, Springs).Select(spring => new Node(_scene, "spring").Stands(
            new Place(360 + spring * 165, 680 + spring % 2 * 110, 0, 0),
            new Place(96 + spring * 132, 1050 + spring % 2 * 110, 0, 0)))];
        flyObjectPool = new PickGameFlyObjectPool(new Node(node, "pool"))
        {
            template = new Template<PickGameFlyObjectBase>(bubble => new G013_PickBubbleGameFlyObj(bubble, this)),
        };
        Shell = new PrizeShell(_scene, mermaid);
        objPickGameComment = BarKit.Field(_scene, 0, 0, 440, 64).Stands(new Place(420, 120, 440, 64), new Place(140, 276, 440, 64));
        _comment = objPickGameComment.TextInside("", new TextLook(38, Face.Gold, 6), 24);
    }

    public PrizeShell Shell { get; }

    /// <summary>The number of the pick just made, in the whole bonus.</summary>
    public int Pick => _before + playerPickProgress;

    public bool IsLastPick => playerPickProgress == pickUpperLimit;

    /// <summary>Of a full bonus: nothing gives away that one with fewer prizes will end sooner.</summary>
    private int PicksLeft => PICK_BUBBLE_GAME_MAX_AMOUNT - Pick;

    public static decimal WorthOf(string prize) => ServerNumber.Decimal(
        JackpotNames.IndexOf(prize) is >= 0 and var jackpot ? G013_GameManager.Instance.gameData.Picks.Jp[jackpot] : prize);

    /// <summary>A jackpot's name or a short amount.</summary>
    public static string TextOf(string prize) => JackpotNames.IndexOf(prize) >= 0 ? prize : GameTool.ShortCoins(ServerNumber.Decimal(prize));

    public override void InitailGame(string[] data)
    {
        base.InitailGame(data);
        _before = FeatureHub.Of<G013_GameManager>(Node).gameData.Picks.CurrRound;
        ShowPicksLeft();
    }

    public string GetShowPickData() => prizes[playerPickProgress - 1];

    public void ShowBackGround(bool isSeen)
    {
        _scene.Active = isSeen;
        ShowComment(null);
    }

    /// <summary>The banner pops up with the text of this key, or goes.</summary>
    public void ShowComment(string? key, params string[] arguments)
    {
        objPickGameComment.Active = key is not null;
        if (key is not null)
        {
            _comment.Says(key, arguments);
            objPickGameComment.Bump(.7f);
        }
    }

    public void ShowPicksLeft() => ShowComment(
        IsLastPick ? null : PicksLeft == 1 ? "g013_final_pick" : "g013_picks_left",
        PicksLeft.ToString(CultureInfo.InvariantCulture));

    /// <summary>A prize has reached the bar.</summary>
    public void ShowTotalWin(string prize)
    {
        var bar = slotGameManager.barBottomGame;
        barTotalWin += WorthOf(prize);
        bar.ShowWin(barTotalWin - bar.GetBotBarCurrentMoney(), false, true, 1, () => bar.SetWinImmediately(barTotalWin), false);
    }

    /// <summary>The bonus sends its picks in batches by itself.</summary>
    protected override void SendSpinRequest()
    {
    }

    private void AddScenery(SlotTheme theme)
    {
        var water = _scene.Picture(theme.Own("sky-pick"), 0, 0);
        water.Hit = true;
        water.Node.Stands(new Place(0, 0, 1280, 720), new Place(-540, 0, 1800, 1012));
        foreach (string layer in new[] { "far", "near" })
        {
            _scene.Picture(theme.Own(layer), 0, 0).Node.Stands(new Place(0, 0, 1280, 720), new Place(-50, 580, 820, 461));
        }

        Foam.Rising(_scene, 6);
    }
}
