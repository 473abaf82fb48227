/*
 * Builds the popup's nodes, controllers and animation clips. The clips find their targets by node
 * name, so names such as "charge", "all" and "reward" must match the tracks. The animator begins
 * disabled in "charge"; the other half of the class enables it, Follow leads from the charge to
 * the gift, and the bools IsReceiveData and Close lead to the opening and the end. The constructor
 * fills the fields that the other half relies on.
 */
namespace Kavora.Client;

public sealed partial class DailyMissionAutoCollectPopup
{
    /// <summary>Above the mission panel, which opens while it shows.</summary>
    private const int Order = 520;
    /// <summary>
    /// Counted from the end of the opening, and only when the collection began by itself.
    /// </summary>
    private const float AutoCollectSeconds = 2;

    /// <summary>How long the light gathers. It ends just before its sound, so that the gift comes with a sound of its own.</summary>
    private const float ChargeSeconds = 1.95f;

    /// <summary>Seconds from the start of the gift's opening to the reward.</summary>
    private const float RewardAppears = .6f;

    /// <summary>The height of the missions' icon above the middle of a wide machine.</summary>
    private const float IconHeight = 334;

    /// <summary>
    /// Keeps the light hidden in the later clips. A manual collection starts at the gift and so
    /// never runs the charge clip that fades the light out.
    /// </summary>
    private static readonly Track NoCharge = new("charge", Moves.Alpha, (0, 0));

