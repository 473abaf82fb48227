using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>A cat that breaks and shows its coins, which a multiplier can raise afterwards.</summary>
public sealed class G016_NekoAni : BreakingSymbol
{
    public const float BeforeBonus = 2 * Step;

    private const float Step = .15f;

    private readonly Picture _cat;
    private readonly ClipSet _motions;
    private readonly Label objMultiply;
    private decimal cacheDecCoinNum;

    public G016_NekoAni(Node node, Picture cat)
        : base(node)
    {
        _cat = cat;
        _motions = new ClipSet(cat.Name, Burst);
        objMultiply = esInfo.Node.Text("", -38, 4, new TextLook(44, Face.Gold, 8));
    }

    public void ShowNekoAni(decimal decCoinNum, int iExtra)
    {
        cacheDecCoinNum = decCoinNum;
        objMultiply.Text = "";
        Break(_cat, _motions, decCoinNum, iExtra);
    }

    /// <summary>The value shrinks away and comes back multiplied.</summary>
    public void ShowBonusNekoAni(uint rBonus)
    {
        var value = txtCoinNum.Node.Parent!;
        World.Tweens.Stretch(value, Vector2.Zero, Step).After(Step).OnComplete(() =>
        {
            objMultiply.Text = FormattableString.Invariant($"x{rBonus}");
            txtCoinNum.Text = GameTool.ShortCoins(cacheDecCoinNum * rBonus);
            World.Tweens.Stretch(value, Vector2.One, Step).Eased(Ease.OutBack);
        });
    }
}
