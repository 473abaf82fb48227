namespace Kavora.Games.G008;

/// <summary>What the respin tells: the spins that are left, and the award on its stump.</summary>
public sealed class G008_VoltarisUICtrl : Component
{
    private const float StumpSize = 168;
    private const float LightSize = 90;

    public G008_VoltarisSymbolGroup voltarisSymbolGroup;
    public NumberAnimation_UGUI awardAnimNum;

    /// <summary>Shines when all spins come back.</summary>
    public OneShot retriggerEfx;

    /// <summary>Shines when the award grows.</summary>
    public OneShot boardHitEfx;

    private readonly SpinsLeftSign _sign;
    private readonly Node _stump;
    private readonly Node _light;
    private readonly OneShot _jackpotShine;
    private readonly G008_GameManager _hub;
    private int _left;
    private bool _isScore;

    internal G008_VoltarisUICtrl(Node screen, G008_GameManager hub, SlotStage stage)
        : base(new Node(screen, "respin-signs").Fill())
    {
        _hub = hub;
        voltarisSymbolGroup = new G008_VoltarisSymbolGroup(stage.View.NewLayer("locked-coins"), stage.View);
        _sign = SpinsLeftSign.Build(Node);
        retriggerEfx = OneShotKit.Sweep(_sign.Node, 200, 20, 400, .6f);
        _stump = Node.Box("award", 0, 0, 1, 1).Stands(new Place(5, 196, StumpSize, StumpSize), new Place(4, 368, StumpSize, StumpSize));
        var picture = World.Art[stage.Theme.Own("award-stump")];
        boardHitEfx = OneShotKit.Payout(_stump, StumpSize / 2, StumpSize / 2, 300);
        float scale = StumpSize / picture.Width;
        _stump.Picture(picture.Name, 0, 0, StumpSize);
        var plate = picture.Plate;
        var award = _stump.Text("", plate.CenterX * scale, plate.CenterY * scale, new TextLook(26, Face.Gold, 5), fit: plate.W * scale);
        awardAnimNum = new NumberAnimation_UGUI(award.Node);
        _light = Node.Box("light", 0, 0, 0, 0);
        _light.Picture(stage.Theme.Own("wisp-light"), -LightSize / 2, -LightSize / 2, LightSize);
        _jackpotShine = OneShotKit.Payout(Node, 0, 0, 320);
        _light.Active = _stump.Active = false;
    }

    public void SetRemainTimes(int times)
    {
        _left = times;
        _sign.Show(times);
    }

    /// <summary>Tells the spins that are left, that none is, or what the coins have won.</summary>
    public void SetMsgState(bool init, bool complete, bool score)
    {
        _isScore = score;
        if (complete)
        {
            _sign.ShowCompleted();
        }
        else if (init)
        {
            _sign.Show(_left);
        }

        ShowMsg(true);
    }

    public void ShowMsg(bool open)
    {
        _sign.Node.Active = open && !_isScore;
        _stump.Active = open && _isScore;
    }

    public void SetAward(decimal value) => awardAnimNum.SetNumberImmediately(value, false);

    public decimal GetAward() => awardAnimNum.m_decEndNum;

    /// <summary>A light goes from a cell to the award.</summary>
    internal void SendLight(int cell, float seconds)
    {
        _light.WorldPosition = voltarisSymbolGroup.vtxSymbolList[cell].Node.WorldPosition;
        _light.Active = true;
        World.Tweens.MoveWorld(_light, _stump.WorldPosition, seconds).OnComplete(() => _light.Active = false);
    }

    internal void ShineOnJackpot(int jackpot)
    {
        if (_hub.gameJpManager.Exists())
        {
            _jackpotShine.Node.WorldPosition = _hub.gameJpManager.list_JpNumAni[jackpot].Node.WorldPosition;
            _jackpotShine.Play();
        }
    }
}
