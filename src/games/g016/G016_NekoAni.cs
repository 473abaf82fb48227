/*
 * Shows a cat's coin value and lets a multiplier change it later. ShowNekoAni must come first,
 * since it stores the amount that ShowBonusNekoAni multiplies. The shake and the shrinking both
 * move the parent node of the value's text.
 */
using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>A cat that breaks and shows its coins, which a multiplier can raise afterwards.</summary>
public sealed class G016_NekoAni : BreakingSymbol
{
    /// <summary>
    /// Equals the wait plus the shrinking in ShowBonusNekoAni, .15 + .15 = .3 seconds, after which
    /// the multiplied value appears.
    /// </summary>
    public const float BeforeBonus = 2 * Step;

    private const float Step = .15f;
    private const float ShakeTime = .24f;

    private static readonly ClipSet Shakes = new(
        "value",
        new Clip("shake", ShakeTime, false, new Track("", Moves.X, (0, 0), (.04f, 7), (.1f, -7), (.16f, 4), (ShakeTime, 0))));

    private readonly Animator _esShake;
    private readonly Picture _cat;
    private readonly ClipSet _motions;
    private readonly Label _objMultiply;
    private decimal _cacheDecCoinNum;

    public G016_NekoAni(Node node, Picture cat)
        : base(node)
    {
        _cat = cat;
        _esShake = new Animator(txtCoinNum.Node.Parent!, Shakes);
        _motions = new ClipSet(cat.Name, Burst);
        _objMultiply = esInfo.Node.Text("", -38, 4, new TextLook(44, Face.Gold, 8));
    }

    public void ShowNekoAni(decimal decCoinNum, int iExtra)
    {
        _cacheDecCoinNum = decCoinNum;
        // Clears the multiplier that an earlier showing may have left beside the value.
        _objMultiply.Text = "";
        Break(_cat, _motions, decCoinNum, iExtra, opensAfter: 1);
    }

    /// <summary>The value that has popped up shakes; the wait ends with that.</summary>
    public Wait Shake()
    {
        _esShake.Play("shake", 0);
        return ShakeTime;
    }

    /// <summary>The value shrinks away and comes back multiplied.</summary>
    public void ShowBonusNekoAni(uint rBonus)
    {
        var value = txtCoinNum.Node.Parent!;
        // The texts are changed only when the value has shrunk to nothing, so the swap is not
        // seen; then it springs back to full size.
        World.Tweens.Stretch(value, Vector2.Zero, Step).After(Step).OnComplete(() =>
        {
            _objMultiply.Text = FormattableString.Invariant($"x{rBonus}");
            // Multiplies the stored amount, not the shown one: 20 with x3 shows 60, and a later x2
            // would show 40, not 120.
            txtCoinNum.Text = GameTool.ShortCoins(_cacheDecCoinNum * rBonus);
            World.Tweens.Stretch(value, Vector2.One, Step).Eased(Ease.OutBack);
        });
    }
}
