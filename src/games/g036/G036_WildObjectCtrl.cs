using System.Numerics;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The wild over one cell: the count of its spins, the dragon that brings it, and the small hatchling that it may cover.</summary>
public sealed class G036_WildObjectCtrl : Component
{
    private const float Duration = .5f;
    private const float DragonSize = 170;
    private const int LikeSounds = 4;
    private const int RedDragon = 3;
    private const int CrownedDragon = 5;

    private static readonly Color Color_blue = new(0, 1, 1);
    private static readonly Color Color_purple = Color.White;
    private static readonly Color Color_red = new(1, .6f, .1f);

    private readonly SlotTheme _theme;
    private readonly ReelsView _view;
    private readonly Node _air;
    private readonly Node _plate;
    private readonly Image _imgWild;
    private readonly Node _acWild;
    private readonly Label _number;
    private readonly Node _esSpecial;
    private Node? _goDragonFx;
    private StepTask? _enumeratorFlyInTargetAni;
    private int _time;
    private bool _isFixed;

    /// <param name="cell">Its middle, above the wins.</param>
    /// <param name="wilds">Lies below them.</param>
    /// <param name="air">Dragons fly on it.</param>
    /// <param name="vecPos">The cell's reel and row.</param>
    internal G036_WildObjectCtrl(Node cell, Node wilds, Node air, G036_GameManager hub, SlotTheme theme, (int Reel, int Row) vecPos) : base(cell)
    {
        (Hub, _theme, _view, _air, this.vecPos) = (hub, theme, hub.cells.View, air, vecPos);
        _plate = wilds.Picture(theme.Piece("slot-kit/reel-strip-jackpot"), 0, 0).Node
            .Stands(_view.Wide.Cell(vecPos.Reel, vecPos.Row, -1), _view.Upright.Cell(vecPos.Reel, vecPos.Row, -1));
        var picture = new Node(_plate, "wild");
        picture.OnForm(upright => picture.Scale = new Vector2(upright ? _view.SymbolScale : 1));
        _imgWild = new Image(picture, _view.Symbols.Pictures[G036_GameManager.Scatter]);
        _acWild = Node.Picture("kit/badge", 22, 12, 40).Node;
        _number = _acWild.Text("", 20, 20, new TextLook(27, Face.Plain, 5));
        _esSpecial = Node.Picture(theme.Own("hatchling"), -62, 6, 46).Node;
        WildObject_Init();
    }

    public (int Reel, int Row) vecPos { get; }

    private G036_GameManager Hub { get; }

    public bool bIsOpen => _plate.Active;

    /// <summary>A hatchling lies below the wild.</summary>
    public bool bIsCover => _esSpecial.Active;

    /// <summary>The symbol below wins and moves in its frame.</summary>
    public bool IsWinning
    {
        set => _imgWild.Enabled = !value;
    }

    public void WildObject_Init()
    {
        _time = 0;
        _isFixed = _plate.Active = _acWild.Active = _esSpecial.Active = false;
    }

    /// <summary>Shows a wild that stays until all are cleared away.</summary>
    public void SetFixedWild(int symID)
    {
        Show(symID);
        _isFixed = true;
    }

    public void SetTableTypeWild(int symID, int timer)
    {
        bool isNew = !_acWild.Active || timer >= _time;
        _time = timer;
        Show(symID);
        SetNumColor(timer + 1);
        if (isNew)
        {
            _imgWild.Node.Bump(1.5f, .4f);
        }
    }

    public void SetLinkTypeWild(int symID)
    {
        if (!_isFixed)
        {
            _time = 0;
            _acWild.Active = false;
            Show(symID);
            _plate.Alpha = 0;
            World.Tweens.Fade(_plate, 1, Duration);
        }
    }

    /// <summary>A dragon flies in from the orb and becomes the wild. Its count follows with the result.</summary>
    public void SetDragonTypeWild()
    {
        _goDragonFx = new Node(_air, "dragon") { WorldPosition = Hub.panelManager.WildBall.WorldPosition };
        _enumeratorFlyInTargetAni = Run(FlyInTargetAni(_goDragonFx));
    }

    /// <summary>Ends the dragon's flight: the wild is there at once.</summary>
    public void StopFlyAni()
    {
        _enumeratorFlyInTargetAni?.Stop();
        ResetFlyAni();
    }

    /// <summary>A spin begins: the wild counts down or leaves. Tells whether it has counted.</summary>
    public bool SetSpinWildObject()
    {
        _imgWild.Node.Active = true;
        if (_time == 0)
        {
            (_plate.Active, _acWild.Active) = (_isFixed, false);
            return false;
        }

        SetNumColor(_time);
        _acWild.Bump(1.5f);
        return true;
    }

    /// <summary>The hatchling below shrinks into a corner.</summary>
    public void Set_SmallSpecial()
    {
        if (!bIsCover)
        {
            _esSpecial.Bump(2.4f, .35f);
        }
    }

    /// <summary>The wild makes room for the hatchling, until the next spin.</summary>
    public void StandAside() => _imgWild.Node.Active = _acWild.Active = false;

    public void Exit_Special() => _esSpecial.Active = false;

    private void ResetFlyAni()
    {
        ShowLanded();
        if (_goDragonFx is { Destroyed: false } dragon)
        {
            World.Tweens.Kill(dragon);
            dragon.Destroy();
        }

        _goDragonFx = null;
    }

    private IEnumerator<Wait> FlyInTargetAni(Node dragon)
    {
        EffectKit.Sparks(new Node(dragon, "trail"), 40, new Vector2(18, 44), new Vector2(40, 160));
        FlyingDragon.Add(dragon, _theme, DragonSize);
        dragon.PopIn(.5f);
        Hub.soundSystem.PlayOneOf(Sound.G036_G023_SE_FlameSwirl, LikeSounds);
        yield return .6f;
        World.Tweens.MoveWorld(dragon, Node.WorldPosition, 1.6f).Eased(Ease.InOut);
        yield return 1.6f;
        Hub.soundSystem.PlayOneOf(Sound.G036_SE_Dragon_Fly, LikeSounds);
        World.Tweens.Scale(dragon, .5f, .86f).Eased(Ease.InBack);
        yield return .86f;
        Hub.soundSystem.PlayOneOf(Sound.G036_G018_SE_MeterAdded, LikeSounds);
        EffectKit.WinBeams(dragon, 0, 0, 700);
        yield return .55f;
        ShowLanded();
        _imgWild.Node.Bump(1.7f, .4f);
        World.Tweens.Fade(dragon, 0, .65f);
        yield return .65f;
        ResetFlyAni();
    }

    private void ShowLanded() => Show(Hub.gameData.currentGameType == Gs.EnumGameType.GameBase ? RedDragon : CrownedDragon);

    private void Show(int symID)
    {
        _imgWild.Picture = _view.Symbols.Pictures[symID];
        _imgWild.Node.SizeDelta = new Vector2(_imgWild.Picture.Width, _imgWild.Picture.Height);
        _plate.Active = _imgWild.Node.Active = true;
        _plate.Alpha = 1;
    }

    private void SetNumColor(int count)
    {
        _acWild.Active = true;
        _number.Set(count);
        if (count is < 1 or > 3)
        {
            World.Log.Error(FormattableString.Invariant($"[G036_WildObjectCtrl]SetNumColor傳入範圍外的值：{count} / WILD名稱：{Node.Name}"));
            return;
        }

        var color = count switch { 1 => Color_blue, 2 => Color_purple, _ => Color_red };
        World.Tweens.Kill(_number);
        World.Tweens.Tint(_number, color, count == 3 ? 0 : Duration);
    }
}
