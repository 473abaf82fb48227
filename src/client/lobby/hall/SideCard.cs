/*
 * Shows one free bonus as a card that counts down to its due time and then offers a button.
 * OnFrame works out the remaining seconds from the server's clock and switches the card when
 * readiness changes; a press calls the function given to the constructor. Collect asks the server
 * for the bonus, stores the new waiting time and then announces the new balance.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>A free bonus at the lobby's left edge: the time until it is ready, then the button that takes it.</summary>
public sealed class SideCard : Component
{
    /// <summary>
    /// The distance from one card's top to the next: a card is 148 high, so 16 stay free. Place 0
    /// starts at 12 and place 1 at 176.
    /// </summary>
    private const float Step = 164;
    private static readonly ClipSet Motion = new(
        "side-card",
        new Clip("ready", 2.4f, true, new Track("icon", Moves.Angle, (0, 0), (.1f, 4), (.25f, -4), (.4f, 3), (.5f, 0), (2.4f, 0))),
        new Clip("wait", 1, true));

    private readonly Ts.EnumFreeCoinID _bonus;
    private readonly Button _button;
    private readonly Node _clock;
    private readonly Label _time;
    private readonly Animator _motion;
    private bool _isReady;

    public SideCard(Node on, int place, string icon, Ts.EnumFreeCoinID bonus, Action<Ts.EnumFreeCoinID> take)
        : base(RowKit.Plate(on, 12, 12 + place * Step, 114, 148))
    {
        _bonus = bonus;
        var picture = Node.Picture(icon, 12, place == 0 ? 2 : 8, 90);
        // The ready motion moves a node by this name, so the two must agree.
        picture.Node.Name = "icon";
        new Button(Node, Node.Get<Image>()).AddClick(Take);
        _clock = Node.Bar("kit/progress-track", 6, 106, 102, 34).Node;
        _time = _clock.TextInside("", new TextLook(19, Edge: 3), 6, .48f);
        _button = ButtonKit.Long(Node, Tone.Green, "", -2, 102, 118, 46, Take, 21).Says("lobby_collect");
        _motion = new Animator(Node, Motion, "wait");
        // Matches _isReady, which starts false. OnFrame touches the button only on a change, so a
        // wrong start would stay on screen.
        _button.Node.Active = false;

        void Take()
        {
            // The whole plate takes presses as well as the button, also while the bonus is still
            // waiting; those end here.
            if (_isReady)
            {
                take(bonus);
            }
        }
    }

    /// <summary>Takes a bonus and lets its coins fly. The server's balance holds them already, so they are held back until they land.</summary>
    public static void Collect(Component owner, Ts.EnumFreeCoinID bonus)
    {
        var request = new Ts.PlayerFreeCoin { ID = (uint)bonus };
        GameManager.Instance!.GetNetworkManager()!.SendInterface(HttpInterfaceInfo.GET_FREE_COIN, request, reply =>
        {
            var result = reply.Read(Ts.GetFreeCoinResult.Parser);
            // Stored at once, so the card's next frame counts from the new waiting time. The
            // balance follows a second later.
            GameData.Instance.SetFreeCoinData(bonus, new Ts.PlayerFreeCoin { ID = (uint)bonus, RemainCDSec = result.RemainCDSec });
            // The card may be gone by the time this runs; the balance must still arrive, then
            // without a starting place for the coins.
            App.World.Outside.After(1, () => Balance.Arrives(ServerNumber.Decimal(result.TotalCoins), owner.Exists() ? owner.Node : null));
        }, Ts.EnumRequestCmd.CommandSendGetFreeCoinResult);
    }

    protected override void OnFrame()
    {
        long at = GameData.Instance.GetFreeCoinAvailable(_bonus);
        // A negative time means no record. The largest number then keeps the card waiting, and the
        // clock stays blank instead of showing a senseless time.
        long left = at < 0 ? long.MaxValue : at - ServerClock.Now;
        bool isReady = left <= 0;
        if (isReady != _isReady)
        {
            _isReady = isReady;
            _button.Node.Active = isReady;
            _clock.Active = !isReady;
            _motion.Play(isReady ? "ready" : "wait", 0);
        }

        if (!isReady)
        {
            _time.Text = at < 0 ? "" : Clock(left);
        }
    }

    /// <summary>
    /// 3599 seconds read 59:59, and 3600 read 01:00:00.
    /// </summary>
    private static string Clock(long seconds) => TimeSpan.FromSeconds(seconds).ToString(seconds >= 3600 ? @"hh\:mm\:ss" : @"mm\:ss", CultureInfo.InvariantCulture);
}
