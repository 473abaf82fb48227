using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>What the choice of a bet is made of: the player's frame, and a button with what its bet opens.</summary>
public sealed class G036_BetObject
{
    private const float Width = 660;
    private const float Height = 92;
    private const int PanelSounds = 5;

    private readonly Node _objFrame;
    private readonly Node? _buttonGray;

    internal G036_BetObject(Node panel, G036_GameManager hub, SlotTheme theme, int index, Action<int> chosen)
    {
        Hub = hub;
        int fromTop = G036_BetManager.Bets - 1 - index;
        _objFrame = RowKit.Plate(panel, 0, 0, Width, Height)
            .Stands(new Place(480, 92 + fromTop * 98, Width, Height), new Place(30, 484 + fromTop * 97, Width, Height));
        Dim(_objFrame.Picture(theme.Own("orb-wild"), 16, 9, 72), index >= G036_PanelManager.BallFromBet);
        foreach (var (i, (name, fromBet)) in G036_JackpotLockManager.Jackpots.Index())
        {
            Dim(_objFrame.Picture("slot-kit/gem-" + name.ToLowerInvariant(), 116 + i * 88, 9, 48), index >= fromBet);
            Dim(_objFrame.Text(name, 140 + i * 88, 70, new TextLook(20, Edge: 4)), index >= fromBet);
        }

        Button = ButtonKit.Long(_objFrame, Tone.Green, "", 374, 8, 274, 78, () => chosen(index), 36, carriesOn: index == 0);
        Button.Node.Name = FormattableString.Invariant($"bet-{index + 1}");
        _buttonGray = _objFrame.Box("gray", 374, 8, 274, 78);
        _ = new Image(new Node(_buttonGray, "shade").Fill(), _objFrame.World.Art.White) { Color = Color.Hex(0x1C0E3C, .55f), Hit = true };
        BadgeKit.Lock(_buttonGray, -14, 10, 52);
        _objFrame.Active = false;
    }

    /// <summary>The player's own.</summary>
    internal G036_BetObject(Node panel, G036_GameManager hub, SlotTheme theme)
    {
        Hub = hub;
        _objFrame = panel.Box("PLAYER_GROUP", 0, 0, 400, 330).Stands(new Place(40, 150, 400, 330, 1.05f), new Place(160, 124, 400, 330));
        EffectKit.WinBeams(_objFrame, 200, 120, 520, .7f);
        RowKit.Avatar(_objFrame, Avatars.Plain, 125, 44, 150).Picture = Avatars.Current;
        _objFrame.Picture(theme.Own("wyrm-crown"), 155, -16, 90);
        new NameMarquee(_objFrame, 10, 220, 380, Looks.Name, Align.Middle).Show(G036_RankManager.PlayerName);
        _objFrame.Text("", 200, 268, new TextLook(44, Face.Gold, 8), fit: 400).Says("g036_choose");
        _objFrame.Text("", 200, 310, new TextLook(22, Edge: 4), fit: 400).Says("g036_choose_text");
        var aim = _objFrame.Paragraph("", 0, 0, 400, 60, new TextLook(22, Face.Gold, 4), Align.Middle).Says("g036_aim");
        aim.Node.Stands(new Place(0, 334, 400, 60), new Place(-130, 326, 660, 30));
        _objFrame.Active = false;
    }

    private G036_GameManager Hub { get; }

    /// <summary>None on the player's frame.</summary>
    public Button? Button { get; }

    public void SetBetNum(decimal bet)
    {
        ButtonKit.TextOf(Button!).Set(bet);
        Button!.Interactable = false;
    }

    /// <param name="bIsLow">The player's level does not allow it yet.</param>
    public void CheckLowLevelBtn(bool bIsLow) => _buttonGray!.Active = bIsLow;

    public void Offer() => Button!.Interactable = !_buttonGray!.Active;

    public void SetInScene()
    {
        _objFrame.PopIn();
        if (!Hub.mainGame.bIsFristInGame)
        {
            PlayPanelSound();
        }
    }

    public void SetOutScene()
    {
        _objFrame.World.Tweens.Stretch(_objFrame, Vector2.Zero, .2f).Eased(Ease.InBack).OnComplete(() => _objFrame.Active = false);
        PlayPanelSound();
    }

    private static void Dim(Visual prize, bool isOpen) => prize.Color = isOpen ? Color.White : Color.Hex(0x4A3A70, .45f);

    private void PlayPanelSound() => Hub.soundSystem.PlayOneOf(G036_SoundSystem.Sound.G036_G004_SE_MapUiClose, PanelSounds);
}
