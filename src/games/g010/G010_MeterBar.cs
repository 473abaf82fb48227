using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The meter that coins fill, and the sign of the second board, which the same bet opens.</summary>
public sealed class G010_MeterBar : RoadMeter
{
    private static readonly Color Locked = Color.Hex(0x7A6E9C);

    private readonly Image[] _moons;
    private readonly Node _lock;
    private readonly Button _unlock;

    public G010_MeterBar(Node on, SlotStage stage, G010_GameManager hub)
        : base(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
    {
        var theme = stage.Theme;
        var sign = on.Box("two-boards", 0, 0, 1, 1).Stands(new Place(1110, 404, 164, 146), new Place(406, 372, 164, 146));
        _moons = [sign.Picture(theme.Own("moon-red"), -8, 10, 104), sign.Picture(theme.Own("moon-red"), 68, 10, 104)];
        BarKit.Field(sign, 0, 106, 164, 38).TextInside("", new TextLook(22, Face.Gold, 4)).Says("g010_double");
        _lock = sign.Picture("kit/lock", 54, 34, 56).Node;
        _moons[0].Hit = _moons[1].Hit = true;
        _unlock = new RoundButton(sign, null);
        _unlock.AddClick(Btn_BetUptoUnlock);
        Lock.Changed += _ => ShowSecondBoard();
    }

    /// <summary>A press on the sign of the second board. It works between rounds only, as the meter's own button.</summary>
    public void Btn_BetUptoUnlock() => Btn_CoinCollectIntro();

    /// <summary>
    /// Nothing flies to the meter while it is locked. During free games it is out of sight; what they bring is counted in the next round.
    /// </summary>
    public override IEnumerator<Wait>? BeforeWins() => bCoinHintIsShow || Hub.bInFreeGame ? null : base.BeforeWins();

    private static MeterStyle StyleOf(G010_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(SE.G010_SE_MeterOFF), sounds.Entry(SE.G010_SE_MeterON)) { HeardAtEntry = LockEntry.Closed },
        sounds.Entry(SE.G010_SE_C2FlyIn),
        sounds.Entry(SE.G010_SE_C2FlyIn))
    {
        Flight = sounds.Entry(SE.G010_SE_C2Fly),
    };

    private void ShowSecondBoard()
    {
        _lock.Active = _unlock.Interactable = bCoinHintIsShow;
        _moons[0].Color = _moons[1].Color = bCoinHintIsShow ? Locked : Color.White;
        if (bCoinHintIsShow)
        {
            _lock.PopIn();
        }
        else
        {
            Array.ForEach(_moons, static moon => moon.Node.Bump());
        }
    }
}
