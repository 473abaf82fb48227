/*
 * Builds one step of the bet choice and moves it in and out. The constructor works out from the
 * index which prizes the bet opens, and their number gives the step its height. G036_BetManager
 * then calls in a fixed order: CheckLowLevelBtn and SetBetNum prepare the step, SetInScene shows
 * it, Offer enables its button and SetOutScene takes it away. The gray cover doubles as the record
 * that the bet is locked.
 */
using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>A step of the stairs on which the bets stand: a button, and over it what its bet opens. The higher the bet, the higher the step.</summary>
public sealed class G036_BetObject
{
    private const float ButtonHeight = 58;
    private const int PanelSounds = 5;

    /// <summary>
    /// Both the picture's name and the mark that tells the orb from the jackpots, which have a gem
    /// and a label instead.
    /// </summary>
    private static readonly string Orb = "orb-wild";

    private readonly Node _objFrame;
    private readonly Node _buttonGray;
    private readonly List<Node> _prizes = [];

    internal G036_BetObject(Node board, G036_GameManager hub, SlotTheme theme, int index, Action<int> chosen)
    {
        Hub = hub;
        // Sorted from the lowest opening bet up, since Arrange stacks the prizes in this order.
        // Index 0 opens no jackpot, index 3 opens MINOR and MAJOR.
        var opened = G036_JackpotLockManager.Jackpots.Append((Name: Orb, FromBet: G036_PanelManager.BallFromBet))
            .Where(prize => index >= prize.FromBet).OrderBy(prize => prize.FromBet).ToList();
        // Without a jackpot the default tuple comes back and its name is null, which selects the
        // plain board below.
        string best = opened.LastOrDefault(prize => prize.Name != Orb).Name;
        _objFrame = new Node(board, "step") { Pivot = new Vector2(.5f, 0) };
        _ = new Image(new Node(_objFrame, "body").Fill(), board.World.Art[best is null ? theme.Piece("slot-kit/board") : "slot-kit/jackpot-board-" + best.ToLowerInvariant()])
        {
            CutScale = .36f,
        };
        _prizes.AddRange(opened.Select(prize => AddPrize(prize.Name, theme)));
        Button = ButtonKit.Long(_objFrame, Tone.Green, "", 0, 0, 168, ButtonHeight, () => chosen(index), 30, carriesOn: index == 0);
        Button.Node.Name = FormattableString.Invariant($"bet-{index + 1}");
        _buttonGray = new Node(_objFrame, "gray");
        _ = new Image(new Node(_buttonGray, "shade").Fill(), board.World.Art.White) { Color = Color.Hex(0x1C0E3C, .55f), Hit = true };
        BadgeKit.Lock(_buttonGray, -10, 4, 44);
        _objFrame.OnForm(upright => Arrange(index, upright));
        _objFrame.Active = false;
    }

    private G036_GameManager Hub { get; }

    public Button Button { get; }

    public void SetBetNum(decimal bet)
    {
        // The button stays off while the steps are still coming in; Offer turns it on.
        ButtonKit.TextOf(Button).Set(bet);
        Button.Interactable = false;
    }

    /// <param name="bIsLow">The player's level does not allow it yet.</param>
    public void CheckLowLevelBtn(bool bIsLow) => _buttonGray.Active = bIsLow;

    /// <summary>
    /// Reads the gray cover, so CheckLowLevelBtn must have run before.
    /// </summary>
    public void Offer() => Button.Interactable = !_buttonGray.Active;

    public void SetInScene()
    {
        _objFrame.PopIn();
        if (!Hub.mainGame.bIsFristInGame)
        {
            PlayPanelSound(Hub);
        }
    }

    public void SetOutScene()
    {
        _objFrame.World.Tweens.Stretch(_objFrame, Vector2.Zero, .2f).Eased(Ease.InBack).OnComplete(() => _objFrame.Active = false);
        PlayPanelSound(Hub);
    }

    internal static void PlayPanelSound(G036_GameManager hub) => hub.soundSystem.PlayOneOf(G036_SoundSystem.Sound.G036_G004_SE_MapUiClose, PanelSounds);

    /// <summary>A jackpot's gem stands beside its name, upright above it.</summary>
    private Node AddPrize(string name, SlotTheme theme)
    {
        var prize = new Node(_objFrame, "prize");
        if (name == Orb)
        {
            prize.Picture(theme.Own(Orb), -29, -29, 58);
            return prize;
        }

        var gem = prize.Picture("slot-kit/gem-" + name.ToLowerInvariant(), 0, 0, 42).Node;
        var label = prize.Text(name, 0, 0, new TextLook(25, Edge: 5), fit: 104);
        prize.OnForm(upright =>
        {
            gem.At(upright ? -21 : -76, upright ? -34 : -21, 42, 42);
            label.MoveTo(upright ? 0 : 24, upright ? 16 : 0);
        });
        return prize;
    }

    private void Arrange(int index, bool upright)
    {
        float width = upright ? 128 : 190;
        float rise = upright ? 62 : 52;
        // On a wide screen two prizes give 78 + 2 * 52 = 182. The height is taken off the top
        // position, so all steps end on the same line, 407.
        float height = 78 + rise * _prizes.Count;
        _objFrame.At(upright ? 13 + 134 * index : 25 + 198 * index, (upright ? 520 : 407) - height, width, height);
        float button = width - 22;
        Button.Node.At(11, height - 69, button, ButtonHeight);
        _buttonGray.At(11, height - 69, button, ButtonHeight);
        for (int i = 0; i < _prizes.Count; i++)
        {
            // The first prize sits lowest, just over the button: at a height of 182 the two are
            // centred on 84 and 32.
            _prizes[i].At(width / 2, height - 72 - rise * (i + .5f), 0, 0);
        }
    }
}
