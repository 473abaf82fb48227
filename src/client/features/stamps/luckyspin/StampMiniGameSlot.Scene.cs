namespace Kavora.Client;

public sealed partial class StampMiniGameSlot : Component
{
    public Node m_Obj;
    public Label m_SpinNumText;
    public Button m_SpinButton;
    public Button m_StopButton;
    public Button m_CheckPrizeButton;
    public Button m_CloseButton;
    public Node m_Fx_LuckySpin;

    /// <summary>A hint that goes with the first spin.</summary>
    public EasingScale m_MessageEasingScale;
    public Node m_RewardObj;
    public Node m_RewardOneButton;
    public Node m_RewardTwoButton;
    public Node m_StampMiniGameRewardTable;
    public Template<StampMiniGameSlotReward> m_StampMiniGameSlotReward;
    public StampSlotItem[] m_StampSlotItem;
    public EasingScale m_RewardEasingScale;
    public SoundSysStamp mSoundSysStamp;

    private readonly Label _hint;

    public StampMiniGameSlot(Node node, SoundSysStamp sounds, Action openRules)
        : base(node)
    {
        m_Obj = node;
        mSoundSysStamp = sounds;
        node.Picture("stamps/Stamp_Album_Complete_2020Blue_Bg", 0, 0).Hit = true;
        EffectKit.Rays(node, 640, 380, 900, .6f);
        var panel = node.Box("machine", 390, 112, 500, 560);
        panel.Bar("kit/panel-nineslice", 0, 0, 500, 560);
        PanelKit.Ribbon(panel, "", -60, -64, 620).Says("stamps_lucky_spin");
        var window = panel.Box("window", 80, 70, 340, 379);
        _ = new Image(new Node(window, "ground").Fill(), World.Art.White) { Color = Color.Hex(0x12062E) };
        var reel = new Node(window, "reel").Fill();
        _ = new RectMask(reel);
        m_StampSlotItem = [.. Enumerable.Range(0, 3).Select(_ => new StampSlotItem(new Node(reel, "cell")))];
        panel.Picture("kit/wheel-pointer", 36, 218, 64).Node.Angle = 90;
        panel.Picture("kit/wheel-pointer", 400, 218, 64).Node.Angle = -90;
        m_Fx_LuckySpin = panel.Box("win", 250, 260, 0, 0);
        m_Fx_LuckySpin.Active = false;
        EffectKit.Rays(m_Fx_LuckySpin, 0, 0, 420, .35f);
        EffectKit.CoinFountain(m_Fx_LuckySpin, 0, 0, 18);
        RowKit.Dark(panel, 100, 466, 300, 60);
        m_SpinNumText = panel.Text("", 250, 496, Looks.Amount with { Size = 30 }, fit: 270);

        m_SpinButton = ButtonKit.Long(node, Tone.Green, "", 940, 330, 260, 110).Says("slot_spin");
        m_SpinButton.Node.Name = "Button_LuckySpinStart";
        m_SpinButton.OnPress += OnSpinPress;
        m_StopButton = ButtonKit.Long(node, Tone.Red, "", 940, 330, 260, 110, OnStopClick).Says("slot_stop");
        m_CheckPrizeButton = ButtonKit.Long(node, Tone.Gold, "", 940, 466, 260, 92, OnCheckPrizeClick, 30).Says("stamps_my_prizes");
        m_CheckPrizeButton.Node.Name = "Button_Prizes";
        var hint = node.Box("hint", 60, 300, 280, 150);
        RowKit.Dark(hint, 0, 0, 280, 150);
        _hint = hint.Paragraph("", 20, 12, 240, 130, Looks.Row with { Size = 24 }, Align.Middle);
        _hint.AlignY = AlignY.Middle;
        m_MessageEasingScale = new EasingScale(hint) { actType = GamePauseSystem.ActType.HighestLevel };
        ButtonKit.Round(node, "kit/info", 24, 20, 70, openRules).Node.Name = "Button_Info";
        m_CloseButton = ButtonKit.Round(node, "kit/close", 1184, 16, 76, OnSlotGameCloseClick);
        m_CloseButton.Node.Name = "Button_Close";

        m_RewardObj = new Node(node, "prizes").Fill();
        PanelKit.Dim(m_RewardObj);
        var table = m_RewardObj.Box("table", 380, 110, 520, 560);
        m_RewardEasingScale = new EasingScale(table) { actType = GamePauseSystem.ActType.HighestLevel };
        table.Bar("kit/panel-nineslice", 0, 0, 520, 560).Hit = true;
        PanelKit.Ribbon(table, "", -40, -64, 600).Says("stamps_my_prizes");
        m_StampMiniGameRewardTable = table.Box("tiles", 260, 240, 0, 0);
        m_StampMiniGameSlotReward = new Template<StampMiniGameSlotReward>(static copy => new StampMiniGameSlotReward(copy), "prize");
        m_RewardOneButton = new Node(table, "one").Fill();
        Collect(m_RewardOneButton, 150);
        m_RewardTwoButton = new Node(table, "two").Fill();
        ButtonKit.Long(m_RewardTwoButton, Tone.Purple, "", 34, 444, 216, 84, OnCheckPrizeLaterClick).Says("stamps_later").Node.Name = "Button_Later";
        Collect(m_RewardTwoButton, 270);
    }

    private void Collect(Node footer, float x) =>
        ButtonKit.Long(footer, Tone.Green, "", x, 444, 216, 84, OnCheckPrizeCollect, carriesOn: true).Says("collect").Node.Name = "Button_Collect";
}
