namespace Kavora.Client;

/// <summary>The top bar of the slot games. The bet of a spin leaves the shown coins at once, before the server answers.</summary>
public partial class BarTopGame(Node node) : BarTopCommon(node)
{
    private const float BlinkTime = 1;

    private static BarTopGame? _instance;

    public Color clrWhite = Color.White;
    public Color clrRed = new(1, 0, 0);

    /// <summary>Runs while the coins blink.</summary>
    [Scene] public EasingColor ecUserCoinNum = null!;

    /// <summary>The machine's bottom bar, which the hub hands over where the scene has not.</summary>
    public BarBottomGame? barBottomGame;

    /// <summary>Covers the screen once the player has asked to leave.</summary>
    public Node? goBackLobbyCover;

    public Action? actGameRule;

    private decimal _totalCostMoney;

    public static BarTopGame? Instance => _instance.Exists() ? _instance : null;

    public override void CostUserMoney()
    {
        decimal bet = barBottomGame!.GetCurrentBet();
        _totalCostMoney += bet;
        SetUserMoney(m_unaUserCoinNum.m_decEndNum - bet);
    }

    /// <summary>Bets since the last claim.</summary>
    public decimal ClaimTotalCostMoney()
    {
        decimal cost = _totalCostMoney;
        _totalCostMoney = 0;
        return cost;
    }

    public override void SetUserMoney(decimal money)
    {
        base.SetUserMoney(money);
        CheckShine();
    }

    public override void AddUserMoneyAnimation(decimal add, float time, bool enable = true)
    {
        base.AddUserMoneyAnimation(add, time, enable);

        // A balance that the server has pushed during the round holds the round's win already.
        PlayerData.Instance.MoneyNum = m_unaUserCoinNum.m_decEndNum;
        CheckShine();
    }

    public void SetCoinNumColorLoop_Red() => Blink(clrWhite, clrRed, SetCoinNumColorLoop_White);

    public void SetCoinNumColorLoop_White() => Blink(clrRed, clrWhite, SetCoinNumColorLoop_Red);

    public void SetCoinNumColorInit()
    {
        ecUserCoinNum.bLoop = false;
        ecUserCoinNum.Cancel();
        m_unaUserCoinNum.m_txtNum.Color = clrWhite;
    }

    public override void Btn_Home()
    {
        Switch(goBackLobbyCover, true);
        base.Btn_Home();
    }

    public void Btn_GameRule() => actGameRule?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (goBackLobbyCover.Exists())
        {
            goBackLobbyCover.WorldPosition = v2GlobalCameraPos;
        }
    }

    private void CheckShine()
    {
        if (barBottomGame.Exists())
        {
            barBottomGame.CheckUserMoneyShine();
        }
    }

    private void Blink(Color from, Color to, Action next) => ecUserCoinNum.SetInformationWithCallback(BlinkTime, from, to, bAutoStart: true, bLoop: true, next);
}