    /// <summary>
    /// Each pair is a second within the clip and a value. With Opening(.45f) the lid rises from .45
    /// to .85 and fades from .6 to .95, while the reward fades in from .6 to .9 and so appears as
    /// the lid goes.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "mission-reward",
        new Clip(
            "charge",
            ChargeSeconds,
            false,
            new Track("dim", Moves.Alpha, (0, 0), (.2f, 1)),
            new Track("charge", Moves.Alpha, (0, 0), (.15f, 1), (1.7f, 1), (ChargeSeconds, 0)),
            new Track("charge", Moves.Scale, (0, .3f), (.9f, 1), (1.6f, 1), (ChargeSeconds, 1.6f)),
            new Track("all", Moves.Alpha, (0, 0)),
            new Track("light", Moves.Alpha, (0, 0))),
        new Clip(
            GiftAppears,
            .9f,
            false,
            [
                .. GiftMotion.Closed(),
                NoCharge,
                new Track("all", Moves.Alpha, (0, 0), (.1f, 1)),
                new Track("gift", Moves.Scale, (0, .2f), (.45f, 1.15f), (.65f, 1)),
                new Track("gift", Moves.Angle, (0, -14), (.45f, 6), (.65f, 0)),
                new Track("light", Moves.Alpha, (0, 0), (.9f, .6f)),
            ]),
        new Clip(
            IsReceiveData,
            1.4f,
            false,
            [
                .. GiftMotion.Opening(.45f),
                NoCharge,
                new Track("gift", Moves.Angle, (0, 0), (.1f, 5), (.2f, -5), (.3f, 5), (.4f, -4), (.5f, 0)),
                new Track("gift", Moves.Scale, (0, 1), (.45f, .9f), (.65f, 1.12f), (.85f, 1)),
                new Track("reward", Moves.Alpha, (RewardAppears, 0), (.9f, 1)),
                new Track("reward", Moves.Scale, (RewardAppears, .6f), (.95f, 1.06f), (1.1f, 1)),
            ]),
        new Clip(
            Close,
            .5f,
            false,
            [
                .. GiftMotion.Opened(),
                NoCharge,
                new Track("dim", Moves.Alpha, (0, 1), (.5f, 0)),
                new Track("light", Moves.Alpha, (0, 1), (.3f, 0)),
                new Track("all", Moves.Alpha, (0, 1), (.4f, 0)),
                new Track("all", Moves.Scale, (0, 1), (.1f, 1.04f), (.45f, .6f)),
            ]));

    public DailyMissionAutoCollectPopup(Node node)
        : base(node)
    {
        node.Order = Order;

        // Nothing shows through: the panel's own amounts would run into the reward.
        PanelKit.Night(PanelKit.Dim(node, 1).Node).Alpha = .6f;
        RewardKit.Light(node);
        // On a wide screen the group starts at the icon's height, and WaitChargingAnimation moves
        // it to zero. On an upright one it already stands at height zero.
        chargingGroup = new Node(node, "charging") { Y = World.Screen.Upright ? 0 : IconHeight };
        var charge = new Node(chargingGroup, "charge");
        EffectKit.Rays(charge, 0, 0, 520);
        _charged = charge.Picture("kit/mission-1", -64, -65, 128);
        EffectKit.Sparkle(charge, 44, -44, 70);

        var all = new Node(node, "all").Fill();
        // The first place is for a wide screen, the second for an upright one. The scale counts in
        // the centring: 517 + 300 × .82 / 2 = 640, the x of the amount below; upright, 170 + 300 ×
        // 1.27 / 2 is about 360.
        GiftMotion.Gift(all, 0, 0, 300).Stands(new Place(517, 226, 300, 300, .82f), new Place(170, 420, 300, 300, 1.27f));
        var reward = new Node(all, "reward").Fill();
        // Hidden and untouchable until the opening state is entered, as the amounts are empty
        // before the server's answer.
        reward.Active = reward.Touchable = false;
        EffectKit.Confetti(reward, 18);
        PanelKit.Ribbon(all, "", 320, 30, 640, new Place(30, 150, 660, 146)).Says("mission_done");
        titleImage = all.Picture("kit/mission-1", 0, 0).Node.Stands(new Place(607, 138, 96, 98, .68f), new Place(312, 276, 96, 98)).Get<Image>()!;
        titleMission2 = World.Art["kit/mission-2"];
        titleMission3 = World.Art["kit/mission-3"];

        var amount = reward.Text("", 640, 530, Looks.BigReward, fit: 900);
        var points = reward.Box("points", 0, 0, 300, 60).Stands(new Place(490, 574, 300, 60), new Place(210, 950, 300, 60, 1.2f));
        points.Picture("kit/star", -10, 0, 58);
        textMissionPoint = points.Text("", 56, 32, Looks.Amount with { Size = 40 }, Align.Left, 62);
        points.Text("", 124, 32, Looks.Row with { Size = 26 }, Align.Left, 210).Says("mission_points");
        reward.OnForm(upright =>
        {
            amount.Look = Looks.BigReward with { Size = upright ? 136 : 104 };
            amount.MoveTo(upright ? 360 : 640, upright ? 862 : 516);
        });
        var collect = _collect = ButtonKit.Long(reward, Tone.Green, "", 490, 636, 300, 78, OnBtnCollectClicked, 38, true).Says("lobby_collect");
        collect.Node.Stands(new Place(490, 636, 300, 78), new Place(140, 1070, 440, 134));

        soundSystem = new SoundSys_DailyMission(new Node(node, "sounds"));
        // The timer and the button share one handler. Whichever comes first clears _waitingCoins,
        // which makes the other do nothing.
        triggerTimerController = new TriggerTimerController(node) { onTrigger = OnBtnCollectClicked, waitTriggerTime = AutoCollectSeconds };
        // The popup closes on onCollectedEvent, not on the press itself, so the controller decides
        // when the coins are done.
        popupCoinRewardController = new PopupCoinRewardController(node)
        {
            universalText = new UniversalText(amount.Node) { textRich = amount },
            btnCollectTransform = collect.Node,
            onCollectedEvent = OnCollectCoin,
        };
        // Disabled until OnReceiveCollectInfo has set the mission's picture; otherwise the charge
        // could begin with the wrong number.
        animator = new Animator(node, Motion, "charge") { Enabled = false };
        animator.On(IsReceiveData, IsReceiveData).On(Close, Close);
        animator.Ended += Follow;
        animator.Entered += state =>
        {
            if (state == IsReceiveData)
            {
                reward.Active = true;
                // The reward's alpha stays at 0 for the first .6 seconds of this state, so its
                // button must not take a press before then.
                Delay(RewardAppears, () => reward.Touchable = true);
            }
        };
        if (RunningGame.IsGaming)
        {
            _ = new PopupPauseController(node);
        }
    }

    /// <summary>
    /// Only the charge has a successor here. The opening and the closing wait for their bools,
    /// because they depend on the server and the player.
    /// </summary>
    private void Follow(string state)
    {
        if (state == "charge")
        {
            animator.Play(GiftAppears, 0);
        }
    }
}
