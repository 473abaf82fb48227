using System.Numerics;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The wild over one cell: the count of its spins, the dragon that brings it, and the small hatchling that it may cover.</summary>
public sealed class G036_WildObjectCtrl : Component
{
    private const float fDuration = .5f;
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
    private readonly Image imgWild;
    private readonly Node acWild;
    private readonly Label imgNum;
    private readonly Node esSpecial;
    private Node? goDragonFx;
    private StepTask? enumerator_FlyInTargetAni;
    private int time;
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
        imgWild = new Image(picture, _view.Symbols.Pictures[G036_GameManager.Scatter]);
        acWild = Node.Picture("kit/badge", 22, 12, 40).Node;
        imgNum = acWild.Text("", 20, 20, new TextLook(27, Face.Plain, 5));
        esSpecial = Node.Picture(theme.Own("hatchling"), -62, 6, 46).Node;
        WildObject_Init();
    }

    public (int Reel, int Row) vecPos { get; }

    private G036_GameManager Hub { get; }

    public bool bIsOpen => _plate.Active;

    /// <summary>A hatchling lies below it.</summary>
    public bool bIsCover => esSpecial.Active;

    /// <summary>The symbol below wins and moves in its frame.</summary>
    public bool IsWinning
    {
        set => imgWild.Enabled = !value;
    }

    public void WildObject_Init()
    {
        time = 0;
        _isFixed = _plate.Active = acWild.Active = esSpecial.Active = false;
    }

    /// <summary>It stays until all are cleared away.</summary>
    public void SetFixedWild(int symID)
    {
        Show(symID);
        _isFixed = true;
    }

    /// <summary>Tells whether it has just come.</summary>
    public bool SetTableTypeWild(int symID, int timer)
    {
        bool isNew = !acWild.Active || timer >= time;
        time = timer;
        Show(symID);
        SetNumColor(timer + 1);
        if (isNew)
        {
            imgWild.Node.Bump(1.5f, .4f);
        }

        return isNew;
    }

    public void SetLinkTypeWild(int symID)
    {
        if (!_isFixed)
        {
            Show(symID);
            _plate.Alpha = 0;
            World.Tweens.Fade(_plate, 1, fDuration);
        }
    }

    /// <summary>A dragon flies in from the orb and becomes the wild. Its count follows with the result.</summary>
    public void SetDragonTypeWild()
    {
        goDragonFx = new Node(_air, "dragon") { WorldPosition = Hub.panelManager.WildBall.WorldPosition };
        enumerator_FlyInTargetAni = Run(FlyInTargetAni(goDragonFx));
    }

    /// <summary>It is there at once.</summary>
    public void StopFlyAni()
    {
        enumerator_FlyInTargetAni?.Stop();
        ResetFlyAni();
    }

    /// <summary>A spin begins: it counts down or leaves. Tells whether it has counted.</summary>
    public bool SetSpinWildObject()
    {
        imgWild.Node.Active = true;
        if (time == 0)
        {
            (_plate.Active, acWild.Active) = (_isFixed, false);
            return false;
        }

        SetNumColor(time);
        acWild.Bump(1.5f);
        return true;
    }

    /// <summary>The hatchling below shrinks into a corner.</summary>
    public void Set_SmallSpecial()
    {
        if (!bIsCover)
        {
            esSpecial.Bump(2.4f, .35f);
        }
    }

    /// <summary>The wild makes room for the hatchling, until the next spin.</summary>
    public void StandAside() => imgWild.Node.Active = acWild.Active = false;

    public void Exit_Special() => esSpecial.Active = false;

    private void ResetFlyAni()
    {
        ShowLanded();
        if (goDragonFx is { Destroyed: false } dragon)
        {
            World.Tweens.Kill(dragon);
            dragon.Destroy();
        }

        goDragonFx = null;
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
        imgWild.Node.Bump(1.7f, .4f);
        World.Tweens.Fade(dragon, 0, .65f);
        yield return .65f;
        ResetFlyAni();
    }

    private void ShowLanded() => Show(Hub.gameData.currentGameType == Gs.EnumGameType.GameBase ? RedDragon : CrownedDragon);

    private void Show(int symID)
    {
        imgWild.Picture = _view.Symbols.Pictures[symID];
        imgWild.Node.SizeDelta = new Vector2(imgWild.Picture.Width, imgWild.Picture.Height);
        _plate.Active = imgWild.Node.Active = true;
        _plate.Alpha = 1;
    }

    private void SetNumColor(int count)
    {
        acWild.Active = true;
        imgNum.Set(count);
        if (count is < 1 or > 3)
        {
            World.Log.Error(FormattableString.Invariant($"[G036_WildObjectCtrl]SetNumColor傳入範圍外的值：{count} / WILD名稱：{Node.Name}"));
            return;
        }

        var color = count switch { 1 => Color_blue, 2 => Color_purple, _ => Color_red };
        World.Tweens.Kill(imgNum);
        World.Tweens.Tint(imgNum, color, count == 3 ? 0 : fDuration);
    }
}
