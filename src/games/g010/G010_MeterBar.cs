using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The meter that coins fill, and the sign of the second board, which the same bet opens.</summary>
public sealed class G010_MeterBar : RoadMeter
{
    private static readonly Color Locked = Color.Hex(0x7A6E9C);

    private readonly G010_SoundSystem _sounds;
    private readonly Image[] _moons;
    private readonly Node _lock;
    private readonly Button _unlock;

    public G010_MeterBar(Node screen, SlotTheme theme, G010_GameManager hub)
        : base(screen, theme, hub, G010_GameManager.Rows, G010_GameManager.MapPoints)
    {
        _sounds = hub.soundSystem;
        var sign = screen.Box("two-boards", 0, 0, 1, 1).Stands(new Place(1110, 404, 164, 146), new Place(414, 372, 164, 146));
        _moons = [sign.Picture(theme.Own("red-moon"), 58, 0, 100), sign.Picture(theme.Own("red-moon"), 6, 14, 100)];
        BarKit.Field(sign, 0, 106, 164, 38).TextInside("", new TextLook(22, Face.Gold, 4)).Says("g010_double");
        _lock = sign.Picture("kit/lock", 54, 34, 56).Node;
        _moons[0].Hit = _moons[1].Hit = true;
        _unlock = new RoundButton(sign, null);
        _unlock.AddClick(Btn_BetUptoUnlock);
    }

    protected override AudioSourceCtrl LockSound => _sounds.Entry(SE.G010_SE_MeterOFF);

    protected override AudioSourceCtrl UnlockSound => _sounds.Entry(SE.G010_SE_MeterON);

    protected override AudioSourceCtrl FillSound => _sounds.Entry(SE.G010_SE_C2FlyIn);

    protected override AudioSourceCtrl FullSound => FillSound;

    public override void Follow(decimal bet, bool isFirst)
    {
        base.Follow(bet, isFirst);
        _lock.Active = _unlock.Interactable = bCoinHintIsShow;
        _moons[0].Color = _moons[1].Color = bCoinHintIsShow ? Locked : Color.White;
    }

    /// <summary>Between rounds only, as the meter's own button.</summary>
    public void Btn_BetUptoUnlock()
    {
        if (btnCoinIntro.Interactable)
        {
            Press();
        }
    }
}
