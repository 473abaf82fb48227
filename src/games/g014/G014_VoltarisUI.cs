using static Kavora.Games.G014.G014_GameManager;

namespace Kavora.Games.G014;

/// <summary>What respin and super game share: the board, the spins that are left, and the gold train that carries the win.</summary>
public sealed class G014_VoltarisUI : Component
{
    public int iCurrentRemainingTimes;

    private readonly SpinsLeftSign _sign;
    private readonly OneShot _signShine;
    private readonly NumberAnimation_UGUI _win;
    private readonly OneShot _winShine;

    internal G014_VoltarisUI(Node node, SlotStage stage, G014_GameManager hub)
        : base(node)
    {
        Grid = new CoinGrid(stage.View, stage.Theme, hub.Labels, FirstFiller..AfterFiller, IsTrain)
        {
            Landed = _ => hub.Landing.Special(hub.soundSystem.Entry(G014_SoundSystem.Sound.G014_SE_C2Stop)),
        };
        WinFrame = node.Box("win", 0, 0, 1, 1).Stands(new Place(2, 420, 174, 170), new Place(124, 272, 174, 170, 1.42f));
        _winShine = OneShotKit.Payout(WinFrame, 87, 70, 300);
        var train = WinFrame.Figure(stage.Theme.Own("gold-train"), 0, 0, 174);
        _ = new Animator(train, new ClipSet("train", new Clip("ride", .3f, true, new Track("", Moves.Y, (0, 0), (.15f, 2), (.3f, 0)))), "ride");
        var field = new Place(0, 98, 174, 70);
        _win = new NumberAnimation_UGUI(BarKit.Value(WinFrame, "slot_total", field, field, new TextLook(28, Face.Gold, 3), 28).Node);
        _sign = SpinsLeftSign.Build(node);
        _signShine = OneShotKit.Sweep(_sign.Node, 0, 20, 400, .6f);
        _sign.Node.Active = true;
    }

    public CoinGrid Grid { get; }

    public Node WinFrame { get; }

    public void Show(bool isSeen) => Grid.Node.Active = Node.Active = isSeen;

    public void ShowRemainingTimes(int left) => _sign.Show(iCurrentRemainingTimes = left);

    public void ShowCompleted() => _sign.ShowCompleted();

    public void ShowRemainEffect() => _signShine.Play();

    public void WinFrameSetMoney(decimal win) => _win.SetNumberImmediately(win, false);

    public void WinFrameAddMoney(decimal add, float seconds)
    {
        _winShine.Play();
        _win.SetNumber(_win.m_decNowNum, _win.m_decEndNum + add, seconds, true, null, false);
    }
}
