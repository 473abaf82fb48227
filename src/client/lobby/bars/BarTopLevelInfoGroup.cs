/*
 * Fills the lines of the level panel from the player's data and the running boosters. SetLevelInfo
 * is the way in, called before the bar shows the panel and again when the language changes. It
 * either writes the reward and the experience still needed, each with its own set of lines for a
 * running booster, or the two lines of the last level. Each path switches all the lines it is
 * responsible for, so nothing is left from the filling before.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>What the next level brings and what it still takes, in the wording of the boosters that run.</summary>
public partial class BarTopLevelInfoGroup(Node node) : Component(node)
{
    [Scene] public Node m_canvasGroupLevelInfo = null!;
    [Scene] public EasingCanvasGroupAlpha ecgaLevelInfo = null!;
    [Scene] public Label m_None_Burst_Line_1 = null!;
    [Scene] public Label m_None_Burst_Line_2 = null!;
    [Scene] public Label m_Burst_Line_1 = null!;
    [Scene] public Label m_Burst_Line_2 = null!;
    [Scene] public Label m_Burst_Line_3 = null!;
    [Scene] public Label m_Burst_Line_4 = null!;
    [Scene] public Label m_None_Faster_Line_1 = null!;
    [Scene] public Label m_None_Faster_Line_2 = null!;
    [Scene] public Label m_Faster_Line_1 = null!;
    [Scene] public Label m_Faster_Line_2 = null!;

    /// <summary>Lies over the whole screen behind the panel.</summary>
    [Scene] public Node m_rtLevelDisappearBtn = null!;
    [Scene] public Button m_btnLevelDisappear = null!;

    public Stack? m_LayoutGroup;

    /// <summary>
    /// Chooses between the two wordings written out in this class; any language other than TW gets
    /// the English one.
    /// </summary>
    private static bool IsChinese => LanguageManager.CurrentLanguage == Language.TW;

    private static decimal NextReward
    {
        get
        {
            var player = PlayerData.Instance;
            bool isGaming = GameManager.Instance is { } manager && manager.IsGaming();
            // In a game, the reward held in playerNextLevelReward goes first. Outside one, or
            // where that is null, the next level's own coins count, and 0 if there is no next
            // level.
            return isGaming && player.playerNextLevelReward is { } reward ? reward.LvUpCoins : player.playerLevelNext?.LvUpGetCoins ?? 0;
        }
    }

    /// <summary>No level follows. Before a level-up the bar may be full as well, but then something waits behind it.</summary>
    private static bool IsLast => NextReward == 0 && MissingExperience <= 0;

    /// <summary>
    /// Zero or less once the bar is full, so whoever shows it must limit it.
    /// </summary>
    private static decimal MissingExperience => PlayerData.Instance.currentLvMaxExpNum - PlayerData.Instance.currentLvExpNum;

    public void SetLevelInfo()
    {
        if (IsLast)
        {
            SetLast();
        }
        else
        {
            SetLvUpReward();
            SetLvUpRequired();
        }

        if (m_LayoutGroup.Exists())
        {
            // The layout is rebuilt last, when the texts and the shown lines are settled.
            m_LayoutGroup.Rebuild();
        }
    }

    public void SetLvUpReward()
    {
        var booster = PlayerDay.FindEvent("Level_Reward_X2");
        decimal coins = NextReward;
        // The two sets exclude each other, and both are switched each time because the booster may
        // have begun or ended since the last filling.
        Show(booster is null, m_None_Burst_Line_1, m_None_Burst_Line_2);
        Show(booster is not null, m_Burst_Line_1, m_Burst_Line_2, m_Burst_Line_3, m_Burst_Line_4);
        if (booster is null)
        {
            m_None_Burst_Line_1.Text = IsChinese ? "下一級升級獎勵" : "NEXT LEVEL UP REWARD";
            m_None_Burst_Line_2.Text = Coins(coins);
            return;
        }

        m_Burst_Line_1.Text = IsChinese ? "升級獎金加成!" : "BOOSTER GIVES YOU MORE!";
        m_Burst_Line_2.Text = IsChinese ? "您的下一份獎金將是" : "YOUR NEXT REWARD WILL BE";
        // The multiplied reward stands above the plain one: 1000 coins with Const01 at 2 give
        // "2,000 COINS" here and "1,000 COINS" below.
        m_Burst_Line_3.Text = Coins(coins * booster.Const01);
        m_Burst_Line_4.Text = Coins(coins);
    }

    public void SetLvUpRequired()
    {
        var booster = PlayerDay.FindEvent("Level_EXP_X2");
        Show(booster is null, m_None_Faster_Line_1, m_None_Faster_Line_2);
        Show(booster is not null, m_Faster_Line_1, m_Faster_Line_2);
        if (booster is null)
        {
            m_None_Faster_Line_1.Text = IsChinese ? "升級所需經驗值" : "XP REQUIRED TO LEVEL UP";
            // With 450 of 500 experience this shows 50. A full bar whose level-up is still to come
            // shows 0 and not a negative number.
            m_None_Faster_Line_2.Set(Math.Max(0, MissingExperience));
            return;
        }

        // With a booster the panel names the multiplier in place of the missing experience; 2
        // gives "X2 LEVEL UP EXP!".
        int times = booster.Const01;
        m_Faster_Line_1.Text = Format(IsChinese ? "X{0} 倍經驗加成!" : "X{0} LEVEL UP EXP!", times);
        m_Faster_Line_2.Text = Format(IsChinese ? "升級加速給予X{0}經驗" : "LEVEL UP FASTER WITH X{0} EXP!", times);
    }

    public void OnLanguageChanged() => SetLevelInfo();

    protected override void OnCreated() => LanguageManager.AddListenerOnLanguageChanged(OnLanguageChanged);

    /// <summary>
    /// Takes off the same method that OnCreated added, or a language change would still call into
    /// the destroyed panel.
    /// </summary>
    protected override void OnDestroyed() => LanguageManager.RemoveListenerOnLanguageChanged(OnLanguageChanged);

    private void SetLast()
    {
        // Uses one line of each plain set for its messages and hides the other eight, which an
        // earlier filling may have left on. SetLvUpReward and SetLvUpRequired write both texts
        // anew if they are needed again.
        Show(false, m_None_Burst_Line_1, m_Burst_Line_1, m_Burst_Line_2, m_Burst_Line_3, m_Burst_Line_4);
        Show(false, m_None_Faster_Line_2, m_Faster_Line_1, m_Faster_Line_2);
        Show(true, m_None_Burst_Line_2, m_None_Faster_Line_1);
        m_None_Burst_Line_2.Says("level_reached", Format("{0}", PlayerData.Instance.LvNum));
        m_None_Faster_Line_1.Says("level_last");
    }

    private static string Coins(decimal coins) => Format(IsChinese ? "{0:N0} 金幣" : "{0:N0} COINS", coins);

    /// <summary>
    /// The invariant culture keeps the comma between thousands whatever the device's region.
    /// </summary>
    private static string Format(string text, decimal number) => string.Format(CultureInfo.InvariantCulture, text, number);

    /// <summary>
    /// Switches the node of each label and leaves its text, so a line must be written anew before
    /// it is shown again.
    /// </summary>
    private static void Show(bool shown, params ReadOnlySpan<Label> lines)
    {
        foreach (var line in lines)
        {
            line.Node.Active = shown;
        }
    }
}
