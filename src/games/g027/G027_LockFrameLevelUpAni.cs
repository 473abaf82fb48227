using System.Numerics;

namespace Kavora.Games.G027;

/// <summary>The frame on one cell: its level, the coins that it pays, and the egg that it turns into.</summary>
public sealed class G027_LockFrameLevelUpAni
{
    private const float EggSize = 144;

    private static readonly string[] Frames = ["g027/lock-frame-a", "g027/lock-frame-b", "g027/lock-frame-c"];
    private static readonly string[] Eggs = ["g027/egg-teal", "g027/egg-gold", "g027/egg-ruby"];

    private readonly Image _frame;
    private readonly Image _nest;
    private readonly Image _egg;
    private readonly Image _light;
    private readonly Label coinText;

    /// <param name="cell">As large as the cell.</param>
    /// <param name="middle">In its middle, scaled as symbols are.</param>
    public G027_LockFrameLevelUpAni(Node cell, Node middle)
    {
        var art = cell.World.Art;
        _nest = new Image(new Node(cell, "nest").Fill(), art["g027/slot-kit/reel-strip"]);
        _frame = new Image(new Node(cell, "frame").Fill(), art[Frames[0]]);
        _frame.Node.SizeDelta = new Vector2(8);
        _light = EffectKit.Rays(middle, 0, 0, 300);
        _egg = middle.Picture(Eggs[0], -EggSize / 2, -EggSize / 2, EggSize);
        coinText = middle.Text("", 0, 8, new TextLook(50, Face.Gold, 10), fit: 156);
        InitLockFrame();
    }

    public int NowLevel { get; private set; }

    public void InitLockFrame()
    {
        NowLevel = 0;
        _frame.Enabled = _nest.Enabled = _egg.Node.Active = _light.Node.Active = coinText.Node.Active = false;
    }

    public void SetLevel(int level, bool pops)
    {
        NowLevel = level;
        _frame.Enabled = true;
        _frame.Picture = _frame.World.Art[Frames[Math.Min(level, Frames.Length) - 1]];
        if (pops)
        {
            _frame.Node.Bump(1.5f, .5f);
        }
    }

    public void ShowPrize(Gs.G027SymbolExtraInfo prize)
    {
        coinText.Text = G027_GameData.IsJackpot(prize) ? prize.JpType : GameTool.ShortCoins(G027_GameData.WorthOf(prize));
        coinText.Node.PopIn();
        _egg.Color = Color.Hex(0x9C8CC8);
        _light.Node.Active = false;
    }

    public void HidePrize() => coinText.Node.Active = false;

    /// <summary>Frame and symbol make room for an egg.</summary>
    public void ShowEgg(int symbol)
    {
        _frame.Enabled = false;
        _nest.Enabled = true;
        _egg.Picture = _egg.World.Art[Eggs[Math.Clamp(symbol, 1, Eggs.Length) - 1]];
        _egg.Color = Color.White;
        _egg.Node.PopIn(.5f);
    }

    /// <summary>The egg rocks before it opens.</summary>
    public void Shake(float seconds)
    {
        const int Swings = 8;
        var egg = _egg.Node;
        _light.Node.Active = true;
        egg.Angle = -12;
        egg.World.Tweens.Rotate(egg, 12, seconds / Swings).Eased(Ease.InOut).Loops(Swings, true).OnComplete(() => egg.Angle = 0);
    }
}
