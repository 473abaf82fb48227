using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>A treasury of the map. It rattles, spills its coins and keeps what it paid written below it.</summary>
public sealed class G016_MapPointInfo_Treasury : IMapPointBase
{
    private const float Size = 124;
    private const float OpenTime = 1.5f;
    private const float TextTime = .6f;

    private readonly Image _house;
    private readonly Node imgOpen;
    private readonly Label objText;
    private readonly OneShot _burst;

    public G016_MapPointInfo_Treasury(Node on, Vector2 place, SlotTheme theme)
        : base(on.Box("treasury", place.X - Size / 2, place.Y - Size / 2, Size, Size))
    {
        _house = Node.Picture(theme.Own("treasury"), 0, 0, Size);
        imgOpen = Node.Box("open", 0, 0, Size, Size);
        imgOpen.Picture("kit/coin-pile", 14, 66, Size - 28);
        objText = BarKit.Field(imgOpen, 8, Size + 2, Size - 16, 38).TextInside("", new TextLook(28, Face.Gold, 4), 10);
        _burst = OneShotKit.Flash(Node, Size / 2, Size / 2, 340);
    }

    public void SetText(string rString) => objText.Text = rString;

    public override void SetInit() => imgOpen.Active = false;

    public override void SetFinish() => imgOpen.Active = true;

    public override void ShowAnimation()
    {
        const int Rattles = 14;
        bShowAnimationFinish = false;
        G016_GameManager.Instance.soundSys.Play(G016_SoundSystem.Sound.G016_SE_SafeOpen);
        World.Tweens.Stretch(_house.Node, new Vector2(1.1f, .92f), OpenTime / Rattles).Loops(Rattles, true).OnComplete(OpenAni);
    }

    private void OpenAni()
    {
        SetFinish();
        _burst.Play();
        imgOpen.Stretch = Vector2.Zero;
        World.Tweens.Stretch(imgOpen, Vector2.One, TextTime).Eased(Ease.OutBack).OnComplete(() => bShowAnimationFinish = true);
    }
}
