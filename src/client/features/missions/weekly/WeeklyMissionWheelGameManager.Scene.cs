/*
 * Builds the wheel game's nodes: the stage with its hosts, the reel in a masked window, the start
 * button, and a result layer with one group for coins and one for a game. The constructor also
 * gives the reel its data: Slots fills m_IconList and m_IconString, whose length and order are
 * those of the reel, and m_SlotItem is the template that SlotInit copies for each slot. SlotInit
 * therefore depends on all three and on m_SlotTable.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class WeeklyMissionWheelGameManager
{
    /// <summary>Three seats are seen, smaller than they are counted.</summary>
    private const float SeatScale = .66f;
    private const float WindowWidth = 500;
    /// <summary>
    /// Room for three seats: 3 * 210 * .66 is 415.8.
    /// </summary>
    private const float WindowHeight = 416;
    /// <summary>
    /// Slightly less than one seat, which is 210 * .66 = 138.6 high here.
    /// </summary>
    private const float LineHeight = 136;

    /// <summary>
    /// Waiting returns to scale 1, so it loops smoothly. Pressed dips, springs up, then shrinks
    /// while it fades from .35 seconds on, and leaves the button at alpha 0.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "weekly-spin",
        new Clip(Waiting, 1.2f, true, new Track("", Moves.Scale, (0, 1), (.6f, 1.07f), (1.2f, 1))),
        new Clip(Pressed, .7f, false, new Track("", Moves.Scale, (0, 1), (.12f, .86f), (.3f, 1.12f), (.7f, .4f)), new Track("", Moves.Alpha, (0, 1), (.35f, 1), (.7f, 0))));

    private static readonly ClipSet Glowing = new(
        "weekly-line",
        new Clip("glow", .9f, true, new Track("", Moves.Scale, (0, 1), (.2f, 1.05f), (.9f, 1))));

    private static readonly Color Night = PanelKit.Dark.Fade(.35f);

    /// <summary>The light behind the reel, once that stands.</summary>
    private readonly Node _shine;

    /// <summary>What was won, in the greatest letters.</summary>
    private readonly Label _prize;

    public WeeklyMissionWheelGameManager(Node node)
        : base(node)
    {
        WeeklyStage.Ground(node, "mission_wheel_title");
        WeeklyStage.Lamp(node);
        _shine = WeeklyStage.Light(node, new Place(640, 390, 0, 0), new Place(360, 620, 0, 0), 1700);
        // The hosts are laid out once on a 1280 by 720 area that is placed as a whole. Upright it
        // shrinks by .62 to about 794 by 446, so the pieces inside need no second set of places.
        var hosts = node.Box("hosts", 0, 0, 1280, 720).Stands(new Place(0, 0, 1280, 720), new Place(-37, 752, 1280, 720, .62f));
        WeeklyStage.Plinth(hosts, 190, 536, 260);
        WeeklyStage.Plinth(hosts, 1090, 536, 260);
        hosts.Owl(80, 326, 214);
        TreasureKit.Standing(hosts, TreasureKit.Greatest, 1090, 556, 196);
        var reel = node.Box("reel", 0, 0, WindowWidth, WindowHeight)
            .Stands(new Place(400, 182, WindowWidth, WindowHeight, .96f), new Place(60, 370, WindowWidth, WindowHeight, 1.2f));
        // The frame reaches 34 past the window on each side, hence 68 more in width and height.
        reel.Bar("kit/panel-nineslice", -34, -34, WindowWidth + 68, WindowHeight + 68);
        var window = reel.Box("window", 0, 0, WindowWidth, WindowHeight);
        // With ten slots the seats reach from 840 above the line to 1050 below it; the mask cuts
        // off what lies outside the window.
        _ = new RectMask(window);
        // The table is scaled and not the slots, so the reel can reckon in full steps of
        // m_ItemRange.
        m_SlotTable = new Node(window, "slots") { Scale = new Vector2(SeatScale) };
        m_SlotItem = new Template<WeeklyMissionWheelGameItem>(Slot, "slot");
        // Icons and labels are both read from Slots, so index k is the same slot in each; the
        // length of this list is the reel's Count.
        m_IconList = [.. Slots.Select(slot => World.Art[slot.Icon])];
        // A label with a dollar sign stays as it is, and the slot's DataInit reads the worth from
        // behind that sign. Any other label is a key and goes through Wording.
        m_IconString = [.. Slots.Select(static slot => slot.Label.StartsWith('$') ? slot.Label : Wording.Of(slot.Label))];
        window.Picture("weekly/drum", 0, 0, WindowWidth, WindowHeight);
        m_Marquee = new Node(reel, "marquee").Fill();
        // The two dark strips leave the stopping line free: each is (416 - 136) / 2 = 140 high,
        // and the lower one begins at 276.
        m_Marquee.Bar("kit/row-nineslice", 0, 0, WindowWidth, (WindowHeight - LineHeight) / 2).Color = Night;
        m_Marquee.Bar("kit/row-nineslice", 0, (WindowHeight + LineHeight) / 2, WindowWidth, (WindowHeight - LineHeight) / 2).Color = Night;
        var line = m_Marquee.Box("line", -12, (WindowHeight - LineHeight) / 2 - 12, WindowWidth + 24, LineHeight + 24);
        line.Bar("treasure/field-light", 0, 0, WindowWidth + 24, LineHeight + 24);
        EffectKit.Sparkle(line, 26, 14, 76);
        EffectKit.Sparkle(line, WindowWidth - 2, LineHeight + 8, 76);
        _ = new Animator(line, Glowing, "glow");
        reel.Picture("kit/wheel-pointer", -52, WindowHeight / 2 - 34, 62).Node.Angle = 90;
        reel.Picture("kit/wheel-pointer", WindowWidth - 10, WindowHeight / 2 - 34, 62).Node.Angle = -90;

        m_OnStartButtonClick = ButtonKit.Long(node, Tone.Green, "", 0, 0, 280, 86, click: null, 42, carriesOn: true).Says("mission_spin");
        var press = m_OnStartButtonClick.Node.Stands(new Place(500, 624, 280, 86), new Place(180, 1104, 360, 116));
        // The figure moves the button's own node, so the pressed clip makes the button itself
        // disappear.
        m_SpinSkeletonAnimation = new SkeletonAnimationCtrl(press) { skeletonAnimation = new Figure(press, Motion) };

        m_CollectObject = new Node(node, "result").Fill();
        PanelKit.Night(m_CollectObject);
        PanelKit.Dim(m_CollectObject, .5f);
        RewardKit.Light(m_CollectObject);
        EffectKit.Confetti(m_CollectObject, 20);
        var result = m_CollectObject.Box("prize", 0, 0, 800, 600).Stands(new Place(240, 90, 800, 600), new Place(-20, 370, 800, 600, .95f));
        result.Picture("kit/coin-pile", 6, 196, 280);
        result.Picture("kit/coin-pile", 514, 196, 280);
        m_GetCoinObject = new Node(result, "coins").Fill();
        // One group for each pack, in the order of Packs. They lie on the same spot, so they would
        // overlap if more than one were active.
        m_CoinRewardList = [.. Enumerable.Range(0, Packs.Length).Select(pack => CoinPack(m_GetCoinObject, pack))];
        m_OnCollectButtonClick = ButtonKit.Long(m_GetCoinObject, Tone.Green, "", 250, 512, 300, 92, click: null, 42, carriesOn: true).Says("mission_collect");
        m_GetNotCoinsObject = new Node(result, "game").Fill();
        // Both pictures share one place; index 0 is the ball machine, index 1 the wheel.
        m_NotCoinIcon = [m_GetNotCoinsObject.Picture("kit/ball-machine-premium", 275, 72, 250), m_GetNotCoinsObject.Picture("kit/wheel", 258, 66, 284)];
        m_OnPlayButtonClick = ButtonKit.Long(m_GetNotCoinsObject, Tone.Green, "", 250, 512, 300, 92, click: null, 42, carriesOn: true).Says("mission_play");
        m_WorthText = BadgeKit.Word(result, "", 468, 112, 196);
        EffectKit.Sparkle(result, 262, 116, 64);
        EffectKit.Sparkle(result, 548, 316, 72);
        m_Text = result.Text("", 400, 384, Looks.Row with { Size = 36, Edge = 7 }, fit: 780);
        _prize = result.Text("", 400, 454, Looks.BigReward with { Size = 88, Edge = 16 });
        // The limit depends on the form: upright the sum stays inside the 800 wide box, while on a
        // wide screen it may run past its sides.
        result.OnForm(upright => _prize.FitWidth = upright ? 720 : 1000);
        // Keeps the parent of the text's node, so that the ribbon is handled together with its
        // words.
        m_Ribbon = PanelKit.Ribbon(result, "", 80, -44, 640).Says("mission_wheel_title").Node.Parent!;
        m_EasingTimer = new EasingTimer(node) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    /// <summary>A label is the worth of a pack, or the key of a game's name.</summary>
    private static (string Icon, string Label)[] Slots =>
    [
        Pack(0), Pack(1), ("kit/wheel", "wheels_premium_title"), Pack(0), Pack(3), Pack(1), Pack(2), ("kit/ball-machine-premium", "balls_premium_title"), Pack(0), Pack(4),
    ];

    /// <summary>
    /// Slots asks for indexes up to 4, so Packs needs at least five entries.
    /// </summary>
    private static (string Icon, string Label) Pack(int pack) => (Packs[pack].Picture, "$" + Packs[pack].Worth);

    private static WeeklyMissionWheelGameItem Slot(Node node)
    {
        // At 200 high in steps of 210, slots stand 10 apart. Scaled by .66 the width of 740
        // becomes about 488 and fits the window's 500.
        node.SizeDelta = new Vector2(740, 200);
        node.Bar("kit/row-nineslice", 0, 0, 740, 200);
        // The same bar once more, blended additively, so switching it on brightens the slot. It is
        // off until the reel has stopped there.
        var lit = node.Bar("kit/row-nineslice", 0, 0, 740, 200);
        lit.Blend = Blend.Add;
        lit.Node.Active = false;
        var icon = new FittedImage(node.Box("icon", 44, 14, 230, 164), node.World.Art["kit/coin"]);
        var name = node.Paragraph("", 300, 26, 400, 148, Looks.Amount with { Size = 66, Edge = 11 }, Align.Middle);
        name.AlignY = AlignY.Middle;
        return new WeeklyMissionWheelGameItem(node) { m_Image = icon, m_Text = name, m_Lit = lit.Node };
    }

    /// <summary>A pack of coins: the more it is worth, the more there are.</summary>
    private static Node CoinPack(Node on, int pack)
    {
        var group = on.Box("pack-" + Packs[pack].Worth, 0, 0, 800, 600);
        // Grows with the index: pack 0 is given 224, pack 4 is given 272.
        TreasureKit.Standing(group, Packs[pack].Picture, 400, 352, 224 + 12 * pack);
        return group;
    }
}
