using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G001;

/// <summary>What a broken pig gives: its coins, and further free games.</summary>
public sealed partial class G001_PigAni : Component
{
    private const float BeforeInfo = 1.1f;
    private const float InfoTime = .3f;
    public const string Break = "02";

    [Scene]
    public SymbolFigure animPig = null!;

    [Scene]
    public EasingTimer esAnimPigTimer = null!;

    [Scene]
    public EasingScale esInfo = null!;

    [Scene]
    public Label txtCoinNum = null!;

    public Vector3 SHOW_SCALE = Vector3.One;
    public Vector3 HIDE_SCALE = Vector3.Zero;

    [Scene]
    public Node goFreeExtra = null!;

    [Scene]
    public Label txtFreeExtraRound = null!;

    /// <summary>Shown and not yet complete.</summary>
    public bool IsOpening => animPig.Node.Active && !esInfo.bIsFinish;

    /// <summary>Closes the badge.</summary>
    public void Init()
    {
        animPig.Hide();
        esAnimPigTimer.Cancel();
        esInfo.Cancel();
        esInfo.bIsFinish = false;
        esInfo.Node.Scale = new Vector2(HIDE_SCALE.X, HIDE_SCALE.Y);
    }

    public void ShowPigAni(decimal coins, int extraGames)
    {
        var store = G001_GameManager.Instance.spriteStore;
        animPig.Take(store.pigSymbolSkeletonData, store.pigSymbolAnimatorController);
        txtCoinNum.Text = CheckCoinNumShow(coins);
        txtFreeExtraRound.Text = "+" + extraGames.ToString(CultureInfo.InvariantCulture);
        goFreeExtra.Active = extraGames > 0;
        animPig.Play(Break);
        esInfo.bIsFinish = false;
        esAnimPigTimer.SetInformationWithCallback(BeforeInfo, true, false, () => esInfo.SetInformation(0, InfoTime, HIDE_SCALE, SHOW_SCALE, true, false));
    }

    public static string CheckCoinNumShow(decimal coins) => GameTool.ShortCoins(coins);
}
