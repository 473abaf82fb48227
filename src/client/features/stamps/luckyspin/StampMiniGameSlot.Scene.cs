/*
 * Builds the scene of the lucky spin in its constructor: the backdrop, the machine with its masked
 * reel, the buttons and a table of waiting prizes. Handlers are attached here, while texts, cells
 * and most of the visible state come later from DataInit and SlotInit. DataInit therefore has to
 * run before the player can spin. The spin and stop buttons share one place and take turns there,
 * and the prize table lies in a node of its own that DataInit switches off.
 */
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
    /// <summary>
    /// DataInit sets the scale of the table to 0, so it has to be eased up before the prizes can be
    /// seen.
    /// </summary>
    public EasingScale m_RewardEasingScale;
    public SoundSysStamp mSoundSysStamp;

    /// <summary>
    /// The text inside the bubble. SlotInit changes its words, while m_MessageEasingScale scales
    /// the bubble around it.
    /// </summary>
    private readonly Label _hint;

    public StampMiniGameSlot(Node node, SoundSysStamp sounds, Action openRules)
        : base(node)
    {
        m_Obj = node;
        mSoundSysStamp = sounds;
        var sky = node.Picture("lucky/sky", 0, 0);
        (sky.Hit, sky.Node.Window) = (true, WindowFit.Covers);
        EffectKit.WinBeams(node, 640, 400, 1300, .5f);
        node.Picture("lucky/meadow", 0, 0).Painter = new Onward(node.World, below: true, rows: 120, turned: true);

        var things = new Node(node, "things").Fill();
        PageKit.Turns(things);
        things.Owl(60, 262, 260);
        things.Picture(TreasureKit.Greatest, 22, 474, 300);
        things.Picture("lucky/machine", 320, 30);
        var window = things.Box("window", 470, 182, 340, 379);
        var reel = new Node(window, "reel").Fill();
        // Cuts the views off at the window's edge. They wrap at m_ChangeSeat, and without the mask
        // that jump would show.
        _ = new RectMask(reel);
        // SlotItemInit works with exactly three views, so another number here would leave the reel
        // unfilled.
        m_StampSlotItem = [.. Enumerable.Range(0, 3).Select(_ => new StampSlotItem(new Node(reel, "cell")))];
        things.Picture("kit/wheel-pointer", 426, 340, 64).Node.Angle = 90;
        things.Picture("kit/wheel-pointer", 790, 340, 64).Node.Angle = -90;
        m_Fx_LuckySpin = things.Box("win", 640, 372, 0, 0);
        // Stays off until SlotMoveCheck brings the reel to rest; SlotGameStart switches it off
        // again.
        m_Fx_LuckySpin.Active = false;
        m_Fx_LuckySpin.Bar("treasure/field-light", -148, -92, 296, 184);
        EffectKit.CoinFountain(m_Fx_LuckySpin, 0, 0, 18);
        PanelKit.Ribbon(things, "", 330, 38, 620).Says("stamps_lucky_spin");
        m_SpinNumText = things.Text("", 640, 661, Looks.Amount with { Size = 28, Edge = 5 }, fit: 330);

        m_SpinButton = ButtonKit.Long(things, Tone.Green, "", 940, 330, 260, 110).Says("slot_spin");
        m_SpinButton.Node.Name = "Button_LuckySpinStart";
        // Takes both press and release, since a short press makes one spin and a long one starts
        // automatic spins. A plain click handler could not tell them apart.
        m_SpinButton.OnPress += OnSpinPress;
        // Has the same place and size as the spin button, so whoever shows one must hide the
        // other, as SlotInit, OnStopClick and OnFrame do.
        m_StopButton = ButtonKit.Long(things, Tone.Red, "", 940, 330, 260, 110, OnStopClick).Says("slot_stop");
        m_CheckPrizeButton = ButtonKit.Long(things, Tone.Gold, "", 940, 466, 260, 92, OnCheckPrizeClick, 30).Says("stamps_my_prizes");
        m_CheckPrizeButton.Node.Name = "Button_Prizes";
        _hint = TipKit.Bubble(things, "", 190, 264, 290, 126);
        // The scaling has to act on the bubble, the parent of the label, or its background would
        // stay behind when the text shrinks. 145 is half the bubble's width of 290.
        var hint = _hint.Node.Parent!;
        hint.TurnAbout(145, 142);
        m_MessageEasingScale = new EasingScale(hint) { actType = GamePauseSystem.ActType.HighestLevel };
        var info = ButtonKit.Round(node, "kit/info", 24, 20, 70, openRules).Node;
        (info.Name, info.Aside) = ("Button_Info", -1);
        m_CloseButton = ButtonKit.Round(node, "kit/close", 1184, 16, 76, OnSlotGameCloseClick);
        m_CloseButton.Node.Aside = 1;
        m_CloseButton.Node.Name = "Button_Close";

        m_RewardObj = new Node(node, "prizes").Fill();
        PanelKit.Dim(m_RewardObj);
        var table = m_RewardObj.Box("table", 380, 110, 520, 560);
        m_RewardEasingScale = new EasingScale(table) { actType = GamePauseSystem.ActType.HighestLevel };
        table.Bar("kit/panel-nineslice", 0, 0, 520, 560).Hit = true;
        var light = table.Box("light", 22, 22, 476, 510);
        _ = new RectMask(light);
        EffectKit.WinLight(light, 238, 210, 620, 500, .8f);
        EffectKit.WinBeams(light, 238, 210, 800, .8f);
        PanelKit.Ribbon(table, "", -40, -64, 600).Says("stamps_my_prizes");
        // Has no size of its own: it is a point at the middle of the table's width of 520, from
        // which tiles can be laid out to both sides.
        m_StampMiniGameRewardTable = table.Box("tiles", 260, 240, 0, 0);
        m_StampMiniGameSlotReward = new Template<StampMiniGameSlotReward>(static copy => new StampMiniGameSlotReward(copy), "prize");
        // Two footers for the same table: this one holds just the collect button, the other puts
        // "later" beside it.
        m_RewardOneButton = new Node(table, "one").Fill();
        Collect(m_RewardOneButton, 150);
        m_RewardTwoButton = new Node(table, "two").Fill();
        ButtonKit.Long(m_RewardTwoButton, Tone.Purple, "", 34, 444, 216, 84, OnCheckPrizeLaterClick).Says("stamps_later").Node.Name = "Button_Later";
        Collect(m_RewardTwoButton, 270);
    }

    /// <summary>
    /// Adds a collect button to a footer. At x 150 it is about centred, since (520 - 216) / 2 is
    /// 152; at 270 it leaves a gap of 20 after "later", which ends at 34 + 216 = 250.
    /// </summary>
    private void Collect(Node footer, float x) =>
        ButtonKit.Long(footer, Tone.Green, "", x, 444, 216, 84, OnCheckPrizeCollect, carriesOn: true).Says("collect").Node.Name = "Button_Collect";
}
