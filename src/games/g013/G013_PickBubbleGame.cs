using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G013;

/// <summary>The water in which bubbles rise to be picked. Each holds the next prize of the server's list.</summary>
public sealed class G013_PickBubbleGame : PickGameFlySystemBase
{
    /// <summary>How much a prize grows before it flies to the bar.</summary>
    public const float PrizeGrows = 1.5f;

    public const float CommentLeaves = .2f;

    private const int Springs = 7;
    private const float PrizeHeight = 70;

    private readonly SlotStage _stage;
    private readonly Node _scene;
    private readonly Node _sign;
    private readonly Label _comment;
    private readonly Node _prizes;
    private readonly List<Label> _scores = [];

    /// <summary>Picks that were made before this field began.</summary>
    private int _before;

    public G013_PickBubbleGame(Node node, G013_GameManager hub, SlotStage stage)
        : base(node)
    {
        slotGameManager = hub;
        flyRate = 1.5f;
        waitTimeSpin = new EasingTimer(new Node(node, "timer"));
        PICK_BUBBLE_GAME_MAX_AMOUNT = (int)World.Art.Facts(stage.Theme.Game).Numbers("pick.picks")[0];
        _stage = stage;
        var house = stage.HouseOf(SlotStage.Pick);
        _scene = new Node(house.Middle, "water").Fill();
        new Image(new Node(_scene, "ground").Fill(), World.Art.White) { Color = Color.Clear, Hit = true };
        Foam.Rising(_scene, 6);
        Node[] springs = [.. Enumerable.Range(0, Springs).Select(spring => SpringAt(house.List, spring))];
        _scene.OnForm(upright => generatedPosition = [.. springs.Take(house.List.Spots("bubbles", upright).Length)]);
        _prizes = new Node(house.Before, "prizes").Fill();
        flyObjectPool = new PickGameFlyObjectPool(new Node(node, "pool"))
        {
            template = new Template<PickGameFlyObjectBase>(bubble => new G013_PickBubbleGameFlyObj(bubble, this)),
        };
        Shell = new PrizeShell(house);
        _sign = house.Sign();
        _sign.Stretch = Vector2.Zero;
        _comment = _sign.TextInside("", new TextLook(38, Face.Gold, 6), 24);
    }

    public PrizeShell Shell { get; }

    /// <summary>The number of the pick just made, in the whole bonus.</summary>
    public int Pick => _before + playerPickProgress;

    public bool IsLastPick => playerPickProgress == pickUpperLimit;

    /// <summary>The picks of a full bonus.</summary>
    private int PICK_BUBBLE_GAME_MAX_AMOUNT { get; }

    /// <summary>The picks that are left of a full bonus: nothing gives away that one with fewer prizes will end sooner.</summary>
    private int PicksLeft => PICK_BUBBLE_GAME_MAX_AMOUNT - Pick;

    /// <summary>What a prize is worth: 0 for a word that the machine does not know, and for a jackpot whose worth it was not told.</summary>
    public static decimal WorthOf(string prize) =>
        ServerNumber.DecimalIn(JackpotNames.IndexOf(prize) is >= 0 and var jackpot ? G013_GameManager.Instance.gameData.Picks.Jp.ElementAtOrDefault(jackpot) : prize) ?? 0;

    /// <summary>A jackpot's name or a short amount.</summary>
    public static string TextOf(string prize) => JackpotNames.IndexOf(prize) >= 0 ? prize : GameTool.ShortCoins(WorthOf(prize));

    public override void InitailGame(string[] data)
    {
        base.InitailGame(data);
        _before = FeatureHub.Of<G013_GameManager>(Node).gameData.Picks.CurrRound;
        ShowPicksLeft();
    }

    /// <summary>Adds the text of a prize. Prizes stand before the trumpets, so that they can be read wherever a bubble bursts.</summary>
    public Label AddPrize()
    {
        _scores.Add(new Label(new Node(_prizes, "score") { SizeDelta = new Vector2(220, PrizeHeight) }, new TextLook(58, Face.Gold, 10)) { Enabled = false });
        return _scores[^1];
    }

    /// <summary>A prize stands where its bubble was, but whole on the screen, below the sign and clear of the prizes that still stand.</summary>
    public void MakeRoom(Label prize, Vector2 bubble)
    {
        var place = prize.Node;
        place.WorldPosition = bubble;
        float side = (_prizes.Size.X - prize.PreferredWidth * PrizeGrows) / 2;
        place.X = Math.Clamp(place.X, -side, side);
        place.Y = Math.Min(place.Y, _sign.LocalPosition.Y - _sign.Size.Y / 2 - PrizeHeight);
        float way = place.Y > 0 ? -PrizeHeight : PrizeHeight;
        foreach (var other in _scores.Where(score => score.Enabled).OrderBy(score => score.Node.Y * way))
        {
            var apart = Vector2.Abs(other.Node.Position - place.Position);
            if (apart.X < (other.PreferredWidth + prize.PreferredWidth) / 2 && apart.Y < PrizeHeight)
            {
                place.Y = other.Node.Y + way;
            }
        }
    }

    public string GetShowPickData() => prizes[playerPickProgress - 1];

    public void ShowBackGround(bool isSeen) => _stage.GoTo(isSeen ? SlotStage.Pick : null);

    /// <summary>The sign pops up with the text of this key. Without one it goes: it never hangs there empty.</summary>
    public void ShowComment(string? key, params string[] arguments)
    {
        if (key is null)
        {
            World.Tweens.Kill(_sign);
            World.Tweens.Stretch(_sign, Vector2.Zero, CommentLeaves).Eased(Ease.InBack);
            return;
        }

        _comment.Says(key, arguments);
        _sign.Bump(_sign.Stretch == Vector2.Zero ? 0 : .7f);
    }

    /// <summary>FINAL PICK stands until that has been made.</summary>
    public void ShowPicksLeft()
    {
        if (!IsLastPick || PicksLeft > 1)
        {
            ShowComment(PicksLeft == 1 ? "g013_final_pick" : "g013_picks_left", PicksLeft.ToString(CultureInfo.InvariantCulture));
        }
    }

    /// <summary>A prize has reached the bar.</summary>
    public void ShowTotalWin(string prize)
    {
        var bar = slotGameManager.barBottomGame;
        decimal worth = WorthOf(prize);
        clientTotalWin += worth;
        barTotalWin += worth;
        bar.ShowWin(
            barTotalWin - bar.GetBotBarCurrentMoney(),
            bBig: false,
            bAdd: true,
            1,
            () => bar.SetWinImmediately(barTotalWin),
            bOpenRollImmediatelyBtn: false);
    }

    /// <summary>The bonus sends its picks in batches by itself.</summary>
    protected override void SendSpinRequest()
    {
    }

    /// <summary>The place of a spring from which bubbles rise. Upright there are fewer, and the others share them.</summary>
    private Node SpringAt(HouseList house, int spring)
    {
        return new Node(_scene, "spring").Stands(At(upright: false), At(upright: true));

        Place At(bool upright)
        {
            float[][] mouths = house.Spots("bubbles", upright);
            float[] spot = mouths[spring % mouths.Length];
            return new Place(spot[0], spot[1], 0, 0, spot[2]);
        }
    }
}
