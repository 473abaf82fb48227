using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>The field of falling coins. Whichever coin is touched, it shows the next prize.</summary>
public sealed class G016_PickGame : PickGameSystemBase
{
    private const int Lanes = 6;
    private const float RollTime = 1;

    private readonly G016_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly Node _field;
    private readonly Node _ceiling;
    private readonly Label _call;
    private readonly Label _remainTimesTxt;

    public G016_PickGame(SlotStage stage, G016_GameManager hub)
        : base(new Node(stage.Screen, "pick-game").Fill())
    {
        slotGameManager = _hub = hub;
        waitTimeSpin = new EasingTimer(new Node(Node, "wait"));
        dropRate = 1.1f;
        _stage = stage;
        var house = stage.HouseOf(SlotStage.Pick);
        _field = new Node(house.Middle, "field").Fill();
        new Image(new Node(_field, "ground").Fill(), World.Art.White) { Color = Color.Clear, Hit = true };
        Node[] lanes = [.. Enumerable.Range(0, Lanes).Select(lane => LaneAt(house.List, lane))];
        _field.OnForm(upright => generatedPosition = [.. lanes.Take(house.List.Spots("coins", upright).Length)]);
        var sign = house.Before.Box("comment", 0, 0, 600, 56).Stands(SignAt(upright: false), SignAt(upright: true));
        BarKit.Field(sign, 0, 0, 600, 56);
        _call = sign.Text("", 24, 28, new TextLook(28, Edge: 5), Align.Left, 330);
        sign.Text("", 510, 28, new TextLook(24, Edge: 4), Align.Right, 130).Says("g016_picks_left");
        _remainTimesTxt = sign.Text("", 550, 28, new TextLook(40, Face.Gold, 6));
        _ceiling = _field.Box("ceiling", 0, 0, 1, 1).Stands(house.List.Spot("ceiling", upright: false), house.List.Spot("ceiling", upright: true));
        dropObjectPool = new PickGameDropObjectPool(new Node(Node, "pool"))
        {
            template = new Template<PickGameDropObjectBase>(node => new G016_PickGameDropObj(node, stage.Theme, hub)),
        };

        Place SignAt(bool upright) => house.List.Spot("sign", upright) is var at ? new Place(at.X, at.Y, 600, 56, at.Width / 600) : default;
    }

    /// <summary>Where a prize rises that is won at this place: neither bars nor the screen's edges cut into it.</summary>
    public Vector2 InSight(Vector2 place)
    {
        var at = _field.ToLocal(place);
        float room = (_field.Size.X - G016_PickGameDropObj.PrizeWidth) / 2;
        return _field.ToWorld(new Vector2(Math.Clamp(at.X, -room, room), Math.Min(at.Y, _field.ToLocal(_ceiling.WorldPosition).Y)));
    }

    /// <param name="data">The prizes that are left.</param>
    public void Begin(string[] data)
    {
        _stage.GoTo(SlotStage.Pick);
        InitailGame(data);
        ShowPicksLeft(data.Length);
        if (data.Length > 0)
        {
            StartGame();
        }
    }

    public void ResetGameBackGround() => _stage.GoHome();

    /// <summary>Shows the prize of the last pick and counts it up on the bar.</summary>
    public void ShowPickValue(Label scoreTxt)
    {
        decimal prize = ServerNumber.DecimalIn(prizes[playerPickProgress - 1]) ?? 0;
        scoreTxt.Text = GameTool.ShortCoins(prize);
        ShowPicksLeft(pickUpperLimit - playerPickProgress);
        clientTotalWin += prize;
        barTotalWin += prize;
        var bar = _hub.barBottomGame;
        bar.RollBotBarMoney(bar.GetBotBarCurrentMoney(), barTotalWin, bBig: false, RollTime, actFinishCb: null, bOpenRollImmediatelyBtn: false);
    }

    /// <summary>The manager reports the picks, several at a time.</summary>
    protected override void SendSpinRequest()
    {
    }

    /// <summary>Nobody is asked to touch a coin when there is no pick left.</summary>
    private void ShowPicksLeft(int left)
    {
        _call.Says(left > 0 ? "g016_touch" : "slot_completed");
        _remainTimesTxt.Set(left);
    }

    /// <summary>Coins fall on both sides of the cat's face. Upright there are fewer lanes: coins of the others end in them.</summary>
    private Node LaneAt(HouseList house, int lane)
    {
        return new Node(_field, "lane").Stands(At(upright: false), At(upright: true));

        Place At(bool upright)
        {
            float[][] lanes = house.Spots("coins", upright);
            float[] spot = lanes[lane % lanes.Length];
            return new Place(spot[0], -40 - lane % 2 * 80, 0, 0, spot[1]);
        }
    }
}
