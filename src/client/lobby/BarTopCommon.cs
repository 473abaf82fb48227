using System.Globalization;

namespace Kavora.Client;

/// <summary>What the top bars of lobby and games share: the player's coins, level and experience.</summary>
public partial class BarTopCommon(Node node) : Component(node)
{
    private const float ExpTime = .5f;
    private const float RewardTime = 1;

    private readonly Queue<Gs.PlayerUpdInfo> m_qPlayerUpdate = new();
    private long m_lPerformUseLevel;

    /// <summary>The coins; where they roll to is what the player has.</summary>
    [Scene]
    public NumberAnimation_UGUI m_unaUserCoinNum = null!;

    [Scene]
    public Label m_txtUserLevel = null!;

    /// <summary>Filled as far as the level has come.</summary>
    public ProgressView? Experience;

    /// <summary>A level-up waits with its show until this is true.</summary>
    public Func<bool>? m_funcCanShowLevelUp;

    public void SetUserExp(Gs.PlayerUpdInfo playerUpdInfo)
    {
        decimal now = decimal.Parse(playerUpdInfo.CurrLvNowExp, CultureInfo.InvariantCulture);
        decimal max = decimal.Parse(playerUpdInfo.CurrLvMaxExp, CultureInfo.InvariantCulture);
        if (playerUpdInfo.CurrLv > m_lPerformUseLevel)
        {
            m_qPlayerUpdate.Enqueue(playerUpdInfo);
        }

        m_lPerformUseLevel = playerUpdInfo.CurrLv;
        m_txtUserLevel.Set(playerUpdInfo.CurrLv);
        if (Experience is { Destroyed: false } bar)
        {
            World.Tweens.Kill(bar);
            World.Tweens.To(() => bar.Part, part => ShowExperience(part), Part(now, max), ExpTime, bar);
        }
    }

    public void SetUserExpImmediately(decimal nowExp, decimal totalExp, long level)
    {
        m_lPerformUseLevel = level;
        m_txtUserLevel.Set(level);
        ShowExperience(Part(nowExp, totalExp));
    }

    public virtual void SetUserMoney(decimal money)
    {
        m_unaUserCoinNum.SetNumberImmediately(money, false);
        PlayerData.Instance.MoneyNum = money;
    }

    public virtual void AddUserMoneyAnimation(decimal add, float time, bool enable = true)
    {
        m_unaUserCoinNum.SetNumberAdd(add, time, enable, null, false);
        PlayerData.Instance.MoneyNum += add;
    }

    public virtual void CostUserMoney()
    {
    }

    /// <summary>The coins of a new level come as soon as the game lets them.</summary>
    protected override void OnFrame()
    {
        if (m_qPlayerUpdate.Count == 0 || m_funcCanShowLevelUp?.Invoke() == false)
        {
            return;
        }

        var update = m_qPlayerUpdate.Dequeue();
        PlayerData.Instance.playerLevelReward = update.CurrLvReward;
        AddUserMoneyAnimation(update.CurrLvReward?.LvUpCoins ?? 0, RewardTime);
        NotificationCenter.Notify(update.LvUpType == Gs.EnumLevelUpType.LvupBig ? SlotEventKey.SlotLevelUpBig : SlotEventKey.SlotLevelUp, update.CurrLv);
    }

    private void ShowExperience(float part)
    {
        if (Experience.Exists())
        {
            Experience.Part = part;
            Experience.Text.Text = FormattableString.Invariant($"{MathF.Floor(part * 100)}%");
        }
    }

    private static float Part(decimal now, decimal max) => max <= 0 ? 0 : (float)Math.Clamp(now / max, 0, 1);
}
